import type { PTCL_T_Fight_Monster_Info_Struct } from '@/modules/protocol/fight'
import { CSVMonsterAvataTableData, CSVMonsterData } from '@/staticdata/monsters'
import { LogUtils } from '@/utils/LogUtils'
import type { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { single } from '@/utils/single'
import { countDeath } from '../actions/kills'
import { PveBuffControl } from '../buff/PveBuffControl'
import { VOPveExtSkillControl } from '../ext_skill/VOPveExtSkillControl'
import type { ITick } from '../ITick'
import { BattleState, Camp, MonsterState, NetMod, opposite, Side } from '../kinds'
import { type MapPoint, MonsterPath } from '../map/MonsterPath'
import { PveMapControl } from '../map/PveMapControl'
import { PveIDUtils } from '../PveIDUtils'
import { PveWaveControl } from '../PveWaveControl'
import { VOPveSceneBuffControl } from '../scene_buff/VOPveSceneBuffControl'
import { extras } from '../seams/extras'
import { hud } from '../seams/hud'
import { renders } from '../seams/renders'
import { EffectType } from '../skilleffect/effectTypes'
import { PveSkillEffectControl } from '../skilleffect/PveSkillEffectControl'
import { PveStateControl } from '../state/PveStateControl'
import { StatePVEPlayBoss } from '../state/StatePVEPlayBoss'
import { Units } from '../Units'
import { VOMonster } from '../vos/VOMonster'
import type { VOMonsterAddData } from '../vos/VOMonsterAddData'
import { VOMonsterSummon } from '../vos/VOMonsterSummon'
import type { VOPVETimeLine } from '../vos/VOPVETimeLine'
import { VOPveControl } from '../vos/VOPveControl'
import { VORandomSeedControl } from '../vos/VORandomSeedControl'
import { VOSkill } from '../vos/VOSkill'
import { addMonsterBirthBuff, tellTrainersOfShield } from './addMonsterBirthBuff'
import { BOMonster } from './BOMonster'
import { KillOrder } from './KillOrder'
import { copyResistances, type MonsterSpawn } from './MonsterSpawn'
import { MonsterKind, MonsterType, partsOfGid } from './monsterKinds'
import { rewardUnborn } from './rewards'
import { SummonQueue } from './SummonQueue'

/** What a spawn gives, unless that is nothing or -1. */
const or = (given: number | undefined, usual: number): number =>
  given === undefined || given === -1 ? usual : given

/** Owns the monsters: adds, runs and removes them, and sees when a wave is over. */
export class PveMonsterControl implements ITick {
  static readonly getInstance = single(() => new PveMonsterControl())

  /** By monster type. A mode whose monsters have records of their own puts their pool here. */
  readonly recordPools = new Map<number, ObjectPoolItemUtils<VOMonster>>()
  readonly summonMonsterQueue_home = new SummonQueue()
  readonly summonMonsterQueue_away = new SummonQueue()
  /** What the server has told of monsters that are not born here yet, by their ids. */
  readonly cachedHp = new Map<number, { readonly hp: number; readonly shield: number }>()
  /** By id: those that have got through here. */
  private readonly passed = new Map<number, { readonly camp: number; readonly type: number }>()
  /** This client has ended a wave, and the fight server has not yet said so too. */
  isWaveSync = false

  private readonly killOrder = new KillOrder((side, row) => this.sendToRival(side, row))
  private readonly _boMonsters = new Units<BOMonster>()
  private readonly m_boMonsterTemp: BOMonster[] = []
  private readonly m_boMonsterByTypeTemp: BOMonster[] = []

  getBOMonstersDic(): Units<BOMonster> {
    return this._boMonsters
  }

  getMonsterByGid(gid: number): BOMonster | undefined {
    return this._boMonsters.get(gid)
  }

  /** The living ones on a camp's path, by rising id. The next call reuses the list. */
  getMonsterNumVector(camp: number): BOMonster[] {
    return this.living(this.m_boMonsterTemp, camp)
  }

  /** The living ones of both camps. The next call reuses the list. */
  getMonsterVectorByType(): BOMonster[] {
    return this.living(this.m_boMonsterByTypeTemp)
  }

  isBossType(type: number): boolean {
    return type === MonsterType.boss || type === MonsterType.unionBoss
  }

  /** Whether the clocks of its skills are saved with the scene. */
  isBossSkillType(type: number): boolean {
    return this.isBossType(type)
  }

  /** On whose path a camp's heroes change the monsters' speed: a rival's, or in all other modes their own. */
  getCampIdMonster(camp: number): number {
    return VOPveControl.getInstance().isBattleMod() ? opposite(camp) : camp
  }

  /** The monster with the shortest way left; of several on one spot, the one that came last. */
  foremost(camp: number): VOMonster | undefined {
    const monsters = this.getMonsterNumVector(camp)
    let first: VOMonster | undefined
    let least = Number.POSITIVE_INFINITY
    for (let i = 0; i < monsters.length; i++) {
      const { voRole } = monsters[i]
      // Not by a getter: this runs in every frame, and a browser makes an object of each fraction that a function returns.
      const left = voRole.path.length - voRole.curMoveDistance
      if (left > least) continue
      least = left
      first = voRole
    }
    return first
  }

  /** How far the foremost monster still has to go; without one, endlessly far. */
  getMonsterMixDistanceToFinal(camp: number): number {
    const first = this.foremost(camp)
    return first ? first.totalMoveDistance - first.curMoveDistance : Number.POSITIVE_INFINITY
  }

  /** The length of a path up to one of its points. */
  getHasMoveDistanceByIndex(index: number, points: readonly MapPoint[]): number {
    return new MonsterPath(points.slice(0, index + 1)).length
  }

  /** The next id of a kind, which both clients and the server count alike; -1 for an unknown kind or side. */
  getMonsterGid(side: number, kind: number): number {
    const count = PveIDUtils.getMonsterNumber(kind, side)
    return count < 0
      ? -1
      : 100_000 * PveWaveControl.getInstance().getWave() + 10_000 * kind + 1000 * side + count
  }

  addMonster(spawn: MonsterSpawn): BOMonster | undefined {
    const camp = VOPveControl.getInstance().getCampByHomeAway(spawn.homeaway)
    const row = CSVMonsterData.getData(spawn.id)
    if (!row) return refuse(`monsterId:${spawn.id}   CSVMonsterData is not found!!`)
    const avatar = CSVMonsterAvataTableData.getData(row.monsterAvata)
    if (!avatar) return refuse(`monsterAvata:${row.monsterAvata}  CSVMonsterAvataTableData is not found!!`)
    const path = PveMapControl.getInstance().getMonsterPath(camp)
    if (!path?.points.length) return refuse(`pathid:${camp}  pathid is not found!!`)

    const gid = or(spawn.gid, 0) || this.getMonsterGid(spawn.homeaway, spawn.kind)
    if (gid < 0)
      return refuse(`monsterId:${spawn.id} has no id of kind ${spawn.kind}, side ${spawn.homeaway}`)
    // The thousandth of a kind in one wave runs into the ids of the next.
    if (this._boMonsters.get(gid)) return refuse(`monsterId:${spawn.id} gid:${gid} is taken`)

    if (followsServersKills()) this.killOrder.born(gid, row)
    const cached = this.isBossType(row.type) ? undefined : this.cachedHp.get(gid)
    if (cached && cached.hp <= 0) {
      // No fault: a client that runs behind hears of a monster's death before its birth.
      LogUtils.log(`Error:缓存怪0血：gid:${gid}`)
      this.addMonsterBySummmon(camp, row)
      countDeath({ gid, camp, type: row.type }, () => rewardUnborn(camp, or(spawn.sp, row.dropEnergy)))
      return undefined
    }

    const monster = this.poolOf(row).getObj()
    monster.reset(path)
    monster.gid = gid
    monster.campId = camp
    monster.isCampEnemy = sharesMonsters()
    monster.csvMonsterData = row
    monster.csvMonsterAvataTableData = avatar
    this.fill(monster, cached ? { ...spawn, ...cached } : spawn)
    return this.enter(monster, spawn)
  }

  /** Every time that the waves have run out doubles the hit points. */
  addMonsterByTimeLine(entry: VOPVETimeLine, waveOutNum: number): BOMonster | undefined {
    const battle = VOPveControl.getInstance()
    if (entry.voMonsterSummon)
      battle.getPlayerInfoByCamp(battle.getCampByHomeAway(entry.homeaway)).summonMonsterInfo =
        entry.voMonsterSummon
    const hp = doubled(entry.hp, waveOutNum)
    return this.addWithBounty({ ...entry, id: entry.enemyid, kind: MonsterKind.timeline, hp })
  }

  /** One that a wave brings, its boss and what these send included: a rule of the battle may make them pay more. */
  addWithBounty(spawn: MonsterSpawn): BOMonster | undefined {
    const bo = this.addMonster(spawn)
    const energyFactor = VOPveSceneBuffControl.getInstance().getMoreMonsterSPParam(spawn.homeaway)
    if (bo && energyFactor !== 1) {
      bo.voRole.sp = Math.floor(bo.voRole.sp * energyFactor)
      this.markBounty(bo.voRole)
    }
    return bo
  }

  /** They tell their energy where a rule makes them pay more. */
  markBounty(monster: VOMonster): void {
    const factor = VOPveSceneBuffControl.getInstance().getMoreMonsterSPParam(monster.homeaway)
    monster.isShowAddSP = partsOfGid(monster.gid).kind <= MonsterKind.bossSummon && factor > 1
  }

  addMonsterByUnionBoss(data: VOMonsterAddData): BOMonster | undefined {
    return this.addMonster({ ...data, id: data.enemyid, kind: data.idType })
  }

  /** A monster has died on this camp's path: one of its sort may set out for the other side. */
  addMonsterBySummmon(camp: number, row: CSVMonsterData): void {
    if (extras.isReconnectIng()) return void LogUtils.log('重连期间：死掉的怪 不增加至队列')
    if (!followsServersKills()) this.sendToRival(VOPveControl.getInstance().getHomeAwayByCamp(camp), row)
  }

  private sendToRival(side: number, row: CSVMonsterData): void {
    const battle = VOPveControl.getInstance()
    const pattern = battle.getPlayerInfoByCamp(battle.getCampByHomeAway(side)).summonMonsterInfo
    if (!row.isAddMonster || !pattern) return
    const queue = side === Side.home ? this.summonMonsterQueue_away : this.summonMonsterQueue_home
    queue.waiting.push(VOMonsterSummon.pool.getObj().reset(row.id, pattern))
  }

  removeMonster(gid: number): void {
    const bo = this._boMonsters.get(gid)
    if (!bo) return
    const monster = bo.voRole
    const effects = PveSkillEffectControl.getInstance()
    bo.isRemove = true
    PveBuffControl.getInstance().removeAllBuff(bo)
    effects.checkOnceByVORole(monster, monster, EffectType.monsterLeaves, true)
    effects.removeSkillEffectByVORole(monster)
    this._boMonsters.remove(gid)
    for (const skill of monster.m_voSkillActive) VOSkill.pool.putObj(skill)
    BOMonster.pool.putObj(bo)
    this.poolOf(monster.csvMonsterData).putObj(monster)
  }

  /** `isInit`: the values come from the server, not from a hit. */
  setMonsterHpByGid(
    gid: number,
    hp: number,
    hpMax: number,
    isInit: boolean,
    shield: number,
    shieldMax: number,
  ): void {
    // The server tells of a kill only once.
    const isServersKill = isInit && hp <= 0 && followsServersKills()
    if (isServersKill && partsOfGid(gid).wave === PveWaveControl.getInstance().getWave())
      this.killOrder.killed(gid)
    const late = isInit && hp <= 0 ? this.passed.get(gid) : undefined
    if (late) {
      this.passed.delete(gid)
      countDeath({ gid, ...late }, () => {})
      return
    }
    // The hits of what was under way when the boss was announced still land.
    if (StatePVEPlayBoss.bossEnterIng && isInit && !isServersKill) return
    const bo = this._boMonsters.get(gid)
    if (!bo) {
      this.cachedHp.set(gid, { hp, shield })
      LogUtils.log(`缓存怪：---${gid}---${hp}---`)
      return
    }
    // A late report must not bring the fallen back.
    if (!bo.isAlive) return
    const monster = bo.voRole
    const effects = PveSkillEffectControl.getInstance()
    effects.checkOnceByVORole(monster, monster, EffectType.hitPointsChange, hp)
    monster.setHp(hp, hpMax, isInit, shield, shieldMax)
    effects.checkOnceByVORole(monster, monster, EffectType.bossSkillAtHitPoints, hp)
    tellTrainersOfShield(bo)
    if (monster.csvMonsterData.battleMainBoss) hud.setBossHp(monster)
    if (monster.hp <= 0) bo.switchState(MonsterState.die)
  }

  /** Its last hits may still be on their way to the server: a death that it tells afterwards counts. */
  gotThrough({ gid, campId: camp, csvMonsterData: { type } }: VOMonster): void {
    if (VOPveControl.getInstance().netMod === NetMod.online) this.passed.set(gid, { camp, type })
  }

  /** In this message `id` is the monster's own, not that of its row. */
  refreshMonsterBackToBirth(record: PTCL_T_Fight_Monster_Info_Struct): void {
    this._boMonsters.get(record.id)?.backToBirth()
  }

  /** Both clients add bosses in the same order, so each gets the same generator. */
  setBossSeed(monster: VOMonster): void {
    monster.randomSeed = VORandomSeedControl.getInstance().getBossSeedObject()
  }

  refresh(elapsedMs: number): void {
    const monsters = this._boMonsters.list
    let bosses = 0
    for (let i = 0; i < monsters.length; i++) {
      const bo = monsters[i]
      // An arrival may have ended the battle, and taken all monsters with it.
      if (!bo.stateType) continue
      if (this.isBossType(bo.voRole.csvMonsterData.type)) bosses++
      if (bo.isRemove) this.removeMonster(bo.voRole.gid)
      else bo.refresh(elapsedMs)
    }
    this.release(this.summonMonsterQueue_home, Side.home, elapsedMs)
    this.release(this.summonMonsterQueue_away, Side.away, elapsedMs)
    if (PveStateControl.getInstance().isPlay()) this.checkWaveEnd(monsters.length, bosses)
  }

  /**
   * The fight server says that this wave begins. It may be known here: from this client's own end of the last one, or from a
   * scene.
   */
  recieveWaveSync(round: number): void {
    const isKnown = this.isWaveSync || round <= PveWaveControl.getInstance().getWave()
    if (!isKnown && !VOPveControl.getInstance().isRoguelikeMod()) this.endWave()
    this.isWaveSync = false
  }

  destroy(): void {
    this.passed.clear()
    for (const { voRole } of this._boMonsters.list) this.removeMonster(voRole.gid)
  }

  removeCacheMonsterHp(): void {
    this.cachedHp.clear()
    this.killOrder.reset()
  }

  resetSummonMonsterQueue(): void {
    this.summonMonsterQueue_home.reset()
    this.summonMonsterQueue_away.reset()
  }

  resetBossSeed(): void {
    VORandomSeedControl.getInstance().rewind()
  }

  private living(found: BOMonster[], camp?: number): BOMonster[] {
    const monsters = this._boMonsters.list
    found.length = 0
    for (let i = 0; i < monsters.length; i++) {
      const bo = monsters[i]
      if (bo.isAlive && (camp === undefined || bo.voRole.isEqualCamp(camp))) found.push(bo)
    }
    return found
  }

  private poolOf(row: CSVMonsterData): ObjectPoolItemUtils<VOMonster> {
    return this.recordPools.get(row.type) ?? VOMonster.pool
  }

  private fill(monster: VOMonster, spawn: MonsterSpawn): void {
    const row = monster.csvMonsterData
    const hp = or(spawn.hp, row.hp)
    const shield = spawn.shield ?? 0
    monster.homeaway = spawn.homeaway
    monster.setHp(hp, hp, true, shield, shield)
    monster.sp = or(spawn.sp, row.dropEnergy)
    monster.isReverseAddSP = row.isReverseAddSP !== 0
    monster.speed = or(spawn.speed, row.speed)
    monster.physicalReduce = or(spawn.physicalReduce, row.physicalReduction || 0)
    monster.magicReduce = or(spawn.magicReduce, row.magicReduction || 0)
    monster.finalReduce = or(spawn.finalReduce, 0)
    monster.attackLv = spawn.attackLv ?? 0
    monster.trophy = spawn.trophy ?? 0
    monster.rageValue = spawn.rageValue ?? 0
    copyResistances(spawn, monster)
    for (const id of row.skillIdVec) {
      const skill = VOSkill.of(id)
      if (skill) monster.m_voSkillActive.push(skill)
    }
    VOPveExtSkillControl.getInstance().setMonsterExtSkill(monster)
    monster.setSkillEffectMap()
    if (this.isBossType(row.type)) this.setBossSeed(monster)
  }

  private enter(monster: VOMonster, spawn: MonsterSpawn): BOMonster {
    const bo = BOMonster.pool.getObj()
    bo.reset(monster)
    bo.setMoveDistance(spawn.distance ?? 0)
    if (monster.attackLv <= 0 && monster.m_voSkillActive.length) bo.randomAttacklv()
    this._boMonsters.add(monster.gid, bo)
    bo.switchState(spawn.state ?? MonsterState.born)
    bo.render = renders.monster(bo)
    if (monster.csvMonsterData.battleMainBoss) hud.setBossHp(monster, true)
    addMonsterBirthBuff(bo)
    return bo
  }

  private release(queue: SummonQueue, homeaway: number, elapsedMs: number): void {
    const summon = queue.next(elapsedMs)
    if (!summon) return
    const { id, hp, sp, finalReduce } = summon
    VOMonsterSummon.pool.putObj(summon)
    this.addWithBounty({ id, homeaway, kind: MonsterKind.sentByKill, hp, sp, finalReduce })
  }

  private checkWaveEnd(count: number, bosses: number): void {
    if (this.isWaveSync) return
    const battle = VOPveControl.getInstance()
    const waves = PveWaveControl.getInstance()
    const isCleared = waves.getIsAllMonsterBorn() && (battle.isRace() || !count)
    if (isCleared && battle.isFirstGuideLevel()) {
      waves.finish(Camp.other)
      return
    }

    const isBossPhase = PveStateControl.getInstance().getState() === BattleState.boss
    const isBossBeaten = isBossPhase && !StatePVEPlayBoss.bossEnterIng && !bosses
    if (!isBossBeaten && !(isCleared && battle.isCooperationMod())) return
    // Only a fight server answers.
    this.isWaveSync = battle.netMod === NetMod.online
    this.endWave()
  }

  private endWave(): void {
    const waves = PveWaveControl.getInstance()
    if (VOPveControl.getInstance().isCooperationMod()) {
      // The partner, who has ended it, may be a moment ahead.
      waves.bringTheRest()
      if (waves.nextUnit()) waves.beginNextWave()
      return
    }
    this.destroy()
    // One client may have let more of them go than the other.
    if (followsServersKills()) this.resetSummonMonsterQueue()
    waves.nextUnit()
    PveStateControl.getInstance().switchState(BattleState.waveEnd)
  }
}

/** Partners fight every monster together, but in the races, where each has a path to hold. */
function sharesMonsters(): boolean {
  const battle = VOPveControl.getInstance()
  return battle.isCooperationMod() && !battle.isRace()
}

/** Between two people the server counts the kills, so that both clients send the same monsters. */
function followsServersKills(): boolean {
  const battle = VOPveControl.getInstance()
  return battle.netMod === NetMod.online && battle.isBattleMod()
}

function refuse(reason: string): undefined {
  LogUtils.error(reason)
}

export function doubled(hp: number, times: number): number {
  return times > 0 ? doubled(hp * 2, times - 1) : hp
}
