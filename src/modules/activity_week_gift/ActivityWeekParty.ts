import { word } from '@/globals/word'
import { UI_ViewWeekPartyReward } from '@/guicode/viewuicode/activity_week_gift'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { FightType } from '@/modules/battle/base/fightTypes'
import { CommonHelpControl } from '@/modules/common_tips/CommonHelpControl'
import { startCooperation } from '@/modules/gameMatch/cooperation/cooperationButton'
import { VOGuardQuestionControl } from '@/modules/guard_question/VOGuardQuestionControl'
import { showDrops } from '@/modules/panels/drops'
import { ActivityCarnivalTableData } from '@/staticdata/activityRecharges'
import { single } from '@/utils/single'
import { weekGiftScenes } from './scenes'
import { VoWeekPartyControl } from './vos/VoWeekPartyControl'

/** What battles bring on top today, and the ways to them. */
export class ActivityWeekParty extends EventPage<UI_ViewWeekPartyReward> {
  static readonly getInstance = single(
    () => new ActivityWeekParty(UI_ViewWeekPartyReward, weekGiftScenes.party),
  )

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_help.onClick(this, () =>
      CommonHelpControl.getInstance().showCommonHelp(
        `activity_weekend_party_rules_${this.activityID}` as string,
      ),
    )
    view.m_btn_battle.onClick(this, () => {
      this.hideScene()
      VOGuardQuestionControl.getInstance().requestGuardQuestion(FightType.ladder)
    })
    view.m_btn_cooperate.onClick(this, () => {
      this.hideScene()
      startCooperation()
    })
  }

  protected override draw(): void {
    const { view, activityID } = this
    const { dropId, dailyRewardTimes } = ActivityCarnivalTableData.getData(activityID)!
    const collected = VoWeekPartyControl.getInstance().recordOf(activityID)?.dailyRewardTimes ?? 0
    const hasMore = collected < dailyRewardTimes
    view.c_left.pageIf('more', hasMore)
    view.m_txt_info.text = word(hasMore ? 'activity_weekend_party_info' : 'weekend_party_collected')
    view.m_pro_bar.max = dailyRewardTimes
    view.m_pro_bar.value = collected
    showDrops(view.m_list_reward, dropId)
  }
}
