import { MessageManager } from '@/common/net/MessageManager'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import { clock } from '@/engine/clock'
import { BattleArrayGroupSelectMainControl } from '@/modules/battleArraySelect/panel_battleArray_select/BattleArrayGroupSelectMainControl'
import { roundPanelTakes } from '@/modules/battleArraySelect/roundPanelTakes'
import { battleSetupOf, playersOf } from '@/modules/gameMatch/battleSetupOf'
import { leaveMatch } from '@/modules/gameMatch/leaveMatch'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { GuideUtils } from '@/modules/guide/GuideUtils'
import { GuideType } from '@/modules/guide/guideKinds'
import { hint } from '@/modules/hint/hint'
import { LiveControl } from '@/modules/live/LiveControl'
import { LoginControl } from '@/modules/login/LoginControl'
import { MeControl } from '@/modules/me_data/MeControl'
import {
  FightEndReason,
  type PTCL_S_Fight_FightEnd,
  type PTCL_S_Fight_FightStart,
  type PTCL_S_Fight_Role_Login,
  type PTCL_S_Role_FightBalance,
  type PTCL_T_Fight_BattleReport,
  SendFight,
} from '@/modules/protocol/fight'
import { TalkingDataControl } from '@/modules/talkingData/TalkingDataControl'
import { TalkingEvent } from '@/modules/talkingData/TalkingEvent'
import { single } from '@/utils/single'
import { isOnline } from '../base/actions/acting'
import { BattleState, Camp } from '../base/kinds'
import { MonsterType } from '../base/monster/monsterKinds'
import { FightSyncService } from '../base/net/FightSyncService'
import { PveReconnectControl } from '../base/net/PveReconnectControl'
import { PveControl } from '../base/PveControl'
import { hud } from '../base/seams/hud'
import { outside } from '../base/seams/outside'
import { parts } from '../base/seams/parts'
import { PveStateControl } from '../base/state/PveStateControl'
import { VOPveControl } from '../base/vos/VOPveControl'
import { VOPveReportControl } from '../base/vos/VOPveReportControl'
import { FightBattleMainControl } from '../battle_mod/ui/panel_battle_main/FightBattleMainControl'
import { enterBattle } from '../enterBattle'
import { fetchPrizes } from '../public_ui/end_parts/fetchPrizes'
import { VOPvpEndControl } from '../public_ui/vos/VOPvpEndControl'
import { NetDelay } from './NetDelay'

/** Without an answer for so long, the player reads why no monster falls. */
const SLOW_MS = 2000
/** Without an answer for so long, the connection counts as dead: before the server takes the player for away. */
const SILENCE_MS = 4000
/** What happens again so soon is not spoken of: somebody who comes and goes all the time would hide the field. */
const NEWS_MS = 20_000
/** How a roguelike run ends without its end screen. */
const QUIET_ENDS = [1, 2, 4]

/**
 * The way into a fight and out of it. Against a robot that is one report, and the balance that answers it; online it is
 * login, start, end, report and balance.
 */
export class ServiceBattleControl extends FightSyncService {
  static readonly getInstance = single(() => new ServiceBattleControl())

  /** The own side has won. It stays until the next battle is decided. */
  battleResult = false

  /** Of the last fight, in milliseconds; nothing if it had no fight server. */
  averageNetDelay: number | undefined

  private readonly delay = new NetDelay()
  /** When the first hits were sent that have no answer yet. */
  private unansweredSince: number | undefined
  private saidSlowAt = Number.NEGATIVE_INFINITY
  private otherLeftAt = Number.NEGATIVE_INFINITY
  private isOtherNews = true
  /** Outlasts its connection: a login would otherwise take the battle up again. */
  private unanswered: PTCL_T_Fight_BattleReport | undefined

  // --- online ---

