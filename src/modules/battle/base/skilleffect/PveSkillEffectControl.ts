import { CSVSkillEffectTableData, CSVSkillTableData } from '@/staticdata/skills'
import { LogUtils } from '@/utils/LogUtils'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { single } from '@/utils/single'
import { BuffType } from '../buff/buffTypes'
import { PveBuffControl } from '../buff/PveBuffControl'
import type { IBOPveRole } from '../IBOPveRole'
import type { ITick } from '../ITick'
import { Camp } from '../kinds'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import { PveRoleUtils } from '../PveRoleUtils'
import { extras } from '../seams/extras'
import type { BOTower } from '../tower/BOTower'
import { PveTowerControl } from '../tower/PveTowerControl'
import { Units } from '../Units'
import { effectsOf } from '../vos/effectsOf'
import type { VOBattleHero } from '../vos/VOBattleHero'
import { VOPveControl } from '../vos/VOPveControl'
import type { VORole } from '../vos/VORole'
import type { VOTower } from '../vos/VOTower'
import type { AbsSkillEffect } from './AbsSkillEffect'
import { checkBingo, checkHurtHpDamage } from './buffedDamage'
import { EffectType, type Given, type MomentType, type Threaded } from './effectTypes'

type Role = VORole | undefined
type Row = CSVSkillEffectTableData
type Pool = ObjectPoolItemUtils<AbsSkillEffect>

/** An effect class that suits every one of these types, not just one: the detour makes an intersection of the union. */
type Answering<Type extends EffectType> = (
  Type extends unknown
    ? (effect: AbsSkillEffect<Threaded<Type>>) => void
    : never
) extends (effect: infer Effect) => void
  ? new () => Effect & AbsSkillEffect
  : never

/** By effect type; the types of one class share its pool. */
const pools = new Map<number, Pool>()

/** The effect rows of each skill row in their order, looked up once. */
const rowsOfSkills = new WeakMap<CSVSkillTableData, readonly Row[]>()

/** Where an effect holds the units of its trigger. */
const UNIT_FIELDS = ['attackTarget', 'hurtTarget', 'extData'] as const

/** Role types and effect types lie below these, so that a cool-down's key can be one number. */
const ROLE_TYPES = 16
const EFFECT_TYPES = 10_000

/**
 * Where the battle asks for special abilities. A hook names a type and hands in a value; every effect row of that
 * type which the source carries passes it on, changed or not. Without a row or a class it comes back as it was.
 *
 * Lists of rows are walked as they are, also by nested triggers: whoever changes a unit's rows makes a new list.
 */
export class PveSkillEffectControl implements ITick {
  static readonly getInstance = single(() => new PveSkillEffectControl())

  /** An effect's `plugIn` calls this, with its types from `effectTypes.ts`. Gives the way to undo it. */
  static register<Type extends EffectType>(effectClass: Answering<Type>, types: readonly Type[]): () => void {
    const pool: Pool = new ObjectPoolItemUtils(effectClass)
    for (const type of types) {
      if (pools.has(type)) throw new Error(`effect type ${type} has a class already`)
      pools.set(type, pool)
    }
    return () => {
      for (const type of types) pools.delete(type)
    }
  }

  /** Puts a class in the place of those that answer the types, as tests do to listen. Gives the way to undo it. */
  static standIn<Type extends EffectType>(effectClass: Answering<Type>, types: readonly Type[]): () => void {
    PveSkillEffectControl.getInstance()
    const former = types.map(type => [type, pools.get(type)] as const)
    for (const type of types) pools.delete(type)
    const undo = PveSkillEffectControl.register(effectClass, types)
    return () => {
      undo()
      for (const [type, pool] of former) if (pool) pools.set(type, pool)
    }
  }

  static isAnswered(type: number): boolean {
    return pools.has(type)
  }

  private readonly running = new Units<AbsSkillEffect>()
  private readonly coolDownEnds = new Map<number, number>()
  private now = 0

  /** Finds the effect classes. Not while this file loads: they import it, and may have been imported first. */
  private constructor() {
    const effects = import.meta.glob<() => void>(
      ['./**/PveSkillE*.ts', '!./PveSkillEffectControl.ts', '!**/*.test.ts'],
      { eager: true, import: 'plugIn' },
    )
    for (const plugIn of Object.values(effects)) plugIn()
  }

