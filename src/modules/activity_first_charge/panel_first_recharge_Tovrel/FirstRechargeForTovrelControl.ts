import { serverSeconds } from '@/common/time/serverClock'
import { UI_ViewFirstRechargeForTovrel } from '@/guicode/viewuicode/activity_first_charge'
import { gearsOf } from '@/modules/activitys/gears'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { buyGear } from '@/modules/activitys/kit/gearShelf'
import { VOActivityRechargeControl } from '@/modules/mall/vo/VOActivityRechargeControl'
import { showItem } from '@/modules/panels/drops'
import { priceText } from '@/modules/recharge/priceText'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { ActivityInfoTableData } from '@/staticdata/activities'
import { single } from '@/utils/single'
import { channelMidnight } from '../offers'
import { firstChargeScenes } from '../scenes'

const PICTURES = 3

/** A channel's own first purchase: a pack on each of its days. */
export class FirstRechargeForTovrelControl extends EventPage<UI_ViewFirstRechargeForTovrel> {
  static readonly getInstance = single(
    () => new FirstRechargeForTovrelControl(UI_ViewFirstRechargeForTovrel, firstChargeScenes.channel),
  )

  /** Its day may have begun since the game's own did. */
  override updateOnShow(): void {
    this.askForPack()
  }

  protected override draw(): void {
    const { view } = this
    const { clientType, endTime } = this.activity
    const gear = gearsOf(clientType).at(0)
    view.c_bought.pageIf('yes', gear?.m_isReceive)
    view.m_btn_buy.title = priceText(gear?.product?.money ?? 0)
    view.m_btn_buy.setClick(this, () => gear && buyGear(gear, { guard: false }))
    view.m_list_reward.fill(gear?.prize.slice(0, PICTURES) ?? [], (cell, prize) => {
      showItem(cell, prize)
      cell.m_txt_name.text = ItemTableDataUtils.getName(prize.dropID)
    })
    const midnight = channelMidnight(serverSeconds())
    const comesAgain = midnight < endTime
    const hasClock = comesAgain && !ActivityInfoTableData.getData(clientType)?.qq_Little_Game
    view.m_txt_info.visible = comesAgain || !gear?.m_isReceive
    view.c_clock.page = hasClock ? 'runs' : 'none'
    this.countdown(view.m_txt_day_time, hasClock ? midnight : undefined, {
      word: 'event_renews_in',
      ended: () => this.askForPack(),
    })
  }

  private askForPack(): void {
    VOActivityRechargeControl.getInstance().requestC_Activity_GetRechargeData(this.activityID)
  }
}
