import { PanelControl } from '@/common/scene/PanelControl'
import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import { UI_ViewGoldLeagueMain } from '@/guicode/viewuicode/game_goldLeague'
import { BattleMode } from '@/modules/activitys/vos/VOActivityInfo'
import { RankListRequestControl } from '@/modules/game_setting/panel_rank/vos/RankListRequestControl'
import { MatchingControl } from '@/modules/gameMatch/panel_matching/MatchingControl'
import { SelectMatchNewControl } from '@/modules/gameMatch/panel_matching/SelectMatchNewControl'
import { showCardsHeld } from '@/modules/herocultivatemain/cardProgress'
import { hint } from '@/modules/hint/hint'
import { chooseArray } from '@/modules/item_datas/lineUps'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { showMatchButton } from '@/modules/leagues/showMatchButton'
import { showPodium } from '@/modules/leagues/showPodium'
import { showWinPrizes } from '@/modules/leagues/showWinPrizes'
import { formText, startLeagueMatch } from '@/modules/leagues/startLeagueMatch'
import { StepState, stepInView } from '@/modules/leagues/winLadder'
import { SendActivity } from '@/modules/protocol/activity'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { rankedOf, requestRanking, shownRanking } from './goldRanking'
import { GoldLeagueHelpControl } from './panel_goldLeagueHelp/GoldLeagueHelpControl'
import { GoldLeagueRankControl } from './panel_goldLeagueRank/GoldLeagueRankControl'
import { GoldLeagueRewardControl } from './panel_goldLeagueReward/GoldLeagueRewardControl'
import { goldLeagueScenes } from './scenes'
import { VOGoldLeagueControl } from './vos/VOGoldLeagueControl'

const TEAMS = [1, 2, 3, 4, 5]
const LOSS_MARKS = 3

/** The gold league's page: its best three, the win ladder, the team, and the way to a match. */
export class GoldLeagueMainControl extends PanelControl<UI_ViewGoldLeagueMain> {
  static readonly getInstance = single(
    () => new GoldLeagueMainControl(UI_ViewGoldLeagueMain, goldLeagueScenes.main),
  )

  private readonly store = VOGoldLeagueControl.getInstance()
  /** What the clock counted down to when the server was last asked: once that has come, there is news. */
  private askedWhile = ''

  private get activityID(): number {
    return this.store.getGoldLeagueServerData().activityID
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_close.onClick(this, this.hideScene)
    view.m_btn_help.onClick(this, () => GoldLeagueHelpControl.getInstance().scene.showScene())
    view.m_btn_reward.onClick(this, () => GoldLeagueRewardControl.getInstance().scene.showScene())
    view.m_btn_rank.onClick(this, () => GoldLeagueRankControl.getInstance().scene.showScene())
    view.m_btn_firstWin.onClick(this, this.takeFirstWin)
    view.m_btn_match.onClick(this, this.matchByType)
  }

  override updateOnShow(): void {
    const { store } = this
    this.watch(store, 'GOLD_LEAGUE_CHANGE')
    RankListRequestControl.getInstance().shownOn(this)
    this.watch(VOItemControl.getInstance(), 'BATTLE_ARRAY_CHANGE')
    this.hear(store, 'STEP_TAKEN', () =>
      this.view.m_list_prize.scrollToView(stepInView(store.rewardsData), true, true),
    )
    this.hear(store, 'GOLD_LEAGUE_OVER', this.closeAll)
    this.requestAll()
  }

  protected override draw(): void {
    const { view, store, activityID } = this
    const { activityInfo: activity, goldLeagueTableData: limits } = store
    if (!activity || !limits) return
    const { param3, param4, param5 } = activity.m_activityTableData
    if (TimeUtils.getStatusIsClosed(param4, param5)) return void this.closeAll()
    const { failCount, dayFailNum, dayMatchNum, dayFirstSuccessState, winNum } =
      store.getGoldLeagueServerData()
    view.c_battleMode.selectedIndex = activity.m_battleMode
    view.m_txt_form.text = formText(activity.m_battleMode)
    view.c_losses.selectedIndex = Math.min(dayFailNum, LOSS_MARKS)
    view.m_txt_fail.text = word('goldLeague_defeats', `${failCount}/${param3}`)
    view.m_btn_firstWin.c_state.selectedIndex = dayFirstSuccessState
    view.m_btn_firstWin.grayed = dayFirstSuccessState === StepState.open && !!store.whyNoMatch
    showMatchButton(view.m_btn_match, `${dayMatchNum}/${limits.dayMaxMatchNum}`, store.whyNoMatch)
    showWinPrizes(view, store.rewardsData, winNum, wins =>
      SendActivity.__cs__p_activity_receivegoldenleaguewinnumprize({ activityID, winNum: wins }),
    )
    this.drawTime()
    this.drawRanking()
    this.drawTeam()
  }

