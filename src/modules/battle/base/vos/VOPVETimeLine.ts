import type { MonsterValues } from '../monster/MonsterSpawn'
import type { VOMonsterSummon } from './VOMonsterSummon'

/** One monster of a wave. */
export interface VOPVETimeLine extends Readonly<MonsterValues> {
  /** Milliseconds after the wave began. */
  readonly time: number
  readonly enemyid: number
  readonly homeaway: number
  readonly hp: number
  /** It comes only if its wave's `jumpUnit` is set. */
  readonly hidden: boolean
  /** From now on, kills on its side send such monsters to the other one. */
  readonly voMonsterSummon?: VOMonsterSummon
}
