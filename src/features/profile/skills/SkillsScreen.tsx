/*
 * Lists the user's skills under the headings of their categories and leads on to finding or
 * editing one. One read supplies both the skills and the category map; the map gives the order of
 * the groups, and each group filters the skills by its key. With no skills at all, an empty state
 * offers the search instead. A clicked row passes its skill to the edit form through the
 * navigation state.
 */
import CheckCircle from '@mui/icons-material/CheckCircle'
import Button from '@mui/material/Button'
import { useTranslation } from 'react-i18next'
import { useNavigate } from 'react-router'
import { useBackPath } from '#/components/hooks/useBackPath.ts'
import { BrandArrow } from '#/components/icons/BrandArrow.tsx'
import { EmptyListIcon } from '#/components/icons/fixedIcons.tsx'
import { TitledNavigationList } from '#/components/lists/TitledNavigationList.tsx'
import { Column } from '#/components/page/Column.tsx'
import { plainHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { EmptyList } from '#/components/results/EmptyList.tsx'
import { Loaded } from '#/components/results/Loaded.tsx'
import { useSkills } from '#/data/skills.ts'
import { returnToProfile } from '#/features/profile/openProfileEdit.ts'
import type { ChosenSkill } from '#/features/profile/skills/chosenSkill.ts'
import type { UserSkill } from '#/lib/records/skill.ts'

/** What the user can do, by category. */
export function SkillsScreen() {
  const { t } = useTranslation(['common', 'skills'])
  const navigate = useNavigate()
  const backPath = useBackPath('/profile')
  const read = useSkills()

  // Used by the empty state and by the button above the list, so both open the same search.
  const find = () => void navigate('/profile/skills/find-skill')
  // Turns a skill into the list's row. For an unverified one textIcon is just the falsy flag,
  // which takes the place of an icon.
  const rowOf = (skill: UserSkill) => ({
    subtitle: skill.name,
    text: t(skill.isVerified ? 'skills:verified' : 'skills:unverified'),
    textIcon: skill.isVerified && <CheckCircle fontSize="small" sx={{ color: 'success.main' }} />,
    // The edit form learns from this state which skill it is for, as the path has no id. It can
    // fill its fields from this copy before its own read is done.
    onClickHandler: () => void navigate('/profile/skills/edit', { state: { own: skill } satisfies ChosenSkill }),
  })

  return (
    <PageLayout
      footer
      className="feature feature-skills"
      header={plainHeader('skills', { backClickHandler: () => void returnToProfile(backPath, navigate) })}
    >
      <Loaded
        from={read}
        isEmpty={({ userSkills }) => userSkills.length === 0}
        empty={
          <EmptyList
            title={t('skills:noSkillsYet')}
            Icon={<EmptyListIcon />}
            buttonLabel={t('skills:addFirstSkill')}
            clickButtonHandler={find}
          />
        }
      >
        {({ userSkills, categories }) => (
          <Column>
            <Button variant="outlined" size="large" onClick={find}>
              {t('skills:addSkillBtn')}
            </Button>
            {Object.entries(categories).map(([category, label]) => {
              // The map's keys are matched with the skills' category by strict equality. A
              // category without skills yields no rows and so no heading; a skill whose category
              // is not in the map has no group to stand in.
              const rows = userSkills.filter((skill) => skill.category === category).map(rowOf)
              return (
                rows.length > 0 && (
                  <TitledNavigationList
                    key={category}
                    titleProps={{ title: t(`skills:${label}`), marginTop: '20px', marginBottom: '10px' }}
                    subTitleProps={rows}
                    rightIcon={<BrandArrow />}
                    padding="0.5rem 0"
                    minHeight="4.5rem"
                  />
                )
              )
            })}
          </Column>
        )}
      </Loaded>
    </PageLayout>
  )
}
