import { EnterType, Job, LogType, NO_WAIT, type Right } from '@/modules/game_union/guildKinds'
import { sociaty } from '@/modules/protocol/sociaty'
import { SociatyJobTableData, SociatyLevelTableData } from '@/staticdata/guild'
import { DAY_SECONDS } from '@/utils/localDay'
import { residentGuilds } from '../../content/guild'
import { addLast } from '../history'
import { heldOrMade, kept, keptDaily, owesNothing, shared, stillHolds } from '../kept'
import { cardOf } from '../people'
import { isOnline, type Kept, type Role, tell, worldOf } from '../roles'
import { rowOf } from '../tables'
import { dayOf, now } from '../time'
import { int64Of, numberMapOf } from '../wire'
import type { World } from '../world'

// The guilds of a zone, and what other features may do with them.

declare module '../features' {
  interface Feature {
    /** Why a member can't leave now. Whoever sits at a feast can't be removed either. */
    keepsInGuild?: (role: Role, guild: Guild) => 'feast' | 'war' | undefined
    /** A player is about to leave, or is removed: what waits for them in the guild comes by mail. */
    leavesGuild?: (role: Role, guild: Guild) => void
    /** A resident is removed. Their deeds are only reckoned, so what the guild has by them is written down for it now. */
    residentLeaves?: (role: Role, guild: Guild) => void
    /** Whether the prize of a guild war waits for the role. */
    hasWarPrize?: (role: Role) => boolean
  }
}

export interface Member {
  readonly id: string
  readonly joined: number
  job: number
  /** When they got it from others. */
  appointed?: number
  contribution: number
}

export interface Guild {
  readonly id: number
  readonly created: number
  name: string
  /** When the name was last changed; 0 for never. */
  renamed: number
  notice: string
  flag: number
  enterType: number
  enterScore: number
  level: number
  exp: number
  grade: number
  gradeSub: number
  gradeExp: number
  members: Member[]
  /** By role id: when it applied. */
  applications: Record<string, number>
  readonly kept: Kept
}

type Charter = Pick<Guild, 'name' | 'notice' | 'flag' | 'enterType' | 'enterScore'>

const FIRST_ID = 1001
const RESIDENT_JOBS = [Job.president, Job.vice, Job.envoy, Job.steward, Job.member, Job.member, Job.member]
const MOST_LOGS = 30

const blank = (id: number, created: number, charter: Charter): Guild => ({
  id,
  created,
  renamed: 0,
  level: 1,
  exp: 0,
  grade: 1,
  gradeSub: 1,
  gradeExp: 0,
  members: [],
  applications: {},
  kept: {},
  ...charter,
})

const registry = shared('guilds', world => {
  const joined = now() - 30 * DAY_SECONDS
  // Three of ten, weak and strong, stay free for the guilds that players found.
  const joiners = world.residents.filter((_, at) => (at % 10) % 3 !== 2)
  const all = residentGuilds.map((charter, at) => ({
    ...blank(FIRST_ID + at, joined, { ...charter, enterType: EnterType.free }),
    members: RESIDENT_JOBS.map((job, place): Member => {
      const { id } = joiners[at + place * residentGuilds.length]
      return { id, job, joined, contribution: 30 * job - 20 * place }
    }),
  }))
  return { all: all as Guild[], nextId: FIRST_ID + all.length }
})

const worlds = new WeakMap<Guild, World>()

export function guildsOf(where: World | Role): Guild[] {
  const world = worldOf(where)
  const { all } = registry(world)
  // Those that the data file has brought: this is asked for all the time.
  if (all.length && !worlds.has(all[0])) for (const guild of all) worlds.set(guild, world)
  return all
}

export const worldOfGuild = (guild: Guild): World => worlds.get(guild)!

export const findGuild = (where: World | Role, id: number): Guild | undefined =>
  guildsOf(where).find(guild => guild.id === id)

export const memberOf = (guild: Guild, { id }: Role): Member | undefined =>
  guild.members.find(member => member.id === id)

export const guildOf = (role: Role): Guild | undefined => guildsOf(role).find(guild => memberOf(guild, role))

export function membersOf(guild: Guild): Role[] {
  const world = worldOfGuild(guild)
  return guild.members.flatMap(({ id }) => world.find(id) ?? [])
}

export function jobOf(role: Role): number {
  const guild = guildOf(role)
  return guild ? memberOf(guild, role)!.job : Job.none
}

const hasRight = (job: number, right: Right): boolean => !!rowOf(SociatyJobTableData, job)?.[right]

export const mayInGuild = (role: Role, right: Right): boolean => hasRight(jobOf(role), right)

/** Those who have this right in the guild. */
export const membersWho = (right: Right, guild: Guild): Role[] =>
  membersOf(guild).filter(role => hasRight(memberOf(guild, role)!.job, right))

export const presidentOf = (guild: Guild): Role | undefined =>
  membersOf(guild).find(role => memberOf(guild, role)!.job === Job.president)

export const levelRowOf = ({ level }: Guild): SociatyLevelTableData => rowOf(SociatyLevelTableData, level)!

