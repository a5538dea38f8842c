/*
 * Collects the modules of this folder and its subfolders, tests excluded, into the tax screens.
 */
import { screensOf } from '#/onboarding/kit/screens.tsx'

export default screensOf(import.meta.glob(['./**/*.{ts,tsx}', '!./**/*.test.*'], { eager: true }))
