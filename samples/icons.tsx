/*
 * Shows the icon set for checking by eye: a grid of drawings, then a grid of animations with six
 * stills of each. The drawings render at once, while the animations wait until the player has
 * loaded. Every still runs a player instance of its own in a div, stops it at a share of the
 * animation and destroys it when the still goes away or its inputs change.
 */
import { type CSSProperties, type ReactNode, useEffect, useRef, useState } from 'react'
import { createRoot } from 'react-dom/client'
import type { Animation } from '#/components/icons/animation/animation.ts'
import { documents } from '#/components/icons/animation/documents.ts'
import { loadPlayer, type Player } from '#/components/icons/animation/player.ts'
import { AnimationRegistry } from '#/components/icons/animations.ts'
import { IconRegistry } from '#/components/icons/drawings.tsx'
import * as fixedIcons from '#/components/icons/fixedIcons.tsx'

/**
 * The animation grid overrides these columns with a minimum of 34rem, so that six stills fit in a
 * row: 6 × 80 pixels, 5 gaps of 8 and 16 of padding make 536, and 34rem is 544 at a 16-pixel root
 * size.
 */
const grid: CSSProperties = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fill, minmax(9rem, 1fr))',
  gap: '0.5rem',
}

/**
 * The picture area is always 64 pixels high, and anything taller is clipped.
 */
function Cell({ name, children }: { name: string; children: ReactNode }) {
  return (
    <figure style={{ margin: 0, padding: '0.5rem', textAlign: 'center', background: '#9db4c0', borderRadius: 8 }}>
      <div
        style={{
          height: 64,
          overflow: 'hidden',
          display: 'flex',
          gap: '0.5rem',
          alignItems: 'center',
          justifyContent: 'center',
        }}
      >
        {children}
      </div>
      <figcaption style={{ font: '11px sans-serif', overflowWrap: 'anywhere' }}>{name}</figcaption>
    </figure>
  )
}

interface FrameProps {
  play: Player
  animation: Animation
  /** How far the animation has come, from 0 to 1. */
  share: number
  width: string
  height: string
  viewBox?: string
}

function Frame({ play, animation, share, width, height, viewBox }: FrameProps) {
  const box = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const item = play(box.current!, animation, { viewBox })
    // Frames count from 0, so the last is totalFrames - 1: of 61 frames, a share of 0.2 stops at
    // 12 and a share of 1 at 60.
    item.goToAndStop(share * (item.totalFrames - 1), true)
    return () => item.destroy()
  }, [play, animation, share, viewBox])
  return <div ref={box} style={{ width, height, overflow: 'hidden', outline: '1px dotted #ffffff80' }} />
}

/**
 * Raises or lowers small heights to that of a menu entry: '24px' and a missing height give '34px',
 * while '80px' stays. A value such as 'auto' also stays, because NaN fails the comparison.
 */
const inMenu = (height = '34px') => (parseFloat(height) <= 50 ? '34px' : height)

/** Every drawing at the size of a menu entry, and every animation frame by frame, for whoever draws. */
function IconSheet() {
  const [play, setPlay] = useState<Player>()
  // React calls a function given to a state setter, so the player is wrapped in one that returns
  // it. The void keeps the promise from being taken for the effect's clean-up.
  useEffect(() => void loadPlayer().then((player) => setPlay(() => player)), [])
  const used = Object.values(AnimationRegistry).filter((entry) => entry !== undefined)
  return (
    <main>
      <h1>Drawings</h1>
      <div style={{ ...grid, fontSize: 34 }}>
        {Object.entries({ ...IconRegistry, ...fixedIcons }).map(
          ([name, Drawn]) =>
            Drawn && (
              <Cell key={name} name={name}>
                <Drawn fillColor="#000" stroke="#000" />
              </Cell>
            ),
        )}
      </div>
      <h1>Animations</h1>
      <div style={{ ...grid, gridTemplateColumns: 'repeat(auto-fill, minmax(34rem, 1fr))' }}>
        {play &&
          Object.entries(documents).map(([name, animation]) => {
            // A document that no registry entry uses falls back to the empty object: its width of
            // 160px is then shown as 80px, and its height becomes 34px.
            const { width = '160px', height, viewBox } = used.find((entry) => entry.document === name) ?? {}
            return (
              <Cell key={name} name={name}>
                {[0, 0.2, 0.4, 0.6, 0.8, 1].map((share) => (
                  <Frame
                    key={share}
                    {...{ play, animation: animation!, share, viewBox }}
                    width={parseFloat(width) > 150 ? '80px' : width}
                    height={inMenu(height)}
                  />
                ))}
              </Cell>
            )
          })}
      </div>
    </main>
  )
}

createRoot(document.getElementById('root')!).render(<IconSheet />)
