import type { Given } from '@/common/net/Message'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Role_FightBalance, PTCL_T_Fight_BattleReport } from '@/modules/protocol/fight'
import type { PTCL_T_MatchExtraData } from '@/modules/protocol/match'
import type { Outcome } from '../battleEnd'
import type { Fighter } from '../fighters'
import type { Role } from '../roles'
import type { Match, Seat, Wish } from './Match'

/** How a battle has ended for one role. Without a report the player was not there at the end. */
export interface Verdict<Note = unknown> extends Outcome {
  readonly match: Match<Note>
  readonly own: Seat<Note>
  /** The rival or partner; none in a battle for one. */
  readonly other: Seat<Note> | undefined
  /** The wave that the battle came to, from 0. */
  readonly wave: number
  /** What other features add. The mode gives it, and shows it among its own prizes. */
  readonly prizes: readonly Drop[]
}

/**
 * One kind of match, as a file of `server/modes/` or its event's in `messages/` declares it. Whether it is versus or co-op
 * stands in `FIGHT_RULES`, and its campaign in the rows of `PveCampaignByScoreTableData` that name its fight type.
 * `Note` is plain data that the mode keeps with a player's seat.
 */
export interface Mode<Note = unknown> {
  readonly fightType: number
  /** How players come together. With neither, only the mode's own feature starts it, by `startMatch`. */
  readonly hasQueue?: boolean
  readonly hasRooms?: boolean

  /** The error code by which the role may not play now; nothing if it may. Asked again when the match is made. */
  refusal?(role: Role, wish: Wish): number | undefined
  /** Whether two who wish for this mode may meet. In a room, the first is its host. */
  fits?(one: Entrant, other: Entrant): boolean
  /** Where the host decides what is played, a guest's parameters are replaced by these. */
  guestParams?(host: Wish, asked: readonly number[]): readonly number[]
  /** What the role brings. Usually its chosen deck. */
  fighter?(role: Role, wish: Wish): Fighter
  /** The match is made: takes the cost. What it gives is kept as the seat's `note`. */
  enter?(role: Role, wish: Wish): Note
  /** The battle never began: gives the cost back. */
  refund?(role: Role, seat: Seat<Note>): void

  /**
   * The partner or rival of a player for whom nobody is there. Usually a robot that fits; nothing: the player fights alone.
   */
  fillIn?(own: Seat<Note>, role: Role): Fighter | undefined
  /** False: nobody fills in for a person who doesn't come to the role's room, so it leads to no battle. */
  canFillIn?(role: Role): boolean
  /** A room calls everybody whom it fits: of two who call at once, the later joins the earlier. */
  readonly hasCalls?: boolean
  /** Whether the one who came first takes the away side all the same. `other` is absent beside a robot. */
  isAway?(first: Wish, other: Wish | undefined): boolean
  /** The queue waits for no person. */
  readonly isNeverShared?: boolean
  /**
   * So long a room waits for a person before `fillIn` is asked. Usually until it closes; a moment, if nobody else is there.
   */
  readonly roomWaitMs?: number
  /** Needs the fight server even when it is played alone. */
  readonly isAlwaysOnline?: boolean
  /** A battle that is left is not taken up again, and counts for nothing: it can be begun anew. */
  readonly isNeverRestored?: boolean

  /** The mode's data of a seat, a robot's too. */
  extra?(seat: Seat<Note>, match: Match<Note>): Given<PTCL_T_MatchExtraData>
  /** For wishes with `banPick`: runs the room, puts the picked decks into the seats' fighters, and calls `begin`. */
  banPick?(match: Match<Note>, roles: readonly Role[], begin: () => void): void
  /**
   * For wishes with `arrayGroup`: the decks of a seat by their array ids, one for each round. A robot has no role, and is
   * given the teams that it plays against.
   */
  teams?(seat: Seat<Note>, role: Role | undefined, rival: Seat['teams']): Seat['teams']

  /** When the fight server ends a fight. Usually rivals play until one has no lives, and partners until the first loss. */
  readonly end?: {
    /** Partners go on until one of them has none left. */
    readonly byLives?: boolean
    readonly seconds?: number
    /** The server knows that partners have come to the end. Usually by the last wave. */
    isThrough?(match: Match<Note>): boolean
    /** What the boss of a guild or bounty begins with. Its death is the victory. */
    bossHp?(match: Match<Note>): number
  }

  /** For a mode that is won by something other than lives: its own verdict, in place of the fight's. */
  judge?(own: Seat<Note>, report: PTCL_T_Fight_BattleReport | undefined): boolean
  /** Pays one role, once, and gives the mode's fields of the balance. */
  settle(role: Role, verdict: Verdict<Note>): Given<PTCL_S_Role_FightBalance>
}

export interface Entrant {
  readonly role: Role
  readonly wish: Wish
}

/** By fight type. */
export const modes = new Map<number, Mode>()

export function addMode(mode: Mode): void {
  if (modes.has(mode.fightType)) throw new Error(`Two modes have the fight type ${mode.fightType}.`)
  modes.set(mode.fightType, mode)
}

export const modeOf = ({ fightType }: { readonly fightType: number }): Mode => modes.get(fightType)!
