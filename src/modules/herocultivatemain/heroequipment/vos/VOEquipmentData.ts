import { word } from '@/globals/word'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import type {
  ItemHeroAttrLevelUpInfoTableData,
  ItemHeroAttrLevelUpLevelTableData,
} from '@/staticdata/equipment'

export const RelicState = {
  noHero: 0,
  /** The relic before it comes first. */
  locked: 1,
  heroTooLow: 2,
  lacking: 4,
  ready: 5,
  complete: 6,
} as const

/** One relic of a hero. */
export interface VOEquipmentItemData {
  readonly m_equipID: number
  /** Its own level. */
  readonly m_smallLevel: number
  readonly m_maxLevel: number
  readonly m_equipmentState: number
  readonly m_attrLevelUpLevTab: ItemHeroAttrLevelUpLevelTableData
}

/** The relics of one hero, as they were when they were asked for. */
export interface VOEquipmentData {
  readonly m_heroID: number
  /** Nothing while the player lacks the hero. */
  readonly m_heroData: VOItemHero | undefined
  readonly m_totalLevel: number
  readonly m_openEquipmentNum: number
  readonly m_equipmentItemData: readonly VOEquipmentItemData[]
  readonly m_heroAttrInfoTab: ItemHeroAttrLevelUpInfoTableData
}

/** The one under work: the last that was opened, or the next if that is complete. */
export function currentRelic(record: VOEquipmentData): VOEquipmentItemData {
  const { m_equipmentItemData: relics, m_openEquipmentNum: opened } = record
  const last = relics[Math.max(0, opened - 1)]
  return (last.m_equipmentState === RelicState.complete && relics[opened]) || last
}

/** What the red point of relics calls for. */
export const canGrow = (record: VOEquipmentData): boolean =>
  currentRelic(record).m_equipmentState === RelicState.ready

/** What a relic waits for, however many shards there are; "" if for nothing. */
export function waitsFor({ m_equipmentState: state, m_attrLevelUpLevTab: row }: VOEquipmentItemData): string {
  if (state === RelicState.noHero) return word('hero_page_missing')
  return state === RelicState.heroTooLow ? word('relic_needs_hero', row.UpgradeDemand[0].itemLevel) : ''
}
