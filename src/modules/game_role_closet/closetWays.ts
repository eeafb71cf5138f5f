import { onDemand } from '@/common/subloading/onDemand'

export const withCloset = onDemand(() => import('./panel_roleCloset/GameRoleClosetControl'))
const withShop = onDemand(() => import('./panel_farmShop/GameFarmShopControl'))
const withPreview = onDemand(() => import('./panel_preview/RoleClosetPreviewControl'))
const withRank = onDemand(() => import('./panel_rank/RoleClosetRankControl'))

export const openCloset = (): void =>
  withCloset(({ GameRoleClosetControl }) => GameRoleClosetControl.getInstance().scene.showScene())

export const openClosetShop = (): void =>
  withShop(({ GameFarmShopControl }) => GameFarmShopControl.getInstance().scene.showScene())

export const openLooks = (): void =>
  withPreview(({ RoleClosetPreviewControl }) => RoleClosetPreviewControl.getInstance().scene.showScene())

export const openCharmRank = (): void =>
  withRank(({ RoleClosetRankControl }) => RoleClosetRankControl.getInstance().scene.showScene())
