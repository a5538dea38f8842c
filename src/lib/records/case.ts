export interface CaseComment {
  firstName: string
  lastName: string
  comment: string
  createdAt: string
}

/** A question or problem that the user has raised. Type, reason and status are keys of the categories. */
export interface SupportCase {
  caseNumber: string
  subject: string
  description: string
  createdAt: string
  caseType: string
  caseReason: string
  caseStatus: string
  caseComments?: CaseComment[]
}

/** The path of each key's text in the namespace "case". */
type CaseCategory = Partial<Record<string, string>>

export interface CaseCategories {
  caseType: CaseCategory
  caseReason: CaseCategory
  caseStatus: CaseCategory
}

/** The user's cases, and the categories that come with them. */
export interface UserCases extends CaseCategories {
  cases: SupportCase[]
}

/** What the user fills in to raise a case. */
export type NewCase = Pick<SupportCase, 'caseType' | 'subject' | 'caseReason' | 'description'>
