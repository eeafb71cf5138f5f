import type { Drop } from '../src/modules/item_datas/itemKinds'
import {
  ActivityLayerPosLuckDrawLayerPrizeTableData,
  ActivityLayerPosLuckDrawLayerTableData,
} from '../src/staticdata/activityLayers'
import { rows, type TableRows } from './rows'

/** One floor of a board with hidden prizes. It has a position for each prize, and all are equally likely. */
export interface Floor {
  /** Of one position. */
  readonly cost: Drop
  readonly grand: readonly Drop[]
  readonly others: readonly (readonly [prize: Drop, pieces: number])[]
}

/** By activity; the last floor of each is played again and again. */
export function layerBoards(boards: Readonly<Record<number, readonly Floor[]>>): [TableRows, TableRows] {
  const floors = Object.entries(boards).flatMap(([id, all]) =>
    all.map((floor, at) => ({
      ...floor,
      key: { activityID: Number(id), layer: at + 1 },
      pieces: [...floor.grand.map(prize => [prize, 1] as const), ...floor.others],
    })),
  )
  const layers = floors.map(({ key, cost, grand, pieces }) => ({
    ...key,
    cost: [cost],
    obtainDropItem: grand,
    showRewardData: grand,
    rewardItemDrop: pieces.map(([prize, pieceNum]) => ({ ...prize, pieceNum })),
  }))
  const prizes = floors.flatMap(({ key, grand, pieces }) =>
    pieces
      .flatMap(([prize, count]) => Array.from({ length: count }, () => prize))
      .map((prize, at) => ({
        ...key,
        prizeID: at + 1,
        prize: [prize],
        isGrandPrize: at < grand.length,
        weightBase: 100,
      })),
  )
  return [
    rows(ActivityLayerPosLuckDrawLayerTableData, layers),
    rows(ActivityLayerPosLuckDrawLayerPrizeTableData, prizes),
  ]
}
