import { apiService } from '#/api/apiService.ts'
import { useLoad } from '#/components/hooks/useLoad.ts'
import { isGuest } from '#/store/roles.ts'
import { useSession } from '#/store/session.ts'
import { news } from '#/store/slices/news.ts'
import { storeUpdate } from '#/store/storeUpdate.ts'
import { store, useAppSelector } from '#/store/store.ts'

const intoStore = storeUpdate(news.actions, 'fetchNewsStatus', 'setNews')

/** The tenant's news, and its tips where they are wanted. Each visit asks for them until those of the wanted kind have come. */
export const useNews = (wantsTips: boolean) => {
  const [tenantId, userId] = useSession()
  const group = useAppSelector((state) => state.news.groupNewsData)
  const wanted = wantsTips ? group?.newsTips : group?.news
  useLoad(async () => {
    if (!tenantId || wanted?.length) return
    if (isGuest()) await apiService.fetchNewsAsGuest(tenantId, intoStore)
    else if (userId) await apiService.fetchNews(tenantId, userId, intoStore)
  }, `${tenantId} ${userId}`)
  return { name: group?.name, news: group?.news ?? [], tips: (wantsTips && group?.newsTips) || [] }
}

/** For a user whose role has changed: it may have other news. */
export const forgetNews = () => store.dispatch(news.actions.reset())
