import { clock } from '@/engine/clock'
import type { PTCL_C_Fight_Player_Blood_SYNC, PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import type { Int64 } from '@/utils/Int64'
import { int64Of } from '../wire'
import type { Seat } from './Match'
import type { Tell } from './Rounds'

// A player on the fight server, and whether they are there.

/** The way to a player's client. */
export interface Line {
  send: Tell
}

/**
 * `loading`: before the first start. `ready`: waits for a start. `asking`: has come back, and waits for the other
 * client's scene. `restoring`: has got it, and all that follows it.
 */
type Presence = 'loading' | 'ready' | 'playing' | 'away' | 'asking' | 'restoring'

export interface Word {
  readonly told: PTCL_C_Fight_Player_Blood_SYNC
  readonly saidAt: number
}

interface Claim {
  readonly told: PTCL_C_Fight_Player_Blood_SYNC
  /** Once its player's battle is that old, their own client has seen that moment too. */
  readonly untilMs: number
}

/** What begins anew with each round. */
const newRound = () => ({
  /** Its battle's time since the clocks were last alike. */
  playedMs: 0,
  /** Its client has seen the running wave end. */
  hasSeenEnd: false,
  /** What was left of those that came last. */
  left: 0,
  /** Arrivals on its path that only the other client has seen so far, by the monsters' ids. */
  claims: new Map<number, Claim>(),
  /** What its own client has seen end the battle, and its partner's has not yet. */
  words: [] as Word[],
})

export const beginRound = (post: Post): void => void Object.assign(post, newRound())

/** A seat as the fight server sees it. */
export interface Post extends ReturnType<typeof newRound> {
  readonly seat: Seat
  readonly at: number
  readonly roleID: Int64
  line?: Line
  presence: Presence
  /** Of its battle, as its pulses have told. */
  totalMs: number
  heardAt: number
  /** Since when it is away. */
  awayAt: number
  /** Its client has not come to the battle yet. */
  isNew: boolean
  /** Its page has been loaded anew, and is on the way back. */
  isReloading: boolean
  /** What its client has last said of the voice room. */
  voice?: number
  /** What its client has made of the end. */
  report?: PTCL_T_Fight_BattleReport
}

/** After a restart of the server, nobody is there yet. */
export const newPost = (seat: Seat, at: number, hasBegun: boolean): Post => ({
  ...newRound(),
  seat,
  at,
  roleID: int64Of(seat.fighter.id),
  presence: hasBegun ? 'away' : 'loading',
  totalMs: 0,
  heardAt: 0,
  awayAt: clock.now(),
  isNew: !hasBegun,
  isReloading: false,
})

/** What happens reaches them. */
export const hears = ({ presence }: Post): boolean => ['ready', 'playing', 'restoring'].includes(presence)

export const isThere = (post: Post): boolean => hears(post) || post.presence === 'asking'

/** A partner's fight may be over before the other's. */
export const isUndecided = ({ seat }: Post): boolean => seat.isWon === undefined
