/*
 * Shows the comments of a case a few at a time, above a link to the page that adds one. The case
 * brings comments of its own, which are shown until the separate read has data; from then on the
 * read's list wins. How many are visible is local state, so it starts over when the component is
 * mounted anew.
 */
import Add from '@mui/icons-material/Add'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Link, useLocation } from 'react-router'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'
import { ShadedBox } from '#/components/page/ShadedBox.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { useCaseComments } from '#/data/cases.ts'
import { formatDate } from '#/i18n/dates.ts'
import type { CaseComment, SupportCase } from '#/lib/records/case.ts'

/**
 * Both the number of comments shown at first and the number that each press of the button adds.
 */
const pageSize = 3

/** What has been said about a case, and the way to say more. */
export function CaseComments({ supportCase }: { supportCase: SupportCase }) {
  const { caseNumber, caseComments } = supportCase
  const { t } = useTranslation('case')
  const { pathname } = useLocation()
  // An upper limit, not a count, so it may exceed the length of the list. With 7 comments the
  // limits 3, 6 and 9 show 3, 6 and 7 of them, and the button goes once 7 is no longer above the
  // limit.
  const [most, setMost] = useState(pageSize)
  const comments = useCaseComments(caseNumber)
  return (
    <ShadedBox title={t('caseDetails.caseComments')}>
      <Loaded isPart from={{ ...comments, data: comments.data ?? caseComments }} placeholder={<SkeletonBar />}>
        {(all) => (
          <>
            {all.slice(0, most).map((comment, index) => (
              <Comment key={index} {...comment} />
            ))}
            {all.length > most && (
              <Button variant="text" onClick={() => setMost(most + pageSize)}>
                {t('caseDetails.loadMoreButton')}
              </Button>
            )}
          </>
        )}
      </Loaded>
      <Button
        variant="outlined"
        startIcon={<Add />}
        component={Link}
        to={`/contact-us/case-comment/${encodeURIComponent(caseNumber)}`}
        state={{ backPath: pathname }}
        sx={{ marginTop: '0.5rem', backgroundColor: 'background.paper' }}
      >
        {t('caseDetails.addNew')}
      </Button>
    </ShadedBox>
  )
}

/**
 * Empty name parts are dropped before joining, so a lone last name has no space before it. The
 * text keeps the line breaks its writer made, and long words may break anywhere so that they don't
 * widen the page.
 */
function Comment({ firstName, lastName, comment, createdAt }: CaseComment) {
  return (
    <Box component="article" sx={{ padding: '0.75rem 0', borderBottom: 1, borderColor: 'divider' }}>
      <Box sx={{ display: 'flex', justifyContent: 'space-between', alignItems: 'baseline', gap: '1rem' }}>
        <AppTypography component="h3" variant="subtitle2" sx={{ minWidth: 0, overflowWrap: 'anywhere' }}>
          {[firstName, lastName].filter(Boolean).join(' ')}
        </AppTypography>
        <AppTypography variant="caption" sx={{ flexShrink: 0 }}>
          {formatDate(createdAt, 'ddd MMM DD YYYY')}
        </AppTypography>
      </Box>
      <AppTypography variant="body2" component="p" sx={{ whiteSpace: 'pre-line', overflowWrap: 'anywhere' }}>
        {comment}
      </AppTypography>
    </Box>
  )
}
