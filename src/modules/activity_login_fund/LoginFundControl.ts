import { word } from '@/globals/word'
import { UI_ViewLoginFund } from '@/guicode/viewuicode/activity_login_fund'
import { showDayGifts } from '@/modules/activitys/kit/dayGifts'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { standBelow } from '@/modules/panels/standBelow'
import { priceOf } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { ActivityLoginFundTableData } from '@/staticdata/activityRecharges'
import { single } from '@/utils/single'
import { loginFundScenes } from './scenes'
import { VoLoginFundControl } from './VoLoginFundControl'

/** A fund that pays for each day on which the player comes. */
export class LoginFundControl extends EventPage<UI_ViewLoginFund> {
  static readonly getInstance = single(() => new LoginFundControl(UI_ViewLoginFund, loginFundScenes.main))

  protected override draw(): void {
    const { view, activityID } = this
    const store = VoLoginFundControl.getInstance()
    const { rechargeId } = ActivityLoginFundTableData.getData(activityID)!
    const gifts = store.giftsOf(activityID)
    const inReach = store.daysInReach(this.activity)
    const isBought = store.isBought(activityID)
    view.m_txt_line.visible = !isBought
    view.m_txt_line.text = inReach < gifts.length ? word('login_fund_late', inReach) : word('login_fund_line')
    view.c_btn_state.pageIf('bought', isBought)
    view.m_btn_buy.title = priceOf(rechargeId)
    view.m_btn_buy.setClick(this, () => RechargeControl.getInstance().buy(rechargeId))
    showDayGifts(view.m_list_day, gifts, isBought)
    standBelow(view.m_host, view.m_list_day)
  }
}
