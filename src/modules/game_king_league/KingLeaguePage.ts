import { PanelControl } from '@/common/scene/PanelControl'
import { TypeMatching } from '@/consts/TypeMatching'
import { word } from '@/globals/word'
import type { UI_ViewKingLeagueMain, UI_ViewKingLeagueMainNew } from '@/guicode/viewuicode/game_kingLeague'
import { BattleMode } from '@/modules/activitys/vos/VOActivityInfo'
import { FightType } from '@/modules/battle/base/fightTypes'
import { VOPvpEndControl } from '@/modules/battle/public_ui/vos/VOPvpEndControl'
import { MatchingControl } from '@/modules/gameMatch/panel_matching/MatchingControl'
import { SelectMatchNewControl } from '@/modules/gameMatch/panel_matching/SelectMatchNewControl'
import { hint } from '@/modules/hint/hint'
import { showMatchButton } from '@/modules/leagues/showMatchButton'
import { showWinPrizes } from '@/modules/leagues/showWinPrizes'
import { formText, startLeagueMatch } from '@/modules/leagues/startLeagueMatch'
import { inBubble } from '@/modules/playassemble/kit/PrizeBubbleControl'
import type { PTCL_S_Role_FightBalance } from '@/modules/protocol/fight'
import { SendKingsLeague } from '@/modules/protocol/kingsleague'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import type { KingsLeagueTableData } from '@/staticdata/leagues'
import { ZeroTimeRefreshControl } from '@/utils/ZeroTimeRefreshControl'
import { KingLeagueDanInfoControl } from './dan_info/KingLeagueDanInfoControl'
import { openLeagueRules } from './KingLeagueNoteControl'
import { RankType } from './leagueKinds'
import { datesOf } from './leagueTexts'
import { KingLeagueRankControl } from './rank/KingLeagueRankControl'
import { KingLeagueShopControl } from './shop/KingLeagueShopControl'
import { VOKingLeagueControl, type WinPrize } from './vos/VOKingLeagueControl'

/** What the league's two pages have in common: their ways to its other panels, and to a match and back. */
export abstract class KingLeaguePage<
  View extends UI_ViewKingLeagueMain | UI_ViewKingLeagueMainNew,
> extends PanelControl<View> {
  /** On from the battle button until the player is back from the battle, or gives it up. */
  m_showViewMainPage = false

  /** The team is on the page itself, so the player isn't shown it once more before a match. */
  protected abstract readonly showsTeam: boolean
  protected readonly store = VOKingLeagueControl.getInstance()
  private balanceBefore: PTCL_S_Role_FightBalance | undefined

  protected abstract drawLeague(row: KingsLeagueTableData): void
  /** The player is back from a battle that was played to its end. */
  protected abstract cameBack(balance: PTCL_S_Role_FightBalance): void

  /** One of `BattleMode`. */
  protected get battleMode(): number {
    return this.store.battleMode
  }

  private get playsAllStars(): boolean {
    return this.store.playsAllStars(this.battleMode)
  }

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_info.onClick(this, () => openLeagueRules(this.battleMode))
    view.m_btn_rank.onClick(this, () => KingLeagueRankControl.getInstance().scene.showScene())
    view.m_btn_shop.onClick(this, () => KingLeagueShopControl.getInstance().scene.showScene())
    view.m_btn_dan.onClick(this, () => KingLeagueDanInfoControl.getInstance().scene.showScene())
    view.m_btn_battle.onClick(this, this.matchByType)
    view.m_btn_close.onClick(this, () => {
      this.expectReturn(false)
      this.hideScene()
    })
    this.redPoint(view.m_btn_dan, () => this.store.hasDanPrize)
  }

  override updateOnShow(): void {
    this.watch(this.store, 'KING_LEAGUE_CHANGE')
    this.watch(VOTaskControl.getInstance(), 'TASK_CHANGE')
    // On its last day the league is played until another hour.
    this.watch(ZeroTimeRefreshControl.getInstance(), 'ZERO_TIME_REFRESH')
    this.hear(this.store, 'kings_league_state_change', this.followState)
    this.keepFresh(this.requestAll)
  }

  protected override draw(): void {
    const { view, store } = this
    const { tabledata: row, serverData } = store
    if (!row) return
    view.m_loader_background.url = row.background
    view.m_loader_title.url = row.titleUrl
    view.m_txt_form.text = this.playsAllStars ? word('league_form_allStars') : formText(this.battleMode)
    view.m_txt_league_time.text = datesOf(row)
    showMatchButton(view.m_btn_battle, `${serverData.matchNum}/${row.matchNum}`, store.checkCanMatch())
    this.drawLeague(row)
    this.showWhatTheBattleDid()
  }

  /** To the league's other page. If the player has come from there, that is the way back. */
  protected turnTo(other: { readonly isOnStage: boolean; readonly scene: { showScene(): void } }): void {
    if (other.isOnStage) this.hideScene()
    else other.scene.showScene()
  }

  protected drawPrizes(ladder: readonly WinPrize[]): void {
    const { view, store } = this
    showWinPrizes(
      view,
      ladder,
      store.serverData.winNum,
      winNum => SendKingsLeague.__cs__p_kingsleague_receivewinprize({ winNum }),
      inBubble,
    )
  }

  private followState(): void {
    // No match can follow the last look at the team any more.
    const confirmation = SelectMatchNewControl.getInstance()
    if (confirmation.isOnStage) confirmation.__on_btn_close_clickHandler()
    this.requestAll()
  }

  private requestAll(): void {
    this.store.requestGetKingLeagueData()
    // Whoever reads the ranking stays on its page.
    if (!KingLeagueRankControl.getInstance().isOnStage)
      this.store.requestGetPlayerRankInfo(1, RankType.world, true)
  }

  private showWhatTheBattleDid(): void {
    const balance = VOPvpEndControl.getInstance().m_serviceData
    const isNews = balance?.type === FightType.kingsLeague && balance !== this.balanceBefore
    if (!this.m_showViewMainPage || !isNews) return
    this.expectReturn(false)
    if (balance.isNormalFinish) this.cameBack(balance)
  }

  /** The hint has said why. */
  protected refused(): void {}

  /** Three teams can be edited even while no match is allowed. */
  private matchByType(): void {
    const { store, battleMode } = this
    const { tabledata: row } = store
    const refusal = store.checkCanMatch()
    if (refusal) {
      hint(refusal)
      this.refused()
    }
    if (!row || (refusal && battleMode !== BattleMode.arrayGroup)) return
    const showType = TypeMatching.MATCH_TYPE_KINGS_LEAGUE
    const onCancel = (): void => this.expectReturn(false)
    store.noteScorelevel()
    this.expectReturn(true)
    if (this.playsAllStars || (this.showsTeam && battleMode === BattleMode.plain))
      MatchingControl.getInstance().showScene(showType, 0, 0, onCancel)
    else startLeagueMatch({ ...row, showType, battleMode, mayMatch: !refusal, onCancel })
  }

  expectReturn(isExpected: boolean): void {
    this.m_showViewMainPage = isExpected
    this.balanceBefore = VOPvpEndControl.getInstance().m_serviceData
  }
}
