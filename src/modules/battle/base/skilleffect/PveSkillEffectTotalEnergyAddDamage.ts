import { AbsTowerEffect } from './AbsTowerEffect'
import { raised } from './amounts'
import { EffectType } from './effectTypes'
import { battle } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** A percent more for every p1 energy that both players have earned so far, up to p2. */
export class PveSkillEffectTotalEnergyAddDamage extends AbsTowerEffect<number> {
  check(): number {
    const { m_playerInfoMe: own, m_playerInfoOther: other } = battle()
    return raised(this.data, Math.min(Math.floor((own.allSp + other.allSp) / this.row.p1), this.row.p2))
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTotalEnergyAddDamage, [EffectType.damageRateByEnergy])
