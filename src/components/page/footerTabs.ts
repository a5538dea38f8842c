import { AnalyticsAction } from '#/api/reports/analytics.ts'
import { IconKey } from '#/components/icons/iconKey.ts'

export interface FooterTab {
  id: string
  buttonType: string
  title: string
  iconName: IconKey
  /** The tab is active on exactly these paths; it leads to the first. */
  paths: [string, ...string[]]
  event: string
  /** The screen that it opens needs to know the way back. */
  passesBackPath?: boolean
}

/** The tabs in their order. A tenant names those that it shows. */
export const footerTabs: FooterTab[] = [
  {
    id: 'home',
    buttonType: 'button-home',
    title: 'footer.home',
    iconName: IconKey.HomeFooter,
    paths: ['/home'],
    event: AnalyticsAction.footerHome,
  },
  {
    id: 'jobs',
    buttonType: 'button-job',
    title: 'footer.jobs',
    iconName: IconKey.JobsFooter,
    paths: ['/job', '/job/assignments'],
    event: AnalyticsAction.footerJobs,
  },
  {
    id: 'jobsHalvexDirect',
    buttonType: 'button-job',
    title: 'footer.jobs',
    iconName: IconKey.JobsHalvexFooter,
    paths: ['/halvex-direct/my-shifts'],
    event: AnalyticsAction.footerJobs,
  },
  {
    id: 'chat',
    buttonType: 'button-chat',
    title: 'footer.chat',
    iconName: IconKey.ChatFooter,
    paths: ['/chat'],
    event: AnalyticsAction.footerChat,
    passesBackPath: true,
  },
]
