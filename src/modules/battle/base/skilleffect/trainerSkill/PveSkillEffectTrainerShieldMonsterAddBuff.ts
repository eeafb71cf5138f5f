import { BuffType } from '../../buff/buffTypes'
import { PveBuffControl } from '../../buff/PveBuffControl'
import type { BOMonster } from '../../monster/BOMonster'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { buffsOn, giveBuffs } from '../pieces'

/** A monster has the buff p1 as long as it has a shield. */
export class PveSkillEffectTrainerShieldMonsterAddBuff extends AbsRowEffect {
  check(): boolean {
    const monster = this.extData as BOMonster
    const { voRole } = monster
    const { p1 } = this.row
    if (voRole.shield <= 0) PveBuffControl.getInstance().removeBuffByID(monster, p1)
    else if (!buffsOn(voRole, BuffType.monsterSpeed, p1)) giveBuffs(voRole, [p1])
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTrainerShieldMonsterAddBuff, [EffectType.trainerBuffsShielded])
