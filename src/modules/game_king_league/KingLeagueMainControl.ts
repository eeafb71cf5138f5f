import { panelOnDemand } from '@/common/subloading/onDemand'
import { untilMidnight } from '@/common/time/serverClock'
import { Dispatcher } from '@/engine/Dispatcher'
import { word } from '@/globals/word'
import { UI_ViewKingLeagueMain } from '@/guicode/viewuicode/game_kingLeague'
import { BattleMode } from '@/modules/activitys/vos/VOActivityInfo'
import { ask } from '@/modules/alert/ask'
import { FightType } from '@/modules/battle/base/fightTypes'
import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { pickTeam } from '@/modules/common_choose_hero/pickers'
import { showRewards } from '@/modules/gameItems/showRewards'
import { showBattleSpeed } from '@/modules/gameMatch/panel_matching/battleSpeed'
import { MatchingControl } from '@/modules/gameMatch/panel_matching/MatchingControl'
import { getAllHeroVec, heldHero, heroAtLevel } from '@/modules/herocultivatemain/vos/heroLists'
import { teamOf } from '@/modules/herocultivatemain/vos/VOHeroFightValueControl'
import { hint } from '@/modules/hint/hint'
import { ItemType } from '@/modules/item_datas/itemKinds'
import type { RealItem } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import type { VOItemHero } from '@/modules/item_datas/VOItemHero'
import { showHeroCard } from '@/modules/items/showHeroCard'
import { showPodium } from '@/modules/leagues/showPodium'
import { MeControl } from '@/modules/me_data/MeControl'
import { showPartnerDrop } from '@/modules/playassemble/kit/showPartnerDrop'
import { tellOfRuneChange } from '@/modules/playassemble/kit/showRun'
import { heroAt } from '@/modules/playassemble/kit/showTeam'
import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import { SendKingsLeague } from '@/modules/protocol/kingsleague'
import { BattleArrayTableDataUtils } from '@/modules/utils/battle'
import { KingsLeagueHeroUtils } from '@/modules/utils/leagues'
import { ItemTableData } from '@/staticdata/items'
import type { KingsLeagueTableData } from '@/staticdata/leagues'
import { HashMap } from '@/utils/HashMap'
import { single } from '@/utils/single'
import { TimeUtils } from '@/utils/TimeUtils'
import { KingLeagueMainNewControl } from './KingLeagueMainNewControl'
import { KingLeaguePage } from './KingLeaguePage'
import { LeagueMode, RankType } from './leagueKinds'
import { isLastDay, levelRow, shortHoursOf } from './leagueTexts'
import { kingLeagueScenes } from './scenes'
import { VOKingleagueShopControl } from './vos/VOKingleagueShopControl'

function sendGem(gem: RealItem | undefined): void {
  const gemMap = new HashMap<number, { gemID: number }>()
  if (gem) gemMap.putObj(0, { gemID: gem.id })
  SendKingsLeague.__cs__p_kingsleague_uplegendgem({ gemMap })
}

/** An own hero at this level, if it hasn't reached it: the league lends that too. */
const atLeast = (level: number, hero: VOItemHero): VOItemHero =>
  (hero.serverData.level < level && heroAtLevel(hero, level)) || hero

/** The league as a race: the best of the list, the own run with its reset, and the team. */
export class KingLeagueMainControl extends KingLeaguePage<UI_ViewKingLeagueMain> {
  static readonly getInstance = single(
    () => new KingLeagueMainControl(UI_ViewKingLeagueMain, kingLeagueScenes.zone),
  )

  protected readonly showsTeam = true
  /** Ends the choice of a team with the league's matches. */
  private readonly closing = new Dispatcher<'CLOSED'>()

  /** This page plays an all-star league with the line-up that it shows, whatever other form the row names. */
  protected override get battleMode(): number {
    return this.store.tabledata?.mode === LeagueMode.usual ? this.store.battleMode : BattleMode.plain
  }

  /** A hero id for each slot; 0 in an empty one. */
  private get heroIds(): number[] {
    const { values } = this.store.serverData.heroMap
    return Array.from({ length: TEAM_SIZE }, (_, at) => values[at]?.heroID ?? 0)
  }

  override initOnceWhenOnShow(): void {
    super.initOnceWhenOnShow()
    for (const way of [this.view.m_btn_choose_hero, this.view.m_click_team])
      way.onClick(this, this.chooseHeroes)
    this.view.m_btn_refresh.onClick(this, this.askToReset)
    this.redPoint(this.view.m_btn_refresh, () => this.store.wantsReset)
    this.view.m_btn_climb.onClick(this, () => this.turnTo(KingLeagueMainNewControl.getInstance()))
    // The build leaves out what follows.
    if (!import.meta.env.DEV) return
    this.view.m_btn_test.visible = true
    this.view.m_btn_test.onClick(
      this,
      panelOnDemand(() => import('./dan_change/KingLeagueTestControl'), 'KingLeagueTestControl'),
    )
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.watch(MeControl.getInstance(), 'RESORCE_CHANGE')
    this.hear(this.store, 'kings_league_state_change', () => this.closing.event('CLOSED'))
    MatchingControl.getInstance().hideChatPanel = true
    if (this.store.serverData.runeChg) tellOfRuneChange()
  }

  override updateOnHide(): void {
    MatchingControl.getInstance().hideChatPanel = false
  }

