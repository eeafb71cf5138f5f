import { MonsterType } from '../../monster/monsterKinds'
import { PveTrapControl } from '../../pathunit/controls'
import { AbsRowEffect } from '../AbsRowEffect'
import { EffectType } from '../effectTypes'
import { monstersOn } from '../monsters'
import { PveSkillEffectControl } from '../PveSkillEffectControl'
import { piecesOf } from '../pieces'

/** Lays p1 of the trap p2, in the name of the oldest piece. A boss that stands still has them at its feet. */
export class PveSkillEffectPlayerSkillAddTrap extends AbsRowEffect {
  check(): void {
    const { p1, p2 } = this.row
    const traps = PveTrapControl.getInstance()
    const [owner] = piecesOf(this.camp)
    if (!owner) return
    const boss = monstersOn().find(({ csvMonsterData }) => csvMonsterData.type === MonsterType.unionBoss)
    for (const { distance } of traps.getTrapInfoByTrapData({ id: p2, trapPlaceType: 1 }, this.source, p1)) {
      const trap = traps.addTrap(owner, p2, owner.homeaway, boss?.curMoveDistance ?? distance)
      if (trap && boss) Object.assign(trap.voRole, { x: boss.x, y: boss.y })
    }
  }
}

export const plugIn = () =>
  PveSkillEffectControl.register(PveSkillEffectPlayerSkillAddTrap, [EffectType.skillLaysTraps])
