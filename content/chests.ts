import { ItemId } from '../src/modules/item_datas/itemKinds'
import { HOUR_SECONDS } from '../src/utils/localDay'
import type { ChestName } from './art/chests'

/** Cards of `kinds` different heroes of one quality, so many of each; in `percent` of all chests. */
export type Cards = readonly [quality: number, kinds: number, each: number, percent?: number]

export interface Chest {
  readonly id: number
  readonly look: ChestName
  readonly quality: number
  /** For a newcomer. */
  readonly gold: number
  readonly diamonds?: readonly [least: number, most: number]
  readonly cards: readonly Cards[]
  /** For those that victories put into a slot: the seconds until they open, and how often they come. */
  readonly slot?: { readonly seconds: number; readonly weight: number }
}

/** How a chest's page shows a share of what is in it. */
export const Shown = { item: 1, heroes: 2 } as const

const MINUTE = 60

/** Item, row, drops, picture and skeleton of each follow from here. Its word is `item_name_<id>`. */
export const chests = {
  wooden: {
    id: 613001,
    look: 'wooden',
    quality: 1,
    gold: 80,
    cards: [
      [1, 2, 3],
      [2, 1, 1, 30],
    ],
    slot: { seconds: 30, weight: 30 },
  },
  battle: {
    id: ItemId.battleChest,
    look: 'battle',
    quality: 2,
    gold: 320,
    cards: [
      [1, 2, 5],
      [2, 1, 2],
      [3, 1, 1, 10],
    ],
    slot: { seconds: 30 * MINUTE, weight: 30 },
  },
  silver: {
    id: 613002,
    look: 'silver',
    quality: 2,
    gold: 600,
    cards: [
      [1, 2, 8],
      [2, 2, 3],
      [3, 1, 1, 25],
    ],
    slot: { seconds: 2 * HOUR_SECONDS, weight: 25 },
  },
  golden: {
    id: 613003,
    look: 'golden',
    quality: 3,
    gold: 1500,
    diamonds: [3, 6],
    cards: [
      [1, 2, 16],
      [2, 2, 6],
      [3, 1, 2],
      [4, 1, 1, 5],
    ],
    slot: { seconds: 4 * HOUR_SECONDS, weight: 12 },
  },
  magic: {
    id: 613004,
    look: 'magic',
    quality: 3,
    gold: 3700,
    diamonds: [8, 15],
    cards: [
      [1, 2, 35],
      [2, 2, 14],
      [3, 2, 4],
      [4, 1, 1, 20],
    ],
    slot: { seconds: 8 * HOUR_SECONDS, weight: 3 },
  },
  legend: {
    id: 613005,
    look: 'legend',
    quality: 4,
    gold: 3800,
    diamonds: [20, 30],
    cards: [
      [2, 2, 25],
      [3, 2, 8],
      [4, 1, 1],
    ],
  },
  royal: {
    id: 10310,
    look: 'royal',
    quality: 5,
    gold: 10_000,
    diamonds: [60, 100],
    cards: [
      [3, 3, 12],
      [4, 2, 1],
    ],
  },
  diamond: {
    id: ItemId.diamondChest,
    look: 'diamond',
    quality: 4,
    gold: 1000,
    cards: [
      [2, 2, 10],
      [3, 1, 4],
      [4, 1, 1, 30],
    ],
  },
} as const satisfies Record<string, Chest>

export const allChests: readonly Chest[] = Object.values(chests)

/** What a newcomer's first victories bring: at once something to open, and at the day's end one that takes the night. */
export const firstChests = (
  ['wooden', 'battle', 'wooden', 'silver', 'golden', 'battle', 'silver', 'battle'] as const
).map(name => chests[name].id)

export const RandomChest = { legend: 613101, epicChoice: 613102, luckyBag: 613103, training: 613104 } as const
export const GOLDEN_KEY = 613201

/** What a chest's skeleton can do. */
export const chestMoves = ['open', 'jump', 'drop'] as const
