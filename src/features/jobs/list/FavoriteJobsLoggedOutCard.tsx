import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { signInGuest } from '#/auth/signInGuest.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { getTenantIcon } from '#/components/icons/getTenantIcon.tsx'
import { IconKey } from '#/components/icons/iconKey.ts'
import { SignedOutScreen } from '#/components/results/SignedOutScreen.tsx'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

export function FavoriteJobsLoggedOutCard() {
  const { t } = useTranslation('favorite-jobs')
  const navigate = useNavigate()
  const goBack = useGoBack()
  const { primary } = useBrandTheme().colors
  const text = (name: string) => t(`favoriteJobs.loggedOut.${name}`)
  return (
    <SignedOutScreen
      title={text('title')}
      emptyListConfig={{
        title: text('description'),
        Icon: getTenantIcon(IconKey.GuestFavoriteJobs),
        iconMargin: '0',
      }}
      signInButtonLabel={text('createAccountLabel')}
      signInClickHandler={() => void navigate('/account/sign-up')}
      loginLabel={text('loginLabel')}
      loginClickHandler={() => void signInGuest(navigate)}
      arrowIconColor={primary}
      onCloseClickHandler={() => void goBack()}
    />
  )
}
