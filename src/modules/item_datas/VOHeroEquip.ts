import type { PTCL_T_Role_ItemData } from '@/modules/protocol/role'
import { ItemEquipForgeTableDataUtils, ItemEquipTableDataUtils } from '@/modules/utils/equipment'
import type {
  ItemEquipLevelTableData,
  ItemEquipSuitTableData,
  ItemEquipTableData,
} from '@/staticdata/equipment'
import type { ItemTableData } from '@/staticdata/items'
import { VOItemBase } from './VOItemBase'
import { VOItemControl } from './VOItemControl'
import { VOItemHero } from './VOItemHero'

/** A piece that heroes wear. */
export class VOHeroEquip extends VOItemBase {
  declare baseData: ItemTableData
  equipTabData: ItemEquipTableData | undefined
  levelData: ItemEquipLevelTableData | undefined
  m_suitTab: ItemEquipSuitTableData | undefined
  /** The experience that its level has taken. */
  m_exp = 0
  m_isForge = false
  /** How far levels go at its star, and at all. */
  m_forgeMaxLv = 0
  m_strongMaxLevel = 0
  m_sortWeight = 0
  /** What its cell leaves out. */
  hideLv = true
  hideStar = true

  get starLevel(): number {
    return this.serverData.star
  }

  /** Who wears it. */
  get bundleHero(): VOItemHero | undefined {
    const { owner } = this.serverData
    const hero = owner.isZero() ? undefined : VOItemControl.getInstance().getItemByUUID(owner)
    return hero instanceof VOItemHero ? hero : undefined
  }

  override updateItemId(id: number): void {
    super.updateItemId(id)
    this.equipTabData = ItemEquipTableDataUtils.getItemHeroEquipTableData(id)
  }

  override updateServerData(record: PTCL_T_Role_ItemData): void {
    super.updateServerData(record)
    const { itemID, itemLevel, itemStar } = record
    this.levelData = ItemEquipTableDataUtils.getItemHeroEquipLevelTableData(itemID, itemLevel)
    this.m_exp = ItemEquipTableDataUtils.getEquipLevelTotalExpSum(itemID, itemLevel)
    this.m_isForge = ItemEquipForgeTableDataUtils.equipIDIsForgeStar(itemID)
    this.m_forgeMaxLv = ItemEquipForgeTableDataUtils.getItemEquipForgeMaxLevel(itemID, itemStar)
    this.m_suitTab = ItemEquipForgeTableDataUtils.getEquipSuitWearHeroByEquipID(itemID)
    this.m_strongMaxLevel = ItemEquipTableDataUtils.getItemHeroEquipMaxLevelTableData(itemID)
  }

  /** Heaviest first: worn pieces stand above free ones. */
  updateSortEquipWeight(): void {
    const { owner, star, level } = this.serverData
    const group = this.equipTabData?.heroGroup[0] ?? 0
    this.m_sortWeight =
      10_000 * (owner.isZero() ? 1 : 10) + 1000 * this.baseData.quality + 100 * star + level + group
  }
}
