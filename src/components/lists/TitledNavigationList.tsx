import Box from '@mui/material/Box'
import { NavigationListRow, type NavigationListRowProps } from '#/components/lists/NavigationListRow.tsx'
import { SectionTitle, type SectionTitleProps } from '#/components/lists/SectionTitle.tsx'

interface TitledNavigationListProps extends NavigationListRowProps {
  titleProps: SectionTitleProps
  /** One record for each row. What stands beside the list goes to every row, over its own. */
  subTitleProps: NavigationListRowProps[]
}

export function TitledNavigationList(props: TitledNavigationListProps) {
  const { titleProps, subTitleProps, backgroundColor = 'inherit', ...forEveryRow } = props
  return (
    <Box component="section" sx={{ backgroundColor }}>
      <SectionTitle {...titleProps} />
      {subTitleProps.map((row, index) => (
        <NavigationListRow key={index} {...row} {...forEveryRow} />
      ))}
    </Box>
  )
}
