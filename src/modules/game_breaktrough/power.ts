import { secondsUntil } from '@/common/time/serverClock'
import { hint } from '@/modules/hint/hint'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { leadToMissing } from '@/modules/item_datas/unclaimed'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { MeControl } from '@/modules/me_data/MeControl'
import { setting } from '@/modules/utils/setting'

// Stamina, which the brave trials share with mythic plus.

/** Without the card of mythic plus. */
export const usualPowerLimit = (): number => setting('roguelikepower_max_num')

export const secondsToNextPower = (): number =>
  secondsUntil(MeControl.getInstance().voRole.roguelikeLastTime + setting('roguelikepower_rocover_time'))

/** Whoever has too little is led to what they have earned. If there is none, they are told so, and `offer` may have more. */
export function hasPower(cost: Drop | undefined, showHints = true, offer?: () => void): boolean {
  const missing = (cost?.dropNum ?? 0) - MeControl.getInstance().voRole.roguelikePower
  if (!cost || missing <= 0) return true
  if (!showHints || leadToMissing({ ...cost, dropNum: missing })) return false
  hint('utils_notEnough', powerItem().getName())
  offer?.()
  return false
}

export const powerItem = (): VOItemBase => VOItemFactory.createItemDataBy(DropType.roguelikePower, true)
