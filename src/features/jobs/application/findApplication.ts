import type { Application } from '#/lib/records/assignment.ts'

/** The user's earlier application for a job. Some name their job, some only its id. */
export const findApplication = (applications: Application[] | null | undefined, jobId: string) =>
  applications?.find((application) => application.job?.id === jobId || application.jobId === jobId)
