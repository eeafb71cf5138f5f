import {
  additionOf,
  FeastRefusal,
  feastHours,
  getFeastValue,
  TableState,
} from '@/modules/game_union/union_feast/feastRules'
import { Refusal } from '@/modules/protocol/Refusal'
import { sociaty } from '@/modules/protocol/sociaty'
import {
  SociatyDinnerCommonTableData,
  SociatyDinnerPrizeTableData,
  SociatyDinnerTableData,
  SociatyDinnerTimeTableData,
} from '@/staticdata/guild'
import { answering } from '../answering'
import { take } from '../bag'
import { figureIn, outfitOf } from '../closet'
import { dice } from '../dice'
import type { Feature } from '../features'
import {
  type Guild,
  guildOf,
  keptByGuild,
  keptByGuildDaily,
  mayInGuild,
  membersOf,
  worldOfGuild,
} from '../guilds/guilds'
import { fightValueOf } from '../heroes'
import { kept } from '../kept'
import { lineUpOf, lineUps } from '../lineUps'
import { sendMail } from '../mailbox'
import { cardOf } from '../people'
import { isResident, type Role, tell } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { after, dayOf, now } from '../time'
import { int64Of } from '../wire'

// A table's state follows from the clock. Whoever looks at the feast first sees to what time has done.

/** Another resident sits down so often while a table assembles. */
const GUEST_SECONDS = 6

interface Table {
  readonly uid: number
  readonly kind: number
  readonly opened: number
  readonly host: string
  /** The state that its guests were last told. */
  state: number
  guests: { readonly id: string; readonly power: number; hasLeft?: boolean }[]
}

const rules = () => rowsOf(SociatyDinnerCommonTableData)[0]
const kindOf = ({ kind }: Table) => rowOf(SociatyDinnerTableData, kind)!

const hall = keptByGuild('feast', () => ({
  timeId: rowsOf(SociatyDinnerTimeTableData).find(({ isDefault }) => isDefault)!.id,
  lastUid: 0,
  tables: [] as Table[],
}))
const hallToday = keptByGuildDaily('feastDay', () => ({ setBy: '', hasDiners: false }))

const diner = kept('feast', () => ({ day: dayOf(), joinCount: 0, dinnerValue: 0 }))

/** A new day begins with the reward for the last one's value. */
function dinerToday(role: Role) {
  const own = diner(role)
  if (own.day === dayOf()) return own
  const tier = rowsOf(SociatyDinnerPrizeTableData).findLast(({ id }) => id <= own.dinnerValue)
  if (tier)
    sendMail(role, { mailID: rules().dinnerValueMailId, values: [own.dinnerValue], annex: tier.prize })
  return Object.assign(own, { day: dayOf(), joinCount: 0, dinnerValue: 0 })
}

/** With a margin, for so many seconds more. */
function isOpen(guild: Guild, margin = 0): boolean {
  const hours = feastHours(rules(), rowOf(SociatyDinnerTimeTableData, hall(guild).timeId)!, now())
  return !!hours && now() >= hours.begin && now() + margin < hours.end
}

/** When each state begins. */
function timesOf({ opened }: Table): number[] {
  const { gatherTime, dinnerTime } = rules()
  return [opened, opened + gatherTime, opened + gatherTime + dinnerTime]
}

const runningTables = (guild: Guild): Table[] =>
  hall(guild).tables.filter(({ state }) => state !== TableState.over)

const tableOf = (guild: Guild, role: Role): Table | undefined =>
  hall(guild).tables.find(({ guests }) => guests.some(({ id, hasLeft }) => id === role.id && !hasLeft))

/** Their seat is paid for, or dinner is served. Others may still go elsewhere. */
const mustStay = ({ state, host }: Table, { id }: Role): boolean =>
  state === TableState.dining || (state === TableState.assembling && host === id)

function leave(table: Table, { id }: Role): void {
  if (table.state === TableState.over) table.guests.find(guest => guest.id === id)!.hasLeft = true
  else table.guests = table.guests.filter(guest => guest.id !== id)
}

