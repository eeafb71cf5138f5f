import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { afterAll, expect, test } from 'vitest'
import { TestTime } from '@/engine/node/TestTime'
import { EventType } from '@/modules/activitys/EventType'
import { FightType } from '@/modules/battle/base/fightTypes'
import { activity } from '@/modules/protocol/activity'
import { Enum_ROLE_ATTR_VALUES } from '@/modules/protocol/data/enum/role'
import { Refusal } from '@/modules/protocol/Refusal'
import { task } from '@/modules/protocol/task'
import { ActivityBraveTreasureDrawNumPrizeTableData } from '@/staticdata/activityDraws'
import { BRAVE_TREASURE } from '../content/events/braveTreasure'
import { Pig } from '../content/events/dailyPerks'
import { taskFunds } from '../content/events/funds'
import { setAttribute } from '../server/attributes'
import { arranged } from '../server/events/calendar'
import { startEvent } from '../server/events/course'
import { joined } from '../server/events/joined'
import { running } from '../server/events/runs'
import { openMatchOf } from '../server/matches/Match'
import { startMatch } from '../server/matches/start'
import { rowsOf } from '../server/tables'
import { taskRules } from '../server/tasks'
import { now } from '../server/time'
import { takeErrors } from './errors'
import { Stranger } from './play/Stranger'
import { testServer } from './play/testServer'

/** Tasks of each day. */
const WINS = 811003
const VIDEOS = 811043

const home = mkdtempSync(join(tmpdir(), 'updates-'))
afterAll(() => rmSync(home, { recursive: true }))

test('what an older version has stored goes on: no prize comes twice, and none that was earned is lost', async () => {
  new TestTime(new Date(2026, 11, 26, 12).getTime())
  const before = await testServer(home)
  const ann = new Stranger(before.game, 'Ann')
  ann.enter()
  const { role } = ann.player
  startEvent(role, EventType.braveTreasure)
  const activityID = BRAVE_TREASURE
  ann.ask(activity.Activity_BraveTreasure_SyncData, { activityID })

  const [first, second] = rowsOf(ActivityBraveTreasureDrawNumPrizeTableData)
    .filter(row => row.activityID === activityID)
    .map(({ drawNum }) => drawNum)
  const draws = role.kept['group draws'] as Record<number, { data: object }>
  // The first goal was another one, and nobody counted the luck of a group yet.
  draws[activityID].data = { total: second, taken: [first + 1] }
  const daily = taskRules.find(({ id }) => id === WINS)!
  const tasks = role.kept.tasks as Record<number, { count: number }>
  // It asked for less, and was finished.
  Object.assign(tasks[daily.id], {
    count: daily.finishCount - 1,
    goal: daily.finishCount - 1,
    isTaken: false,
  })
  // It asked for trophies, and was not finished.
  Object.assign(tasks[VIDEOS], { count: 250, goal: 300 })

  // The next version has the event at another time.
  for (const id of Object.keys(arranged(role)).map(Number)) delete arranged(role)[id]

  await before.stop()
  const after = await testServer(home)
  const again = new Stranger(after.game, 'Ann')
  expect(again.enter()).toBe(true)
  const seen = again.ask(activity.Activity_BraveTreasure_SyncData, { activityID })
  expect(seen?.drawNumPrize.keys).toEqual([first])
  const claim = (drawNum: number) =>
    again.ask(activity.Activity_BraveTreasure_ReceiveDrawNumPrize, { activityID, drawNum })?.errCode
  expect([claim(first), claim(second)]).toEqual([Refusal.taken, 0])
  const takeTask = (taskID: number) => again.ask(task.Role_TakeTask, { taskID })?.errorcode
  expect([takeTask(daily.id), takeTask(VIDEOS)]).toEqual([0, Refusal.notReached])
  await after.stop()
})

test('an event that now asks for a higher level ends for nobody who has begun it', async () => {
  const server = await testServer(home)
  const cleo = new Stranger(server.game, 'Cleo')
  cleo.enter()
  const { role } = cleo.player
  setAttribute(role, Enum_ROLE_ATTR_VALUES.ROLE_ATTR_LEVEL, 4)
  const ids = [taskFunds[0].id, Pig.newcomer]
  for (const id of ids) joined(role)[id] = { begin: now() - 60, end: now() + 60 }
  expect(ids.filter(id => running(role, id))).toEqual(ids)
  await server.stop()
})

test('a battle that cannot be taken up again keeps nobody out of the game', async () => {
  const server = await testServer(home)
  const bert = new Stranger(server.game, 'Bert')
  bert.enter()
  const { role } = bert.player
  const wish = { fightType: FightType.ladder, params: [], banPick: 0, arrayGroup: 0 }
  const match = startMatch([{ role, wish }])
  // An older version has written something else there.
  Object.assign(match.seats[0].fighter, { level: 'novice' })
  bert.player.leave()
  expect(new Stranger(server.game, 'Bert').enter()).toBe(true)
  expect(takeErrors()).toEqual([expect.stringContaining('cannot go on')])
  expect(openMatchOf(role)).toBeUndefined()
  await server.stop()
})
