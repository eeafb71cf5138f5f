import { show } from '../../seams/show'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { AbsBossSummon } from './AbsBossSummon'

/** Its monsters appear behind where the boss stood, p2 apart. */
export class PveSkillEffectBossDieSummon extends AbsBossSummon {
  private stoodAt = 0

  override check(): void {
    super.check()
    this.stoodAt = this.source.curMoveDistance
    if (this.row.effectID) show.boneEffect(this.source, this.row.effectID)
  }

  protected distanceOf(place: number): number {
    return this.row.p2 > 0 ? Math.max(0, this.stoodAt - this.row.p2 * (place + 1)) : 0
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectBossDieSummon, [EffectType.bossSummonsAtDeath])
