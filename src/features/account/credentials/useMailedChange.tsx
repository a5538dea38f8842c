import { type ComponentProps, type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useResultScreen } from '#/components/results/useResultScreen.tsx'
import { CheckYourEmailScreen } from '#/features/account/credentials/CheckYourEmailScreen.tsx'

/** For the last step of a change that is confirmed by e-mail: `announce()` tells of the mail in place of the page. */
export const useMailedChange = (ending: ComponentProps<typeof CheckYourEmailScreen>) => {
  const { t } = useTranslation('account-settings')
  const { start, show } = useResultScreen()
  const [isTold, setTold] = useState(false)
  const announce = () =>
    start(Promise.resolve(), {
      title: t('password.updating'),
      successText: t('password.emailHasBeenSent'),
      errorText: t('password.failed'),
      onSuccess: () => setTold(true),
    })
  return { announce, show: (page: ReactNode) => (isTold ? <CheckYourEmailScreen {...ending} /> : show(page)) }
}
