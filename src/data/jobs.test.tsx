/*
 * Checks where useJob takes a job from: the store, when a list has left it there whole, or else a
 * request. A small component shows what the hook returns, so each step can be read as text.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { apiService } from '#/api/apiService.ts'
import { useJob } from '#/data/jobs.ts'
import type { JobDescription } from '#/lib/records/job.ts'
import { job } from '#/store/slices/job.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { store } from '#/store/store.ts'
import { later } from '../../tests/helpers/later.ts'
import { renderInApp } from '../../tests/helpers/renderInApp.tsx'

const fetchJob = vi.spyOn(apiService, 'fetchJob')
const welder = { id: 'j1', title: 'Welder' }
const hold = (held?: JobDescription) => store.dispatch(job.actions.applyForJob(held))

/**
 * Three dots stand for a job whose description hasn't come; with no data at all the status is
 * shown.
 */
function Title() {
  const { data, status } = useJob('j1')
  return data ? `${data.title}: ${data.description ?? '…'}` : status
}

// The held job isn't cleared here, so each test sets or empties it with hold before it renders.
beforeEach(() => {
  fetchJob.mockReset()
  store.dispatch(tenant.actions.setTenant({ tenantId: 100, tenantAlias: '', tenantName: '' }))
})

test('a job that a list has handed over whole costs no request, and stays when another one arrives late', async () => {
  hold({ ...welder, description: 'Weld.' })
  const { container } = await renderInApp(<Title />)
  await expect.element(container).toHaveTextContent('Welder: Weld.')
  // The store now holds another job, so what is shown must come from the finished read.
  hold({ id: 'j2', title: 'Nurse' })
  await expect.element(container).toHaveTextContent('Welder: Weld.')
  expect(fetchJob).not.toHaveBeenCalled()
})

test('what an application knows of its job is shown until all has come', async () => {
  const { promise, resolve } = later<JobDescription>()
  fetchJob.mockReturnValue(promise)
  hold(welder)
  const { container } = await renderInApp(<Title />)
  await expect.element(container).toHaveTextContent('Welder: …')
  resolve({ ...welder, description: 'Weld.' })
  await expect.element(container).toHaveTextContent('Welder: Weld.')
})

test('a job that isn’t there is a failure', async () => {
  // An empty answer makes the loader throw, and with nothing held only the status is left to show.
  fetchJob.mockResolvedValue(undefined as never)
  hold()
  const { container } = await renderInApp(<Title />)
  await expect.element(container).toHaveTextContent('error')
})
