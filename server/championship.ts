import { ChampionshipRewardTableData, ChampionshipTableData } from '@/staticdata/matches'
import { settings } from '../content/settings'
import { bestWave } from './cooperation'
import { Dice } from './dice'
import { sendMail } from './mailbox'
import { kept, type Role, worldOf } from './roles'
import { rowsOf } from './tables'
import { mondayOf, now, startOf, weekOf } from './time'

// Each week, those who come far in co-op are ranked by their best round, among others of their division.

/** Whose best wave is this far meets the stronger division. */
const UPPER_FROM = 30
const RESIDENTS = 19
const LEAST = settings.championship_match_round_limit.value

/** The role's last championship. */
const entryOf = kept('championship', () => ({ week: -1, score: 0, division: 0, isPaid: true }))

export const championshipRow = (): ChampionshipTableData => rowsOf(ChampionshipTableData)[0]

const endOf = (week: number): number =>
  startOf(mondayOf(week)) + championshipRow().beginTime + championshipRow().continueTime

export const isRunning = (): boolean => now() < endOf(weekOf())

/** When this week's ends, or else when the next one begins. */
export const stateEndTime = (): number =>
  isRunning() ? endOf(weekOf()) : startOf(mondayOf(weekOf() + 1)) + championshipRow().beginTime

export const hasJoined = (role: Role): boolean => entryOf(role).week === weekOf()

export const divisionOf = (role: Role): number =>
  hasJoined(role) ? entryOf(role).division : bestWave(role).wave >= UPPER_FROM ? 2 : 1

/** The best first. Of equal scores the residents' came earlier. */
export function standingsOf(role: Role, week = weekOf(), division = divisionOf(role)) {
  const world = worldOf(role)
  const dice = new Dice(`championship ${world.zone} ${week} ${division}`)
  const residents = dice
    .someOf(world.residents, RESIDENTS)
    .map(resident => ({ role: resident, score: dice.between(LEAST, LEAST + 11 * division) }))
  const players = world.players
    .filter(player => entryOf(player).week === week && entryOf(player).division === division)
    .map(player => ({ role: player, score: entryOf(player).score }))
  return [...residents, ...players].sort((a, b) => b.score - a.score)
}

/** Mails the reward of a championship that is over, once. */
export function payChampionship(role: Role): void {
  const entry = entryOf(role)
  if (entry.isPaid || now() < endOf(entry.week)) return
  entry.isPaid = true
  const rank =
    1 + standingsOf(role, entry.week, entry.division).filter(({ score }) => score > entry.score).length
  const band = rowsOf(ChampionshipRewardTableData).findLast(
    row => row.divisionID === entry.division && row.ranking <= rank,
  )!
  sendMail(role, { mailID: band.mailID, values: [rank], annex: band.reward })
}

/** Whether the round has changed the role's score. */
export function scoreRound(role: Role, round: number): boolean {
  const entry = entryOf(role)
  if (!isRunning() || round < LEAST || (hasJoined(role) && round <= entry.score)) return false
  payChampionship(role)
  Object.assign(entry, { division: divisionOf(role), week: weekOf(), score: round, isPaid: false })
  return true
}
