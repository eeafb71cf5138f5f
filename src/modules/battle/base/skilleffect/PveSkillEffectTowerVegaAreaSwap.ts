import { AbsTowerEffect } from './AbsTowerEffect'
import { changePlaces } from './deeds'
import { EffectType } from './effectTypes'
import { standsOnBuff } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { rebuildPiece } from './pieces'

/**
 * Dropped on a piece that stands on the square buff p1, it changes places with it. Where that one is higher, the
 * levels stay on their squares.
 */
export class PveSkillEffectTowerVegaAreaSwap extends AbsTowerEffect<boolean> {
  check(): boolean {
    const { tower, partner } = this
    const isMerge = tower.heroID === partner.heroID && tower.mixData.level === partner.mixData.level
    if (isMerge || !standsOnBuff(partner, this.row.p1)) return false
    const [own, higher] = [tower.mixData.level, partner.mixData.level]
    changePlaces(tower, partner)
    if (higher <= own) return true
    rebuildPiece(tower, { mixLevel: higher })
    rebuildPiece(partner, { mixLevel: own })
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerVegaAreaSwap, [EffectType.vegaSwap])
