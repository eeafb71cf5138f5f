/*
 * Counts, skill by skill, the time a monster spends in reach of a trap or roller, and turns a full
 * cooldown into a shot. The unit calls refresh with the nearest monster. The base class checks the
 * gates and adds the time, then the subclass's releaseSkill decides whether this monster is shot
 * at and what becomes of the unit. Both subclasses fire through shoot, which uses the unit's
 * attackRole as the shooter.
 */
import type { CSVSkillTableData } from '@/staticdata/skills'
import { PveBulletControl } from '../bullet/PveBulletControl'
import type { IBOPveRole } from '../IBOPveRole'
import { RollerState, TrapState } from '../kinds'
import { show } from '../seams/show'
import { PveStateControl } from '../state/PveStateControl'
import { StatePVEPlayBoss } from '../state/StatePVEPlayBoss'
import { SkillParamStructUtils } from '../utils/SkillParamStructUtils'
import type { VOMonster } from '../vos/VOMonster'
import type { VOPathUnit } from './records'
import type { BORoller, BOTrap } from './units'

// Base class and subclasses share a file, because in files of their own they would import each other in a circle.

/** The clock of one skill of a trap or roller. It runs only while a monster is in reach. */
export abstract class AbsPathSkillRefresh<BO extends IBOPveRole & { voRole: VOPathUnit }> {
  private readonly _cdTimeSkill: number
  /**
   * Counts up from cdTimeInit, so the first shot may come early: with a cooldown of 1000 and a
   * start of 800, 200 ms are enough.
   */
  private _cdTimePass: number

  constructor(
    protected readonly _bo: BO,
    protected readonly _csvSkillTable: CSVSkillTableData,
  ) {
    this._cdTimeSkill = SkillParamStructUtils.getCurrentAttributeByType(_csvSkillTable.cdTime, undefined)
    this._cdTimePass = SkillParamStructUtils.getCurrentAttributeByType(_csvSkillTable.cdTimeInit, undefined)
  }

  getSkillCurrentCDValue(): number {
    return this._cdTimePass
  }

  refresh(elapsedMs: number, inReach: VOMonster): void {
    // Time that passes behind a closed gate is dropped, not made up for later.
    if (!this.isArmed() || StatePVEPlayBoss.bossEnterIng || !PveStateControl.getInstance().isPlay()) return
    this._cdTimePass += elapsedMs
    if (this._cdTimePass < this._cdTimeSkill) return
    // The surplus is dropped too: 990 plus a tick of 50 fires once and starts again from 0, not
    // from 40.
    this._cdTimePass = 0
    this.releaseSkill(inReach)
  }

  protected abstract isArmed(): boolean
  protected abstract releaseSkill(target: VOMonster): void

  protected shoot(target: VOMonster): void {
    const { id, isBullet } = this._csvSkillTable
    const unit = this._bo.voRole
    const { skillIdVec, effectIdVec } = unit.row
    unit.attackRole.hurtTarget = target
    if (isBullet) PveBulletControl.getInstance().addBullet(id, unit.attackRole, target, unit)
    // The two lists are read as pairs, so lists of unequal length show no effect at all.
    if (effectIdVec.length === skillIdVec.length)
      show.boneOnPath(unit.campId, unit.curDistance, effectIdVec[skillIdVec.indexOf(id)])
  }
}

export class TrapSkillRefresh extends AbsPathSkillRefresh<BOTrap> {
  protected isArmed(): boolean {
    return this._bo.stateType !== TrapState.born
  }

  protected releaseSkill(target: VOMonster): void {
    // Raised before the shot, so the target already carries the new count when the bullet is
    // added.
    target.trapNum++
    this.shoot(target)
    this._bo.switchState(TrapState.skill)
  }
}

/** The `type` of rollers that are used up by their first bullet. */
const ONE_SHOT = 1

export class RollerSkillRefresh extends AbsPathSkillRefresh<BORoller> {
  protected isArmed(): boolean {
    return this._bo.stateType === RollerState.move
  }

  protected releaseSkill(target: VOMonster): void {
    const { monsterIdVec, csvRollerData } = this._bo.voRole
    // The list belongs to the roller, so its skills share it. A monster already in it still costs
    // this skill a whole cooldown, because the clock was reset before this call.
    if (monsterIdVec.includes(target.gid)) return
    monsterIdVec.push(target.gid)
    this.shoot(target)
    if (csvRollerData.type === ONE_SHOT && this._csvSkillTable.isBullet) this._bo.isRemove = true
  }
}
