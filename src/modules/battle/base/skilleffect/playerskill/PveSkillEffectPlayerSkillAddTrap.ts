/*
 * Asks the trap control for up to p1 places, worked out for the effect's source, and lays a trap
 * at each distance. The traps belong to the camp's first built piece, so a camp without pieces
 * lays none.
 */
import { PveTrapControl } from '../../pathunit/controls'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { piecesOf } from '../pieces'

/** Lays p1 of the trap p2, in the name of the oldest piece. */
export class PveSkillEffectPlayerSkillAddTrap extends AbsRowEffect {
  check(): void {
    const { p1, p2 } = this.row
    const traps = PveTrapControl.getInstance()
    const [owner] = piecesOf(this.camp)
    if (!owner) return
    for (const { distance } of traps.getTrapInfoByTrapData({ id: p2, trapPlaceType: 1 }, this.source, p1))
      traps.addTrap(owner, p2, owner.homeaway, distance)
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSkillAddTrap, [EffectType.skillLaysTraps])
