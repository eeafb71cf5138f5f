import { SceneControl } from '@/common/scene/SceneControl'
import { timer } from '@/engine/Timer'
import type { WordKey } from '@/globals/words'
import { hint } from '@/modules/hint/hint'
import { game } from '@/modules/utils/game'
import { ownedOf } from '@/modules/utils/owned'
import { sumOf } from '@/utils/sumOf'
import { type Drop, DropType } from './itemKinds'
import { VODropItemControl } from './VODropItemControl'

/** A place where prizes wait until the player claims them, or makes them. */
interface PrizePlace {
  /** Those that can be claimed now. */
  prizes(): readonly Drop[]
  open(): void
  /** There the prizes are made of spare things in the bag. */
  readonly isTrade?: boolean
}

/** Each feature that keeps such prizes adds its place when it plugs itself in. */
export const prizePlaces: PrizePlace[] = []

/** A page that isn't loaded yet takes a while to open on a slow phone. */
const LEADING_MS = 10_000
/** After that a hint has faded. */
const HINT_MS = 1500
/** What the player has just been led to. */
const lead: { to?: Drop } = {}

/** Whether the player is being led here for one of these prizes. */
export const isLedTo = (prizes: readonly Drop[]): boolean => !!lead.to && countIn(prizes, lead.to) > 0

/**
 * Leads whoever holds less of an item than they need to what they have earned of it, if that is enough: nobody is to buy
 * what only needs to be claimed.
 */
export const leadToPrize = (itemID: number, needed: number): boolean =>
  leadToMissing({
    dropType: DropType.item,
    dropID: itemID,
    dropNum: needed - game.ownCount(itemID, DropType.item),
  })

/**
 * The same for what something dearer is about to stand in for, as the player has agreed. They have not agreed to trades,
 * which can't be undone.
 */
export const leadToClaims = (missing: Drop): boolean => leadToMissing(missing, claims())

const claims = (): PrizePlace[] => prizePlaces.filter(({ isTrade }) => !isTrade)

/** Whether the bag holds all of a cost, or would once the player has claimed what is theirs. */
export const hasOrMayClaim = (cost: Drop): boolean =>
  claims().reduce((sum, place) => sum + countIn(place.prizes(), cost), ownedOf(cost)) >= cost.dropNum

/** The same for what is not in the bag, such as stamina: here the caller knows how much is missing. */
export function leadToMissing(missing: Drop, places: readonly PrizePlace[] = prizePlaces): boolean {
  const found = places
    .map(place => ({ place, count: countIn(place.prizes(), missing) }))
    .filter(({ count }) => count)
    .sort((a, b) => Number(!!a.place.isTrade) - Number(!!b.place.isTrade) || b.count - a.count)
  const [most] = found
  const isEnough = sumOf(found, ({ count }) => count) >= missing.dropNum
  if (missing.dropNum <= 0 || !most || !isEnough) return false
  const sayWhy = () => hint(most.place.isTrade ? 'trade_first' : 'claim_first', nameOf(missing), most.count)
  const [scenes, saidAt] = [SceneControl.getInstance(), timer.now]
  sayWhy()
  lead.to = missing
  scenes.offAllCaller(lead)
  scenes.once('EVENT_SCENE_OPEN', lead, () => timer.now - saidAt > HINT_MS && sayWhy())
  timer.once(LEADING_MS, lead, () => {
    lead.to = undefined
    scenes.offAllCaller(lead)
  })
  most.place.open()
  return true
}

/**
 * For whoever can't pay a cost: they are led to what waits for them, or else told what they lack, whose name the word may
 * hold.
 */
export function tellLack(cost: Drop, lacking: WordKey = 'utils_notEnough'): void {
  if (!leadToPrize(cost.dropID, cost.dropNum)) hint(lacking, nameOf(cost))
}

const nameOf = (drop: Drop): string | undefined =>
  VODropItemControl.getInstance().getVoItemByDropItem(drop)?.getName()

export const countIn = (prizes: readonly Drop[], wanted: Drop): number =>
  prizes.reduce(
    (sum, { dropType, dropID, dropNum }) =>
      dropType === wanted.dropType && dropID === wanted.dropID ? sum + dropNum : sum,
    0,
  )
