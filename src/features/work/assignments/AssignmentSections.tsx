import { Fragment, type ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { SectionTitle } from '#/components/lists/SectionTitle.tsx'
import { StatusCardSkeleton } from '#/components/lists/StatusCardSkeleton.tsx'
import { bookingPhase } from '#/i18n/dates.ts'
import type { Assignment } from '#/lib/records/assignment.ts'

const phases = ['current', 'upcoming', 'past'] as const

export type AssignmentGroups = Record<(typeof phases)[number], Assignment[]>

/** An assignment whose first day can't be read belongs to none of them. */
export const hasNoSection = (assignments: Assignment[]) => !assignments.some(bookingPhase)

/** The keys' endings are the backend's own: one assignment has none, any other number "_plural". */
const useSectionTitle = () => {
  const { t } = useTranslation('assignment')
  return (phase: string, count: number) => t(`${phase}Assignments${count === 1 ? '' : '_plural'}`, { count })
}

/** Assignments below the headings of their time; one without assignments is left out. */
export function AssignmentSections({
  groups,
  card,
}: {
  groups: AssignmentGroups
  card: (one: Assignment) => ReactNode
}) {
  const titleOf = useSectionTitle()
  return phases.map(
    (phase) =>
      groups[phase].length > 0 && (
        <section key={phase}>
          <SectionTitle title={titleOf(phase, groups[phase].length)} showDivider={false} />
          {groups[phase].map((assignment) => (
            <Fragment key={assignment.id}>{card(assignment)}</Fragment>
          ))}
        </section>
      ),
  )
}

/** Stands in for the sections while they load. */
export function AssignmentSectionsSkeleton() {
  const titleOf = useSectionTitle()
  return phases.map((phase) => (
    <section key={phase}>
      <SectionTitle title={titleOf(phase, 0)} showDivider={false} />
      <StatusCardSkeleton />
    </section>
  ))
}
