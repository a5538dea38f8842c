import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { same, set, status } from '#/store/reducers.ts'

interface UserSkills {
  userSkills: unknown[]
  categories: Record<string, unknown>
  levels: Record<string, unknown>
  languageLevels: Record<string, unknown>
}

interface SkillsState extends UserSkills {
  categoryData: unknown[]
  editForm: object | null
  addForm: object | null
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
    setUserSkills: (state, { payload }: PayloadAction<UserSkills>) => {
      const { userSkills, categories, levels, languageLevels } = payload
      Object.assign(state, { userSkills, categories, levels, languageLevels })
    },
    setCategoryData: set('categoryData'),
    setSkillLevels: set('skillLevels'),
    setEditForm: (state, { payload }: PayloadAction<object | null>) => {
      state.editForm = payload
      state.addForm = null
    },
    setAddFormData: (state, { payload }: PayloadAction<object | null>) => {
      state.addForm = payload
      state.editForm = null
    },
    noop: same,
  },
})
