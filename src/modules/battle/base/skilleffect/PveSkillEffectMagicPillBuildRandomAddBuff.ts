import { BUILT_TRANSFORMED } from '../tower/hooks'
import { AbsTowerEffect } from './AbsTowerEffect'
import { EffectType } from './effectTypes'
import { buffs, give, isTransformed, switchSkills, transform, unitOf } from './families'
import { PveSkillEffectControl } from './PveSkillEffectControl'
import { playerOfCamp } from './pieces'

/**
 * By its strength as a chance a new piece is transformed: it has the first list's buffs and the skill p1, else the
 * second's and p2. A reason of the build decides instead.
 */
export class PveSkillEffectMagicPillBuildRandomAddBuff extends AbsTowerEffect {
  check(): unknown {
    const { row, data: reason } = this
    const piece = unitOf(this.tower)
    if (!piece || (reason === BUILT_TRANSFORMED && isTransformed(piece))) return reason
    const changes = reason
      ? reason === BUILT_TRANSFORMED
      : this.baseStrength >= playerOfCamp(this.camp).magicPillSeed.randomMinMaxInt(1, 100)
    for (const id of changes ? row.structIntVec_ext : row.structIntVec) buffs().removeBuffByID(piece, id)
    switchSkills(piece, [changes ? row.p1 : row.p2], [changes ? row.p2 : row.p1])
    if (changes) transform(piece, row.structIntVec)
    else give(piece, row.structIntVec_ext)
    return reason
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectMagicPillBuildRandomAddBuff, [EffectType.magicPill])
