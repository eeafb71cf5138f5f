import { SortType } from '@/modules/activity_player_completition/competitionRules'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { groupmatch } from '@/modules/protocol/groupmatch'
import { Refusal } from '@/modules/protocol/Refusal'
import { RoleLevelTableData } from '@/staticdata/home'
import { GroupMatchRankTableData, GroupMatchTableData, GroupMatchTaskTableData } from '@/staticdata/matches'
import type { ForEach } from '@/utils/ForEach'
import { placeAmong } from '@/utils/placeAmong'
import names from '../../content/entries/first/radom_name.xml'
import type { WordKey } from '../../content/words'
import { answering } from '../answering'
import { attribute } from '../attributes'
import { did } from '../deeds'
import { Dice } from '../dice'
import type { Feature } from '../features'
import { ownableHeroes } from '../fighters'
import { heroesOf } from '../heroes'
import { kept, shared } from '../kept'
import { sendMail } from '../mailbox'
import { cardOf, findAll } from '../people'
import { mailAll } from '../prizes'
import { profileOf } from '../profiles'
import { isOnline, isResident, type Role, tell, worldOf } from '../roles'
import { rowOf, rowsOf } from '../tables'
import { taskOf, taskPrizes, tellTasks } from '../tasks'
import { dayOf, logged, now, startOf } from '../time'
import { mapOf } from '../wire'
import type { World } from '../world'

// Players who begin a competition on the same day, and about as far as each other, share a room, which residents fill up.
// Each role plays each once.

/** Newcomers have enough to do. */
const FROM_LEVEL = 5

interface Room {
  readonly roomGroup: number
  readonly roomID: number
  readonly beginTime: number
  readonly enterEndTime: number
  readonly endTime: number
  /** The measure of the player for whom it was opened. Residents begin near it. */
  readonly base: number
  readonly members: string[]
}

/**
 * By sort type: the width of the range around the base in which residents begin, and what the keenest one gains until the
 * end.
 */
const PACE: ForEach<typeof SortType, { spread: number; gain: number }> = {
  [SortType.EXP]: { spread: 60, gain: 400 },
  [SortType.HERO]: { spread: 4, gain: 4 },
  [SortType.HERO_MATERIALS]: { spread: 0, gain: 450 },
}

const hall = shared('competitions', () => ({ rooms: [] as Room[], lastID: 0 }))
const played = kept('competitions', (): number[] => [])

const roomOf = (role: Role): Room | undefined =>
  hall(role).rooms.find(({ members }) => members.includes(role.id))
const rowFor = (room: Room) => rowOf(GroupMatchTableData, room.roomGroup)!

const taskIdsOf = ({ taskGroup: [{ taskGroup }] }: GroupMatchTableData): number[] =>
  rowsOf(GroupMatchTaskTableData).flatMap(({ groupID, taskID }) => (groupID === taskGroup ? taskID : []))

const totalExpOf = (role: Role): number =>
  rowsOf(RoleLevelTableData)
    .slice(0, attribute(role, Attr.ROLE_ATTR_LEVEL) - 1)
    .reduce((sum, { maxExp }) => sum + maxExp, attribute(role, Attr.ROLE_ATTR_EXP))

function measureOf(role: Role, { sortType, monitorTaskID }: GroupMatchTableData): number {
  if (sortType === SortType.EXP) return totalExpOf(role)
  return sortType === SortType.HERO ? heroesOf(role).length : (taskOf(role, monitorTaskID)?.taskCount ?? 0)
}

/** The best first, and of equal ones the players. */
function standingsOf(world: World, room: Room) {
  const row = rowFor(room)
  const { spread, gain } = PACE[row.sortType]
  const dice = new Dice(`${world.zone} room ${room.roomID}`)
  const passed = Math.min(1, (now() - room.beginTime) / (room.endTime - room.beginTime))
  const most = row.sortType === SortType.HERO ? ownableHeroes().length : Infinity
  const invent = (): number => {
    const start = room.base + spread * (0.5 - dice.next())
    return Math.max(0, Math.min(Math.round(start + gain * passed * dice.next() ** 2), most))
  }
  const rivals = dice.someOf(world.residents, row.robotNum)
  return [...findAll(rivals[0], room.members), ...rivals]
    .map(role => ({ role, measure: isResident(role) ? invent() : measureOf(role, row) }))
    .sort((a, b) => b.measure - a.measure)
}

