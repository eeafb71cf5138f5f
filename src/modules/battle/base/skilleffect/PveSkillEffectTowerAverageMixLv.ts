import { BuildAction } from '../actions/buildExtra'
import { has, run } from '../tower/asking'
import type { BOTower } from '../tower/BOTower'
import { SQUARES } from '../tower/grid'
import { AbsTowerEffect } from './AbsTowerEffect'
import { buildExtra } from './deeds'
import { EffectType } from './effectTypes'
import { meanLevel, unitOn, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { rebuildPieceHere } from './pieces'

/** Pharaohs take the mean merge level of the camp's other pieces, but for the listed heroes. */
export class PveSkillEffectTowerAverageMixLv extends AbsTowerEffect {
  check(): void {
    const { camp, row } = this
    const counts = ({ voRole }: BOTower) =>
      !has(voRole, EffectType.keepsNoLevel) && !row.structIntVec.includes(voRole.heroID)
    const mixLevel = meanLevel(unitsOf(camp).filter(counts))
    for (let square = 1; square <= SQUARES; square++) {
      const tower = unitOn(camp, square)?.voRole
      if (!tower || !has(tower, EffectType.keepsNoLevel) || tower.mixData.level === mixLevel) continue
      const piece = rebuildPieceHere(tower, { mixLevel, extra: buildExtra(BuildAction.rebuild) })
      if (piece) run(piece.voRole, [EffectType.shieldsAroundWhenBuilt], false, true)
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerAverageMixLv, [EffectType.averageLevel])
