import { NoticePage } from '#/features/account/notices/NoticePage.tsx'

const terms = { name: 'terms-of-use', switchOption: 'showIAgreeForTermsOfUse' } as const
const privacy = { name: 'privacy-policy', switchOption: 'showIAgreeForPrivacyPolicy' } as const

export const TermsOfUseScreen = () => <NoticePage {...terms} next="/account" />
export const PrivacyPolicyScreen = () => <NoticePage {...privacy} next="/account-settings/delete-account" />

/** For those who sign up: they come from the form, and return to it. */
export const SignUpTermsScreen = () => <NoticePage {...terms} home="/account/sign-up" />
export const SignUpPrivacyScreen = () => <NoticePage {...privacy} home="/account/sign-up" />
