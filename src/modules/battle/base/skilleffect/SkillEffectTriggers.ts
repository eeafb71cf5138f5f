import { CSVSkillEffectTableData, CSVSkillTableData } from '@/staticdata/skills'
import { LogUtils } from '@/utils/LogUtils'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import type { ITick } from '../ITick'
import { Camp } from '../kinds'
import { extras } from '../seams/extras'
import { Units } from '../Units'
import { effectsOf } from '../vos/effectsOf'
import { isMonster, isTower } from '../vos/roleKinds'
import type { VOBattleHero } from '../vos/VOBattleHero'
import type { VORole } from '../vos/VORole'
import type { AbsSkillEffect } from './AbsSkillEffect'
import type { EffectType, Given, MomentType, Threaded } from './effectTypes'

export type Role = VORole | undefined
type Row = CSVSkillEffectTableData
type Pool = ObjectPoolItemUtils<AbsSkillEffect>

/** An effect class that suits every one of these types, not just one: the detour makes an intersection of the union. */
export type Answering<Type extends EffectType> = (
  Type extends unknown
    ? (effect: AbsSkillEffect<Threaded<Type>>) => void
    : never
) extends (effect: infer Effect) => void
  ? new () => Effect & AbsSkillEffect
  : never

/** By effect type; the types of one class share its pool. */
export const pools = new Map<number, Pool>()

/** The effect rows of each skill row in their order, looked up once. */
const rowsOfSkills = new WeakMap<CSVSkillTableData, readonly Row[]>()

/** Where an effect holds the units of its trigger. */
const UNIT_FIELDS = ['attackTarget', 'hurtTarget', 'extData'] as const

/** Role types and effect types lie below these, so that a cool-down's key can be one number. */
const ROLE_TYPES = 16
const EFFECT_TYPES = 10_000

/**
 * How special abilities act. A hook names a type and hands in a value; every effect row of that type which the source
 * carries passes it on, changed or not. Without a row or a class it comes back as it was.
 *
 * Lists of rows are walked as they are, also by nested triggers: whoever changes a unit's rows makes a new list.
 */
export abstract class SkillEffectTriggers implements ITick {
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

  static isAnswered(type: number): boolean {
    return pools.has(type)
  }

  private readonly running = new Units<AbsSkillEffect>()
  private readonly coolDownEnds = new Map<number, number>()
  private now = 0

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
    if (!isMonster(role)) return
    for (const effect of this.running.list)
      for (const field of UNIT_FIELDS) if (effect[field] === role) effect[field] = role.cloneMonster()
  }

  removeSkillEffectByTypeAndCamp(type: number, camp: number): void {
    this.endWhere(effect => effect.type === type && effect.camp === camp)
  }

  /** All towers and monsters have left for a scene that is restored: what they had under way ends with them. */
  endUnitEffects(): void {
    this.endWhere(({ attackTarget }) => isTower(attackTarget) || isMonster(attackTarget))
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

  protected trigger(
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

/** The rows of the type that a unit carries. */
export function carried(role: Role, type: number): readonly Row[] | undefined {
  return role?.skillEffectMap.size ? role.skillEffectMap.get(type) : undefined
}

function rowsOf(skill: CSVSkillTableData): readonly Row[] {
  let rows = rowsOfSkills.get(skill)
  if (!rows) {
    rows = effectsOf(skill)
    rowsOfSkills.set(skill, rows)
  }
  return rows
}
