import { FightType } from '@/modules/battle/base/fightTypes'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import { sumOf } from '@/utils/sumOf'
import { did } from './deeds'
import { askFeatures } from './features'
import type { Role } from './roles'
import { int64Of } from './wire'

/** How a battle of any mode has ended for one role. */
export interface Outcome {
  readonly fightType: number
  readonly isWon: boolean
  /** To the end, or partners for a wave at least: nothing consoles whoever has given up a duel. */
  readonly hasFought: boolean
  /** In UTC seconds. */
  readonly begun?: number
  /** The waves that were survived. */
  readonly wave?: number
  /** None, if the player has left the battle. */
  readonly report?: PTCL_T_Fight_BattleReport
}

/** Whoever counts co-op battles counts the guided first one too. */
const countsAs = (fightType: number): number =>
  fightType === FightType.cooperationGuide ? FightType.cooperation : fightType

/** Called as a battle is settled. Announces the deeds; gives the prizes that other features add, unpaid. */
export function battleEnded(role: Role, outcome: Outcome): Drop[] {
  const { isWon, hasFought, report } = outcome
  const fightType = countsAs(outcome.fightType)
  if (hasFought) did(role, 'fought', { fightType })
  if (isWon) did(role, 'won', { fightType })
  announceDeeds(role, fightType, report, outcome.begun)
  return askFeatures('battlePrizes', role, { ...outcome, fightType }).flat()
}

/** A report tells of one round only. In a match of several, each is announced as it ends, and the last with the battle. */
export function announceDeeds(
  role: Role,
  fightType: number,
  report: PTCL_T_Fight_BattleReport | undefined,
  begun?: number,
) {
  const own = report?.fightRoleInfo.getObj(int64Of(role.id))
  if (!own) return
  did(role, 'reachedWave', { fightType, begun, count: own.round })
  for (const { heroID: hero, mixLevel } of own.heros.values) {
    const rows = mixLevel.values
    did(role, 'summoned', { fightType, hero, count: sumOf(rows, ({ buildNum }) => buildNum) })
    did(role, 'merged', { fightType, hero, count: sumOf(rows, ({ mixNum }) => mixNum) })
  }
  for (const monsterType of own.typeMonster.keys)
    did(role, 'killed', { fightType, monsterType, count: own.typeMonster.getObj(monsterType)!.deathNum })
}