function seat(guild: Guild, table: Table, role: Role): void {
  const before = tableOf(guild, role)
  const { chosen } = lineUps(role)
  if (before) leave(before, role)
  table.guests.push({ id: role.id, power: fightValueOf(role, lineUpOf(role, chosen), chosen) })
  if (!isResident(role)) hallToday(guild).hasDiners = true
}

function openTable(guild: Guild, host: Role, kind: number): Table {
  const table = {
    uid: ++hall(guild).lastUid,
    kind,
    opened: now(),
    host: host.id,
    state: TableState.assembling,
    guests: [],
  }
  hall(guild).tables.push(table)
  seat(guild, table, host)
  for (let seconds = GUEST_SECONDS; seconds < rules().gatherTime; seconds += GUEST_SECONDS)
    after(seconds * 1000, () => advance(guild))
  return table
}

const isSeated = (guild: Guild, role: Role): boolean =>
  (tableOf(guild, role)?.state ?? TableState.over) !== TableState.over

const idleResident = (guild: Guild): Role | undefined =>
  dice.anyOf(membersOf(guild).filter(role => isResident(role) && !isSeated(guild, role)))

function advance(guild: Guild): void {
  for (const table of runningTables(guild)) {
    const { state, opened } = table
    const seated = table.guests.length
    // The last seat is kept for a player.
    const wanted = Math.min(kindOf(table).seats - 1, 1 + Math.floor((now() - opened) / GUEST_SECONDS))
    // Several at once, if the server was gone meanwhile.
    while (state === TableState.assembling && table.guests.length < wanted) {
      const guest = idleResident(guild)
      if (!guest) break
      seat(guild, table, guest)
    }
    table.state = timesOf(table).findLastIndex(time => time <= now())
    if (table.state === TableState.over) pay(guild, table)
    if (table.state !== state || table.guests.length > seated) tellGuests(guild, table)
  }
  const isInUse = (table: Table): boolean =>
    table.state !== TableState.over || (dayOf(table.opened) === dayOf() && playersAt(guild, table).length > 0)
  hall(guild).tables = hall(guild).tables.filter(isInUse)
}

const playersAt = (guild: Guild, table: Table): Role[] =>
  membersOf(guild).filter(role => !isResident(role) && tableOf(guild, role) === table)

function pay(guild: Guild, table: Table): void {
  const { addition, drops } = kindOf(table)
  const added = additionOf(
    addition,
    table.guests.map(({ power }) => power),
  )
  for (const role of playersAt(guild, table)) {
    const value = getFeastValue(table.guests.find(({ id }) => id === role.id)!.power, added)
    // Their day is the one on which they sat down, however late this is noticed.
    diner(role).joinCount++
    diner(role).dinnerValue += value
    sendMail(role, { mailID: rules().dinnerMailId, values: [value], annex: drops })
  }
}

function tableRecordOf(guild: Guild, table: Table) {
  const { uid, kind, state, guests, host } = table
  const members = guests.flatMap(({ id, power }) => {
    const role = worldOfGuild(guild).find(id)
    if (!role) return []
    return {
      ...cardOf(role),
      isHost: id === host,
      power: int64Of(power),
      fashionShow: figureIn(outfitOf(role)),
      prize: kindOf(table).drops,
    }
  })
  return {
    baseInfo: { tableState: state, tableUID: uid, tableId: kind, stateBeginTime: timesOf(table)[state] },
    members,
  }
}

function feastFor(role: Role, guild: Guild) {
  const table = tableOf(guild, role)
  const { setBy, hasDiners } = hallToday(guild)
  const data = {
    ...dinerToday(role),
    hasDiners,
    isOpen: isOpen(guild),
    configId: rules().id,
    timeId: hall(guild).timeId,
  }
  return {
    errCode: 0,
    data: { ...data, memder: setBy, tableInfo: table && tableRecordOf(guild, table) },
  }
}

const tellFeast = (role: Role, guild: Guild): void =>
  tell(role, sociaty.Sociaty_Dinner_SyncData, feastFor(role, guild))

function tellGuests(guild: Guild, table: Table): void {
  for (const role of playersAt(guild, table)) tellFeast(role, guild)
}

