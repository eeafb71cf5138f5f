import type { PTCL_T_Role_ItemData } from '@/modules/protocol/role'
import { RuneStoneTableDataUtils } from '@/modules/utils/gems'
import { type ItemGemCompositeTableData, ItemGemTableData } from '@/staticdata/gems'
import type { ItemTableData } from '@/staticdata/items'
import { HashMap } from '@/utils/HashMap'
import { LogUtils } from '@/utils/LogUtils'
import { VOItemBase } from './VOItemBase'

/** The group of the rune-stone types that lists the parts. */
const PARTS = 0

/** A rune stone. */
export class VOItemRune extends VOItemBase {
  declare baseData: ItemTableData
  runeData: ItemGemTableData | undefined
  runeCompTab: ItemGemCompositeTableData | undefined
  /** How many stones of each type have to be inlaid beside it; `condCount` is their sum. */
  condMap = new HashMap<number, { readonly type: number; readonly value: number }>()
  condCount = 0
  /** 0 free, 1 inlaid on the array that is shown, more on others. The rune pages set it, and the list. */
  inBattleArray = 0
  batteArray: number[] = []
  m_sortWeight = 0

  override updateItemId(id: number): void {
    super.updateItemId(id)
    this.runeData = ItemGemTableData.getData(id)
  }

  override updateServerData(record: PTCL_T_Role_ItemData): void {
    super.updateServerData(record)
    this.runeCompTab =
      this.runeData && RuneStoneTableDataUtils.getCompoundTab(this.runeData.slotType, this.baseData.quality)
    this.updateCond()
  }

  updateCond(): void {
    this.condCount = 0
    this.condMap = new HashMap()
    const id = this.runeData?.pvpCondAttrID[0]
    const pairs = id === undefined ? [] : RuneStoneTableDataUtils.getCondTabCondition(id)
    if (pairs.length % 2) return void LogUtils.log('检查配置表，为奇数 有问题')
    for (let at = 0; at < pairs.length; at += 2) {
      const [type, value] = [pairs[at], pairs[at + 1]]
      this.condMap.putObj(type, { type, value })
      this.condCount += value
    }
  }

  updateSortRuneWeight(): void {
    const { inBattleArray, runeData } = this
    const inlaid = inBattleArray === 1 ? 10_000_000 : 100_000 * inBattleArray
    const part = runeData && RuneStoneTableDataUtils.getRuneStoneTypeByPart(PARTS, runeData.slotType)
    this.m_sortWeight =
      inlaid + 10_000 * this.baseData.quality + 1000 * (part?.partSort ?? 0) + (runeData?.rare ? 100 : 1)
  }

  override resetToPool(): void {
    this.batteArray.length = 0
    this.inBattleArray = 0
    super.resetToPool()
  }
}