  protected drawLeague(row: KingsLeagueTableData): void {
    const { view, store } = this
    view.m_loader_preview.url = store.nextLeague?.titleUrl ?? ''
    view.m_txt_date.text = shortHoursOf(row)
    view.m_btn_shop.visible = VOKingleagueShopControl.getInstance().listNormalExchange.length > 0
    view.m_btn_climb.icon = levelRow(store.serverData.seasonLevel).danSmallUrl
    showPartnerDrop(view.m_item_partner, FightType.kingsLeague, !store.isPlayedOut)
    this.drawPrizes(store.rewardlist)
    showBattleSpeed(view.m_item_speed, this.battleMode === BattleMode.plain && !store.isPlayedOut)
    this.updateRankInfo()
    this.updateResetInfo(row)
    this.drawTeam(row)
  }

  protected cameBack({ kingsLeague }: PTCL_S_Role_FightBalance): void {
    const partners = kingsLeague
      .getObj(0)
      ?.prize.filter(({ dropID }) => ItemTableData.getData(dropID)?.type === ItemType.partner)
    if (partners?.length) showRewards(partners)
  }

  private updateRankInfo(): void {
    const { view, store } = this
    const { roleVec, page = 1, myRank = 0, rankType } = store.ownPage ?? {}
    const list = word(rankType === RankType.zone ? 'kings_league_tab_zone' : 'kings_league_tab_world')
    const place = myRank > 0 ? `${word('kings_league_txt_my_rank')} ${list} ${myRank} · ` : ''
    view.m_txt_zone.text = store.zoneText
    view.m_txt_me.text = `${place}${word('kings_league_txt_my_score')} ${store.serverData.leagueScore}`
    if (page <= 1)
      showPodium(
        view,
        roleVec?.map(player => ({ player, score: player.score, bestStreak: player.maxSeriesWinNum })),
      )
  }

  /** Each midnight brings a new reset, as long as the league lasts. */
  private updateResetInfo(row: KingsLeagueTableData): void {
    const { view } = this
    const { failNum, resetNum, seriesWinNum } = this.store.serverData
    view.m_txt_losses.text = word('league_losses', row.failNum ? `${failNum}/${row.failNum}` : failNum)
    view.m_txt_series.text = seriesWinNum ? word('league_streak', seriesWinNum) : ''
    view.m_txt_refresh_times.text = word('kings_league_txt_refresh_times', resetNum)
    view.m_txt_refresh_times.visible = view.m_txt_reset.visible = !this.store.isPlayedOut
    view.m_btn_refresh.grayed = !!this.whyNoReset
    this.countdown(view.m_txt_reset, untilMidnight, {
      format: seconds =>
        isLastDay(row)
          ? word('kings_league_txt_max_refresh')
          : `${word('kings_league_txt_reset_info')} ${TimeUtils.formater2(seconds)}`,
    })
  }

  private drawTeam(row: KingsLeagueTableData): void {
    const { view, store } = this
    const { values: heroes } = store.serverData.heroMap
    view.c_team.pageIf('league line-up', row.mode === LeagueMode.allStars && !store.isPlayedOut)
    view.c_battleMode.selectedIndex = this.battleMode
    view.m_list_hero.fill(this.heroIds, (card, id, at) => {
      showHeroCard(card, id ? heroAt(heroes[at]) : undefined)
      card.c_own.pageIf('own hero', heldHero(id))
    })
  }

  private chooseHeroes(): void {
    const group = this.store.tabledata!.limitHeroGroup
    // Made anew for each drawing: a raised hero is a copy, and shows only what it wore when it was made.
    const stars = () =>
      (KingsLeagueHeroUtils.getActiveHeroArray(group) as VOItemHero[]).map(hero =>
        atLeast(KingsLeagueHeroUtils.getLentLevel(hero.id), hero),
      )
    const allowed = stars().map(({ id }) => id)
    const arrayID = BattleArrayTableDataUtils.getArrayIDByFightTypeIdx(FightType.kingsLeague)?.arrayID ?? 0
    pickTeam({
      fightType: FightType.kingsLeague,
      heroIds: this.heroIds,
      candidates: () => [...stars(), ...getAllHeroVec().filter(({ id }) => !allowed.includes(id))],
      allowed,
      gem: { get: () => teamOf(arrayID).gem, set: sendGem },
      changes: [[VOItemControl.getInstance(), 'BATTLE_ARRAY_CHANGE']],
      bubble: word('league_form_allStars'),
      closing: this.closing,
      confirm(heroes) {
        const heroMap = new HashMap<number, number>()
        for (const [at, { id }] of heroes.entries()) heroMap.putObj(at + 1, id)
        SendKingsLeague.__cs__p_kingsleague_uphero({ heroMap })
      },
    })
  }

  /** Empty if the run can be reset. Before its first match that would only use up the day's reset. */
  private get whyNoReset(): string {
    const { store } = this
    const { winNum, failNum } = store.serverData
    const isUnused = !winNum && !failNum
    return (
      store.lackOfResets ||
      (isUnused ? word('kings_league_nothing_to_reset') : '') ||
      store.checkTimeAndTeam()
    )
  }

  private askToReset(): void {
    if (this.whyNoReset) hint(this.whyNoReset)
    else ask(word('kings_league_ask_reset'), 'reset', () => SendKingsLeague.__cs__p_kingsleague_resetdata({}))
  }
}
