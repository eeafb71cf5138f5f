import { secondsUntil } from '@/common/time/serverClock'
import { hint } from '@/modules/hint/hint'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { MeControl } from '@/modules/me_data/MeControl'
import { setting } from '@/modules/utils/setting'

// Stamina, which the brave trials share with mythic plus.

/** Without the card of mythic plus. */
export const usualPowerLimit = (): number => setting('roguelikepower_max_num')

export const secondsToNextPower = (): number =>
  secondsUntil(MeControl.getInstance().voRole.roguelikeLastTime + setting('roguelikepower_rocover_time'))

/** If it falls short, the player is told so. */
export function hasPower(cost: Drop | undefined, showHints = true): boolean {
  const isEnough = MeControl.getInstance().voRole.roguelikePower >= (cost?.dropNum ?? 0)
  if (!isEnough && showHints) hint('utils_notEnough', powerItem().getName())
  return isEnough
}

export const powerItem = (): VOItemBase => VOItemFactory.createItemDataBy(DropType.roguelikePower, true)
