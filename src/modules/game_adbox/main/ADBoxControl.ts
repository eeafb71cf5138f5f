import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import {
  UI_ItemADBOXSignInLegendReward,
  UI_ItemADBOXSignInReward,
  UI_ViewADBox,
} from '@/guicode/viewuicode/game_adbox'
import { CustomAdControl } from '@/modules/Advert/CustomAdControl'
import { openMonthCards } from '@/modules/mall/mallWays'
import { MeControl } from '@/modules/me_data/MeControl'
import { itemsOf, showItem } from '@/modules/panels/drops'
import { SendADBox } from '@/modules/protocol/adbox'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import type { TotalWatchADBoxTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import { ADBoxInfoControl } from '../info/ADBoxInfoControl'
import { adBoxScenes } from '../scenes'
import { VoADBoxControl } from '../vo/VoADBoxControl'

/** A week of boxes, each for a day's videos. */
export class ADBoxControl extends PanelControl<UI_ViewADBox> {
  static readonly getInstance = single(() => new ADBoxControl(UI_ViewADBox, adBoxScenes.main))

  private readonly store = VoADBoxControl.getInstance()

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_adbox_info.onClick(this, () => ADBoxInfoControl.getInstance().scene.showScene())
    view.m_btn_get.onClick(this, this.claim)
    view.m_btn_leave.onClick(this, openMonthCards)
  }

  override updateOnShow(): void {
    this.watch(this.store, 'adbox_change')
    // A card that is bought from here takes its offer away.
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE')
    CustomAdControl.getInstance().showCustomAd()
  }

  override updateOnHide(): void {
    CustomAdControl.getInstance().hideCustomAd()
  }

  protected override draw(): void {
    const { view, store } = this
    const hasCard =
      VoNewMonthCardControl.getInstance().checkLuxuryMonthCardState() ||
      MeControl.getInstance().voRole.lifeTimeCard
    view.m_progress_bar.max = store.progress.max
    view.m_progress_bar.value = store.progress.value
    view.c_is_get.page = store.voADBoxData.isReceive
      ? 'claimed'
      : store.getRedPointState()
        ? 'claimable'
        : 'not yet'
    view.m_btn_leave.visible = !hasCard
    const days = store.getADBoxReward()
    view.m_list_ad_reward.fillMixed(
      days,
      day => (day === days.at(-1) ? UI_ItemADBOXSignInLegendReward : UI_ItemADBOXSignInReward).url,
      (cell, day) => this.showDay(cell as UI_ItemADBOXSignInReward, day),
    )
  }

  private showDay(
    cell: UI_ItemADBOXSignInReward,
    { day, prizeID, extraPrizeId }: TotalWatchADBoxTableData,
  ): void {
    const { watchADDay, isReceive } = this.store.voADBoxData
    const isToday = day === watchADDay
    const isClaimable = isToday && this.store.getRedPointState()
    cell.m_txt_day.text = word('adbox_day', day)
    cell.c_is_today.pageIf('today', isToday)
    cell.c_get.page = isClaimable
      ? 'claimable'
      : day < watchADDay || (isToday && isReceive)
        ? 'claimed'
        : 'to come'
    showItem(cell, itemsOf(prizeID)[0], !isClaimable)
    if (cell instanceof UI_ItemADBOXSignInLegendReward)
      showItem(cell.m_item_extra, itemsOf(extraPrizeId)[0], !isClaimable)
    cell.setClick(this, () => isClaimable && this.claim())
  }

  private claim(): void {
    const today = this.store.getADBoxReward().find(row => row.day === this.store.voADBoxData.watchADDay)
    SendADBox.__cs__p_role_totalwatchadboxreceiveprize({ isPrize: true, isExtra: !!today?.extraPrizeId })
  }
}
