import type { CSVSkillEffectTableData } from '@/staticdata/skills'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { playerOfCamp } from '../pieces'

/** In percent. */
export const bonusOfEnergy = ({ p1, p2, p3 }: CSVSkillEffectTableData, energy: number): number =>
  p1 ? Math.max(Math.min(Math.floor(energy / p1) * p3, p2), 0) : 0

/** p3 percent more for every p1 energy that the skill keeps, up to p2 percent. */
export class PveSkillEffectPlayerSpAttackAddDamage extends AbsRowEffect<number> {
  check(): number {
    return this.data + (this.data * bonusOfEnergy(this.row, playerOfCamp(this.camp).spAttack)) / 100
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSpAttackAddDamage, [EffectType.skillDamageByEnergy])
