import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { MatchSound } from '@/common/sound/SoundId'
import { TypeMatching } from '@/consts/TypeMatching'
import { clock } from '@/engine/clock'
import { timer } from '@/engine/Timer'
import { UI_ViewMatching } from '@/guicode/viewuicode/game_match'
import { FIGHT_RULES, FightType, hidesRival } from '@/modules/battle/base/fightTypes'
import { Camp, NetMod } from '@/modules/battle/base/kinds'
import { enterBattle, expectBattle } from '@/modules/battle/enterBattle'
import { liftChat } from '@/modules/chat/liftChat'
import { reopenBanPick } from '@/modules/game_banPK/banPickWays'
import { VOBanPKControl } from '@/modules/game_banPK/vos/VOBanPKControl'
import { fetchFigures } from '@/modules/game_subloading_heroinfo/SubloadingPlayerInfoControl'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HintControl } from '@/modules/hint/HintControl'
import { LiveControl } from '@/modules/live/LiveControl'
import { LoginFightControl } from '@/modules/login/LoginFightControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { VOPlayAssemble } from '@/modules/playassemble/VOPlayAssemble'
import type { PTCL_S_Match_BanPick, PTCL_S_Match_Result, PTCL_T_MatchRole } from '@/modules/protocol/match'
import { setting } from '@/modules/utils/setting'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { battleSetupOf, playersOf } from '../battleSetupOf'
import { leaveMatch } from '../leaveMatch'
import { matchHooks } from '../matchHooks'
import { matchKind } from '../matchKinds'
import { ownHeroes } from '../ownHeroes'
import { matchScenes } from '../scenes'
import { ServiceMatchControl } from '../vos/ServiceMatchControl'
import { VOGameMatchControl } from '../vos/VOGameMatchControl'
import { MatchingStage } from './MatchingStage'

const VERSUS_SHOW_MS = 1500
const DOUBLE_TAP_MS = 400
/** Modes that have neither ban-pick nor several arrays, and so no fight type for those to ask for. */
const OF_OWN_TEAMS = [
  TypeMatching.MATCH_TYPE_HUNTING,
  TypeMatching.MATCH_TYPE_DUEL_MATCH,
  TypeMatching.MATCH_TYPE_GOD_VS_DEMON,
]

/** The search for another player, and the one way from a match into its battle, also while the screen is closed. */
export class MatchingControl extends PanelControl<UI_ViewMatching> {
  static readonly getInstance = single(() => new MatchingControl())

  /** On: the chat's entrance stays where it is. */
  hideChatPanel = false

  private m_showType = 0
  private m_banPick = 0
  private m_arrayGroup = 0
  private m_cancelHandler: (() => void) | undefined
  private m_shareInvitate = false
  private m_isSendMatch = false
  private m_isFinishMatch = false
  private m_timeCount = 0
  private m_openedAt = 0
  declare private stage: MatchingStage

  constructor() {
    super(UI_ViewMatching, matchScenes.matching)
    GameStateControl.getInstance().on('EVENT_WHEN_RELOGIN', this, () => timer.clearAll(this))
  }

  /** With `shareInvitate` nothing is asked for: the player waits for a viewer of their stream. */
  showScene(showType = 0, banPick = 0, arrayGroup = 0, onCancel?: () => void, shareInvitate = false): void {
    // A match whose heroes are still banned or picked comes first: no other begins before it is over.
    if (reopenBanPick()) return void onCancel?.()
    // An earlier opening ends first, or it would take the new callback with it.
    this.hideScene()
    this.m_showType = showType
    this.m_banPick = banPick
    this.m_arrayGroup = arrayGroup
    this.m_cancelHandler = onCancel
    this.m_shareInvitate = shareInvitate
    this.scene.showScene()
  }

  getFightTypeByMatchType(showType: number): number {
    return OF_OWN_TEAMS.includes(showType) ? FightType.ladder : matchKind(showType).fightType
  }

  override initOnceWhenOnShow(): void {
    this.stage = new MatchingStage(this.view)
    this.view.m_btn_cancel.onClick(this, () => {
      // It lies where many pages have the button that starts the search.
      if (clock.now() - this.m_openedAt > DOUBLE_TAP_MS) this.__close_clickHandler()
    })
  }

