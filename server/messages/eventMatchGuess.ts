import { activity } from '@/modules/protocol/activity'
import { Enum_ErrorCode_MatchGuessing_ReceiveReward as Collect } from '@/modules/protocol/data/enum/errors'
import { guessPayout, guessPercent } from '@/modules/utils/guessPayout'
import { sumOf } from '@/utils/sumOf'
import { GUESS_COIN, GUESS_TICKET, knockout } from '../../content/events/matchGuess'
import { item } from '../../content/rows'
import { settings } from '../../content/settings'
import { take } from '../bag'
import { figureIn, outfitOf } from '../closet'
import { Dice, dice } from '../dice'
import { daysIn } from '../events/calendar'
import { nameOf, onEvents } from '../events/course'
import { answeringIn, keptForRun, type Run, refused, running } from '../events/runs'
import type { Feature } from '../features'
import { shared } from '../kept'
import { mailOwed } from '../owed'
import { cardOf } from '../people'
import { claimOne } from '../prizes'
import { type Role, tell, worldOf } from '../roles'
import { after, now } from '../time'
import { int64Of, mapOf, numberMapOf } from '../wire'

// A knockout among a zone's residents. It follows from seeds, and each match is told when its hour has come.

const Status = { open: 0, won: 1, lost: 2 }
const Guess = { closed: 2, invalid: 3, lacking: 4, decided: 5 }
const ENTRANTS = 16
/** The sixteen come from the strongest residents, who stand first. */
const MASTERS = 20

/** Decides who wins. */
const secret = shared('knockout', () => ({ seed: dice.next() }))

interface Position {
  readonly resident: Role
  readonly hot: number
  readonly status: number
  readonly isGuessing: boolean
  /** The fans of all positions of its group. */
  readonly allHot: number
}

const stakes = keptForRun(
  'match guesses',
  (): Record<number, { guessingNum: number; isReceive: boolean }> => ({}),
  'by its kind',
)

function timesOf(run: Run, { onDays, guessEndTime }: (typeof knockout)[number]) {
  const { begin } = daysIn(run, onDays)
  const closes = begin + guessEndTime
  return { begin, closes, decided: closes + settings.match_guessing_idle_time.value }
}

/** The positions whose players are known by now. */
function positionsOf(role: Role, run: Run): Map<number, Position> {
  const luck = new Dice(`knockout ${role.zone} ${run.begin}`)
  const masters = worldOf(role).residents.slice(0, MASTERS)
  const players = new Map(luck.someOf(masters, ENTRANTS).map((one, at) => [at + 1, one]))
  const positions = new Map<number, Position>()
  for (const group of knockout) {
    const { begin, closes, decided } = timesOf(run, group)
    const isGuessing = begin <= now() && now() < closes
    const fans = group.posId.map(() => luck.between(800, 9000))
    const allHot = sumOf(fans)
    const wins = drawWinners(new Dice(`${run.begin} ${group.posId[0]} ${secret(role).seed}`), fans)
    for (const [at, posID] of group.posId.entries()) {
      const resident = players.get(posID)
      if (!resident) continue
      const status = now() < decided ? Status.open : wins[at] ? Status.won : Status.lost
      positions.set(posID, { resident, hot: fans[at], allHot, status, isGuessing })
      // Positions 1 and 2 meet, and the winner goes on to the first one behind the entrants; and so on.
      if (status === Status.won) players.set(ENTRANTS + Math.ceil(posID / 2), resident)
    }
  }
  return positions
}

/** Neighbours meet, and one of the two wins: the one with more fans more often. */
function drawWinners(luck: Dice, fans: readonly number[]): boolean[] {
  const wins: boolean[] = []
  for (let at = 0; at < fans.length; at += 2) {
    const isFirst = luck.next() * (fans[at] + fans[at + 1]) < fans[at]
    wins.push(isFirst, !isFirst)
  }
  return wins
}

const payoutOf = ({ status, allHot, hot }: Position, stake: number) =>
  item(
    GUESS_COIN,
    guessPayout(status === Status.won, guessPercent(allHot, hot), stake, name => settings[name].value),
  )

const dataOf = (role: Role, run: Run) => ({
  activityID: run.id,
  posData: mapOf(
    [...positionsOf(role, run)].map(([posID, { resident, hot, status }]) => {
      const { roleID, nickName, headID, headFrameID, level, sex, sociatyName } = cardOf(resident)
      const fashionShow = figureIn(outfitOf(resident))
      const player = { roleID, nickName, headID, headFrameID, level, sex, sociatyName, fashionShow }
      return [posID, { ...player, posID, status, hot: int64Of(hot) }]
    }),
  ),
  guessingData: numberMapOf(stakes(role, run)),
})

/** The moment at which each role will hear of the next results. */
const awaited = new WeakMap<Role, number>()

function tellNextResults(role: Role, run: Run): void {
  const due = knockout.map(group => timesOf(run, group).decided).find(time => time > now())
  if (!due || awaited.get(role) === due) return
  awaited.set(role, due)
  after((due - now()) * 1000, () => {
    if (running(role, run.id)?.begin === run.begin)
      tell(role, activity.Activity_MatchGuessing_SyncData, dataOf(role, run))
  })
}

const payouts = (role: Role, run: Run) => {
  const staked = stakes(role, run)
  return {
    prizes: [...positionsOf(role, run)].flatMap(([key, position]) =>
      position.status && staked[key] ? { key, prize: [payoutOf(position, staked[key].guessingNum)] } : [],
    ),
    taken: {
      includes: (posID: number) => !!staked[posID]?.isReceive,
      push(posID: number) {
        staked[posID].isReceive = true
      },
    },
  }
}

onEvents('MATCH_GUESSING', {
  reached: payouts,
  /** Stakes on matches that are called off come back. */
  ended(role, run) {
    const open = Object.values(stakes(role, run)).filter(({ isReceive }) => !isReceive)
    mailOwed(
      role,
      nameOf(run),
      open.map(({ guessingNum }) => item(GUESS_TICKET, guessingNum)),
    )
  },
})

const messages = answeringIn('MATCH_GUESSING', activity, {
  __cs__p_activity_matchguessing_syncdata(_, role, run) {
    tellNextResults(role, run)
    return dataOf(role, run)
  },
  __cs__p_actiivty_matchguess({ posID, guessingNum }, role, run) {
    const position = positionsOf(role, run).get(posID)
    if (!position || guessingNum < 1) return refused(Guess.invalid)
    if (position.status) return refused(Guess.decided)
    if (!position.isGuessing) return refused(Guess.closed)
    if (!take(role, [item(GUESS_TICKET, guessingNum)])) return refused(Guess.lacking)
    stakes(role, run)[posID] ??= { guessingNum: 0, isReceive: false }
    stakes(role, run)[posID].guessingNum += guessingNum
    return { posID, guessingNum }
  },
  __cs__p_actiivty_matchguessing_receivereward({ posID }, role, run) {
    const position = positionsOf(role, run).get(posID)
    const stake = stakes(role, run)[posID]
    if (!position) return refused(Collect.ErrorCode_MatchGuessing_ReceiveReward_ParamErr)
    if (!position.status) return refused(Collect.ErrorCode_MatchGuessing_ReceiveReward_NotFinish)
    if (!stake) return refused(Collect.ErrorCode_MatchGuessing_ReceiveReward_NotGuess)
    const rewards = claimOne(role, payouts(role, run), posID)
    return typeof rewards === 'number'
      ? refused(Collect.ErrorCode_MatchGuessing_ReceiveReward_Received)
      : { posID, rewards }
  },
})

export const feature: Feature = { messages }
