import type { RouteRow } from '#/components/RouteTable.tsx'
import { PageLayout } from '#/components/page/PageLayout.tsx'

function Bare() {
  return (
    <PageLayout
      footer
      header={{
        headerId: 'bare',
        screenName: 'notifications',
        headerBackground: 'primary',
        backBtn: true,
        notificationIcon: true,
        favoriteIcon: true,
        back: 'history.goBack',
      }}
    >
      <p>Hello</p>
    </PageLayout>
  )
}

export const rows: RouteRow[] = [{ path: '', screen: Bare }]
