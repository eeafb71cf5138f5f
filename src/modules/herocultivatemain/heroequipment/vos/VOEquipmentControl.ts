/*
 * Joins the static relic tables with what the player's heroes hold and answers from that for the
 * panels, the red points and the hero attributes. Nothing is cached: each question builds its
 * records again through recordOf, which reads levels from the hero's server data and gives each
 * relic a state. That state is what currentRelic and canGrow later go by, so the order of its
 * checks matters to the other files too.
 */
import { hint } from '@/modules/hint/hint'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { MeControl } from '@/modules/me_data/MeControl'
import { ItemHeroAttrLevelUpLevelTableDataUtils as Levels } from '@/modules/utils/items'
import { holds } from '@/modules/utils/owned'
import { setting } from '@/modules/utils/setting'
import { all } from '@/modules/utils/shapes'
import {
  ItemHeroAttrLevelUpExchangeTableData,
  ItemHeroAttrLevelUpInfoTableData,
  type ItemHeroAttrLevelUpLevelTableData,
} from '@/staticdata/equipment'
import { single } from '@/utils/single'
import type { HeroAttribute } from '../../growth'
import { CHAOS_STONE } from '../../itemheroequip/equipRules'
import { heldHero } from '../../vos/heroLists'
import { canGrow, currentRelic, RelicState, type VOEquipmentData } from './VOEquipmentData'

/**
 * Undefined for a missing hero and for one without relic data, which callers treat as level 0.
 */
const groupOf = (hero: VOItemHero | undefined) =>
  hero?.serverData.itemInfoData.itemHeroAttrLevelUpData.values[0]?.itemHeroAttrLevelUp.values[0]

const openingScore = (): number => setting('itemhero_attrlevelup_score')

/** Relics, the attribute equipment of heroes. Records follow from the bag whenever they are asked for. */
export class VOEquipmentControl {
  static readonly getInstance = single(() => new VOEquipmentControl())

  /** Of all heroes that have relics, held or not. */
  getInlizeHeroWithEquipmentData(): VOEquipmentData[] {
    return all(ItemHeroAttrLevelUpInfoTableData).map(row => this.recordOf(row))
  }

  getHeroItemEquipmentDataByID(heroId: number): VOEquipmentData | undefined {
    const row = ItemHeroAttrLevelUpInfoTableData.getData(heroId)
    return row && this.recordOf(row)
  }

  getHeroAttrLevelUpInfoByItemID(relicId: number): ItemHeroAttrLevelUpInfoTableData | undefined {
    return all(ItemHeroAttrLevelUpInfoTableData).find(({ itemid }) => itemid.includes(relicId))
  }

  /** How many of the player's heroes have at least so many tens of levels. */
  getEquipmentCountByStar(stars: number): number {
    const heroes = VOItemControl.getInstance().getHerosArmedGeneral()
    // Divides by ten and rounds down, so a total of 27 counts for 2 but not for 3.
    return heroes.filter(hero => groupOf(hero) && Math.floor(hero.m_equipmentTotalLev / 10) >= stars).length
  }

  /**
   * Takes the row of the current relic alone and adds nothing up over the relics. A hero without
   * relic data gets an empty list, though the table has a row for level 0.
   */
  getAttributes(hero: VOItemHero): readonly HeroAttribute[] {
    const record = groupOf(hero) && this.getHeroItemEquipmentDataByID(hero.id)
    return record ? currentRelic(record).m_attrLevelUpLevTab.attr : []
  }

  getEquipmentBtnIsOpen(): boolean {
    return MeControl.getInstance().voRole.maxScore >= openingScore()
  }

  /** The same, and if not the player is told why. */
  mayOpen(): boolean {
    if (!this.getEquipmentBtnIsOpen()) hint('txt_open_equipment_score', openingScore())
    return this.getEquipmentBtnIsOpen()
  }

  /** False for what relics grow with, as long as they are closed. */
  hasUseFor(itemID: number): boolean {
    const isForRelics = itemID === CHAOS_STONE || !!ItemHeroAttrLevelUpExchangeTableData.getData(itemID)
    return !isForRelics || this.getEquipmentBtnIsOpen()
  }

  /** Whether a relic can be levelled: one of this hero, or of any. */
  getEquipmentRedPoint(heroId?: number): boolean {
    // Leaving out the id, or passing 0, means any hero.
    const isReady = (record: VOEquipmentData) => (!heroId || record.m_heroID === heroId) && canGrow(record)
    return this.getEquipmentBtnIsOpen() && this.getInlizeHeroWithEquipmentData().some(isReady)
  }

  /**
   * Combines a table row with the hero in hand, if there is one. For a missing hero the levels are
   * all 0 and the state is noHero, yet the record is otherwise complete, so lists can show it.
   */
  private recordOf(info: ItemHeroAttrLevelUpInfoTableData): VOEquipmentData {
    const hero = heldHero(info.id)
    const group = groupOf(hero)
    const levelOf = (id: number) => group?.itemHeroAttrLevelUpInfo.getObj(id)?.level ?? 0
    const relicOf = (id: number) => {
      // Relies on the table having a row for the level in question, including level 0 of an
      // unopened relic.
      const row = Levels.getHeroItemLevelTableByGroupID(id, info.id, levelOf(id))!
      return {
        m_equipID: id,
        m_smallLevel: levelOf(id),
        m_maxLevel: Levels.getHeroItemMaxLevel(id),
        m_equipmentState: hero ? getStateByCostItemNum(hero, row, levelOf) : RelicState.noHero,
        m_attrLevelUpLevTab: row,
      }
    }
    return {
      m_heroID: info.id,
      m_heroData: hero,
      m_totalLevel: group?.level ?? 0,
      m_openEquipmentNum: group?.itemHeroAttrLevelUpInfo.size ?? 0,
      m_equipmentItemData: info.itemid.map(relicOf),
      m_heroAttrInfoTab: info,
    }
  }
}

/** The hero's level counts only in rows that ask for another relic too. */
function getStateByCostItemNum(
  hero: VOItemHero,
  { UpgradeDemand: [ofHero, ofRelic], cost: [cost] }: ItemHeroAttrLevelUpLevelTableData,
  levelOf: (relicId: number) => number,
): number {
  // A row that asks for no hero level and has no cost marks the end of the relic, so this check
  // comes first.
  if (!ofHero && !cost) return RelicState.complete
  // The earlier relic is named before the hero's level: with 10 asked for and 9 reached the state
  // is locked, even if the hero is too low as well.
  if (ofRelic && levelOf(ofRelic.itemID) < ofRelic.itemLevel) return RelicState.locked
  if (ofRelic && hero.serverData.level < ofHero.itemLevel) return RelicState.heroTooLow
  // A row with demands but no cost gives lacking, never ready.
  return cost && holds(cost) ? RelicState.ready : RelicState.lacking
}
