/*
 * Gives one buff to the monsters on both paths, for two effect types alike. Those still being born
 * are included, and each monster counts as its own giver.
 */
import { show } from '../../seams/show'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { monstersOn } from '../monsters'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { giveBuffs } from '../pieces'

/** Every monster of both camps gets the buff p1. */
export class PveSkillEffectPlayerSkillMonsterAddBuff extends AbsRowEffect {
  check(): void {
    for (const monster of monstersOn()) {
      show.skillReaches(this.camp, monster)
      // The camp matters only for the display above, not for who gets the buff.
      giveBuffs(monster, [this.row.p1])
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSkillMonsterAddBuff, [
    EffectType.skillBuffsMonsters,
    EffectType.duelBuffsMonsters,
  ])
