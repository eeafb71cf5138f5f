import {
  ItemEquipForgeStarTableData,
  ItemEquipLevelTableData,
  ItemEquipSuitTableData,
  ItemEquipTableData,
} from '@/staticdata/equipment'
import { sumOf } from '@/utils/sumOf'
import { greatest, listBy, rowBy, rowsOf } from './shapes'

const pieces = rowsOf(ItemEquipTableData)
const levelsOf = listBy(ItemEquipLevelTableData, 'equipID')

/** A piece with its level and star. */
interface Piece {
  readonly baseData: { readonly id: number }
  readonly serverData: { readonly star: number }
}

/** Pieces that heroes wear. */
export class ItemEquipTableDataUtils {
  static readonly getItemHeroEquipTableData = (id: number) => ItemEquipTableData.getData(id)
  static readonly getItemHeroEquipLevelTableData = rowBy(ItemEquipLevelTableData, 'equipID', 'equipLevel')

  /** The pieces that heroes of a job wear at a position. */
  static getItemEquipTabBothIDAndGroupID(position: number, job: number): ItemEquipTableData[] {
    return pieces().filter(row => row.pos === position && row.heroGroup.includes(job))
  }

  static getItemHeroEquipMaxLevelTableData(id: number): number {
    return greatest(levelsOf(id), 'equipLevel')
  }

  /** The highest level that the piece reaches with its stars. */
  static getItemEquipHasStarMaxLevel({ baseData: { id }, serverData: { star } }: Piece): number {
    return ItemEquipForgeTableDataUtils.equipIDIsForgeStar(id)
      ? ItemEquipForgeTableDataUtils.getItemEquipForgeMaxLevel(id, star)
      : ItemEquipTableDataUtils.getItemHeroEquipMaxLevelTableData(id)
  }

  /** The experience from one level to another; each row has what its level takes to the next. */
  static getItemHeroMaxLvExpByCurLevel(id: number, from: number, to: number): number {
    const passed = levelsOf(id).filter(({ equipLevel }) => equipLevel >= from && equipLevel < to)
    return sumOf(passed, row => row.exp)
  }

  /** The same, with the experience that is there towards the next level. */
  static getItemStepExpNum(id: number, from: number, to: number, exp: number): number {
    return ItemEquipTableDataUtils.getItemHeroMaxLvExpByCurLevel(id, from, to) + exp
  }

  /** What it took to reach a level. */
  static getEquipLevelTotalExpSum(id: number, level: number): number {
    return ItemEquipTableDataUtils.getItemHeroMaxLvExpByCurLevel(id, 0, level)
  }
}

const suits = rowsOf(ItemEquipSuitTableData)
const starsOf = listBy(ItemEquipForgeStarTableData, 'equipId')

/** Pieces gain stars by taking in others of their kind. */
export class ItemEquipForgeTableDataUtils {
  /** The row of a star has what it costs to reach it, and how far levels go with it. */
  static readonly getItemEquipForgeEquipTab = rowBy(ItemEquipForgeStarTableData, 'equipId', 'star')

  /** Every star of the piece, rising from 0. */
  static getItemEquiForgeStarListByEquipID(id: number): ItemEquipForgeStarTableData[] {
    return starsOf(id).toSorted((a, b) => a.star - b.star)
  }

  /** The stars that a piece has reached. */
  static getItemEquiForgeStarListTab({ baseData, serverData }: Piece): ItemEquipForgeStarTableData[] {
    const rows = ItemEquipForgeTableDataUtils.getItemEquiForgeStarListByEquipID(baseData.id)
    return rows.filter(({ star }) => star > 0 && star <= serverData.star)
  }

  static getItemEquipForgeMaxStarLevel(id: number): number {
    return greatest(starsOf(id), 'star')
  }

  static equipIDIsForgeStar(id: number): boolean {
    return ItemEquipForgeTableDataUtils.getItemEquipForgeMaxStarLevel(id) > 0
  }

  static getItemEquipForgeMaxLevel(id: number, star: number): number {
    return ItemEquipForgeTableDataUtils.getItemEquipForgeEquipTab(id, star)?.levelUpTo ?? 0
  }

  /** How many pieces of its kind it took to reach a star. */
  static getItemEquipForgeStarSumLevel(id: number, star: number): number {
    const reached = starsOf(id).filter(row => row.star > 0 && row.star <= star)
    return sumOf(reached, row => row.equipCost[0]?.dropNum ?? 0)
  }

  /** The suit that a piece belongs to. */
  static getEquipSuitWearHeroByEquipID(id: number): ItemEquipSuitTableData | undefined {
    return suits().find(row => row.equipVec.includes(id))
  }
}
