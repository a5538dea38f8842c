/*
 * Builds the list of tenants from an id, a country and an alias each, with a helper that fills in
 * what they have in common. The id appears both on the facts and on the nested record, and the
 * helper keeps the two equal. A tenant that differs from the rest is spread into a new object with
 * its extra members, as the one with a timesheet service is.
 */
import type { TenantRecord } from '#/lib/records/tenant.ts'

interface TenantFacts {
  id: number
  /** The oldest version of the app that may still be used. */
  latestVersion: string
  /** The outside service that keeps the tenant's timesheets. */
  timesheetUrl?: string
  record: TenantRecord
}

/**
 * The id also ends the Android app's id, so tenant 100 has "com.example.lumo4.t100". All tenants
 * start enabled and with the same versions.
 */
const tenant = (id: number, country: string, alias: string): TenantFacts => ({
  id,
  latestVersion: '1.0.0',
  record: {
    id,
    alias,
    isEnabled: true,
    country: { name: country },
    appConfig: { componentsVersion: 2, androidAppId: `com.example.lumo4.t${id}` },
  },
})

export const tenants: TenantFacts[] = [
  tenant(100, 'Canada', 'k3VbT9qLw0ZsXe7RdM2h'),
  tenant(101, 'United States', 'p8NcY5uJf1GtBo4WaQ6i'),
  { ...tenant(116, 'Poland', 'h2SxD7mKv9LrEy3ZjC5n'), timesheetUrl: 'https://timesheets.example.com/' },
  tenant(137, 'Switzerland', 't6FgU1bPq8HwIa0XkO4d'),
  tenant(174, 'Spain', 'z9MjR3eTy5VsCu7LnB1f'),
  tenant(106, 'Germany', 'c4WqA8xHk2OgNi6YpS0l'),
  tenant(139, 'Netherlands', 'v1KdE5rFz7TbJm9UhG3o'),
  tenant(196, 'Belgium', 'y7LtI2sNc4PwQf8XaV6e'),
  tenant(115, 'Malaysia', 'd2RsN8vYq5KcHt1ZwE7j'),
  tenant(117, 'Norway', 'b0ZhO6gMu3RkSj5DvY9c'),
  tenant(89, 'Austria', 'RPLguRPezMiMuRMjfxZY'),
  tenant(94, 'Liechtenstein', 'Xx1Pap74jUMIHd5VQhYg'),
  tenant(99, 'United Kingdom', 'ywNUB2XoBjHYIov9BuIc'),
  tenant(102, 'France', 'bHacFSfAQ4iscsCRM9gM'),
  tenant(109, 'Denmark', 'SnyJ8r7ttkr0FCWoHK6F'),
  tenant(134, 'Italy', '3tQZv1F6gmzkVvY5DUao'),
  tenant(135, 'Luxembourg', 'RLt8u66B7YChzuLprUhJ'),
  tenant(197, 'Sweden', 'bMHEAnXnmWK7i5tChdjY'),
  tenant(121, 'Ireland', 'q5XeC1-jW8_nTr4!'),
  tenant(122, 'Australia', 'f3UiB7_kL2-yHm9?'),
  tenant(123, 'New Zealand', 'w8PaG4!zN6-dJs1_'),
  tenant(124, 'Portugal', 'n2QvK9-cR5_xEo7!'),
]
