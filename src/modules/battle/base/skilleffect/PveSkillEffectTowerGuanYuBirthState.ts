import { BUILT_TRANSFORMED } from '../tower/hooks'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { isReading, sumOverKin, transform, unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

const CHANCE = 50

/**
 * Every other new piece reads, by the buffs p1 and p2, while fewer than p3 do. A reason of the build decides
 * instead.
 */
export class PveSkillEffectTowerGuanYuBirthState extends AbsTowerEffect {
  check(): void {
    const { tower, row, data: reason } = this
    const mayRead = !reason && sumOverKin(tower, isReading) < row.p3
    if (
      reason === BUILT_TRANSFORMED ||
      (mayRead && playerOfCamp(this.camp).guanYuSeed.randomMinMaxInt(1, 100) <= CHANCE)
    )
      transform(unitOf(tower), [row.p1, row.p2])
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerGuanYuBirthState, [EffectType.guanYu])
