import { actsFor } from '../actions/acting'
import { AbsTowerEffect } from './AbsTowerEffect'
import { showAndTell } from './deeds'
import { EffectType } from './effectTypes'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { rebuildPiece } from './pieces'

/** The piece becomes the hero p1. */
export class PveSkillEffectTowerToOtherHero extends AbsTowerEffect {
  check(): void {
    if (actsFor(this.camp)) showAndTell(this.tower, this.row.effectID)
    rebuildPiece(this.tower, { heroId: this.row.p1 })
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerToOtherHero, [EffectType.turnsIntoHero])
