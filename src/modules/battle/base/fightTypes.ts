import type { ForEach } from '@/utils/ForEach'

/** What a match is played for. */
export const FightType = {
  ladder: 1,
  cooperation: 2,
  roomDuel: 3,
  cooperationGuide: 5,
  randomArena: 6,
  guide: 7,
  goldLeague: 8,
  cooperationActivity: 9,
  copyArena: 10,
  limitChallenge: 11,
  unionBoss: 12,
  winStreak: 13,
  unionWarBoss: 14,
  bountyBoss: 15,
  kingsLeague: 16,
  huntingRace: 17,
  braveTrials: 18,
  chapterGate: 19,
  duelMatch: 20,
  godVsDemon: 21,
  mythicPlus: 22,
  foreverResound: 23,
} as const

/** When the battle's end lets the role's changes be shown, which wait while a battle runs. */
type RefreshStop = 'onLoss' | 'always' | 'never'

export interface FightRules {
  readonly mode: 'versus' | 'cooperation' | 'guide' | 'roguelike'
  readonly refreshStop: RefreshStop
  readonly isUnionBoss?: true
  /** Partners with a path each, whose waves come on time. All kills count for both. */
  readonly isRace?: true
  /** Whoever gives up gets nothing. */
  readonly paysToTheEnd?: true
  /** Rivals don't learn each other's name, from the match to the end screen. */
  readonly hidesRival?: true
}

const versus: FightRules = { mode: 'versus', refreshStop: 'onLoss' }
const betweenStrangers: FightRules = { ...versus, hidesRival: true }
const cooperation: FightRules = { mode: 'cooperation', refreshStop: 'never' }
const againstBoss: FightRules = { ...cooperation, isUnionBoss: true }
const cooperationEvent: FightRules = { ...cooperation, refreshStop: 'always' }
const race: FightRules = { ...cooperationEvent, isRace: true }
const roguelike: FightRules = { mode: 'roguelike', refreshStop: 'never' }

/** By fight type. */
export const FIGHT_RULES: ForEach<typeof FightType, FightRules | undefined> = {
  [FightType.ladder]: { ...versus, paysToTheEnd: true },
  [FightType.roomDuel]: versus,
  [FightType.goldLeague]: betweenStrangers,
  [FightType.kingsLeague]: betweenStrangers,
  [FightType.foreverResound]: { ...versus, paysToTheEnd: true },
  [FightType.godVsDemon]: { ...betweenStrangers, refreshStop: 'never' },
  [FightType.randomArena]: versus,
  [FightType.copyArena]: versus,
  [FightType.limitChallenge]: versus,
  [FightType.winStreak]: versus,
  [FightType.guide]: { mode: 'guide', refreshStop: 'always' },
  [FightType.cooperation]: cooperation,
  [FightType.cooperationGuide]: cooperation,
  [FightType.mythicPlus]: { ...cooperation, isRace: true, paysToTheEnd: true },
  [FightType.cooperationActivity]: cooperationEvent,
  [FightType.huntingRace]: race,
  [FightType.duelMatch]: race,
  [FightType.unionBoss]: againstBoss,
  [FightType.unionWarBoss]: { ...againstBoss, paysToTheEnd: true },
  [FightType.bountyBoss]: { ...againstBoss, paysToTheEnd: true },
  [FightType.braveTrials]: roguelike,
  [FightType.chapterGate]: { ...roguelike, paysToTheEnd: true },
}

export const hidesRival = (fightType: number): boolean => !!FIGHT_RULES[fightType]?.hidesRival
