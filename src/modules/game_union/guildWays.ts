import { onDemand, panelOnDemand } from '@/common/subloading/onDemand'

export const withGuildPage = onDemand(() => import('./UnionMainControl'))
export const openGuildPage = (): void =>
  withGuildPage(({ UnionMainControl }) => UnionMainControl.getInstance().scene.showScene())

/** Of the guild that was looked up last. To show any guild, request its data with `Purpose.show`. */
export const openFoundGuild = panelOnDemand(
  () => import('./check_union/UnionInfoControl'),
  'UnionInfoControl',
)

export const openDonation = panelOnDemand(
  () => import('./union_detailed/UnionDonationControl'),
  'UnionDonationControl',
)
