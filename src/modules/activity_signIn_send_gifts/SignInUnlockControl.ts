import { UI_ViewSignInSendGiftsVipRewardPreview } from '@/guicode/viewuicode/activity_signIn_send_gifts'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showDrops } from '@/modules/panels/drops'
import { priceOf } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { single } from '@/utils/single'
import { signInGiftScenes } from './scenes'
import { daysOf, getTimeLine, termsOf, VoSignInSendGiftsControl } from './vos/VoSignInSendGiftsControl'

/** Sells a locked track, and closes once it is bought. */
export class SignInUnlockControl extends EventPage<UI_ViewSignInSendGiftsVipRewardPreview> {
  static readonly getInstance = single(
    () => new SignInUnlockControl(UI_ViewSignInSendGiftsVipRewardPreview, signInGiftScenes.unlock),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_buy.onClick(this, () =>
      RechargeControl.getInstance().buy(termsOf(this.activity).rechargeID),
    )
  }

  protected override draw(): void {
    const { view, activity: track } = this
    if (!VoSignInSendGiftsControl.getInstance().isLocked(track)) return void this.hideScene()
    view.m_txt_period.text = getTimeLine(track)
    view.m_btn_buy.title = priceOf(termsOf(track).rechargeID)
    showDrops(
      view.m_list_reward,
      daysOf(track).flatMap(({ prize }) => prize),
    )
  }
}
