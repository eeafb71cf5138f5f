import { recordKillValue } from '../actions/kills'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** A merge counts as p1 kills. */
export class PveSkillEffectTowerTypeMonkeyKingMixAddKillValue extends AbsTowerEffect {
  check(): void {
    if (this.row.p1) recordKillValue(this.camp, this.row.p1)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerTypeMonkeyKingMixAddKillValue, [
    EffectType.monkeyKingMerge,
  ])
