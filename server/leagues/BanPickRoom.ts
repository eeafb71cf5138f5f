import { RoomState } from '@/modules/game_banPK/roomStates'
import { banpk } from '@/modules/protocol/banpk'
import { match as messages } from '@/modules/protocol/match'
import type { BanPickTableData } from '@/staticdata/matches'
import type { ForEach } from '@/utils/ForEach'
import { dice } from '../dice'
import { fighterOf } from '../fighters'
import { heroesOf, type MatchHero } from '../heroes'
import { lineUpOf, lineUps } from '../lineUps'
import { type Match, openMatchOf, type Seat } from '../matches/Match'
import { matchRoleOf } from '../matches/start'
import { cardOf } from '../people'
import { type Role, tell } from '../roles'
import { after, now } from '../time'
import { int64Of, mapOf } from '../wire'
import { robotHeroes } from './robotHeroes'

/** How long each state lasts. The meeting is the matching screen's versus show. */
const SECONDS: ForEach<Omit<typeof RoomState, 'ended'>, number> = {
  [RoomState.meeting]: 3,
  [RoomState.firstBan]: 20,
  [RoomState.secondBan]: 20,
  [RoomState.pick]: 45,
  [RoomState.show]: 3,
}
const ROBOT_THINKS_MS = 1500
const ROBOT_COLLECTION = 15

interface Side {
  readonly seat: Seat
  /** A robot has none. */
  readonly role: Role | undefined
  readonly heroes: readonly MatchHero[]
  readonly bans: number[]
  picks?: number[]
}

const rooms = new WeakMap<Match, BanPickRoom>()

/** The room in which a role still bans or picks. */
export function banPickRoomOf(role: Role): BanPickRoom | undefined {
  const match = openMatchOf(role)
  return match && !match.isTold ? rooms.get(match) : undefined
}

/** Each bans in turn, for both; then both pick at once. The server does it for a robot, and for whoever is too late. */
export class BanPickRoom {
  private state: number = RoomState.meeting
  private endTime = 0
  private stopTimer = (): void => {}
  private readonly sides: readonly Side[]

  constructor(
    private readonly match: Match,
    roles: readonly Role[],
    private readonly rule: BanPickTableData,
    /** By the league, for everybody. */
    private readonly forbidden: readonly number[],
    private readonly begin: () => void,
  ) {
    this.sides = match.seats.map((seat, at) => {
      const role: Role | undefined = roles[at]
      const owned = role && heroesOf(role).map(({ id, uuid, level }) => ({ id, uuid, level }))
      return { seat, role, heroes: owned ?? robotHeroes(seat.fighter, ROBOT_COLLECTION), bans: [] }
    })
  }

  open(): void {
    rooms.set(this.match, this)
    for (const { role } of this.sides) if (role) tell(role, messages.Match_BanPick, this.meetingOf(role))
    this.enter(RoomState.meeting)
  }

  /** Who meets, each with all their heroes and their guild. */
  meetingOf(role: Role) {
    const { fightType } = this.match
    const { banPick, params } = this.sideOf(role).seat.wish
    const matchRoles = this.sides.map(({ seat, role: owner, heroes }) => {
      const sociatyName = owner && cardOf(owner).sociatyName
      const whole = { ...seat, fighter: { ...seat.fighter, heroes, sociatyName } }
      return [int64Of(seat.fighter.id), matchRoleOf(whole, fightType)] as const
    })
    return {
      ...this.stateFor(role),
      matchRoles: mapOf(matchRoles),
      fightType,
      banpick: banPick,
      params: [...params],
    }
  }

  /** Until the show, the rival's pick tells only that it is locked. */
  stateFor(role: Role) {
    const roleData = this.sides.map(({ seat, role: owner, bans, picks = [] }) => {
      const isSecret = owner !== role && this.state < RoomState.show
      const pickHeroID = isSecret ? picks.map(() => 0) : picks
      return [int64Of(seat.fighter.id), { banHeroID: [...bans], pickHeroID }] as const
    })
    return { roomState: this.state, stateEndTime: this.endTime, roleData: mapOf(roleData) }
  }

