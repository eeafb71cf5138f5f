import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { dailyHours, type Hours, isWithin } from '@/modules/playassemble/hours'
import { Refusal } from '@/modules/protocol/Refusal'
import type { Kind } from '../content/gameEvent'
import { settings } from '../content/settings'
import { give } from './bag'
import { summed } from './drops'
import { endLate } from './events/course'
import { type FoughtIn, type Run, running, runOfMatch } from './events/runs'
import { type Fighter, fighterOf, partnerFor, robotFor } from './fighters'
import { bonusForAll, type MatchHero, matchHeroesOf } from './heroes'
import type { Wish } from './matches/Match'
import type { Mode, Verdict } from './matches/Mode'
import { tallyOf } from './matches/tallies'
import type { Role } from './roles'
import { prizeWithCard } from './themeBox'
import { now } from './time'
import { int64Of, mapOf } from './wire'

// What the modes that are events have in common.

const LENT_LEVEL = settings.mode_lent_hero_level.value
/** No bag has so many stacks. */
const LENT_UUIDS = 900_000_000

export const lent = (id: number, level: number = LENT_LEVEL): MatchHero => ({
  id,
  uuid: LENT_UUIDS + id,
  level,
})

/** The role's own hero with all that makes it strong, at the lent one's level if that is higher; else a lent one. */
export function ownOrLent(role: Role, id: number, arrayId: number, level: number = LENT_LEVEL): MatchHero {
  const [own] = matchHeroesOf(role, [id], arrayId)
  return own
    ? { ...own, level: Math.max(own.level, level) }
    : { ...lent(id, level), bonus: bonusForAll(role, arrayId) }
}

/** As the modes' records tell of a team. */
export const heroMapOf = (heroes: readonly MatchHero[]) =>
  mapOf(
    heroes.map(({ id, uuid, level, skinGroup }, at) => [
      at,
      { heroID: id, heroUUID: int64Of(uuid), heroLevel: level, heroSkinGroupID: skinGroup },
    ]),
  )

/** Kept with a seat: the round that the battle is for, and what it has cost. */
export interface Entry extends FoughtIn {
  readonly cost: readonly Drop[]
  /** The player's speed-up was on. */
  readonly isFast: boolean
}

export interface TimedMode
  extends Pick<
    Mode<Entry>,
    'fightType' | 'hasRooms' | 'roomWaitMs' | 'fits' | 'guestParams' | 'fillIn' | 'extra' | 'end' | 'isAway'
  > {
  readonly kind: Kind
  /** Only rooms lead to it. */
  readonly hasNoQueue?: boolean
  /** If it isn't the first parameter. */
  activityOf?(role: Role): number | undefined
  /** If they don't stand in the activity's row. */
  hours?(run: Run): Hours | undefined
  refusal(role: Role, run: Run, wish: Wish): number | undefined
  fighter?(role: Role, run: Run, wish: Wish): Fighter
  /** Whether the player's battles are to be faster. */
  isFast?(role: Role): boolean
  /** Takes what the battle costs, and gives it. */
  charge?(role: Role, run: Run): readonly Drop[]
  /** Counts the battle for the day on which it began, and gives its prizes unpaid. */
  count(role: Role, run: Run, verdict: Verdict<Entry>): readonly Drop[]
  /** Its fields of the balance. All prizes are paid by then. */
  balance(role: Role, prize: Drop[], verdict: Verdict<Entry>): ReturnType<Mode['settle']>
  /** Tells the player how the mode stands after a battle. */
  tell?(role: Role, run: Run): void
}

export const isOpenNow = (run: Run, hours = dailyHours(run.row)): boolean =>
  isWithin(hours, new Date(now() * 1000).getHours())

const NOTHING_WORN = { gear: undefined, gem: undefined }

/** Heroes that a mode lends to all alike: nothing that the player owns counts. */
export const lentFighter = (role: Role, fightType: number, heroes: readonly MatchHero[]): Fighter => ({
  ...fighterOf(role, tallyOf(role, fightType)),
  heroes,
  power: 0,
  ...NOTHING_WORN,
})

export const lentRobot = (rival: Fighter, heroes: readonly MatchHero[]): Fighter => ({
  ...robotFor(rival),
  heroes,
  ...NOTHING_WORN,
})

/** A mode that can be played while an activity of its kind runs, during its hours. */
export function timedMode(rules: TimedMode): Mode<Entry> {
  const {
    kind,
    hasNoQueue,
    activityOf,
    hours,
    refusal,
    fighter,
    isFast,
    charge,
    count,
    balance,
    tell,
    fits,
    ...plain
  } = rules
  const idOf = (role: Role, { params }: Wish): number => (activityOf ? activityOf(role) : params[0]) ?? 0
  const runFor = (role: Role, wish: Wish): Run => running(role, idOf(role, wish))!
  function goOn(role: Role, note: Entry): void {
    const run = endLate(role, note)
    if (run) tell?.(role, run)
  }
  return {
    hasQueue: !hasNoQueue,
    ...(FIGHT_RULES[rules.fightType]?.mode === 'cooperation' && { fillIn: partnerFor }),
    ...plain,
    refusal(role, wish) {
      const run = running(role, idOf(role, wish))
      const isOpen = run?.declared.kind === kind && isOpenNow(run, hours?.(run))
      return isOpen ? refusal(role, run, wish) : Refusal.closed
    },
    fits: (one, other) =>
      idOf(one.role, one.wish) === idOf(other.role, other.wish) && (fits?.(one, other) ?? true),
    fighter: fighter && ((role, wish) => fighter(role, runFor(role, wish), wish)),
    enter(role, wish) {
      const run = runFor(role, wish)
      return {
        activityID: run.id,
        begin: run.begin,
        end: run.end,
        made: now(),
        cost: charge?.(role, run) ?? [],
        isFast: !!isFast?.(role),
      }
    },
    refund(role, { note }) {
      give(role, note.cost)
      goOn(role, note)
    },
    settle(role, verdict) {
      const { note } = verdict.own
      const prize = summed([...count(role, runOfMatch(note), verdict), ...verdict.prizes])
      give(role, prizeWithCard(role, prize))
      const paid = balance(role, prize, verdict)
      goOn(role, note)
      return paid
    },
  }
}
