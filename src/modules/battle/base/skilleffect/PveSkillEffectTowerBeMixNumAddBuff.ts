import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { give, isTransformed, switchSkills, unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** After p1 merges the piece is transformed by the buff p4, and has the skill p3 in place of p2. */
export class PveSkillEffectTowerBeMixNumAddBuff extends AbsTowerEffect {
  check(): void {
    const { p1, p2, p3, p4 } = this.row
    const piece = unitOf(this.tower)
    const count = this.tower.m_beMixNum
    const isFull = count >= p1
    switchSkills(piece, [isFull ? p3 : p2], [isFull ? p2 : p3])
    if (isFull && !isTransformed(piece)) give(piece, [p4])
    piece?.render?.setBoxingNum(count, !isFull)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerBeMixNumAddBuff, [EffectType.formAfterMerges])
