import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import { MonsterType } from '@/modules/battle/base/monster/monsterKinds'
import type { SpawnScript } from '@/modules/battle/base/monster/spawnScript'
import { CoopRationRoundTableData } from '@/staticdata/matches'
import quickPartners from '../../content/entries/named/coop_quick'
import quickRivals from '../../content/entries/named/versus_quick'
import { rowsOf } from '../tables'

// What a battle can bring at most. An honest client never comes near it, however slow or often reloaded it is.

/** Until its last monster has come. The first wave of partners is empty. */
const shortestOf = (script: SpawnScript): number =>
  Math.min(
    ...script.flatMap(({ packs }) =>
      packs.length ? Math.max(...packs.map(({ at, count = 1, every = 1 }) => at + (count - 1) * every)) : [],
    ),
  )

const LEAST_SECONDS = { versus: shortestOf(quickRivals), cooperation: shortestOf(quickPartners) }

/** Before so many milliseconds no wave ends. `next` is the number of the wave that follows it. */
export function leastWaveMs(fightType: number, next: number): number {
  const isVersus = FIGHT_RULES[fightType]?.mode === 'versus'
  return 1000 * (isVersus ? LEAST_SECONDS.versus : next > 1 ? LEAST_SECONDS.cooperation : 0)
}

/** Rivals may go on until one of them falls. */
const MOST_WAVES = 1000

export const mostWaves = (fightType: number): number =>
  FIGHT_RULES[fightType]?.mode === 'cooperation' ? rowsOf(CoopRationRoundTableData).length : MOST_WAVES

const KILLS_A_WAVE: Readonly<Record<number, number>> = {
  [MonsterType.normal]: 60,
  [MonsterType.elite]: 6,
  [MonsterType.boss]: 2,
}

/** In a race. Those that monsters call are counted in. */
export const mostKills = (monsterType: number, waves: number): number =>
  (KILLS_A_WAVE[monsterType] ?? KILLS_A_WAVE[MonsterType.normal]) * waves

/** Clients count on from each other's numbers, and must still be able to send the sums. */
const MOST_TOLD = 2 ** 48

/** Whether that holds for all numbers in what a client says. */
export function isCountable(told: unknown): boolean {
  if (typeof told === 'number') return Math.abs(told) <= MOST_TOLD
  return typeof told !== 'object' || !told || Object.values(told).every(isCountable)
}
