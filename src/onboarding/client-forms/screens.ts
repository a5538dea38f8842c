import { screensByName } from '#/onboarding/kit/screens.tsx'

export default screensByName({})
