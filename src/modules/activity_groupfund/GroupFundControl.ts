import { word } from '@/globals/word'
import { UI_ViewGroupFund } from '@/guicode/viewuicode/activity_groupfund'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { hint } from '@/modules/hint/hint'
import { showTask } from '@/modules/panels/showTask'
import { priceText } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { shownTask } from '@/modules/task/shownTask'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { fundScenes } from './scenes'
import { VoActivityFundGroup } from './vos/VoActivityFundGroup'

/** A fund whose tasks pay once it is bought. */
export class GroupFundControl extends EventPage<UI_ViewGroupFund> {
  static readonly getInstance = single(() => new GroupFundControl(UI_ViewGroupFund, fundScenes.tasks))

  protected override draw(): void {
    const { view } = this
    const { clientType, m_activityTableData: row } = this.activity
    const store = VoActivityFundGroup.getInstance()
    const isBought = store.isBought(clientType)
    const product = RechargeTableData.getData(row.param1)!
    const tasks = store.getGroupFundActivityData(clientType).map(shownTask)
    view.c_fund.selectedPage = clientType
    view.c_btn_state.pageIf('bought', isBought)
    view.m_txt_line.visible = !isBought
    view.m_txt_title.text = word(product.name)
    view.m_btn_buy.title = priceText(product.money)
    view.m_btn_buy.setClick(this, () => RechargeControl.getInstance().buy(product.id))
    view.m_item_list.fill(tasks, (item, task) => {
      showTask(item, isBought ? task : { ...task, isLocked: true, claim: () => hint('fund_buy_first') })
      item.name = `goal_${task.goal}`
    })
    view.m_item_list.openAt(0, true, isBought)
  }
}
