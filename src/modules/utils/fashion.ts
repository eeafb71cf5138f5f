/*
 * Gives out the fashion tables as whole lists, by suit, and by piece and level. The module
 * constants are functions that yield the rows, and the getters hand on what they return; the suit
 * map is built from the same rows as the full list. A suit of 0 means none, so each piece is
 * either in that map or among the single ones.
 */
import {
  FashionShowPositionTableData,
  ItemFashionLevelTableData,
  ItemFashionSuitTableData,
  ItemFashionTableData,
} from '@/staticdata/fashion'
import { fromTables } from '@/staticdata/fromTables'
import { HashMap } from '@/utils/HashMap'
import { firstWith, rising, rowsBy, rowsOf } from './shapes'

const fashion = rowsOf(ItemFashionTableData)
const fashionSuits = rowsOf(ItemFashionSuitTableData)
const fashionPositions = rising(FashionShowPositionTableData, 'id')
const fashionOfSuits = fromTables(() => {
  const suits = new HashMap<number, HashMap<number, ItemFashionTableData>>()
  for (const row of fashion().filter(({ suit }) => suit)) {
    // The inner map must exist before the piece is put into it. Two rows of suit 5, at positions 1
    // and 2, end up in one inner map: the first row creates it, the second finds it.
    if (!suits.getObj(row.suit)) suits.putObj(row.suit, new HashMap())
    suits.getObj(row.suit)!.putObj(row.position, row)
  }
  return suits
})

export class ItemFashionTableDataUtils {
  static get allFashion(): readonly ItemFashionTableData[] {
    return fashion()
  }

  /** The pieces that belong to no suit. */
  static get allSingleFashion(): ItemFashionTableData[] {
    return fashion().filter(row => !row.suit)
  }

  static get fashionSuit(): readonly ItemFashionSuitTableData[] {
    return fashionSuits()
  }

  /** From suit to its pieces, by position. */
  static get fashionMap(): HashMap<number, HashMap<number, ItemFashionTableData>> {
    return fashionOfSuits()
  }

  static get fashionShowPostion(): readonly FashionShowPositionTableData[] {
    return fashionPositions()
  }
}

const fashionLevels = rowsBy(ItemFashionLevelTableData, 'fashionID')

export class ItemFashionLevelTableDataUtils {
  static getFashionDataByIDAndLevel(id: number, level: number): ItemFashionLevelTableData | undefined {
    return firstWith(fashionLevels(id), 'fashionLevel', level)
  }
}
