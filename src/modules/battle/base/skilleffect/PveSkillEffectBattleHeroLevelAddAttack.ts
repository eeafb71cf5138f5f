/*
 * Raises the value passing through by a flat amount per level.
 */
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** Adds its strength for every level-up of the hero. */
export class PveSkillEffectBattleHeroLevelAddAttack extends AbsTowerEffect<number> {
  check(): number {
    // Level 1 adds nothing; at level 4 a strength of 5 turns 100 into 115.
    return this.data + this.strength * (this.tower.levelUpData.level - 1)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectBattleHeroLevelAddAttack, [EffectType.damagePerHeroLevel])
