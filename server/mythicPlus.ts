import { FightType } from '@/modules/battle/base/fightTypes'
import {
  KEY_TEAM_SIZE,
  PASS_SCORE,
  runOfScore,
  TAKEN_FLAGS,
  TRACK_PRIZES,
  Track,
  Treasure,
  TreasureState,
} from '@/modules/game_mythic_plus/mythicRules'
import { hourOfDay } from '@/modules/game_union/union_forever_resound/leagueRules'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { role as messages } from '@/modules/protocol/role'
import {
  MysticRealmFightTableData,
  MysticRealmKeyTableData,
  MysticRealmLastWeekPrizeTableData,
  MysticRealmScoreTableData,
  MysticRealmSeasonTableData,
} from '@/staticdata/pve'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { countOf, take } from './bag'
import { dice } from './dice'
import { roll } from './drops'
import { isOpenFor } from './functions'
import { heroesOf } from './heroes'
import { beforeNewDay, kept, keptDaily } from './kept'
import { openMatchOf } from './matches/Match'
import { gemMapOf, modeArray } from './modeTeams'
import { mailOwed } from './owed'
import { mailLeft, marked, type Reached, takeAll } from './prizes'
import type { RankedTeam } from './ranks'
import { type Role, tell } from './roles'
import { keptForSeason, seasonEnd } from './seasons'
import { lifeCard } from './stamina'
import { rowOf, rowsOf } from './tables'
import { current, type Tally } from './tally'
import { mondayOf, now, startOf, weekOf } from './time'
import { mapOf, numberMapOf } from './wire'

// What a role has of mythic plus.

export const mythicSeason = (): MysticRealmSeasonTableData => rowsOf(MysticRealmSeasonTableData)[0]
export const keyIds = (): number[] => rowsOf(MysticRealmKeyTableData).map(({ id }) => id)
export const keyArray = (key: number): number => modeArray(FightType.mythicPlus, key)

/** Draws another key than this one, by their weights. */
export const drawKey = (but: number): number =>
  dice.byWeight(
    rowsOf(MysticRealmKeyTableData).flatMap(({ id, randWeight: weight }) =>
      id === but ? [] : { id, weight },
    ),
  ).id

export const fightRowOf = (key: number, level: number): MysticRealmFightTableData | undefined =>
  rowsOf(MysticRealmFightTableData).find(row => row.key === key && row.keyLevel === level)

export interface BestRun {
  /** As `rankScore` gives it. */
  readonly score: number
  /** The role id of a person who was the partner. */
  readonly partner: string
  /** Their own team and the partner's. Runs of earlier versions don't know them. */
  readonly teams?: readonly RankedTeam[]
}

const newSeason = () => ({
  key: keyIds()[0],
  level: mythicSeason().keyInitLevel,
  best: {} as Record<number, BestRun | undefined>,
  /** The paid tracks that are bought. */
  tracks: [] as number[],
  /** By pass level: the tracks whose prize is taken. */
  taken: {} as Record<number, number[] | undefined>,
  exchanged: {} as Record<number, Tally | undefined>,
})

/** Of the free track and those that are bought. The first step is free, but not for who hasn't the mode yet. */
export const passPrizes = (role: Role, { tracks, taken }: ReturnType<typeof newSeason>) => ({
  prizes: (hasMythic(role) ? rowsOf(MysticRealmScoreTableData) : [])
    .filter(({ score }) => score <= countOf(role, PASS_SCORE))
    .flatMap(row =>
      [Track.free, ...tracks].map(track => ({ key: `${row.id} ${track}`, prize: row[TRACK_PRIZES[track]] })),
    ),
  taken: {
    includes(key: string) {
      const [level, track] = key.split(' ').map(Number)
      return !!taken[level]?.includes(track)
    },
    push(key: string) {
      const [level, track] = key.split(' ').map(Number)
      taken[level] = [...(taken[level] ?? []), track]
    },
  },
})

/** The season's pass has reached its last level: more points bring nothing. */
export const isPassComplete = (role: Role): boolean =>
  rowsOf(MysticRealmScoreTableData).every(({ score }) => score <= countOf(role, PASS_SCORE))

