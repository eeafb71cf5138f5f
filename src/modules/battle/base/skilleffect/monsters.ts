import { MonsterType } from '../monster/monsterKinds'
import { PveMonsterControl } from '../monster/PveMonsterControl'
import type { VOMonster } from '../vos/VOMonster'
import { VOPveControl } from '../vos/VOPveControl'

/** The living ones on a camp's path, or on both, in a list that may be kept. */
export function monstersOn(camp?: number): VOMonster[] {
  const control = PveMonsterControl.getInstance()
  return (camp ? control.getMonsterNumVector(camp) : control.getMonsterVectorByType()).map(bo => bo.voRole)
}

/** Without those that are still being born. */
export const walkersOn = (camp: number): VOMonster[] =>
  PveMonsterControl.getInstance()
    .getMonsterNumVector(camp)
    .filter(bo => bo.isCanBeAttacked)
    .map(bo => bo.voRole)

/** A guild's boss walks no path: what is laid or falls on it would miss him, and goes to his feet. */
export const standingBoss = (): VOMonster | undefined =>
  VOPveControl.getInstance().isUnionBoss()
    ? monstersOn().find(({ csvMonsterData }) => csvMonsterData.type === MonsterType.unionBoss)
    : undefined
