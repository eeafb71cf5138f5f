import { isTower } from '../vos/roleKinds'
import type { VORole } from '../vos/VORole'
import { AbsTowerEffect } from './AbsTowerEffect'
import { resistsShares } from './amounts'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * Against the monster types of the second list, adds its strength in percent of the hit points that are left. A kill by
 * that share alone, which takes a strength of 100, yields p3 percent more energy.
 */
export class PveSkillEffectDamageMaxHpRate extends AbsTowerEffect<number> {
  check(): number {
    const { monster, extData: helper } = this
    const { p3, p4, structIntVec: fullFor, structIntVec_ext: types } = this.row
    if (resistsShares(monster) || !types.includes(monster.csvMonsterData.type)) return this.data
    let share = (monster.hp * this.strength) / 100
    const other = helper as VORole | undefined
    if (p4 && fullFor.length && isTower(other) && !fullFor.includes(other.heroID)) share *= p4
    if (monster.hp <= share && p3 > 0) {
      monster.sp += Math.floor((monster.sp * p3) / 100)
      monster.isShowAddSP = true
    }
    return this.data + share
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectDamageMaxHpRate, [EffectType.shareOfHitPoints])
