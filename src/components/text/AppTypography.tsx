/*
 * Wraps the Typography of Material UI so that the app's own sizes apply to each variant in the
 * scale. A variant outside it, such as the default 'inherit', gets no sizes from here.
 */
import Typography, { type TypographyProps } from '@mui/material/Typography'

interface TextStyle {
  fontSize?: string
  fontWeight?: number | string
  lineHeight?: number | string
}

const heading = { fontSize: '1.25rem', fontWeight: 'bold', lineHeight: 1.75 }

/** The app's type scale. It wins over the component kit's own sizes. */
const scale: Partial<Record<string, TextStyle>> = {
  h1: { fontSize: '1.75rem' },
  h2: heading,
  h3: { fontSize: '1.25rem' },
  h4: { fontSize: '1rem' },
  h5: { fontSize: '.875rem' },
  h6: heading,
  subtitle1: { fontSize: '1.25rem', fontWeight: 'bold' },
  subtitle2: { fontSize: '1rem', fontWeight: 'bold' },
  body1: { fontSize: '1.25rem' },
  body2: { fontSize: '1rem' },
  caption: { fontSize: '.875rem' },
}

type AppTypographyProps = TypographyProps & { styleCustom?: TextStyle; component?: React.ElementType }

export function AppTypography({ variant = 'inherit', styleCustom, sx, ...others }: AppTypographyProps) {
  // The doubled && outranks single-class rules, a plain fontSize in sx included, so sizes are
  // changed through styleCustom: h2 with a fontSize of 1rem stays bold.
  const style = { '&&': { ...scale[variant], ...styleCustom } }
  return <Typography variant={variant} sx={[style, ...(Array.isArray(sx) ? sx : [sx])]} {...others} />
}
