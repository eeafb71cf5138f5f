import { fromTables } from '@/staticdata/fromTables'
import {
  CSVRuneStoneTypeTableData,
  ItemGemCompositeTableData,
  ItemGemTableData,
  ItemLegendGemFragmentDecomposeTableData,
  ItemLegendGemLevelTableData,
  ItemLegendGemStarTableData,
  ItemLegendGemTableData,
} from '@/staticdata/gems'
import { BattleArrayGemTableData, PVECondAttrTableData } from '@/staticdata/towers'
import { greatest, groupsOf, listBy, rowBy, rowsOf } from './shapes'

const legendGems = rowsOf(ItemLegendGemTableData)
const levels = groupsOf(ItemLegendGemLevelTableData, 'gemId')
const stars = groupsOf(ItemLegendGemStarTableData, 'gemId')
const highestLevels = fromTables(() => highest(levels(), 'level'))
const highestStars = fromTables(() => highest(stars(), 'star'))

type Highest = Readonly<Record<string, number>>

const highest = <Field extends string>(
  groups: Readonly<Record<string, readonly Readonly<Record<Field, number>>[]>>,
  field: Field,
): Highest => Object.fromEntries(Object.entries(groups).map(([id, rows]) => [id, greatest(rows, field)]))

export class ItemLegendGemTableDataUtils {
  static readonly getGemDataByLevel = rowBy(ItemLegendGemLevelTableData, 'gemId', 'level')
  static readonly getGemDataByStar = rowBy(ItemLegendGemStarTableData, 'gemId', 'star')
  static readonly getFragmentConfig = rowBy(ItemLegendGemFragmentDecomposeTableData, 'quality')

  static get allGem(): readonly ItemLegendGemTableData[] {
    return legendGems()
  }

  /** From gem id to its highest level. */
  static get maxLevelObj(): Highest {
    return highestLevels()
  }

  /** From gem id to its highest star. */
  static get maxStarObj(): Highest {
    return highestStars()
  }

  static getFightValueByLevel(gemId: number, level: number): number {
    return ItemLegendGemTableDataUtils.getGemDataByLevel(gemId, level)?.fightValueAll ?? 0
  }
}

const SCHOOLS = 1
const slots = rowsOf(BattleArrayGemTableData)
const runeStones = rowsOf(ItemGemTableData)
const condition = rowBy(PVECondAttrTableData, 'id')

export class RuneStoneTableDataUtils {
  static readonly getSlotMapByPartType = listBy(BattleArrayGemTableData, 'slotType')
  static readonly getRuneStoneByWordType = listBy(ItemGemTableData, 'wordType')
  /** 0 the parts that a stone fits, 1 schools, 2 battle arrays to copy from, 3 words. */
  static readonly getRuneStoneType = listBy(CSVRuneStoneTypeTableData, 'type')
  static readonly getRuneStoneData = rowBy(CSVRuneStoneTypeTableData, 'type', 'typeId')
  static readonly getRuneStoneTypeByPart = RuneStoneTableDataUtils.getRuneStoneData
  static readonly getCompoundTab = rowBy(ItemGemCompositeTableData, 'slotType', 'quality')

  /** Every slot of a battle array. */
  static get indexArray(): readonly BattleArrayGemTableData[] {
    return slots()
  }

  /** A new list of the stones for a part, or for all with 0. */
  static getRuneStoneByPart(part = 0): ItemGemTableData[] {
    return runeStones().filter(row => !part || row.slotType === part)
  }

  /** The school that a stone belongs to. */
  static getRuneStoneDataBySuitType(suitType: number): CSVRuneStoneTypeTableData | undefined {
    return RuneStoneTableDataUtils.getRuneStoneType(SCHOOLS).find(row => row.suitType.includes(suitType))
  }

  /** Schools and how many stones of each are wanted, in turn. */
  static getCondTabCondition(id: number): readonly number[] {
    return condition(id)?.condition ?? []
  }
}