  private drawTime(): void {
    const { store } = this
    this.countdown(
      this.view.m_txt_time,
      () => (store.countdown.state === this.askedWhile ? store.countdown.seconds : 0),
      {
        format: () => store.countdownText,
        ended: () => this.requestAll(),
      },
    )
  }

  private drawRanking(): void {
    const ranking = shownRanking()
    const place = ranking ? ranking.playerrank || word('UI_describe_97') : '…'
    const isLastLeagues = this.store.secondsToOwnRanking > 0
    this.view.m_txt_me.text = isLastLeagues
      ? word('goldLeague_last_place', place)
      : word('goldLeague_own_place', place, this.store.getGoldLeagueServerData().score)
    if (!ranking || ranking.page === 1) showPodium(this.view, ranking?.ranklist.map(rankedOf))
  }

  private drawTeam(): void {
    const { m_list_team: tabs, m_list_hero: cards } = this.view
    const bag = VOItemControl.getInstance()
    tabs.fill(TEAMS, (tab, arrayID) => {
      tab.name = `team_${arrayID}`
      tab.c_index.selectedIndex = arrayID - 1
      tab.setClick(tab, () => chooseArray(arrayID))
    })
    tabs.selectedIndex = bag.voHeroBattleArrayIDData.m_defineID - 1
    cards.fill(bag.getDefaultSlots(), (card, hero) => {
      showHeroCard(card, hero)
      card.m_loader_profession.url = hero?.heroData?.professional_icon_small ?? ''
      card.c_select.page = hero && this.store.checkCurrentHeroForbidByID(hero.id) ? 'not allowed' : 'free'
    })
    this.view.m_list_cards.fill(bag.getDefaultSlots(), ({ m_bar: bar }, hero) => {
      bar.visible = !!hero
      if (hero) showCardsHeld(bar, hero)
    })
  }

  private requestAll(): void {
    this.askedWhile = this.store.countdown.state
    requestRanking()
    SendActivity.__cs__p_activity_getgoldenleaguedata({ activityID: this.activityID })
  }

  private takeFirstWin(): void {
    const { dayFirstSuccessState: state, activityID } = this.store.getGoldLeagueServerData()
    if (state === StepState.earned) SendActivity.__cs__p_activity_receivegoldenleaguedayprize({ activityID })
    else if (state === StepState.taken) hint('goldLeague_first_win_taken')
    else if (this.store.checkCanMatch()) hint('goldLeague_first_win_open')
  }

  /** Three teams can be edited even while no match is allowed. */
  private matchByType(): void {
    const { store } = this
    const { m_battleMode: battleMode, m_activityTableData: row } = store.activityInfo!
    const mayMatch = store.checkCanMatch()
    if (!mayMatch && battleMode !== BattleMode.arrayGroup) return
    store.noteScore()
    startLeagueMatch({
      showType: TypeMatching.MATCH_TYPE_GOLD_LEAGUE,
      battleMode,
      id: row.id,
      battleArrayGroup: row.battleArrayGroup,
      mayMatch,
      times: [store.getGoldLeagueServerData().dayMatchNum, store.goldLeagueTableData!.dayMaxMatchNum],
    })
  }

  /** No more matches today, or ever. A search is called off on the server too, or its match might still come. */
  private closeAll(): void {
    const matching = MatchingControl.getInstance()
    if (matching.isOnStage) matching.__close_clickHandler()
    const panels = [
      SelectMatchNewControl,
      GoldLeagueHelpControl,
      GoldLeagueRankControl,
      GoldLeagueRewardControl,
    ]
    for (const panel of panels) panel.getInstance().hideScene()
    this.hideScene()
    hint('refusal_closed')
  }
}
