import type { PTCL_T_Role_ItemData } from '@/modules/protocol/role'
import { HeroSkinGroupTableDataUtils } from '@/modules/utils/HeroSkinGroupTableDataUtils'
import type { ItemTableData } from '@/staticdata/items'
import type { ItemHeroSkinGroupTableData, ItemHeroSkinTableData } from '@/staticdata/looks'
import { VOItemBase } from './VOItemBase'

/** A hero's skin. Its item id is its skin id. */
export class VOHeroSkin extends VOItemBase {
  declare baseData: ItemTableData
  heroSkinTab: ItemHeroSkinTableData | undefined
  heroSkinGroup: ItemHeroSkinGroupTableData | undefined
  heroID = 0
  /** These two are for the skin pages to set. */
  isWear = false
  skinType = 0

  get itemTab(): ItemTableData {
    return this.baseData
  }

  get isTimeSkin(): 0 | 1 {
    return this.baseData.expiryTime ? 1 : 0
  }

  override updateItemId(id: number): void {
    super.updateItemId(id)
    this.heroSkinTab = HeroSkinGroupTableDataUtils.getItemHeroSkinTabBySkinID(id)
    this.heroID = this.heroSkinTab?.heroID ?? 0
  }

  override updateServerData(record: PTCL_T_Role_ItemData): void {
    super.updateServerData(record)
    const skin = this.heroSkinTab
    this.heroSkinGroup =
      skin && HeroSkinGroupTableDataUtils.getHeroSkinGroupTableData(skin.heroID, skin.heroSkinGroupID)
  }
}
