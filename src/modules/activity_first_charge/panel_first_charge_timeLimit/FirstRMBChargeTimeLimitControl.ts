import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewFirstRMBChargeTimeLimit } from '@/guicode/viewuicode/activity_first_charge'
import { showDrops, showItem } from '@/modules/panels/drops'
import { priceOf } from '@/modules/recharge/priceText'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { single } from '@/utils/single'
import { ONE_YUAN_OFFER } from '../offers'
import { firstChargeScenes } from '../scenes'
import { ONE_YUAN_COUNTDOWN, VoFirstRMBChargeTimeLimit } from '../vos/VoFirstRMBChargeTimeLimit'

/** The place of the prize that is shown large. */
const FEATURED = 3

/** The one-yuan offer. It closes once it is bought, or its time is up. */
export class FirstRMBChargeTimeLimitControl extends PanelControl<UI_ViewFirstRMBChargeTimeLimit> {
  static readonly getInstance = single(
    () => new FirstRMBChargeTimeLimitControl(UI_ViewFirstRMBChargeTimeLimit, firstChargeScenes.oneYuan),
  )

  override initOnceWhenOnShow(): void {
    this.view.m_btn_buy.onClick(this, () => RechargeControl.getInstance().request(ONE_YUAN_OFFER))
  }

  override updateOnShow(): void {
    this.watch(RechargeControl.getInstance(), 'EVENT_RECHARGE_CHANGE')
  }

  protected override draw(): void {
    const { view } = this
    const offer = VoFirstRMBChargeTimeLimit.getInstance()
    if (!offer.refreshFirstRMBChargeTimeLimitBtn()) return void this.hideScene()
    const prizes = offer.getFirstRMBChargeTimeLimitData()
    view.m_btn_buy.title = priceOf(ONE_YUAN_OFFER)
    showItem(view.m_item_featured, prizes.at(FEATURED))
    showDrops(
      view.m_list_reward,
      prizes.filter((_, i) => i !== FEATURED),
    )
    this.countdown(view.m_txt_time, ONE_YUAN_COUNTDOWN, { ended: () => this.hideScene() })
  }
}
