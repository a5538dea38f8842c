/*
 * Shows the registry's drawings and the fixed icons together, as captioned cells in a grid that
 * adapts to the width.
 */
import type { CSSProperties, ReactNode } from 'react'
import { IconRegistry } from '#/components/icons/drawings.tsx'
import * as fixedIcons from '#/components/icons/fixedIcons.tsx'

const grid: CSSProperties = {
  display: 'grid',
  gridTemplateColumns: 'repeat(auto-fill, minmax(8.5rem, 1fr))',
  gap: '0.5rem',
}

function Cell({ name, children }: { name: string; children: ReactNode }) {
  // The ground is neither black nor white, so that parts in either colour show. Names have no
  // spaces to wrap at, hence the break anywhere.
  return (
    <figure style={{ margin: 0, padding: '0.5rem', textAlign: 'center', background: '#9db4c0', borderRadius: 8 }}>
      <div style={{ minHeight: 64, display: 'grid', placeItems: 'center' }}>{children}</div>
      <figcaption style={{ font: '11px sans-serif', overflowWrap: 'anywhere' }}>{name}</figcaption>
    </figure>
  )
}

/** Every drawing at the size of a menu entry and at its own, for whoever draws. */
export function IconSheet() {
  // Where both have a name, the fixed icon wins and the name appears once. Entries without a
  // drawing are skipped below.
  const drawings = { ...IconRegistry, ...fixedIcons }
  return (
    <main>
      <h1>Drawings</h1>
      <div style={grid}>
        {Object.entries(drawings).map(
          ([name, Drawn]) =>
            Drawn && (
              <Cell key={name} name={name}>
                <Drawn fillColor="#000" stroke="#000" />
              </Cell>
            ),
        )}
      </div>
    </main>
  )
}
