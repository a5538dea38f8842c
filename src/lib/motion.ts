/** The user has asked the phone to keep still what can stand still. */
export const wantsLessMotion = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches
