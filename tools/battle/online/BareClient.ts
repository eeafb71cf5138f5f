import { Robot } from '../../../content/robots'
import type { Message } from '../../../src/common/net/Message'
import { MessageManager } from '../../../src/common/net/MessageManager'
import { AIPlayerControl } from '../../../src/modules/battle/base/ai/AIPlayerControl'
import { BattleLoop } from '../../../src/modules/battle/base/BattleLoop'
import type { BattleSetup } from '../../../src/modules/battle/base/BattleSetup'
import { PvePositionBuffControl } from '../../../src/modules/battle/base/buff/PvePositionBuffControl'
import { Camp, Side, SpReason } from '../../../src/modules/battle/base/kinds'
import { later } from '../../../src/modules/battle/base/later'
import { MonsterType } from '../../../src/modules/battle/base/monster/monsterKinds'
import { PveMonsterControl } from '../../../src/modules/battle/base/monster/PveMonsterControl'
import { FightSyncService } from '../../../src/modules/battle/base/net/FightSyncService'
import { PveActionControl } from '../../../src/modules/battle/base/PveActionControl'
import { PveControl } from '../../../src/modules/battle/base/PveControl'
import { PveWaveControl } from '../../../src/modules/battle/base/PveWaveControl'
import type { PlayerAction } from '../../../src/modules/battle/base/record/BattleRecord'
import { PlayerActions } from '../../../src/modules/battle/base/record/PlayerActions'
import { identityOf } from '../../../src/modules/battle/base/tower/building'
import { PveTowerControl } from '../../../src/modules/battle/base/tower/PveTowerControl'
import { VOPveControl } from '../../../src/modules/battle/base/vos/VOPveControl'
import { VOPveReportControl } from '../../../src/modules/battle/base/vos/VOPveReportControl'
import { VORandomSeedControl } from '../../../src/modules/battle/base/vos/VORandomSeedControl'
import { PveDuelMatchLevelControl } from '../../../src/modules/battle/battle_duel/PveDuelMatchLevelControl'
import { RecieveFight, SendFight } from '../../../src/modules/protocol/fight'
import { Int64 } from '../../../src/utils/Int64'
import { LogUtils } from '../../../src/utils/LogUtils'
import { LAWS } from '../laws/laws'
import { lookOfBattle } from '../laws/lookOfBattle'
import { playTricks } from '../randomDecks'
import { useContent } from '../useContent'

const squareBuffsOf = (side: number): string[] =>
  PvePositionBuffControl.getInstance()
    .getReconnectData()
    .filter(({ roleIdentity }) => roleIdentity === side)
    .map(({ posIndex, buffVector }) => `${posIndex}:${buffVector[0].buffID}`)
    .sort()

/** In its report, by which tasks are paid: the camp's summons and merges. */
const deedsOf = (camp: number): number[] =>
  (VOPveReportControl.getInstance().getRoleDetailInfo(camp)?.heros.values ?? [])
    .flatMap(({ mixLevel }) => mixLevel.values)
    .reduce(([summons, merges], { buildNum, mixNum }) => [summons + buildNum, merges + mixNum], [0, 0])

type ActionOf<Any> = Any extends { camp: number } ? Omit<Any, 'camp'> : never

/** Of mythic plus; in other modes nothing comes of them. */
const TICKS_BETWEEN_CASTS = 300

/** A client of the fight server without a screen, played by a robot. Each needs a copy of all modules to itself. */
export class BareClient extends FightSyncService {
  /** Takes what it sends. */
  out = (_id: number, content: Uint8Array): void => void content
  /** As the fight's end has named them. */
  winner: string | undefined
  /** By a test, in place of the robot. */
  isPlayedByHand = false

  private isShown = false
  private isLoaded = false

  constructor() {
    super()
    useContent()
    LogUtils.log = LogUtils.info = LogUtils.warn = LogUtils.error = () => {}
    MessageManager.getInstance().loadMsg = (content, { id, request }: Message) =>
      this.out(id, request!.encode(content))
    this.plugIn()
    RecieveFight.register()
    RecieveFight.handle({
      __sc__p_fight_role_login: () => SendFight.__cs__p_fight_loading_ready({}),
      __sc__p_fight_fightstart: () => this.beginBattle(),
      __sc__p_fight_fightend: ({ winRoleID }) => {
        this.isFighting = false
        this.winner = String(winRoleID.toBigInt())
        const data = this.isShown ? VOPveReportControl.getInstance().getReportInfo() : undefined
        if (data) SendFight.__cs__p_fight_report_result_to_fight({ data })
      },
    })
  }

