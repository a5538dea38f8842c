/*
 * Draws the groups as an ordered list of buttons and derives their status from their position:
 * those before activeIndex are done, the one at it is open, the later ones wait. Nothing in the
 * groups themselves records this, so their order matters. The buttons all call the same onOpen
 * without saying which was tapped, so a tap on a done or later group doesn't open that group.
 */
import CheckIcon from '@mui/icons-material/Check'
import Box from '@mui/material/Box'
import ButtonBase from '@mui/material/ButtonBase'
import { useTranslation } from 'react-i18next'
import { ArrowForwardIcon } from '#/components/icons/fixedIcons.tsx'
import { CircularProgressRing } from '#/components/progress/CircularProgressRing.tsx'
import { AppTypography } from '#/components/text/AppTypography.tsx'
import type { OnboardingStepGroup } from '#/lib/records/onboarding.ts'
import { useBrandTheme } from '#/tenant/brandTheme.ts'

interface StepGroupStepperProps {
  groups: OnboardingStepGroup[]
  /**
   * A position in groups. One outside the list, such as the -1 of a failed findIndex, makes the
   * component render nothing.
   */
  activeIndex: number
  /** Every entry leads to the step that is due. */
  onOpen: () => void
}

const entry = {
  width: '100%',
  minHeight: '5rem',
  padding: '0.75rem 1rem',
  gap: '1rem',
  justifyContent: 'flex-start',
  textAlign: 'start',
  borderRadius: '0.5rem',
} as const

/** Joins the marks of groups that are done. */
const line = {
  content: '""',
  position: 'absolute',
  right: 'calc(1rem + 11px)',
  top: 'calc(50% + 1rem)',
  height: 'calc(100% - 2rem)',
  borderLeft: '1px solid',
}

/** The groups of steps from top to bottom: those that are done, the open one, and what comes later. */
export function StepGroupStepper({ groups, activeIndex, onOpen }: StepGroupStepperProps) {
  const { t, i18n } = useTranslation(['onboardingCommon', 'onboardingGeneral', 'onboarding-keys'])
  const { circularBackgroundColor, circularTextColor } = useBrandTheme().pages.onboardingProgress
  const active = groups[activeIndex]
  if (!active) return null

  // Asks i18n.exists first, so a group without a translation shows its raw stepGroup instead of
  // the whole lookup key.
  const nameOf = ({ stepGroup }: OnboardingStepGroup) => {
    const key = `onboarding-keys:stepGroups.${stepGroup}`
    return i18n.exists(key) ? t(key) : stepGroup
  }
  return (
    <Box component="ol" sx={{ margin: 0, padding: 0, listStyle: 'none', display: 'grid' }}>
      {groups.map((group, index) => {
        // With activeIndex 2, groups 0 and 1 are done, and 2 and those after it are not.
        const isDone = index < activeIndex
        const isActive = group.stepGroup === active.stepGroup
        const status =
          index === activeIndex
            ? t('onboardingCommon:open')
            : t(isDone ? 'onboardingCommon:done' : 'onboardingGeneral:progress.completeOpenTasks')
        // The position serves as key, so equal group names don't clash. The line joins only
        // neighbours that are both done: with activeIndex 3, rows 0 and 1 get one and row 2
        // doesn't. It starts 1rem below the middle of its row and is 2rem shorter than the row, so
        // it ends 1rem above the middle of the next. That holds for rows of equal height with no
        // gap between them, which is why done rows have no bottom margin.
        return (
          <Box
            component="li"
            key={index}
            sx={{
              position: 'relative',
              marginBottom: isDone ? 0 : '0.75rem',
              '&::after': index + 1 < activeIndex ? line : undefined,
            }}
          >
            <ButtonBase
              aria-current={index === activeIndex ? 'step' : undefined}
              onClick={onOpen}
              sx={{
                ...entry,
                border: isActive ? '2px solid #d9d9de' : undefined,
                backgroundColor: isDone || isActive ? '#fff' : '#f1f1f1',
              }}
            >
              {!isDone && (
                <Box component="span" aria-hidden sx={{ flexShrink: 0 }}>
                  <CircularProgressRing
                    size={52}
                    thickness={2}
                    progressText=" "
                    circularBackgroundColor={circularBackgroundColor}
                    circularTextColor={circularTextColor}
                  />
                </Box>
              )}
              <Box component="span" sx={{ flex: 1, minWidth: 0, display: 'grid', gap: '0.125rem' }}>
                <AppTypography component="span" variant="subtitle2">
                  {nameOf(group)}
                </AppTypography>
                <AppTypography component="span" variant="caption">
                  {status}
                </AppTypography>
              </Box>
              {isActive ? <ArrowForwardIcon fillColor="#df4b4a" /> : isDone && <CheckIcon />}
            </ButtonBase>
          </Box>
        )
      })}
    </Box>
  )
}
