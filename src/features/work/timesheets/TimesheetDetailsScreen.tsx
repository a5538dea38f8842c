/*
 * Shows one timesheet, lets its days be edited one at a time, and saves or submits the whole. The
 * loaded timesheet feeds useTimesheetDays, which supplies the days, takes their updates and tells
 * which were refused. The absence switch and the comment are held apart as changes laid over the
 * loaded record, and they are joined with it when send builds the request. While a day is edited
 * the page stays mounted but hidden, so its state survives until the editor closes.
 */
import Box from '@mui/material/Box'
import TextField from '@mui/material/TextField'
import { useTranslation } from 'react-i18next'
import { Navigate, useParams } from 'react-router'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useFocusReturn } from '#/components/hooks/useFocusReturn.ts'
import { useInnerView } from '#/components/hooks/useInnerView.ts'
import { useTextFieldVariant } from '#/components/hooks/useTextFieldVariant.ts'
import { useVisitForm, useVisitState } from '#/components/forms/visitForm.ts'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { forgetUnsavedDay, saveTimesheet, useTimesheet } from '#/data/timesheets.ts'
import { DayLine } from '#/features/work/timesheets/DayLine.tsx'
import { TimesheetButtons } from '#/features/work/timesheets/TimesheetButtons.tsx'
import { isEditable, mayOpenDay } from '#/features/work/timesheets/timesheetFacts.ts'
import { TimesheetSummary } from '#/features/work/timesheets/TimesheetSummary.tsx'
import { useTimesheetDays } from '#/features/work/timesheets/useTimesheetDays.ts'
import { WorkingHoursEditor } from '#/features/work/timesheets/WorkingHoursEditor.tsx'
import { useTimesheetsConfig } from '#/features/work/workConfig.ts'
import { StatusType } from '#/lib/enumerations.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import type { Timesheet, TimesheetDetail } from '#/lib/records/timesheet.ts'

const { Submitted, Aproved, Expired, Rejected } = StatusType

/** One timesheet: its days, each of which is saved by itself, and what saves or submits the whole. */
export default function TimesheetDetailsScreen() {
  const { timesheetId = '' } = useParams()
  // Hours typed for one timesheet must not reach another.
  return <TimesheetDetails key={timesheetId} id={timesheetId} />
}

