import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { give, unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/**
 * A new piece gets the buff for the number of deck heroes of the job p1; below 0, of all other jobs. With p2 only
 * in that camp.
 */
export class PveSkillEffectAddDamageByHeroJob extends AbsTowerEffect {
  check(): void {
    const { p1, p2, structIntVec } = this.row
    if (p2 > 0 && this.data !== p2) return
    const jobs = playerOfCamp(this.camp).m_heroList.map(hero => hero.voItemHero.heroData.heroJob)
    const count = jobs.filter(job => (p1 > 0 ? job === p1 : p1 < 0 && job !== -p1)).length
    give(unitOf(this.tower), [structIntVec[count - 1]])
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectAddDamageByHeroJob, [EffectType.buffByJob])
