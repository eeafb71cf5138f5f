import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { buffs, give, unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'
import { marksUnder } from './squareMarks'

/** The piece has the buff p1 while it stands under a gourd. */
export class PveSkillEffectTowerOnGourdAddBuff extends AbsTowerEffect {
  check(): void {
    const piece = unitOf(this.tower)
    buffs().removeBuffByID(piece, this.row.p1)
    if (piece && marksUnder(playerOfCamp(this.camp).m_heroGourdList, piece)) give(piece, [this.row.p1])
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerOnGourdAddBuff, [EffectType.gourdBuff])
