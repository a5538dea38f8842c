/*
 * Draws a page at least as high as the screen, with a title, a close button and, below them, an
 * optional search list and whatever children the caller passes. Once it is mounted, it puts the
 * cursor into the first input it finds.
 */
import Close from '@mui/icons-material/Close'
import Box from '@mui/material/Box'
import Container, { type ContainerProps } from '@mui/material/Container'
import IconButton from '@mui/material/IconButton'
import { type ComponentProps, type ReactNode, useEffect, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { TypeaheadList } from '#/components/controls/TypeaheadList.tsx'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { PageTitle } from '#/components/page/PageTitle.tsx'
import { actionName } from '#/components/text/actionName.ts'

interface BranchPickerLayoutProps {
  title: string
  color?: string
  maxWidth?: ContainerProps['maxWidth']
  /**
   * Left out, no list is drawn, and the children can bring a search field of their own.
   */
  typeheadProps?: ComponentProps<typeof TypeaheadList>
  /** The corner button goes back a step unless told otherwise. */
  button?: { onClick: () => void }
  children?: ReactNode
}

/** A page with one search: title, close button, and the list to pick from. */
export function BranchPickerLayout(props: BranchPickerLayoutProps) {
  const { title, color = 'inherit', maxWidth = 'lg', typeheadProps, button, children } = props
  const { t } = useTranslation('common')
  const goBack = useGoBack()
  // The input belongs to a child component, so the effect searches for it from this container. It
  // runs only after the first drawing: an input that appears later gets no focus, and a page
  // without one is left as it is.
  const page = useRef<HTMLDivElement>(null)
  // Whoever comes here wants to type.
  useEffect(() => page.current?.querySelector('input')?.focus(), [])
  // The top padding is the larger of 1rem and the device's inset: with a 16px rem, an inset of
  // 47px wins. A given `button.onClick` replaces the step back.
  return (
    <Container
      ref={page}
      component="main"
      maxWidth={maxWidth}
      sx={{ minHeight: '100dvh', paddingTop: 'max(1rem, env(safe-area-inset-top))', color }}
    >
      <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', paddingBottom: '1rem' }}>
        <PageTitle variant="h2">{title}</PageTitle>
        <IconButton
          aria-label={actionName(t('aria-labels.close'), title)}
          onClick={button?.onClick ?? (() => void goBack())}
        >
          <Close />
        </IconButton>
      </Box>
      {typeheadProps && <TypeaheadList {...typeheadProps} />}
      {children}
    </Container>
  )
}
