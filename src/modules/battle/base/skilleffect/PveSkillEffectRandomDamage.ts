import { AbsTowerEffect } from './AbsTowerEffect'
import { playSound } from './deeds'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** Adds a seeded amount from p1 to its strength. */
export class PveSkillEffectRandomDamage extends AbsTowerEffect<number> {
  check(): number {
    playSound(this.tower, this.row.soundID)
    return this.data + Math.ceil(this.tower.randomSeed!.randomMinMaxInt(this.row.p1, this.strength))
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectRandomDamage, [EffectType.randomDamage])
