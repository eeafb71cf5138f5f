import { changeByGradeRank, GradeChange, TopGrade } from '@/modules/game_union/union_battle/warKinds'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import {
  SociatyGradeTableData,
  SociatyWarBossLevelTableData,
  SociatyWarGradePrizeTableData,
  SociatyWarTaskTableData,
} from '@/staticdata/guild'
import { sumOf } from '@/utils/sumOf'
import { ROOM_SIZE } from '../../content/guildWar'
import { attribute } from '../attributes'
import { Dice } from '../dice'
import { summed } from '../drops'
import { absence } from '../events/calendar'
import { addFirst } from '../history'
import { kept, keptFor, owesNothing, shared, stillHolds } from '../kept'
import { mailOwed } from '../owed'
import { mailAll } from '../prizes'
import { strengthOf } from '../residents'
import { isResident, type Role } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { dayOf, now } from '../time'
import { mapOf } from '../wire'
import type { World } from '../world'
import { setGrade } from './guildMedals'
import {
  bannerOf,
  type Guild,
  guildOf,
  guildsOf,
  memberOf,
  membersOf,
  presidentOf,
  worldOfGuild,
} from './guilds'
import { warNumber, warPlan } from './guildWarCalendar'

// The war of a zone's guilds. Whoever looks at it brings it up to date.

export interface Boss {
  readonly bossID: number
  bossLevel: number
  hp: number
}

export interface Warrior {
  damage: number
  battles: number
  isForbid: boolean
}

interface Strike {
  /** Partners have the same, and share a line of the log. */
  readonly battle: string
  readonly bossID: number
  readonly bossLevel: number
  readonly damage: number
  readonly logTime: number
}

type BossLog = Strike & { damage: number; isWin: boolean; readonly roles: string[] }

/** One guild's part in the war. */
interface Front {
  /**
   * The guild's grade when the war began. What members earn meanwhile, or a season's end, changes nobody's rivals and
   * prizes.
   */
  readonly grade?: number
  readonly bosses: Boss[]
  /** By role id. */
  readonly warriors: Record<string, Warrior>
  /** The latest first. */
  readonly logs: BossLog[]
  kills: number
  residentTurns: number
}

/** What its part in the war has earned for each who has fought in it. */
interface Earned {
  readonly warriors: Readonly<Record<string, Warrior>>
  readonly prizes: readonly Drop[]
}

const DAMAGE_PER_POINT = 1000
const MOST_LOGS = 30
/** So often one of a guild's residents fights. */
const TURN_SECONDS = 6 * 3600
const RESIDENT_DAMAGE = [15_000, 45_000] as const
/** So much of it the weakest resident deals, and the strongest. */
const DAMAGE_SHARES = [0.4, 1.6] as const
const KING_TITLE = 1

const fresh = () => ({
  number: warNumber(),
  isOver: false,
  fronts: {} as Record<number, Front>,
  /** The ids of the guilds that are rivals. Made when the war is first looked at. */
  rooms: undefined as number[][] | undefined,
  /** Of guilds that were dissolved since it began. */
  dissolved: [] as Earned[],
})

/** `king`: the guild that led the top grade in the last war. */
const wars = shared('guildWar', () => ({ ...fresh(), king: 0 }))

export function warOf(world: World) {
  const war = wars(world)
  if (!war.isOver && now() >= warPlan(war.number).end) {
    war.isOver = true
    endWar(world)
  }
  return stillHolds(war.number, warNumber()) ? war : Object.assign(war, fresh())
}

export const bossRowOf = (id: number, level: number) =>
  rowsOf(SociatyWarBossLevelTableData).find(({ bossID, bossLevel }) => bossID === id && bossLevel === level)

/** As it stands in the war that is kept, which may be over. */
function keptFront(guild: Guild): Front {
  const { number, fronts } = wars(worldOfGuild(guild))
  const bosses = () =>
    warPlan(number).row.boss.map(id => ({ bossID: id, bossLevel: 1, hp: bossRowOf(id, 1)!.maxHP }))
  fronts[guild.id] ??= {
    grade: guild.grade,
    bosses: bosses(),
    warriors: {},
    logs: [],
    kills: 0,
    residentTurns: 0,
  }
  letResidentsFight(guild, fronts[guild.id], number)
  return fronts[guild.id]
}

export function frontOf(guild: Guild): Front {
  warOf(worldOfGuild(guild))
  return keptFront(guild)
}

function damageShare(resident: Role): number {
  const [least, most] = DAMAGE_SHARES
  return least + (most - least) * strengthOf(resident)
}