export function foundGuild(role: Role, charter: Charter): Guild {
  const guild = blank(registry(role).nextId++, now(), charter)
  registry(role).all.push(guild)
  worlds.set(guild, worldOf(role))
  return guild
}

export function disband(guild: Guild): void {
  const { all } = registry(worldOfGuild(guild))
  all.splice(all.indexOf(guild), 1)
}

/** Like `keptFor`, for a guild. Without a period it is kept as long as the guild lives. */
export function keptByGuild<T>(
  name: string,
  make: (guild: Guild) => T,
  periodOf: (world: World) => number = () => 0,
  /** Sees what was kept in a period that is over. */
  ended?: (guild: Guild, data: T, period: number) => void,
): (guild: Guild) => T {
  return guild => {
    const period = periodOf(worldOfGuild(guild))
    const held = guild.kept[name] as { period: number; data: T } | undefined
    const isHeld = held && stillHolds(held.period, period)
    const data = heldOrMade(isHeld ? held.data : undefined, () => make(guild))
    if (isHeld) return data
    guild.kept[name] = { period, data }
    if (held) ended?.(guild, held.data, held.period)
    return data
  }
}

export const keptByGuildDaily = <T>(
  name: string,
  make: (guild: Guild) => T,
  ended?: (guild: Guild, data: T, day: number) => void,
) => keptByGuild(name, make, () => dayOf(), ended)

// What is kept of a role, whichever guild it is in.

export const guildLife = kept('guild', () => ({
  /** Until when it may join no guild, and why. */
  wait: { until: 0, wasKicked: false },
  /** By guild id. */
  invitations: {} as Record<number, { from: string; time: number }>,
  signIn: { day: 0, series: 0 },
}))

export const guildDay = keptDaily(
  'guildDay',
  () => ({
    signedInAt: 0,
    hasSignInPrize: false,
    /** By type. */
    donations: {} as Record<number, number>,
    /** By way. */
    medals: {} as Record<number, number>,
  }),
  owesNothing,
)

/** A day without a sign-in ends the series. */
export function seriesOf(role: Role): number {
  const { day, series } = guildLife(role).signIn
  return dayOf() - day <= 1 ? series : 0
}

/** Looking at the day of a member who is away would begin it, as if they had come. */
export function tellMembership(role: Role): void {
  if (!isOnline(role)) return
  const guild = guildOf(role)
  const { until, wasKicked } = guildLife(role).wait
  const { signedInAt, hasSignInPrize, donations, medals } = guildDay(role)
  const wait = until > now() ? until : NO_WAIT
  const playerData = {
    ...(guild && membershipIn(guild, memberOf(guild, role)!)),
    seriesSignInNum: seriesOf(role),
    daySignInSociatyID: signedInAt,
    dayReceivePrizeNum: Number(hasSignInPrize),
    donate: numberMapOf(donations, dayNum => ({ dayNum })),
    dayMedals: numberMapOf(medals),
    activeLeaveSociaty: wasKicked ? NO_WAIT : wait,
    passiveLeaveSociaty: wasKicked ? wait : NO_WAIT,
    appliedTo: guildsOf(role).flatMap(({ id, applications }) => (applications[role.id] ? id : [])),
  }
  tell(role, sociaty.Sociaty_SynData, { playerData })
}

function membershipIn(guild: Guild, { job, contribution, joined }: Member) {
  const president = presidentOf(guild)
  return {
    ...bannerOf(guild),
    job,
    contribution,
    joinTime: joined,
    createTime: guild.created,
    president: president && cardOf(president),
  }
}

/** Who a guild is, as lists show it. */
export const bannerOf = ({ id, name, flag, level }: Guild) => ({
  sociatyID: id,
  sociatyName: name,
  sociatyFlag: flag,
  sociatyLevel: level,
})

// The log.

interface Log {
  readonly logTime: number
  readonly logType: number
  readonly role: string
  readonly nickName: string
  readonly params: string[]
}

export const logsOf = keptByGuild('logs', (): Log[] => [])

export const logRecordOf = ({ role, ...log }: Log) => ({ ...log, roleID: int64Of(role) })

/** Members read it in their chat, and look at the guild again. */
export function addLog(guild: Guild, logType: number, role: Role, ...values: unknown[]): void {
  const log = { logTime: now(), logType, role: role.id, nickName: role.name, params: values.map(String) }
  addLast(logsOf(guild), log, MOST_LOGS)
  for (const member of membersOf(guild))
    tell(member, sociaty.Sociaty_SociatyAddLog, { log: logRecordOf(log) })
}

export const expToday = keptByGuildDaily('exp', () => ({ gained: 0 }))

/** Gives how much of it counts: each day has a limit, and the top level leads no further. */
export function addGuildExp(guild: Guild, role: Role, exp: number): number {
  const { maxExp, maxDayExp } = levelRowOf(guild)
  const gained = maxExp ? Math.max(0, Math.min(exp, maxDayExp - expToday(guild).gained)) : 0
  expToday(guild).gained += gained
  guild.exp += gained
  if (maxExp && guild.exp >= maxExp) {
    guild.exp -= maxExp
    guild.level++
    for (const member of membersOf(guild)) tellMembership(member)
    addLog(guild, LogType.level, role, guild.level)
  }
  return gained
}