  ban(role: Role, heroId: number): boolean {
    const side = this.sideOf(role)
    if (side !== this.banning || !this.freeOf(this.rivalOf(side)).includes(heroId)) return false
    side.bans.push(heroId)
    if (side.bans.length < this.rule.banCount) this.tellAll()
    else this.goOn()
    return true
  }

  /** A pick that isn't whole is filled up. */
  pick(role: Role, heroIds: readonly number[]): boolean {
    const side = this.sideOf(role)
    const free = this.freeOf(side)
    const isSound = new Set(heroIds).size === heroIds.length && heroIds.every(id => free.includes(id))
    if (this.state !== RoomState.pick || side.picks || !isSound || heroIds.length > this.rule.pickCount)
      return false
    this.lock(side, heroIds)
    if (this.sides.every(({ picks }) => picks)) this.goOn()
    else this.tellAll()
    return true
  }

  private get banning(): Side | undefined {
    return this.sides[this.state - RoomState.firstBan]
  }

  private sideOf(role: Role): Side {
    return this.sides.find(side => side.role === role)!
  }

  private rivalOf(side: Side): Side {
    return this.sides.find(each => each !== side)!
  }

  private freeOf({ heroes }: Side): number[] {
    const gone = [...this.forbidden, ...this.sides.flatMap(({ bans }) => bans)]
    return heroes.map(({ id }) => id).filter(id => !gone.includes(id))
  }

  /** What is missing comes from the usual team first, then from the highest heroes. */
  private lock(side: Side, chosen: readonly number[]): void {
    const free = this.freeOf(side)
    const highest = side.heroes.toSorted((a, b) => b.level - a.level).map(({ id }) => id)
    const wanted = [...new Set([...chosen, ...usualOf(side), ...highest])].filter(id => free.includes(id))
    side.picks = wanted.slice(0, this.rule.pickCount)
  }

  private enter(state: number): void {
    this.state = state
    this.endTime = now() + SECONDS[state]
    const { banning } = this
    for (const side of this.sides) if (state === RoomState.pick && !side.role) this.lock(side, [])
    this.stopTimer()
    if (state !== RoomState.meeting) this.tellAll()
    if (state === RoomState.show) this.fight()
    else
      this.stopTimer = after(banning && !banning.role ? ROBOT_THINKS_MS : SECONDS[state] * 1000, () =>
        this.goOn(),
      )
  }

  /** Ends the state; what its players have left undone is done for them. */
  private goOn(): void {
    const { banning } = this
    while (banning && banning.bans.length < this.rule.banCount) {
      const free = this.freeOf(this.rivalOf(banning))
      // A ban counts for both: nobody is to lose a hero of their own team by it.
      const unused = free.filter(id => !usualOf(banning).includes(id))
      banning.bans.push(dice.anyOf(unused.length ? unused : free))
    }
    for (const side of this.sides) if (this.state === RoomState.pick && !side.picks) this.lock(side, [])
    this.enter(this.state + 1)
  }

  /** The match is told at once; the clients begin it when their show has ended. */
  private fight(): void {
    for (const { seat, role, heroes, picks = [] } of this.sides)
      seat.fighter = role
        ? fighterOf(role, seat.fighter.tally, lineUps(role).chosen, picks)
        : { ...seat.fighter, heroes: heroes.filter(({ id }) => picks.includes(id)) }
    this.begin()
  }

  private tellAll(): void {
    for (const { role } of this.sides)
      if (role) tell(role, banpk.BanPick_Client_SyncData, this.stateFor(role))
  }
}

const usualOf = ({ role }: Side): readonly number[] => (role ? lineUpOf(role, lineUps(role).chosen) : [])
