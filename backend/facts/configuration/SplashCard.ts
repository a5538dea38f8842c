import type { ConfigurationEntry } from './entry.ts'

export const splashCard: ConfigurationEntry = {
  feature: 'SplashCard',
  config: {
    isEnabled: true,
    splashCard: {
      imageUrl: 'welcome.imageUrl',
      title: 'welcome.title',
      description: 'welcome.description',
      hasBackground: true,
      button: { secondary: 'welcome.start' },
    },
  },
  // Shown in one edition only, so that the others start without it.
  tenants: { 100: { isEnabled: false } },
}
