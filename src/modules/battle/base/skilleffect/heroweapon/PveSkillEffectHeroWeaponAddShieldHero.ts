import { actsFor } from '../../actions/acting'
import { BuffType } from '../../buff/buffTypes'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { buffsOn, giveToldBuffs, highestFirst, piecesOf } from '../pieces'

/** The p1 highest pieces without a shield get the listed buffs. */
export class PveSkillEffectHeroWeaponAddShieldHero extends AbsRowEffect {
  check(): void {
    if (!actsFor(this.camp)) return
    const bare = piecesOf(this.camp).filter(piece => !buffsOn(piece, BuffType.shield))
    giveToldBuffs(this.camp, bare.sort(highestFirst).slice(0, this.row.p1), this.row.structIntVec)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectHeroWeaponAddShieldHero, [EffectType.weaponShields])
