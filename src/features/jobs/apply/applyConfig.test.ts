/*
 * Checks when isApplicationSendable lets an application go: the table has work experience switched
 * on and varies the applicant and the login, and the last test leaves the setting out.
 */
import { expect, test } from 'vitest'
import { isApplicationSendable } from '#/features/jobs/apply/applyConfig.ts'
import type { UserDocument } from '#/lib/records/user.ts'

/**
 * This and the next differ in the post code alone, which decides the two cases with isIdpEnabled.
 */
const named = { firstName: 'Ann', lastName: 'Lee' }
const whole = { ...named, postCode: 'K1A 0B1' }
const worked = { workExperiences: [{ jobTitle: 'Welder' }] }
/**
 * An id is enough, as only the presence of a CV counts.
 */
const cv = { id: 'd1' } as UserDocument

test.each([
  ['no names, but work experience', { profile: worked }, {}, true],
  ['a CV alone', { profile: {}, cv }, {}, true],
  ['neither', { profile: { ...whole, workExperiences: [] } }, {}, false],
  ['the provider’s account without a post code', { profile: named, cv }, { isIdpEnabled: true }, false],
  ['the provider’s account with all', { profile: whole, cv }, { isIdpEnabled: true }, true],
])('%s', (_name, applicant, login, isSendable) => {
  expect(isApplicationSendable(applicant, { showWorkExperience: true }, login)).toBe(isSendable)
})

test('where no work experience is asked for, only a CV counts', () => {
  expect(isApplicationSendable({ profile: worked }, {}, {})).toBe(false)
  expect(isApplicationSendable({ profile: worked, cv }, {}, {})).toBe(true)
})
