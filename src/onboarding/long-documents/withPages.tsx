import Box from '@mui/material/Box'
import { type ComponentType, createContext, useContext } from 'react'
import { useInnerView } from '#/components/hooks/useInnerView.ts'
import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { CardButton } from '#/onboarding/kit/CardButton.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'
import { type FixedText, useStepTexts } from '#/onboarding/kit/texts.tsx'

export interface PageViewProps {
  /** The page that was chosen from the index; the view turns on from there. */
  activePage: number
  /** Returns to the index. */
  onClose: () => void
  flow: OnboardingProps
}

const OpenPage = createContext<(page: number) => void>(() => undefined)

/** A document with an index, which is a step as any other, and a view that shows its pages one by one. */
export const withPages = (Index: ComponentType<OnboardingProps>, View: ComponentType<PageViewProps>) =>
  function PagedStep(flow: OnboardingProps) {
    const { content: activePage, open, close } = useInnerView<number>()
    if (activePage !== undefined) return <View activePage={activePage} onClose={close} flow={flow} />
    return (
      <OpenPage.Provider value={open}>
        <Index {...flow} />
      </OpenPage.Provider>
    )
  }

interface IndexEntry {
  page: number
  heading: FixedText
  /** What stands before the heading. */
  number?: number
}

function DocumentIndexEntry({ page, heading, number }: IndexEntry) {
  const { text } = useStepTexts()
  const open = useContext(OpenPage)
  return (
    <CardButton onClick={() => open(page)}>
      <span style={{ display: 'flex', alignItems: 'center', justifyContent: 'space-between', gap: '1rem' }}>
        <strong>
          {number && `${number}. `}
          {text(heading)}
        </strong>
        <ArrowForwardIcon />
      </span>
    </CardButton>
  )
}

/** Leads from the index to each of these pages. */
export const contents = (pages: IndexEntry[]) => (
  <Box sx={{ display: 'grid', gap: '0.75rem' }}>
    {pages.map(({ page, heading, number }) => (
      <DocumentIndexEntry key={page} page={page} heading={heading} number={number} />
    ))}
  </Box>
)
