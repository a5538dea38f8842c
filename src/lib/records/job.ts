import type { ContractType } from '#/lib/enumerations.ts'
import type { Page } from '#/lib/records/page.ts'

export interface Job {
  id: string
  tenantId?: number
  title: string
  location?: string
  contractType?: ContractType
  shiftType?: string
  minSalary?: number
  maxSalary?: number
  salaryPeriod?: string
  postedDate?: string
  category?: string
  company?: string
}

export type JobPage = Page<Job>

export interface FavoriteJobRequest {
  tenantId: number
  userId: string
  jobId: string
}
