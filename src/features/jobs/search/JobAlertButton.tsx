/*
 * Draws a button to the job alerts for signed-in users, if the config shows alerts. Whether there
 * are alerts decides where it leads, and whether one matches the current search decides what it
 * says.
 */
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { useJobAlerts } from '#/data/jobAlerts.ts'
import { matchesSearch } from '#/features/jobs/alerts/alertCriteria.ts'
import { useJobSearchConfig } from '#/features/jobs/jobConfig.ts'
import { useAppSelector } from '#/store/store.ts'

/** Leads to the user's job alerts, or to the form for the first one. */
export function JobAlertButton() {
  const { t } = useTranslation('job-search')
  const navigate = useNavigate()
  const { showJobAlerts } = useJobSearchConfig()
  const user = useAppSelector((state) => state.auth.user)
  // Until the alerts are there this is an empty list, so the button speaks of creating one and
  // leads to the form.
  const jobAlerts = useJobAlerts(showJobAlerts).data?.jobAlerts ?? []
  const currentSearch = useAppSelector((state) => state.job.currentSearch)
  if (!user || !showJobAlerts) return null
  // Alerts for other searches alone give the text for creating, yet the button still leads to the
  // list.
  const hasMatch = currentSearch && jobAlerts.some((alert) => matchesSearch(alert, currentSearch))
  return (
    <Button
      variant="outlined"
      size="large"
      endIcon={<ArrowForwardIcon />}
      onClick={() =>
        void navigate(jobAlerts.length > 0 ? '/job-alerts' : '/job-alerts/add', { state: { criteria: currentSearch } })
      }
    >
      {t(hasMatch ? 'job-search.editJobAlerts' : 'job-search.createJobAlert')}
    </Button>
  )
}
