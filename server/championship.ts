import { ChampionshipKind } from '@/modules/championship/championshipKinds'
import { ChampionshipRewardTableData, ChampionshipTableData } from '@/staticdata/matches'
import { DAY_SECONDS } from '@/utils/localDay'
import { settings } from '../content/settings'
import { bestWave } from './cooperation'
import { Dice } from './dice'
import { holdPlace, scoresFor } from './events/ranking'
import { kept } from './kept'
import { ladderOf } from './ladder'
import { sendMail } from './mailbox'
import { grownIn } from './ranks'
import { type Role, worldOf } from './roles'
import { trophiesOf } from './seasons'
import { rowOf, rowsOf } from './tables'
import { dayOf, mondayOf, now, startOf, weekOf } from './time'

// A role has one championship at a time. A new player's begins on the day they have trophies enough; afterwards, each
// week has one for victories in versus and one for the best round in co-op.

const RESIDENTS = 19
/** A player who has come so far meets the stronger division. */
const UPPER_FROM = { wave: 30, trophies: 2000 }
const LEAST_ROUND = settings.championship_match_round_limit.value
const LEAST_TROPHIES = Number(settings.championship_new_player_score.value)

/** One championship, by its row and the day on which it begins. */
export interface Contest {
  readonly id: number
  readonly day: number
}

interface Entry extends Contest {
  readonly division: number
  score: number
  isPaid: boolean
}

/** The role's last championship. */
const last = kept('lastChampionship', (): { entry?: Entry } => ({}))

const rowFor = ({ id }: Contest): ChampionshipTableData => rowOf(ChampionshipTableData, id)!
const endOf = (contest: Contest): number => contest.day + rowFor(contest).continueTime / DAY_SECONDS
const closeOf = (contest: Contest): number =>
  endOf(contest) + rowFor(contest).continueSettlementTime / DAY_SECONDS

const roundOf = (contest: Contest) => ({
  id: contest.id,
  begin: startOf(contest.day),
  end: startOf(endOf(contest)),
})

export const kindOf = (contest: Contest): number => rowFor(contest).type
export const isRunning = (contest: Contest): boolean => dayOf() < endOf(contest)

/** The week's last one that has begun by this day. */
function weeklyOn(day: number): Contest {
  const monday = mondayOf(weekOf(startOf(day)))
  return rowsOf(ChampionshipTableData)
    .filter(({ type }) => type !== ChampionshipKind.newPlayer)
    .map(({ id, beginTime }) => ({ id, day: monday + beginTime / DAY_SECONDS }))
    .findLast(begun => begun.day <= day)!
}

/** The day on which it ends, or else on which the next one begins: a new player's may close between two of the week's. */
export function stateEndDay(contest: Contest): number {
  if (isRunning(contest)) return endOf(contest)
  const day = closeOf(contest)
  const next = weeklyOn(day)
  return day < endOf(next) ? day : closeOf(next)
}

/** `trophies`: those by which a role that has never entered one counts as new. */
export function contestOf(role: Role, trophies = trophiesOf(role)): Contest {
  const { entry } = last(role)
  if (entry && dayOf() < closeOf(entry)) return entry
  if (entry || trophies >= LEAST_TROPHIES) return weeklyOn(dayOf())
  const { id } = rowsOf(ChampionshipTableData).find(({ type }) => type === ChampionshipKind.newPlayer)!
  return { id, day: dayOf() }
}

export function entryIn(role: Role, { id, day }: Contest): Entry | undefined {
  const { entry } = last(role)
  return entry?.id === id && entry.day === day ? entry : undefined
}

/** The tens are the kind; the ones are 1, or 2 for the stronger division. */
export function divisionOf(role: Role, contest: Contest): number {
  const kind = kindOf(contest)
  const isUpper =
    kind === ChampionshipKind.cooperation
      ? bestWave(role).wave >= UPPER_FROM.wave
      : kind === ChampionshipKind.fight && trophiesOf(role) >= UPPER_FROM.trophies
  return entryIn(role, contest)?.division ?? 10 * kind + (isUpper ? 2 : 1)
}

