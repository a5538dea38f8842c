/*
 * Supplies the questions from the API, or finds the address of the page outside when the external
 * links say so. The address is read from the store, so a refresh that succeeds reaches this hook
 * through the selector. Once known, it is opened in the in-app browser and the menu replaces this
 * screen.
 */
import { useState } from 'react'
import { useNavigate } from 'react-router'
import { apiService } from '#/api/apiService.ts'
import { useIsShown } from '#/components/hooks/useIsShown.ts'
import { useUserLoad } from '#/components/hooks/useLoad.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { useKeptRead } from '#/components/hooks/useKeptRead.ts'
import { refreshFaqUrl } from '#/data/userLinks.ts'
import { FeatureName } from '#/lib/records/featureConfig.ts'
import { useFeatureConfig } from '#/store/featureConfig.ts'
import { useAppSelector } from '#/store/store.ts'
import { openInAppBrowser } from '#/tenant/openInAppBrowser.ts'

/** The tenant's questions and answers. Some tenants keep them on a page outside, which opens in their place. */
export const useFaq = () => {
  const navigate = useNavigate()
  const isShown = useIsShown()
  const isEnabled = useAppSelector((state) => state.featureConfiguration.faq?.isEnabled === true)
  const address = useAppSelector((state) => state.megaMenu.faqUrl)
  const links = useFeatureConfig<{ faq: { loadExternalSearchFAQ?: boolean } }>(FeatureName.ExternalLinks)
  const isOutside = links.faq?.loadExternalSearchFAQ === true
  const [hasAsked, setAsked] = useState(false)
  // Going back from the menu must not open the page outside again.
  const backToMenu = () => void (isShown.current && navigate('/mega-menu', { replace: true }))

  const fetchFaq = async (tenantId: number, userId: string) => {
    // Sorts a copy by ascending `itemType`; items of the same type keep the order of the response.
    const items = await apiService.fetchFaqs(tenantId, userId)
    return items.toSorted((one, other) => one.itemType - other.itemType)
  }
  // Asks only when the store has no address yet. `hasAsked` is set after the wait, so `isMissing`
  // can't be true while the request is still running.
  const findAddress = async () => {
    if (!address) await refreshFaqUrl({ onFailure: backToMenu })
    setAsked(true)
  }
  // Each load gets false in place of its function when it doesn't apply, so at most one of the two
  // is requested, and none while the feature is disabled.
  const faq = useKeptRead(isEnabled && !isOutside && fetchFaq, 'faq')
  useUserLoad(isEnabled && isOutside && findAddress)

  useOnce(() => {
    if (!address) return
    void openInAppBrowser(address, { hasLoadMore: true })
    backToMenu()
  }, address)

  return { faq, isOutside, isMissing: hasAsked && !address }
}
