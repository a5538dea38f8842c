/*
 * Shows a page whose header tabs and bottom button steer the same state. The selected index lives
 * here and goes down to the tabs, which report a choice through `setTab`, while the button sets it
 * directly.
 */
import Button from '@mui/material/Button'
import { type ReactNode, useState } from 'react'
import { SkeletonCard } from '#/components/lists/SkeletonCard.tsx'
import { HeaderTabs } from '#/components/page/HeaderTabs.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'

/**
 * Made once at load, as the placeholders never change; their fixed order also makes the index a
 * sound key.
 */
const cards = Array.from({ length: 6 }, (_card, index) => <SkeletonCard key={index} />)

/** A page with tabs below its header and a bar of buttons above its footer. */
export function TabsSample({ back }: { back: ReactNode }) {
  // The button computes `1 - tab`, which turns 0 into 1 and 1 into 0. That holds for exactly two
  // tabs: from an index of 2 it would give -1.
  const [tab, setTab] = useState(0)
  return (
    <PageLayout
      footer
      header={{ customScreenName: 'Jobs', headerBackground: 'primary' }}
      buttons={
        <>
          {back}
          <Button variant="contained" size="large" onClick={() => setTab(1 - tab)}>
            Other tab
          </Button>
        </>
      }
    >
      <HeaderTabs
        selected={tab}
        onSelect={setTab}
        tabs={[
          { label: 'Applications', content: cards },
          { label: 'Assignments', content: <ShadedBox title="No assignments" text="Nothing is planned yet." /> },
        ]}
      />
    </PageLayout>
  )
}
