import { IconRegistry, type IconStyle } from '#/components/icons/drawings.tsx'

/** The icons that look the same for every tenant. */
const drawn = (name: string) =>
  function FixedIcon(props: IconStyle) {
    const Drawn = IconRegistry[name]
    return Drawn ? <Drawn {...props} /> : null
  }

export const RedArrowIcon = drawn('RedArrowIcon')
export const ArrowForwardIcon = drawn('ArrowForwardIcon')
export const FacebookIcon = drawn('FacebookIcon')
export const LinkedInIcon = drawn('LinkedInIcon')
export const TwitterIcon = drawn('TwitterIcon')
export const SearchIcon = drawn('SearchIcon')
