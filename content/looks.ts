import { bubbles } from './chat'
import { emotes } from './emotes'
import { partners } from './partners'

/** Portraits beyond the first few: item id, drawing and quality. */
export const portraits = {
  fox: [624301, 'fox', 2],
  panda: [624302, 'panda', 2],
  penguin: [624303, 'penguin', 3],
  lion: [624304, 'lion', 4],
} as const

export const Frame = { clover: 624401, graduate: 624402 } as const

export const PINE_BOARD = 624201
export const PINE_BOARD_EXCHANGE = 824201
/** The last of the prizes for achievement points, and how many it takes. */
export const HONOUR_BOARD = 625905
export const HONOUR_POINTS = 1000

/** Hundredths of a percent of critical damage that a look gives its owner. */
export const bonusOf = (quality = 0): number => Math.max(0, quality - 2) * 100

/** Enough for a veteran to change every look. */
export const veteranLooks = [
  portraits.fox[0],
  portraits.panda[0],
  Frame.clover,
  bubbles[2].id,
  emotes.love.id,
  emotes.party.id,
  partners[0].id,
  partners[1].id,
]
