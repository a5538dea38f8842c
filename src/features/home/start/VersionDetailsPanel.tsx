/*
 * Lists what the version request returns, one name and value per row, in a panel fixed above the
 * page. The request starts when the panel is mounted and ends in either details or an error, which
 * choose what is drawn. The start page mounts it only while it is open, so closing it discards
 * both.
 */
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { useState } from 'react'
import type { ApiError } from '#/api/apiError.ts'
import { apiService } from '#/api/apiService.ts'
import { useLoad } from '#/components/hooks/useLoad.ts'
import { AppTypography } from '#/components/text/AppTypography.tsx'

/** For whoever examines a fault: what the backend says of itself. It isn't translated. */
export function VersionDetailsPanel({ handleClose }: { handleClose: () => void }) {
  // As long as this and `error` are both undefined, the request is pending and the dots show.
  const [details, setDetails] = useState<Record<string, unknown>>()
  const [error, setError] = useState<ApiError>()
  // The second argument of `then` turns a failed request into something to read. The response body
  // is added only if the error carries a response.
  useLoad(() => apiService.getVersionDetails().then(setDetails, setError))

  return (
    <Box
      component="section"
      sx={{
        position: 'fixed',
        inset: '2.5%',
        zIndex: 'tooltip',
        padding: '1.5rem',
        overflow: 'auto',
        overflowWrap: 'anywhere',
        backgroundColor: '#fff',
        color: 'text.primary',
      }}
    >
      {!details && !error && <AppTypography align="center">...</AppTypography>}
      {error && (
        <>
          <AppTypography component="h2" variant="h2">
            Something went wrong
          </AppTypography>
          <AppTypography variant="body2">{error.message}</AppTypography>
          {error.response && (
            <pre style={{ whiteSpace: 'pre-wrap' }}>{JSON.stringify(error.response.data, null, 2)}</pre>
          )}
        </>
      )}
      {!error &&
        Object.entries(details ?? {}).map(([name, value]) => (
          <Box key={name} sx={{ padding: '0.5rem 0', borderBottom: '1px solid', borderColor: 'divider' }}>
            <AppTypography component="h2" variant="subtitle2">
              {name}
            </AppTypography>
            <AppTypography variant="body2">{String(value)}</AppTypography>
          </Box>
        ))}
      <Button onClick={handleClose}>Close</Button>
    </Box>
  )
}
