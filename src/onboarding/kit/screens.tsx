import type { ComponentType } from 'react'
import { NotReadyStep } from '#/onboarding/kit/NotReadyStep.tsx'
import type { OnboardingProps } from '#/onboarding/kit/onboardingProps.ts'

/** Makes a folder of steps one bundle: it shows the screen that a file of the folder exports by the name asked for. */
export const screensOf = (files: Record<string, unknown>) => {
  const screens = Object.assign({}, ...Object.values(files)) as Partial<Record<string, ComponentType<OnboardingProps>>>
  return function NamedScreen({ name, ...flow }: OnboardingProps & { name: string }) {
    const Screen = screens[name] ?? NotReadyStep
    return <Screen {...flow} />
  }
}