  /** Of a skill, its rows of the type. An effect row is triggered whatever its type. */
  check<Type extends EffectType>(
    source: Role,
    target: Role,
    row: Row | CSVSkillTableData | undefined,
    type: Type,
    value: Given<Type>,
    ext?: unknown,
  ): Threaded<Type> {
    let result: unknown = value
    if (row instanceof CSVSkillTableData) {
      if (row.skillEffectVec.length && pools.has(type))
        result = this.triggerRows(source, target, rowsOf(row), type, value, ext)
    } else if (row) result = this.trigger(source, target, row, row.type, value, ext)
    return result as Threaded<Type>
  }

  triggerSkillEffect<Type extends EffectType>(
    source: Role,
    target: Role,
    row: Row | undefined,
    type: Type,
    value: Given<Type>,
    ext?: unknown,
  ): Threaded<Type> {
    return this.trigger(source, target, row, type, value, ext) as Threaded<Type>
  }

  /** Every row of the type that the source carries. */
  checkByVORole<Type extends EffectType>(
    source: Role,
    target: Role,
    type: Type,
    value: Given<Type>,
    ext?: unknown,
  ): Threaded<Type> {
    const rows = carried(source, type)
    return (rows ? this.triggerRows(source, target, rows, type, value, ext) : value) as Threaded<Type>
  }

  /** Only the first of them. */
  checkOnceByVORole<Type extends EffectType>(
    source: Role,
    target: Role,
    type: Type,
    value: Given<Type>,
    ext?: unknown,
  ): Threaded<Type> {
    const row = carried(source, type)?.[0]
    return (row ? this.trigger(source, target, row, type, value, ext) : value) as Threaded<Type>
  }

  /** The rows that a hero of the deck carries for all its towers. */
  checkByVOBattleHero<Type extends EffectType>(
    source: Role,
    target: Role,
    hero: VOBattleHero,
    type: Type,
    value: Given<Type>,
    ext?: unknown,
  ): Threaded<Type>
  checkByVOBattleHero<Type extends EffectType>(
    source: Role,
    target: Role,
    hero: VOBattleHero | undefined,
    type: Type,
    value: Given<Type>,
    ext?: unknown,
  ): Threaded<Type> | undefined
  checkByVOBattleHero(
    source: Role,
    target: Role,
    hero: VOBattleHero | undefined,
    type: number,
    value: unknown,
    ext?: unknown,
  ): unknown {
    if (!hero) {
      LogUtils.error('VOBattleHero不能为空！！！')
      return undefined
    }
    const rows = hero.skillEffectMapGroup.get(type)
    return rows ? this.triggerRows(source, target, rows, type, value, ext) : value
  }

  checkByVOTrainerAndCamp<Type extends EffectType>(
    camp: number,
    type: Type,
    value: Given<Type>,
    ext?: unknown,
  ): Threaded<Type> {
    const trainer = extras.trainer(camp)?.voRole
    return this.checkByVORole(trainer, trainer, type, value, ext)
  }

  checkByVOTrainerAll<Type extends EffectType>(
    type: Type,
    value: Given<Type>,
    ext?: unknown,
  ): Threaded<Type> {
    return this.checkByVOTrainerAndCamp(
      Camp.other,
      type,
      this.checkByVOTrainerAndCamp(Camp.own, type, value, ext),
      ext,
    )
  }

  /** The row, if it is of the type. */
  checkBySkillEffect<Type extends EffectType>(
    source: Role,
    target: Role,
    row: Row,
    type: Type,
    value: Given<Type>,
  ): Threaded<Type> {
    return (row.type === type ? this.trigger(source, target, row, type, value) : value) as Threaded<Type>
  }

  checkAllEffectBySkill(
    source: Role,
    target: Role,
    skill: CSVSkillTableData,
    value?: unknown,
    ext?: unknown,
  ): unknown {
    let result = value
    for (const row of rowsOf(skill)) result = this.trigger(source, target, row, row.type, result, ext)
    return result
  }

  /** Whether or not anybody carries it: for effects that reckon the whole board anew, also after its last carrier left. */
  checkUnreserved(type: MomentType, ext?: unknown): void {
    this.trigger(undefined, undefined, undefined, type, undefined, ext)
  }

