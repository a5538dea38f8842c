/*
 * Hands the hint dialog its four texts from the 'common' translations and its look from the
 * tenant's brand theme, so neither wording nor styling is fixed here.
 */
import { useTranslation } from 'react-i18next'
import { HintLinkModal } from '#/components/dialogs/HintLinkModal.tsx'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** Tells beside a branch field which branch to choose. */
export function BranchTip() {
  const { t } = useTranslation('common')
  const { hintButton } = useBrandTheme().designSystem.organisms
  return (
    <HintLinkModal
      label={t('tipsBranchText')}
      modalTitle={t('tipsBranchTitle')}
      modalDescription={t('tipsBranchDescription')}
      modalButtonLabel={t('ok')}
      themeProps={hintButton}
    />
  )
}
