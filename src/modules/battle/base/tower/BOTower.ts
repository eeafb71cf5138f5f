import type { CSVSkillTableData } from '@/staticdata/skills'
import type { ForEach } from '@/utils/ForEach'
import { AbsBORole, type State } from '../AbsBORole'
import { BattleLoop } from '../BattleLoop'
import { BuffType } from '../buff/buffTypes'
import { TowerState } from '../kinds'
import { TICK_MS } from '../rules'
import type { ITowerRender } from '../seams/renders'
import type { VOTower } from '../vos/VOTower'
import { StateTowerAttack } from './state/StateTowerAttack'
import { StateTowerBuilding } from './state/StateTowerBuilding'
import { StateTowerLock } from './state/StateTowerLock'
import { StateTowerRemove } from './state/StateTowerRemove'
import { StateTowerRest } from './state/StateTowerRest'
import { StateTowerSkill } from './state/StateTowerSkill'
import { TowerSkillRefresher } from './TowerSkillRefresher'

const SKILL_REST_TICKS = 5000 / TICK_MS

/** Drives a tower: its states, and one clock for each skill. Never reused, so `isRemove` stays true once it has left. */
export class BOTower extends AbsBORole<VOTower, ITowerRender> {
  protected readonly states: ForEach<typeof TowerState, State> = {
    [TowerState.rest]: new StateTowerRest(this),
    [TowerState.building]: new StateTowerBuilding(this),
    [TowerState.attack]: new StateTowerAttack(this),
    [TowerState.waiting]: new StateTowerRest(this),
    [TowerState.afterAttack]: new StateTowerRest(this),
    [TowerState.halted]: new StateTowerRest(this),
    [TowerState.removal]: new StateTowerRemove(this),
    [TowerState.locked]: new StateTowerLock(this),
    [TowerState.skill]: new StateTowerSkill(this),
  }

  /** It has released a skill during an attack, whose movement comes first. */
  private isSkillDue = false
  /** In ticks of the battle: until then its skills have no movement. */
  private skillRestsUntil = 0

  /** Replaced, never changed: a skill may add or drop skills while they are walked. */
  private clocks: readonly TowerSkillRefresher[] = []

  constructor(record: VOTower) {
    super()
    this.voRole = record
    this.clocks = record.skillRows().map(skill => this.clockFor(skill))
  }

  override switchState(type: number): void {
    if (!this.isRemove) super.switchState(type)
  }

  override refresh(elapsedMs: number): void {
    super.refresh(elapsedMs)
    const { clocks } = this
    for (let i = 0; i < clocks.length; i++)
      if (clocks === this.clocks || this.clocks.includes(clocks[i])) clocks[i].refresh(elapsedMs)
  }

  /** Only for the tower control. */
  destroy(): void {
    this.resetToPool()
    this.isRemove = true
    for (const clock of this.clocks) TowerSkillRefresher.pool.putObj(clock)
    this.clocks = []
  }

  /** It stands ready: neither arriving, held nor leaving. */
  isCanOperate(): boolean {
    const state = this.stateType
    return (
      !this.isRemove &&
      state !== TowerState.building &&
      state !== TowerState.halted &&
      state !== TowerState.locked
    )
  }

  /** It has released a skill that is no attack. Its movement would be a bother if it were shown every time. */
  towerSkill(): void {
    const { stateType: state } = this
    if (BattleLoop.getInstance().ticks < this.skillRestsUntil) return
    if (state === TowerState.attack) this.isSkillDue = true
    else if (state === TowerState.rest || state === TowerState.afterAttack) this.switchState(TowerState.skill)
  }

  /** The movement of an attack is over. */
  endAttack(): void {
    this.switchState(this.isSkillDue ? TowerState.skill : TowerState.afterAttack)
  }

  noteSkillShown(): void {
    this.isSkillDue = false
    this.skillRestsUntil = BattleLoop.getInstance().ticks + SKILL_REST_TICKS
  }

  // --- its skill clocks; a skill that it lacks is passed over ---

  getskillRefresher(): readonly TowerSkillRefresher[] {
    return this.clocks
  }

  getSkillRefreshByID(skillId: number): TowerSkillRefresher | undefined {
    return this.clocks.find(clock => clock.getSkillData().id === skillId)
  }

  /** Works out all cool-downs anew; the time that has passed stays. */
  resetSkillCD(): void {
    for (const clock of this.clocks) clock.resetSkillCD()
  }

  setSkillSpeedPercent(): void {
    for (const clock of this.clocks) clock.skillPercent()
  }

  setSkillEnable(skillId: number, enabled: boolean): void {
    const clock = this.getSkillRefreshByID(skillId)
    if (clock) clock.enable = enabled
  }

  setAllSkillEnable(enabled: boolean): void {
    for (const clock of this.clocks) clock.enable = enabled
  }

  /** Makes the skill due at once. */
  activeSkill(skillId: number): void {
    this.getSkillRefreshByID(skillId)?.activeSkill()
  }

  /** Switches it on as well. */
  setSkillActive(skillId: number): void {
    this.setSkillEnable(skillId, true)
    this.activeSkill(skillId)
  }

  clearCDTime(skillId: number): void {
    this.getSkillRefreshByID(skillId)?.clearCDTimePass()
  }

  /** Cool-down in force by base cool-down, of the skill that holds this effect row. */
  getSkillCdRateForSkillEffectId(effectId: number): number {
    return this.clockOfEffect(effectId)?.cdRate ?? 1
  }

  /** Makes the skill that holds this effect row due again in a second. */
  retrySkillForSkillEffectId(effectId: number): void {
    const clock = this.clockOfEffect(effectId)
    clock?.setTowerCDSkillPass(clock.cd - 1000)
  }

  addSkillByID(skillId: number, cdPass?: number): void {
    const skill = this.isRemove ? undefined : this.voRole.addSkill(skillId)
    if (!skill) return
    this.voRole.setSkillEffectMap()
    const clock = this.clockFor(skill)
    if (cdPass !== undefined) clock.setTowerCDSkillPass(cdPass)
    // What it learns in its sleep rests as well.
    if (this.heldBuffs?.has(BuffType.sleep)) clock.enable = false
    this.clocks = [...this.clocks, clock]
  }

  removeSkillByID(skillId: number): void {
    const clock = this.getSkillRefreshByID(skillId)
    if (!clock) return
    const place = this.clocks.indexOf(clock)
    this.clocks = this.clocks.filter(one => one !== clock)
    this.voRole.m_voSkillActive.splice(place, 1)
    this.voRole.setSkillEffectMap()
    TowerSkillRefresher.pool.putObj(clock)
  }

  insteadSkill(skillId: number, replacedSkillId: number): void {
    this.addSkillByID(skillId)
    this.removeSkillByID(replacedSkillId)
  }

  private clockOfEffect(effectId: number): TowerSkillRefresher | undefined {
    return this.clocks.find(clock => clock.getSkillData().skillEffectVec.includes(effectId))
  }

  private clockFor(skill: CSVSkillTableData): TowerSkillRefresher {
    const clock = TowerSkillRefresher.pool.getObj()
    clock.reset(this.voRole, this, skill)
    return clock
  }
}
