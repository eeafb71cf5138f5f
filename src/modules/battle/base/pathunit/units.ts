import { CSVSkillTableData } from '@/staticdata/skills'
import type { ForEach } from '@/utils/ForEach'
import { AbsBORole, type State } from '../AbsBORole'
import { AbsState } from '../AbsState'
import { RollerState, TrapState } from '../kinds'
import { StateRollerMove } from '../roller/state/StateRollerMove'
import { DURATION } from '../rules'
import { StateTrapSkill } from '../trap/state/StateTrapSkill'
import { FindTargetUtils } from '../utils/FindTargetUtils'
import type { VOMonster } from '../vos/VOMonster'
import type { VOPathUnit, VORoller, VOTrap } from './records'
import { StateGone } from './StateGone'
import { StatePopIn } from './StatePopIn'
import { RollerSkillRefresh, TrapSkillRefresh } from './skillClocks'

// Base class and subclasses share a file, because in files of their own they would import each other in a circle.

/** A trap or a roller: its states, and a clock for each of its skills. */
export abstract class AbsBOPathUnit<VO extends VOPathUnit> extends AbsBORole<VO> {
  protected abstract readonly skillVec: readonly { refresh(elapsedMs: number, inReach: VOMonster): void }[]

  constructor(record: VO) {
    super()
    this.voRole = record
  }

  /** Its end is final. */
  override switchState(type: number): void {
    if (!this.isRemove) super.switchState(type)
  }

  protected skillRows(): CSVSkillTableData[] {
    return this.voRole.row.skillIdVec.flatMap(id => CSVSkillTableData.getData(id) ?? [])
  }

  protected refreshSkills(elapsedMs: number): void {
    const { curDistance, row, campId } = this.voRole
    const monster = FindTargetUtils.skillFindMonsterInRangeMinDistance(
      curDistance,
      row.radius,
      campId,
      this.voRole,
    )
    if (!monster) return
    for (let i = 0; i < this.skillVec.length; i++) this.skillVec[i].refresh(elapsedMs, monster.voRole)
  }
}

/** Lies on the path for a time, and fires at what passes. */
export class BOTrap extends AbsBOPathUnit<VOTrap> {
  protected readonly states: ForEach<typeof TrapState, State> = {
    [TrapState.rest]: new AbsState(this),
    [TrapState.born]: new StatePopIn(this, DURATION.trapBorn, TrapState.rest),
    [TrapState.skill]: new StateTrapSkill(this),
    [TrapState.die]: new StateGone(this),
  }
  protected readonly skillVec: readonly TrapSkillRefresh[] = this.skillRows().map(
    skill => new TrapSkillRefresh(this, skill),
  )

  /** A shot that is due in its last tick is still fired. */
  override refresh(elapsedMs: number): void {
    super.refresh(elapsedMs)
    this.voRole.lifeTime -= elapsedMs
    if (this.voRole.lifeTime <= 0) this.switchState(TrapState.die)
    this.refreshSkills(elapsedMs)
  }
}

/** Rolls the path backwards, and hits each monster once. */
export class BORoller extends AbsBOPathUnit<VORoller> {
  protected readonly states: ForEach<typeof RollerState, State> = {
    [RollerState.start]: new StatePopIn(this, DURATION.rollerStart, RollerState.move),
    [RollerState.move]: new StateRollerMove(this),
    [RollerState.end]: new StateGone(this),
  }
  protected readonly skillVec: readonly RollerSkillRefresh[] = this.skillRows().map(
    skill => new RollerSkillRefresh(this, skill),
  )

  override refresh(elapsedMs: number): void {
    super.refresh(elapsedMs)
    this.refreshSkills(elapsedMs)
  }
}
