import { GivenBy } from '../buff/buffTypes'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { give, isFighting, isReading, kinOf, strip, sumOfLevels } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * Pieces that fight get the buff p1 while their number is listed, and the second list's buff for the merge levels
 * of those that read.
 */
export class PveSkillEffectTowerGuanYuAttackNumAddBuff extends AbsTowerEffect {
  check(): void {
    const { p1, structIntVec, structIntVec_ext } = this.row
    const kin = kinOf(this.tower)
    const isListed = structIntVec.includes(kin.filter(isFighting).length)
    const readLevels = sumOfLevels(kin.filter(isReading))
    for (const piece of kin) {
      strip(piece, GivenBy.guanYuByCount, GivenBy.guanYuByLevels)
      if (isFighting(piece)) give(piece, [isListed ? p1 : 0, structIntVec_ext[readLevels - 1]])
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerGuanYuAttackNumAddBuff, [EffectType.guanYuBuff])
