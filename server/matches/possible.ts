import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import { MonsterKind, MonsterType, partsOfGid } from '@/modules/battle/base/monster/monsterKinds'
import { MOST_WAVES } from '@/modules/battle/base/rules'
import { CoopRationRoundTableData } from '@/staticdata/matches'
import { rowsOf } from '../tables'
import { now } from '../time'
import type { Match } from './Match'

// What a battle can be. Clients are believed about all else: only a server that computed the battle could check it.

/** The seconds that the battle, or its running round, can have lasted. */
export const secondsOf = ({ begun = 0 }: Match): number => Math.max(0, now() - begun)

export const lastWave = (fightType: number): number =>
  FIGHT_RULES[fightType]?.mode === 'cooperation' ? rowsOf(CoopRationRoundTableData).length : MOST_WAVES

/** Whether partners can have outlasted the last wave. The server may hear of the one before a moment late. */
export const canBeThrough = ({ fightType, wave }: Match): boolean => wave + 2 >= lastWave(fightType)

/** The id of the one great boss that a guild or a bounty fights: the first special monster, on the side at home. */
export const GREAT_BOSS = 61_001

const SIDES = [1, 2]
const KINDS: readonly number[] = Object.values(MonsterKind)
export const MONSTER_TYPES: readonly number[] = Object.values(MonsterType)

/** Whether a monster can have this id. A client may be a wave ahead; the server counts none of a player who fights alone. */
export function canBe(gid: number, { fightType, wave }: Match): boolean {
  const parts = partsOfGid(gid)
  const isOfWave = Number.isInteger(gid) && parts.wave >= 0 && parts.wave <= wave + 1
  const isAlone = FIGHT_RULES[fightType]?.mode === 'roguelike'
  return isOfWave && !isAlone && KINDS.includes(parts.kind) && SIDES.includes(parts.side)
}

export const canBeOf = (monsterType: number, gid: number): boolean =>
  MONSTER_TYPES.includes(monsterType) && (monsterType === MonsterType.unionBoss) === (gid === GREAT_BOSS)

/** Of a race: how many of this type have died. */
export const killsOf = ({ fight }: Match, monsterType: number): number => fight?.kills?.[monsterType] ?? 0

/** Clients count on from each other's numbers, and must still be able to send the sums. */
const MOST_TOLD = 2 ** 32
/** A crowded field has a few thousand. */
const MOST_NUMBERS = 30_000

/** Holds what a client says to numbers from which the other one can count on. False if they are too many. */
export function holdNumbers(told: object): boolean {
  let count = 0
  const isSound = (holder: Record<string, unknown>): boolean =>
    Object.entries(holder).every(([name, part]) => {
      if (typeof part !== 'number') return typeof part !== 'object' || !part || isSound(part as typeof holder)
      if (!(Math.abs(part) <= MOST_TOLD)) holder[name] = Math.sign(part) * MOST_TOLD || 0
      return ++count <= MOST_NUMBERS
    })
  return isSound(told as Record<string, unknown>)
}
