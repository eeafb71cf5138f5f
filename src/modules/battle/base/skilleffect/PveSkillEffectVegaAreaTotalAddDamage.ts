import { PvePositionBuffControl } from '../buff/PvePositionBuffControl'
import { effects } from '../tower/asking'
import { AbsTowerEffect } from './AbsTowerEffect'
import { capped, raised } from './amounts'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * p2 percent more for each square with the buff p1, up to p3 percent. With p4 only those count on which a weaver
 * stands.
 */
export class PveSkillEffectVegaAreaTotalAddDamage extends AbsTowerEffect<number> {
  check(): number {
    const { p1, p2, p3, p4 } = this.row
    let count = 0
    for (const { positionTower } of PvePositionBuffControl.getInstance().getVoPositionBuffVectorByCamp(
      this.camp,
      p1,
    ))
      if (!p4 || effects().isExistByVORole(positionTower, EffectType.vegaWeaver)) count++
    return raised(this.data, capped(count * p2, p3))
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectVegaAreaTotalAddDamage, [EffectType.vegaFieldDamage])
