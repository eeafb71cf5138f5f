import { word } from '@/globals/word'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'

const LAST_SECONDS = 1800

/** Asks first in an event's last half hour, in which little can be played of what is paid for. */
export function payBeforeEnd({ leftSeconds, endTime }: VOActivityInfo, pay: () => void): void {
  if (leftSeconds > LAST_SECONDS) pay()
  else
    AlertControl.getInstance().alertTextAndTimer(
      word('mode_pay_before_end'),
      AlertButtons.both,
      pay,
      undefined,
      endTime,
      word('random_arena_left_time'),
      word('random_arena_end_word'),
    )
}
