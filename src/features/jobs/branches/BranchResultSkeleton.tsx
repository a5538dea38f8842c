/*
 * Draws three placeholder rows in the layout of the real ones, hidden from screen readers.
 */
import List from '@mui/material/List'
import ListItem from '@mui/material/ListItem'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'
import { BranchResultRow } from '#/features/jobs/branches/BranchResultRow.tsx'

/**
 * One element fills all nine places, which works because React elements are immutable
 * descriptions.
 */
const bar = <SkeletonBar />

/** Stand in for rows of branches while these load. */
export function BranchResultSkeletons() {
  return (
    <List component="div" aria-hidden>
      {[1, 2, 3].map((number) => (
        <ListItem key={number} component="div" divider>
          <BranchResultRow label={bar} fullAddress={bar} distanceText={bar} />
        </ListItem>
      ))}
    </List>
  )
}