  override updateOnShow(): void {
    const delay = setting('match_cancel_delay_time')
    if (!this.hideChatPanel) liftChat(this, true)
    SoundControl.getInstance().playSoundById(MatchSound.search)
    this.m_isSendMatch = this.m_isFinishMatch = false
    this.m_timeCount = 0
    this.m_openedAt = clock.now()
    const { m_showType: showType, m_banPick: banPick, m_arrayGroup: arrayGroup } = this
    this.stage.search({ showType, banPick, arrayGroup }, this.m_shareInvitate)
    this.stage.count(0)
    timer.loop(1000, this, this.countSecond)
    if (this.m_shareInvitate) timer.clear(this, this.sendMatch)
    else timer.once(delay, this, this.sendMatch)
    LiveControl.getInstance().followSearch(true)
    expectBattle(ownHeroes())
  }

  /** The way to a battle that is found goes on: the server has given it out. */
  override updateOnHide(): void {
    timer.clear(this, this.sendMatch)
    timer.clear(this, this.countSecond)
    this.m_isSendMatch = this.m_isFinishMatch = false
    this.m_cancelHandler = undefined
    liftChat(this, false)
  }

  // --- what the server says ---

  recieveMatch_result(result: PTCL_S_Match_Result): void {
    const store = VOGameMatchControl.getInstance()
    store.updata(result)
    this.m_isFinishMatch = this.isOnStage
    // The heroes' files come while the rival is shown. A lesson shows none, and its battle asks for them at once.
    if (result.fightType !== FightType.guide) {
      expectBattle(playersOf().flatMap(({ heroes }) => heroes))
      fetchFigures()
    }
    if (!this.isOnStage || result.fightType === FightType.foreverResound) this.enterGame()
    else this.showOpponent(store.getRoleAbstract(Camp.other), this.enterGame)
  }

  /** The ban-pick room closes this screen when it opens. */
  recieveMatch_banpick(result: PTCL_S_Match_BanPick): void {
    const other = result.matchRoles.values.find(role => !MeControl.getInstance().isMe(role.roleID))
    VOBanPKControl.getInstance().updateMatchData(result)
    if (this.isOnStage && other) this.showOpponent(other, () => this.stage.play(undefined))
  }

  /** The request was refused, or its cancelling confirmed. */
  endSearch(): void {
    if (this.m_isFinishMatch) return
    this.m_isSendMatch = false
    this.__close_clickHandler()
  }

  /** Once the request has left, only the server can end the search: a match may be on its way. */
  __close_clickHandler(): void {
    const onCancel = this.m_cancelHandler
    this.m_cancelHandler = undefined
    // The hub meant to take the player back after the battle.
    VOPlayAssemble.getInstance().showPlayAssemble = false
    if (this.m_isSendMatch && !this.m_isFinishMatch) ServiceMatchControl.getInstance().requestMatch_cancel()
    else {
      this.hideScene()
      LiveControl.getInstance().followSearch(false)
    }
    onCancel?.()
  }

  enterGame(): void {
    const match = VOGameMatchControl.getInstance().getMatchData()
    if (!match) HintControl.getInstance().hintAndLogError('hint_text_29')
    else if (!FIGHT_RULES[match.fightType]) leaveMatch('fight_unknown_mode')
    else if (VOBanPKControl.getInstance().isShowing) LogUtils.info('The battle waits for the ban-pick show')
    else if (match.fightModule === NetMod.online) LoginFightControl.getInstance().connectServer(match)
    else enterBattle(battleSetupOf(match))
  }

  private countSecond(): void {
    this.stage.count(++this.m_timeCount)
  }

  private sendMatch(): void {
    const { fightType, params } = matchKind(this.m_showType)
    const given = matchHooks.params[this.m_showType]?.() ?? []
    this.m_isSendMatch = true
    ServiceMatchControl.getInstance().requestMatch_fight(
      fightType,
      params?.(given) ?? given,
      this.m_banPick,
      this.m_arrayGroup,
    )
  }

  private showOpponent(other: PTCL_T_MatchRole, start: () => void): void {
    const { fightType, show, sound } = matchKind(this.m_showType)
    this.m_isFinishMatch = true
    timer.clear(this, this.sendMatch)
    if (sound) SoundControl.getInstance().playSoundById(sound)
    const entrance = this.stage.present(other, hidesRival(fightType))
    timer.once(entrance, this, () => {
      if (this.isOnStage) this.stage.play(show)
      timer.once(show ? VERSUS_SHOW_MS : 0, this, start)
    })
  }
}
