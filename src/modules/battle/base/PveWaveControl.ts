import { XMLControl } from '@/common/configs/XMLControl'
import { CSVBattleBossDataUtils } from '@/modules/utils/battle'
import { CoopRationRoundTableDataUtils } from '@/modules/utils/pve'
import { setting } from '@/modules/utils/setting'
import { CSVMonsterData } from '@/staticdata/monsters'
import { LogUtils } from '@/utils/LogUtils'
import type { RandomSeed } from '@/utils/RandomSeed'
import { single } from '@/utils/single'
import { actsFor, mayDecide } from './actions/acting'
import { recordKillValue } from './actions/kills'
import { FightType } from './fightTypes'
import type { ITick } from './ITick'
import { CAMPS, Camp, NetMod, Side, SpReason } from './kinds'
import { later } from './later'
import { MonsterKind, MonsterType } from './monster/monsterKinds'
import { doubled, PveMonsterControl } from './monster/PveMonsterControl'
import { type SpawnScript, unitOf } from './monster/spawnScript'
import { PveActionControl } from './PveActionControl'
import { PveIDUtils } from './PveIDUtils'
import { DURATION, LIVES } from './rules'
import { extras } from './seams/extras'
import { hud } from './seams/hud'
import { outside } from './seams/outside'
import { transport } from './seams/transport'
import { EffectType } from './skilleffect/effectTypes'
import { PveSkillEffectControl } from './skilleffect/PveSkillEffectControl'
import { PveTowerControl } from './tower/PveTowerControl'
import { VOPVEInfo } from './vos/VOPVEInfo'
import type { VOPVETimeLine } from './vos/VOPVETimeLine'
import type { VOPveBattleEnterInfo } from './vos/VOPveBattleEnterInfo'
import { VOPveControl } from './vos/VOPveControl'
import { VORandomSeedControl } from './vos/VORandomSeedControl'

/** Where the seeds of these draws stand among the battle's. Squares and trainers take the first ones. */
const BOSS_SEED_INDEX = 99
const HIDDEN_SEED_INDEX = 98

/** Sends the monsters of each wave at their times, and goes from wave to wave. The last one repeats, ever stronger. */
export class PveWaveControl implements ITick {
  static readonly getInstance = single(() => new PveWaveControl())

  /** Of the group that is due next. */
  m_timelineIndex = 0
  /** Milliseconds since the wave began. */
  m_timePassed = 0
  m_lastMonsterTime = 0
  /** The bosses that a co-op battle has had so far. */
  bossIndex = 0

  private m_voPveUnitInfo = [new VOPVEInfo()]
  private m_unitIndex = 0
  /** How often the waves have run out. */
  private m_waveOutNum = 0
  private m_isStart = false
  private m_isAllMonsterBorn = false
  private m_battleBossID = -1
  private m_randomSeed: RandomSeed | undefined
  /** The time of the last monster of every finished wave, summed. */
  private m_timeBefore = 0

  /** The running wave. */
  get unit(): VOPVEInfo {
    return this.m_voPveUnitInfo[this.m_unitIndex]
  }

  /** Reads the battle's spawn script, and forgets the battle before. */
  parseGateLvInfo(enterInfo: VOPveBattleEnterInfo): void {
    const name = enterInfo.m_csvPveBattleData?.pveXmlId ?? ''
    const script: SpawnScript | undefined = XMLControl.getInstance().getResXMLObj(name)
    if (!script?.length) LogUtils.error(`pveXmlId:${name}  spawn script is not found!!`)
    const hardness = VOPveControl.getInstance().setup?.hardness ?? 1
    this.setScript((script ?? []).map(wave => ({ ...wave, strength: (wave.strength ?? 1) * hardness })))
    this.drawJumpUnit()
  }

  setScript(script: SpawnScript): void {
    this.m_voPveUnitInfo = script.length ? script.map(unitOf) : [new VOPVEInfo()]
    this.bossIndex = 0
    this.setWave(0, 0)
    this.resetCurrentBattleBossID()
    PveMonsterControl.getInstance().isWaveSync = false
  }

  /** The running wave, from its beginning. */
  start(): void {
    later.cancel(this)
    this.m_timelineIndex = this.m_timePassed = 0
    this.m_isAllMonsterBorn = false
    this.m_isStart = true
  }

  pause(): void {
    this.m_isStart = false
  }

  stop(): void {
    later.cancel(this)
    this.m_isStart = this.m_isAllMonsterBorn = false
  }

  setWave(unitIndex: number, waveOutNum: number): void {
    this.m_unitIndex = Math.min(unitIndex, this.m_voPveUnitInfo.length - 1)
    this.m_waveOutNum = waveOutNum
    this.m_timelineIndex = this.m_timePassed = this.m_lastMonsterTime = this.m_timeBefore = 0
    this.m_isAllMonsterBorn = false
  }

  /** From 0. */
  getWave(): number {
    return this.m_unitIndex + this.m_waveOutNum
  }

