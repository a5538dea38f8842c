import {
  ClientFormMcKessonAcknowledgement3Step,
  ClientFormMcKessonBeeline1Step,
  ClientFormMcKessonHireRight4Step,
  ClientFormMcKessonOhio5Step,
} from '#/onboarding/client-forms/mcKesson.tsx'
import { screensByName } from '#/onboarding/kit/screens.tsx'

export default screensByName({
  CLIENT_FORMS_MCKESSON_BEELINE_1: ClientFormMcKessonBeeline1Step,
  CLIENT_FORMS_MCKESSON_ACKNOWLEDGEMENT_3: ClientFormMcKessonAcknowledgement3Step,
  CLIENT_FORMS_MCKESSON_HIRERIGHT_4: ClientFormMcKessonHireRight4Step,
  CLIENT_FORMS_MCKESSON_OHIO_5: ClientFormMcKessonOhio5Step,
})
