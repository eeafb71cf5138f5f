import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import {
  type UI_ItemWishingPoolRecieve,
  UI_ViewActivityWishingPoolHall,
} from '@/guicode/viewuicode/activity_wishing_pool'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { hasRedPoint, openEvent } from '@/modules/activitys/events'
import { gearsOf, renewsTomorrow } from '@/modules/activitys/gears'
import { DrawCourse } from '@/modules/activitys/kit/DrawCourse'
import { playDrawSound } from '@/modules/activitys/kit/drawSounds'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { buyGear } from '@/modules/activitys/kit/gearShelf'
import { tellOfWaiting } from '@/modules/activitys/kit/offerMore'
import { showCost, showPurse } from '@/modules/activitys/kit/showCost'
import { hint } from '@/modules/hint/hint'
import { showItem } from '@/modules/panels/drops'
import { wishingpool } from '@/modules/protocol/wishingpool'
import { single } from '@/utils/single'
import { wishingScenes } from '../scenes'
import { POOLS, VoWishingPoolControl } from '../vos/VoWishingPoolControl'
import { ActivityWishingPoolChoiceControl } from './ActivityWishingPoolChoiceControl'
import { ActivityWishingPoolRewardControl } from './ActivityWishingPoolRewardControl'
import { showCard } from './showCard'

/** The coin is in the water by then. */
const POP_DELAY_MS = 780

/** The prizes of the round around the one that is wished for. */
export class ActivityWishingPoolControl extends EventPage<UI_ViewActivityWishingPoolHall> {
  static readonly getInstance = single(
    () => new ActivityWishingPoolControl(UI_ViewActivityWishingPoolHall, wishingScenes.main),
  )

  private readonly store = VoWishingPoolControl.getInstance()

  private get shelf(): number {
    return POOLS[this.activity.clientType]
  }

  override initOnceWhenOnShow(): void {
    const { view, store } = this
    view.m_btn_gowish.m_txt_name.text = word('wish_pool_wish')
    view.m_btn_gowish.onClick(this, this.wish)
    view.m_hero_card.onClick(this, this.choose)
    view.m_btn_packs.onClick(this, () => openEvent(this.shelf))
    view.m_btn_reward.onClick(this, () =>
      ActivityWishingPoolRewardControl.getInstance().showScene(this.activity),
    )
    view.m_btn_free.onClick(this, () => {
      const { freeGear } = store
      if (freeGear?.leftNum) buyGear(freeGear)
      else hint(freeGear && renewsTomorrow(freeGear) ? 'wish_pool_ad_refresh_time_tips' : 'refusal_limit')
    })
    view.t_wish.hook('splash', () => playDrawSound('splash'))
    this.redPoint(view.m_btn_packs, () => hasRedPoint(this.shelf))
  }

  protected override draw(): void {
    const { view } = this
    const { clientType } = this.activity
    const round = this.store.roundOf(this.activityID)
    view.c_pool.selectedPage = clientType
    view.m_txt_title.text = this.activity.title
    this.showFreeCoins()
    if (!round) return
    const [price] = round.row.costItem
    view.m_txt_round.text = word('wish_pool_round', round.number)
    showCost(view.m_btn_gowish, price)
    showPurse(view.m_loader_use, view.m_txt_use, price)
    showCard(view.m_hero_card, round.finalReward)
    for (const [at, prize] of round.row.prize.entries()) {
      this.slotAt(at).c_state.page = round.isWon(at) ? 'claimed' : 'plain'
      showItem(this.slotAt(at), prize)
    }
  }

  private showFreeCoins(): void {
    const { m_btn_free: button } = this.view
    const gear = this.store.freeGear
    button.visible = !!gear
    button.grayed = !gear?.leftNum
    button.title = `+${gear?.prize[0].dropNum}`
  }

  private slotAt(at: number): UI_ItemWishingPoolRecieve {
    return this.view.getChild<UI_ItemWishingPoolRecieve>(`item${at}`)!
  }

  private choose(): void {
    ActivityWishingPoolChoiceControl.getInstance().showScene(this.activity)
  }

  private wish(): void {
    const { view, store, activityID } = this
    const round = store.roundOf(activityID)
    if (!round) return
    if (!round.finalReward) {
      hint('wish_pool_choose_final')
      return void this.choose()
    }
    // Their button is on this page. Where no video can be had for them, the packs are offered.
    if (!store.canWish(activityID) && store.freeGear?.leftNum && VideoAdControl.getInstance().isReady)
      return void tellOfWaiting(round.row.costItem[0])
    DrawCourse.getInstance().start(this, {
      message: wishingpool.Activity_ActivityWishingPoolInput,
      request: { activityID },
      cost: round.row.costItem,
      shop: { open: () => openEvent(this.shelf), packs: () => gearsOf(this.shelf) },
      play: ({ prizeIndex, rewards }, done) => {
        view.t_wish.play()
        timer.once(POP_DELAY_MS, this, this.addPopDelay, [prizeIndex, rewards.length > 1, done])
      },
      stop: () => timer.clear(this, this.addPopDelay),
    })
  }

  private addPopDelay(slot: number, isLast: boolean, done: () => void): void {
    playDrawSound(isLast ? 'grand' : 'win')
    this.slotAt(slot).t_pop.play(isLast ? () => this.view.m_hero_card.t_won.play(done) : done)
  }
}
