import { AbsTowerEffect } from './AbsTowerEffect'
import { resistsShares } from './amounts'
import { playSound } from './deeds'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** Adds its strength in percent of the monster's full hit points (p1 0), of those left (1) or of the damage (2). */
export class PveSkillEffectMeteorExtra extends AbsTowerEffect<number> {
  check(): number {
    const { monster, row, data: damage } = this
    playSound(this.tower, row.soundID)
    if (resistsShares(monster)) return damage
    return damage + (([monster.hp_max, monster.hp, damage][row.p1] ?? 0) * this.strength) / 100
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectMeteorExtra, [EffectType.meteorExtra])
