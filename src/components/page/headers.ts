import type { HeaderProps } from '#/components/page/headerProps.ts'

/** A header of the usual look. Its name is also its title's text, unless the screen has another title. */
const headerOf =
  (look: HeaderProps) =>
  (name: string, others: HeaderProps = {}): HeaderProps => ({
    headerId: name,
    ...(!('customScreenName' in others) && { screenName: name }),
    ...look,
    ...others,
  })

/** The first page of an area, with the brand's picture. */
export const imageHeader = headerOf({ headerBackground: 'image', level: 'L2', backBtn: true })

/** A page further in. */
export const plainHeader = headerOf({ headerBackground: 'primary', backBtn: true })

/** What is filled in or read, and closed again. */
export const closableHeader = headerOf({ headerBackground: 'secondary', closeBtn: true })
