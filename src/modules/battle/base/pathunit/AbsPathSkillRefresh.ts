/*
 * Counts up the cooldown of one path skill and releases it at the monster that the unit has found.
 * A subclass decides whether the skill is armed and what its release does, and can use shoot for
 * it.
 */
import type { CSVSkillTableData } from '@/staticdata/skills'
import { PveBulletControl } from '../bullet/PveBulletControl'
import type { IBOPveRole } from '../IBOPveRole'
import { show } from '../seams/show'
import { PveStateControl } from '../state/PveStateControl'
import { StatePVEPlayBoss } from '../state/StatePVEPlayBoss'
import { SkillParamStructUtils } from '../utils/SkillParamStructUtils'
import type { VOMonster } from '../vos/VOMonster'
import type { VOPathUnit } from '../vos/VOPathUnit'

/** The clock of one skill of a trap or roller. It runs only while a monster is in reach. */
export abstract class AbsPathSkillRefresh<BO extends IBOPveRole & { voRole: VOPathUnit }> {
  private readonly _cdTimeSkill: number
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
    if (!this.isArmed() || StatePVEPlayBoss.bossEnterIng || !PveStateControl.getInstance().isPlay()) return
    this._cdTimePass += elapsedMs
    // With a cooldown of 1000, a start at 700 and ticks of 200, the clock reaches 900, then 1100,
    // and releases. It restarts at 0, so the 100 too many are lost.
    if (this._cdTimePass < this._cdTimeSkill) return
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
    // Effects are paired with skills by index, which works only if both lists are equally long.
    // Otherwise none is shown.
    if (effectIdVec.length === skillIdVec.length)
      show.boneOnPath(unit.campId, unit.curDistance, effectIdVec[skillIdVec.indexOf(id)])
  }
}
