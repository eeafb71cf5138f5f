import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** Answers p4 times the tower's attribute p1, whatever came in. */
export class PveSkillEffectTowerTypeAttributeToAttack extends AbsTowerEffect<number> {
  check(): number {
    return this.tower.getCurrentAttributeByType(this.row.p1) * this.row.p4
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeAttributeToAttack, [EffectType.attributeAsDamage])
