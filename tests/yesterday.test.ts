import { expect, test, vi } from 'vitest'
import { TestTime } from '@/engine/node/TestTime'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Enum_RANKLIST_TYPE } from '@/modules/protocol/data/enum/activity'
import type { Structure } from '@/modules/protocol/data/struct'
import { fight } from '@/modules/protocol/fight'
import { match } from '@/modules/protocol/match'
import { role as roleMessages } from '@/modules/protocol/role'
import { sociaty } from '@/modules/protocol/sociaty'
import { task } from '@/modules/protocol/task'
import { RoguelikeTableData } from '@/staticdata/pve'
import { DAY_SECONDS } from '@/utils/localDay'
import { Dice } from '../server/dice'
import { claimable } from '../server/events/course'
import { runsOf } from '../server/events/runs'
import { holdDay } from '../server/heldDays'
import { calendarOf } from '../server/kept'
import { openMatchOf, seatOf } from '../server/matches/Match'
import { answerings } from '../server/messages'
import { showIdOf } from '../server/people'
import { ranking } from '../server/ranks'
import { worldOf } from '../server/roles'
import { seasonEnd } from '../server/seasons'
import { rowsOf } from '../server/tables'
import { allTasks } from '../server/tasks'
import { asAt, dayOf, now, runTimers } from '../server/time'
import { int64Of } from '../server/wire'
import { Forger } from './play/Forger'
import { Stranger } from './play/Stranger'
import { openToVisitors } from './play/visitors'

// A video holds up its player's new day. That is no way to stay in the past.

const time = new TestTime(new Date(2027, 0, 5, 23, 59).getTime())
const { server, visitor } = await openToVisitors()

const [ann, eve] = ['Annabel', 'Evelyn'].map(name => visitor(name))
for (const who of [ann, eve]) who.ask(sociaty.Sociaty_RoleJoinSociaty, { sociatyID: 1001 })
const calendar = calendarOf(eve.player.role)

function beginVideos(minutes: number): void {
  for (let passed = 0; passed < minutes; passed++) {
    eve.ask(task.Role_ClientBeginAdvert, {})
    time.skip(60_000)
    runTimers()
  }
}

test('one video after another holds the new day up for ten minutes, and a battle no longer', () => {
  beginVideos(9)
  expect(calendar.day).toBe(dayOf() - 1)
  beginVideos(3)
  expect(calendar.day).toBe(dayOf())
  time.skip(86_400_000 - 12 * 60_000)
  beginVideos(5)
  expect(calendar.day).toBe(dayOf() - 1)
  eve.ask(match.Match_Fight, { fightType: FightType.ladder })
  time.skip(5000)
  runTimers()
  expect([calendar.day, openMatchOf(eve.player.role)?.made]).toEqual([dayOf(), now()])
})

test('whoever looks at anything on an earlier day takes nothing from others that has begun since', () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {})
  const forger = new Forger(new Dice('looks'))
  const looks = [...answerings.values()].flatMap(({ message: { id, request, awaited } }) =>
    awaited ? [] : [1, 2, 3].map(() => [id, request!.encode(forger.request(request as Structure))] as const),
  )
  for (const look of looks) ann.askBytes(...look)
  const { role } = ann.player
  const { kept } = worldOf(role)
  const state = () => structuredClone([role.kept, kept['shared guildWar'], kept['shared guilds']])
  const before = state()
  for (const look of looks) {
    calendar.day = dayOf() - 8
    holdDay(eve.player)
    eve.askBytes(...look)
  }
  expect(state()).toEqual(before)
  // A deed of theirs may also count for others.
  asAt(now() - 7 * DAY_SECONDS, () => {
    allTasks(role)
    for (const run of runsOf(role)) claimable(role, run)
  })
  expect(state()).toMatchObject(before)
})

test('whoever plays on over the end of a season keeps all of it, whatever others look at meanwhile', () => {
  const world = worldOf(eve.player.role)
  const { role } = ann.player
  time.skip(1000 * (seasonEnd(world) - now() - 60))
  runTimers()
  ann.ask(task.Role_ClientBeginAdvert, {})
  expect(calendarOf(role).day).toBe(dayOf())
  const periodsOnceSeen = () => {
    eve.ask(roleMessages.Role_GetRoleSimpleInfo, { showID: showIdOf(role) })
    for (const rankType of Object.values(Enum_RANKLIST_TYPE)) ranking(world, { rankType })
    return Object.entries(role.kept).map(([name, data]) => [name, (data as { period?: unknown }).period])
  }
  const before = periodsOnceSeen()
  time.skip(120_000)
  runTimers()
  expect(periodsOnceSeen()).toEqual(before)
  expect(calendarOf(role).day).toBe(dayOf() - 1)
})

test('after midnight one player after the other has a new day', () => {
  const players = [ann, eve, ...['Carlotta', 'Dorothea', 'Frederic'].map(name => visitor(name))]
  const areOnIt = () => players.filter(({ player }) => calendarOf(player.role).day === dayOf()).length
  time.skip(86_400_000)
  const counts = Array.from({ length: 20 }, () => {
    time.skip(50)
    runTimers()
    return areOnIt()
  })
  expect([counts[0], counts[1], counts[19]]).toEqual([1, 2, 5])
})

test('a trial waits for a player who is there, and ends by itself some time after they have gone', async () => {
  // What she has done on the days before is over.
  const { role } = ann.player
  const [{ id: roguelikeID }] = rowsOf(RoguelikeTableData)
  ann.ask(match.Match_Roguelike_Fight, { roguelikeID })
  const client = new Stranger(server.game, 'Annabel in battle', 3, '/fight')
  const { token } = seatOf(openMatchOf(role)!, role)
  client.ask(fight.Fight_Role_Login, { fightToken: token, roleID: int64Of(role.id) })
  client.ask(fight.Fight_Loading_Ready, {})
  const isOpenAfter = async (minutes: number): Promise<boolean> => {
    for (let passed = 0; passed < minutes; passed++) {
      time.skip(60_000)
      runTimers()
    }
    return !!openMatchOf(role)
  }
  const isOpen = [await isOpenAfter(90)]
  for (const one of [client, ann]) one.vanish()
  isOpen.push(await isOpenAfter(45))
  expect(isOpen).toEqual([true, false])
})
