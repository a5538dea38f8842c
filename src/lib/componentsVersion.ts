/** Version 1 is the first design generation of a tenant's screens, any other the light refresh. */
export const getPageVariantClass = (version?: number) => (version === 1 ? '' : 'light-refresh')

export const getTextFieldVariant = (version?: number) => (version === 1 ? 'standard' : 'outlined')
