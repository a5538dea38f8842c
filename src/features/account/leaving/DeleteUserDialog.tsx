/*
 * Deletes the account after a single question, with neither reason nor password, and restarts the
 * app. Once the backend confirms, the storage is cleared, the tenant's values are written back and
 * a message is left for the next start.
 */
import { useTranslation } from 'react-i18next'
import { apiService } from '#/api/apiService.ts'
import { AccountQuestion } from '#/components/dialogs/AccountQuestion.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { reloadApp } from '#/lib/addresses.ts'
import { isMobile } from '#/phone/platform.ts'
import {
  getSelectedTenantId,
  getStoredTenantAlias,
  setAccountDeletedMessage,
  setSelectedTenantId,
  setSplashCardShown,
  setStoredTenantAlias,
  setStoredTenantId,
} from '#/store/storage.ts'
import { clearStorage } from '#/store/tokens.ts'

/** Forgets everything but the choice of the tenant, and starts the app anew with a message. */
const startAnew = async (tenantId: number, message: string) => {
  // Must be read before the clearing, which would take them away.
  const [selected, alias] = [getSelectedTenantId(), getStoredTenantAlias()]
  // The promise is kept and awaited only after the writes below, right before the reload.
  const forgotten = clearStorage()
  setSplashCardShown()
  setStoredTenantId(tenantId)
  // An absent value stays absent and is not stored as undefined.
  if (selected !== undefined) setSelectedTenantId(selected)
  if (alias !== undefined) setStoredTenantAlias(alias)
  setAccountDeletedMessage(message)
  // A reload before this point could cut off clearing that is still under way.
  await forgotten
  reloadApp()
}

/** Asks before it deletes the signed-in user's account. What fails leaves the question open for another try. */
export function DeleteUserDialog({ isOpen, onCancel }: { isOpen: boolean; onCancel: () => void }) {
  const { t } = useTranslation('common')
  const asUser = useAsUser()

  const remove = () =>
    asUser(async (tenantId, userId) => {
      const reply = await apiService.deleteUser({ tenantId, userId })
      // An empty reply counts as a failure. Throwing here keeps the storage from being wiped for
      // an account that still exists.
      if (!reply) throw new Error('The account was not deleted')
      await startAnew(tenantId, t('accountDeleteSuccess'))
    })

  return (
    <AccountQuestion
      isOpen={isOpen}
      question={t('accountDelete')}
      noText={t('cancel')}
      maxWidth={isMobile() ? 'sm' : 'md'}
      onYes={remove}
      onClose={onCancel}
    />
  )
}
