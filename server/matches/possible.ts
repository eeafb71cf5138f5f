import { FIGHT_RULES, FightType } from '@/modules/battle/base/fightTypes'
import { MonsterKind, MonsterType, partsOfGid } from '@/modules/battle/base/monster/monsterKinds'
import type { SpawnScript, WaveScript } from '@/modules/battle/base/monster/spawnScript'
import { MOST_WAVES } from '@/modules/battle/base/rules'
import { EffectType } from '@/modules/battle/base/skilleffect/effectTypes'
import { CoopRationRoundTableData } from '@/staticdata/matches'
import { sumOf } from '@/utils/sumOf'
import { coopWaves } from '../../content/coopWaves'
import quickPartners from '../../content/entries/named/coop_quick'
import greatBoss from '../../content/entries/named/great_boss'
import mythic from '../../content/entries/named/mythic_1'
import quickRivals from '../../content/entries/named/versus_quick'
import { trainers } from '../../content/gear/trainers'
import { rowsOf } from '../tables'
import { now } from '../time'
import { isPerson, type Match, type Seat } from './Match'

// What a battle of any mode can bring at most, alone or not. An honest client never comes near it, however slow or often
// reloaded it is, and a word that is early counts when its time has come. Hits, monsters' maxima and what a hero's skill
// does to the other board are taken as told: only a server that computed the battle could check them.

const isVersus = (fightType: number): boolean => FIGHT_RULES[fightType]?.mode === 'versus'

/** The seconds that the battle, or its running round, can have lasted. */
export const secondsOf = ({ begun = 0 }: Match): number => Math.max(0, now() - begun)

// --- waves ---

/** Until its last monster has come. The first wave of partners is empty. */
const secondsOfWave = ({ packs }: WaveScript): number =>
  Math.max(0, ...packs.map(({ at, count = 1, every = 1 }) => at + (count - 1) * every))

const shortestOf = (script: SpawnScript): number => Math.min(...script.map(secondsOfWave).filter(Boolean))

const LEAST_SECONDS = {
  versus: shortestOf(quickRivals),
  cooperation: shortestOf(quickPartners),
  mythic: shortestOf(mythic),
}

/** Before so many milliseconds no wave ends. `next` is the number of the wave that follows it. */
export function leastWaveMs(fightType: number, next: number): number {
  if (isVersus(fightType)) return 1000 * LEAST_SECONDS.versus
  if (next <= 1) return 0
  return 1000 * (fightType === FightType.mythicPlus ? LEAST_SECONDS.mythic : LEAST_SECONDS.cooperation)
}

const usualPartners = coopWaves()

function waveOfPartners({ fightType, wave }: Match): WaveScript {
  if (FIGHT_RULES[fightType]?.isUnionBoss) return greatBoss[0]
  const script = fightType === FightType.mythicPlus ? mythic : usualPartners
  return script[wave] ?? script[0]
}

/** So many monsters the running wave brings to both partners, whatever else comes with it. Packs of no side come on both. */
export const monstersOfWave = (match: Match): number =>
  sumOf(waveOfPartners(match).packs, ({ hidden, side, count = 1 }) => (hidden ? 0 : side ? count : 2 * count))

/** Strong boards take longer until their last monster has fallen, so that honest partners never wait for each other. */
const SHARED_WAVE_MS = 8000
/** Honest boards take half of it. */
const DOUBTFUL_WAVE_MS = 60_000

/** The same between partners, if only one has seen its end; `isCleared`: and the server, too. Races go by the clock. */
export function partnersWaveMs(match: Match, isCleared: boolean): number {
  const leastMs = 1000 * secondsOfWave(waveOfPartners(match))
  if (FIGHT_RULES[match.fightType]?.isRace) return leastMs
  return isCleared ? SHARED_WAVE_MS : Math.max(DOUBTFUL_WAVE_MS, leastMs)
}

/**
 * So long a rival may keep the other one waiting in a round, whose boss is gone while theirs still walks. Boards that do
 * nothing but slow and stun come to half of it at most.
 */
export const MOST_WAITING_MS = 240_000

/**
 * Until then a wave's boss may still be on its way, however strong the board is. So nobody wins by saying at once that their
 * own has fallen.
 */
export const USUAL_WAVE_MS = 60_000

/** No wave between rivals lasts longer, whatever their clients say. Honest ones take half of it at most. */
export const MOST_WAVE_MS = 240_000

/** Once both bosses are gone, honest clients end the wave within a second. */
export const LATE_END_MS = 5000

export const lastWave = (fightType: number): number =>
  FIGHT_RULES[fightType]?.mode === 'cooperation' ? rowsOf(CoopRationRoundTableData).length : MOST_WAVES

/** By waves, in the quickest battle of partners: the second in which the last monster comes. */
const QUICK_ENDS = quickPartners.map((_, at) => sumOf(quickPartners.slice(0, at + 1), secondsOfWave))

export function mostWaves(fightType: number, seconds: number): number {
  const isUsual = FIGHT_RULES[fightType]?.mode === 'cooperation' && fightType !== FightType.mythicPlus
  const waves = isUsual
    ? QUICK_ENDS.filter(end => end <= seconds).length
    : 1 + Math.floor((1000 * seconds) / leastWaveMs(fightType, 2))
  return Math.min(waves, lastWave(fightType))
}

/** Whether partners can have outlasted the last wave. The server may hear of the one before a moment late. */
export const canBeThrough = ({ fightType, wave }: Match): boolean => wave + 2 >= lastWave(fightType)

