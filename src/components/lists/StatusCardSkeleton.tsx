import Box from '@mui/material/Box'
import type { ReactNode } from 'react'
import { RecordCard } from '#/components/lists/RecordCard.tsx'
import { SkeletonBar } from '#/components/lists/SkeletonBar.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'

interface StatusCardSkeletonProps {
  /** The lines of text between title and rule. */
  lines?: number
  /** Below these lines. */
  children?: ReactNode
}

/** Stands in for a `RecordCard` while its list loads, and is as high. */
export function StatusCardSkeleton({ lines = 0, children }: StatusCardSkeletonProps) {
  const texts = Array.from({ length: lines }, (_line, index) => (
    <AppTypography key={index} variant="body2" component="div">
      <SkeletonBar />
    </AppTypography>
  ))
  return (
    <Box aria-hidden>
      <RecordCard
        title={<SkeletonBar />}
        arrow={<SkeletonBar width={24} height={24} />}
        left={<SkeletonBar />}
        right={<SkeletonBar width="8ch" />}
      >
        {texts.length > 0 && (
          <>
            {texts}
            {children}
          </>
        )}
      </RecordCard>
    </Box>
  )
}