  /** As a new page would. */
  load(setup: BattleSetup, fightToken: string): void {
    const [own, other] = setup.players
    if (this.isLoaded) PveControl.getInstance().destroy()
    Object.assign(this, { isLoaded: true, isShown: false, isFighting: false, winner: undefined })
    PveControl.getInstance().enterGame({ ...setup, players: [{ ...own, aiid: Robot.hard }, other] })
    SendFight.__cs__p_fight_role_login({ fightToken, roleID: Int64.of(own.roleID) })
  }

  hear(id: number, content: Uint8Array): void {
    const bytes = Buffer.concat([Buffer.alloc(4), content])
    bytes.writeUInt32BE(id)
    MessageManager.getInstance().recieveByteArray(bytes)
  }

  tick(): void {
    if (!this.isFighting) return
    const loop = BattleLoop.getInstance()
    loop.tick()
    if (this.isPlayedByHand) return
    playTricks(loop.ticks, [Camp.own])
    if (loop.ticks % TICKS_BETWEEN_CASTS) return
    for (const type of ['mythicSkill', 'mythicBoss'] as const)
      PlayerActions.getInstance().act({ type, camp: Camp.own })
  }

  act(action: ActionOf<PlayerAction>): void {
    PlayerActions.getInstance().act({ ...action, camp: Camp.own })
  }

  /** Puts a piece on a square of its own board, for free. */
  put(heroId: number, square: number, mixLevel = 1): void {
    const level = VOPveControl.getInstance().getVOBattleHero(Camp.own, heroId)!.level
    const seed = VORandomSeedControl.getInstance().getSeedIDByIndex(square)
    PveActionControl.getInstance().buildTower(Camp.own, heroId, square, level, mixLevel, seed, Camp.own)
  }

  earn(energy: number): void {
    VOPveControl.getInstance().addPlayerSP(energy, Camp.own, SpReason.granted)
  }

  /** Does what waits for the next tick, such as a pharaoh's new level, while the clocks stand. */
  settle(): void {
    if (this.isFighting) later.refresh(1)
  }

  /** It plays, and only for itself. */
  get isOnItsOwn(): boolean {
    return this.isFighting && !VOPveControl.getInstance().m_playerInfoOther.isTrusteeship
  }

  /** It has ended a wave, and the server has not yet said so too: until then the other one may be in the last wave. */
  get isAhead(): boolean {
    return PveMonsterControl.getInstance().isWaveSync
  }

  /** What must be equal on both clients once everything has been delivered. */
  shared() {
    const battle = VOPveControl.getInstance()
    const waves = PveWaveControl.getInstance()
    const sides = [Side.home, Side.away].map(side => {
      const player = battle.getPlayerInfoByCamp(battle.getCampByHomeAway(side))
      const { camp, hp, sp, random_sp, m_heroList, mythicDeductTime, mythicKillNum } = player
      const towers = PveTowerControl.getInstance().getTowerArrayByCamp(camp)
      const board = Object.fromEntries(
        towers.map(({ voRole }) => [voRole.m_voTowerPosition.index, identityOf(voRole)]),
      )
      return {
        lives: hp,
        energy: sp,
        summonCost: random_sp,
        levels: m_heroList.map(({ level }) => level),
        heroMerges: m_heroList.map(({ passiveMixNum }) => passiveMixNum),
        board,
        squareBuffs: squareBuffsOf(side),
        lostTime: mythicDeductTime,
        killsForBoss: mythicKillNum,
        // Whoever comes back gets these from the other client.
        counted: [
          player.releaseNum,
          player.loveNum,
          player.summonNum,
          player.trainerUpTowerNum,
          player.allSp,
        ],
        deeds: deedsOf(camp),
      }
    })
    const report = VOPveReportControl.getInstance()
    const kills =
      battle.isRace() && Object.values(MonsterType).map(type => report.getMonsterDeathNumByType(type))
    const spirit = PveDuelMatchLevelControl.getInstance().curExp
    return {
      wave: waves.getWave(),
      boss: waves.getCurrentBattleBossID(),
      spirit,
      kills,
      home: sides[0],
      away: sides[1],
    }
  }

  /** What breaks a law of battles just now. */
  unlawful(): string[] {
    const now = { isDecided: true, look: lookOfBattle() }
    return Object.values(LAWS).flatMap(law => [...(law.always?.() ?? []), ...(law.ended?.(now) ?? [])])
  }

  /** The sorts of its monsters, by their ids. */
  monsters(): Map<number, number> {
    const living = PveMonsterControl.getInstance().getMonsterVectorByType()
    return new Map(living.map(({ voRole }) => [voRole.gid, voRole.csvMonsterData.id]))
  }

  protected beginBattle(): void {
    this.isFighting = true
    if (this.isShown) return
    this.isShown = true
    PveControl.getInstance().begin()
    AIPlayerControl.getInstance().setAIActive(Camp.own, !this.isPlayedByHand)
  }
}