/**
 * Residents fill a room up as strangers without a profile: on their own one, they are much further than the room, which
 * begins beside its player. No two in a room have the same name.
 */
function strangerOf(resident: Role, { roomID }: Room) {
  const { sex, headID, headFrameID } = cardOf(resident)
  const at = roomID + worldOf(resident).residents.indexOf(resident)
  const { first, second } = at % 2 ? names.en : names.ch
  const last = second[sex]
  return { sex, headID, headFrameID, nickName: first[at % first.length] + last[at % last.length] }
}

const teamOf = (role: Role) =>
  mapOf(
    (profileOf(role).heros?.values ?? []).map(({ heroID, heroLevel, heroSkinGroupID }, at) => [
      at,
      { heroID, heroLevel, heroSkinGroupID },
    ]),
  )

/**
 * The place is -1 for whoever is not on the list, and `percent` is the share of the others that lie behind. Tasks count
 * the best that has been seen of it.
 */
function placeIn(role: Role, room: Room) {
  const all = standingsOf(worldOf(role), room)
  const listed = all.filter(({ measure }) => measure > 0).slice(0, rowFor(room).rankNum)
  const own = all.find(each => each.role === role)!
  const percent = Math.floor(
    (100 * all.filter(({ measure }) => measure < own.measure).length) / (all.length - 1),
  )
  // Where chance puts a player at the start is no deed.
  if (own.measure > room.base) did(role, 'reachedAhead', { count: percent })
  const place = listed.includes(own)
    ? placeAmong(
        listed.map(({ measure }) => measure),
        own.measure,
      )
    : -1
  return { listed, place, percent }
}

function tellMatch(role: Role): void {
  const room = roomOf(role)
  if (!room) return
  const { place: number, percent } = placeIn(role, room)
  const row = rowFor(room)
  const taskData = mapOf([
    [row.taskGroup[0].taskGroup, { tasks: taskIdsOf(row).map(taskID => ({ taskID })) }],
  ])
  tell(role, groupmatch.GroupMatch_GetGroupMatchData, {
    groupMatch: mapOf([[room.roomGroup, { ...room, number, percent, taskData }]]),
  })
}

/** Gives whether the role has begun one. */
function enterNext(role: Role): boolean {
  if (attribute(role, Attr.ROLE_ATTR_LEVEL) < FROM_LEVEL) return false
  const row = rowsOf(GroupMatchTableData).find(
    ({ id, condPreGroupMatchID, condMaxScore }) =>
      !played(role).includes(id) &&
      condPreGroupMatchID.every(before => played(role).includes(before)) &&
      attribute(role, Attr.ROLE_ATTR_MAX_SCORE) >= condMaxScore,
  )
  if (!row || isResident(role) || roomOf(role)) return false
  const own = measureOf(role, row)
  const room = hall(role).rooms.find(
    ({ roomGroup, enterEndTime, members, base }) =>
      roomGroup === row.id &&
      now() < enterEndTime &&
      members.length + row.robotNum < row.roomMaxNum &&
      Math.abs(own - base) <= PACE[row.sortType].spread,
  )
  ;(room ?? openRoom(role, row)).members.push(role.id)
  played(role).push(row.id)
  tellTasks(role)
  return true
}

function openRoom(role: Role, row: GroupMatchTableData): Room {
  const times = {
    beginTime: now(),
    enterEndTime: startOf(dayOf() + row.enterDay),
    endTime: startOf(dayOf() + row.lastDay),
  }
  const room = {
    roomGroup: row.id,
    roomID: ++hall(role).lastID,
    ...times,
    base: measureOf(role, row),
    members: [],
  }
  hall(role).rooms.push(room)
  return room
}

