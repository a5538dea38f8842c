/*
 * Draws the line icons for signing in by face and by finger. Both hand their strokes to one
 * component, which paints them in the brand's primary colour and hides them from screen readers,
 * since the button that carries them has a text.
 */
import { useBrandTheme } from '#/tenant/brandTheme.ts'

function Glyph({ lines }: { lines: string }) {
  const { primary } = useBrandTheme().colors
  return (
    <svg width="24" height="27" viewBox="0 0 32 36" aria-hidden>
      <path d={lines} fill="none" stroke={primary} strokeWidth="2.2" strokeLinecap="round" strokeLinejoin="round" />
    </svg>
  )
}

export const FaceIdGlyph = () => (
  <Glyph lines="M3 10V7a4 4 0 0 1 4-4h3M22 3h3a4 4 0 0 1 4 4v3M29 26v3a4 4 0 0 1-4 4h-3M10 33H7a4 4 0 0 1-4-4v-3M10.5 13v3M21.5 13v3M16 13v6.5h-1.5M10.5 24c3 3 8 3 11 0" />
)

export const TouchIdGlyph = () => (
  <Glyph lines="M6 8c5.5-6 14.5-6 20 0M3.5 16c1.5-6.5 6.5-10 12.5-10s11 3.5 12.5 10M7 26c1.2-3 .5-6 1-9 .7-4 4-6.5 8-6.5s7.5 2.5 8 7c.3 3 0 6-.7 9M11.5 30c1.8-4 .8-8.5 1.2-11.5.3-2 1.6-3.2 3.3-3.2s3.2 1.2 3.5 3.2c.5 4 0 8.5-1.7 13M16 20c.3 4.5-.2 9-2 13" />
)
