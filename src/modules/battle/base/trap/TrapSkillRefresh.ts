/*
 * Lets a trap shoot at a monster once it has finished appearing.
 */
import { TrapState } from '../kinds'
import { AbsPathSkillRefresh } from '../pathunit/AbsPathSkillRefresh'
import type { VOMonster } from '../vos/VOMonster'
import type { BOTrap } from './BOTrap'

export class TrapSkillRefresh extends AbsPathSkillRefresh<BOTrap> {
  protected isArmed(): boolean {
    // `die` counts as armed too, which the shot in a trap's last tick needs.
    return this._bo.stateType !== TrapState.born
  }

  protected releaseSkill(target: VOMonster): void {
    target.trapNum++
    this.shoot(target)
    this._bo.switchState(TrapState.skill)
  }
}
