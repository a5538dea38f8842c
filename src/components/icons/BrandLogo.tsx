import { wordMarkOf } from '#/components/icons/brandLogos.ts'
import { SvgMarkupIcon, type SvgMarkup } from '#/components/icons/SvgMarkupIcon.tsx'
import { getStoredTenantId } from '#/store/storage.ts'

/** The logo of the running tenant, white on its brand's colours. A size that it is given wins over the logo's own. */
export function BrandLogo({ width, height, margin, color = '#fff' }: Omit<SvgMarkup, 'path' | 'viewBox'>) {
  const logo = wordMarkOf(getStoredTenantId())
  return <SvgMarkupIcon {...logo} width={width || logo?.width} height={height || logo?.height} {...{ margin, color }} />
}

/** The main brand's word mark, for dark headings. */
export function BrandLogoWhite({ width = '88px', height = '25px' }: Pick<SvgMarkup, 'width' | 'height'>) {
  return <SvgMarkupIcon {...wordMarkOf(99)} width={width} height={height} color="#fff" />
}