/**
 * The highest level that was in time in former seasons. The coins for the shop last, and so does what it has opened there.
 */
export const formerBest = kept('mythic best level', () => ({ level: 0 }))

const levelIn = ({ best }: ReturnType<typeof newSeason>): number =>
  Math.max(0, ...Object.values(best).map(run => runOfScore(run!.score).keyLevel))

export const seasonData = keptForSeason('mythic season', newSeason, (role, data, season) => {
  formerBest(role).level = Math.max(formerBest(role).level, levelIn(data))
  mailLeft('mythic_name', passPrizes)(role, data, season)
  // At once: a rank list may ask for the next seasons of a player who is away, and each would pay these points again.
  take(
    role,
    mythicSeason().seasonClearItem.map(id => item(id, countOf(role, id))),
  )
})

export const bestLevelOf = (role: Role): number => Math.max(levelIn(seasonData(role)), formerBest(role).level)

/** Five hero ids for each key, in the order of the keys; 0 in an empty slot. */
export const keyTeams = kept('mythic teams', () => ({
  heroes: keyIds().flatMap(() => Array<number>(KEY_TEAM_SIZE).fill(0)),
}))

export const teamIn = (heroes: readonly number[], key: number): number[] =>
  heroes.slice(KEY_TEAM_SIZE * (key - 1), KEY_TEAM_SIZE * key)

const ofLifeCard = (role: Role, prize: readonly Drop[], taken: Reached['taken']): Reached => ({
  prizes: lifeCard(role).isOwned ? [{ key: 1, prize }] : [],
  taken,
})

export const dailyCardPrize = (role: Role, day: { isTaken: boolean }) =>
  ofLifeCard(role, mythicSeason().lifeCardDailyPrize, marked(day, 'isTaken'))

export const weeklyCardPrize = (role: Role, week: { isCardTaken: boolean }) =>
  ofLifeCard(role, mythicSeason().lifeCardWeeklyPrize, marked(week, 'isCardTaken'))

export const cardToday = keptDaily(
  'mythic card day',
  () => ({ isTaken: false }),
  mailLeft('mythic_name', dailyCardPrize),
)

interface WeeklyTreasure {
  /** The drop row that it is rolled from; 0 if there is none. */
  readonly drop: number
  state: number
  prize: Drop[]
  /** A prize that was rolled again, and waits for the player's choice. */
  extra: Drop[]
}

/** By key: the highest level that was finished in time. */
type Levels = Record<number, number | undefined>

/** Its treasures are those that the levels of the week before have earned. */
export function newWeekAfter(lastLevels: Levels) {
  const all = keyIds().map(key => lastLevels[key] ?? 0)
  const treasure = (level: number, column: 'ceilPrize' | 'floorPrize'): WeeklyTreasure => {
    const drop = rowOf(MysticRealmLastWeekPrizeTableData, level)?.[column] ?? 0
    return {
      drop,
      state: drop ? TreasureState.claimable : TreasureState.none,
      prize: drop ? roll(drop) : [],
      extra: [],
    }
  }
  return {
    week: weekOf(),
    levels: {} as Levels,
    locked: [] as number[],
    isCardTaken: false,
    lastLevels,
    rerolls: 0,
    max: treasure(Math.max(...all), 'ceilPrize'),
    min: treasure(Math.min(...all), 'floorPrize'),
  }
}

/** Of last week. */
export const treasures = ({ max, min }: Record<'max' | 'min', WeeklyTreasure>) => {
  const sides = new Map<number, WeeklyTreasure>([
    [Treasure.max, max],
    [Treasure.min, min],
  ])
  return {
    prizes: [...sides].flatMap(([key, { state, prize }]) =>
      state === TreasureState.none ? [] : { key, prize },
    ),
    taken: {
      includes: (side: number) => sides.get(side)?.state === TreasureState.claimed,
      push(side: number) {
        sides.get(side)!.state = TreasureState.claimed
      },
    },
  }
}

const weeks = kept('mythic week', () => newWeekAfter({}))

