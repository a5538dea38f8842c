import { useTheme } from '@mui/material/styles'
import { useTranslation } from 'react-i18next'
import { writeChatPage } from '#/lib/chatPage.ts'
import { Environment } from '#/lib/environment.ts'
import { useAppSelector } from '#/store/store.ts'

/** Makes the address of the chat page, with all that the page must know of user, language and brand. */
export const useChatPage = () => {
  const { t, i18n } = useTranslation(['chat', 'common'])
  const { palette, brand } = useTheme()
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
      // Like the app's own buttons: white can be read on it.
      headerColor: palette.primary.main,
      fontName: brand.fonts.fontFamily.name,
      fontFile: brand.fonts.fontFamily.fileName,
      pleaseWaitMore: t('pleaseWaitMore'),
      wentWrong: t('somethingWentWrong'),
      tryAgain: t('tryAgain'),
      fontStyle: Environment.getRwmBackendApimKey(),
    })
    return page.href + values
  }
}
