/*
 * Keeps the duel page in step with the clock and the player's record. Each draw takes the current
 * state and its end from the store, fills in score, rank, tickets, team and next reward, and sets
 * a countdown whose end draws the page again, so one state follows another while it is open. Team
 * and reward choices leave as messages to the server; the record is only read here. The `closing`
 * signal links the page to the team chooser, which must not outlive the state it was opened in.
 */
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ViewDuelMatchMain } from '@/guicode/viewuicode/activity_duel_match'
import { hasStock } from '@/modules/activitys/gears'
import { EventPage } from '@/modules/activitys/kit/EventPage'
import { showCost, showPurse } from '@/modules/activitys/kit/showCost'
import { hasFinishedTask, waitsInTasks } from '@/modules/activitys/tasks'
import { FightType } from '@/modules/battle/base/fightTypes'
import { dress } from '@/modules/game_role_closet/dress'
import { VORoleClosetControl } from '@/modules/game_role_closet/vos/VORoleClosetControl'
import { RankListRequestControl } from '@/modules/game_setting/panel_rank/vos/RankListRequestControl'
import { showTeamButtons, watchHeroes } from '@/modules/herocultivatemain/plugParts'
import { bandsOfList } from '@/modules/panels/rankPrizes'
import { pickModeTeam } from '@/modules/playassemble/kit/pickModeTeam'
import { RankPrizesControl } from '@/modules/playassemble/kit/RankPrizesControl'
import { showPartnerDrop } from '@/modules/playassemble/kit/showPartnerDrop'
import { tellOfRuneChange } from '@/modules/playassemble/kit/showRun'
import { showStep } from '@/modules/playassemble/kit/showSteps'
import { showTeam, showTeamGem } from '@/modules/playassemble/kit/showTeam'
import { SendActivity } from '@/modules/protocol/activity'
import { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'
import { checkCanMatch } from './checkCanMatch'
import { battleBonus } from './duelRules'
import { DuelMatchControl } from './match/DuelMatchControl'
import { DuelMatchRankControl } from './rank/DuelMatchRankControl'
import { duelScenes } from './scenes'
import { DuelMatchShopControl } from './shop/DuelMatchShopControl'
import { DuelMatchTaskControl } from './task/DuelMatchTaskControl'
import { DUEL_RANKS, duelRowOf, VoDuelMatchControl } from './vos/VoDuelMatchControl'

/**
 * Holds the getter and not the instance, so the control is made only when first used.
 */
const ranks = RankListRequestControl.getInstance

export class DuelMatchMainControl extends EventPage<UI_ViewDuelMatchMain> {
  static readonly getInstance = single(() => new DuelMatchMainControl(UI_ViewDuelMatchMain, duelScenes.main))

  private readonly store = VoDuelMatchControl.getInstance()
  /**
   * Remembers an offer made before the page was on stage.
   */
  private opensOnShop = false

  private get record() {
    return this.store.getServerData(this.activityID)
  }

  private get rankText(): string {
    const ranking = ranks().pageOf(DUEL_RANKS)
    // A player with a score but no ranking loaded yet gets an empty text, so that no wrong place
    // flashes up. Without a score, or with place 0, a fixed word stands in for the number.
    if (this.record.totalScore && !ranking) return ''
    const place = this.record.totalScore && ranking?.playerdata?.realrank
    return word('duel_match_txt_rank', place || word('UI_describe_97'))
  }

  /** Opens what still brings tickets over the page, now or as soon as that is there. */
  offerTickets(): void {
    // Off stage this only leaves the wish, and `updateOnShow` calls again. That second call finds
    // the page on stage and clears the flag.
    this.opensOnShop = !this.isOnStage
    if (!this.isOnStage) return
    const { activityID, activity } = this
    // Tasks that still hold tickets come before the shop. If neither has any, nothing opens.
    const isFree = waitsInTasks(activityID, duelRowOf(activityID).cost[0].dropID)
    if (isFree) DuelMatchTaskControl.getInstance().showScene(activity)
    else if (hasStock(this.store.gearsOnSale(activity)))
      DuelMatchShopControl.getInstance().showScene(activity)
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    for (const button of [view.m_btn_join, view.m_btn_set]) button.onClick(this, this.chooseTeam)
    view.m_btn_fight.m_txt_name.text = word('duel_match_fight')
    view.m_btn_fight.onClick(this, () => {
      if (checkCanMatch(this.activityID)) DuelMatchControl.getInstance().showScene(this.activity)
    })
    view.m_btn_tasks.onClick(this, () => DuelMatchTaskControl.getInstance().showScene(this.activity))
    view.m_btn_rank.onClick(this, () => DuelMatchRankControl.getInstance().showScene(this.activity))
    view.m_btn_rewards.onClick(this, () =>
      RankPrizesControl.getInstance().openScene(bandsOfList(DUEL_RANKS), this.rankText),
    )
    view.m_btn_shop.onClick(this, () => DuelMatchShopControl.getInstance().showScene(this.activity))
    // Given as functions, so that the marks can be worked out again when tasks or stock change.
    this.redPoint(view.m_btn_tasks, () => hasFinishedTask(this.activityID))
    this.redPoint(view.m_btn_shop, () => this.store.gearsOnSale(this.activity).some(gear => gear.leftNum))
  }

  override updateOnShow(): void {
    this.store.curActivity = this.activity
    watchHeroes(this)
    ranks().shownOn(this)
    this.askForRank()
    if (this.store.getData(this.activityID).runeChg) tellOfRuneChange()
    // Put off to the end of the frame, so the rest of the opening is done before another scene
    // covers the page.
    if (this.opensOnShop) timer.atFrameEnd(this, this.offerTickets)
  }

  override updateOnHide(): void {
    // The prizes were opened from this page and would otherwise stay behind without it.
    RankPrizesControl.getInstance().hideScene()
  }

  protected override draw(): void {
    const { view, record } = this
    const { state, end } = this.store.checkCurrentTimeInfo(this.activity)
    view.c_state.page = state
    view.c_join.pageIf('joined', record.isEnter)
    view.m_txt_line.visible = state === 'battle'
    view.m_txt_total_score.text = record.totalScore
    view.m_txt_rank.text = this.rankText
    const [ticket] = duelRowOf(this.activityID).cost
    showPurse(view.m_loader_ticket, view.m_txt_tickets, ticket)
    showCost(view.m_btn_fight, ticket)
    const hasTicket = this.store.hasTicket(this.activity)
    // Without a ticket the fight button is grey, but the team stays editable as long as another
    // day follows. Only on the last day without a ticket do the team buttons and the partner drop
    // go away.
    const mayFightAgain = hasTicket || !this.activity.isLastDay
    view.m_btn_fight.grayed = !hasTicket
    view.m_list_button.visible = mayFightAgain
    showPartnerDrop(view.m_itemPartnerDrop, FightType.duelMatch, mayFightAgain)
    this.countdown(view.m_txt_state, end, {
      word: `duel_match_txt_state_${state}`,
      // `state` here is the one that was drawn and has now ended, not the one that begins.
      ended: () => {
        // Nobody waits for another team any more, or looks for a partner.
        this.closing.event('CLOSED')
        DuelMatchControl.getInstance().hideScene()
        // The place in which the player has finished.
        if (state === 'battle') this.askForRank()
        // Reads the next state from the store and starts the countdown for it.
        this.redraw()
      },
    })
    this.refreshHeros()
    this.refreshReward()
  }

  private askForRank(): void {
    // Without a score there is no place to ask for.
    if (this.record.totalScore) ranks().requestRankData(DUEL_RANKS, 1, this.activityID)
  }

  private refreshHeros(): void {
    const { view, activityID, record } = this
    const row = duelRowOf(activityID)
    const team = this.store.teamOf(activityID)
    const { ticketPower: power, ticketPowerTimes: most } = row
    // Only the first `most` duels add power: with a limit of 5, 7 duels count as 5.
    const counted = Math.min(record.battleTimes, most)
    // The line about growing power needs both room below the limit and duels still to come. At 3
    // of 5 with two to come it shows; at 5 of 5, or with none to come, it is empty.
    const mayGrow = counted < most && this.store.duelsToCome(this.activity) > 0
    dress(view.m_item_role, VORoleClosetControl.getInstance().curShowEquipment)
    // Looks at the state when tapped. Outside the battle state an empty place does nothing.
    const fillPlace = () => view.c_state.page === 'battle' && this.chooseTeam()
    showTeam(view.m_list_hero, team.heroes, fillPlace)
    showTeamGem(view.m_item_gem, record.gemMap.values, true, fillPlace)
    showTeamButtons(view.m_list_button, team)
    view.m_itemFightValue.m_txt_fighting.text = this.store.fightValue(activityID)
    view.m_txt_info.text = mayGrow ? word('duel_match_txt_battle_time_fight_value', power, counted, most) : ''
    view.m_txt_info1.text = word('duel_match_txt_battle_time_fight_value1', battleBonus(row, counted))
  }

  private refreshReward(): void {
    const { view, activityID } = this
    const reward = this.store.nextReward(activityID)
    // The most duels the player can still reach: 4 fought and 3 to come make 7, so a reward at 7
    // still waits and one at 8 is too late.
    const inReach = this.record.battleTimes + this.store.duelsToCome(this.activity)
    const isTooLate = reward && reward.need > inReach
    view.c_over.page = isTooLate ? 'too late' : reward ? 'one waits' : 'all claimed'
    // With all claimed the controller page is already set, and there is no reward to fill in.
    if (!reward) return
    const { need } = reward
    // Progress stops at the goal, so 9 duels towards a reward at 5 read as 5.
    view.m_txt_task.text = word(
      'duel_match_txt_battle_time',
      need,
      Math.min(this.record.battleTimes, need),
      need,
    )
    // The server is told the number of duels the reward needs, which serves as its key.
    showStep(
      view.m_item_reward,
      reward,
      () => '',
      () => SendActivity.__cs__p_activity_duelmatch_receive_reward({ activityID, battleTimes: need }),
    )
  }

  /**
   * Serves joining, changing the team and tapping an empty place alike; `isNew` tells the chooser
   * whether the player has entered yet. `closing` is handed on so that the end of a state can shut
   * the chooser.
   */
  chooseTeam(): void {
    const { activityID, record, closing } = this
    const bubble = word(`duel_match_text_match_info_${this.activity.clientType}`)
    const choice = {
      fightType: FightType.duelMatch,
      disabled: duelRowOf(activityID).banHeros,
      isNew: !record.isEnter,
      bubble,
      closing,
    }
    pickModeTeam(record, choice, (ids, gemID) => {
      const heroMap = new HashMap<number, { heroID: number }>()
      const gemMap = new HashMap<number, number>()
      // Slots count from 0 in the order in which the chooser gives the heroes.
      for (const [slot, heroID] of ids.values.entries()) heroMap.putObj(slot, { heroID })
      // With no gem the map stays empty, and sending it empty is how a gem is taken out.
      if (gemID) gemMap.putObj(0, gemID)
      SendActivity.__cs__p_activity_duelmatch_uphero({ activityID, heroMap })
      // Sent only on a change, with 0 for no gem: from 0 to 0 sends nothing, from 12 to 0 sends
      // the empty map. The heroes go out on every choice.
      if (gemID !== (record.gemMap.values[0]?.gemID ?? 0))
        SendActivity.__cs__p_activity_duelmatch_upgem({ activityID, gemMap })
    })
  }
}
