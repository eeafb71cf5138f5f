// A monster that a skill has made, as it travels to the other client.

import { PTCL_T_Fight_Monster_Info_Struct } from '@/modules/protocol/fight'
import { Int64 } from '@/utils/Int64'
import { copyResistances, type MonsterSpawn, type Resistances } from '../monster/MonsterSpawn'

export const MonsterInfoAction = { add: 1, backToBirth: 2 } as const

/** The final reduction travels as a whole number of these parts. */
const REDUCE_PARTS = 1e10

export const reduceOnWire = (reduction: number): Int64 =>
  Int64.NumberToInt64(Math.max(Math.round(reduction * REDUCE_PARTS), 0)) ?? new Int64()

/** -1 for none. */
export const reduceOf = (parts: Int64): number =>
  parts.toNumber() > 0 ? parts.toNumber() / REDUCE_PARTS : -1

interface SentMonster extends Partial<Resistances> {
  readonly id: number
  readonly hp: number
  readonly sp: number
  readonly finalReduce?: number
  readonly shield?: number
  readonly hpMax?: number
  readonly shieldMax?: number
}

export interface ExtraMonster extends SentMonster {
  readonly homeaway: number
  /** Both clients count ids by kind, so both give it the same. */
  readonly kind: number
}

export function infoOf(
  monster: SentMonster,
  homeaway: number,
  kind: number,
): PTCL_T_Fight_Monster_Info_Struct {
  const { finalReduce = -1 } = monster
  const info = new PTCL_T_Fight_Monster_Info_Struct()
  info.id = monster.id
  info.roleIdentity = homeaway
  info.type = kind
  info.hp = monster.hp
  info.sp = monster.sp
  info.finalReduce = reduceOnWire(finalReduce)
  info.shield = monster.shield ?? 0
  info.hpMax = monster.hpMax ?? 0
  info.shieldMax = monster.shieldMax ?? 0
  copyResistances(monster, info)
  return info
}

/** It starts full: the maxima are not read. */
export function spawnOf(info: PTCL_T_Fight_Monster_Info_Struct): MonsterSpawn {
  const { id, roleIdentity: homeaway, type: kind, hp, sp, shield } = info
  const resistances = {} as Resistances
  copyResistances(info, resistances)
  return {
    id,
    homeaway,
    kind,
    hp,
    sp,
    shield,
    finalReduce: reduceOf(info.finalReduce),
    ...resistances,
  }
}
