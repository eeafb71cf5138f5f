import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { give, unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/** A new piece gets the buff for the number of deck heroes of its gender. For a hero without one, all count. */
export class PveSkillEffectAddDamageByGender extends AbsTowerEffect {
  check(): void {
    const { gender } = this.tower.m_voItemHero.heroData
    const alike = playerOfCamp(this.camp).m_heroList.filter(
      hero => !gender || hero.voItemHero.heroData.gender === gender,
    )
    give(unitOf(this.tower), [this.row.structIntVec[alike.length - 1]])
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectAddDamageByGender, [EffectType.buffByGender])
