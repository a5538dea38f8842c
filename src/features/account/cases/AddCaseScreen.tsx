/*
 * Collects four required fields and, unless the configuration hides it, a file for a single
 * createCase call. The choices of type and reason come with the read of the user's cases, so that
 * read decides whether the form has anything to offer. Choosing a file leaves for the upload page
 * and takes a waiting form along in the navigation state; a chosen file reaches save beside the
 * form's values. Once the case is created, the list of cases replaces this page in the history.
 */
import UploadFile from '@mui/icons-material/UploadFileOutlined'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { AttachedFiles } from '#/components/documents/AttachedFiles.tsx'
import { SourceButton } from '#/components/documents/SourceButton.tsx'
import { waitingForm, type WithFiles } from '#/components/documents/waitingForm.ts'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { FormPage, MandatoryLine } from '#/components/forms/FormPage.tsx'
import { useIsSending } from '#/components/forms/visitForm.ts'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { plainHeader } from '#/components/page/headers.ts'
import { createCase, useCases } from '#/data/cases.ts'
import { useCaseConfig } from '#/features/account/cases/caseConfig.ts'
import { useCaseLabels } from '#/features/account/cases/useCaseLabels.ts'
import { UserDocumentType } from '#/lib/enumerations.ts'
import type { NewCase } from '#/lib/records/case.ts'

const empty: NewCase = { caseType: '', subject: '', caseReason: '', description: '' }

/** Raises a new case, with one file at most. */
export function AddCaseScreen() {
  const { t } = useTranslation(['case', 'common'])
  const navigate = useNavigate()
  const { pathname, key } = useLocation()
  const backPath = useBackPath('/contact-us')
  const asUser = useAsUser()
  const { hideCaseAttachment } = useCaseConfig()
  const cases = useCases()
  const { optionsOf } = useCaseLabels(cases.data ?? undefined)
  // Type and reason are both required, so a form that lacks the options of either could not be
  // sent. With three types and no reasons this is false, and the page's read is then passed on
  // with undefined as its data.
  const hasChoices = optionsOf('caseType').length > 0 && optionsOf('caseReason').length > 0
  const isSending = useIsSending()

  const chooseFile = () => {
    // The waiting form is made from the key of this history entry, not from the path, which is the
    // same on each visit. The path goes along as the way back.
    const state = { backPath: pathname, form: waitingForm(key) }
    void navigate(`/contact-us/upload/${UserDocumentType.caseAttachment}`, { state })
  }
  // Taking the files out keeps them from being sent as a field of the case. Without files the list
  // is empty, files[0] is undefined and the case is created without an attachment; of several, the
  // first would be sent.
  const save = async ({ files = [], ...form }: NewCase & WithFiles) => {
    await asUser((tenantId, userId) => createCase(tenantId, userId, { ...form, attachment: files[0] }))
    return { path: '/contact-us', replace: true }
  }

  // What a caller passes as more is spread last and so wins over the defaults. A field is
  // therefore a required string unless its caller says otherwise.
  const field = (name: keyof NewCase, label: string, more: Partial<FormFieldDescription>): FormFieldDescription => ({
    name,
    label: t(`caseDetails.${label}`),
    isRequired: true,
    validationType: 'string',
    validations: [{ type: 'required' }],
    ...more,
  })
  const choice = (name: 'caseType' | 'caseReason', label: string) =>
    field(name, label, { isSelect: true, selectOptions: optionsOf(name) })

  return (
    <FormPage
      header={plainHeader('addCase', { backPath, smallImg: '/images/case/push-pin.png', smallImgHeight: '4rem' })}
      from={{ ...cases, data: hasChoices || undefined }}
      above={
        <>
          {!hideCaseAttachment && (
            <div>
              <SourceButton endIcon={<UploadFile />} disabled={isSending} onClick={chooseFile}>
                {t('uploadDocument')}
              </SourceButton>
              <AttachedFiles title={t('documents:deleteDocument')} text={t('documents:deleteDocumentText')} />
            </div>
          )}
          <MandatoryLine text={t('mandatory')} />
        </>
      }
      fields={[
        choice('caseType', 'type'),
        field('subject', 'subject', {}),
        choice('caseReason', 'caseReason'),
        field('description', 'description', { isMultiline: true, minRows: 4 }),
      ]}
      initialValues={empty}
      submitButton={{ buttonText: t('common:save') }}
      save={save}
    />
  )
}
