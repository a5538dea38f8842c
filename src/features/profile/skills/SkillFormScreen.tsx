/*
 * Adds, changes or deletes one skill of the user with a single form. The navigation state says
 * which skill it is, and the loaded skills supply its newest values, the level options and the
 * category's label. Form values stay text until save turns them into a request. Without a chosen
 * skill, or once the loaded list lacks it, the screen goes back.
 */
import Delete from '@mui/icons-material/DeleteOutlined'
import { useTranslation } from 'react-i18next'
import { useLocation, useNavigate } from 'react-router'
import { ActionButton } from '#/components/controls/ActionButton.tsx'
import { pickerField } from '#/components/forms/choiceFields.tsx'
import type { FormFieldDescription } from '#/components/forms/fieldDescription.ts'
import { FormPage } from '#/components/forms/FormPage.tsx'
import { useAsUser } from '#/components/hooks/useAsUser.ts'
import { useGoBack } from '#/components/hooks/useGoBack.ts'
import { useOnce } from '#/components/hooks/useOnce.ts'
import { SectionTitle } from '#/components/lists/SectionTitle.tsx'
import { closableHeader } from '#/components/page/headers.ts'
import { actionName } from '#/components/text/actionName.ts'
import { addSkill, deleteSkill, isSkill, updateSkill, useSkills } from '#/data/skills.ts'
import type { ChosenSkill } from '#/features/profile/skills/chosenSkill.ts'
import { skillLevelOptions } from '#/features/profile/skills/levelOptions.ts'
import type { UserSkill, UserSkillRequest } from '#/lib/records/skill.ts'
import { askUser } from '#/phone/askUser.ts'
import { announce } from '#/phone/screenReader.ts'
import { forgetPage } from '#/store/pageHistory.ts'

/** Numbers are texts while they are typed. */
interface SkillForm {
  /**
   * Holds the skill's id, not its name; the picker field is given the name to show.
   */
  typeOfSkill: string
  /**
   * The key of a level option, or an empty text while none is chosen.
   */
  skillLevel: string
  years: string
  months: string
}

const listPath = '/profile/skills'

/** The request leaves out members that are empty or 0. */
const toRequest = ({ typeOfSkill, skillLevel, years, months }: SkillForm): UserSkillRequest => ({
  skillId: typeOfSkill,
  skillLevelId: skillLevel || undefined,
  years: Number(years) || undefined,
  months: Number(months) || undefined,
})

/**
 * Null and undefined become an empty text, while 0 stays visible as '0'.
 */
const text = (value?: string | number | null) => String(value ?? '')

/** What the form starts from: the chosen skill of the user, or one of the catalogue. */
const useChosenSkill = (userSkills?: UserSkill[]) => {
  // The state is null when the page is opened by its address, and the empty object then leaves
  // both members undefined instead of throwing.
  const { own, added } = (useLocation().state ?? {}) as ChosenSkill
  if (own) {
    // The state keeps the skill as it was when its row was clicked. The loaded list wins where it
    // has the same id; until it is there, the copy fills the form.
    const newest = userSkills?.find(isSkill(own.skillId))
    const { skillId, name, category = '', level, years, months } = newest ?? own
    const values = { typeOfSkill: text(skillId), skillLevel: text(level), years: text(years), months: text(months) }
    // Stays undefined while the list loads, so a slow read is not taken for a deleted skill.
    return { name, category, values, isGone: userSkills && !newest }
  }
  if (!added) return undefined
  const { id, name, category } = added
  // A skill from the catalogue need not be in the user's list, so its absence there says nothing.
  return { name, category, values: { typeOfSkill: id, skillLevel: '', years: '', months: '' }, isGone: false }
}

