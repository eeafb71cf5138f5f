import { PveMapControl } from '../map/PveMapControl'
import { showOnBadge } from '../showOnBadge'
import { has, run } from '../tower/asking'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { unitOn } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'
import { layToken } from './squareMarks'

/**
 * The piece's first p3 releases each lay a gourd, the bone p2, on a seeded square without one; with a chance of p1
 * percent two.
 */
export class PveSkillEffectTowerBianQueSummonGourd extends AbsTowerEffect {
  check(): void {
    const { tower, row, camp } = this
    if (this.data || tower.m_summonGourdNum >= row.p3) return
    const player = playerOfCamp(camp)
    const gourds = player.m_heroGourdList
    const free = PveMapControl.getInstance()
      .getAllTowerPosition(camp)
      .filter(({ index }) => gourds.every(gourd => gourd.position !== index))
    if (!free.length) return
    const seed = tower.randomSeed!
    const count = row.p1 > 0 && seed.randomMinMaxInt(0, 100) <= row.p1 ? 2 : 1
    tower.m_summonGourdNum++
    for (let i = 0; i < count && free.length; i++) {
      const [{ index }] = free.splice(seed.randomMinMaxInt(0, free.length - 1), 1)
      gourds.push(layToken(camp, index, tower.inSkin(row.p2)))
      const below = unitOn(camp, index)?.voRole
      if (below && has(below, this.type)) run(below, [EffectType.gourdBuff], true)
    }
    player.gourdNum = gourds.length
    showOnBadge(camp, tower.heroID, player.gourdNum)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerBianQueSummonGourd, [EffectType.gourd])
