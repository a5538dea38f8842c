import Button, { type ButtonProps } from '@mui/material/Button'

/** One of the ways to a file, with its picture at the end. */
export function SourceButton({ sx, ...others }: ButtonProps) {
  return (
    <Button
      variant="outlined"
      size="large"
      sx={[
        { justifyContent: 'space-between', minHeight: '3.4rem', textAlign: 'left' },
        ...(Array.isArray(sx) ? sx : [sx]),
      ]}
      {...others}
    />
  )
}
