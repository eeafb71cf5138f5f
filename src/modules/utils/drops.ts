import { serverSeconds } from '@/common/time/serverClock'
import type { StructDropShow } from '@/staticdata/cells'
import {
  DropTableData,
  FlyItemXmlTableData,
  ItemBoxSeasonTableData,
  ItemBoxTableData,
} from '@/staticdata/items'
import { ThemeBoxLevelTableData } from '@/staticdata/shop'
import { type GameItem, type GameReward, game } from './game'
import { holds } from './owned'
import { firstWith, lastOf, lastReached, reachedInTurn, rowBy, rowsBy } from './shapes'

const BY_SCORE = 1
/** An item that is never shown among rewards. */
export const HIDDEN_ITEM = 28

const drop = rowBy(DropTableData, 'id')

/** What rewards show for a drop row. */
export const shownDrops = (id: number) => DropTableData.getData(id)?.showDropItemList ?? []

/** What a drop shows before it is opened. */
export class DropTableDataUtils {
  /** The shown number; some grow with the player's score. */
  static getDropNumByID(id: number): string {
    const row = drop(id)
    if (!row?.addition) return row?.showNum ?? ''
    if (row.addition !== BY_SCORE) return ''
    const more = Math.floor((game.score() * row.additionValue1) / 10000)
    return String(row.showBaseNum + Math.min(more, row.additionMax))
  }

  /** What is shown for the drop, unless it shows no number, and for those of its group. */
  static getVOItemBaseListByDropId(id: number): Readonly<StructDropShow>[] {
    return shownWith(id).map(row => row.showType)
  }

  /** The same as items. */
  static getVOItemListByDropId(id: number): GameItem[] {
    return shownWith(id).flatMap(
      row => game.makeItem(row.showType.itemId, Number.parseInt(row.showNum, 10) || 0) ?? [],
    )
  }

  static getVecShowDropItemList(id: number): GameReward[] {
    const items = game.itemsOfDrops(shownDrops(id))
    return items.filter(item => item.baseData?.id !== HIDDEN_ITEM)
  }
}

function shownWith(id: number): DropTableData[] {
  const row = drop(id)
  if (!row) return []
  return [...(row.showNum ? [row] : []), ...row.dropgroup.flatMap(other => drop(other) ?? [])]
}

const flights = rowsBy(FlyItemXmlTableData, 'type')

export class FlyItemXmlTableDataUtils {
  /** How so many rewards of a kind fly: as the row of the greatest amount that they reach says. */
  static getFlyItemXmlData(type: number, amount: number): FlyItemXmlTableData | undefined {
    return lastReached(flights(type), 'num', amount)
  }
}

export class ItemBoxTableDataUtils {
  /** What a box drops, in this season; 0 for no box. */
  static getItemBoxDropID(boxId: number): number {
    const row = ItemBoxTableData.getData(boxId)
    const ofSeason = row?.isSeasonDrop ? ItemBoxSeasonTableDataUtils.getBoxDropID(boxId) : 0
    return ofSeason || (row?.dropID ?? 0)
  }
}

const seasonsOfBox = rowsBy(ItemBoxSeasonTableData, 'boxID')

export class ItemBoxSeasonTableDataUtils {
  static getBoxSeasonData(boxId: number): ItemBoxSeasonTableData | undefined {
    const season = game.season()
    return season ? firstWith(seasonsOfBox(boxId), 'seasonID', season) : undefined
  }

  /** Whether the player owns all that this season's row asks for. */
  static checkBoxCondition(boxId: number): boolean {
    const wanted = ItemBoxSeasonTableDataUtils.getBoxSeasonData(boxId)?.conditionDropItem ?? []
    return wanted.every(holds)
  }

  static getBoxDropID(boxId: number): number {
    const row = ItemBoxSeasonTableDataUtils.getBoxSeasonData(boxId)
    if (!row) return 0
    return ItemBoxSeasonTableDataUtils.checkBoxCondition(boxId) ? row.successDropID : row.failedDropID
  }
}

export class ThemeBoxLevelTableDataUtils {
  static readonly getListByThemeId = rowsBy(ThemeBoxLevelTableData, 'boxID')
  static readonly getData = rowBy(ThemeBoxLevelTableData, 'boxID', 'boxLevel')

  static getMaxThemeBoxData(boxId: number): ThemeBoxLevelTableData | undefined {
    return lastOf(ThemeBoxLevelTableDataUtils.getListByThemeId(boxId))
  }

  /** The highest level that is open, in a box that began at a time in UTC seconds. */
  static getOpenLevelData(boxId: number, beginTime: number): ThemeBoxLevelTableData | undefined {
    const rows = ThemeBoxLevelTableDataUtils.getListByThemeId(boxId)
    const now = serverSeconds()
    return reachedInTurn(rows, 'prizeBeginTime', now - beginTime)
  }
}
