import { expect, test } from 'vitest'
import { FightType } from '@/modules/battle/base/fightTypes'
import { match } from '@/modules/protocol/match'
import type { Stranger } from '../../tests/play/Stranger'
import { turnsTaken } from '../../tests/play/turns'
import { openToVisitors } from '../../tests/play/visitors'
import { noteHome } from '../homes'
import { openMatchOf } from '../matches/Match'
import { callerAt } from './callers'
import { sendCrowdAway } from './memory'

const { server, visitor } = await openToVisitors()
const crowd = callerAt('203.0.113.7')

function duel(...names: string[]): Stranger[] {
  const pair = names.map(name => visitor(name))
  for (const one of pair) one.ask(match.Match_Fight, { fightType: FightType.ladder })
  return pair
}
const states = (all: readonly Stranger[]) =>
  all.map(({ player }) => [player.isPresent, !!openMatchOf(player.chosen!)])

test('when the memory runs short, the largest crowd goes with its battles, and others play on', async () => {
  const others = duel('Annabel', 'Benjamin')
  expect(sendCrowdAway(server.game)).toBe(0)
  const fighters = duel('CrowdOne', 'CrowdTwo')
  const idlers = Array.from({ length: 60 }, (_, at) => visitor(`Crowd${at}`))
  for (const { player } of [...fighters, ...idlers]) Object.assign(player, { caller: crowd })
  expect(sendCrowdAway(server.game)).toBe(62)
  await turnsTaken()
  expect(states([...others, ...idlers.slice(0, 1)])).toEqual([
    [true, true],
    [true, true],
    [false, false],
  ])
})

test('a crowd that has left its battles gives way to one that plays', async () => {
  const school = Array.from({ length: 62 }, (_, at) => visitor(`Pupil${at}`))
  for (const { player } of school) Object.assign(player, { caller: callerAt('203.0.113.8') })
  const leavers = Array.from({ length: 35 }, (_, at) => duel(`Leaver${at}`, `Quitter${at}`)).flat()
  for (const one of leavers) {
    noteHome(one.player.role, crowd)
    one.vanish()
  }
  expect(sendCrowdAway(server.game)).toBe(70)
  await turnsTaken()
  expect(states([school[0], leavers[0]])).toEqual([
    [true, false],
    [false, false],
  ])
})
