import { serverSeconds } from '@/common/time/serverClock'
import { UI_ViewFirstRechargeForTovrel } from '@/guicode/viewuicode/activity_first_charge'
import { gearsOf, renewsTomorrow } from '@/modules/activitys/gears'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { buyGear } from '@/modules/activitys/kit/gearShelf'
import { showItem } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { ActivityInfoTableData } from '@/staticdata/activities'
import { DAY_SECONDS } from '@/utils/localDay'
import { single } from '@/utils/single'
import { firstChargeScenes } from '../scenes'

const PICTURES = 3
const UTC_PLUS_8 = 8 * 3600

/** This channel counts its days in UTC+8, wherever the player is. */
function secondsToMidnight(): number {
  const now = Math.floor(serverSeconds())
  return DAY_SECONDS - ((now + UTC_PLUS_8) % DAY_SECONDS)
}

/** A channel's own first purchase: a pack a day. */
export class FirstRechargeForTovrelControl extends EventPage<UI_ViewFirstRechargeForTovrel> {
  static readonly getInstance = single(
    () => new FirstRechargeForTovrelControl(UI_ViewFirstRechargeForTovrel, firstChargeScenes.channel),
  )

  protected override draw(): void {
    const { view } = this
    const { clientType } = this.activity
    const gear = gearsOf(clientType).at(0)
    view.c_bought.pageIf('yes', gear?.m_isReceive)
    view.m_btn_buy.title = priceText(gear?.product?.money ?? 0)
    view.m_btn_buy.setClick(this, () => gear && buyGear(gear, { guard: false }))
    view.m_list_reward.fill(gear?.prize.slice(0, PICTURES) ?? [], (cell, prize) => {
      showItem(cell, prize)
      cell.m_txt_name.text = ItemTableDataUtils.getName(prize.dropID)
    })
    const isLastBought = !!gear?.m_isReceive && !renewsTomorrow(gear)
    const hasClock = !isLastBought && !ActivityInfoTableData.getData(clientType)?.qq_Little_Game
    const secondsLeft = () => Math.min(secondsToMidnight(), this.activity.leftSeconds)
    view.m_txt_info.visible = !isLastBought
    view.c_clock.page = hasClock ? 'runs' : 'none'
    this.countdown(view.m_txt_day_time, hasClock ? secondsLeft : undefined)
  }
}