/** `act` gives the reply, or an error code. */
function atFeast<Reply extends object>(role: Role, act: (guild: Guild) => Reply | number) {
  const guild = guildOf(role)
  if (guild) advance(guild)
  const outcome = guild ? act(guild) : Refusal.notAllowed
  return typeof outcome === 'number' ? { errCode: outcome } : outcome
}

function whyNotSit(guild: Guild, role: Role): number {
  if (isSeated(guild, role)) return Refusal.notAllowed
  return dinerToday(role).joinCount >= rules().rewardTimes ? Refusal.limit : 0
}

const mayOpenTable = (guild: Guild): boolean => isOpen(guild, rules().createEndTime)
/** Only tables at which one can still sit down count. */
const hasRoom = (guild: Guild): boolean =>
  runningTables(guild).filter(({ state }) => state === TableState.assembling).length < rules().maxTableCount
const takesGuests = (table: Table): boolean =>
  table.state === TableState.assembling && table.guests.length < kindOf(table).seats

const messages = answering(sociaty, {
  __cs__p_sociaty_dinner_syncdata: (_, { role }) => atFeast(role, guild => feastFor(role, guild)),

  __cs__p_sociaty_dinner_setbegintime: ({ timeId }, { role }) =>
    atFeast(role, guild => {
      if (!mayInGuild(role, 'setDinnerTime')) return Refusal.notAllowed
      if (!rowOf(SociatyDinnerTimeTableData, timeId)) return Refusal.invalid
      if (hallToday(guild).setBy) return Refusal.limit
      if (hallToday(guild).hasDiners) return Refusal.closed
      hall(guild).timeId = timeId
      hallToday(guild).setBy = role.name
      for (const member of membersOf(guild)) tellFeast(member, guild)
      return { timeId }
    }),

  __cs__p_sociaty_dinner_table_list: (_, { role }) =>
    atFeast(role, guild => {
      const isWanted = mayOpenTable(guild) && hasRoom(guild) && !runningTables(guild).some(takesGuests)
      const host = isWanted && idleResident(guild)
      if (host) openTable(guild, host, dice.anyOf(rowsOf(SociatyDinnerTableData)).id)
      return { tables: runningTables(guild).map(table => tableRecordOf(guild, table)) }
    }),

  __cs__p_sociaty_dinner_table_create: ({ tableId }, { role }) =>
    atFeast(role, guild => {
      const kind = rowOf(SociatyDinnerTableData, tableId)
      if (!kind || !mayOpenTable(guild)) return FeastRefusal.cannotOpen
      if (!hasRoom(guild)) return FeastRefusal.allTaken
      if (whyNotSit(guild, role)) return whyNotSit(guild, role)
      if (!take(role, kind.cost)) return Refusal.lacking
      return { table: tableRecordOf(guild, openTable(guild, role, tableId)) }
    }),

  __cs__p_sociaty_dinner_table_join: ({ tableId }, { role }) =>
    atFeast(role, guild => {
      const table = runningTables(guild).find(({ uid }) => uid === tableId)
      if (table?.state !== TableState.assembling) return Refusal.closed
      if (!takesGuests(table)) return FeastRefusal.full
      if (whyNotSit(guild, role)) return whyNotSit(guild, role)
      seat(guild, table, role)
      tellGuests(guild, table)
      return { table: tableRecordOf(guild, table) }
    }),

  __cs__p_sociaty_dinner_table_leave: ({ tableId }, { role }) =>
    atFeast(role, guild => {
      const table = tableOf(guild, role)
      if (table?.uid !== tableId) return Refusal.invalid
      if (mustStay(table, role)) return FeastRefusal.mustStay
      leave(table, role)
      tellGuests(guild, table)
      return { tableId }
    }),
})

export const feature: Feature = {
  messages,
  sharedReplies: [{ message: sociaty.Sociaty_Dinner_Table_List }],
  heartbeat: role => void atFeast(role, () => 0),
  newDay(role) {
    atFeast(role, () => 0)
    dinerToday(role)
  },
  keepsInGuild(role, guild) {
    advance(guild)
    return isSeated(guild, role) ? 'feast' : undefined
  },
}
