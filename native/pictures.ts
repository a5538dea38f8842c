import { mkdir, readdir, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import sharp from 'sharp'
import { appIcon, plainIcon, splash } from '../build/pictures/brandPictures.ts'
import { getThemeName } from '../src/tenant/tenantTable.ts'

/** What Android shows of an adaptive icon is its middle. */
const insets = { foreground: 0.32, whole: 0.2 }

/** Draws the tenant's icon and splash picture over those of a template, each in the size that it finds. */
export const drawPictures = async (folder: string, tenantId: number) => {
  const brand = getThemeName(tenantId)
  for (const name of await readdir(folder, { recursive: true })) {
    if (!name.endsWith('.png')) continue
    const file = join(folder, name)
    const { width, height } = await sharp(file).metadata()
    const inset = name.includes('foreground') ? insets.foreground : insets.whole
    const drawing = name.includes('splash') ? splash(brand, tenantId) : appIcon(brand, width, inset)
    // The stores refuse icons that can be seen through.
    await writeFile(file, await sharp(Buffer.from(drawing)).resize(width, height).removeAlpha().png().toBuffer())
  }
}

/** Shown beside each push message. Android takes its shape only, and makes it smaller for phones with fewer points. */
export const drawNotificationIcon = async (folder: string, tenantId: number) => {
  await mkdir(folder, { recursive: true })
  const icon = plainIcon(getThemeName(tenantId), '#fff')
  await sharp(Buffer.from(icon)).resize(96).png().toFile(join(folder, 'notification.png'))
}
