import { AbsTowerEffect } from './AbsTowerEffect'
import { raised } from './amounts'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** p4 percent more for every p1 level-ups of the hero, up to p2 percent. */
export class PveSkillEffectBattleHeroLevelAddDamage extends AbsTowerEffect<number> {
  check(): number {
    const { p1, p2, p4 } = this.row
    return raised(this.data, Math.min(Math.floor((this.tower.levelUpData.level - 1) / p1) * p4, p2))
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectBattleHeroLevelAddDamage, [EffectType.damageRateByHeroLevel])
