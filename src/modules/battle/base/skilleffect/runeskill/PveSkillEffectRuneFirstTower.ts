import type { VORuneFirstTowerResult } from '../../vos/VORuneFirstTowerResult'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'

/** The first summon is the deck's first hero, with the listed buffs: at merge level p2 by the chance p1, else at p3. */
export class PveSkillEffectRuneFirstTower extends AbsRowEffect<VORuneFirstTowerResult> {
  check(): VORuneFirstTowerResult {
    const { row, data: summon } = this
    const [first = summon.heroid] = this.extData as readonly number[]
    summon.heroid = first
    summon.mixLevel = (this.source.randomSeed?.randomMinMaxInt(0, 100) ?? 0) <= row.p1 ? row.p2 : row.p3
    summon.buffs.push(...row.structIntVec)
    return summon
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectRuneFirstTower, [EffectType.firstSummon])
