/** A record of one user. */
export type Owned<T> = T & { id: string; userId: string }
