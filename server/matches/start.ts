import { randomBytes } from 'node:crypto'
import type { Given } from '@/common/net/Message'
import { FIGHT_RULES } from '@/modules/battle/base/fightTypes'
import { NetMod } from '@/modules/battle/base/kinds'
import { SEEDS } from '@/modules/battle/base/rules'
import { MatchRefusal, match as messages, type PTCL_S_Match_Result } from '@/modules/protocol/match'
import { Refusal } from '@/modules/protocol/Refusal'
import { dice } from '../dice'
import { abstractOf, type Fighter, fighterOf, hasWholeDeck, robotFor } from '../fighters'
import { gearFields } from '../gear'
import { renewPages } from '../openPages'
import { hasNoTimeLeft } from '../playTime'
import { playerOf, type Role, tell, worldOf } from '../roles'
import { now } from '../time'
import { int64Of, mapOf } from '../wire'
import { fightOf } from './Fight'
import { type Match, matches, openMatchOf, type Seat, seatOf, type Wish } from './Match'
import { type Entrant, modeOf, modes } from './Mode'
import { tallyOf } from './tallies'

// From players who wish for a mode to the message that sends them into its battle.

const Pattern = { versus: 1, cooperation: 2 } as const

/** Matches whose ban-pick room runs. One that is neither here nor told has lost its room with the last process. */
export const inBanPick = new WeakSet<Match>()

export const fighterFor = (role: Role, wish: Wish): Fighter =>
  modeOf(wish).fighter?.(role, wish) ?? fighterOf(role, tallyOf(role, wish.fightType))

/** The error code by which a wish can't be granted now; nothing if it can. */
export function refusalOf(role: Role, wish: Wish): number | undefined {
  const mode = modes.get(wish.fightType)
  if (openMatchOf(role)) return MatchRefusal.fightNotOver
  // In a moment they are sent offline.
  if (hasNoTimeLeft(role)) return Refusal.closed
  if (!mode || (wish.banPick && !mode.banPick) || (wish.arrayGroup && !mode.teams))
    return MatchRefusal.noMatch
  return (
    mode.refusal?.(role, wish) || (hasWholeDeck(fighterFor(role, wish)) ? undefined : MatchRefusal.noMatch)
  )
}

/** Makes a match of one or two for whom `refusalOf` has nothing. The first is at home. */
export function startMatch(entrants: readonly Entrant[]): Match {
  const [{ role, wish }] = entrants
  const mode = modeOf(wish)
  const roles = entrants.map(entrant => entrant.role)
  const seats = entrants.map(seatFor)
  if (seats.length === 1) {
    const robot = mode.fillIn ? mode.fillIn(seats[0], role) : robotFor(seats[0].fighter)
    if (robot) seats.push({ fighter: robot, wish, note: seats[0].note })
  }
  if (wish.arrayGroup)
    for (const [at, seat] of seats.entries()) seat.teams = mode.teams!(seat, roles[at], seats[0].teams)

  if (mode.isAway?.(wish, entrants[1]?.wish)) seats.reverse()

  const netMod = entrants.length > 1 || mode.isAlwaysOnline ? NetMod.online : NetMod.robot
  const { fightType } = wish
  const match: Match = {
    fightType,
    netMod,
    seeds: drawSeeds(),
    seats,
    isTold: false,
    made: now(),
    seen: now(),
    wave: 0,
  }
  matches(role).push(match)

  function begin(): void {
    inBanPick.delete(match)
    Object.assign(match, { isTold: true, seen: now(), begun: now() })
    if (netMod === NetMod.online) fightOf(worldOf(role), match)
    for (const each of roles) tell(each, messages.Match_Result, resultOf(match, each))
    // Others may read there who is fighting.
    renewPages(role)
  }
  inBanPick.add(match)
  if (wish.banPick) mode.banPick!(match, roles, begin)
  else begin()
  return match
}

function drawSeeds(): number[] {
  const seeds = new Set<number>()
  while (seeds.size < SEEDS.count) seeds.add(dice.between(1, SEEDS.highest))
  return [...seeds]
}

function seatFor({ role, wish }: Entrant): Seat {
  const fighter = fighterFor(role, wish)
  return { fighter, wish, token: randomBytes(16).toString('hex'), note: modeOf(wish).enter?.(role, wish) }
}

/** The match as one of its players is told of it. */
export function resultOf(match: Match, role: Role): Given<PTCL_S_Match_Result> {
  const { fightType, seats } = match
  const mode = modeOf(match)
  const own = seatOf(match, role)
  const isCooperation = FIGHT_RULES[fightType]?.mode === 'cooperation'
  // The fight server is this one, under the name by which the player has reached it.
  const { hostname, port } = new URL(`http://${playerOf(role)?.host ?? 'localhost'}`)
  const bySeat = <Value>(value: (seat: Seat) => Value) =>
    mapOf(seats.map(seat => [int64Of(seat.fighter.id), value(seat)]))
  return {
    fightType,
    fightModule: match.netMod,
    fightPattern: isCooperation ? Pattern.cooperation : Pattern.versus,
    roleIdentity: seats.indexOf(own) + 1,
    matchRoles: bySeat(seat => matchRoleOf(seat, fightType)),
    extraData: bySeat(seat => mode.extra?.(seat, match) ?? {}),
    seedId: [...match.seeds],
    params: [...own.wish.params],
    banpick: own.wish.banPick,
    arrayGroup: own.wish.arrayGroup,
    fightToken: own.token,
    fightServerIp: hostname,
    fightServerPort: Number(port || 80),
    fightServerIpSSL: hostname,
    fightServerPortSSL: Number(port || 443),
  }
}

export function matchRoleOf({ fighter, teams = {}, kits }: Seat, fightType: number) {
  const arrays = Object.entries(teams).map(([id, heroes]) => {
    const team = { ...fighter, ...kits?.[Number(id)], heroes }
    const { heros, gems } = abstractOf(team, fightType)
    return [Number(id), { arrayID: Number(id), heros, gems, ...gearFields(team.gear) }] as const
  })
  return { ...abstractOf(fighter, fightType), ...gearFields(fighter.gear), battleArray: mapOf(arrays) }
}