  getIsAllMonsterBorn(): boolean {
    return this.m_isAllMonsterBorn
  }

  /** Seconds from the wave's beginning to its boss. */
  getUnitTime(): number {
    return this.unit.waveTime
  }

  /** Milliseconds for which monsters have been coming, over all waves. */
  getTotalTime(): number {
    return this.m_timeBefore + this.m_lastMonsterTime
  }

  /** Of all waves, without the bosses that are drawn. */
  getMonsterIdVec(): number[] {
    return [...new Set(this.m_voPveUnitInfo.flatMap(unit => unit.vectorMonsterId))]
  }

  /**
   * Of the running wave, the first kind that is more than a plain monster and less than a boss; a hidden one if it comes.
   */
  get elite(): CSVMonsterData | undefined {
    const { timelines, jumpUnit } = this.unit
    return timelines
      .flat()
      .filter(({ hidden }) => hidden === jumpUnit)
      .map(({ enemyid }) => CSVMonsterData.getData(enemyid))
      .find(row => row?.type === MonsterType.elite)
  }

  /** The boss that the script brings in this wave, or else in the nearest one to come. */
  nextBoss(): { wave: number; row: CSVMonsterData } | undefined {
    for (let at = this.m_unitIndex; at < this.m_voPveUnitInfo.length; at++) {
      const row = this.m_voPveUnitInfo[at].vectorMonsterId
        .map(id => CSVMonsterData.getData(id))
        .find(each => each?.battleMainBoss)
      if (row) return { wave: at + this.m_waveOutNum, row }
    }
    return undefined
  }

  /** The wave with this number brings its hidden monsters too, and no other. */
  setPVEInfoJumpUnit(refreshWave: number): void {
    for (const [i, unit] of this.m_voPveUnitInfo.entries())
      unit.jumpUnit = refreshWave > 0 && i === refreshWave
  }

  /** 0: none. */
  getJumpUnit(): number {
    return Math.max(
      0,
      this.m_voPveUnitInfo.findIndex(unit => unit.jumpUnit),
    )
  }

  refresh(elapsedMs: number): void {
    if (!this.m_isStart || extras.areWavesHeld()) return
    this.m_timePassed += elapsedMs
    const { timelines, jumpUnit } = this.unit
    while (this.m_timelineIndex < timelines.length) {
      const group = timelines[this.m_timelineIndex]
      if (group[0].time > this.m_timePassed) return
      this.m_timelineIndex++
      this.m_lastMonsterTime = group[0].time
      for (const entry of group) if (jumpUnit || !entry.hidden) this.spawn(entry)
      LogUtils.log('wave:', this.getWave(), ' m_timelineIndex:', this.m_timelineIndex)
    }
    this.m_isAllMonsterBorn = true
  }

  /** All monsters that the running wave still has come at once. */
  bringTheRest(): void {
    const last = this.unit.timelines.at(-1)?.[0].time ?? 0
    this.refresh(Math.max(0, last - this.m_timePassed))
  }

  /**
   * Ends the wave; the next one waits for `start`. False: it was the last, and has ended the battle.
   * `isReplay`: a scene is being restored, so nobody is told.
   */
  nextUnit(isReplay = false): boolean {
    const battle = VOPveControl.getInstance()
    if (!isReplay) {
      if (this.finishAfterLastRound()) return false
      for (const camp of CAMPS)
        PveSkillEffectControl.getInstance().checkByVOTrainerAndCamp(
          camp,
          EffectType.trainerStealsEnergy,
          false,
        )
    }
    const { addWaveNum, addSp, addKillNum } = this.unit
    this.m_unitIndex += addWaveNum
    if (this.m_unitIndex >= this.m_voPveUnitInfo.length) {
      this.m_waveOutNum++
      this.m_unitIndex = this.m_voPveUnitInfo.length - 1
    }
    if (addSp > 0) {
      for (const camp of CAMPS) if (actsFor(camp)) battle.addPlayerSP(addSp, camp, SpReason.waveBonus)
      if (!isReplay) hud.floatEnergy(addSp)
    }
    if (addKillNum > 0) for (const camp of CAMPS) recordKillValue(camp, addKillNum)

    this.m_timeBefore += this.m_lastMonsterTime
    this.m_timelineIndex = this.m_timePassed = this.m_lastMonsterTime = 0
    this.stop()
    PveTowerControl.getInstance().clearTowerLock()
    this.setCurrentBattleBossID()
    if (!isReplay) transport.requestBattle_BattleInfo()
    PveIDUtils.resetMonsterIDs()
    PveMonsterControl.getInstance().removeCacheMonsterHp()
    return true
  }

  /** Co-op: announces the wave, which starts a moment later. */
  beginNextWave(): void {
    hud.waveBegan(this.getWave())
    later.call(DURATION.waveBegin, () => this.start(), this)
  }

