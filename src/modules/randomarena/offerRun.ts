import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import { serverSeconds } from '@/common/time/serverClock'
import { PageGlobals } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { ask } from '@/modules/alert/ask'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { leadToPrize } from '@/modules/item_datas/unclaimed'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import { canPay } from '@/modules/mall/purchases'
import { checkOpenNow } from '@/modules/playassemble/times'
import { SendActivity } from '@/modules/protocol/activity'
import { HOUR_SECONDS } from '@/utils/localDay'
import { VORandomArenaControl } from './VORandomArenaControl'

/** In seconds of the day: where the arena keeps hours, it closes then. */
const EVENING = 22 * HOUR_SECONDS

/** In UTC seconds, if the arena closes or its event ends within half an hour. Whoever pays then is told so. */
function closingTime({ m_activityTableData: { param8 }, leftSeconds }: VOActivityInfo): number | undefined {
  const clock = ServerTimeControl.getInstance()
  const toEvening = EVENING - (clock.getHours() * HOUR_SECONDS + clock.getMinute() * 60 + clock.getSecond())
  const left = param8 && toEvening > 0 ? Math.min(toEvening, leftSeconds) : leftSeconds
  return left <= HOUR_SECONDS / 2 ? Math.floor(serverSeconds()) + left : undefined
}

/** Asks for the fee of a new run, if the player may begin one. */
export function offerRun(activity: VOActivityInfo): void {
  const { id } = activity.m_activityTableData
  const fee = VORandomArenaControl.getInstance().feeOf(activity.m_activityTableData)
  const alerts = AlertControl.getInstance()
  if (!VORandomArenaControl.getInstance().runsLeft(id))
    return void alerts.alertOnlyText(word('random_arena_day_max_word'), AlertButtons.confirm)
  if (!checkOpenNow(activity)) return
  // Else they would pay diamonds while a ticket waits for them.
  const [ticket] = activity.m_activityTableData.randomArenaFirstCost
  if (ticket && leadToPrize(ticket.dropID, ticket.dropNum)) return
  const currency = VODropItemControl.getInstance().getVoItemByDropItem(fee)?.getName() ?? ''
  const space = PageGlobals.isForeignGame() || /^\w/.test(currency) ? ' ' : ''
  const text = word('random_arena_into_cost_diamond_prompt', `${fee.dropNum}${space}${currency}`)
  const pay = () => canPay([fee]) && SendActivity.__cs__p_activity_takerandomarenaticket({ activityID: id })
  const closes = closingTime(activity)
  const clock = {
    endTime: closes,
    timeLabel: word('random_arena_left_time'),
    overTimeText: word('random_arena_end_word'),
  }
  ask(text, 'start', pay, clock)
}
