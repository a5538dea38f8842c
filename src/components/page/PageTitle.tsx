import { type ComponentProps, useLayoutEffect, useRef } from 'react'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import { Environment } from '#/lib/environment.ts'
import { outOfSight } from '#/phone/screenReader.ts'

interface PageTitleProps extends Omit<ComponentProps<typeof AppTypography>, 'component' | 'children'> {
  children?: string
  /** What the window's title calls the page, where that isn't the heading. */
  name?: string
  /** For pages that show by themselves what they are. */
  isHidden?: boolean
}

/**
 * The heading of every page. Whoever comes by keyboard, or hears the app, begins here. Where another text means another page,
 * it needs a key.
 */
export function PageTitle({ children = '', name = children, isHidden, sx, ...others }: PageTitleProps) {
  const title = useRef<HTMLHeadingElement>(null)
  // Before anything else looks for a place for the focus.
  useLayoutEffect(() => {
    // A control that is still there keeps the focus; one on a page that waits behind this one is about to lose it.
    if (document.activeElement?.matches('body, [hidden] *')) title.current?.focus({ preventScroll: true })
  }, [])
  return (
    <>
      <title>{`${Environment.appName} ${name}`.trim()}</title>
      <AppTypography
        ref={title}
        tabIndex={-1}
        component="h1"
        variant="h1"
        {...others}
        sx={[{ outline: 'none' }, isHidden && outOfSight, ...(Array.isArray(sx) ? sx : [sx])]}
      >
        {children}
      </AppTypography>
    </>
  )
}
