import type { ReactNode } from 'react'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { NavigationListRow } from '#/components/lists/NavigationListRow.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'

export interface CheckInEntry {
  /** Stands above the entry. */
  heading?: ReactNode
  icon: ReactNode
  title: string
  /** Its line breaks stay. */
  detail?: string
  /** Missing when the entry only tells something. */
  act?: () => unknown
}

/** Something to know or to do about an assignment or application. */
export function CheckInEntryRow({ icon, title, detail, act, hasDivider }: CheckInEntry & { hasDivider?: boolean }) {
  return (
    <NavigationListRow
      profileIcon={icon}
      subtitle={title}
      onClickHandler={act}
      rightIcon={<BrandArrow />}
      hasDivider={hasDivider}
      minHeight="4.5rem"
      padding="0.75rem 0"
    >
      <AppTypography component="span" variant="caption" color="textSecondary" sx={{ whiteSpace: 'pre-line' }}>
        {detail}
      </AppTypography>
    </NavigationListRow>
  )
}
