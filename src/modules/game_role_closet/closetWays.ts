import { onDemand } from '@/common/subloading/onDemand'

const withCloset = onDemand(() => import('./panel_roleCloset/GameRoleClosetControl'))
const withShop = onDemand(() => import('./panel_farmShop/GameFarmShopControl'))
const withVip = onDemand(() => import('./panel_roundsVipBuy/RoleRoundsVipBuyControl'))
export const withLevelUp = onDemand(() => import('./panel_equipment_upgrade/RoleEquipmentUpGradeControl'))

export const openCloset = (): void =>
  withCloset(({ GameRoleClosetControl }) => GameRoleClosetControl.getInstance().scene.showScene())

export const openClosetShop = (): void =>
  withShop(({ GameFarmShopControl }) => GameFarmShopControl.getInstance().scene.showScene())

/** For the patrol, which owns the product and knows whether it is bought. */
export const openRoundsVip = (isBought: boolean): void =>
  withVip(({ RoleRoundsVipBuyControl }) => RoleRoundsVipBuyControl.getInstance().open(isBought))
