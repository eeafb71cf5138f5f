import { AbsTowerEffect } from './AbsTowerEffect'
import { entryUpTo } from './amounts'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** Adds the hundredths that the list has for the monster's distance, in bands of p1. */
export class PveSkillEffectArtilleryDistanceDamageAtt extends AbsTowerEffect<number> {
  check(): number {
    const { tower, monster, row } = this
    const across = tower.x - monster.x
    const down = tower.y - monster.y
    const band = Math.max(1, Math.ceil(Math.sqrt(across * across + down * down) / row.p1))
    return this.data + (entryUpTo(row.structIntVec, band) ?? 0) / 100
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectArtilleryDistanceDamageAtt, [EffectType.artilleryDistance])
