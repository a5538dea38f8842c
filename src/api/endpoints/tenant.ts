/*
 * Covers what a tenant offers its users and guests: notifications, news, questions and answers,
 * feature settings, texts, links and the tenant's own record. Many subjects have separate
 * addresses for a guest, a role or a user, and the caller chooses among them. The options added
 * here matter as much as the address: asGuest leaves out the user's token, quiet keeps a failure
 * from raising a toast, and isOfTenant marks replies that stay valid when the user leaves.
 */
import { path } from '#/api/path.ts'
import { asGuest, get, getList, getPage, type Id, patch, post, put, quiet, remove } from '#/api/verbs.ts'
import type { DailyPayLink } from '#/lib/records/dailyPay.ts'
import type { FaqItem } from '#/lib/records/faq.ts'
import type { FeatureConfig } from '#/lib/records/featureConfig.ts'
import type { NewsGroup } from '#/lib/records/news.ts'
import type { Notification, NotificationPage, NotificationPreference } from '#/lib/records/notification.ts'
import type { TenantRecord } from '#/lib/records/tenant.ts'
import { getDevicePlatform } from '#/phone/platform.ts'
import type { StoreUpdate } from '#/store/storeUpdate.ts'

/** The pages of outside services that a user may open. */
interface UserLinks {
  faqUrl?: string
  payStubUrl?: string
  sickLeaveUrl?: string
}

export const tenantEndpoints = {
  fetchAllGuestNotifications: (t: Id, s?: StoreUpdate) =>
    getPage<NotificationPage>(path`tenants/${t}/guest/notifications`, s),
  fetchRoleNotifications: (t: Id, role: Id, s?: StoreUpdate) =>
    getPage<NotificationPage>(path`tenants/${t}/roles/${role}/notifications`, s),
  // The offset comes after the store update, so a caller who wants a later page without one has to
  // pass undefined in between.
  fetchUserNotifications: (t: Id, u: Id, s?: StoreUpdate, offset = 0) =>
    getPage<NotificationPage>(path`tenants/${t}/users/${u}/notifications?offset=${offset}`, s),
  // The address says it all, so the body is an empty object. The reply is typed as just the isRead
  // flag, not as a whole notification.
  markNotificationRead: (t: Id, u: Id, id: Id, s?: StoreUpdate) =>
    patch<Pick<Notification, 'isRead'>>(path`tenants/${t}/users/${u}/notifications/${id}`, {}, s),
  deleteUserNotification: (t: Id, u: Id, id: Id) =>
    remove<Pick<Notification, 'disabled'>>(path`tenants/${t}/users/${u}/notifications/${id}`),
  postPushNotificationToken: (t: Id, u: Id, body: { token: string; platform: string }, s?: StoreUpdate) =>
    post(path`tenants/${t}/users/${u}/notifications/token`, body, s),
  // The token goes in the query here, whereas registering it sends it in the body.
  unregisterPushNotificationToken: (t: Id, u: Id, token: string, s?: StoreUpdate) =>
    remove(path`tenants/${t}/users/${u}/notifications/token?token=${token}`, s),
  // As quiet is spread last, its settings would win over any key written before it.
  getNotificationPreference: (t: Id, u: Id, storeUpdate?: StoreUpdate) =>
    get<NotificationPreference>(path`tenants/${t}/users/${u}/notifications/preferences`, { storeUpdate, ...quiet }),
  updateNotificationPreference: (t: Id, u: Id, body: object, s?: StoreUpdate) =>
    put<NotificationPreference>(path`tenants/${t}/users/${u}/notifications/preferences`, body, s),

  fetchNews: (t: Id, u: Id, s?: StoreUpdate) => get<NewsGroup>(path`tenants/${t}/users/${u}/news`, s),
  fetchNewsAsGuest: (t: Id, s?: StoreUpdate) => get<NewsGroup>(path`tenants/${t}/guest/news`, s),
  fetchFaqs: (t: Id, u: Id, s?: StoreUpdate) => getList<FaqItem>(path`tenant/${t}/user/${u}/faq`, s),
  // The reply is either the address itself or an object holding it, so callers have to handle
  // both. It isn't marked isOfTenant: although the address names no user, a reply that arrives
  // after sign-out is rejected.
  getFAQLink: () => get<string | { FAQUrl?: string }>('faq'),

  /** Goes out without the user's token, so that the backend answers with what a guest may see. */
  fetchFeatureConfigurationsAsGuest: (t: Id, storeUpdate?: StoreUpdate) =>
    get<FeatureConfig[]>(path`tenant/${t}/featureConfiguration`, { storeUpdate, ...asGuest, isOfTenant: true }),
  fetchFeatureConfigurationsByUserId: (t: Id, u: Id, s?: StoreUpdate) =>
    get<FeatureConfig[]>(path`tenant/${t}/user/${u}/featureConfiguration`, s),
  // The role's id takes the last place in the address, while the method above names the user
  // before featureConfiguration.
  fetchFeatureConfigurationsByRoleId: (t: Id, role: Id, s?: StoreUpdate) =>
    get<FeatureConfig[]>(path`tenant/${t}/featureConfiguration/${role}`, s),

  // Texts belong to the tenant and not to a user, so a reply that comes in after sign-out is still
  // delivered.
  fetchTexts: (language: string, namespace: string) =>
    get(path`i18n/${language}/${namespace}.json`, { ...quiet, isOfTenant: true }),

  // Marked isOfTenant so that signing out while the request is under way doesn't lose the tenant's
  // settings, which the next user needs as well.
  fetchTenant: (t: Id, storeUpdate?: StoreUpdate) =>
    get<TenantRecord>(path`tenant/${t}`, { storeUpdate, isOfTenant: true }),
  // Answers with a list, as its type shows, even though a brand name is a single value.
  fetchAllTenantByBrandName: (brand: string, s?: StoreUpdate) => getList<TenantRecord>(path`brands/${brand}`, s),
  updateTenant: (record: { id: Id }, s?: StoreUpdate) => patch<TenantRecord>(path`tenant/${record.id}`, record, s),

  /** In spite of its name a read: nothing changes at the backend. */
  updateLanguagePreferences: (t: Id, u: Id, s?: StoreUpdate) =>
    get<UserLinks>(path`tenant/${t}/user/${u}/userProfile/language-preferences`, s),
  // A post without a body: undefined fills the body's place so that the store update lands in the
  // third.
  getSickLeaveUrl: (t: Id, u: Id, s?: StoreUpdate) =>
    post<Pick<UserLinks, 'sickLeaveUrl'>>(path`tenants/${t}/users/${u}/sick-leave-url`, undefined, s),
  getDailyPayURL: (t: Id, u: Id) => get<DailyPayLink>(path`tenants/${t}/users/${u}/daily-pay`),
  // The platform is read from the device at the time of the call; fetchForceUpdate below leaves it
  // to the caller.
  getGoogleMapKey: (t: Id) => get<{ key: string }>(path`tenant/${t}/device/${getDevicePlatform()}/mapkey`),
  fetchForceUpdate: (t: Id, platform: string, storeUpdate?: StoreUpdate) =>
    get<{ latestVersion?: string }>(path`tenants/${t}/force-update/${platform}`, { storeUpdate, isOfTenant: true }),
  getVersionDetails: () => get<Record<string, unknown>>('health'),
  appLog: (entry: object) => post('app/log', entry),
}
