import Box from '@mui/material/Box'
import Skeleton from '@mui/material/Skeleton'
import type { CSSProperties } from 'react'
import { AnimatedIconTile } from '#/components/icons/AnimatedIconTile.tsx'
import { hasIcon } from '#/components/icons/resolveIcon.ts'
import { findDestination } from '#/features/home/destinations.ts'

export interface Tile {
  /** The destination's. */
  id: string
  elementId?: string
  title: string
  isLoading?: boolean
  /** Runs when the tile's icon has played. */
  open: () => void
}

interface TileGridProps {
  tiles: Tile[]
  /** The look of each tile. */
  card: CSSProperties
  labelColor: string
  /** Holds the icons still while it is set. */
  resetAnimation?: boolean
}

/** The ways on from home and menu, two a row. */
export function TileGrid({ tiles, card, labelColor, resetAnimation }: TileGridProps) {
  const hasPictures = tiles.some(({ id }) => hasIcon(findDestination(id)?.icon))
  return (
    <Box
      className="tiles"
      sx={{
        display: 'grid',
        gridTemplateColumns: 'repeat(2, minmax(0, 1fr))',
        gap: '1rem',
        '&& > *': {
          minHeight: hasPictures ? '7.3125rem' : '4.5rem',
          padding: '1rem 0.75rem',
          ...card,
          // The tile itself gives its words and its icon theirs.
          color: undefined,
        },
      }}
    >
      {tiles.map(({ id, elementId, title, isLoading, open }) =>
        isLoading ? (
          <Box
            key={id}
            aria-hidden
            sx={{
              display: 'grid',
              placeContent: 'center',
              justifyItems: 'center',
              gap: '0.25rem',
              lineHeight: 'normal',
            }}
          >
            {hasPictures && <Skeleton variant="circular" width={36} height={36} />}
            {/* As wide and high as the name that comes. */}
            <Skeleton>
              <span>{title}</span>
            </Skeleton>
          </Box>
        ) : (
          <AnimatedIconTile
            key={id}
            id={elementId}
            iconName={findDestination(id)!.icon}
            title={title}
            fontSize="1rem"
            labelColor={labelColor}
            styleProps={{ height: '36px' }}
            wrapperCallback={open}
            resetAnimation={resetAnimation}
          />
        ),
      )}
    </Box>
  )
}
