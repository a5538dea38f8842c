/*
 * Lists the associate's absence requests below a button for a new one, and opens the form for
 * either. Two separate reads feed the screen: the requests fill the list, and the assignments
 * decide whether a request can be added. Each failure is shown where it matters, and a retry from
 * the list covers both reads.
 */
import ChatBubbleOutline from '@mui/icons-material/ChatBubbleOutlineOutlined'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { LongList } from '#/components/lists/LongList.tsx'
import { ArrowForwardIcon, EmptyCalendarIcon } from '#/components/icons/fixedIcons.tsx'
import { RecordCard } from '#/components/lists/RecordCard.tsx'
import { StatusCardSkeleton } from '#/components/lists/StatusCardSkeleton.tsx'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { Palette } from '#/components/text/palette.ts'
import { useAbsences } from '#/data/absences.ts'
import { useAssignments } from '#/data/assignments.ts'
import { calendarDay, formatDate } from '#/i18n/dates.ts'
import type { AbsenceRequest } from '#/lib/records/absence.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'

const dateFormat = 'DD MMM YYYY'
/**
 * Days of an absence go through calendarDay before they are formatted. In English, an absence from
 * 5 to 7 March 2024 is titled "05 Mar 2024 - 07 Mar 2024", followed by the name of its type.
 */
const written = (day?: string) => formatDate(calendarDay(day), dateFormat)

/** The absences that the associate has asked for. */
export function AbsencesScreen() {
  const { t } = useTranslation('event-requests')
  const navigate = useNavigate()
  const backPath = useBackPath('/mega-menu')
  const requests = useAbsences()
  // The add button needs at least one assignment. It is disabled while there is no data yet, after
  // a failure that left none, and for an empty list.
  const assignments = useAssignments()

  // This takes the place of the list's own reload. If the requests are there and the assignments
  // alone have failed, the smaller notice above the list retries just those.
  const reload = () => {
    requests.reload()
    assignments.reload()
  }
  // The word 'add' takes the same route as an id, and AbsenceForm reads it as a new request.
  const open = (id: string) => void navigate(`/event-requests/${id}`)
  return (
    <PageLayout
      className="feature feature-event-requests"
      header={plainHeader('event-requests', { customScreenName: t('eventRequests'), backPath })}
    >
      <Column sx={{ display: 'block' }}>
        <Button variant="outlined" size="large" disabled={!assignments.data?.length} onClick={() => open('add')}>
          {t('addRequest')}
        </Button>
        {/* Where both have failed, the list asks for both. */}
        {requests.data && assignments.status === RequestStatus.error && (
          <Box sx={{ marginTop: '1.5rem' }}>
            <Loaded isPart from={assignments}>
              {() => null}
            </Loaded>
          </Box>
        )}
        <Loaded
          from={{ ...requests, reload }}
          placeholder={[1, 2, 3].map((number) => (
            <StatusCardSkeleton key={number} />
          ))}
          empty={<EmptyList title={t('noRequests')} Icon={<EmptyCalendarIcon />} />}
        >
          {(all) => (
            <LongList items={all} rowHeight={130}>
              {(request) => <RequestCard key={request.id} request={request} open={open} />}
            </LongList>
          )}
        </Loaded>
      </Column>
    </PageLayout>
  )
}

/**
 * Draws one request as a card. The speech bubble marks a request that has a case number, for which
 * the form offers the comments.
 */
function RequestCard({ request, open }: { request: AbsenceRequest; open: (id: string) => void }) {
  const { id, startDate, endDate, eventRequestType, caseNumber, createdAt, status } = request
  // An approved request can't be opened from here: its card gets no click handler, and a light
  // silver arrow in place of the default.
  const isApproved = status === 'Approved'
  return (
    <RecordCard
      title={`${written(startDate)} - ${written(endDate)} ${eventRequestType?.name ?? ''}`}
      marks={caseNumber && <ChatBubbleOutline fontSize="small" />}
      arrow={isApproved ? <ArrowForwardIcon fillColor={Palette.base.lightSilver} /> : undefined}
      onClick={isApproved ? undefined : () => open(id)}
      left={formatDate(createdAt, dateFormat)}
      right={status}
    />
  )
}
