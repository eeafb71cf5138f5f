import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VOActivityRechargeControl } from '@/modules/mall/vo/VOActivityRechargeControl'
import type { VOActivityRoleRechargeGearData } from '@/modules/mall/vo/VOActivityRoleRechargeGearData'
import { game } from '@/modules/utils/game'
import { eventOfPart } from './EventType'
import { VOActivityControl } from './vos/VOActivityControl'

export type Gear = VOActivityRoleRechargeGearData

/** By client type. */
const adverts = new Map<number, number>()

/** The packs of these client types, and of their parts, that cost nothing are had for a video of this advert. */
export function giveForVideo(advert: number, ...clientTypes: readonly number[]): void {
  for (const clientType of clientTypes) adverts.set(clientType, advert)
}

/** For a pack that is had for a video. */
export function advertOf({ isFree, m_activityID }: Gear): number | undefined {
  const clientType = VOActivityControl.getInstance().getVOActivityInfo(m_activityID)?.clientType ?? 0
  return isFree ? (adverts.get(clientType) ?? adverts.get(eventOfPart(clientType))) : undefined
}

/**
 * Where no money is taken, what costs some is not offered; what was bought elsewhere can still be claimed. Nor is what takes
 * a video, where there are none.
 */
const isOffered = (gear: Gear): boolean =>
  gear.product ? gear.isDue || game.mayRecharge() : !advertOf(gear) || VideoAdControl.getInstance().isOffered

/** The packs of a client type and of its parts, as far as they run, in their order. */
export function gearsOf(clientType: number): Gear[] {
  const registry = VOActivityControl.getInstance()
  return [...registry.getVOActivitysByClientType(clientType), ...registry.partsOf(clientType)]
    .flatMap(activity =>
      activity.m_bBegin ? VOActivityRechargeControl.getInstance().getShownGears(activity.m_atyID) : [],
    )
    .filter(isOffered)
}

/** Whether it can be had anew tomorrow. */
export function renewsTomorrow({ m_activityID }: Gear): boolean {
  const activity = VOActivityControl.getInstance().getVOActivityInfo(m_activityID)
  return !!activity?.m_activityTableData.param1 && !activity.isLastDay
}

/** Whether a shelf has something for today or tomorrow. Else its page no longer calls to buy. */
export const sellsOn = (gears: readonly Gear[]): boolean =>
  gears.some(gear => gear.leftNum > 0 || renewsTomorrow(gear))

/** On the first day of its event. */
export const isNew = ({ m_activityID }: Gear): boolean =>
  VOActivityControl.getInstance().getVOActivityInfo(m_activityID)?.day === 1

/** Now, for a video or for money, where there are such. */
const canBeHad = (gear: Gear): boolean =>
  gear.leftNum > 0 &&
  (gear.product ? game.mayRecharge() : !advertOf(gear) || VideoAdControl.getInstance().isReady)

/** Whether a shelf still has something for this player. */
export const hasStock = (gears: readonly Gear[]): boolean => gears.some(canBeHad)

/** Those that can be had for nothing now. Where two events take the same coins, each also offers the other's. */
export const freeOf = (gears: readonly Gear[]): Gear[] => gears.filter(gear => gear.isFree && canBeHad(gear))

export const hasFree = (gears: readonly Gear[]): boolean => freeOf(gears).length > 0

/** Whether some of an item can be had among them for nothing now. */
export const bringFree = (gears: readonly Gear[], { dropType, dropID }: Drop): boolean =>
  freeOf(gears).some(({ prize }) => prize.some(drop => drop.dropType === dropType && drop.dropID === dropID))

/** What the free packs hold that ask for no video either: for an event's `prizes`. */
export const packPrizes = (clientType: number): Drop[] =>
  freeOf(gearsOf(clientType)).flatMap(gear => (advertOf(gear) ? [] : gear.prize))

/** For red points. */
export const hasFreeGear = (clientType: number): boolean => hasFree(gearsOf(clientType))
