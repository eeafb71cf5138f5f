import type { Drop } from '../src/modules/item_datas/itemKinds'
import {
  ActivityLayerPosLuckDrawLayerPrizeTableData,
  ActivityLayerPosLuckDrawLayerTableData,
} from '../src/staticdata/activityLayers'
import { rows, type TableRows } from './rows'
import type { WordKey } from './words'

/**
 * One floor of a board with hidden prizes. It has a position for each prize, and all are equally likely unless the grand
 * ones become `likelier` with each position that is opened.
 */
export interface Floor {
  readonly name?: WordKey
  /** Of one position. */
  readonly cost: Drop
  readonly grand: readonly Drop[]
  readonly others: readonly (readonly [prize: Drop, pieces: number])[]
  readonly likelier?: boolean
}

const USUAL = { weightBase: 100 }
/** At first hardly a chance, and after three openings more than usual. */
const GROWING = { weightBase: 0, weightParam: 40, weightMin: 30, weightMax: 400 }

/** By activity; the last floor of each is played again and again. */
export function layerBoards(boards: Readonly<Record<number, readonly Floor[]>>): [TableRows, TableRows] {
  const floors = Object.entries(boards).flatMap(([id, all]) =>
    all.map((floor, at) => ({
      ...floor,
      key: { activityID: Number(id), layer: at + 1 },
      pieces: [...floor.grand.map(prize => [prize, 1] as const), ...floor.others],
    })),
  )
  const layers = floors.map(({ key, name, cost, grand, pieces }) => ({
    ...key,
    ...(name && { floorName: name }),
    cost: [cost],
    obtainDropItem: grand,
    showRewardData: grand,
    rewardItemDrop: pieces.map(([prize, pieceNum]) => ({ ...prize, pieceNum })),
  }))
  const prizes = floors.flatMap(({ key, grand, pieces, likelier }) =>
    pieces
      .flatMap(([prize, count]) => Array.from({ length: count }, () => prize))
      .map((prize, at) => ({
        ...key,
        prizeID: at + 1,
        prize: [prize],
        isGrandPrize: at < grand.length,
        ...(likelier && at < grand.length ? GROWING : USUAL),
      })),
  )
  return [
    rows(ActivityLayerPosLuckDrawLayerTableData, layers),
    rows(ActivityLayerPosLuckDrawLayerPrizeTableData, prizes),
  ]
}