function letResidentsFight(guild: Guild, front: Front, number: number): void {
  const { fight, count } = warPlan(number)
  const turns = Math.ceil((Math.min(now() + 1, count) - fight) / TURN_SECONDS)
  if (front.residentTurns >= turns) return
  const members = membersOf(guild).filter(isResident)
  // Whoever joins later takes part only from then on.
  if (!members.length) front.residentTurns = turns
  for (; front.residentTurns < turns; front.residentTurns++) {
    const logTime = fight + front.residentTurns * TURN_SECONDS
    const battle = `${guild.id} at ${logTime}`
    const dice = new Dice(battle)
    const residents = members.filter(role => memberOf(guild, role)!.joined <= logTime)
    const role = residents[front.residentTurns % residents.length]
    const boss = dice.anyOf(front.bosses.filter(({ hp }) => hp))
    if (!role || !boss) continue
    const full = dice.between(...RESIDENT_DAMAGE) * (1 + guild.level)
    const damage = Math.min(boss.hp, Math.round(full * damageShare(role)))
    strike(front, role.id, { battle, bossID: boss.bossID, bossLevel: boss.bossLevel, damage, logTime })
  }
}

/** What a role has used up in the war that is kept, in whichever guild. Its prizes are mailed by the war's end. */
export const warEffort = keptFor(
  'guildWarEffort',
  role => wars(role).number,
  () => ({ usedSquads: [] as number[], resets: 0, claimedTasks: [] as number[] }),
  owesNothing,
)

/** For the bosses that the role's guild has felled. */
export function killPrizes(role: Role) {
  const guild = guildOf(role)
  const prizes = rowsOf(SociatyWarTaskTableData)
    .filter(({ condBossDeathNum }) => guild && keptFront(guild).kills >= condBossDeathNum)
    .map(({ id, prize }) => ({ key: id, prize }))
  return { prizes, taken: warEffort(role).claimedTasks }
}

export function warriorOf({ warriors }: Front, roleId: string): Warrior {
  warriors[roleId] ??= { damage: 0, battles: 0, isForbid: false }
  return warriors[roleId]
}

/** A boss that others have felled meanwhile takes no more harm; the damage is scored all the same. */
export function strike(front: Front, roleId: string, blow: Strike, isDeadly = false): BossLog {
  const { logs, bosses } = front
  const warrior = warriorOf(front, roleId)
  const boss = bosses.find(
    ({ bossID, bossLevel, hp }) => hp && bossID === blow.bossID && bossLevel === blow.bossLevel,
  )
  const known = logs.find(({ battle }) => battle === blow.battle)
  const log = known ?? { ...blow, damage: 0, isWin: false, roles: [] }
  if (!known) addFirst(logs, log, MOST_LOGS)
  log.roles.push(roleId)
  log.damage += blow.damage
  warrior.damage += blow.damage
  warrior.battles++
  if (!boss) return log
  boss.hp = isDeadly ? 0 : Math.max(0, boss.hp - blow.damage)
  if (boss.hp) return log
  // The last level comes back as it was, so that there is always one to fight.
  const next = bossRowOf(boss.bossID, boss.bossLevel + 1) ?? bossRowOf(boss.bossID, boss.bossLevel)!
  Object.assign(boss, { bossLevel: next.bossLevel, hp: next.maxHP })
  log.isWin = true
  front.kills++
  return log
}

// Scores and places.

export const warGradeOf = (guild: Guild): number => keptFront(guild).grade ?? guild.grade

export const pointsOf = (damage: number): number => Math.ceil(damage / DAMAGE_PER_POINT)

/** Without what those have dealt who are barred. */
const scoreOf = (guild: Guild): number =>
  sumOf(Object.values(keptFront(guild).warriors), ({ damage, isForbid }) => (isForbid ? 0 : pointsOf(damage)))

function byScore(guilds: readonly Guild[]): Guild[] {
  const scores = new Map(guilds.map(guild => [guild, scoreOf(guild)]))
  return guilds.toSorted((a, b) => scores.get(b)! - scores.get(a)!)
}

/** A zone has too few guilds for a room of each grade, so the nearest grades share one. */
function makeRooms(world: World): number[][] {
  const all = guildsOf(world).toSorted((a, b) => warGradeOf(b) - warGradeOf(a))
  const count = Math.ceil(all.length / ROOM_SIZE)
  const size = Math.ceil(all.length / count)
  return Array.from({ length: count }, (_, at) => all.slice(at * size, (at + 1) * size).map(({ id }) => id))
}

/** A guild that is founded or dissolved in the course of a war moves no other to new rivals. */
function roomsOf(world: World): number[][] {
  const war = wars(world)
  war.rooms ??= makeRooms(world)
  const { rooms } = war
  for (const { id } of guildsOf(world)) {
    if (rooms.some(room => room.includes(id))) continue
    const open = rooms.findLast(({ length }) => length < ROOM_SIZE)
    if (open) open.push(id)
    else rooms.push([id])
  }
  return rooms
}

