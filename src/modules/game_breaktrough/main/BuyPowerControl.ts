import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { UI_ViewBuyPower } from '@/guicode/viewuicode/game_breaktrough'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { VOMythicPlusControl } from '@/modules/game_mythic_plus/vos/VOMythicPlusControl'
import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showCostButton } from '@/modules/items/showCostButton'
import { canPay } from '@/modules/mall/purchases'
import { MeControl } from '@/modules/me_data/MeControl'
import { passesClickGuard } from '@/modules/recharge/clickGuard'
import { CardType } from '@/modules/task/new_monthcard/cards'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { RoguelikeTableDataUtils } from '@/modules/utils/pve'
import { setting } from '@/modules/utils/setting'
import { single } from '@/utils/single'
import { trialsScenes } from '../scenes'
import { VORoguelikeControl } from '../vos/VORoguelikeControl'

const me = () => MeControl.getInstance().voRole

/** Stamina for a video or for diamonds. */
export class BuyPowerControl extends PanelControl<UI_ViewBuyPower> {
  static readonly getInstance = single(() => new BuyPowerControl(UI_ViewBuyPower, trialsScenes.buyPower))

  private get freeLeft(): number {
    return setting('roguelikepower_day_buy_free_max_num') - me().roguelikeFreeNum
  }

  /** Whether this player can still get some today. */
  get hasStock(): boolean {
    return !this.whyNoneSold || (this.freeLeft > 0 && VideoAdControl.getInstance().isOffered)
  }

  private get paidLeft(): number {
    return this.paidLimit - me().roguelikeCostNum
  }

  private get paidLimit(): number {
    const cards = [
      VOMythicPlusControl.getInstance().privileges,
      VoNewMonthCardControl.getInstance().privilegesOf(CardType.luxury),
    ]
    return cards.reduce(
      (sum, card) => sum + (card?.mysticRealmDailyPowerBuyNum ?? 0),
      setting('roguelikepower_day_buy_max_num'),
    )
  }

  private get price(): Drop | undefined {
    return RoguelikeTableDataUtils.getPowerTableData(Math.min(me().roguelikeCostNum + 1, this.paidLimit))
      ?.cost[0]
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_free.onClick(this, this.__on_btn_free_clickHandler)
    this.view.m_btn_cost.onClick(this, this.__on_btn_cost_clickHandler)
  }

  override updateOnShow(): void {
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE')
  }

  protected override draw(): void {
    const { view, price } = this
    view.m_txt_free_power.text = `x${setting('roguelikepower_free_num')}`
    view.m_txt_cost_power.text = `x${setting('roguelikepower_num')}`
    // The names of these two words are mixed up: the text of each fits its line here.
    view.m_txt_free_times.text = word('roguelike_buy_power_cost_count', Math.max(0, this.freeLeft))
    view.m_txt_cost_times.text = word('roguelike_buy_power_free_count', Math.max(0, this.paidLeft))
    showCostButton(view.m_btn_cost, price ?? { dropType: 0, dropID: 0, dropNum: 0 })
    view.m_btn_free.grayed = this.freeLeft <= 0
    view.m_btn_cost.grayed = !!this.whyNoneSold
  }

  private get whyNoneSold(): WordKey | undefined {
    if (this.paidLeft <= 0) return 'roguelike_word_no_cost_time'
    const isFull = me().roguelikePower >= setting('roguelikepower_final_num')
    return isFull ? 'roguelike_word_max_power' : undefined
  }

  private __on_btn_free_clickHandler(): void {
    if (this.freeLeft <= 0) hint('roguelike_word_no_free_time')
    else
      watchAd(VideoPlace.trialStamina, () => VORoguelikeControl.getInstance().requestRoguelikeBuyPower(true))
  }

  private __on_btn_cost_clickHandler(): void {
    const { price } = this
    if (this.whyNoneSold) hint(this.whyNoneSold)
    // The next one is dearer.
    else if (price && canPay([price]) && passesClickGuard())
      VORoguelikeControl.getInstance().requestRoguelikeBuyPower()
  }
}
