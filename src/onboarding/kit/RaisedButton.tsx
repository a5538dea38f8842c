import Button, { type ButtonProps } from '@mui/material/Button'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

/** A light button for what is of less weight than the page's own, such as reading on. */
export function RaisedButton({ text, sx, ...others }: Omit<ButtonProps, 'children'> & { text: string }) {
  const { v1 } = useBrandTheme().designSystem.atoms.button
  const { backgroundColor, padding, boxShadow, width, fontSize, hoverBackgroundColor, hoverBoxShadow } = v1
  return (
    <Button
      variant="contained"
      size="large"
      fullWidth={false}
      {...others}
      sx={[
        {
          '&&': { backgroundColor, padding, boxShadow, width, fontSize, fontWeight: 'bold', color: 'text.primary' },
          '&&:hover': { backgroundColor: hoverBackgroundColor, boxShadow: hoverBoxShadow },
        },
        ...(Array.isArray(sx) ? sx : [sx]),
      ]}
    >
      {text}
    </Button>
  )
}
