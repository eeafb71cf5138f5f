import { onDemand } from '@/common/subloading/onDemand'

const withPage = onDemand(() => import('./UnionMainControl'))
const withInfo = onDemand(() => import('./check_union/UnionInfoControl'))
const withDonation = onDemand(() => import('./union_detailed/UnionDonationControl'))

export const openGuildPage = (): void =>
  withPage(({ UnionMainControl }) => UnionMainControl.getInstance().scene.showScene())

/** Of the guild that was looked up last. To show any guild, request its data with `Purpose.show`. */
export const openFoundGuild = (): void =>
  withInfo(({ UnionInfoControl }) => UnionInfoControl.getInstance().scene.showScene())

export const openDonation = (): void =>
  withDonation(({ UnionDonationControl }) => UnionDonationControl.getInstance().scene.showScene())