/** The best first. Of equal scores the residents' came earlier. */
export function standingsOf(role: Role, contest: Contest) {
  const world = worldOf(role)
  const division = divisionOf(role, contest)
  const isCoop = kindOf(contest) === ChampionshipKind.cooperation
  const least = isCoop ? LEAST_ROUND : 1
  const dice = new Dice(`championship ${world.zone} ${contest.day} ${division}`)
  const grown = grownIn(roundOf(contest))
  // The strongest stand first. The lower division, and with it all new players, meets the weakest.
  const rivals = division % 10 === 2 ? world.residents.slice(0, RESIDENTS) : world.residents.slice(-RESIDENTS)
  // Their profiles tell their best wave and all their victories: a week has no more.
  const recordOf = (resident: Role): number =>
    isCoop ? bestWave(resident).wave : ladderOf(resident).tally.winNum
  const residents = dice
    .someOf(rivals)
    .map(resident => ({
      role: resident,
      score: Math.min(recordOf(resident), least + Math.ceil(grown * dice.between(0, 11 * (division % 10)))),
    }))
    .filter(({ score }) => score >= least)
  const scoreOf = scoresFor(role, roundOf(contest), player => entryIn(player, contest)!.score)
  const players = world.players
    .filter(player => entryIn(player, contest)?.division === division)
    .map(player => ({ role: player, score: scoreOf(player) }))
    .filter(({ score }) => score)
  return [...residents, ...players].sort((a, b) => b.score - a.score)
}

/** Mails the reward of a championship that is over, once. */
export function payChampionship(role: Role): void {
  const { entry } = last(role)
  if (!entry || entry.isPaid || isRunning(entry)) return
  entry.isPaid = true
  const rank = 1 + standingsOf(role, entry).filter(({ score }) => score > entry.score).length
  const band = rowsOf(ChampionshipRewardTableData).findLast(
    row => row.divisionID === entry.division && row.ranking <= rank,
  )!
  sendMail(role, { mailID: band.mailID, values: [rank], annex: band.reward })
}

/** A battle that outlasts the end still counts, also as the first: the championship is paid after it. */
const isOpenTo = (role: Role, contest: Contest, begun = now()): boolean =>
  dayOf(begun) < endOf(contest) && !entryIn(role, contest)?.isPaid

/** Whether the round has changed the role's score. `begun`: when its battle has, in UTC seconds. */
export function scoreRound(role: Role, round: number, begun?: number): boolean {
  const contest = contestOf(role)
  const counts = kindOf(contest) === ChampionshipKind.cooperation && isOpenTo(role, contest, begun)
  if (!counts || round < LEAST_ROUND) return false
  const entry = enter(role, contest)
  if (round <= entry.score) return false
  setScore(role, entry, round)
  return true
}

/** A ladder battle is won and paid. Whether that has changed the role's score. */
export function scoreVictory(role: Role, trophiesBefore: number, begun?: number): boolean {
  const contest = contestOf(role, trophiesBefore)
  const kind = kindOf(contest)
  const counts =
    kind === ChampionshipKind.newPlayer
      ? entryIn(role, contest) || trophiesOf(role) >= LEAST_TROPHIES
      : kind === ChampionshipKind.fight
  if (!counts || !isOpenTo(role, contest, begun)) return false
  const entry = enter(role, contest)
  setScore(role, entry, entry.score + 1)
  return true
}

function setScore(role: Role, entry: Entry, score: number): void {
  holdPlace(role, roundOf(entry), entry.score)
  entry.score = score
}

function enter(role: Role, contest: Contest): Entry {
  const entered = entryIn(role, contest)
  if (entered) return entered
  const entry = { ...contest, division: divisionOf(role, contest), score: 0, isPaid: false }
  payChampionship(role)
  last(role).entry = entry
  return entry
}
