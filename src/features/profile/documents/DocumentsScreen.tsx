/*
 * Puts the user's own documents and those of the employer side by side as two tabs under a common
 * header.
 */
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { imageHeader } from '#/components/page/headers.ts'
import { HeaderTabs } from '#/components/page/HeaderTabs.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EmploymentDocumentsPanel } from '#/features/profile/documents/EmploymentDocumentsPanel.tsx'
import { PersonalDocumentsList } from '#/features/profile/documents/PersonalDocumentsList.tsx'

export function DocumentsScreen() {
  const { t } = useTranslation('documents')
  const backPath = useBackPath('/mega-menu')
  // An index into the tabs below, so their order counts: 0 is the personal list. It lives in this
  // component, which means that coming back to a newly mounted screen starts with the personal
  // list again.
  const [tab, setTab] = useState(0)
  return (
    <PageLayout className="feature feature-documents" footer header={imageHeader('documents', { backPath })}>
      <HeaderTabs
        selected={tab}
        onSelect={setTab}
        tabs={[
          { label: t('user-documents.personal'), content: <PersonalDocumentsList /> },
          { label: t('user-documents.employment'), content: <EmploymentDocumentsPanel /> },
        ]}
      />
    </PageLayout>
  )
}
