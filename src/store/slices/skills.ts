/*
 * Backs the skills editor with the catalogue's categories and levels, the skill being edited or
 * added, and a separate status for each kind of request. At most one of the two forms is filled,
 * because setting either one clears the other.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { UserSkill } from '#/lib/records/skill.ts'
import { RequestStatus } from '#/lib/requestStatus.ts'
import { same, set, status } from '#/store/reducers.ts'

/** The skill that is being added, as the catalogue has it. */
export interface NewSkill {
  /** The key of its category. */
  category: string
  skill: { value: string; label: string }
}

interface SkillsState {
  categoryData: unknown[]
  editForm: UserSkill | null
  addForm: NewSkill | null
  skillLevels?: unknown
  fetchSkillLevels: RequestStatus
  createUpdateSkillStatus: RequestStatus
  fetchCategoryData: RequestStatus
}

/**
 * `skillLevels` is left out and so reads as undefined until it is set, unlike `categoryData`,
 * which starts as an empty list.
 */
const initialState: SkillsState = {
  categoryData: [],
  editForm: null,
  addForm: null,
  fetchSkillLevels: RequestStatus.none,
  createUpdateSkillStatus: RequestStatus.none,
  fetchCategoryData: RequestStatus.none,
}

export const skills = createSlice({
  name: 'skills',
  initialState,
  reducers: {
    setStatus: status(),
    setCategoryData: set('categoryData'),
    setSkillLevels: set('skillLevels'),
    setEditForm: (state, { payload }: PayloadAction<UserSkill | null>) => {
      state.editForm = payload
      // Runs for a null payload too, so closing the edit form also drops a skill being added.
      state.addForm = null
    },
    setAddFormData: (state, { payload }: PayloadAction<NewSkill | null>) => {
      state.addForm = payload
      state.editForm = null
    },
    noop: same,
  },
})
