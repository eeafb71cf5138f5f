// What several of the shop's tables, and its server, have in common.

export const Shop = { daily: 1, heads: 2, rainbow: 3 } as const
export const ShopActivity = {
  skinDraw: 814001,
  skinShop: 814002,
  gemDraw: 814003,
  runeDraw: 49,
  gifts: 814005,
  reset: 814006,
  cards: 814007,
} as const
export const OFFER_GROUP = 1
/** The ordinary month card brings them at once. */
export const MONTH_CARD_DIAMONDS = 300
/** With recharge tickets, for what was paid when it was no longer sold. */
export const PAID_BACK_MAIL = 814007

/** A pack that is on offer for so many hours, once the best trophies have reached its mark. */
export const scoreGifts = [
  { id: 814301, score: 60, hours: 24 },
  { id: 814302, score: 500, hours: 48 },
  { id: 814303, score: 2000, hours: 48 },
] as const

export const mallIcon = (drawing: string): string => `ui/icon/mall/${drawing}.png`
/** Heaps by their size, from 1. */
export const heapIcon = (of: 'diamonds' | 'gold', size: number): string => mallIcon(`${of}_${size}`)
