import { GivenBy } from '../buff/buffTypes'
import { CAMPS } from '../kinds'
import { has } from '../tower/asking'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { battle, carriersOf, give, levelOf, strip, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * Its carriers get both lists' buffs, while in their second form, for the number of such suns that have reached the
 * merge level p1. Partners count together.
 */
export class PveSkillEffectTowerTypeSunConditionAddBuff extends AbsTowerEffect {
  check(): void {
    const { p1, structIntVec, structIntVec_ext } = this.row
    const lucky = this.tower.getSkillEffectDataByType(EffectType.sun)?.structIntVec ?? []
    const sides = CAMPS.map(camp => {
      const suns = carriersOf(EffectType.sun, unitsOf(camp))
      const shines = lucky.includes(suns.length)
      return { suns, shines, high: shines ? suns.filter(sun => levelOf(sun) >= p1).length : 0 }
    })
    const countOf = (high: number) => (battle().isCooperationMod() ? sides[0].high + sides[1].high : high)
    if (sides.some(({ high }) => countOf(high) > structIntVec.length)) return
    for (const { suns, shines, high } of sides)
      for (const sun of suns) {
        strip(sun, GivenBy.highSun, GivenBy.highSunAwakened)
        if (shines && has(sun.voRole, this.type))
          give(sun, [structIntVec[countOf(high) - 1], structIntVec_ext[countOf(high) - 1]])
      }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeSunConditionAddBuff, [EffectType.highSun])
