import { RollerState } from '../kinds'
import { AbsPathSkillRefresh } from '../pathunit/AbsPathSkillRefresh'
import type { VOMonster } from '../vos/VOMonster'
import type { BORoller } from './BORoller'

/** The `type` of rollers that are used up by their first bullet. */
const ONE_SHOT = 1

export class RollerSkillRefresh extends AbsPathSkillRefresh<BORoller> {
  protected isArmed(): boolean {
    return this._bo.stateType === RollerState.move
  }

  protected releaseSkill(target: VOMonster): void {
    const { monsterIdVec, csvRollerData } = this._bo.voRole
    if (monsterIdVec.includes(target.gid)) return
    monsterIdVec.push(target.gid)
    this.shoot(target)
    if (csvRollerData.type === ONE_SHOT && this._csvSkillTable.isBullet) this._bo.isRemove = true
  }
}
