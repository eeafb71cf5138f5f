import { onDemand } from '@/common/subloading/onDemand'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import type { EquipUpgradeSuccessControl } from '../EquipUpgradeSuccessControl'

const withInfo = onDemand(() => import('./HeroEquipInfoControl'))
const withSuccessView = onDemand(() => import('../EquipUpgradeSuccessControl'))

export const openEquipInfo = (piece: RealItem): void =>
  withInfo(({ HeroEquipInfoControl }) => HeroEquipInfoControl.getInstance().openItemHeroEquipInfoPage(piece))

export const withSuccess = (use: (view: EquipUpgradeSuccessControl) => void): void =>
  withSuccessView(loaded => use(loaded.EquipUpgradeSuccessControl.getInstance()))
