/*
 * Checks which chat configuration is chosen for a language, with replies cut down to the fields
 * that the choice reads.
 */
import { expect, test } from 'vitest'
import type { ChatConfigResponse } from '#/lib/records/chat.ts'
import { findConfigurationByLanguage } from './service.ts'

/**
 * The button's id repeats the locale, so the result tells which entry was chosen.
 */
const replyOf = (...apps: [locale: string, isDefault?: boolean][]) =>
  ({
    config: {
      apps: apps.map(([locale, defaultLanguage]) => ({ locale, defaultLanguage, chatConfig: { buttonId: locale } })),
    },
  }) as ChatConfigResponse

// Locales must match entirely: `en` doesn't find `en-US`, and without a default nothing is found.
test.each([
  { language: 'en-US', apps: [['de-DE', true], ['en-US']], found: 'en-US' },
  { language: 'fr-CA', apps: [['de-DE', true], ['en-US']], found: 'de-DE' },
  { language: 'fr-CA', apps: [['de-DE', true], ['en-US', true], ['es-ES']], found: 'en-US' },
  { language: 'en', apps: [['en-US']], found: undefined },
] as { language: string; apps: [string, boolean?][]; found?: string }[])(
  'of $apps, $language chats by the settings of $found',
  ({ language, apps, found }) => {
    expect(findConfigurationByLanguage(replyOf(...apps), language)?.buttonId).toBe(found)
  },
)
