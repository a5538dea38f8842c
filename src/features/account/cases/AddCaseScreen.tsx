import UploadFile from '@mui/icons-material/UploadFileOutlined'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { SourceButton } from '#/components/documents/SourceButton.tsx'
import { waitingForm } from '#/components/documents/waitingForm.ts'
import type { FormFieldDescription, FormRecord } from '#/components/forms/fieldDescription.ts'
import { FormPage, MandatoryLine } from '#/components/forms/FormPage.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { plainHeader } from '#/components/page/headers.ts'
import { createCase, useCases } from '#/data/cases.ts'
import { useCaseConfig } from '#/features/account/cases/caseConfig.ts'
import { PickedFile } from '#/features/account/cases/PickedFile.tsx'
import { startCase } from '#/features/account/cases/startCase.ts'
import { useCaseLabels } from '#/features/account/cases/useCaseLabels.ts'
import { UserDocumentType } from '#/lib/enumerations.ts'
import type { NewCase } from '#/lib/records/case.ts'
import { PendingDocuments } from '#/store/pendingDocuments.ts'
import { cases as slice } from '#/store/slices/cases.ts'
import { store, useAppDispatch, useAppSelector } from '#/store/store.ts'

const empty: NewCase = { caseType: '', subject: '', caseReason: '', description: '' }

/** Raises a new case, with one file at most. */
export function AddCaseScreen() {
  const { t } = useTranslation(['case', 'common'])
  const dispatch = useAppDispatch()
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const backPath = useBackPath('/contact-us')
  const asUser = useAsUser()
  const isShown = useIsShown()
  const { hideCaseAttachment } = useCaseConfig()
  const newCase = useAppSelector((state) => state.case.newCase)
  const cases = useCases()
  const { optionsOf } = useCaseLabels(cases.data ?? undefined)
  const hasChoices = optionsOf('caseType').length > 0 && optionsOf('caseReason').length > 0
  const [form, setForm] = useState<FormRecord<NewCase>>()

  const chooseFile = () => {
    const refill = dispatch(slice.actions.setNewCase(form?.values))
    const state = { backPath: pathname, form: waitingForm(pathname, refill) }
    void navigate(`/contact-us/upload/${UserDocumentType.caseAttachment}`, { state })
  }
  const save = async (values: NewCase) => {
    const [attachment] = PendingDocuments.getDocuments(pathname)
    await asUser((tenantId, userId) => createCase(tenantId, userId, { ...values, attachment }))
    // Whoever returns to the form finds nothing to send once more. By now they may have begun another case.
    if (store.getState().case.newCase === newCase) startCase(pathname)
    if (isShown.current) await navigate('/contact-us', { replace: true })
  }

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
              <SourceButton endIcon={<UploadFile />} disabled={form?.isSubmitting} onClick={chooseFile}>
                {t('uploadDocument')}
              </SourceButton>
              <PickedFile />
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
      draft={newCase}
      onStateUpdate={setForm}
      submitButton={{ buttonText: t('common:save') }}
      save={save}
    />
  )
}
