import { randomString } from '#/lib/random.ts'

/** A photo has no name of its own; two of the same name would replace each other. */
export const photoName = (name?: string) => `${name || `takenImage_${randomString()}`}.jpg`
