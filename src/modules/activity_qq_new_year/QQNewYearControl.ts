/*
 * Draws the saved sum, the next withdrawal and the red packet tasks, and leads on to the details,
 * the sharing and the withdrawal question. All figures come from VoQQNewYearControl and stay in
 * hundredths until yuan or showPacket turns them into text. The obstacle getter is the one judge
 * of whether a withdrawal is possible, so the page state, the texts and the button agree.
 */
import { word } from '@/globals/word'
import { UI_ViewQQNewYear } from '@/guicode/viewuicode/activity_qq_new_year'
import type { UI_ItemTask } from '@/guicode/viewuicode/basic_component'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { withWay } from '@/modules/activitys/kit/taskList'
import { hint } from '@/modules/hint/hint'
import { showItem } from '@/modules/panels/drops'
import { inTaskOrder, type ShownTask, showTask } from '@/modules/panels/showTask'
import { standBelow } from '@/modules/panels/standBelow'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import type { QQNewYearCashActivityTableData } from '@/staticdata/events'
import { single } from '@/utils/single'
import { yuan } from './cash'
import { RedPacketDetailedControl } from './panel_detail/RedPacketDetailedControl'
import { HintPopControl } from './panel_withdraw/HintPopControl'
import { newYearScenes } from './scenes'
import { canShowOff, showOff } from './showOff'
import { type CashTask, VoQQNewYearControl } from './VoQQNewYearControl'

interface ShownPacket extends ShownTask {
  readonly packet: QQNewYearCashActivityTableData
}

/**
 * The spread comes first, so that the rewards, packet and claim given here win over fields of the
 * same name from withWay.
 */
function shown({ taskData, tableData }: CashTask): ShownPacket {
  return {
    ...withWay(taskData),
    rewards: tableData.prize,
    packet: tableData,
    // Only the reply to a batch tells what chance has put into the packet.
    claim: () => ServiceTask.getInstance().requestC_Role_BatchTaskGetPrize([taskData.id]),
  }
}

/** As a count of the item, "x80" would read as eighty packets. */
function showPacket(row: UI_ItemTask, task: ShownPacket): void {
  const { prize, minMoney, maxMoney } = task.packet
  // The row is drawn as an ordinary task first; the rewards are then filled in again, so that the
  // range of money replaces the count.
  showTask(row, task)
  row.m_list_reward.fill(prize, (cell, money) => {
    const goods = showItem(cell, money)
    // Hundredths are divided without padding, so 80 and 200 read as "¥0.8-2".
    if (goods) goods.renderSelf.m_txt_num.text = `¥${Number(minMoney) / 100}-${maxMoney / 100}`
  })
}

/** The money that the player has saved, and the tasks that bring more. */
export class QQNewYearControl extends EventPage<UI_ViewQQNewYear> {
  static readonly getInstance = single(() => new QQNewYearControl(UI_ViewQQNewYear, newYearScenes.main))

  private readonly store = VoQQNewYearControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_withdrawal.onClick(this, this.withdraw)
    this.view.m_btn_des.onClick(this, () => RedPacketDetailedControl.getInstance().showScene(this.activity))
    this.view.m_btn_show_off.onClick(this, () => showOff(this.store.money))
  }

  protected override draw(): void {
    const { view, store } = this
    const { t_lastTaskNum, t_lastMoneyNum, t_continuedTaskNum } = store.getTaskLastNum()
    view.m_btn_show_off.visible = canShowOff() && store.money > 0
    view.m_txt_line.visible = !!store.threshold
    view.c_is_can_money.pageIf('can withdraw', !this.obstacle)
    view.m_txt_last_num.text = word('qq_new_year_last_num', yuan(store.money))
    // With no obstacle there must be a threshold, which is what makes the assertion on it hold.
    view.m_txt_tobe_withdrawal_num.text =
      this.obstacle ?? word('txt_qq_new_year_withdraw', yuan(store.threshold!))
    // The store counts tasks done or missed, so the difference is what is left: a daily task of 7
    // days with 3 to go, already taken today, gives 7 - 5 = 2.
    view.m_txt_task_num.text = word('qq_new_year_task_num', t_continuedTaskNum - t_lastTaskNum)
    // Nobody is told that money keeps while they can still withdraw it.
    const kept = this.obstacle ? word('qq_new_year_kept') : ''
    // Money still to be earned is told only while a further withdrawal exists to spend it on.
    view.m_txt_task_money.text =
      t_lastMoneyNum && store.threshold ? word('qq_new_year_task_money', yuan(t_lastMoneyNum)) : kept
    view.m_list_task.fill(inTaskOrder(store.getTaskList().map(shown)), showPacket)
    standBelow(view.m_host, view.m_list_task)
  }

  /** Why nothing can be withdrawn. */
  private get obstacle(): string | undefined {
    // A threshold of 500 with 320 saved leaves 180, told as "1.80". Having exactly the threshold
    // is enough.
    const { threshold, money } = this.store
    if (!threshold) return word('qq_new_year_all_withdrawn')
    return money < threshold ? word('qq_new_year_to_be_withdrawal', yuan(threshold - money)) : undefined
  }

  private withdraw(): void {
    if (this.obstacle) hint(this.obstacle)
    else HintPopControl.getInstance().showScene(this.activity)
  }
}
