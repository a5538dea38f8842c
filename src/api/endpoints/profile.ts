/*
 * Reads and writes what belongs to a user: account, profile, photo, skills, education, work
 * experience and availability, and also the lists of countries and cities. Reads take the tenant
 * and user as separate ids, while many writes take one record that supplies both the address and
 * the body. Two conversions sit between callers and the backend: toSaved reduces industries to ids
 * on the way out, and withAllParts completes the skills on the way in. Addresses begin with either
 * tenant/…/user or tenants/…/users, so the form has to be checked for each endpoint and not copied
 * from its neighbour.
 */
import { path } from '#/api/path.ts'
import { asGuest, type Extras, get, getList, type Id, patch, post, put, remove } from '#/api/verbs.ts'
import type { UnavailabilityEntry } from '#/lib/records/availability.ts'
import type { EducationRecord, WorkExperienceRecord } from '#/lib/records/career.ts'
import type { Country } from '#/lib/records/country.ts'
import type { SkillCategory, UserSkillRequest, UserSkills } from '#/lib/records/skill.ts'
import type { Industry, User, UserDocument, UserProfile } from '#/lib/records/user.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'

interface OfUser {
  tenantId: Id
  userId: Id
}
/**
 * Adds the id of the entry itself, such as one education; userId still says whose it is.
 */
type Owned = OfUser & { id: Id }

/**
 * Industries may be a mix of records and bare ids, which is why toSaved tests each entry on its
 * own.
 */
interface ProfileOfUser extends OfUser {
  industries?: (Industry | Id)[] | null
}

/** The backend sends a profile's industries with their names, and takes their ids: a profile can go back as it came. */
const toSaved = (profile: ProfileOfUser) => ({
  ...profile,
  industries: profile.industries && profile.industries.map((one) => (typeof one === 'object' ? one.id : one)),
})

/**
 * Callers may pass a whole record to a delete method; this picks out the three ids, so that its
 * other fields don't go along to remove.
 */
const ids = ({ id, tenantId, userId }: Owned) => ({ id, tenantId, userId })

/** Where there are no skills the backend can leave out any part of the reply, or all of it. */
const withAllParts = (reply: Partial<UserSkills> | null): UserSkills => ({
  userSkills: reply?.userSkills ?? [],
  categories: reply?.categories ?? {},
  levels: reply?.levels ?? {},
  languageLevels: reply?.languageLevels ?? {},
})