  /** There are no more waves: a camp loses its lives, once. */
  finish(camp: number, lives = LIVES): void {
    if (!mayDecide()) return
    this.stop()
    PveActionControl.getInstance().playerBloodChange(camp, lives, 0)
  }

  /** Goes on in the middle of the running wave. */
  setWaveTimelineIndex(groupIndex: number, passedTime: number): void {
    const { timelines } = this.unit
    this.start()
    this.m_timelineIndex = groupIndex
    this.m_isAllMonsterBorn = groupIndex >= timelines.length
    if (timelines[groupIndex - 1]) this.m_timePassed = this.m_lastMonsterTime = passedTime
    const pattern = timelines
      .slice(0, groupIndex)
      .flat()
      .findLast(entry => entry.voMonsterSummon)?.voMonsterSummon
    if (pattern)
      for (const camp of CAMPS)
        VOPveControl.getInstance().getPlayerInfoByCamp(camp).summonMonsterInfo = pattern
    LogUtils.log(
      'm_timelineIndex:',
      groupIndex,
      ' m_timePassed:',
      this.m_timePassed,
      ' m_isAllMonsterBorn:',
      this.m_isAllMonsterBorn,
    )
  }

  /** -1: none. */
  getCurrentBattleBossID(): number {
    return this.m_battleBossID
  }

  /** The draws begin anew, so that a restored battle finds the same bosses. */
  resetCurrentBattleBossID(): void {
    this.m_battleBossID = -1
    this.m_randomSeed = undefined
  }

  /** Draws the boss of the running wave, the same on both clients. */
  setCurrentBattleBossID(): void {
    const battle = VOPveControl.getInstance()
    if (battle.netMod === NetMod.offline || !(battle.isBattleMod() || battle.isGuideMod())) return
    this.m_battleBossID = (battle.isGuideMod() && outside.guideBossID()) || this.drawBoss()
  }

  /** The wave's boss comes, once for each side. */
  addBattleBoss(): void {
    const row = CSVMonsterData.getData(this.m_battleBossID)
    if (!row) return
    const { boss, bossStrength } = this.unit
    const hp = doubled(Math.round((boss.hp ?? row.hp) * bossStrength), this.m_waveOutNum)
    for (const homeaway of [Side.home, Side.away])
      PveMonsterControl.getInstance().addWithBounty({
        ...boss,
        id: row.id,
        homeaway,
        kind: MonsterKind.boss,
        hp,
      })
  }

  /** One of the waves that hide monsters brings them, the same on both clients. */
  private drawJumpUnit(): void {
    const hiding = [...this.m_voPveUnitInfo.entries()].flatMap(([i, { timelines }]) =>
      timelines.flat().some(({ hidden }) => hidden) ? [i] : [],
    )
    if (!hiding.length) return
    const seed = VORandomSeedControl.getInstance().getSeedObjectByIndex(HIDDEN_SEED_INDEX)
    this.setPVEInfoJumpUnit(hiding[seed.randomMinMaxInt(0, hiding.length - 1)])
  }

  /** A monster has arrived in a roguelike battle. */
  checkRougelikeGameOver(): void {
    if (VOPveControl.getInstance().getPlayerInfoByCamp(Camp.own).hp > 0) return
    this.stop()
    extras.roguelikeLost()
  }

  private spawn(entry: VOPVETimeLine): void {
    const monsters = PveMonsterControl.getInstance()
    monsters.addMonsterByTimeLine(entry, this.m_waveOutNum)
    if (!VOPveControl.getInstance().isCooperationMod()) return
    if (!monsters.isBossType(CSVMonsterData.getData(entry.enemyid)?.type ?? 0)) return
    this.bossIndex++
    hud.setBossIcon()
  }

  /** Only co-op battles have a last round: rivals play until one falls. */
  private finishAfterLastRound(): boolean {
    const battle = VOPveControl.getInstance()
    if (!battle.isCooperationMod()) return false
    const wave = this.getWave()
    const isLast =
      wave >= CoopRationRoundTableDataUtils.getMaxRound() - 1 ||
      (battle.typeMod === FightType.cooperationGuide && wave >= setting('battle_cooperation_guide_endWave'))
    if (!isLast) return false
    const isHunt = battle.isHuntingRace()
    this.finish(Camp.own, isHunt ? setting('fight_huntingmatch_player_max_blood') : LIVES)
    return true
  }

  private drawBoss(): number {
    const { score } = VOPveControl.getInstance().getMaxScorePlayer().roleInfo
    const bosses = CSVBattleBossDataUtils.getBossDataByWaveAndScore(
      this.m_unitIndex + 1,
      score,
    )?.randomBossVec
    if (!bosses?.length) return -1
    this.m_randomSeed ??= VORandomSeedControl.getInstance().getSeedObjectByIndex(BOSS_SEED_INDEX)
    this.m_randomSeed.logInfo('boss')
    return bosses[this.m_randomSeed.randomMinMaxInt(0, bosses.length - 1)]
  }
}
