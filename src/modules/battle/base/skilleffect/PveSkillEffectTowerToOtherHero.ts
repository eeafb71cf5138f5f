import { actsFor } from '../actions/acting'
import { AbsTowerEffect } from './AbsTowerEffect'
import { rebuild, showAndTell } from './deeds'
import { MOMENT_EFFECTS } from './effectTypes'
import { playerOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** The piece becomes the hero p1. */
export class PveSkillEffectTowerToOtherHero extends AbsTowerEffect {
  check(): void {
    const { p1: heroID } = this.row
    const level = playerOf(this.camp).getBattleHeroByID(heroID)?.level ?? 1
    if (actsFor(this.camp)) showAndTell(this.tower, this.row.effectID)
    rebuild(this.tower, { hero: { heroID, level } })
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerToOtherHero, MOMENT_EFFECTS.TowerToOtherHero)
