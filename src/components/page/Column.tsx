import Box, { type BoxProps } from '@mui/material/Box'
import { columnWidth } from '#/components/page/headerProps.ts'

/** The content of most screens: parts below one another, never wider than reads well. */
export function Column({ sx, ...others }: BoxProps) {
  const style = {
    maxWidth: columnWidth,
    margin: '0 auto',
    padding: '1.5rem 0',
    display: 'grid',
    gridTemplateColumns: 'minmax(0, 1fr)',
    gap: '1rem',
  }
  return <Box sx={[style, ...(Array.isArray(sx) ? sx : [sx])]} {...others} />
}
