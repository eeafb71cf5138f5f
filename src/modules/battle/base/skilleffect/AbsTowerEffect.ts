import { SkillParamStructUtils } from '../utils/SkillParamStructUtils'
import type { VOMonster } from '../vos/VOMonster'
import type { VOTower } from '../vos/VOTower'
import { AbsRowEffect } from './AbsRowEffect'

/** An effect that a hero's piece carries. */
export abstract class AbsTowerEffect<Value = unknown> extends AbsRowEffect<Value> {
  protected get tower(): VOTower {
    return this.attackTarget as VOTower
  }

  /** In a merge or a drop: the piece that the tower was dragged onto. */
  protected get partner(): VOTower {
    return this.hurtTarget as VOTower
  }

  /** In a hit. */
  protected get monster(): VOMonster {
    return this.hurtTarget as VOMonster
  }

  /** The row's tower parameter, with the tower's buffs. */
  protected get strength(): number {
    return SkillParamStructUtils.getCurrentAttributeByType(this.row.structTower, this.attackTarget)
  }

  /** The same without them. */
  protected get baseStrength(): number {
    return SkillParamStructUtils.getBaseAttributeByType(this.row.structTower, this.attackTarget)
  }
}