  /** What a buff sets off when it runs out. */
  checkByIDs(source: Role, target: Role, effectIds: readonly number[]): void {
    for (const id of effectIds) {
      const row = CSVSkillEffectTableData.getData(id)
      if (row) this.trigger(source, target, row, row.type, false)
    }
  }

  isExistByVORole(role: Role, type: number): boolean {
    return !!carried(role, type)?.length
  }

  isExistByVOBattleHero(hero: VOBattleHero | undefined, type: number): boolean {
    return !!hero?.skillEffectMapGroup.get(type)?.length
  }

  isExistBySkillData(skill: CSVSkillTableData | undefined, type: number): boolean {
    if (!skill?.skillEffectVec.length) return false
    const rows = rowsOf(skill)
    for (let i = 0; i < rows.length; i++) if (rows[i].type === type) return true
    return false
  }

  /** The first tower of the camp that carries the type. */
  getBoTowerFormSkillType(type: number, camp: number): BOTower | undefined {
    return firstCarrier(PveTowerControl.getInstance().getTowerArrayByCamp(camp), type)
  }

  getBoTowerFormSkillTypeAll(type: number): BOTower | undefined {
    return firstCarrier(PveTowerControl.getInstance().getTowerDic().list, type)
  }

  /** The merge levels of the camp's carriers, summed. */
  getHeroMixLvFormSkillType(type: number, camp: number): number {
    let sum = 0
    for (const { voRole } of PveTowerControl.getInstance().getTowerArrayByCamp(camp))
      if (carried(voRole, type)) sum += voRole.mixData.level
    return sum
  }

  getHeroMixLvFormSkillTypeAll(type: number): number {
    return this.getHeroMixLvFormSkillType(type, Camp.own) + this.getHeroMixLvFormSkillType(type, Camp.other)
  }

  /** A king that is dropped on another hero eats it instead of merging with it. */
  isKingsMixEatTower(dragged: VOTower, target: VOTower): boolean {
    return dragged.heroID !== target.heroID && this.isExistByVORole(dragged, EffectType.kingsEat)
  }

  /** Triggers the type on the camp's first carrier, whose effect speaks for its whole family. */
  checkFirstOfCamp<Type extends EffectType>(
    type: Type,
    camp: number,
    value: Given<Type>,
    ext?: unknown,
  ): Threaded<Type> {
    const tower = pools.has(type) ? this.getBoTowerFormSkillType(type, camp)?.voRole : undefined
    return this.checkByVORole(tower, tower, type, value, ext)
  }

  // Families that reckon their camp anew when the board has changed.
  readonly checkWhellTower = this.family(EffectType.wheel)
  readonly checkOxDemont = this.family(EffectType.oxDemon)
  readonly checkLinGodTower = this.family(EffectType.linkGod)
  readonly checkLinGodTowerNumAddBuff = this.family(EffectType.linkGodBuff)
  readonly checkSnowstormEffect = this.family(EffectType.snowstorm)
  readonly checkUnparalleledEffect = this.family(EffectType.unparalleled)
  readonly checkBookGuanYuAddAttack = this.family(EffectType.guanYuBooks)
  readonly checkAttackGuanYuAddAttack = this.family(EffectType.guanYuBuff)
  readonly checkPlayerMoraleShapeshift = this.family(EffectType.moraleForm)

  checkSunEffect(camp: number): void {
    this.checkFirstOfCamp(EffectType.sun, camp, false)
    // This one looks after both camps. The first sun of all may be a rival's that has yet to learn it.
    const sun = this.getBoTowerFormSkillTypeAll(EffectType.highSun)?.voRole
    this.checkByVORole(sun, sun, EffectType.highSun, false)
  }

  checkYinYangEffect(camp: number): void {
    this.checkFirstOfCamp(EffectType.yinYang, camp, false)
    const battle = VOPveControl.getInstance()
    const isApart = battle.isBattleMod() || battle.isRoguelikeMod()
    const tower = (
      isApart
        ? this.getBoTowerFormSkillType(EffectType.yinYangBuff, camp)
        : this.getBoTowerFormSkillTypeAll(EffectType.yinYangBuff)
    )?.voRole
    this.checkByVORole(tower, tower, EffectType.yinYangBuff, false)
  }

