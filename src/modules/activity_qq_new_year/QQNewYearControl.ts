import { word } from '@/globals/word'
import { UI_ViewQQNewYear } from '@/guicode/viewuicode/activity_qq_new_year'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { withWay } from '@/modules/activitys/kit/taskList'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { hint } from '@/modules/hint/hint'
import { inTaskOrder, type ShownTask, showTask } from '@/modules/panels/showTask'
import { SendActivity } from '@/modules/protocol/activity'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { single } from '@/utils/single'
import { RedPacketDetailedControl } from './panel_detail/RedPacketDetailedControl'
import { newYearScenes } from './scenes'
import { type CashTask, VoQQNewYearControl } from './VoQQNewYearControl'

const yuan = (hundredths: number): string => (hundredths / 100).toFixed(2)

function shown({ taskData, tableData }: CashTask): ShownTask {
  return {
    ...withWay(taskData),
    rewards: tableData.prize,
    // Only the reply to a batch tells what chance has put into the packet.
    claim: () => ServiceTask.getInstance().requestC_Role_BatchTaskGetPrize([taskData.id]),
  }
}

/** The money that the player has saved, and the tasks that bring more. */
export class QQNewYearControl extends EventPage<UI_ViewQQNewYear> {
  static readonly getInstance = single(() => new QQNewYearControl(UI_ViewQQNewYear, newYearScenes.main))

  private readonly store = VoQQNewYearControl.getInstance()

  override initOnceWhenOnShow(): void {
    this.view.m_btn_withdrawal.onClick(this, this.withdraw)
    this.view.m_btn_des.onClick(this, () => RedPacketDetailedControl.getInstance().showScene(this.activity))
  }

  protected override draw(): void {
    const { view, store } = this
    const { t_lastTaskNum, t_lastMoneyNum, t_continuedTaskNum } = store.getTaskLastNum()
    view.c_is_can_money.pageIf('can withdraw', !this.obstacle)
    view.m_txt_last_num.text = word('qq_new_year_last_num', yuan(store.money))
    view.m_txt_tobe_withdrawal_num.text =
      this.obstacle ?? word('txt_qq_new_year_withdraw', yuan(store.threshold!))
    view.m_txt_task_num.text = word('qq_new_year_task_num', t_lastTaskNum, t_continuedTaskNum)
    view.m_txt_task_money.text = word('qq_new_year_task_money', yuan(t_lastMoneyNum))
    view.m_list_task.fill(inTaskOrder(store.getTaskList().map(shown)), showTask)
  }

  /** Why nothing can be withdrawn. */
  private get obstacle(): string | undefined {
    const { threshold, money } = this.store
    if (!threshold) return word('qq_new_year_all_withdrawn')
    return money < threshold ? word('qq_new_year_to_be_withdrawal', yuan(threshold - money)) : undefined
  }

  private withdraw(): void {
    const { activityID, obstacle } = this
    if (obstacle) return void hint(obstacle)
    const amount = this.store.threshold!
    const diamonds = Math.floor((amount * this.activity.m_activityTableData.param2) / 100)
    AlertControl.getInstance().alertOnlyText(
      word('qq_new_year_withdraw_ask', yuan(amount), diamonds),
      AlertButtons.both,
      () => SendActivity.__cs__p_activity_qqnewyearcashout({ activityID }),
    )
  }
}
