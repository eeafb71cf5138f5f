import { mergeQuestions } from '../actions/mergeQuestions'
import { BuffType } from '../buff/buffTypes'
import { has } from '../tower/asking'
import { BUILT_TRANSFORMED } from '../tower/hooks'
import type { VOTower } from '../vos/VOTower'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { buffs, isTransformed, transform, unitOf, unitsOf } from './families'
import { gather, gathered } from './gathering'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

const SOURCE = 12
const DAMAGE_CHANGE = 15

/**
 * By its strength as a chance a new piece is transformed by the buffs p2 and p3; with p1 for certain while none
 * is. The list has the hundredths that this gathers, and their limit.
 */
export class PveSkillEffectTowerMonteyKing extends AbsTowerEffect {
  check(): void {
    const { tower, row, camp } = this
    if (this.data !== BUILT_TRANSFORMED) {
      const isLucky = playerOfCamp(camp).monkeyKingSeed.randomMinMaxInt(1, 100) <= this.strength
      const isDue =
        row.p1 && !unitsOf(camp).some(piece => buffs().checkRoleBuff(BuffType.shapeshift, piece, row.p2))
      if (!isLucky && !isDue) return
      if (has(tower, EffectType.awakenedMerge) && row.structIntVec.length === 2) this.gatherDamage()
    }
    transform(unitOf(tower), [row.p2, row.p3])
  }

  private gatherDamage(): void {
    const { tower } = this
    const [step, limit] = this.row.structIntVec
    const hundredths = () => Math.round(100 * gathered(SOURCE, tower.homeaway))
    if (hundredths() >= limit) return
    gather(SOURCE, tower, { paramAttribute: DAMAGE_CHANGE, paramMult: 0, paramAbs: step / 100 })
  }
}

/** An awakened monkey king that is transformed stays so, whatever it is merged with, and whichever of two is dragged. */
function staysItself(dragged: VOTower, other: VOTower): boolean {
  if (!has(dragged, EffectType.monkeyKing) || !has(dragged, EffectType.awakenedMerge)) return false
  return [dragged, other].some(one => one.heroID === dragged.heroID && isTransformed(unitOf(one)))
}

export function plugIn() {
  mergeQuestions.checkMonKeyTower = staysItself
  return PveSkillEffectControl.register(PveSkillEffectTowerMonteyKing, [EffectType.monkeyKing])
}