  recieveFight_role_login({ errorcode }: PTCL_S_Fight_Role_Login): void {
    const match = VOGameMatchControl.getInstance().getMatchData()
    this.delay.takeAverage()
    this.isFighting = false
    if (errorcode || !match) leaveMatch('fight_called_off')
    else enterBattle(battleSetupOf(match))
  }

  requestFight_loading_ready(): void {
    LoginControl.getInstance().backInBattle()
    const { isAlone } = VOGameMatchControl.getInstance()
    if (!isAlone && !outside.isInBattle()) GameSubloadingControl.getInstance().showWaitOther()
    SendFight.__cs__p_fight_loading_ready({})
  }

  recieveFight_fightstart({ endTime }: PTCL_S_Fight_FightStart): void {
    VOPveControl.getInstance().endTime = endTime
    this.beginBattle()
  }

  recieveFight_fightend({ winRoleID, reason }: PTCL_S_Fight_FightEnd): void {
    if (reason === FightEndReason.calledOff) {
      leaveMatch(outside.isInBattle() ? 'fight_let_down' : 'fight_called_off')
      return
    }
    this.battleResult = reason !== FightEndReason.bothLose && MeControl.getInstance().isMe(winRoleID)
    this.endRound()
    // A player who is still loading gets the balance without a report.
    if (!outside.isInBattle()) return
    if (reason === FightEndReason.givenUp && this.battleResult)
      FightBattleMainControl.getInstance().showOtherGiveUp()
    this.requestBattle_Report_Result()
  }

  /** The fight is over, or one round of it. */
  endRound(): void {
    this.isFighting = false
    if (!outside.isInBattle()) return
    PveControl.getInstance().pauseGame()
    parts.drag?.destroy?.()
    hud.stopGameTimer()
  }

  requestBattle_Report_Result(): void {
    const data = VOPveReportControl.getInstance().getReportInfo(this.battleResult)
    MeControl.getInstance().starDelayRefreshData()
    SendFight.__cs__p_fight_report_result_to_fight({ data })
  }

  /** Type 0: an emote, 1: a quick word. */
  request_fight_expression(type: number, contentId: number): void {
    if (isOnline()) SendFight.__cs__p_fight_expression({ type, contentId })
  }

  requestBattle_SelectCurrentGroup(arrayID: number): void {
    SendFight.__cs__p_fight_fightselectcurrentgroup({ arrayID })
  }

  /** The teams of the next round are to be chosen. */
  recieveSelectStart(): void {
    this.isFighting = false
    this.showBattle()
    const states = PveStateControl.getInstance()
    if (states.getState() !== BattleState.selectArray) states.switchState(BattleState.selectArray)
  }

  /** The battle is torn down. */
  forgetFight(): void {
    this.isFighting = false
  }

  protected beginBattle(): void {
    if (this.isFighting) return
    this.isFighting = true
    this.noteHitsAnswered()
    const states = PveStateControl.getInstance()
    const isChoosing = outside.isInBattle() && states.getState() === BattleState.selectArray
    if (VOGameMatchControl.getInstance().isMoreBattleArray() && (isChoosing || !outside.isInBattle()))
      VOPveControl.getInstance().resetPlayerInfo(playersOf())
    this.showBattle()
    if (!isChoosing) return
    BattleArrayGroupSelectMainControl.getInstance().showPanelVS()
    states.switchState(BattleState.start)
  }

  protected override noteSent(frameKey: number): void {
    this.delay.sent(frameKey)
  }

  protected override noteEcho(frameKey: number): void {
    this.delay.echoed(frameKey)
  }

  /**
   * A phone that changes to another network leaves dead connections behind, and its browser tells of it only after minutes.
   */
  protected override noteHits(): void {
    const now = clock.now()
    this.unansweredSince ??= now
    const silence = now - this.unansweredSince
    if (silence > SLOW_MS && now - this.saidSlowAt > NEWS_MS) {
      this.saidSlowAt = now
      hint('fight_line_slow')
    }
    if (silence < SILENCE_MS) return
    this.noteHitsAnswered()
    MessageManager.getInstance().doubtConnections()
  }

