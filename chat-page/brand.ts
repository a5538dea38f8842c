import type { ChatPageQuery } from '#/lib/chatPage.ts'

/** Dresses the page in the brand's colour and font, as far as the address names a colour and a file of ours. */
export const loadBrand = ({ headerColor, fontFile }: ChatPageQuery) => {
  if (CSS.supports('color', headerColor)) document.documentElement.style.setProperty('--brand', headerColor)
  if (/^[\w-]+\.\w+$/.test(fontFile))
    document.fonts.add(new FontFace('brand', `url("./fonts/${fontFile}")`, { weight: '400 700' }))
}
