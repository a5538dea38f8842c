/*
 * Wraps the shared form page for one career record, where the presence of `record` turns adding
 * into changing: it decides the class name, the button text, the record key and whether deletion
 * can be offered. A successful save leads to the list with its done button switched on, while
 * closing leads there with it off. Deleting doesn't navigate by itself; the page leaves once the
 * read reports the record as gone.
 */
import Box from '@mui/material/Box'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import type { FormValues } from '#/components/forms/fieldDescription.ts'
import type { FormBuilderProps } from '#/components/forms/FormBuilder.tsx'
import { FormPage, MandatoryLine } from '#/components/forms/FormPage.tsx'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import type { OwnRead } from '#/components/hooks/useOwnRead.ts'
import { closableHeader } from '#/components/page/headers.ts'
import { DeleteRecordButton, type DeleteIds } from '#/features/profile/career/DeleteRecordButton.tsx'
import { pathsOf, type RecordName } from '#/features/profile/career/paths.ts'
import { forgetPage } from '#/store/pageHistory.ts'

interface RecordPageProps<Data, Values extends object> extends Pick<
  FormBuilderProps<Values>,
  'fields' | 'initialValues' | 'isDirty' | 'onStateUpdate'
> {
  name: RecordName
  /** The title's name. */
  screenName: string
  /** The stored record that is changed here. Without one this is a new one. */
  record?: OwnRead<Data>
  save: (values: Values) => Promise<unknown>
  /**
   * Without it no delete button appears, even for a stored record.
   */
  remove?: (record: NonNullable<Data>) => Promise<unknown>
  /** A new one's texts, where they aren't those of a change. */
  texts?: { title: string; successText: string }
  buttonId?: string
  /** Beside the cross that closes the page. */
  hasBackButton?: boolean
  deleteIds?: DeleteIds
}

/** The form of a new record of the profile, or of a stored one, which can be deleted here too. */
export function RecordPage<Data, Values extends object = FormValues>(props: RecordPageProps<Data, Values>) {
  // What remains in `form` is spread first onto the form page, so the properties written after it
  // win.
  const { name, screenName, record, save, remove, texts, buttonId, hasBackButton, deleteIds, ...form } = props
  const { t } = useTranslation([name, 'common', 'my-profile', 'documents'])
  const { pathname } = useLocation()
  const backPath = useBackPath()
  const navigate = useNavigate()
  const { list } = pathsOf(name)
  // Replaces the form's history entry, so going back from the list doesn't reopen the form.
  const close = () => navigate(list, { replace: true, state: { backPath, showDoneButton: false } })
  // Undefined while the record is still loading. The page already reads as an edit then, but the
  // delete button waits for the data it has to pass on.
  const stored = record?.data
  // The page is forgotten only after the removal succeeded. A rejection skips that step and
  // travels on to the delete button's dialog.
  const removeStored = async (data: NonNullable<Data>) => {
    await remove?.(data)
    forgetPage(pathname)
  }
  // For a new record both arguments are undefined, so nothing is closed.
  useOnce(() => record?.isGone && void close(), record?.isGone)
  return (
    <FormPage<Values>
      {...form}
      className={`feature feature-${record ? 'edit' : 'add'}-${name}`}
      header={closableHeader(name, {
        screenName,
        color: 'primary',
        backBtn: hasBackButton,
        backClickHandler: () => void close(),
        closeClickHandler: () => void close(),
      })}
      recordKey={record && pathname}
      sparesStored={Boolean(record)}
      from={record}
      above={
        <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: '1rem' }}>
          <MandatoryLine />
          {stored && remove && <DeleteRecordButton name={name} ids={deleteIds} remove={() => removeStored(stored)} />}
        </Box>
      }
      submitButton={{ id: buttonId, buttonText: t(record ? 'common:update' : 'common:add') }}
      save={async (values) => {
        // Awaited without returning its value: the form page learns of success or failure, not of
        // what was stored.
        await save(values)
      }}
      result={{
        title: t('common:updating'),
        successText: t('my-profile:profileHasBeenUpdated'),
        ...texts,
        errorText: t('documents:somethingWentWrong'),
        next: { path: list, state: { backPath, showDoneButton: true } },
      }}
    />
  )
}
