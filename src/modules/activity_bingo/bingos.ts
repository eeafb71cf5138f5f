import { EventType } from '@/modules/activitys/EventType'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'

/** What a board pays, and its goods cost. */
export const BINGO_STAMP = 48

/** By client type: its entrance, and the client types of its packs, its goods, and the exchange that sells its balls. */
export const BINGOS: Readonly<
  Record<number, { entrance: number; shop: number; goods: number; balls: number }>
> = {
  [EventType.bingo]: { entrance: EntranceId.bingo, shop: 10163, goods: 10164, balls: 10166 },
  [EventType.beachBingo]: { entrance: EntranceId.secondBingo, shop: 10263, goods: 10264, balls: 10266 },
}
