import {
  ClientFormMcKessonAcknowledgement3Step,
  ClientFormMcKessonBeeline1Step,
  ClientFormMcKessonHireRight4Step,
  ClientFormMcKessonOhio5Step,
} from '#/onboarding/client-forms/mcKesson.tsx'
import {
  ClientFormRadialAssociateDriver4Step,
  ClientFormRadialMealPeriod3Step,
  ClientFormRadialTemporaryWorker1Step,
  ClientFormRadialUsePolicy2Step,
} from '#/onboarding/client-forms/radial.tsx'
import { screensByName } from '#/onboarding/kit/screens.tsx'

export default screensByName({
  CLIENT_FORMS_MCKESSON_BEELINE_1: ClientFormMcKessonBeeline1Step,
  CLIENT_FORMS_MCKESSON_ACKNOWLEDGEMENT_3: ClientFormMcKessonAcknowledgement3Step,
  CLIENT_FORMS_MCKESSON_HIRERIGHT_4: ClientFormMcKessonHireRight4Step,
  CLIENT_FORMS_MCKESSON_OHIO_5: ClientFormMcKessonOhio5Step,
  CLIENT_FORMS_RADIAL_TEMPORARY_WORKER_1: ClientFormRadialTemporaryWorker1Step,
  CLIENT_FORMS_RADIAL_USE_POLICY_2: ClientFormRadialUsePolicy2Step,
  CLIENT_FORMS_RADIAL_MEAL_PERIOD_3: ClientFormRadialMealPeriod3Step,
  CLIENT_FORMS_RADIAL_ASSOCIATE_DRIVER_4: ClientFormRadialAssociateDriver4Step,
})
