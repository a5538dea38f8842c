/*
 * Turns an assignment into a record of card entries, each with an icon, texts and, where something
 * can be done, an action. The names and salary are worked out first, then shared by the entries
 * that need them. Texts that are missing drop out of the detail lines instead of leaving gaps. The
 * actions navigate within the app, show the place, or come from callNumber and writeTo.
 */
import AssignmentOutlined from '@mui/icons-material/AssignmentOutlined'
import DescriptionOutlined from '@mui/icons-material/DescriptionOutlined'
import MessageOutlined from '@mui/icons-material/MessageOutlined'
import PhoneOutlined from '@mui/icons-material/PhoneOutlined'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { useShowPlace } from '#/components/hooks/useShowPlace.ts'
import { LogoBand } from '#/features/work/LogoBand.tsx'
import {
  EmailIcon,
  MapPinIcon,
  SilhouetteLarge,
  SilhouetteMedium,
  SilhouetteSmall,
} from '#/components/icons/fixedIcons.tsx'
import type { CheckInEntry } from '#/features/work/check-in/CheckInEntryRow.tsx'
import { clientContactName, reportToName } from '#/features/work/check-in/contacts.ts'
import { callNumber, writeTo } from '#/lib/contact.ts'
import type { Assignment } from '#/lib/records/assignment.ts'
import { useAppSelector } from '#/store/store.ts'

/**
 * Undefined and empty texts are dropped before joining, so a contact without a name shows just the
 * number, with no blank line above it.
 */
const lines = (...texts: (string | undefined)[]) => texts.filter(Boolean).join('\n')

const silhouette = { width: '1.5em', height: '1.5em' }

/** All that the card can say of an assignment, by the names that the configuration gives. */
export const useCheckInEntries = (assignment: Assignment): Partial<Record<string, CheckInEntry>> => {
  const { t } = useTranslation('check-in')
  const navigate = useNavigate()
  const { pathname } = useLocation()
  // The symbol is optional at every step of the configuration; without one the salary text gets an
  // empty symbol, not "undefined".
  const currency = useAppSelector((state) => state.featureConfiguration.localization?.defaultCurrency?.symbol)
  const showPlace = useShowPlace(assignment)
  const { job, directions, company, contactPhone, companyEmail, companyContactPhone, companyContactEmail } = assignment

  const reportTo = reportToName(assignment)
  // An empty name stays empty here, so the label is never shown without a name after it.
  const consultant = reportTo && t('consultant') + reportTo
  // A minimum salary of 0 or none leaves this falsy; `salary || undefined` below then removes it,
  // and the job title stands alone.
  const salary = job?.minSalary && `${job.minSalary} ${t('perDay', { currencySymbol: currency ?? '' })}`
  // Returns a handler and doesn't navigate during rendering: for assignment 7,
  // open('send-message') leads to /job/check-in/7/send-message when called.
  const open = (page: string) => () => navigate(`/job/check-in/${assignment.id}/${page}`)
  // An unknown confirmation counts as not confirmed, so the detail asks the user to read and
  // confirm.
  const boarding = (title: string | undefined, isConfirmed: boolean | undefined, page: string): CheckInEntry => ({
    icon: <AssignmentOutlined />,
    title: title ?? '',
    detail: t(isConfirmed ? 'readAndConfirmed' : 'readAndConfirm'),
    act: open(page),
  })

  // The keys are what the configuration refers to, so renaming one here breaks the link to it. Two
  // keys, directions and workLocation, differ just in their title.
  return {
    jobDescription: {
      icon: <DescriptionOutlined />,
      title: t('viewDescription'),
      detail: lines(job?.title, salary || undefined),
      act: job?.id
        ? () => navigate(`/application/job-description/${job.id}/`, { state: { backPath: pathname } })
        : undefined,
    },
    directions: { icon: <MapPinIcon />, title: t('getDirections'), detail: directions, act: showPlace },
    workLocation: { icon: <MapPinIcon />, title: t('workLocation'), detail: directions, act: showPlace },
    contact: {
      icon: <PhoneOutlined />,
      title: reportTo || (company ?? ''),
      detail: lines(consultant, contactPhone),
      act: callNumber(contactPhone),
    },
    email: {
      icon: <EmailIcon />,
      title: `Email ${reportTo}`.trim(),
      detail: lines(consultant, companyEmail),
      act: writeTo(companyEmail),
    },
    absenceRequest: {
      icon: <MessageOutlined />,
      title: t('absenceRequest'),
      detail: t('sendMessage'),
      act: open('send-message'),
    },
    onBoarding: boarding(assignment.onboarding, assignment.onboardingInstructionConfirmed, 'onboarding'),
    offBoarding: boarding(assignment.offboarding, assignment.offboardingInstructionConfirmed, 'offboarding'),
    callCompany: {
      heading: <LogoBand />,
      icon: <PhoneOutlined />,
      title: `${t('call')} ${company ?? ''}`,
      detail: lines(clientContactName(assignment), companyContactPhone),
      act: callNumber(companyContactPhone),
    },
    customerName: { icon: <SilhouetteLarge {...silhouette} />, title: t('customerName'), detail: company },
    jobTitle: { icon: <SilhouetteMedium {...silhouette} />, title: t('jobTitle'), detail: job?.title },
    reportTo: { icon: <SilhouetteSmall {...silhouette} />, title: t('reportTo'), detail: reportTo },
    emailHalvex: {
      icon: <EmailIcon />,
      title: 'Email Halvex',
      detail: lines(consultant, companyContactEmail),
      act: writeTo(companyContactEmail),
    },
  }
}
