/*
 * Shows whom to call or write to about an application and how to reach the branch. Each row takes
 * its text and its action from the same field of the application, so what is read and what a tap
 * does belong together.
 */
import MessageOutlined from '@mui/icons-material/MessageOutlined'
import PhoneOutlined from '@mui/icons-material/PhoneOutlined'
import { useTranslation } from 'react-i18next'
import { useShowPlace } from '#/components/hooks/useShowPlace.ts'
import { MapPinIcon } from '#/components/icons/fixedIcons.tsx'
import { SectionTitle } from '#/components/lists/SectionTitle.tsx'
import { CheckInEntryRow } from '#/features/work/check-in/CheckInEntryRow.tsx'
import { LogoBand } from '#/features/work/LogoBand.tsx'
import { callNumber, writeTo } from '#/lib/contact.ts'
import type { Application } from '#/lib/records/assignment.ts'

/** The recruiter, and the way to the branch. */
export function ApplicationContacts({ application }: { application: Application }) {
  const { t } = useTranslation(['application-details', 'common'])
  const { directions, tenantContactPerson, tenantContactPhone, tenantContactEmail } = application
  // An empty name keeps the word "undefined" out of the two titles.
  const company = application.tenantCompany ?? ''
  const showPlace = useShowPlace({ directions }, { staysInApp: true })
  // Leads the details of both the phone and the email row. It brings its own line break, so the
  // number or address follows on a second line; without a contact person it is empty and the
  // number or address stands alone. Nothing is put between label and name here, so a separator has
  // to be part of the translation.
  const recruiter = tenantContactPerson ? `${t('recruiter')}${tenantContactPerson}\n` : ''
  return (
    <>
      <div>
        <LogoBand />
        <CheckInEntryRow
          icon={<PhoneOutlined />}
          title={`${t('common:call')} ${company}`}
          detail={recruiter + (tenantContactPhone ? `${t('common:call')}: ${tenantContactPhone}` : '')}
          act={callNumber(tenantContactPhone)}
        />
        <CheckInEntryRow
          icon={<MessageOutlined />}
          title={`${t('common:email')} ${company}`}
          detail={recruiter + (tenantContactEmail ?? '')}
          act={writeTo(tenantContactEmail)}
          hasDivider={false}
        />
      </div>
      <div>
        <SectionTitle title={t('usefulContactInfo')} />
        <CheckInEntryRow
          icon={<MapPinIcon />}
          title={t('getDirections')}
          detail={directions}
          act={showPlace}
          hasDivider={false}
        />
      </div>
    </>
  )
}
