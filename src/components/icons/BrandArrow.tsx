import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** The arrow of what leads on, in the colour of the brand's links. */
export function BrandArrow() {
  return <ArrowForwardIcon fillColor={useBrandTheme().designSystem.atoms.button.textColor} />
}
