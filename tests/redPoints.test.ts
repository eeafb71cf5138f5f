import { afterAll, expect, test } from 'vitest'
import { EventType } from '@/modules/activitys/EventType'
import { hasRedPoint, markSeen, shownEvent } from '@/modules/activitys/events'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import { modeOf } from '@/modules/playassemble/modes'
import { NewVipMonthCardControl } from '@/modules/task/new_monthcard/NewVipMonthCardControl'
import { go } from '@/modules/utils/go'
import { RechargeTableData } from '@/staticdata/shop'
import { allActivities, allEvents } from '../content/allEvents'
import { arranged } from '../server/events/calendar'
import { claimable, followEvents } from '../server/events/course'
import { addScore } from '../server/events/ranking'
import { type Run, runsOf } from '../server/events/runs'
import { hasPrize, takeAll } from '../server/prizes'
import { rowsOf } from '../server/tables'
import { advance, taskRules } from '../server/tasks'
import { deliver, maySell } from '../server/till'
import { dayOf, startOf } from '../server/time'
import { veteran } from './play/startGame'

const game = await veteran()
afterAll(() => game.stop())

/** The co-op button calls for the first, and the live TV of its host for the other. */
const CALLED_ELSEWHERE: readonly number[] = [EventType.coopChallenge, EventType.liveTasks]

/** Its own client type, and that of the event to which it belongs. */
const typesOf = ({ id }: Run): number[] =>
  allActivities.flatMap(activity =>
    activity.id === id ? [activity.clientType, activity.event.clientType] : [],
  )

function isCalledTo(run: Run): boolean {
  return typesOf(run).some(clientType => {
    const activity = VOActivityControl.getInstance().running(clientType)
    return hasRedPoint(clientType) || (activity && !!modeOf(activity)?.card(activity).redPoint)
  })
}

test('a tap on a red point reaches the button over whose corner it lies', async () => {
  await game.reachHome()
  await game.tap('ItemHomeSeasonGrade > redpoint')
  await game.see('ViewSeasonMain')
  await game.taps('ViewSeasonMain > btn_close')
})

test('a page begins at the start of its list, however far that was scrolled last time', async () => {
  const scrolled = () => NewVipMonthCardControl.getInstance().view.m_list_card.scrollPane!.scrollY
  go.activity(EventType.monthCards)
  await game.see('list_card')
  await game.wait(500)
  await game.scroll('list_card', 250)
  expect(scrolled()).toBeGreaterThan(100)
  await game.taps('ViewActivity > btn_close', 'entrance_activities')
  expect(scrolled()).toBe(0)
})

test('whatever can be claimed in an event has a red point', async () => {
  const { role } = game.onServer
  const today = dayOf()
  const round = { begin: startOf(today - 2), end: startOf(today + 2), until: startOf(today + 3) }
  for (const { id, when } of allEvents)
    if (when.kind !== 'role' || when.days < 100) arranged(role)[id] = round
  followEvents(role)
  for (const row of rowsOf(RechargeTableData)) if (maySell(role, row, 1)) deliver(role, row, 1)
  for (const rule of taskRules) advance(role, rule, rule.finishCount)
  for (const run of runsOf(role)) addScore(role, run, 100_000)
  go.login()
  await game.tap('btn_begin')
  await game.see('ViewGameHome')
  await game.reachHome()
  await game.wait(3000)

  // What is only new to the player today doesn't count.
  for (const { clientType } of allActivities) markSeen(clientType)

  const waiting = runsOf(role).filter(run => claimable(role, run).some(hasPrize))
  expect(waiting.length).toBeGreaterThan(30)
  // Gods and demons want a guild.
  const elsewhere = [...CALLED_ELSEWHERE, EventType.godVsDemon]
  const dark = waiting.filter(run => !isCalledTo(run) && !typesOf(run).some(type => elsewhere.includes(type)))
  expect(dark.map(({ declared }) => declared.clientType)).toEqual([])
})

test('an event in which all is done calls for no look on later days', async () => {
  const { role } = game.onServer
  const finished: readonly number[] = [EventType.firstChests, EventType.chestFever, EventType.jigsaw]
  for (const run of runsOf(role).filter(({ declared }) => finished.includes(declared.clientType)))
    for (let due = claimable(role, run).find(hasPrize); due; due = claimable(role, run).find(hasPrize))
      takeAll(due)
  await game.passDays(1)
  go.login()
  await game.tap('btn_begin')
  await game.see('ViewGameHome')
  await game.reachHome()
  await game.wait(3000)

  expect(finished.filter(clientType => VOActivityControl.getInstance().running(clientType))).toEqual(finished)
  expect(finished.filter(hasRedPoint)).toEqual([])
  // One that has new tasks on every day does.
  expect(hasRedPoint(EventType.christmas)).toBe(true)
  // What is only for sale has been seen once and for all.
  expect([!!shownEvent(EventType.legendJourney), hasRedPoint(EventType.legendJourney)]).toEqual([true, false])
})
