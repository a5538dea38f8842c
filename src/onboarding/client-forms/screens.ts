/*
 * Ties the names of the client form steps to the screens that draw them and hands the table to
 * `screensByName`, whose result is the default export. The imports are static, so whoever loads
 * this module loads the forms of every client listed here with it. A new form needs its screen
 * imported and a line of its own in the table.
 */
import { ClientFormIntroStep, ClientFormNonStandardWorkWeekStep } from '#/onboarding/client-forms/everyClient.tsx'
import {
  ClientFormCvsAcknowledgementStep,
  ClientFormCvsAssociateAttestationStep,
  ClientFormCvsConsultingServicesAgreementStep,
  ClientFormCvsNdaStep,
  ClientFormCvsPatientAndPropertyStep,
  ClientFormCvsTemporaryAssignmentStep,
} from '#/onboarding/client-forms/cvs.tsx'
import { ClientFormCvsContingentWorkforceGuideStep } from '#/onboarding/client-forms/cvsGuide.tsx'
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
import {
  ClientFormThermoFisherDisclosure1Step,
  ClientFormThermoFisherDisclosure2Step,
  ClientFormThermoFisherNotice1Step,
  ClientFormThermoFisherNotice2Step,
} from '#/onboarding/client-forms/thermoFisher.tsx'
import {
  ClientFormXpoSoneparAdvantageAssociatePersonalStep,
  ClientFormXpoSoneparExhibitBStep,
  ClientFormXpoSoneparNonDrivingAgreementStep,
} from '#/onboarding/client-forms/xpo.ts'
import { screensByName } from '#/onboarding/kit/screens.tsx'

/**
 * The key is the name a screen goes by, so its spelling counts to the letter: TEMPRORARY and
 * CONTIGENT are part of their names, and changing them here alone would part them from the other
 * places that use them. Several names may share a screen, as the four for the non-standard week
 * do. A key written twice in this literal is a type error, so no line can silently replace
 * another.
 */
export default screensByName({
  CLIENT_FORMS_INTRO: ClientFormIntroStep,
  CLIENT_FORMS_NSWW: ClientFormNonStandardWorkWeekStep,
  CLIENT_FORMS_CVS_NON_STANDARD_WORK_WEEK: ClientFormNonStandardWorkWeekStep,
  CLIENT_FORMS_MCKESSON_NON_STANDARD_WORK_2: ClientFormNonStandardWorkWeekStep,
  CLIENT_FORMS_RADIAL_NON_STANDARD_WORKWEEK_5: ClientFormNonStandardWorkWeekStep,
  CLIENT_FORMS_THERMOFISHER_NOTICE_1: ClientFormThermoFisherNotice1Step,
  CLIENT_FORMS_THERMOFISHER_NOTICE_2: ClientFormThermoFisherNotice2Step,
  CLIENT_FORMS_THERMOFISHER_DISCLOSURE_1: ClientFormThermoFisherDisclosure1Step,
  CLIENT_FORMS_THERMOFISHER_DISCLOSURE_2: ClientFormThermoFisherDisclosure2Step,
  CLIENT_FORMS_XPO_SONEPAR_EXHIBIT_B: ClientFormXpoSoneparExhibitBStep,
  CLIENT_FORMS_XPO_SONEPAR_ADVANTAGE_ASSOCIATE_PERSONAL: ClientFormXpoSoneparAdvantageAssociatePersonalStep,
  CLIENT_FORMS_XPO_SONEPAR_NON_DRIVING_AGREEMENT: ClientFormXpoSoneparNonDrivingAgreementStep,
  CLIENT_FORMS_CVS_TEMPRORARY_ASSIGNMENT: ClientFormCvsTemporaryAssignmentStep,
  CLIENT_FORMS_CVS_ACKNOWLEDGEMENT: ClientFormCvsAcknowledgementStep,
  CLIENT_FORMS_CVS_ASSOCIATE_ATTESTATION: ClientFormCvsAssociateAttestationStep,
  CLIENT_FORMS_CVS_CONSULTING_SERVICES_AGREEMENT: ClientFormCvsConsultingServicesAgreementStep,
  CLIENT_FORMS_CVS_NDA: ClientFormCvsNdaStep,
  CLIENT_FORMS_CVS_PATIENT_AND_PROPERTY: ClientFormCvsPatientAndPropertyStep,
  CLIENT_FORMS_CVS_CONTIGENT_WORKFORCE_GUIDE: ClientFormCvsContingentWorkforceGuideStep,
  CLIENT_FORMS_MCKESSON_BEELINE_1: ClientFormMcKessonBeeline1Step,
  CLIENT_FORMS_MCKESSON_ACKNOWLEDGEMENT_3: ClientFormMcKessonAcknowledgement3Step,
  CLIENT_FORMS_MCKESSON_HIRERIGHT_4: ClientFormMcKessonHireRight4Step,
  CLIENT_FORMS_MCKESSON_OHIO_5: ClientFormMcKessonOhio5Step,
  CLIENT_FORMS_RADIAL_TEMPORARY_WORKER_1: ClientFormRadialTemporaryWorker1Step,
  CLIENT_FORMS_RADIAL_USE_POLICY_2: ClientFormRadialUsePolicy2Step,
  CLIENT_FORMS_RADIAL_MEAL_PERIOD_3: ClientFormRadialMealPeriod3Step,
  CLIENT_FORMS_RADIAL_ASSOCIATE_DRIVER_4: ClientFormRadialAssociateDriver4Step,
})
