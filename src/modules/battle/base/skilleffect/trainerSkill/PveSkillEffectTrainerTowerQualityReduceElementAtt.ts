import { qualityOf } from '@/modules/utils/items'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { playerOfCamp } from '../pieces'

/** The resistance p2 is p3 lower for every hero of the deck whose quality is listed. */
export class PveSkillEffectTrainerTowerQualityReduceElementAtt extends AbsRowEffect<number> {
  check(): number {
    const { p2, p3, structIntVec: qualities } = this.row
    if (this.extData !== p2) return this.data
    const listed = playerOfCamp(this.camp).m_heroList.filter(hero =>
      qualities.includes(qualityOf(hero.heroID)),
    )
    return this.data - p3 * listed.length
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTrainerTowerQualityReduceElementAtt, [
    EffectType.trainerWeakensResistance,
  ])