/** Treasures stay for the week after the one that has earned them; what is left of older ones comes by mail. */
export function weekData(role: Role) {
  const held = weeks(role)
  // A run counts for the week in which it began, so that lasts until the run is over.
  if (held.week >= weekOf() || openMatchOf(role)?.fightType === FightType.mythicPlus) return held
  const next = newWeekAfter(held.levels)
  const isNext = held.week === weekOf() - 1
  const left = isNext ? [held] : [held, next]
  const owed = [...left.flatMap(week => takeAll(treasures(week))), ...takeAll(weeklyCardPrize(role, held))]
  Object.assign(held, isNext ? next : newWeekAfter({}))
  mailOwed(role, 'mythic_name', owed)
  return held
}
beforeNewDay(role => void ('mythic week' in role.kept && weekData(role)))

/** The key was in time. Before anything else of the run is noted: the week may have waited only for this. */
export function noteLevel(role: Role, { key, keyLevel }: MysticRealmFightTableData): void {
  const { levels } = weeks(role)
  levels[key] = Math.max(levels[key] ?? 0, keyLevel)
}

/** Whether it was open until now. */
export function lockTeam(role: Role, key: number): boolean {
  const { locked } = weekData(role)
  const isOpen = !locked.includes(key)
  if (isOpen) locked.push(key)
  return isOpen
}

export function unlockTeam(role: Role, key: number): void {
  const week = weekData(role)
  week.locked = week.locked.filter(each => each !== key)
}

export function weekBuff(): number {
  const all = mythicSeason().weekBuff
  return all[weekOf() % all.length]
}

function teamRecord(role: Role, key: number) {
  const slots = teamIn(keyTeams(role).heroes, key).flatMap((heroID, at) =>
    heroID ? [[at + 1, { heroID }] as const] : [],
  )
  return {
    locked: weekData(role).locked.includes(key),
    heros: mapOf(slots),
    gems: gemMapOf(role, keyArray(key)),
  }
}

export function mythicDataOf(role: Role) {
  const { key, level, tracks, taken, exchanged } = seasonData(role)
  const { levels, lastLevels, rerolls, max, min, isCardTaken } = weekData(role)
  const byKey = <Value>(value: (key: number) => Value) => mapOf(keyIds().map(each => [each, value(each)]))
  return {
    seasonID: mythicSeason().id,
    stage: Number(!isResting(role)),
    refreshTime: startOf(mondayOf(weekOf() + 1)),
    endTime: seasonEnd(role),
    bestLevel: bestLevelOf(role),
    currKey: key,
    keyLevel: level,
    keyData: byKey(each => ({ maxlevel: levels[each] ?? 0 })),
    teamArray: byKey(each => teamRecord(role, each)),
    lastWeekData: {
      keyData: byKey(each => ({ maxlevel: lastLevels[each] ?? 0 })),
      refreshCount: rerolls,
      maxReceived: max.state,
      maxPrize: max.prize,
      maxExtraPrize: max.extra,
      minReceived: min.state,
      minPrize: min.prize,
      minExtraPrize: min.extra,
    },
    weekBuffID: weekBuff(),
    lifeCard: lifeCard(role).isOwned,
    dailyLifeCardReceived: cardToday(role).isTaken,
    weeklyLifeCardReceived: isCardTaken,
    passData: {
      stage1Recharged: tracks.includes(Track.stage1),
      stage2Recharged: tracks.includes(Track.stage2),
      rewardData: numberMapOf(taken, (had = []) =>
        Object.fromEntries(TAKEN_FLAGS.map((flag, track) => [flag, had.includes(track)])),
      ),
    },
    exchangeData: {
      groups: numberMapOf(exchanged, tally => {
        const { day, week, total } = current(tally)
        return { dayNum: day, weekNum: week, totleNum: total }
      }),
    },
  }
}

export const tellMythic = (role: Role): void => tell(role, messages.Role_MysticRealmSync, mythicDataOf(role))

/** The last hours of a season are for its prizes and its shop. */
export function isResting(role: Role): boolean {
  const end = seasonEnd(role)
  return now() >= hourOfDay(end - 1, mythicSeason().fightEndTime)
}

export const hasMythic = (role: Role): boolean =>
  isOpenFor(role, FunctionId.mythicPlus) &&
  heroesOf(role).length >= settings.mystic_realm_function_need_hero_count.value
