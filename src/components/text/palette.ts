/** The colours that don't depend on the tenant. */
export const Palette = {
  base: {
    white: '#FFFFFF',
    black: '#000000',
    pink: '#e99092',
    orangeDark: '#da291c',
    whiteSmoke: '#f1f1f1',
    lightGray: '#dfdfdf',
    darkRed: '#db2a1d',
    lightBrown: '#c0555f',
    lightSilver: '#bbbbbb',
    gray: '#e0e0e0',
    darkGray: '#ababab',
    lightBlue: '#008da9',
    lemonYellow: '#e9d000',
    green: '#009900',
  },
} as const

/**
 * Both are complete CSS values. `boxShadow` layers three comma-separated shadows for the property
 * of that name, while `filterDropShadow` already holds the `drop-shadow()` function and so fits
 * `filter`, not `box-shadow`.
 */
export const ShadowStyles = {
  boxShadow:
    '0px 11px 15px -7px rgba(0, 0, 0, 0.2), 0px 24px 38px 3px rgba(0, 0, 0, 0.14), 0px 9px 46px 8px rgba(0, 0, 0, 0.12)',
  filterDropShadow: 'drop-shadow(-1px 0px 1px rgba(0, 0, 0, 0.1))',
} as const
