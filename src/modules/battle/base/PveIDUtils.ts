import type { PTCL_T_Reconnect_Monster_ID_Struct } from '@/modules/protocol/fight'
import { Side } from './kinds'

/** Above the ids of the monsters of a thousand waves, so that no other unit shares one. */
const FIRST_ROLE_ID = 100_000_000

/** The counter that numbers each kind of monster, by its name in a stored scene. */
const COUNTER_OF_KIND = {
  1: 'BossID',
  2: 'MonsterID',
  3: 'KillSummmonID',
  4: 'BossSummonID',
  5: 'SeaMonsterSummonID',
  6: 'MonsterID',
  7: 'MythicMonsterSummonID',
  8: 'SkillCdMonsterSummonID',
  9: 'SkillKillMonsterSummonID',
} as const

type Counter = `${'host' | 'guest'}${(typeof COUNTER_OF_KIND)[keyof typeof COUNTER_OF_KIND]}`
type MonsterCounters = Partial<Pick<PTCL_T_Reconnect_Monster_ID_Struct, Counter>>

function counterOf(kind: number, side: number): Counter | undefined {
  const name = COUNTER_OF_KIND[kind as keyof typeof COUNTER_OF_KIND]
  if (!name || (side !== Side.home && side !== Side.away)) return undefined
  return `${side === Side.home ? 'host' : 'guest'}${name}`
}

let role = FIRST_ROLE_ID
let buff = 0
let effect = 0
let energy = 0
let monsters: MonsterCounters = {}

/** The ids of a battle. Each one is larger than those before it. */
export class PveIDUtils {
  /** For towers, bullets and all other units but monsters. */
  static getIDRole(): number {
    return ++role
  }

  static getIDPveBuffId(): number {
    return ++buff
  }

  static getIDPveSkillEffectId(): number {
    return ++effect
  }

  static getIDEnergy(): number {
    return ++energy
  }

  /** The next monster of a kind on a side in this wave, from 1; -1 for a kind or side that doesn't exist. */
  static getMonsterNumber(kind: number, side: number): number {
    const counter = counterOf(kind, side)
    if (!counter) return -1
    monsters[counter] = (monsters[counter] ?? 0) + 1
    return monsters[counter]
  }

  /** How many there have been in this wave. */
  static getMonsterCount(kind: number, side: number): number {
    const counter = counterOf(kind, side)
    return (counter && monsters[counter]) ?? 0
  }

  /** For a scene that is stored, and for one that is restored. */
  static getMonsterIDStruct(): MonsterCounters {
    return { ...monsters }
  }

  static setMonsterIDStruct(counters: MonsterCounters): void {
    monsters = { ...counters }
  }

  /** At the end of every wave. */
  static resetMonsterIDs(): void {
    monsters = {}
  }

  /** For a new battle. */
  static reset(): void {
    role = FIRST_ROLE_ID
    buff = effect = energy = 0
    monsters = {}
  }
}
