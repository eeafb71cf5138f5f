import { SkillParamStructUtils } from '../utils/SkillParamStructUtils'
import { AbsTowerEffect } from './AbsTowerEffect'
import { capped, raised } from './amounts'
import { EffectType } from './effectTypes'
import { isTransformed, sumOverKin, unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * More for each transformed piece of the hero: its strength in percent for p2 pieces at most, or without one p1
 * percent up to p2. With p3 only a transformed piece gains.
 */
export class PveSkillEffectTowerTypeMonkeyKingShapeshiftNumAddDamage extends AbsTowerEffect<number> {
  check(): number {
    const { p1, p2, p3, structTower } = this.row
    const damage = Math.trunc(this.data)
    if (p3 && !isTransformed(unitOf(this.tower))) return damage
    const count = sumOverKin(this.tower, isTransformed)
    return raised(
      damage,
      SkillParamStructUtils.isCorrect(structTower)
        ? capped(count, p2) * this.baseStrength
        : capped(count * p1, p2),
    )
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeMonkeyKingShapeshiftNumAddDamage, [
    EffectType.monkeyKingDamage,
  ])