function TimesheetDetails({ id }: { id: string }) {
  const { t } = useTranslation(['timesheet-details', 'common'])
  const asUser = useAsUser()
  const variant = useTextFieldVariant()
  const { isTimesheetEnabled, useCaseManagementForComments: usesCases } = useTimesheetsConfig()
  const loaded = useTimesheet(id)
  // For a day whose hours couldn't be saved, `refused` gives the version to show in its place;
  // that is why the list and the editor both read `refused(day) ?? day`.
  const { days, update, refused, saveAll } = useTimesheetDays(loaded.data)
  const visit = useVisitForm(`timesheet ${id}`)
  // Holds just what the user has touched; an untouched field keeps following the loaded record.
  // Each setter spreads the earlier changes, or typing a comment would undo the switch.
  const [changes, setChanges] = useVisitState<Pick<Timesheet, 'absentFlag' | 'comment'>>({})
  const { content: openDayId, open: openDay, close } = useInnerView<string>()
  const { start, show } = useResultScreen()
  const keepFocus = useFocusReturn(Boolean(openDayId))

  const timesheet = loaded.data
  // This return must stay below the hooks, which have to run in the same order on every render.
  if (timesheet && !isTimesheetEnabled) return <Navigate to="/" replace />

  // With `??` a chosen false is kept and overrides a recorded true. With no value anywhere, as
  // before loading, the associate counts as absent.
  const isAbsent = changes.absentFlag ?? timesheet?.absentFlag ?? true
  // An emptied comment stays empty instead of bringing back the recorded one, because `??` passes
  // over just null and undefined.
  const comment = changes.comment ?? timesheet?.comment ?? ''
  const editable = timesheet && isEditable(timesheet)
  const all = days.data ?? []
  // With case management the field gives way once a comment or case is recorded. The test reads
  // the recorded comment, not the typed one, so the field doesn't vanish at the first letter.
  const hasCommentField = editable && !(usesCases && (timesheet.comment || timesheet.caseNumber))
  const hasButtons = editable || (usesCases && timesheet?.caseNumber)

  // The one path for saving and submitting; the caller sets the status in the record, and send
  // leaves it as it is.
  const send = (record: Timesheet, texts: { title: string; successText: string }) => {
    visit.endOthers()
    // Whoever hasn't worked has no days.
    const saved = isAbsent ? undefined : saveAll()
    // The record is spread first so that the current switch and comment replace its own values.
    // The result of saveAll goes along, or undefined for an absence.
    const request = asUser((tenantId, userId) =>
      saveTimesheet({ ...record, absentFlag: isAbsent, comment, tenantId, userId }, saved),
    )
    start(request, { ...texts, errorText: t('common:error.title'), next: { path: '/timesheets' } })
  }
  const save = (record: Timesheet) => send(record, { title: t('saving'), successText: t('timesheetsSavedMessage') })
  // The status is changed on a copy, so the loaded timesheet doesn't look submitted before the
  // request has succeeded.
  const submit = (record: Timesheet) =>
    send({ ...record, status: Submitted }, { title: t('submitting'), successText: t('timesheetsSubmitedMessage') })

  // Below the days: it stays where it appears.
  const hasCome = isAbsent || Boolean(days.data) || days.status !== RequestStatus.pending
  // Why a timesheet was rejected stands above its days, and can be told only when they are there.
  const isTold = timesheet?.status !== Rejected || hasCome
  // Looked up anew on each render, so the editor gets the latest version of the day. If the id is
  // no longer in the list, the page shows again.
  const edited = all.find((day) => day.id === openDayId)
  // An approved day goes back to submitted when it is saved, since its approval was for other
  // hours; other states are kept.
  const saveDay = (day: TimesheetDetail) => update(day.status === Aproved ? { ...day, status: Submitted } : day)
  // Skips days that can't be opened: with days a, b and c, where b is closed, a leads to c. After
  // the last one it returns the same day, so the editor stays where it is.
  const nextDayAfter = (day: TimesheetDetail) =>
    all.slice(all.findIndex(({ id: one }) => one === day.id) + 1).find((one) => mayOpenDay(timesheet!, one)) ?? day

  return show(
    <>
      {edited && (
        <WorkingHoursEditor
          key={edited.id}
          day={refused(edited) ?? edited}
          onClose={close}
          onDiscard={
            refused(edited) &&
            (() => {
              // Discarding is offered just for a refused day, as `onDiscard` is otherwise
              // undefined. The editor closes without waiting for the unsaved hours to be
              // forgotten.
              close()
              void forgetUnsavedDay(edited)
            })
          }
          submitAndReturn={(day) => {
            // Unlike saveDay, this sets the day to submitted whatever its state was.
            close()
            update({ ...day, status: Submitted })
          }}
          saveAndReturn={(day) => {
            close()
            saveDay(day)
          }}
          saveAndGetNextDay={(day) => {
            // The next day's id gives the editor a new key, so it starts afresh and no typed hours
            // carry over.
            openDay(nextDayAfter(day).id)
            saveDay(day)
          }}
        />
      )}
      <div hidden={Boolean(edited)}>
        <PageLayout
          header={plainHeader('timesheet-details', {
            customScreenName: timesheet?.assignment?.jobTitle || timesheet?.assignment?.job?.title,
            backPath:
              timesheet?.status === Aproved || timesheet?.status === Expired ? '/timesheets?h=true' : '/timesheets',
          })}
          buttons={
            timesheet &&
            !edited &&
            hasButtons && (
              <TimesheetButtons
                timesheet={timesheet}
                onSave={() => save(timesheet)}
                onSubmit={() => submit(timesheet)}
                // It waits for the days. Whoever hasn't worked needs none that can't be had.
                isSubmitClosed={!days.data && (!isAbsent || days.status === RequestStatus.pending)}
              />
            )
          }
        >
          <Loaded from={isTold ? loaded : { ...loaded, data: null, status: days.status }}>
            {(sheet) => (
              <Box sx={{ paddingBottom: '1.5rem' }}>
                <TimesheetSummary
                  timesheet={sheet}
                  days={all}
                  isAbsent={isAbsent}
                  onAbsent={(absentFlag) => setChanges({ ...changes, absentFlag })}
                />
                {!isAbsent && (
                  <Loaded from={days} isPart>
                    {(list) => (
                      <Box component="ul" sx={{ listStyle: 'none', margin: 0, padding: 0 }}>
                        {list.map((day) => (
                          <DayLine
                            key={day.id}
                            day={refused(day) ?? day}
                            isRefused={Boolean(refused(day))}
                            onOpen={
                              mayOpenDay(sheet, day)
                                ? () => {
                                    // Comes before openDay, which hides the page and with it the
                                    // line that was pressed.
                                    keepFocus()
                                    openDay(day.id)
                                  }
                                : undefined
                            }
                          />
                        ))}
                      </Box>
                    )}
                  </Loaded>
                )}
                {hasCommentField && hasCome && (
                  <TextField
                    fullWidth
                    multiline
                    label={t('commentLabel')}
                    variant={variant}
                    value={comment}
                    onChange={({ target }) => setChanges({ ...changes, comment: target.value })}
                    sx={{ marginTop: '1.5rem' }}
                  />
                )}
              </Box>
            )}
          </Loaded>
        </PageLayout>
      </div>
    </>,
  )
}
