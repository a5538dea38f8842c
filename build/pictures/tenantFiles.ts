import { tenantTable, type ThemeName } from '../../src/tenant/tenantTable.ts'
import { looks } from '../../src/tenant/themes/looks.ts'

const names: Record<ThemeName, string> = {
  general: 'Halvex',
  halvexCA: 'Halvex',
  halvexUS: 'Halvex',
  borund: 'Borund',
  quillMar: 'Quillmar',
  wextonFray: 'Wexton Fray',
  cremsor: 'Cremsor',
  melVask: 'Melvask',
}

/** What a browser asks for before it puts the app on a home screen; `root` leads from the file to the app. */
const manifest = (brand: ThemeName, root: string, icons: string) =>
  JSON.stringify({
    name: names[brand],
    short_name: names[brand],
    start_url: `${root}index.html`,
    scope: root,
    display: 'standalone',
    background_color: looks[brand].band[0],
    theme_color: '#ffffff',
    icons: [192, 512].map((size) => ({
      src: `${icons}icon-${size}.png`,
      sizes: `${size}x${size}`,
      type: 'image/png',
      purpose: 'any maskable',
    })),
  })

const tile = `<?xml version="1.0" encoding="utf-8"?>
<browserconfig><msapplication><tile><square150x150logo src="mstile-150x150.png"/><TileColor>#da532c</TileColor></tile></msapplication></browserconfig>`

/** The texts that a tenant's folder holds beside its icons. */
export const tenantFiles: Record<string, string> = Object.fromEntries(
  tenantTable.flatMap(({ id, theme = 'general' }) => [
    [`tid${id}/manifest.webmanifest`, manifest(theme, '../', 'favicon/')],
    [`tid${id}/favicon/site.webmanifest`, manifest(theme, '../../', '')],
    [`tid${id}/favicon/browserconfig.xml`, tile],
  ]),
)
