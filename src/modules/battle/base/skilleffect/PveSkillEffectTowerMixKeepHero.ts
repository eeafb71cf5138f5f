import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** A merge of two of the hero gives that hero again. */
export class PveSkillEffectTowerMixKeepHero extends AbsTowerEffect<number> {
  check(): number {
    return this.tower.heroID === this.partner.heroID ? this.tower.heroID : this.data
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerMixKeepHero, [EffectType.mergedHeroChoice])