export const profileEndpoints = {
  fetchUser: (t: Id, u: Id, s?: StoreUpdate) => get<User>(path`tenant/${t}/user/${u}`, s),
  // Sent as a guest, since whoever is signing up has no account yet. The reply's id is the new
  // user's.
  createUser: (t: Id, body: object) => post<{ id: string; tenantId: number }>(path`tenant/${t}/user`, body, asGuest),
  // A user record carries its own id as id, where the profile methods below expect userId.
  updateUser: (record: { tenantId: Id; id: Id }, s?: StoreUpdate) =>
    patch<User>(path`tenant/${record.tenantId}/user/${record.id}`, record, s),
  fetchUserProfile: (t: Id, u: Id, s?: Extras) =>
    get<UserProfile>(path`tenant/${t}/user/${u}/userProfile?includeDocumentsAndBranch=true`, s),
  // Sends the record as it is: unlike the two methods below, it doesn't pass through toSaved, and
  // its type names no industries.
  createUserProfile: (record: OfUser, s?: StoreUpdate) =>
    post<UserProfile>(path`tenant/${record.tenantId}/user/${record.userId}/userProfile`, record, s),
  // Industries [{ id: 5, name: "Retail" }, 7] go out as [5, 7]. Null or undefined stays what it
  // was, so a profile without industries isn't turned into one with an empty list.
  upsertUserProfile: (record: ProfileOfUser, s?: Extras) =>
    put<UserProfile>(path`tenant/${record.tenantId}/user/${record.userId}/userProfile`, toSaved(record), s),
  // Differs from upsertUserProfile only in the verb: patch here, put there. Both need the
  // conversion, because either can be given a profile just as it was fetched.
  updateUserProfile: (record: ProfileOfUser, s?: Extras) =>
    patch<UserProfile>(path`tenant/${record.tenantId}/user/${record.userId}/userProfile`, toSaved(record), s),
  updateUserPhoto: (user: { tenantId: Id; id: Id }, body: { image: string }, s?: Extras) =>
    patch<UserDocument>(path`tenant/${user.tenantId}/user/${user.id}/userProfile/photo`, body, s),
  deleteUserProfile: ({ tenantId, userId }: OfUser, s?: StoreUpdate) =>
    remove(path`tenant/${tenantId}/user/${userId}/userProfile`, s, { tenantId, userId }),

  // The parts are filled in on the promise's result, so a caller can read categories or levels
  // without checking for null. A failed request passes through as a rejection and doesn't become
  // an empty set of skills.
  fetchUserSkills: (t: Id, u: Id, s?: Extras) =>
    get<Partial<UserSkills> | null>(path`tenants/${t}/users/${u}/skills`, s).then(withAllParts),
  fetchSkillCategoryList: (t: Id, q: string, s?: StoreUpdate) =>
    getList<SkillCategory>(path`tenants/${t}/skills?q=${q}`, s),
  addUserSkills: (t: Id, u: Id, skill: UserSkillRequest, s?: Extras) =>
    post(path`tenants/${t}/users/${u}/skills`, skill, s),
  // The skill's skillId names the entry to change and is also repeated in the body.
  updateUserSkill: (t: Id, u: Id, skill: UserSkillRequest, s?: StoreUpdate) =>
    patch(path`tenants/${t}/users/${u}/skills/${skill.skillId}`, skill, s),
  deleteUserSkill: (t: Id, u: Id, skillId: Id, s?: StoreUpdate) =>
    remove(path`tenants/${t}/users/${u}/skills/${skillId}`, s),

  fetchEducations: (t: Id, u: Id, s?: Extras) => getList<EducationRecord>(path`tenant/${t}/user/${u}/education`, s),
  fetchEducation: (t: Id, u: Id, id: Id, s?: StoreUpdate) =>
    get<EducationRecord>(path`tenant/${t}/user/${u}/education/${id}`, s),
  createEducation: (record: OfUser & EducationRecord, s?: Extras) =>
    post(path`tenant/${record.tenantId}/user/${record.userId}/education`, record, s),
  // The record has to carry id, tenantId and userId besides its content, as all three are part of
  // the address. Creating one needs no id.
  updateEducation: (record: Owned & EducationRecord, s?: StoreUpdate) =>
    patch(path`tenant/${record.tenantId}/user/${record.userId}/education/${record.id}`, record, s),
  // Only the three ids are handed to remove, though the record may hold more.
  deleteEducation: (record: Owned, s?: StoreUpdate) =>
    remove(path`tenant/${record.tenantId}/user/${record.userId}/education/${record.id}`, s, ids(record)),
  fetchWorkExperiences: (t: Id, u: Id, s?: Extras) =>
    getList<WorkExperienceRecord>(path`tenant/${t}/user/${u}/workExperience`, s),
  fetchWorkExperience: (t: Id, u: Id, id: Id, s?: StoreUpdate) =>
    get<WorkExperienceRecord>(path`tenant/${t}/user/${u}/workExperience/${id}`, s),
  createWorkExperience: (record: OfUser & WorkExperienceRecord, s?: Extras) =>
    post(path`tenant/${record.tenantId}/user/${record.userId}/workExperience`, record, s),
  updateWorkExperience: (record: Owned & WorkExperienceRecord, s?: StoreUpdate) =>
    patch(path`tenant/${record.tenantId}/user/${record.userId}/workExperience/${record.id}`, record, s),
  deleteWorkExperience: (record: Owned, s?: StoreUpdate) =>
    remove(path`tenant/${record.tenantId}/user/${record.userId}/workExperience/${record.id}`, s, ids(record)),

  fetchAvailability: (t: Id, associate: Id, s?: StoreUpdate) =>
    get(path`tenant/${t}/associate/${associate}/availability`, s),
  // Sends nothing but the date, and replaces with put; the associate's id stands where other
  // methods have the user's.
  updateAvailability: (t: Id, associate: Id, date: string, s?: StoreUpdate) =>
    put(path`tenant/${t}/associate/${associate}/availability`, { date }, s),
  // The list is wrapped in an object whose result can be absent, so callers have to allow for
  // undefined.
  fetchUnavailability: (t: Id, u: Id, s?: StoreUpdate) =>
    get<{ result?: UnavailabilityEntry[] }>(path`tenant/${t}/user/${u}/unavailability`, s),
  createUnavailability: (t: Id, u: Id, body: object, s?: StoreUpdate) =>
    post(path`tenant/${t}/user/${u}/unavailability`, body, s),

  // Countries and cities belong to no tenant or user, hence the plain addresses without ids.
  fetchCountries: (s?: StoreUpdate) => getList<Country>('country', s),
  fetchCitiesByCountry: (country: string, s?: StoreUpdate) =>
    getList<{ id: Id; name: string }>(path`city/country/${country}`, s),
  fetchCities: (s?: StoreUpdate) => getList<{ id: Id; name: string }>('city', s),
}
