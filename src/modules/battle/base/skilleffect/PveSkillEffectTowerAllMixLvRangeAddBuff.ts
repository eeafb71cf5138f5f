import { GivenBy } from '../buff/buffTypes'
import { showOnBadge } from '../showOnBadge'
import { AbsTowerEffect } from './AbsTowerEffect'
import { entryUpTo } from './amounts'
import { EffectType } from './effectTypes'
import { give, kinOf, levelOf, strip, sumOverKin } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * The hero's pieces get the second list's buff for the number of the first list's marks that their merge levels
 * reach together.
 */
export class PveSkillEffectTowerAllMixLvRangeAddBuff extends AbsTowerEffect {
  check(): void {
    const { tower, row } = this
    const sum = sumOverKin(tower, levelOf)
    showOnBadge(this.camp, tower.heroID, sum)
    const reached = row.structIntVec.filter(mark => sum >= mark).length
    if (!reached) return
    for (const piece of kinOf(tower)) {
      strip(piece, GivenBy.buffAtLevelSum)
      give(piece, [entryUpTo(row.structIntVec_ext, reached)])
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerAllMixLvRangeAddBuff, [EffectType.buffAtLevelSum])