// --- monsters ---

/** The id of the one great boss that a guild or a bounty fights: the first special monster, on the side at home. */
export const GREAT_BOSS = 61_001

/** The boss that comes on the path of this seat at the end of a wave between rivals. */
export const bossOfWave = (wave: number, at: number): number =>
  100_000 * wave + 10_000 * MonsterKind.boss + 1000 * (at + 1) + 1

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

/** In one wave, on one side. */
export const MOST_MONSTERS = 1000

/** In a whole battle of partners, whose monsters are never forgotten: its waves bring some 1200. */
export const MOST_MONSTERS_IN_ALL = 2000

/** From the beginning of a wave between rivals until its first monster can have walked its way, however it is hurried. */
export const LEAST_WALK_MS = 8000

/** Even a robot that does nothing holds out for 25 seconds. */
export const leastVictorySeconds = (fightType: number): number => (isVersus(fightType) ? 24 : 0)

const KILLS_A_WAVE: Readonly<Record<number, number>> = {
  [MonsterType.normal]: 60,
  [MonsterType.elite]: 6,
  [MonsterType.boss]: 2,
}
/** The waves of mythic plus are small, and its kills are its victory. */
const MYTHIC_KILLS_A_WAVE: typeof KILLS_A_WAVE = { ...KILLS_A_WAVE, [MonsterType.normal]: 20 }

/** In a race. Those that monsters call are counted in. */
export function mostKills(monsterType: number, waves: number, fightType?: number): number {
  const kills = fightType === FightType.mythicPlus ? MYTHIC_KILLS_A_WAVE : KILLS_A_WAVE
  return (kills[monsterType] ?? kills[MonsterType.normal]) * waves
}

/** Of a race: how many of this type have died, as far as its waves can have brought them. */
export const killsOf = ({ fight, fightType, wave }: Match, monsterType: number): number =>
  Math.min(fight?.kills?.[monsterType] ?? 0, mostKills(monsterType, wave, fightType))

/** So many summons, merges or kills a player can have had. */
export const mostDeeds = (seconds: number): number => 10 * (seconds + 1)

/**
 * Whoever plays at all has more, and sooner: summons and, in a race, kills on their own path, which made-up summons
 * don't bring. The weakest team has 7 kills with the hardest key. What a partner does proves nothing.
 */
const LEAST_SUMMONS = 8
const SECONDS_A_SUMMON = 10

/** This player was away, or only watched. `kills`: on their path, if they have one to themselves; half as many will do. */
export function hasWatched(match: Match, seat: Seat, kills = LEAST_SUMMONS): boolean {
  const leastSummons = Math.min(LEAST_SUMMONS, Math.floor(secondsOf(match) / SECONDS_A_SUMMON))
  return isPerson(seat) && ((seat.summons ?? 0) < leastSummons || 2 * kills < leastSummons)
}

/** At the end of each wave. */
const STOLEN_A_WAVE = Math.max(
  ...Object.values(trainers).flatMap(({ effects }) =>
    effects.map(({ type, p1 = 0 }) => (type === EffectType.trainerStealsEnergy ? p1 : 0)),
  ),
)

/** So much energy a player can have taken from their rival. A client may be a wave ahead. */
export const mostStolen = ({ wave }: Match): number => 2 * STOLEN_A_WAVE * (wave + 1)

/** So many of a rival's squares merges can have hexed: honest players' a third of it. Partners hex none. */
export const mostHexed = ({ fightType, wave }: Match): number => (isVersus(fightType) ? 10 * (wave + 1) : 0)

/** So much the spirit of a duel match can have fed on kills: in an honest one it is a third of that. */
export const mostFed = ({ wave }: Match): number => 60 * (wave + 1)

/** On one path of mythic plus, with those that its player calls. */
const MYTHIC_MONSTERS_A_WAVE =
  2 + Math.max(...mythic.map(({ packs }) => sumOf(packs, ({ count = 1 }) => count)))

/** So often a monster can have got through there, which costs both partners time. */
export const mostMythicArrivals = ({ wave }: Match): number => MYTHIC_MONSTERS_A_WAVE * (wave + 1)

/** What partners can have done to a great boss. Boards grow with time, and so does the harm of a second. */
export const mostHarm = (seconds: number): number => 3000 * (seconds + 1) ** 2

// --- messages ---

/**
 * Clients count on from each other's numbers, and must still be able to send the sums. A million such numbers come to the
 * largest that can be sent; a client has no time for more.
 */
const MOST_TOLD = 2 ** 32
/** A crowded field has a few thousand. */
const MOST_NUMBERS = 30_000

/**
 * Holds what a client says to numbers from which the other one can count on, and tells how many there are; endlessly many, if
 * they are too many. Large ones are not refused: the sums of an honest client may be as large, by what the other one has said.
 */
export function holdNumbers(told: object): number {
  let count = 0
  const isSound = (holder: Record<string, unknown>): boolean =>
    Object.entries(holder).every(([name, part]) => {
      if (typeof part !== 'number') return typeof part !== 'object' || !part || isSound(part as typeof holder)
      if (!(Math.abs(part) <= MOST_TOLD)) holder[name] = Math.sign(part) * MOST_TOLD || 0
      return ++count <= MOST_NUMBERS
    })
  return isSound(told as Record<string, unknown>) ? count : Number.POSITIVE_INFINITY
}
