import { AbsTowerEffect } from './AbsTowerEffect'
import { changePlaces } from './deeds'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** Dropped on another piece, it changes places with it. */
export class PveSkillEffectTowerChangePlaces extends AbsTowerEffect<boolean> {
  check(): boolean {
    changePlaces(this.tower, this.partner)
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerChangePlaces, [EffectType.movesAnywhere])
