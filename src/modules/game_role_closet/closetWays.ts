import { onDemand, panelOnDemand } from '@/common/subloading/onDemand'

export const withCloset = onDemand(() => import('./panel_roleCloset/GameRoleClosetControl'))

export const openCloset = (): void =>
  withCloset(({ GameRoleClosetControl }) => GameRoleClosetControl.getInstance().scene.showScene())

export const openClosetShop = panelOnDemand(
  () => import('./panel_farmShop/GameFarmShopControl'),
  'GameFarmShopControl',
)

export const openLooks = panelOnDemand(
  () => import('./panel_preview/RoleClosetPreviewControl'),
  'RoleClosetPreviewControl',
)

export const openCharmRank = panelOnDemand(
  () => import('./panel_rank/RoleClosetRankControl'),
  'RoleClosetRankControl',
)
