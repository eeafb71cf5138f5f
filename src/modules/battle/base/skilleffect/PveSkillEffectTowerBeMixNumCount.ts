import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** What comes of a merge has been through the merges of both pieces, and this one. */
export class PveSkillEffectTowerBeMixNumCount extends AbsTowerEffect<number> {
  check(): number {
    return this.tower.m_beMixNum + this.partner.m_beMixNum + 1
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerBeMixNumCount, [EffectType.mergeCount])
