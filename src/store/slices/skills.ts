import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { UserSkill, UserSkills } from '#/lib/records/skill.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { same, set, status } from '#/store/reducers.ts'

/** The skill that is being added, as the catalogue has it. */
export interface NewSkill {
  /** The key of its category. */
  category: string
  skill: { value: string; label: string }
}

interface SkillsState extends UserSkills {
  categoryData: unknown[]
  editForm: UserSkill | null
  addForm: NewSkill | null
  skillLevels?: unknown
  apiStatus: RequestStatus
  fetchSkillLevels: RequestStatus
  createUpdateSkillStatus: RequestStatus
  fetchCategoryData: RequestStatus
}

const initialState: SkillsState = {
  userSkills: [],
  categories: {},
  levels: {},
  languageLevels: {},
  categoryData: [],
  editForm: null,
  addForm: null,
  apiStatus: RequestStatus.none,
  fetchSkillLevels: RequestStatus.none,
  createUpdateSkillStatus: RequestStatus.none,
  fetchCategoryData: RequestStatus.none,
}

export const skills = createSlice({
  name: 'skills',
  initialState,
  reducers: {
    setStatus: status(),
    setUserSkills: (state, { payload }: PayloadAction<Partial<UserSkills>>) => {
      const { userSkills = [], categories = {}, levels = {}, languageLevels = {} } = payload
      Object.assign(state, { userSkills, categories, levels, languageLevels })
    },
    setCategoryData: set('categoryData'),
    setSkillLevels: set('skillLevels'),
    setEditForm: (state, { payload }: PayloadAction<UserSkill | null>) => {
      state.editForm = payload
      state.addForm = null
    },
    setAddFormData: (state, { payload }: PayloadAction<NewSkill | null>) => {
      state.addForm = payload
      state.editForm = null
    },
    noop: same,
  },
})
