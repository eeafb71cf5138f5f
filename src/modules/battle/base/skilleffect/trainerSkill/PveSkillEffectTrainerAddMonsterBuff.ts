import type { BOMonster } from '../../monster/BOMonster'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveBuffs } from '../pieces'

/** Every new monster gets the buff p1. */
export class PveSkillEffectTrainerAddMonsterBuff extends AbsRowEffect {
  check(): boolean {
    giveBuffs((this.extData as BOMonster).voRole, [this.row.p1])
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTrainerAddMonsterBuff, [EffectType.trainerBuffsNewMonsters])
