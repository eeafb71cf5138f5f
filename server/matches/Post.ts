import { clock } from '@/engine/clock'
import type { PTCL_C_Fight_Player_Blood_SYNC, PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import type { Int64 } from '@/utils/Int64'
import { Allowance } from '../allowance'
import { int64Of } from '../wire'
import type { Seat } from './Match'
import type { Tell } from './Rounds'

// A player on the fight server, and whether they are there.

/**
 * A client says so many numbers in a second, and after a pause so many at once. An honest one has 3000 to say in its
 * liveliest second; a flood of them would stop the other's page, and cut their line.
 */
const NUMBERS = { aSecond: 4000, atOnce: 30_000 }
/** Emotes and quick words come with a sound: nobody is to hear hundreds in a second. */
const EMOTES = { aSecond: 1, atOnce: 5 }

/** Each is seen for up to three seconds: more of them would slow the other's page down. */
const EFFECTS = { aSecond: 5, atOnce: 30 }
/** Of pieces that change their state: an honest player has one in ten seconds. Each is drawn anew on the other's page. */
const STATES = { aSecond: 5, atOnce: 60 }
/** On the other player's board, which they could hide. */
const STRIKES = { aSecond: 1, atOnce: 5 }

/** The way to a player's client. */
export interface Line {
  send: Tell
}

/**
 * `loading`: before the first start. `ready`: waits for a start. `asking`: has come back, and waits for the other
 * client's scene. `restoring`: has got it, and all that follows it.
 */
type Presence = 'loading' | 'ready' | 'playing' | 'away' | 'asking' | 'restoring'

/** A seat as the fight server sees it. */
export interface Post {
  readonly seat: Seat
  readonly at: number
  readonly roleID: Int64
  line?: Line
  presence: Presence
  /** Its battle's time since the clocks were last alike. */
  playedMs: number
  /** Of its battle, as its pulses have told. */
  totalMs: number
  heardAt: number
  /** Since when it is away. */
  awayAt: number
  /** Its client has not come to the battle yet. */
  isNew: boolean
  /** Its client has seen the end of this wave. */
  hasEndedWave: boolean
  /** How many numbers its client may say. */
  readonly numbers: Allowance
  /** How many emotes the other player hears of it. */
  readonly emotes: Allowance
  /** How many effects of its heroes the other player sees, and how many of them on their own board. */
  readonly effects: Allowance
  readonly strikes: Allowance
  /** How many pieces may change their state by its word. */
  readonly states: Allowance
  /** What its client has last said of the voice room. */
  voice?: number
  /** What its client has made of the end. */
  report?: PTCL_T_Fight_BattleReport
  /** The energy that it has taken from its rival in this round. */
  stolen: number
  /** How many squares of its rival's it has hexed in this round. */
  hexed: number
  /** How many monsters of mythic plus have got through on its path. */
  letThrough: number
  /** How tough all are together that its skills have made in this wave. */
  sent: number
  /** What was left of those that came last. */
  left: number
  /** Arrivals on its path that only the other client has seen so far, by the monsters' ids. */
  readonly claims: Map<number, Claim>
  /** What its own client has seen end the battle, and its partner's has not yet. */
  words: Word[]
}

export interface Word {
  readonly told: PTCL_C_Fight_Player_Blood_SYNC
  readonly saidAt: number
}

interface Claim {
  readonly told: PTCL_C_Fight_Player_Blood_SYNC
  /** Once its player's battle is that old, their own client has seen that moment too. */
  readonly untilMs: number
}

/** After a restart of the server, nobody is there yet. */
export const newPost = (seat: Seat, at: number, hasBegun: boolean): Post => ({
  seat,
  at,
  roleID: int64Of(seat.fighter.id),
  presence: hasBegun ? 'away' : 'loading',
  playedMs: 0,
  totalMs: 0,
  heardAt: 0,
  awayAt: clock.now(),
  isNew: !hasBegun,
  hasEndedWave: false,
  numbers: new Allowance(NUMBERS.aSecond, NUMBERS.atOnce),
  emotes: new Allowance(EMOTES.aSecond, EMOTES.atOnce),
  effects: new Allowance(EFFECTS.aSecond, EFFECTS.atOnce),
  strikes: new Allowance(STRIKES.aSecond, STRIKES.atOnce),
  states: new Allowance(STATES.aSecond, STATES.atOnce),
  stolen: 0,
  hexed: 0,
  letThrough: 0,
  sent: 0,
  left: 0,
  claims: new Map(),
  words: [],
})

/** What happens reaches them. */
export const hears = ({ presence }: Post): boolean => ['ready', 'playing', 'restoring'].includes(presence)

export const isThere = (post: Post): boolean => hears(post) || post.presence === 'asking'

/** A partner's fight may be over before the other's. */
export const isUndecided = ({ seat }: Post): boolean => seat.isWon === undefined
