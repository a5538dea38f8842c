/*
 * Renders the markup of a job and, after each render that changed it, looks in the box for the
 * element with the privacy id, the one that RichText is told to keep. If it is there and an
 * address is configured, it becomes a link to that address; otherwise the text stays as it came.
 */
import Box from '@mui/material/Box'
import { useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { RichText } from '#/components/text/RichText.tsx'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { openInAppBrowser } from '#/tenant/openInAppBrowser.ts'

const privacyId = 'privacy-link'
const privacyLink = `#${privacyId}`

/** A job in the backend's own words. They can hold a place for the link to what becomes of applicants' data. */
export function JobText({ markup }: { markup: string }) {
  const { t } = useTranslation('job-application')
  const { candidatePrivacy } = useFeatureConfig<{ candidatePrivacy: string }>(FeatureName.ExternalLinks)
  const box = useRef<HTMLDivElement>(null)

  useEffect(() => {
    const text = box.current!
    const link = text.querySelector(privacyLink)
    if (!link || !candidatePrivacy) return
    if (!link.textContent) link.textContent = t('clickHere')
    link.setAttribute('href', '#')
    // The listener sits on the box, and closest climbs from the click's target, so a tap on
    // something nested inside the link counts too. Preventing the default keeps the '#' from
    // ending up in the address.
    const open = (event: Event) => {
      if (!(event.target as Element).closest(privacyLink)) return
      event.preventDefault()
      void openInAppBrowser(candidatePrivacy)
    }
    text.addEventListener('click', open)
    return () => text.removeEventListener('click', open)
  }, [markup, candidatePrivacy, t])

  return (
    <Box
      ref={box}
      sx={{ [privacyLink]: { fontWeight: 'bold', textDecoration: 'underline' }, '& h2': { fontSize: '1.125rem' } }}
    >
      <RichText markup={markup} keptId={privacyId} />
    </Box>
  )
}
