/** A slide; every text is a key of the "splash-news" namespace. */
export interface NewsItem {
  imageUrl?: string
  title?: string
  description?: string
  hasBackground?: boolean
  button?: { primary?: string; secondary?: string }
}

export interface NewsGroup {
  name: string
  news: NewsItem[]
  newsTips: NewsItem[]
}
