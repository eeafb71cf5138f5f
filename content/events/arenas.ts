import { inTurn } from '../calendar'
import type { GameEvent } from '../gameEvent'
import { COPY_ARENA_TROPHIES } from '../leagues'
import { diamonds } from '../prizes'
import { item } from '../rows'

// The timed modes in which rivals meet. None has daily hours at present, so that there is always something to play.

export const amongModes = { when: inTurn('modes'), preview: 1 } as const

/** The medals of a run of the random arena, by the wins that they take. */
export const winMedals = [
  [3, 'sports-medal'],
  [6, 'trophy'],
  [9, 'crown'],
] as const
export const winPicture = (drawing: string): string => `__dynamics/arena_wins_${drawing}.png`

/** Pays for a run in place of the diamonds. The other arenas give it. */
export const ARENA_TICKET = 627002

export const randomArena = {
  id: 827001,
  kind: 'RANDOMARENA',
  clientType: 1,
  ...amongModes,
  order: 10,
  card: { colour: '#e8702a', host: 'joker', picture: 'game-die', motif: ['joker', 'sparkles'] },
  param4: 100,
  param7: 24,
  randomArenaFirstCost: [item(ARENA_TICKET)],
  randomArenaSecondCost: [diamonds(40)],
  rules: [
    ['game-die', 'random_arena_out_help1'],
    ['wrapped-gift', 'random_arena_out_help2'],
    ['red-heart', 'random_arena_out_help3'],
  ],
} satisfies GameEvent

/** The rules that lie over their battles. */
export const SceneBuff = {
  energy: 827001,
  attack: 827002,
  bounty: 827003,
  fever: 827004,
  riches: 827005,
  call: 827006,
} as const

export const winStreak = {
  id: 827002,
  kind: 'TOTAL_WIN',
  clientType: 61,
  ...amongModes,
  // Three places behind the random arena: so both run in the same week, and its tickets can be used at once.
  order: 40,
  card: { colour: '#d93a4e', host: 'dragon', picture: 'fire', motif: ['star', 'high-voltage'] },
  condMaxScore: 200,
  param2: 24,
  rules: [
    ['crossed-swords', 'streak_rule_wins'],
    ['high-voltage', 'streak_rule_energy'],
    ['money-bag', 'streak_rule_bounty'],
    ['gem-stone', 'streak_rule_riches'],
    ['red-heart', 'mode_rule_lives'],
  ],
} satisfies GameEvent

export const copyArena = {
  id: 827003,
  kind: 'MIRRORARENA',
  clientType: 41,
  ...amongModes,
  order: 50,
  card: { colour: '#1fa3c4', host: 'twin', picture: 'mirror', motif: ['performing-arts', 'sparkles'] },
  condMaxScore: COPY_ARENA_TROPHIES,
  param3: 24,
  rules: [
    ['mirror', 'copy_rule_deck'],
    ['wrapped-gift', 'copy_rule_prizes'],
    ['red-heart', 'copy_rule_day'],
  ],
} satisfies GameEvent

export const limitChallenge = {
  id: 827004,
  kind: 'LIMITCHALLENGE',
  clientType: 51,
  ...amongModes,
  order: 60,
  card: { colour: '#8a48dd', host: 'lion', picture: 'bullseye', motif: ['crown', 'star'] },
  condMaxScore: 400,
  param3: 24,
  rules: [
    ['crown', 'limit_rule_hero'],
    ['postal-horn', 'limit_rule_call'],
    ['fire', 'limit_rule_fever'],
    ['wrapped-gift', 'limit_rule_wins'],
    ['red-heart', 'mode_rule_lives'],
  ],
} satisfies GameEvent

export default [randomArena, winStreak, copyArena, limitChallenge]
