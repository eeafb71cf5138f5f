import { AbsTowerEffect } from './AbsTowerEffect'
import { monsterFor } from './deeds'
import { EffectType } from './effectTypes'
import { unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** After p1 attacks the skill p2 takes the place of the next, as soon as there is a monster for it. */
export class PveSkillEffectTriggerSkill extends AbsTowerEffect<boolean> {
  check(): boolean {
    const { tower, row } = this
    if (tower.m_attack_num < row.p1 || !monsterFor(tower)) return false
    unitOf(tower)?.activeSkill(row.p2)
    tower.m_attack_num = -1
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTriggerSkill, [EffectType.triggerSkill])