  protected override noteHitsAnswered(): void {
    this.unansweredSince = undefined
  }

  protected override tellOfOther(isAway: boolean): void {
    hud.updateOtherPresence()
    if (isAway) {
      this.isOtherNews = clock.now() - this.otherLeftAt > NEWS_MS
      this.otherLeftAt = clock.now()
    }
    if (this.isOtherNews) hint(isAway ? 'fight_other_away' : 'fight_other_back')
  }

  private showBattle(): void {
    if (!outside.isInBattle()) GameStateControl.getInstance().switchState(GameState.battle)
  }

  // --- against a robot ---

  /** A login has found the battle, on a new page or behind the running one. */
  restoreRebotSceneInfo(): void {
    const match = VOGameMatchControl.getInstance()
    const scene = match.m_rebotFightScene
    match.m_rebotFightScene = undefined
    LoginControl.getInstance().backInBattle()
    // The server has the rounds, and gives the scene with them.
    if (match.isMoreBattleArray()) this.requestFight_loading_ready()
    else if (scene) PveReconnectControl.getInstance().recieveSceneInfo(scene)
    else VOPveControl.getInstance().isReconnectBattle = false
  }

  /** A battle that only this client computes is decided: by the last life, or by giving up. */
  reportResult(isWon: boolean): void {
    this.battleResult = isWon
    this.requestBattle_Report_Result_To_Logic()
  }

  requestBattle_Report_Result_To_Logic(): void {
    this.unanswered = VOPveReportControl.getInstance().getReportInfo(this.battleResult)
    if (!this.unanswered) return
    MeControl.getInstance().starDelayRefreshData()
    if (!LoginControl.getInstance().isConnecting) this.sendReport()
  }

  /** Also at every login, as soon as the role is chosen. */
  sendReport(): void {
    if (this.unanswered) SendFight.__cs__p_fight_report_result_to_logic({ data: this.unanswered })
  }

  // --- the balance ---

  /** One that comes while the battle is on the screen. */
  recieveBattle_Balance(balance: PTCL_S_Role_FightBalance): void {
    // The fight's end may have been lost with its connection.
    this.battleResult = balance.bWin
    this.endRound()
    this.averageNetDelay = this.delay.takeAverage()
    if (this.averageNetDelay)
      TalkingDataControl.getInstance().sendRow(TalkingEvent.netDelay, [Math.floor(this.averageNetDelay)])
    if (QUIET_ENDS.includes(balance.roguelike.getObj(0)?.endReason ?? 0)) {
      MeControl.getInstance().stopDelayRefreshData()
      this.stopBattle()
      outside.goHome()
      return
    }
    const record = VOPvpEndControl.getInstance()
    record.updateServiceData(balance)
    fetchPrizes(balance)
    const bosses = record.getRoleInfo(Camp.own).typeMonster.getObj(MonsterType.boss)
    LiveControl.getInstance().countBattle(balance.bWin, bosses?.deathNum ?? 0)
    if (roundPanelTakes(balance)) return
    const guide = GuideUtils.getCurrentGuideTableData()
    // That step goes on from the battle without an end screen.
    if (guide?.guideType !== GuideType.battleResult) PveControl.getInstance().showPveEnd(balance)
    outside.startGuide()
    PveStateControl.getInstance().switchState(this.battleResult ? BattleState.won : BattleState.failed)
  }

  /** After a refusal no balance will come, and the field stands still: the player must not be left on it. */
  recieveReportReply(isRefused: boolean): void {
    this.unanswered = undefined
    // A login leads home by itself.
    if (!isRefused || !outside.isInBattle() || outside.isAutoPve()) return
    MeControl.getInstance().stopDelayRefreshData()
    hint('hint_text_29')
    this.stopBattle()
    outside.goHome()
  }

  stopBattle(): void {
    if (outside.isInBattle()) PveStateControl.getInstance().switchState(BattleState.end)
  }
}
