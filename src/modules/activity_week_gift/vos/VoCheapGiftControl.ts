import { EventType } from '@/modules/activitys/EventType'
import { type Gear, gearsOf, hasFreeGear } from '@/modules/activitys/gears'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { VOActivityRoleRechargeGearData } from '@/modules/mall/vo/VOActivityRoleRechargeGearData'
import { game } from '@/modules/utils/game'
import { single } from '@/utils/single'

export const GiftTab = {
  once: EventType.giftsOnce,
  day: EventType.giftsOfDay,
  week: EventType.giftsOfWeek,
  month: EventType.giftsOfMonth,
  weekend: EventType.giftsOfWeekend,
} as const

const asSoldOut = ({ m_activityID, m_tabledata, maxNum }: Gear): Gear =>
  new VOActivityRoleRechargeGearData(m_activityID, m_tabledata, true, maxNum)

/** Sorts the packs of the running activities into the shop's tabs. */
export class VoCheapGiftControl {
  static readonly getInstance = single(() => new VoCheapGiftControl())

  /** The tabs that run and have packs. Those that are sold once for good don't come back. */
  get activityData(): number[] {
    const hasPacks = (tab: number): boolean =>
      tab === GiftTab.once
        ? gearsOf(tab).some(({ leftNum }) => leftNum > 0)
        : game.mayRecharge() || gearsOf(tab).length > 0
    return Object.values(GiftTab).filter(tab => VOActivityControl.getInstance().running(tab) && hasPacks(tab))
  }

  getActivityData(clientType: number): Gear[] {
    const gears = gearsOf(clientType)
    if (clientType !== GiftTab.day) return gears
    const all = gears.findLast(({ product }) => product)
    const packs = gears.filter(gear => gear !== all)
    return all?.m_isReceive ? packs.map(pack => (pack.isFree ? pack : asSoldOut(pack))) : packs
  }

  /** All of the day's packs in one; only until one of them is bought. */
  get dayPackage(): Gear | undefined {
    const paid = gearsOf(GiftTab.day).filter(gear => gear.product)
    return paid.some(gear => gear.m_rechargeNum) ? undefined : paid.at(-1)
  }

  getActivityRedPointByClientType(clientType: number): boolean {
    return hasFreeGear(clientType)
  }
}