/** The best first. */
export function roomOf(guild: Guild): Guild[] {
  const world = worldOfGuild(guild)
  const room = roomsOf(world).find(ids => ids.includes(guild.id))!
  return byScore(guildsOf(world).filter(({ id }) => room.includes(id)))
}

export const guildsOfGrade = (world: World, grade: number): Guild[] =>
  byScore(guildsOf(world).filter(guild => warGradeOf(guild) === grade))

export function entryOf(guild: Guild) {
  const president = presidentOf(guild)
  const isKing = wars(worldOfGuild(guild)).king === guild.id
  return {
    ...bannerOf(guild),
    presidentName: president?.name ?? '',
    presidentSex: president ? attribute(president, Attr.ROLE_ATTR_SEX) : 0,
    warScore: scoreOf(guild),
    socaityTitleData: mapOf(isKing ? [[KING_TITLE, 1]] : []),
  }
}

// The end.

function outcomeOf(guild: Guild) {
  const grade = warGradeOf(guild)
  const peers = guildsOfGrade(worldOfGuild(guild), grade)
  const roomRank = roomOf(guild).indexOf(guild) + 1
  const gradeRank = peers.indexOf(guild) + 1
  const row = rowsOf(SociatyWarGradePrizeTableData).find(
    each => each.grade === grade && each.roomRank === roomRank,
  )!
  const isRanked = scoreOf(guild) >= rowOf(SociatyGradeTableData, grade)!.warMinScore
  const change = changeByGradeRank(grade, gradeRank, peers.length) || row.upType
  const gradeChangeType = change === GradeChange.up && !isRanked ? GradeChange.none : change
  return { warGrade: grade, roomRank, gradeRank, gradeChangeType, prizes: row.prize as readonly Drop[] }
}

function resultOf(guild: Guild) {
  const sociatys = roomOf(guild).map(each => {
    const { socaityTitleData: _, ...entry } = entryOf(each)
    const { roomRank, gradeChangeType } = outcomeOf(each)
    return { ...entry, roomRank, gradeChangeType }
  })
  return { ...outcomeOf(guild), sociatys, warriors: structuredClone(keptFront(guild).warriors) }
}

/** It waits until it is claimed; that of a further war is added to it. */
export const warPrize = kept('guildWarPrize', () => ({
  result: undefined as ReturnType<typeof resultOf> | undefined,
}))

/** To whoever has played in this war. */
export function mailKillPrizes(role: Role): void {
  const firstDay = dayOf(warPlan(wars(role).number).begin)
  if (absence(role).lastPlayed >= firstDay) mailAll(role, 'union_war', () => [killPrizes(role)])
}

/** The last member goes. Who was removed before that is paid all the same, for the place that the guild has now. */
export function keepEarned(guild: Guild): void {
  const { isOver, fronts, dissolved } = warOf(worldOfGuild(guild))
  const { warriors } = keptFront(guild)
  if (!isOver && Object.keys(warriors).length) dissolved.push({ warriors, prizes: outcomeOf(guild).prizes })
  delete fronts[guild.id]
}

/** By role id, what the guild has earned for which each has dealt most, though they may have been removed since then. */
function earnedByRole(all: readonly Earned[]): Map<string, Earned> {
  const best = new Map<string, Earned>()
  for (const earned of all)
    for (const [id, { damage, isForbid }] of Object.entries(earned.warriors))
      if (!isForbid && damage > (best.get(id)?.warriors[id].damage ?? -1)) best.set(id, earned)
  return best
}

function endWar(world: World): void {
  for (const role of world.players) mailKillPrizes(role)
  const results = guildsOf(world).map(guild => ({ guild, result: resultOf(guild) }))
  wars(world).king = guildsOfGrade(world, TopGrade.king)[0]?.id ?? 0
  const earned = earnedByRole([...results.map(({ result }) => result), ...wars(world).dissolved])
  for (const { guild, result } of results) {
    for (const role of membersOf(guild)) {
      if (isResident(role) || earned.get(role.id) !== result) continue
      earned.delete(role.id)
      const prizes = summed([...result.prizes, ...(warPrize(role).result?.prizes ?? [])])
      warPrize(role).result = { ...result, prizes }
    }
    if (result.gradeChangeType)
      setGrade(guild, guild.grade + (result.gradeChangeType === GradeChange.up ? 1 : -1))
  }
  // Whoever is no longer in that guild can't claim it there.
  for (const [id, { prizes }] of earned) {
    const role = world.find(id)
    if (role) mailOwed(role, 'union_war', prizes)
  }
}
