import { PanelControl } from '@/common/scene/PanelControl'
import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import { UI_ViewSelectCooperation } from '@/guicode/viewuicode/game_match'
import { AlertButtons, AlertControl } from '@/modules/alert/panel_normal_alert/AlertControl'
import { showChampionship } from '@/modules/championship/panel/championshipItem'
import { VOChampionShipControl } from '@/modules/championship/vos/VOChampionShipControl'
import { hint } from '@/modules/hint/hint'
import { openBuffTip } from '@/modules/homepage/season/seasonBuffs'
import { VOSeasonControl } from '@/modules/homepage/vos/VOSeasonControl'
import { openMonthCards, openWeeksCard } from '@/modules/mall/mallWays'
import { MeControl } from '@/modules/me_data/MeControl'
import { explain } from '@/modules/panels/explain'
import { showPartnerDrop } from '@/modules/playassemble/kit/showPartnerDrop'
import { SendRole } from '@/modules/protocol/role'
import { ExtraType } from '@/modules/recharge/products'
import { RechargeResultControl } from '@/modules/recharge/RechargeResultControl'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { game } from '@/modules/utils/game'
import { setting } from '@/modules/utils/setting'
import { SeasonOpenTableData } from '@/staticdata/leagues'
import type { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'
import {
  bestRound,
  canDouble,
  hasLuxuryCard,
  rewardsLeft,
  rewardsPerDay,
  today,
} from '../cooperation/coopDay'
import { hasBattles, mayCooperate, whyNoSweep } from '../cooperation/mayCooperate'
import { RewardMultiple } from '../cooperation/RewardMultiple'
import { fetchRoomMenu, mayPlayWithFriends, openRoomMenu } from '../panel_room/roomWays'
import { matchScenes } from '../scenes'
import { MatchingControl } from './MatchingControl'
import { openMopUp, showRoundRewards, showSpeedUp, showTeam } from './matchParts'

/** The row of the partners' drop table that tells of co-op. */
const PARTNER_DROP = 2

/** Where a co-op battle is prepared: what the day still pays, the championship, the team, and the ways in. */
export class SelectCooperationControl extends PanelControl<UI_ViewSelectCooperation> {
  static readonly getInstance = single(
    () => new SelectCooperationControl(UI_ViewSelectCooperation, matchScenes.cooperation),
  )

  private readonly multiple = RewardMultiple.getInstance()

  override initOnceWhenOnShow(): void {
    const { view, multiple } = this
    const { m_panel_button: buttons, m_panel_operate: operate } = view
    buttons.m_btn_quick.onClick(this, this.search)
    buttons.m_btn_friend.onClick(this, this.playWithFriend)
    buttons.m_btn_mop_up.onClick(this, openMopUp)
    operate.m_btn_up.onClick(multiple, multiple.raise)
    operate.m_btn_down.onClick(multiple, multiple.lower)
    operate.m_btn_card.onClick(this, openMonthCards)
    operate.m_loader_info.onClick(this, () =>
      explain(operate.m_loader_info, word('cooperation_today_reward_multiple_pop_tips')),
    )
    view.m_check_double.onClick(this, this.switchDouble)
    view.m_loader_buff.onClick(this, () => openBuffTip(view.m_loader_buff))
  }

  override updateOnShow(): void {
    fetchRoomMenu()
    const championship = VOChampionShipControl.getInstance()
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE', 'INFORMATION_CHANGE')
    this.watch(championship, 'CHAMPIONSHIP_CHANGE')
    this.watch(this.multiple, 'MULTIPLE_CHANGE')
    this.hear(RechargeResultControl.getInstance(), 'EVENT_PAID', this.doubleAtOnce)
    this.keepFresh(() => championship.requestGetChampionshipData())
  }

  protected override draw(): void {
    const { view } = this
    view.m_txt_best.text = bestRound()
    view.m_txt_num.text = today().cooperationDayLeftNum
    view.m_txt_reward_times.text = `${rewardsLeft()}/${rewardsPerDay()}`
    view.m_panel_button.m_btn_mop_up.grayed = !!whyNoSweep()
    view.m_panel_button.m_btn_quick.grayed = view.m_panel_button.m_btn_friend.grayed = !hasBattles()
    view.m_check_double.selected = today().cooperationExtra
    view.m_check_double.grayed = !today().cooperationExtra && !canDouble()
    view.m_check_double.visible =
      VoNewMonthCardControl.getInstance().weeksCardDaysLeft > 0 || game.mayRecharge()
    showRoundRewards(this, view.m_panel_firstWin)
    showChampionship(this, view.m_panel_championship)
    showTeam(view.m_item_hero_list)
    showSpeedUp(view.m_panel_speedup)
    this.showMultiple()
    this.showSeason()
    // Only battles that still bring a reward can bring a partner.
    showPartnerDrop(view.m_itemPartnerDrop, PARTNER_DROP, rewardsLeft() > 0)
  }

  private showMultiple(): void {
    const { m_panel_operate: view } = this.view
    const { value, rewards, cost } = this.multiple
    view.visible = hasLuxuryCard() || game.mayRecharge()
    const byCard = VoNewMonthCardControl.getInstance().luxuryMotncardData?.cooperationGivePrizeNum
    view.c_privilege.pageIf('luxury card', hasLuxuryCard())
    view.c_diamond_cost.pageIf('costs diamonds', cost)
    view.m_txt_card.text = word('coop_luxury_card', byCard)
    view.m_txt_tips.text = value
      ? word('cooperation_today_reward_times_tips', rewards)
      : word('cooperation_today_reward_zero_times_tips')
    view.m_txt_multiple.text = `x${value}`
    view.m_txt_cost.text = cost
    view.m_btn_down.grayed = value <= 1
    view.m_btn_up.grayed = value >= rewardsLeft()
  }

  private showSeason(): void {
    const season = VOSeasonControl.getInstance().m_currentSeasonData
    const look = season?.seasonCooperationBuff.size ? SeasonOpenTableData.getData(season.seasonID) : undefined
    this.view.c_scene_buff.pageIf('season buffs', look)
    this.view.m_loader_buff.icon = look?.iconPanelUrl ?? ''
  }

  private search(): void {
    if (!mayCooperate()) return
    this.hideScene()
    MatchingControl.getInstance().showScene(TypeMatching.MATCH_TYPE_COOPER)
  }

  private playWithFriend(): void {
    if (!mayPlayWithFriends() || !mayCooperate()) return
    this.hideScene()
    openRoomMenu(TypeMatching.MATCH_TYPE_COOPER, Number(MeControl.getInstance().voRole.speedup))
  }

  /** Who gets the week card here has ticked the box for it. */
  private doubleAtOnce({ extraType }: RechargeTableData): void {
    if (extraType === ExtraType.weeksCard && canDouble())
      SendRole.__cs__p_role_setcooperationextra({ cooperationExtra: true })
  }

  /** The week card's holder may spend two of the day's battles on one, for a double reward. */
  private switchDouble(): void {
    const { cooperationExtra, cooperationDayLeftNum, weekCardAddCooperationExtraNum: used } = today()
    this.redraw()
    if (cooperationExtra) SendRole.__cs__p_role_setcooperationextra({ cooperationExtra: false })
    else if (VoNewMonthCardControl.getInstance().weeksCardDaysLeft <= 0) openWeeksCard()
    else if (used >= setting('week_card_add_double_cooperation_prize_num'))
      hint('homePage_weekCard_notEnough')
    else if (!rewardsLeft()) hint('match_mop_up_upper_limit')
    else if (cooperationDayLeftNum > 1) SendRole.__cs__p_role_setcooperationextra({ cooperationExtra: true })
    else
      AlertControl.getInstance().alertOnlyText(
        word('homePage_weekCard_coopNum_notEnough'),
        AlertButtons.confirm,
      )
  }
}
