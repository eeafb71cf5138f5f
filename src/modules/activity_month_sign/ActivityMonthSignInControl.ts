import { word } from '@/globals/word'
import { UI_ViewMonthSignIn } from '@/guicode/viewuicode/activity_month_sign_in'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showMilestones } from '@/modules/activitys/kit/milestoneTrack'
import { showCost } from '@/modules/activitys/kit/showCost'
import { showPartner, showSignDay } from '@/modules/activitys/kit/signDay'
import { CommonTipsControl } from '@/modules/common_tips/CommonTipsControl'
import { TypeCommonTips } from '@/modules/common_tips/vos/TypeCommonTips'
import { hint } from '@/modules/hint/hint'
import { canPay } from '@/modules/mall/purchases'
import { SendActivityMonthSignIn as send } from '@/modules/protocol/activitymonthsignin'
import { CardType } from '@/modules/task/new_monthcard/cards'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { game } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { single } from '@/utils/single'
import { monthSignScenes } from './scenes'
import { extraOf, type VoMonthSignBaseData } from './vos/VoMonthSignBaseData'
import { VoMonthSignControl } from './vos/VoMonthSignControl'

/** In place of a day. */
const ALL_MISSED = 0
const WITH_WAY_TO_CARD = 1
const DAYS_IN_A_ROW = 5
const FEW_DAYS = 2
const LARGE = 1.7

/** The month's calendar. It also greets the player at home. */
export class ActivityMonthSignInControl extends EventPage<UI_ViewMonthSignIn> {
  static readonly getInstance = single(
    () => new ActivityMonthSignInControl(UI_ViewMonthSignIn, monthSignScenes.main),
  )

  private get month(): VoMonthSignBaseData {
    return VoMonthSignControl.getInstance().m_curSignBaseData!
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_sign.onClick(this, this.sign)
    this.view.m_btn_repair.onClick(this, () => this.repair(ALL_MISSED))
  }

  protected override draw(): void {
    const { view, month } = this
    view.m_txt_title.text = word('month_sign_in_num_info', word(`month_${month.m_monthNum}`))
    view.m_loader_face.url = month.picture
    view.m_txt_days.text = word('common_sum_days', month.m_signSumProTimes)
    view.c_btn_sign_state.pageIf('open', month.isDue)
    const missed = month.m_repairtDays
    view.m_btn_repair.visible = missed.length > 0
    view.m_btn_repair.m_txt_name.text = word('sign_in_make_up_all')
    if (missed.length) showCost(view.m_btn_repair, month.repairCost(missed.length))
    this.makeRoom(month.m_daySignData.length)
    showMilestones(
      view.m_sum_item,
      month.m_signSumPrizeData,
      sum => send.__cs__p_role_monthsigngetsumprize({ sum }),
      sum => word('common_sum_days', sum),
    )
    view.m_sign_item.fill(month.m_daySignData, (cell, row) => {
      const { day, prize } = row
      const state = month.stateOf(day)
      const extra = extraOf(row)
      if (day === month.today) showPartner(view.m_loader_partner, month.isDue ? extra : undefined)
      showSignDay(cell, {
        day,
        state,
        prize,
        extra,
        price: missed.includes(day) ? month.repairCost(1) : undefined,
        sign: () => (state === 'today' ? this.sign() : this.repair(day)),
      })
    })
    view.m_sign_item.turnTo(month.m_daySignData.findIndex(({ day }) => day === month.today))
  }

  /** Whoever begins at a month's end sees few days, and those large. */
  private makeRoom(days: number): void {
    const { c_rows: rows, m_sign_item: list } = this.view
    const rowCount = Math.ceil(days / DAYS_IN_A_ROW)
    const areFew = days <= FEW_DAYS
    rows.page = areFew ? 'a few large days' : rowCount === 1 || rowCount === 2 ? `${rowCount}` : 'many'
    list.scale(areFew ? LARGE : 1)
    list.shift(areFew ? ((1 - LARGE) * list.width) / 2 : 0, 0)
  }

  override updateOnHide(): void {
    go.nextPopUp()
  }

  private sign(): void {
    if (this.month.isDue) send.__cs__p_role_monthsignsign({ day: this.month.today })
    else hint('SigInSendGift_1')
  }

  /** A player who holds the month card is not asked first, and reads the price on what they tap. */
  private repair(day: number): void {
    const days = this.month.m_repairtDays.filter(missed => day === ALL_MISSED || missed === day)
    if (!days.length) return void hint('refusal_limit')
    const cost = this.month.repairCost(days.length)
    const request = (): void => {
      if (canPay([cost])) send.__cs__p_role_monthsignrepair({ day })
    }
    if (VoNewMonthCardControl.getInstance().privilegesOf(CardType.ordinary)) return void request()
    const question = word(
      day === ALL_MISSED ? 'activity_month_sign_by_all' : 'activity_month_sign_by_day',
      cost.dropNum,
    )
    CommonTipsControl.getInstance().openCommonTipsView(
      TypeCommonTips.Common_Tips_type_8,
      question,
      request,
      game.mayRecharge() ? WITH_WAY_TO_CARD : 0,
    )
  }
}
