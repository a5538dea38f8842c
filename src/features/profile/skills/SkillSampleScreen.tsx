/*
 * Shows a fixed set of rows as skill details, reading no data; closing it replaces this page with
 * the list of skills, so that going back does not lead here again.
 */
import { useNavigate } from 'react-router'
import { Column } from '#/components/page/Column.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { PageLayout } from '#/components/page/PageLayout.tsx'
import { SkillDetailRow } from '#/features/profile/skills/SkillDetailRow.tsx'

/**
 * Each pair is a title and its value. 'Skill level' has none, so its row shows the title alone.
 * Titles also serve as React keys and must differ.
 */
const rows = [
  ['Skill type', 'Zarvo'],
  ['Master Skill', 'UKE English Language'],
  ['Skill level'],
  ['From', '01/02/2020'],
  ['To', '01/03/2020'],
]

/** Shows what an outside test says of a skill, by an example. */
export function SkillSampleScreen() {
  const navigate = useNavigate()
  return (
    <PageLayout
      className="feature feature-edit-skill"
      header={closableHeader('zArvoPage', {
        screenName: 'skill',
        closeClickHandler: () => void navigate('/profile/skills', { replace: true }),
      })}
    >
      <Column sx={{ gap: 0 }}>
        {rows.map(([title, subTitle]) => (
          <SkillDetailRow
            key={title}
            title={title!}
            subTitle={subTitle}
            titleFontVariant="h5"
            subTitleFontVariant="subtitle2"
          />
        ))}
      </Column>
    </PageLayout>
  )
}
