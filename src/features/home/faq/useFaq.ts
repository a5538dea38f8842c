import { useState } from 'react'
import { useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { refreshFaqUrl } from '#/api/userLinks.ts'
import { useLoad } from '#/components/hooks/useLoad.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import type { FaqItem } from '#/lib/records/faq.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { useSession } from '#/store/session.ts'
import { useAppSelector } from '#/store/store.ts'
import { openInAppBrowser } from '#/tenant/openInAppBrowser.ts'

/** The tenant's questions and answers. Some tenants keep them on a page outside, which opens in their place. */
export const useFaq = () => {
  const navigate = useNavigate()
  const [tenantId, userId] = useSession()
  const isEnabled = useAppSelector((state) => state.featureConfiguration.faq?.isEnabled)
  const address = useAppSelector((state) => state.megaMenu.faqUrl)
  const links = useFeatureConfig<{ faq: { loadExternalSearchFAQ?: boolean } }>(FeatureName.ExternalLinks)
  const isOutside = links.faq?.loadExternalSearchFAQ === true
  const [items, setItems] = useState<FaqItem[]>([])
  const [hasAsked, setAsked] = useState(false)
  // Going back from the menu must not open the page outside again.
  const backToMenu = () => void navigate('/mega-menu', { replace: true })

  useLoad(async () => {
    if (!isEnabled || !tenantId || !userId) return
    if (isOutside) {
      if (!address) await refreshFaqUrl({ onFailure: backToMenu })
      return setAsked(true)
    }
    const faq = await apiService.fetchFaqs(tenantId, userId)
    setItems(faq.toSorted((one, other) => one.itemType - other.itemType))
  }, userId)

  useOnce(() => {
    if (!address) return
    void openInAppBrowser(address, { hasLoadMore: true })
    backToMenu()
  }, address)

  return { items, isOutside, isMissing: hasAsked && !address }
}
