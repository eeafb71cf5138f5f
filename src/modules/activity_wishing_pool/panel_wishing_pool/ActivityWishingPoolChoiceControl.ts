import { UI_ViewActivityWishingPoolChoice } from '@/guicode/viewuicode/activity_wishing_pool'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { SendWishingPool } from '@/modules/protocol/wishingpool'
import { single } from '@/utils/single'
import { wishingScenes } from '../scenes'
import { VoWishingPoolControl } from '../vos/VoWishingPoolControl'
import { showCard } from './showCard'

/** The choice of the final prize. It can be changed until the round's last wish. */
export class ActivityWishingPoolChoiceControl extends EventPage<UI_ViewActivityWishingPoolChoice> {
  static readonly getInstance = single(
    () => new ActivityWishingPoolChoiceControl(UI_ViewActivityWishingPoolChoice, wishingScenes.choice),
  )

  private readonly store = VoWishingPoolControl.getInstance()
  private finalReward = 0

  override initOnceWhenOnShow(): void {
    this.view.m_btn_conform.onClick(this, () => {
      const { activityID, finalReward } = this
      SendWishingPool.__cs__p_activity_chooseactivitywishingpoolfinalreward({ activityID, finalReward })
      this.hideScene()
    })
  }

  override updateOnShow(): void {
    this.finalReward = this.store.roundOf(this.activityID)?.finalReward?.dropID ?? 0
  }

  protected override draw(): void {
    const { view } = this
    view.m_btn_conform.enabled = !!this.finalReward
    view.m_list_choice.fill(this.store.roundOf(this.activityID)?.row.choosePool ?? [], (card, prize) => {
      card.name = `choice_${prize.dropID}`
      card.c_mark.pageIf('marked', prize.dropID === this.finalReward)
      showCard(card, prize)
      card.setClick(card, () => {
        this.finalReward = prize.dropID
        this.redraw()
      })
    })
  }
}
