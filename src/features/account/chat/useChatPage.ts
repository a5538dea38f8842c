import { useTranslation } from 'react-i18next'
import { writeChatPage } from '#/lib/chatPage.ts'
import { Environment } from '#/lib/environment.ts'
import { useAppSelector } from '#/store/store.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** Makes the address of the chat page, with all that the page must know of user, language and brand. */
export const useChatPage = () => {
  const { t, i18n } = useTranslation(['chat', 'common'])
  const { colors, fonts } = useBrandTheme()
  const { user, userProfile } = useAppSelector((state) => state.auth)
  const tenantId = useAppSelector((state) => state.tenant.tenantId) ?? undefined
  return () => {
    const page = new URL(`${Environment.getCandidateFrontendUrl()}chat-app-v2.html`, window.location.href)
    const values = writeChatPage({
      firstName: userProfile?.firstName,
      lastName: userProfile?.lastName,
      email: user?.email,
      userId: user?.id,
      description: t('mobileDescription'),
      title: t('common:header.chat'),
      language: i18n.language,
      defaultMinimizedText: t('defaultMinimizedText'),
      loadingText: t('loadingText'),
      tenantId,
      backendURL: Environment.getCandidateBackendUrl(),
      headerColor: colors.primary,
      fontName: fonts.fontFamily.name,
      fontFile: fonts.fontFamily.fileName,
      pleaseWaitMore: t('pleaseWaitMore'),
      wentWrong: t('somethingWentWrong'),
      tryAgain: t('tryAgain'),
      fontStyle: Environment.getRwmBackendApimKey(),
    })
    return page.href + values
  }
}
