/*
 * Sends one comment for the case that the path names and then returns to the details of that case.
 * Closing the page goes through useGoBack, which is given the same details path that a successful
 * save leads to.
 */
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useParams } from 'react-router'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { closableHeader } from '#/components/page/headers.ts'
import { addCaseComment } from '#/data/cases.ts'

/** Adds a comment to a case. */
export function CaseCommentScreen() {
  const { t } = useTranslation('case')
  const { caseNumber = '' } = useParams()
  const asUser = useAsUser()
  // The router hands out the number decoded, so it has to be encoded again before it becomes part
  // of a path.
  const casePath = `/contact-us/case-details/${encodeURIComponent(caseNumber)}`
  const goBack = useGoBack(casePath)

  const save = async ({ caseComment }: { caseComment: string }) => {
    const comment = caseComment.trim()
    // A comment of three spaces is trimmed to nothing: no request is made, and without a path to
    // go on to the form stays.
    if (!comment) return undefined
    await asUser((tenantId, userId) => addCaseComment(tenantId, userId, caseNumber, comment))
    // Takes the place of the form in the history, so going back from the details doesn't lead to
    // the form just sent.
    return { path: casePath, replace: true }
  }
  return (
    <FormPage
      header={closableHeader('caseComment', {
        screenName: 'caseCommentPageTitle',
        closeClickHandler: () => void goBack(),
      })}
      fields={[
        {
          name: 'caseComment',
          label: t('caseComment.inputPlaceHolder'),
          isMultiline: true,
          minRows: 5,
          validationType: 'string',
          validations: [{ type: 'required', params: [t('caseComment.commentsMandatory')] }],
        },
      ]}
      initialValues={{ caseComment: '' }}
      save={save}
      customSubmitButton={({ isSubmitting }) => (
        <Button type="submit" variant="contained" size="large" loading={isSubmitting}>
          {t('caseComment.addButtonLabel')}
        </Button>
      )}
    />
  )
}
