import { has, run } from '../../tower/asking'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { highestFirst, piecesOf } from '../pieces'

/** A kill's marker goes to the lowest piece that has fewer than p1; those of a merge go to the highest. */
export class PveSkillEffectDieMonsterAddMarkersNum extends AbsRowEffect {
  check(): boolean {
    const carried = (this.extData as number | undefined) ?? 0
    const most = this.row.p1
    const [piece] = piecesOf(this.camp)
      .filter(one => has(one, this.type) && one.markersNum < most)
      .sort((a, b) => (carried ? highestFirst(a, b) : highestFirst(b, a)))
    if (!piece) return false
    piece.markersNum = Math.min(piece.markersNum + (carried || 1), most)
    run(piece, [EffectType.markers])
    return true
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectDieMonsterAddMarkersNum, [EffectType.markersByKills])
