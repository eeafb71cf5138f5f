import { GivenBy } from '../buff/buffTypes'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { allUnits, battle, carriersOf, give, strip, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** Its carriers get the buff for the number of yin-yang pieces. Partners count together. */
export class PveSkillEffectTowerYinYangAddDamage extends AbsTowerEffect {
  check(): void {
    const isApart = battle().isBattleMod() || battle().isRoguelikeMod()
    const family = carriersOf(EffectType.yinYang, isApart ? unitsOf(this.camp) : allUnits())
    for (const piece of carriersOf(this.type, family)) {
      strip(piece, GivenBy.yinYangBuff)
      give(piece, [this.row.structIntVec[family.length - 1]])
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerYinYangAddDamage, [EffectType.yinYangBuff])
