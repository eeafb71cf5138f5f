import type { PTCL_T_Role_ItemData } from '@/modules/protocol/role'
import { ItemCompanionTableDataUtils } from '@/modules/utils/items'
import { type ItemCompanionLevelUpTableData, ItemCompanionTableData } from '@/staticdata/fashion'
import type { ItemTableData } from '@/staticdata/items'
import { VODropItemControl } from './VODropItemControl'
import { VOItemBase } from './VOItemBase'
import { VOItemControl } from './VOItemControl'
import { VOItemFactory } from './VOItemFactory'

/** A partner, who explores and is carried into battles. */
export class VOItemPartner extends VOItemBase {
  declare baseData: ItemTableData
  partnerData: ItemCompanionTableData | undefined
  partnerLevelData: ItemCompanionLevelUpTableData | undefined
  /** Nothing stands in for a partner's material. */
  readonly itemPith = undefined

  /** The digits of quality and id. */
  get weight(): number {
    return Number(`${this.baseData.quality}${this.id}`)
  }

  /** The same with two digits of the level between them. */
  get weightByLv(): number {
    return Number(`${this.baseData.quality}${String(this.serverData.level).padStart(2, '0')}${this.id}`)
  }

  /** The material of the next level, while the player has too little of it. */
  get upgradeMaterial(): VOItemBase | undefined {
    const id = this.partnerData?.stuffId ?? 0
    const needed = this.partnerLevelData?.stuffNum ?? 0
    const isLacking = VOItemControl.getInstance().getCountByStaticId(id) < needed
    return isLacking ? VOItemFactory.createItemDataBy(id, false, needed) : undefined
  }

  get upgradeCost(): VOItemBase | undefined {
    const cost = this.partnerLevelData?.cost[0]
    return cost && VODropItemControl.getInstance().getVoItemByDropItem(cost)
  }

  get isMax(): boolean {
    return !this.partnerLevelData?.stuffNum
  }

  override updateItemId(id: number): void {
    super.updateItemId(id)
    this.partnerData = ItemCompanionTableData.getData(id)
  }

  override updateServerData(record: PTCL_T_Role_ItemData): void {
    super.updateServerData(record)
    this.partnerLevelData = ItemCompanionTableDataUtils.getComppanionLevelData(this.id, record.itemLevel)
  }
}
