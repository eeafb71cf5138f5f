import { word } from '@/globals/word'
import { UI_ViewWeekPartyReward } from '@/guicode/viewuicode/activity_week_gift'
import { shownEvent } from '@/modules/activitys/events'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { FightType } from '@/modules/battle/base/fightTypes'
import { CommonHelpControl } from '@/modules/common_tips/CommonHelpControl'
import { isDayOver, startCooperation } from '@/modules/gameMatch/cooperation/cooperationButton'
import { VOGuardQuestionControl } from '@/modules/guard_question/VOGuardQuestionControl'
import { itemsOf, showDrops } from '@/modules/panels/drops'
import { ActivityCarnivalTableData } from '@/staticdata/activityRecharges'
import { single } from '@/utils/single'
import { weekGiftScenes } from './scenes'
import { PARTY_TYPES, VoWeekPartyControl } from './vos/VoWeekPartyControl'

/** What battles bring on top today, and the ways to them. */
export class ActivityWeekParty extends EventPage<UI_ViewWeekPartyReward> {
  static readonly getInstance = single(
    () => new ActivityWeekParty(UI_ViewWeekPartyReward, weekGiftScenes.party),
  )

  private readonly store = VoWeekPartyControl.getInstance()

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
      if (!isDayOver()) this.hideScene()
      startCooperation()
    })
  }

  protected override draw(): void {
    const { view, activityID } = this
    const hasMore = this.store.hasMore(activityID)
    view.c_left.pageIf('more', hasMore)
    view.m_btn_cooperate.grayed = isDayOver()
    view.m_txt_info.text = word(hasMore ? 'activity_weekend_party_info' : 'weekend_party_collected')
    view.m_pro_bar.max = ActivityCarnivalTableData.getData(activityID)!.dailyRewardTimes
    view.m_pro_bar.value = this.store.collected(activityID)
    // The player's own party may fall on a weekend's: then a battle brings what both give.
    const giving = PARTY_TYPES.flatMap(type => shownEvent(type)?.m_atyID ?? []).filter(
      id => id === activityID || this.store.hasMore(id),
    )
    showDrops(
      view.m_list_reward,
      giving.flatMap(id => itemsOf(ActivityCarnivalTableData.getData(id)!.dropId)),
    )
  }
}
