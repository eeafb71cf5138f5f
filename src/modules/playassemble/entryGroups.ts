import { EventType } from '@/modules/activitys/EventType'

/** The kinds of entries that the hub knows. */
export const EntryGroup = {
  none: 1,
  randomArena: 3,
  kingLeague: 5,
  cooperation: 7,
  copyArena: 13,
  limitChallenge: 16,
  winStreak: 27,
  huntingMatch: 35,
  duelMatch: 51,
  godVsDemon: 55,
  braveTrials: 56,
  bounty: EventType.bounty,
} as const

/** One client type, or all from the first to the last. 998 and 999 are no events: the hub makes these entries itself. */
const CLIENT_TYPES: readonly (readonly [group: number, first: number, last?: number])[] = [
  [EntryGroup.randomArena, 1, 7],
  [EntryGroup.cooperation, 24, 39],
  [EntryGroup.copyArena, 41, 47],
  [EntryGroup.limitChallenge, 51, 60],
  [EntryGroup.limitChallenge, 71],
  [EntryGroup.winStreak, 61, 70],
  [EntryGroup.bounty, EventType.bounty],
  [EntryGroup.huntingMatch, EventType.hunt, 10209],
  [EntryGroup.kingLeague, 999],
  [EntryGroup.duelMatch, EventType.duelMatch],
  [EntryGroup.godVsDemon, EventType.godVsDemon],
  [EntryGroup.braveTrials, 998],
]

export const clientTypesOf = (wanted: number): number[] =>
  CLIENT_TYPES.flatMap(([group, first, last = first]) =>
    group === wanted ? Array.from({ length: last - first + 1 }, (_, at) => first + at) : [],
  )

export const checkBelongServerType = (clientType: number): number =>
  CLIENT_TYPES.find(([, first, last = first]) => clientType >= first && clientType <= last)?.[0] ??
  EntryGroup.none