/** How well and for how long the user has a skill. */
function SkillFormScreen({ formType }: { formType: 'addSkill' | 'editSkill' }) {
  const { t } = useTranslation(['common', 'skills'])
  const navigate = useNavigate()
  const { pathname } = useLocation()
  const goBack = useGoBack(listPath)
  const asUser = useAsUser()
  const read = useSkills()
  const chosen = useChosenSkill(read.data?.userSkills)
  const isOver = !chosen || chosen.isGone
  // Deleting does not navigate by itself: when the user's skills come without this one, isGone
  // turns true and the way back starts here.
  useOnce(() => isOver && void goBack(), isOver)
  // Has to stay below the hooks, since React needs the same hooks in the same order on every
  // render.
  if (!chosen) return null

  const { name, category, values } = chosen
  // Undefined until the skills are read, and the section title is left out for as long.
  const label = read.data?.categories[category]
  const isNew = formType === 'addSkill'
  const levels = read.data ? skillLevelOptions({ category }, read.data, t) : []
  /** Another skill can have other levels than the one for which this was chosen. */
  const offered = (level: unknown) => levels.find(({ value }) => value === level)?.value ?? ''
  // Without a limit only the minimum of 0 is checked. With count(11) the field takes 0 to 11, both
  // through the input's attributes and through the validations.
  const count = (most?: number): Partial<FormFieldDescription> => ({
    inputType: 'number',
    inputProps: { min: 0, max: most, inputMode: 'numeric' },
    fieldGridSize: 6,
    validationType: 'number',
    validations: [{ type: 'min', params: [0] }, ...(most ? [{ type: 'max', params: [most] }] : [])],
  })
  // Only a new skill can be exchanged: its picker opens the search with this page as backPath,
  // which makes the search return its pick here. An existing skill gets no such handler, because
  // its id names the record to update.
  const fields: FormFieldDescription[] = [
    {
      name: 'typeOfSkill',
      label: t('skills:typeOfSkill'),
      isRequired: true,
      ...(isNew
        ? pickerField(name, () => navigate(`${listPath}/find-skill`, { state: { backPath: pathname } }))
        : pickerField(name, undefined, null)),
    },
    {
      name: 'skillLevel',
      label: t('skills:skillLevelText'),
      isSelect: true,
      selectOptions: levels,
      textOf: offered,
    },
    { name: 'years', label: t('skills:years'), ...count() },
    { name: 'months', label: t('skills:months'), ...count(11) },
  ]

  const remove = async () => {
    // A refusal ends here, before any request. If the deletion rejects, neither the announcement
    // nor the forgetting of the page below it runs.
    if (!askUser(t('skills:deleteConfirmMessage'))) return
    await asUser((tenantId, userId) => deleteSkill(tenantId, userId, values.typeOfSkill))
    announce(t('removed', { name }))
    forgetPage(`${listPath}/edit`)
  }

  const save = async (form: SkillForm) => {
    // The level is checked against the present options once more, as the form can still hold one
    // from a skill picked earlier. A level '7' that is not offered becomes '' and is left out;
    // with years '0' and months '6' the request has just the skill's id and months 6.
    const skill = toRequest({ ...form, skillLevel: offered(form.skillLevel) })
    await asUser((tenantId, userId) => (isNew ? addSkill : updateSkill)(tenantId, userId, skill))
  }

  return (
    <FormPage<SkillForm>
      className="feature feature-edit-skill"
      header={closableHeader(formType, { closeClickHandler: () => void navigate(listPath, { replace: true }) })}
      recordKey={isNew ? undefined : `skill ${values.typeOfSkill}`}
      sparesStored={!isNew}
      from={read}
      above={
        <>
          {!isNew && (
            <ActionButton
              variant="text"
              fullWidth={false}
              endIcon={<Delete />}
              aria-label={actionName(t('delete'), name)}
              onClick={remove}
              sx={{ justifySelf: 'end', padding: 0 }}
            >
              {t('delete')}
            </ActionButton>
          )}
          {label && (
            <SectionTitle
              title={t(`skills:${label}`)}
              fontVariant="subtitle2"
              backgroundColor="#d6d6d6"
              padding="0.5rem 1rem"
              showDivider={false}
            />
          )}
        </>
      }
      fields={fields}
      initialValues={values}
      isDirty={false}
      submitButton={{ buttonText: t(`skills:${formType}`) }}
      save={save}
      result={{
        title: t('skills:successPage.titleMsg'),
        successText: t('skills:successPage.successMsg'),
        errorText: t('skills:successPage.errorMsg'),
        minTimeout: 3000,
        next: { path: listPath },
      }}
    />
  )
}

/**
 * The form type decides the header, the picker, the delete button and whether save adds or
 * updates.
 */
export const AddSkillScreen = () => <SkillFormScreen formType="addSkill" />
export const EditSkillScreen = () => <SkillFormScreen formType="editSkill" />
