import { CSVPveBuffData } from '@/staticdata/skills'
import { has } from '../tower/asking'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { buffs, give, isTransformed, unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'

/** The piece gets the buff p1, while it has fewer than p2 of that group. */
export class PveSkillEffectTowerAddBuff extends AbsTowerEffect {
  check(): void {
    const piece = unitOf(this.tower)
    // A berserker is asked as it is built, and again as it begins to rage a moment later. Only the rage counts.
    const isCalm = has(this.tower, EffectType.berserkerWhenBuilt) && !isTransformed(piece)
    if (isCalm && this.type === EffectType.buffAtBurst) return
    const buff = CSVPveBuffData.getData(this.row.p1)
    if (buff && buffs().getGroupBuffArray(piece, buff.type, buff.groupID).length < this.row.p2)
      give(piece, [buff.id])
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectTowerAddBuff, [
    EffectType.buffAfterAttack,
    EffectType.buffAtBurst,
  ])
