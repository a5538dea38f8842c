type BuildSettings = Partial<Record<import('./lib/buildSettings.ts').BuildSetting, string>>

interface ImportMetaEnv extends BuildSettings {}
