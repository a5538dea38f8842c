import Button, { type ButtonProps } from '@mui/material/Button'

/** An entry of the menu, as wide as its place. */
export function MegaMenuButton({ className = '', sx, ...others }: ButtonProps) {
  return (
    <Button
      variant="text"
      className={`MuiButton-megaMenuButton ${className}`}
      sx={[
        {
          minHeight: 52,
          padding: '0.25rem 0',
          justifyContent: 'flex-start',
          borderRadius: '0.5rem',
          color: 'text.primary',
          fontWeight: 400,
          textAlign: 'left',
          '& .MuiButton-startIcon': { width: 40, justifyContent: 'center', margin: '0 0.75rem 0 0' },
          // The animations are wider than what they show.
          '& .MuiButton-startIcon > *': { flexShrink: 0 },
          '& .MuiButton-endIcon': { marginLeft: 'auto' },
        },
        ...(Array.isArray(sx) ? sx : [sx]),
      ]}
      {...others}
    />
  )
}
