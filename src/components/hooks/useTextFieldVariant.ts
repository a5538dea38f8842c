import { useComponentsVersion } from '#/components/hooks/useComponentsVersion.ts'
import { getTextFieldVariant } from '#/lib/componentsVersion.ts'

/** How a text field is drawn in the tenant's design. */
export const useTextFieldVariant = () => {
  const [version] = useComponentsVersion(1)
  return getTextFieldVariant(version)
}
