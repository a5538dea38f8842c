import type { ReactNode } from 'react'
import { ClickableBox } from '#/components/controls/ClickableBox.tsx'
import { useStepTexts } from '#/onboarding/kit/texts.tsx'
import { useStepNavigate } from '#/onboarding/kit/useStepNavigate.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface CardButtonProps {
  onClick: () => void
  children: ReactNode
}

/** A card that leads on when it is tapped. */
export function CardButton({ onClick, children }: CardButtonProps) {
  const { border, radius } = useBrandTheme().designSystem.atoms.borderContainer
  return (
    <ClickableBox
      onClick={onClick}
      border={border}
      radius={radius}
      sx={{
        padding: '1rem',
        display: 'grid',
        gap: '0.75rem',
        fontSize: '1rem',
        lineHeight: 1.5,
        '& svg': { flexShrink: 0 },
      }}
    >
      {children}
    </ClickableBox>
  )
}

interface PageCardProps {
  title: string
  icon: ReactNode
  path: string
  /** Navigation state for the page, besides what the step's own entry holds. */
  state?: object
}

function PageCard({ title, icon, path, state }: PageCardProps) {
  const { text } = useStepTexts()
  const goTo = useStepNavigate()
  return (
    <CardButton onClick={() => goTo(path, state)}>
      <span style={{ display: 'flex', alignItems: 'center', gap: '1rem' }}>
        {icon}
        <strong>{text(title)}</strong>
      </span>
    </CardButton>
  )
}

/** Leads to a page that belongs to the step. */
export const pageCard = (title: string, path: string, icon: ReactNode, state?: object) => (
  <PageCard key={path} title={title} path={path} icon={icon} state={state} />
)
