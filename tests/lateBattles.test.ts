import { afterAll, expect, test } from 'vitest'
import { FightType } from '@/modules/battle/base/fightTypes'
import { Honour } from '@/modules/homepage/season/seasonRules'
import { winter } from '../content/passes'
import { countOf } from '../server/bag'
import { startEvent } from '../server/events/course'
import { features } from '../server/features'
import { callOff, settle } from '../server/matches/settle'
import { startMatch } from '../server/matches/start'
import { seasonEnd } from '../server/seasons'
import { advance, taskRules } from '../server/tasks'
import { dayOf, now, startOf } from '../server/time'
import { veteran } from './play/startGame'

// Battles that outlast the last midnight of what they were fought for.

const game = await veteran()
const { role } = game.onServer
afterAll(() => game.stop())

const paid: number[] = []
features.set('paid tasks', {
  deed: (_, deed) => void (deed.name === 'tookTask' && paid.push(deed.task)),
})

/** The client is told of no battle. */
async function fightOverMidnight(end: (match: ReturnType<typeof startMatch>) => void): Promise<void> {
  await game.hide((startOf(dayOf() + 1) - now() - 60) * 1000)
  const { onServer } = game
  const { send } = onServer
  onServer.send = () => {}
  const wish = { fightType: FightType.ladder, params: [], banPick: 0, arrayGroup: 0 }
  const match = startMatch([{ role, wish }])
  await game.wait(120_000)
  end(match)
  onServer.send = send
}

const EVENT_TASKS = [winter.id + 2, winter.id + 4]
const lackOne = (ids: readonly number[]) => {
  for (const rule of taskRules) if (ids.includes(rule.id)) advance(role, rule, rule.finishCount - 1, true)
}

test.each([
  { what: 'a competition', lastDay: () => dayOf() + 2, tasks: [855203] },
  { what: 'an event, of the day or not', lastDay: () => dayOf(), tasks: EVENT_TASKS },
  { what: 'a season', lastDay: () => dayOf(seasonEnd(role) - 1), tasks: [823100] },
])('the last victory counts for the tasks of $what, which are then paid once', async ({ lastDay, tasks }) => {
  await game.passDays(lastDay() - dayOf())
  startEvent(role, winter.clientType, { days: 1 })
  lackOne(tasks)
  await fightOverMidnight(match => settle(match, [role], () => true))
  await game.passDays(1)
  expect(paid.filter(id => tasks.includes(id)).sort()).toEqual(tasks)
})

test('a season leaves none of its coins, also if its last battle earns them', () => {
  expect(Object.values(Honour).map(id => countOf(role, id))).toEqual([0, 0])
})

test('what was finished before a battle that is called off is paid too', async () => {
  startEvent(role, winter.clientType, { days: 1 })
  paid.length = 0
  lackOne(EVENT_TASKS)
  for (const rule of taskRules) if (EVENT_TASKS.includes(rule.id)) advance(role, rule, 1)
  await fightOverMidnight(match => callOff(role, match))
  expect(paid.filter(id => EVENT_TASKS.includes(id)).sort()).toEqual(EVENT_TASKS)
})
