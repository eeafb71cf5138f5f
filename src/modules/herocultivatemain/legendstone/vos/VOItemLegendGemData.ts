import type { Drop } from '@/modules/item_datas/itemKinds'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { ItemLegendGemTableDataUtils as gems } from '@/modules/utils/gems'
import { holds } from '@/modules/utils/owned'
import { ItemLegendGemTableData } from '@/staticdata/gems'
import { SpecialRightsValueTableData } from '@/staticdata/shop'

const isPayable = (cost: Drop | undefined): boolean => !!cost && holds(cost)

/** A legend gem with its rows, as they follow from its level and stars. */
export class VOItemLegendGemData {
  constructor(readonly m_item: RealItem) {}

  get m_tabledata() {
    return ItemLegendGemTableData.getData(this.m_item.id)
  }

  get m_leveldata() {
    return gems.getGemDataByLevel(this.m_item.id, this.m_item.serverData.level)
  }

  get m_starData() {
    return gems.getGemDataByStar(this.m_item.id, this.m_item.serverData.star)
  }

  /** The prize that it adds to. */
  get right(): SpecialRightsValueTableData | undefined {
    return SpecialRightsValueTableData.getData(this.m_starData?.rightValIds[0] ?? 0)
  }

  /** It lies in the player's bag. */
  get isHeld(): boolean {
    return VOItemControl.getInstance().getItemByStaticId(this.m_item.id) === this.m_item
  }

  /** Nothing at the highest level. */
  get levelCost(): Drop | undefined {
    const { id, serverData } = this.m_item
    return serverData.level < (gems.maxLevelObj[id] ?? 1) ? this.m_leveldata?.cost[0] : undefined
  }

  /** Nothing at the highest star. */
  get starCost(): Drop | undefined {
    const { id, serverData } = this.m_item
    return serverData.star < (gems.maxStarObj[id] ?? 1) ? this.m_starData?.cost[0] : undefined
  }

  get composeCost(): Drop {
    return {
      dropType: 1,
      dropID: this.m_tabledata?.fragmentId ?? 0,
      dropNum: this.m_tabledata?.composeNeed ?? 1,
    }
  }

  get islevelup(): boolean {
    return this.isHeld && isPayable(this.levelCost)
  }

  get isstar(): boolean {
    return this.isHeld && isPayable(this.starCost)
  }

  get m_compound(): boolean {
    return !this.isHeld && isPayable(this.composeCost)
  }

  get baseFightValue(): number {
    return (this.m_leveldata?.fightValueAll ?? 0) + (this.m_starData?.fightValueAll ?? 0)
  }

  /** For each star that is shown, whether it is awakened. */
  get stars(): boolean[] {
    const length = Math.min(this.m_item.serverData.star, this.m_tabledata?.awakeLevel ?? 0)
    return Array.from({ length }, (_, at) => at < (this.m_starData?.awaken ?? 0))
  }
}
