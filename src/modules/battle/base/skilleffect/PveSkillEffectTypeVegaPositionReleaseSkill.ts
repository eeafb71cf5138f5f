import { actsFor } from '../actions/acting'
import { GivenBy } from '../buff/buffTypes'
import { opposite } from '../kinds'
import { has } from '../tower/asking'
import type { BOTower } from '../tower/BOTower'
import type { VOTower } from '../vos/VOTower'
import { AbsTowerEffect } from './AbsTowerEffect'
import { showOn } from './deeds'
import { EffectType } from './effectTypes'
import { buffs, give, standsOnBuff, strip, switchSkills, unitsOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { squareOfPiece } from './pieces'
import { laySquareBuff, liftSquareBuff } from './squareBuffs'

const Happened = { built: 0, swapped: 1 } as const
/**
 * On the square buff p1 its carriers have the first list's skills and the buff p3, and lay the square buff p2 on
 * the other camp's square that the second list names for theirs.
 */
export class PveSkillEffectTypeVegaPositionReleaseSkill extends AbsTowerEffect {
  check(): void {
    const { tower, row, camp, data } = this
    if (data === Happened.swapped && !actsFor(camp)) return
    if (data !== Happened.built && data !== Happened.swapped) {
      this.liftMirror(tower)
      return
    }
    for (const piece of unitsOf(camp)) {
      if (!has(piece.voRole, this.type)) this.liftMirror(piece.voRole)
      else if (standsOnBuff(piece.voRole, row.p1)) this.activate(piece)
      else {
        switchSkills(piece, [], row.structIntVec)
        strip(piece, GivenBy.vega)
      }
    }
  }

  private activate(piece: BOTower): void {
    const { p2, p3, structIntVec, effectID } = this.row
    switchSkills(piece, structIntVec, [])
    if (p2) laySquareBuff(opposite(this.camp), this.mirrorOf(piece.voRole), p2, this.camp, piece)
    if (
      buffs()
        .getAllBuffByTarget(piece)
        .some(buff => buff.buffId === p3 || buff.type === p3)
    )
      return
    showOn(piece.voRole, effectID)
    give(piece, [p3])
  }

  private liftMirror(tower: VOTower): void {
    if (standsOnBuff(tower, this.row.p1))
      liftSquareBuff(opposite(this.camp), this.mirrorOf(tower), this.row.p2, this.camp)
  }

  private mirrorOf(tower: VOTower): number {
    return this.row.structIntVec_ext[squareOfPiece(tower) - 1]
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTypeVegaPositionReleaseSkill, [EffectType.vega])
