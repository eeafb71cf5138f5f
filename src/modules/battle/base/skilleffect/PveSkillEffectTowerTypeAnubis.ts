import { GivenBy } from '../buff/buffTypes'
import { effects } from '../tower/asking'
import { AbsSkillEffect } from './AbsSkillEffect'
import { EffectType } from './effectTypes'
import { allUnits, battle, buffs, carriersOf, give, levelOf, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * Each carrier gets the first list's buff for the number of other pieces at its merge level, with a p1 of 1 the
 * second's too. Partners count together.
 */
export class PveSkillEffectTowerTypeAnubis extends AbsSkillEffect {
  check(): void {
    const isTogether = battle().isCooperationMod() || battle().isRoguelikeMod()
    for (const piece of carriersOf(this.type, allUnits())) {
      const tower = piece.voRole
      const { p1, structIntVec, structIntVec_ext } = tower.getSkillEffectDataByType(this.type)!
      const equals = (isTogether ? allUnits() : unitsOf(tower.campId)).filter(
        one => levelOf(one) === levelOf(piece),
      )
      const count = effects().checkByVORole(tower, tower, EffectType.anubisMoreCounted, equals.length - 1)
      buffs().removeBuffEffect(piece, GivenBy.anubis)
      if (p1 === 1) buffs().removeBuffEffect(piece, GivenBy.anubisAwakened)
      piece.render?.setAnubisInfo(count)
      give(piece, [structIntVec[count - 1], p1 === 1 ? structIntVec_ext[count - 1] : 0])
    }
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectTowerTypeAnubis, [EffectType.anubis])
