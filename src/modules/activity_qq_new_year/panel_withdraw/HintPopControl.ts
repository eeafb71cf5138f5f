/*
 * Asks for consent to the next withdrawal and sends the request from the callback of the video,
 * not from the click itself.
 */
import { word } from '@/globals/word'
import { UI_ViewHintPop } from '@/guicode/viewuicode/activity_qq_new_year'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { SendActivity } from '@/modules/protocol/activity'
import { single } from '@/utils/single'
import { yuan } from '../cash'
import { newYearScenes } from '../scenes'
import { VoQQNewYearControl } from '../VoQQNewYearControl'

/** Asks whether to withdraw the next step, for a video. */
export class HintPopControl extends EventPage<UI_ViewHintPop> {
  static readonly getInstance = single(() => new HintPopControl(UI_ViewHintPop, newYearScenes.question))

  override initOnceWhenOnShow(): void {
    this.view.m_btn_reward_video.onClick(this, () => {
      // The id is taken before the panel hides, so the later callback does not depend on the
      // panel's state.
      const { activityID } = this
      this.hideScene()
      watchAd(VideoPlace.cashWithdrawal, () => SendActivity.__cs__p_activity_qqnewyearcashout({ activityID }))
    })
  }

  protected override draw(): void {
    const { threshold = 0 } = VoQQNewYearControl.getInstance()
    // The diamonds follow from the sum and are rounded down: a threshold of 350 with param2 at 15
    // gives 52.5, told as 52.
    const diamonds = Math.floor((threshold * this.activity.m_activityTableData.param2) / 100)
    this.view.m_withdrae_tips_txt.text = word('qq_new_year_withdraw_ask', yuan(threshold), diamonds)
  }
}
