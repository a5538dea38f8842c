import type { EntrySelection, FeatureConfig } from '#/lib/records/featureConfig.ts'
import { useAppSelector } from '#/store/store.ts'

export const findFeatureConfig = (name: string, configs: FeatureConfig[]) =>
  configs.find(({ feature }) => feature === name)

export const isIncluded = (config: EntrySelection | undefined, name: string) =>
  config?.included?.includes(name) ?? false

export const isNotExcluded = (config: EntrySelection | undefined, name: string) => !config?.excluded?.includes(name)

const empty = Object.freeze({})

/** The settings of an enabled feature; a missing or disabled one reads as an empty record. */
export const useFeatureConfig = <Config extends object>(name: string): Partial<Config> =>
  useAppSelector((state) => findFeatureConfig(name, state.featureConfiguration.featureConfigs)?.config ?? empty)
