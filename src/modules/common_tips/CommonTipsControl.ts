import { PanelControl } from '@/common/scene/PanelControl'
import { serverSeconds } from '@/common/time/serverClock'
import { type Done, tell } from '@/engine/Callback'
import { escapeMarkup } from '@/engine/escapeMarkup'
import { stage } from '@/engine/Stage'
import { word } from '@/globals/word'
import type { WordKey } from '@/globals/words'
import { UI_ViewCommonTips } from '@/guicode/viewuicode/game_common_tips'
import { EventType } from '@/modules/activitys/EventType'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { leadToPrize } from '@/modules/item_datas/unclaimed'
import { MeControl } from '@/modules/me_data/MeControl'
import { fitToLine } from '@/modules/panels/fitToLine'
import { SendMall } from '@/modules/protocol/mall'
import type { PTCL_TReportRoleData } from '@/modules/protocol/reportmsg'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { holds } from '@/modules/utils/owned'
import { ItemTableData } from '@/staticdata/items'
import type { Int64 } from '@/utils/Int64'
import { single } from '@/utils/single'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { commonTipsScenes } from './scenes'
import { ticketOffer } from './ticketOffer'
import { CommonTipsSever } from './vos/CommonTipsSever'
import { TypeCommonTips } from './vos/TypeCommonTips'

const {
  Common_Tips_type_0: NOTICE,
  Common_Tips_type_1: SECOND_NOTICE,
  Common_Tips_type_2: REPORT,
  Common_Tips_type_3: TICKET,
  Common_Tips_type_8: SIGN_IN,
  Common_Tips_type_9: STRENGTHEN,
  Common_Tips_type_10: THIRD_NOTICE,
} = TypeCommonTips

/** Confirming these only closes them. */
const NOTICES: readonly number[] = [NOTICE, SECOND_NOTICE, TICKET, THIRD_NOTICE]
/** These are asked anew on another day. */
const OF_THE_DAY: readonly number[] = [TICKET, SIGN_IN]
// The two warnings before equipment is used up: some of it is wasted; some of it is precious.
const WASTED = '1'
const PRECIOUS = '2'

export interface Opponent {
  readonly roleID: Int64
  readonly nickName: string
  readonly bRobot?: boolean
}

interface ReportedFight {
  readonly opponent: Opponent
  readonly fightType: number
  /** In server seconds; 0 for now. */
  readonly fightTime: number
}

/** Asks before small things are done. `TypeCommonTips` says which. */
export class CommonTipsControl extends PanelControl<UI_ViewCommonTips> {
  static readonly getInstance = single(() => new CommonTipsControl(UI_ViewCommonTips, commonTipsScenes.tips))

  /** What the server said of the player's reports. */
  readonly reports = perRole(() => ({
    m_reportData: [] as readonly PTCL_TReportRoleData[],
    /** How many the player may still send. Until the server has said, one can be tried. */
    m_reportNum: 1,
  }))
  /** A ticket was bought here, to be used when it comes. */
  m_exchangeTicket = false

  private readonly server = CommonTipsSever.getInstance()
  private m_choose_Tital_Txt = NOTICE
  private m_concent_txt = ''
  private m_handler: Done | null | undefined
  private m_chooseBtn = 0
  private m_show_cancel_Btn = false
  private answer: WordKey = 'common_ensure'
  private m_roleData: ReportedFight | undefined

  // --- for features ---

  /** Opens the dialog. The handler runs once, if the player confirms. A question's `answer` says what that does. */
  openCommonTipsView(
    type: number = NOTICE,
    content = '',
    handler?: Done | null,
    chooseBtn = 0,
    showCancel = false,
    answer: WordKey = 'common_ensure',
  ): void {
    this.m_choose_Tital_Txt = type
    this.m_concent_txt = content
    this.m_handler = handler
    this.m_chooseBtn = chooseBtn
    this.m_show_cancel_Btn = showCancel
    this.answer = answer
    this.scene.showScene()
  }

  /** Says whom the open dialog reports. */
  setFightMsgData(fightType: number, opponent: Opponent, fightTime = 0): void {
    this.m_roleData = { opponent, fightType, fightTime }
    this.redraw()
  }

  /** Uses a ticket, if the player has one. */
  __usedAdertTickets(): void {
    if (game.ownCount(ItemId.adTicket, 1) > 0) this.server.sendAdvertTicket()
  }

  // --- for the scene ---

  override initOnceWhenOnShow(): void {
    const { view } = this
    for (const button of [view.m_btn_ensure, view.m_btn_ensure_1, view.m_btn_sure_1, view.m_btn_sign_cost])
      button.onClick(this, this.confirm)
    for (const button of [view.m_btn_close, view.m_btn_cancel, view.m_btn_sign_cancel])
      button.onClick(this, this.hideScene)
    view.m_btn_useTicket.onClick(this, this.useTicket)
    view.m_btn_video.onClick(this, this.watchVideo)
    view.m_btn_goto.onClick(this, () => go.activity(EventType.monthCards))
  }