  /** The tower's own set, or that of the first of its camp at its merge level. */
  checkEquipSetSameLvAddBuff(tower: VOTower): void {
    const suits = ({ voRole }: BOTower) =>
      carried(voRole, EffectType.equipAtSameLevel) && voRole.mixData.level === tower.mixData.level
    const carrier = carried(tower, EffectType.equipAtSameLevel)
      ? tower
      : PveTowerControl.getInstance().getTowerArrayByCamp(tower.campId).find(suits)?.voRole
    this.checkByVORole(carrier, tower, EffectType.equipAtSameLevel, false)
  }

  checkDieMonsterAddMarkersNum(camp: number, markers = 0): void {
    this.checkFirstOfCamp(EffectType.markersByKills, camp, camp, markers)
  }

  checkDieMonsterAddTrophyNum(trophies = 0): number {
    return this.checkFirstOfCamp(EffectType.equipTrophies, Camp.own, trophies)
  }

  checkDieMonsterAddSpNum(energy = 0): number {
    return this.checkFirstOfCamp(EffectType.equipKillEnergy, Camp.own, energy)
  }

  checkSpChange(camp: number): void {
    this.checkFirstOfCamp(EffectType.autoLevelUp, camp, camp)
  }

  checkEquipSpNumAddBuff(camp: number): void {
    if (!pools.has(EffectType.equipBuffByEnergy)) return
    for (const { voRole } of [...PveTowerControl.getInstance().getTowerArrayByCamp(camp)])
      this.checkByVORole(voRole, voRole, EffectType.equipBuffByEnergy, false)
  }

  checkTrainerSkillAddMonsterBuff(monster: IBOPveRole): void {
    this.checkByVOTrainerAndCamp(monster.voRole.campId, EffectType.trainerBuffsNewMonsters, false, monster)
  }

  /** In a roguelike battle, for the first hero of the own deck that carries the type. */
  checkOnceRougelikeAllBattleHeroByEffect(
    source: Role,
    target: Role,
    type: MomentType,
    value: unknown,
  ): void {
    const battle = VOPveControl.getInstance()
    if (!pools.has(type) || !battle.isRoguelikeMod()) return
    const hero = battle
      .getPlayerInfoByCamp(Camp.own)
      .m_heroList.find(one => this.isExistByVOBattleHero(one, type))
    if (hero) this.trigger(source, target, hero.skillEffectMapGroup.get(type)?.[0], type, value)
  }

  /** Slows the camp's monsters while a tower carries `lichKingSlows`; outside versus battles, all monsters. */
  checkLichKingAddLowerSpeedBuff(camp: number): void {
    const isVersus = VOPveControl.getInstance().isBattleMod()
    const tower = (
      isVersus
        ? this.getBoTowerFormSkillType(EffectType.lichKingSlows, camp)
        : this.getBoTowerFormSkillTypeAll(EffectType.lichKingSlows)
    )?.voRole
    const row = tower?.getSkillEffectDataByType(EffectType.lichKingSlows)
    if (!row) return
    const buffs = PveBuffControl.getInstance()
    for (const monster of PveMonsterControl.getInstance().getBOMonstersDic().list) {
      const { voRole } = monster
      const isMeant = !isVersus || (voRole.campId === camp && voRole.hp > 0)
      if (isMeant && !buffs.checkRoleBuff(BuffType.monsterSpeed, monster, row.p1))
        buffs.addBuff(row.p1, monster, voRole, tower)
    }
  }

  readonly checkBingo = checkBingo
  readonly checkHurtHpDamage = checkHurtHpDamage

  getSkillEffectByType(type: number): AbsSkillEffect | undefined {
    return pools.get(type)?.getObj()
  }

  /** Ends an effect. It goes to the pool of its own class, whatever type is named; a second time does nothing. */
  poolSkillEffectByType(_type: number, effect: AbsSkillEffect): void {
    if (!effect.gid) return
    this.running.remove(effect.gid)
    pools.get(effect.type)?.putObj(effect)
  }

