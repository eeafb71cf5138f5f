import { TEAM_SIZE } from '@/modules/battle/base/rules'
import { Refusal } from '@/modules/protocol/Refusal'
import { BanPickTableData } from '@/staticdata/matches'
import { BattleArrayGroupByFightTypeTableData, BattleArrayTableData } from '@/staticdata/towers'
import { settings } from '../../content/settings'
import { give } from '../bag'
import { roll, summed } from '../drops'
import { averageLevel, fighterOf } from '../fighters'
import { heroesOf, matchHeroesOf } from '../heroes'
import { lineUpOf, lineUps } from '../lineUps'
import type { Wish } from '../matches/Match'
import type { Mode, Verdict } from '../matches/Mode'
import { tallyOf } from '../matches/tallies'
import type { Role } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { amongEquals } from '../versus'
import { BanPickRoom } from './BanPickRoom'
import { robotHeroes } from './robotHeroes'

// What both leagues share: the ways in which their matches are played, and what a match brings.

/** The columns by which a league's row says how it is played. */
export interface Form {
  readonly banpick: number
  readonly battleArrayGroup: number
  /** The heroes that it forbids. */
  readonly paramVec1?: readonly number[]
}

const POINTS_PER_STREAK = 2
const LONGEST_PAID_STREAK = 5

function arraysOf({ battleArrayGroup }: Form): number[] {
  const group = rowOf(BattleArrayGroupByFightTypeTableData, battleArrayGroup)?.battleArrayGroupID
  return rowsOf(BattleArrayTableData).flatMap(row => (row.arrayGroup === group ? row.arrayID : []))
}

/** Whether the wish is for the league's form, and the role has the heroes for it. */
export function formRefusal(role: Role, wish: Wish, form: Form): number | undefined {
  // A page that was left open asks for the form of a league that is over.
  if (!wish.banPick !== !form.banpick || !wish.arrayGroup !== !form.battleArrayGroup) return Refusal.closed
  const rule = rowOf(BanPickTableData, form.banpick)
  const allowed = heroesOf(role).filter(({ id }) => !form.paramVec1?.includes(id))
  if (rule && allowed.length < rule.pickCount + 2 * rule.banCount) return Refusal.notReached
  const isShort = (arrayId: number) =>
    matchHeroesOf(role, lineUpOf(role, arrayId), arrayId).length < TEAM_SIZE
  return arraysOf(form).some(isShort) ? Refusal.notReached : undefined
}

/** The heroes of all teams that the role brings. */
export function heroIdsIn(role: Role, form: Form): number[] {
  const arrays = arraysOf(form)
  return (arrays.length ? arrays : [lineUps(role).chosen]).flatMap(arrayId => lineUpOf(role, arrayId))
}

/** With the first of several teams, or else the usual one. */
export const fighterIn = (role: Role, { fightType }: Wish, form: Form) =>
  fighterOf(role, tallyOf(role, fightType), arraysOf(form)[0])

/** The parts of a mode whose seats note the form that they were taken in. */
export const playedByForm: Pick<Mode<{ readonly form: Form }>, 'fits' | 'banPick' | 'teams'> = {
  ...amongEquals,
  banPick(match, roles, begin) {
    const { banpick, paramVec1 } = match.seats[0].note.form
    new BanPickRoom(match, roles, rowOf(BanPickTableData, banpick)!, paramVec1 ?? [], begin).open()
  },
  teams(seat, role, rival) {
    const arrays = arraysOf(seat.note.form)
    if (!role) {
      const drawn = robotHeroes(seat.fighter, arrays.length * TEAM_SIZE)
      // A player's later teams are often weaker than the first, and so are the robot's.
      return Object.fromEntries(
        arrays.map(id => {
          const level = averageLevel(rival![id])
          return [id, drawn.splice(0, TEAM_SIZE).map(hero => ({ ...hero, level }))]
        }),
      )
    }
    const teams = arrays.map(id => ({ ...fighterOf(role, seat.fighter.tally, id), arrayId: id }))
    seat.kits = Object.fromEntries(teams.map(({ arrayId, gear, gem }) => [arrayId, { gear, gem }]))
    return Object.fromEntries(teams.map(({ arrayId, heroes }) => [arrayId, heroes]))
  },
}

export const formOf = ({ banpick, battleArrayGroup, paramVec1 }: Form): Form => ({
  banpick,
  battleArrayGroup,
  paramVec1,
})

/** For the win that makes the streak so long. */
export const pointsOfWin = (streak: number): number =>
  settings.kingsleague_fight_win_base_score.value +
  POINTS_PER_STREAK * Math.min(streak - 1, LONGEST_PAID_STREAK)

/** League coins, and what other features add. */
export function payMatch(role: Role, { isWon, prizes }: Verdict): void {
  const coins = isWon ? settings.fightwin_kings_coin_drop_id : settings.fightlost_kings_coin_drop_id
  give(role, summed([...roll(coins.value), ...prizes]))
}
