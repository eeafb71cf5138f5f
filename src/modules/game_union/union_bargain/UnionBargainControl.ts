import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ViewUnionBargain } from '@/guicode/viewuicode/game_union'
import { AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showCostButton } from '@/modules/items/showCostButton'
import { canPay } from '@/modules/mall/purchases'
import { showDrops } from '@/modules/panels/drops'
import { isComing } from '@/modules/panels/replies'
import { SendSociaty, sociaty } from '@/modules/protocol/sociaty'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { GuildTabPage } from '../GuildPanel'
import { guildScenes } from '../scenes'
import { UnionTabControl } from '../UnionTabControl'
import { bargainHours, judgeIsOpen, VOUnionBargainControl } from '../vo/VOUnionBargainControl'
import { UnionNoneBargainInfoControl } from './UnionNoneBargainInfoControl'

/** On a slow line the price comes up under a finger that still means to cut. For so long it can't be paid. */
const NOTICE_MS = 400

/** The day's offer, and who has cut how much off it. */
export class UnionBargainControl extends GuildTabPage<UI_ViewUnionBargain> {
  static readonly getInstance = single(
    () => new UnionBargainControl(UI_ViewUnionBargain, guildScenes.bargain),
  )

  protected readonly tab = 'bargain'
  private readonly store = VOUnionBargainControl.getInstance()
  private turnedAt = 0
  /** Since the page was opened. */
  private hasCut = false

  /** Somebody can still cut the price. */
  private get mayFall(): boolean {
    return this.store.cuts.length < this.store.possibleCuts
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_haggle.onClick(this, () => {
      this.hasCut = true
      SendSociaty.__cs__p_sociaty_bargainirg({})
    })
    this.view.m_btn_info.onClick(this, () => UnionNoneBargainInfoControl.getInstance().scene.showScene())
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.hasCut = false
    this.watch(this.store, 'BARGAIN_CHANGE')
    this.watch(this.guilds, 'CHANGE_UNION_DATA')
    this.keepFresh(() => SendSociaty.__cs__p_sociaty_getbargainirgdata({}))
  }

  override updateOnHide(): void {
    UnionNoneBargainInfoControl.getInstance().hideScene()
  }

  protected override drawPage(): void {
    const { view, store } = this
    const { row, m_bargainData: offer } = store
    // Not by `visible`: a panel over the page hides it by that, and a drawing must not bring it back.
    view.alpha = row ? 1 : 0
    if (!row || !offer) return void isComing(sociaty.Sociaty_GetBargainirgData)
    const price = { ...row.cost[0], dropNum: offer.currPrice }
    const state = store.getCanHaggleState()
    if (view.c_state.selectedIndex !== state) this.turnedAt = timer.now
    view.c_state.selectedIndex = state
    view.c_haggleRatio.selectedIndex = store.getHaggleRatio()
    view.m_txt_tip.visible = this.mayFall
    view.m_txt_recharge_num.text = offer.currPrice
    view.m_txt_original_price.text = word('union_bargain_original_price', row.cost[0].dropNum)
    view.m_txt_total_bargain.text = word('union_bargain_total', store.getTotalBargain())
    view.m_txt_haggleCount.text = word('union_bargain_count', store.cuts.length, store.possibleCuts)
    showDrops(view.m_list_reward, row.prize)
    showCostButton(view.m_btn_buy, price)
    view.m_btn_buy.setClick(this, () => this.buy(price))
    view.c_log.pageIf('cuts', store.cuts.length)
    view.m_list_log.fill(store.cuts, (line, { roleID, bargainirgValue, isBuy }, at) => {
      line.m_txt_number.text = at + 1
      line.m_txt_name.text =
        this.guilds.ServiceVOSociatyData?.member(roleID)?.nickName ?? word('union_bargain_former_member')
      line.m_txt_bargain_num.text = `-${bargainirgValue}`
      line.c_is_buy.pageIf('bought', isBuy)
    })
    this.countdown(
      view.m_txt_time,
      () => (judgeIsOpen() ? TimeUtils.getDistanceClosedTime(bargainHours()[1]) : 0),
      {
        ended: () => UnionTabControl.getInstance().setUnionTabState('chat'),
      },
    )
  }

  /** Whoever has just cut may tap on to cut more, and whoever waits may pay less. */
  private buy(price: Drop): void {
    const send = () => canPay([price]) && SendSociaty.__cs__p_sociaty_buybargainirggoods({})
    const ask = (question: string) => AlertControl.getInstance().alertTextAndBtnCost(question, price, send)
    if (timer.now - this.turnedAt <= NOTICE_MS) return
    if (this.mayFall) ask(word('union_bargain_may_fall'))
    else if (this.hasCut) ask(word('common_prompt_diamond', price.dropNum))
    else send()
  }
}
