import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewLuckyTime } from '@/guicode/viewuicode/activity_lucky_time'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { EventType } from '@/modules/activitys/EventType'
import { eventNews } from '@/modules/activitys/events'
import { showDrops } from '@/modules/panels/drops'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { LuckyTimeTableData } from '@/staticdata/events'
import { single } from '@/utils/single'
import { OpenType } from '../luckyRules'
import { luckyTimeScenes } from '../scenes'
import { VoLuckyTimeControl } from '../vos/VoLuckyTimeControl'

/** Offers a lucky box for a video. The server's reply closes it. */
export class LuckyTimeControl extends PanelControl<UI_ViewLuckyTime> {
  static readonly getInstance = single(() => new LuckyTimeControl(UI_ViewLuckyTime, luckyTimeScenes.offer))

  private readonly store = VoLuckyTimeControl.getInstance()
  private hasTried = false

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_try.onClick(this, () => {
      this.hasTried = true
      watchAd(VideoPlace.luckyTime, () => this.store.requestRewardData(OpenType.byAdvert))
    })
    // Whoever wanted the box and got no video hasn't given it up: it comes again.
    view.m_btn_giveUp.onClick(this, () =>
      this.hasTried ? this.hideScene() : this.store.requestRewardData(OpenType.givenUp),
    )
    view.m_btn_luxury_card.onClick(this, () => go.activity(EventType.monthCards))
  }

  /** The luxury card may be bought while the box waits. */
  override updateOnShow(): void {
    this.hasTried = false
    this.watch(eventNews, 'EVENT_NEWS')
  }

  protected override draw(): void {
    const { view } = this
    const { m_boxID, m_LuckyTimeNum } = this.store.box
    const row = LuckyTimeTableData.getData(m_boxID)
    view.m_txt_num.text = m_LuckyTimeNum + (row?.dayMaxNum ?? 0)
    view.c_is_buy_luxury_card.pageIf(
      'luxury card active',
      VoNewMonthCardControl.getInstance().checkLuxuryMonthCardState() || !game.mayRecharge(),
    )
    showDrops(view.m_list_reward, row?.dropID ?? [])
  }
}
