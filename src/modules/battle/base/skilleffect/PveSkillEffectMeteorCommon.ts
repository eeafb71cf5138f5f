import { effects } from '../tower/asking'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { battle } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/**
 * A meteor deals its strength times the piece's merge level. Beside a partner that counts half, times the merge
 * levels of all that call meteors.
 */
export class PveSkillEffectMeteorCommon extends AbsTowerEffect<number> {
  check(): number {
    const damage = this.strength * this.tower.mixData.level
    if (battle().isBattleMod() || battle().isRoguelikeMod()) return damage
    return (damage * effects().getHeroMixLvFormSkillType(this.type, this.camp)) / 2
  }
}

export const plugIn = () => PveSkillEffectControl.register(PveSkillEffectMeteorCommon, [EffectType.meteor])