  override updateOnShow(): void {
    this.m_exchangeTicket = false
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE')
    this.hear(ZeroTimeRefreshControl.getInstance(), 'ZERO_TIME_REFRESH', this.beginDay)
  }

  override updateOnHide(): void {
    this.m_roleData = undefined
    game.releaseTimeBox()
  }

  /** What was to be paid for may be gone, or cost more. */
  private beginDay(): void {
    if (!OF_THE_DAY.includes(this.m_choose_Tital_Txt)) return
    this.hideScene()
    hint('new_day_begun')
  }

  protected override draw(): void {
    const { view, m_choose_Tital_Txt: type } = this
    view.c_type.selectedIndex = type
    view.m_btn_ensure.title = word(this.answer)
    // A player can always think better of a report.
    view.c_cancel_btn.pageIf('with cancel button', this.m_show_cancel_Btn || type === REPORT)
    // Whoever buys the card there comes back to the question.
    const holdsCard = VoNewMonthCardControl.getInstance().checkMonthCardState() > 0
    view.c_month_btn_type.selectedIndex = holdsCard ? 0 : this.m_chooseBtn
    view.c_showItemNum.pageIf('ticket part shown', type === TICKET)
    if (type === TICKET) this.showTicket()
    const text = this.textOf(type)
    // Each stands where its types have room for it.
    for (const field of [
      view.m_txt_content,
      view.m_txt_content_1,
      view.m_txt_content_2,
      view.m_txt_content_3,
    ]) {
      field.text = text
      if (field.shown) fitToLine(view, field)
    }
  }

  private textOf(type: number): string {
    if (type === REPORT)
      return word('common_tips_report', escapeMarkup(this.m_roleData?.opponent.nickName ?? ''))
    if (type === STRENGTHEN)
      return word(
        this.m_concent_txt === WASTED ? 'common_tips_equip_exp_over' : 'common_tips_equip_quality_high',
      )
    if (type !== TICKET) return this.m_concent_txt
    const price = this.isBuying && ticketOffer()?.price
    if (!price) return word('common_tips_ticket_use')
    const name = word(ItemTableData.getData(price.dropID)?.name_word)
    return word('common_tips_ticket_buy', price.dropNum, name)
  }

  private showTicket(): void {
    const { view } = this
    const item = ItemTableData.getData(ItemId.adTicket)
    view.m_item_img.url = item?.icon ?? ''
    view.m_item_txt.text = word(item?.name_word)
    view.m_item_num.text = `x${game.ownCount(ItemId.adTicket, 1)}`
    const isBuying = game.ownCount(ItemId.adTicket, 1) <= 0
    view.m_btn_video.visible = !!this.m_handler
    view.m_btn_useTicket.c_show_type.pageIf('buy a ticket', isBuying)
    view.m_btn_useTicket.title = word(isBuying ? 'common_tips_ticket_btn_buy' : 'common_tips_ticket_btn_use')
  }

  private get isBuying(): boolean {
    return this.view.m_btn_useTicket.c_show_type.selectedIndex > 0
  }

  // --- buttons ---

  private confirm(): void {
    const { m_choose_Tital_Txt: type, m_handler: handler } = this
    if (type === STRENGTHEN && this.m_concent_txt === WASTED && game.usesUpPrecious()) {
      this.m_concent_txt = PRECIOUS
      this.redraw()
      // The next tap on this button answers another question, so a quick double tap must not count.
      stage.pointer.forgetThing(this.view.displayObject)
      return
    }
    if (type === REPORT) this.report()
    this.m_handler = undefined
    this.hideScene()
    // Called last: it may open the next dialog.
    if (type !== REPORT && !NOTICES.includes(type)) tell('tips', handler)
  }

  private report(): void {
    const { m_roleData: fight, reports } = this
    const isReported = reports.m_reportData.some(({ roleId }) => roleId.equal(fight?.opponent.roleID))
    if (!isReported && !reports.m_reportNum) return void hint('report_none_left')
    if (!fight || isReported || fight.opponent.bRobot) return void hint('report_success_tips')
    const { roleID, nickName } = fight.opponent
    const now = Math.floor(serverSeconds())
    this.server.sendFightReportMsg(roleID, fight.fightTime || now, fight.fightType, nickName)
  }

  private useTicket(): void {
    if (!this.isBuying) this.server.sendAdvertTicket()
    else if (!this.buyTicket()) return
    this.hideScene()
  }

  /** The player keeps their ticket. */
  private watchVideo(): void {
    const { m_handler: handler } = this
    this.m_handler = undefined
    this.hideScene()
    tell('tips', handler)
  }

  private buyTicket(): boolean {
    const offer = ticketOffer()
    if (leadToPrize(ItemId.adTicket, 1)) return false
    if (offer && leadToPrize(offer.price.dropID, offer.price.dropNum)) return false
    if (!offer || !holds(offer.price)) {
      hint('common_prompt_gold_insufficient')
      return false
    }
    this.m_exchangeTicket = true
    SendMall.__cs__p_role_onexchange({ exchangeID: offer.exchangeID, exchangeNum: 1, groupID: offer.groupID })
    return true
  }
}