/** By what a competition measures. */
const NAMES: ForEach<typeof SortType, WordKey> = {
  [SortType.EXP]: 'entrance_expContest',
  [SortType.HERO]: 'entrance_heroContest',
  [SortType.HERO_MATERIALS]: 'entrance_materialContest',
}

/** Mails each member the prize of their place, and what they have not claimed. */
function endRoom(world: World, room: Room): void {
  const members = findAll(world.residents[0], room.members)
  for (const role of members) {
    const { place } = placeIn(role, room)
    const prize = rowsOf(GroupMatchRankTableData).find(
      ({ groupID, rank }) => groupID === room.roomGroup && rank === place,
    )
    if (prize) sendMail(role, { mailID: prize.mailID, values: [place], annex: prize.prize })
    mailAll(role, NAMES[rowFor(room).sortType], () => [taskPrizes(role, taskIdsOf(rowFor(room)))])
  }
  hall(world).rooms.splice(hall(world).rooms.indexOf(room), 1)
  for (const role of members) {
    tell(role, groupmatch.GroupMatch_GroupMatchEnd, { roomGroup: room.roomGroup })
    tellTasks(role)
    if (isOnline(role) && enterNext(role)) tellMatch(role)
  }
}

/** Without a prize. */
function leaveRoom(role: Role): Room | undefined {
  const room = roomOf(role)
  room?.members.splice(room.members.indexOf(role.id), 1)
  if (room && !room.members.length) hall(role).rooms.splice(hall(role).rooms.indexOf(room), 1)
  return room
}

/** For scenarios and the tour: the role leaves its room unpaid, and has played them all. */
export function skipCompetitions(role: Role): void {
  const room = leaveRoom(role)
  played(role).push(...rowsOf(GroupMatchTableData).map(({ id }) => id))
  if (!room) return
  tell(role, groupmatch.GroupMatch_GroupMatchEnd, { roomGroup: room.roomGroup })
  tellTasks(role)
}

const messages = answering(groupmatch, {
  __cs__p_groupmatch_getroominfo({ groupID, page: wanted }, { role }) {
    const room = roomOf(role)
    if (room?.roomGroup !== groupID) return { errrocode: Refusal.closed }
    const { rankPageNum, sortType } = rowFor(room)
    const { listed, place: ownRank, percent: overstepPre } = placeIn(role, room)
    const maxPage = Math.ceil(listed.length / rankPageNum)
    const page = Math.max(1, Math.min(wanted, maxPage))
    const roleVec = listed
      .slice((page - 1) * rankPageNum, page * rankPageNum)
      .map(({ role: each, measure }) => ({
        ...(isResident(each) ? strangerOf(each, room) : cardOf(each)),
        heros: teamOf(each),
        totalExp: sortType === SortType.EXP ? measure : totalExpOf(each),
        heroNum: sortType === SortType.HERO ? measure : 0,
        heroMaterials: sortType === SortType.HERO_MATERIALS ? measure : 0,
      }))
    return { ...room, page, maxPage, ownRank, overstepPre, roleVec }
  },
})

export const feature: Feature = {
  messages,
  welcome(role) {
    enterNext(role)
    tellMatch(role)
  },
  deleted: leaveRoom,
  newDay(role) {
    if (enterNext(role)) tellMatch(role)
  },
  worldDay(world) {
    for (const room of hall(world).rooms.filter(({ endTime }) => now() >= endTime))
      logged(`Competition ${room.roomID}`, () => endRoom(world, room))
  },
  deed(role, { name }) {
    if ((name === 'reachedLevel' || name === 'reachedScore') && enterNext(role)) tellMatch(role)
  },
  taskRound(role, { id }) {
    const listed = rowsOf(GroupMatchTaskTableData).find(({ taskID }) => taskID === id)
    if (!listed) return undefined
    const room = roomOf(role)
    return room && rowFor(room).taskGroup[0].taskGroup === listed.groupID ? room.roomID : 0
  },
}
