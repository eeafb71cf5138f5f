import { panelOnDemand } from '@/common/subloading/onDemand'

export const openGuildPage = panelOnDemand(() => import('./UnionMainControl'), 'UnionMainControl')

/** Of the guild that was looked up last. To show any guild, request its data with `Purpose.show`. */
export const openFoundGuild = panelOnDemand(
  () => import('./check_union/UnionInfoControl'),
  'UnionInfoControl',
)

export const openDonation = panelOnDemand(
  () => import('./union_detailed/UnionDonationControl'),
  'UnionDonationControl',
)
