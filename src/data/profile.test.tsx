/*
 * Checks the hooks that read a user's profile and the documents in it. Small components show the
 * document types as text, while the profile request is mocked. The tests cover which documents are
 * picked, how many requests a screen costs, and what happens to an answer that comes after the
 * user has changed.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { apiService } from '#/api/apiService.ts'
import { useUserDocument, useUserDocuments } from '#/data/documents.ts'
import { useUserProfile } from '#/data/profile.ts'
import { auth, type Session } from '#/store/slices/auth.ts'
import { tenant } from '#/store/slices/tenant.ts'
import { store } from '#/store/store.ts'
import { renderInApp } from '../../tests/helpers/renderInApp.tsx'

const signIn = (id: string) =>
  store.dispatch(auth.actions.auth({ user: { id }, token: { tenantId: 100 }, userProfile: {} } as unknown as Session))

/**
 * The position serves as id, so two documents of one type still differ.
 */
const profileOf = (...types: string[]) => ({ documents: types.map((type, id) => ({ id: String(id), type })) })

const fetchProfile = vi.spyOn(apiService, 'fetchUserProfile')
const answer = (profile: unknown) => fetchProfile.mockResolvedValue(profile as never)

function Documents({ types }: { types?: string[] }) {
  const { data: documents } = useUserDocuments(types)
  return documents ? documents.map(({ type }) => type).join(' ') : 'none yet'
}

function OneDocument({ type }: { type: string }) {
  const { data: document } = useUserDocument(type)
  return document?.type ?? 'none'
}

beforeEach(() => {
  store.dispatch(tenant.actions.setTenant({ tenantId: 100, tenantAlias: '', tenantName: '' }))
  signIn('u1')
})

// The documents keep the order of the profile, whatever the order of the types asked for; without
// types they are all shown.
test.each([
  { types: ['coverLetter', 'cv'], shown: 'cv coverLetter' },
  { types: undefined, shown: 'cv coverLetter id' },
])('documents of $types are $shown', async ({ types, shown }) => {
  answer(profileOf('cv', 'coverLetter', 'id'))
  const screen = await renderInApp(<Documents types={types} />)
  await expect.element(screen.container).toHaveTextContent(shown)
})

// A single document is given only when exactly one has the type: two CVs count as none.
test.each([
  { stored: ['cv', 'id'], shown: 'cv' },
  { stored: ['cv', 'cv'], shown: 'none' },
  { stored: ['id'], shown: 'none' },
])('the CV among $stored is $shown', async ({ stored, shown }) => {
  answer(profileOf(...stored))
  const screen = await renderInApp(<OneDocument type="cv" />)
  await expect.element(screen.container).toHaveTextContent(shown)
})

test('three pieces of the profile that a screen opens with cost one request, and a later look another', async () => {
  answer(profileOf('cv', 'id'))
  fetchProfile.mockClear()
  // Its inner document is mounted only once the profile has come. That is the later look, which
  // makes the second request; the three pieces mounted at the start share the first.
  function Pieces() {
    const { data } = useUserProfile()
    return data && <OneDocument type="cv" />
  }
  const screen = await renderInApp(
    <>
      <Documents /> <OneDocument type="id" /> <Pieces />
    </>,
  )
  await expect.element(screen.container).toHaveTextContent('cv id id cv')
  expect(fetchProfile).toHaveBeenCalledTimes(2)
})

test('a late answer for an earlier user is dropped', async () => {
  const replies: Record<string, (profile: unknown) => void> = {}
  fetchProfile.mockImplementation((_tenant, user) => new Promise((resolve) => (replies[user] = resolve as never)))
  const screen = await renderInApp(<Documents />)
  signIn('u2')
  // Both requests must be under way before either is answered, or the late answer wouldn't be put
  // to the test.
  await vi.waitFor(() => expect(Object.keys(replies)).toEqual(['u1', 'u2']))
  replies.u2!(profileOf('id'))
  await expect.element(screen.container).toHaveTextContent('id')
  replies.u1!(profileOf('cv'))
  // Gives a wrongly accepted answer time to be rendered; without the wait the check could pass too
  // early.
  await new Promise((resolve) => setTimeout(resolve, 50))
  expect(screen.container.textContent).toBe('id')
})
