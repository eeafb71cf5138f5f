import { hint } from '@/modules/hint/hint'
import { game } from '@/modules/utils/game'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { type Drop, DropType } from './itemKinds'

/** A place where prizes wait until the player claims them. */
interface PrizePlace {
  /** Those that can be claimed now. */
  prizes(): readonly Drop[]
  open(): void
}

/** Each feature that keeps such prizes adds its place when it plugs itself in. */
export const prizePlaces: PrizePlace[] = []

/**
 * Leads whoever holds less of an item than they need to what they have earned of it, if that is enough: nobody is to buy what
 * only needs to be claimed.
 */
export function leadToPrize(itemID: number, needed: number): boolean {
  const missing = needed - game.ownCount(itemID, DropType.item)
  const found = prizePlaces
    .map(place => ({ place, count: countIn(place.prizes(), itemID) }))
    .sort((a, b) => b.count - a.count)
  const [most] = found
  if (missing <= 0 || !most?.count || found.reduce((sum, { count }) => sum + count, 0) < missing) return false
  hint('claim_first', ItemTableDataUtils.getName(itemID), most.count)
  most.place.open()
  return true
}

const countIn = (prizes: readonly Drop[], itemID: number): number =>
  prizes.reduce(
    (sum, { dropType, dropID, dropNum }) =>
      dropType === DropType.item && dropID === itemID ? sum + dropNum : sum,
    0,
  )
