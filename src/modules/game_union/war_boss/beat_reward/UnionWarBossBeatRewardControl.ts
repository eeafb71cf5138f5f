import { word } from '@/globals/word'
import { UI_ViewUnionWarBossBeatReward } from '@/guicode/viewuicode/game_union_war'
import { fitToList } from '@/modules/panels/fitToList'
import { inTaskOrder, showTask } from '@/modules/panels/showTask'
import { SendSociaty } from '@/modules/protocol/sociaty'
import { SociatyWarTaskTableDataUtils } from '@/modules/utils/guild'
import { single } from '@/utils/single'
import { warScenes } from '../../union_battle/scenes'
import { WarPanel } from '../../union_battle/WarPanel'

/** The rewards for the bosses that the guild has beaten. */
export class UnionWarBossBeatRewardControl extends WarPanel<UI_ViewUnionWarBossBeatReward> {
  static readonly getInstance = single(
    () => new UnionWarBossBeatRewardControl(UI_ViewUnionWarBossBeatReward, warScenes.beatRewards),
  )

  override updateOnShow(): void {
    super.updateOnShow()
    SendSociaty.__cs__p_sociaty_war_rolegettaskdata({})
  }

  protected override draw(): void {
    const told = this.war.data.sociatyWarRoleGetTaskData
    if (!told) return void this.view.m_list.fill([], showTask)
    const { bossDeathNum: count, taskData } = told
    const tasks = SociatyWarTaskTableDataUtils.getAllVec().map(
      ({ id: taskID, condBossDeathNum: goal, prize }) => ({
        title: word('txt_union_war_boss_task_progress', goal),
        count,
        goal,
        rewards: prize,
        isClaimed: taskData.tasks.containsKey(taskID),
        isOver: this.war.isOver,
        claim: () => SendSociaty.__cs__p_sociaty_war_rolereceivetaskprize({ taskID }),
      }),
    )
    this.view.m_list.fill(inTaskOrder(tasks), showTask)
    fitToList(this.view, this.view.m_list)
  }
}
