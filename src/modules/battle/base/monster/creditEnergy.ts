import { CAMPS, Camp } from '../kinds'
import type { VOMonster } from '../vos/VOMonster'
import { VOPveControl } from '../vos/VOPveControl'

/** Gives the energy that a monster is worth, dead or arrived: partners both get it. */
export function creditEnergy(monster: VOMonster, reason: number): void {
  const battle = VOPveControl.getInstance()
  if (battle.isCooperationMod()) for (const camp of CAMPS) battle.addPlayerSP(monster.sp, camp, reason)
  else battle.addPlayerSP(monster.sp, battle.isRoguelikeMod() ? Camp.own : monster.getSPCamp(), reason)
}
