import type { BuildExtra } from '../actions/buildExtra'
import type { VOTower } from '../vos/VOTower'
import { AbsTowerEffect } from './AbsTowerEffect'
import { actions, changePlaces, keepingForm } from './deeds'
import { EffectType } from './effectTypes'
import { standsOnBuff } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { squareOfPiece } from './pieces'

/**
 * Dropped on a piece that stands on the square buff p1, it changes places with it. Where that one is higher, the
 * levels stay on their squares.
 */
export class PveSkillEffectTowerVegaAreaSwap extends AbsTowerEffect<boolean> {
  check(): boolean {
    const { tower, partner, camp } = this
    const isMerge = tower.heroID === partner.heroID && tower.mixData.level === partner.mixData.level
    if (isMerge || !standsOnBuff(partner, this.row.p1)) return false
    if (partner.mixData.level > tower.mixData.level) {
      // A piece that has left has no form any more.
      const form = keepingForm(partner)
      actions().removeTower(camp, [squareOfPiece(tower), squareOfPiece(partner)], camp)
      buildInPlaceOf(tower, partner)
      buildInPlaceOf(partner, tower, form)
      return true
    }
    changePlaces(tower, partner)
    return true
  }
}

function buildInPlaceOf(
  { campId, heroID, levelUpData, randomSeed }: VOTower,
  former: VOTower,
  extra?: BuildExtra,
): void {
  actions().buildTower(
    campId,
    heroID,
    squareOfPiece(former),
    levelUpData.level,
    former.mixData.level,
    randomSeed!.getSeed(),
    campId,
    extra,
  )
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerVegaAreaSwap, [EffectType.vegaSwap])
