import Box from '@mui/material/Box'
import Tab from '@mui/material/Tab'
import Tabs from '@mui/material/Tabs'
import { type ReactNode, useId } from 'react'
import { stickyBelowHeader } from '#/components/page/headerProps.ts'

interface HeaderTabsProps {
  tabs: { label: string; content: ReactNode }[]
  selected: number
  onSelect: (index: number) => void
}

/** Tabs right below the header, from edge to edge. They stay there while the chosen one's content scrolls. */
export function HeaderTabs({ tabs, selected, onSelect }: HeaderTabsProps) {
  const id = useId()
  return (
    <>
      <Box
        sx={{
          ...stickyBelowHeader,
          marginX: { xs: '-1rem', md: '-4rem' },
          backgroundColor: '#fff',
          borderBottom: 1,
          borderColor: 'divider',
        }}
      >
        <Tabs
          variant="scrollable"
          scrollButtons={false}
          value={selected}
          onChange={(_event, index: number) => onSelect(index)}
          // Equal shares of the width; only names in large text need more than there is.
          sx={{ '& [role=tab]': { flex: '1 0 0', minWidth: 'min-content', maxWidth: 'none' } }}
        >
          {tabs.map(({ label }, index) => (
            <Tab key={label} label={label} id={`${id}-tab-${index}`} aria-controls={`${id}-panel`} />
          ))}
        </Tabs>
      </Box>
      <div role="tabpanel" id={`${id}-panel`} aria-labelledby={`${id}-tab-${selected}`}>
        {tabs[selected]?.content}
      </div>
    </>
  )
}
