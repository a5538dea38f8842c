/*
 * Fills the signed-out screen with the texts for favorite jobs and leads on to sign-up, to the
 * sign-in for guests, or back. Where the tenant has no icon of its own, an unfilled heart takes
 * its place.
 */
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { signInGuest } from '#/auth/signInGuest.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { FavoriteIcon } from '#/components/icons/FavoriteIcon.tsx'
import { getTenantIcon } from '#/components/icons/getTenantIcon.tsx'
import { IconKey } from '#/components/icons/iconKey.ts'
import { SignedOutScreen } from '#/components/results/SignedOutScreen.tsx'

export function FavoriteJobsLoggedOutCard() {
  const { t } = useTranslation('favorite-jobs')
  const navigate = useNavigate()
  const goBack = useGoBack()
  // Completes the key, so `text('title')` reads `favoriteJobs.loggedOut.title` from the
  // `favorite-jobs` namespace.
  const text = (name: string) => t(`favoriteJobs.loggedOut.${name}`)
  return (
    <SignedOutScreen
      title={text('title')}
      emptyListConfig={{
        title: text('description'),
        Icon: getTenantIcon(IconKey.GuestFavoriteJobs) ?? <FavoriteIcon isFilled={false} size="3rem" />,
      }}
      signInButtonLabel={text('createAccountLabel')}
      signInClickHandler={() => void navigate('/account/sign-up')}
      loginLabel={text('loginLabel')}
      loginClickHandler={() => void signInGuest(navigate)}
      onCloseClickHandler={() => void goBack()}
    />
  )
}
