/*
 * Maps the step keys of the state notices to their screens. The route table loads this module
 * lazily as the bundle of the folder, so the notices of all the states arrive together, whichever
 * one is opened. Its generated rows pass the step key as the name, and that name picks the entry
 * from this table.
 */
import { StateNoticeConsumerCreditReportCaStep } from '#/onboarding/state-notices/california.ts'
import { StateNoticeBreaksCoStep } from '#/onboarding/state-notices/colorado.tsx'
import { StateNoticeFamilyLeaveDcStep } from '#/onboarding/state-notices/districtOfColumbia.tsx'
import { StateNoticeHarassmentStep } from '#/onboarding/state-notices/harassmentPrevention.ts'
import { StateNoticeFamilyLeaveMaStep } from '#/onboarding/state-notices/massachusetts.tsx'
import { StateNoticeUnemploymentMnStep } from '#/onboarding/state-notices/minnesota.ts'
import {
  StateNoticeConscientiousNjStep,
  StateNoticeFreeOfGenderNjStep,
  StateNoticeGenderEquityNjStep,
} from '#/onboarding/state-notices/newJersey.ts'
import {
  StateNoticeConsumerCreditNyStep,
  StateNoticeCorrectionNyStep,
  StateNoticeFamilyLeaveNyStep,
  StateNoticeHarassmentNyStep,
  StateNoticeLactationNyStep,
} from '#/onboarding/state-notices/newYork.tsx'
import { StateNoticeNcStep } from '#/onboarding/state-notices/northCarolina.ts'
import { StateNoticeCompensationPaStep } from '#/onboarding/state-notices/pennsylvania.ts'
import { StateNoticeCompensationTxStep } from '#/onboarding/state-notices/texas.tsx'
import {
  StateNoticeCreditReportDisclosureVtStep,
  StateNoticeDrugScreeningVtStep,
  StateNoticeHealthcareVtStep,
} from '#/onboarding/state-notices/vermont.tsx'
import { StateNoticeFamilyLeaveWaStep } from '#/onboarding/state-notices/washington.ts'
import { screensByName } from '#/onboarding/kit/screens.tsx'

/**
 * The keys have to match the step keys letter for letter, since the route table hands them over
 * unchanged. A new notice needs an entry here as well as a row for this folder in the table of
 * steps. Several keys are easy to confuse: STATE_FORMS_HARASSMENT is the general notice and
 * STATE_FORMS_HARASSMENT_NY New York's own, and the credit notices of Vermont, New York and
 * California each have a separate entry. Their order here carries no meaning, but TypeScript
 * rejects a key written twice.
 */
export default screensByName({
  STATE_FORMS_HARASSMENT: StateNoticeHarassmentStep,
  STATE_FORMS_BREAKS_CO: StateNoticeBreaksCoStep,
  STATE_FORMS_FAMILY_LEAVE_DC: StateNoticeFamilyLeaveDcStep,
  STATE_FORMS_DRUGSCREENING_VT: StateNoticeDrugScreeningVtStep,
  STATE_FORMS_CREDIT_REPORT_DISCLOSURE_VT: StateNoticeCreditReportDisclosureVtStep,
  STATE_FORMS_FAMILY_LEAVE_NY: StateNoticeFamilyLeaveNyStep,
  STATE_FORMS_FAMILY_LEAVE_MA: StateNoticeFamilyLeaveMaStep,
  STATE_FORMS_CONSCIENTIOUS_NJ: StateNoticeConscientiousNjStep,
  STATE_FORMS_FREEOFGENDER_NJ: StateNoticeFreeOfGenderNjStep,
  STATE_FORMS_GENDEREQUITY_NJ: StateNoticeGenderEquityNjStep,
  STATE_FORMS_COMPENSATION_TX: StateNoticeCompensationTxStep,
  STATE_FORMS_UNEMPLOYMENT_MN: StateNoticeUnemploymentMnStep,
  STATE_FORMS_NOTICE_NC: StateNoticeNcStep,
  STATE_FORMS_COMPENSATION_PA: StateNoticeCompensationPaStep,
  STATE_FORMS_HEALTHCARE_VT: StateNoticeHealthcareVtStep,
  STATE_FORMS_FAMILY_LEAVE_WA: StateNoticeFamilyLeaveWaStep,
  STATE_FORMS_HARASSMENT_NY: StateNoticeHarassmentNyStep,
  STATE_FORMS_LACTATION_NY: StateNoticeLactationNyStep,
  STATE_FORMS_CORRECTION_NY: StateNoticeCorrectionNyStep,
  STATE_FORMS_CONSUMER_CREDIT_NY: StateNoticeConsumerCreditNyStep,
  STATE_FORMS_CONSUMER_CREDIT_REPORT_CA: StateNoticeConsumerCreditReportCaStep,
})