  /**
   * The unit leaves the board; call it while its record is whole. A monster's record will serve another, so effects
   * that outlive it, its own or aimed at it, go on with a copy that has its id and no hit points.
   */
  removeSkillEffectByVORole(role: VORole): void {
    if (!this.running.size) return
    this.endWhere(effect => effect.isPoolBySource(role))
    if (!PveRoleUtils.isMonster(role)) return
    for (const effect of this.running.list)
      for (const field of UNIT_FIELDS) if (effect[field] === role) effect[field] = role.cloneMonster()
  }

  removeSkillEffectByTypeAndCamp(type: number, camp: number): void {
    this.endWhere(effect => effect.type === type && effect.camp === camp)
  }

  /** All towers and monsters have left for a scene that is restored: what they had under way ends with them. */
  endUnitEffects(): void {
    this.endWhere(
      ({ attackTarget }) => PveRoleUtils.isTower(attackTarget) || PveRoleUtils.isMonster(attackTarget),
    )
  }

  isPending(): boolean {
    return this.running.list.some(effect => effect.isPending())
  }

  refresh(elapsedMs: number): void {
    this.now += elapsedMs
    const effects = this.running.list
    if (!effects.length) return
    // One that ends meanwhile is in its pool, or has begun anew under a later id.
    const lastGid = effects[effects.length - 1].gid
    for (let i = 0; i < effects.length; i++) {
      const effect = effects[i]
      if (effect.gid && effect.gid <= lastGid) effect.refresh(elapsedMs)
    }
  }

  destroy(): void {
    this.endWhere(() => true)
    this.coolDownEnds.clear()
    this.now = 0
  }

  private family(type: MomentType): (camp: number) => void {
    return camp => void this.checkFirstOfCamp(type, camp, false)
  }

  private endWhere(ends: (effect: AbsSkillEffect) => boolean): void {
    for (const effect of this.running.list) if (ends(effect)) this.poolSkillEffectByType(effect.type, effect)
  }

  private triggerRows(
    source: Role,
    target: Role,
    rows: readonly Row[],
    type: number,
    value: unknown,
    ext: unknown,
  ): unknown {
    let result = value
    for (let i = 0; i < rows.length; i++)
      if (rows[i].type === type) result = this.trigger(source, target, rows[i], type, result, ext)
    return result
  }

  private trigger(
    source: Role,
    target: Role,
    row: Row | undefined,
    type: number,
    value: unknown,
    ext?: unknown,
  ): unknown {
    if (!pools.has(type) || (source && !this.passCoolDown(source, type, row?.cd ?? 0))) return value
    const effect = this.getSkillEffectByType(type)!
    effect.update(source, target, row)
    effect.data = value
    effect.extData = ext
    effect.type = type
    if (source) effect.camp = source.campId
    const { gid } = effect
    const answer = effect.check()
    // A damage that is no number would make a monster immortal.
    const result = typeof answer === 'number' && !Number.isFinite(answer) ? value : answer
    if (effect.gid !== gid) return result // It has ended itself.
    if (effect.isAutoPool()) this.poolSkillEffectByType(type, effect)
    else this.running.add(gid, effect)
    return result
  }

  /** False while the source's cool-down of the type runs; otherwise it begins the next. */
  private passCoolDown(source: VORole, type: number, coolDownMs: number): boolean {
    const key = ((source.gid || source.originalGid) * ROLE_TYPES + source.roleType) * EFFECT_TYPES + type
    if (this.now < (this.coolDownEnds.get(key) ?? 0)) {
      LogUtils.info('内置cd内，不会触发type:', type)
      return false
    }
    if (coolDownMs > 0) this.coolDownEnds.set(key, this.now + coolDownMs)
    return true
  }
}

function carried(role: Role, type: number): readonly Row[] | undefined {
  return role?.skillEffectMap.size ? role.skillEffectMap.get(type) : undefined
}

function firstCarrier(towers: readonly BOTower[], type: number): BOTower | undefined {
  for (let i = 0; i < towers.length; i++) if (carried(towers[i].voRole, type)) return towers[i]
  return undefined
}

function rowsOf(skill: CSVSkillTableData): readonly Row[] {
  let rows = rowsOfSkills.get(skill)
  if (!rows) {
    rows = effectsOf(skill)
    rowsOfSkills.set(skill, rows)
  }
  return rows
}
