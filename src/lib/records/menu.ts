import type { RoleName } from '#/lib/records/role.ts'

export interface MegaMenuNode {
  id: string
  /** "header" is a group that expands, "item" a single entry; any other isn't shown. */
  type: string
  items?: { id: string }[]
}

export interface MegaMenuRoleConfig {
  headingButtons?: string[]
  menu?: MegaMenuNode[]
}

export type MegaMenuConfig = Partial<Record<RoleName, MegaMenuRoleConfig>>
