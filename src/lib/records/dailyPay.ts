/** Where a user gets earned wages at once, and the token that the provider knows them by. */
export interface DailyPayLink {
  token: string
  url: string
}
