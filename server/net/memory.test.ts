import { expect, test } from 'vitest'
import { FightType } from '@/modules/battle/base/fightTypes'
import { match } from '@/modules/protocol/match'
import type { Stranger } from '../../tests/play/Stranger'
import { turnsTaken } from '../../tests/play/turns'
import { openToVisitors } from '../../tests/play/visitors'
import { openMatchOf } from '../matches/Match'
import { callerAt } from './callers'
import { sendCrowdAway } from './memory'

test('when the memory runs short, the largest crowd goes with its battles, and others play on', async () => {
  const { server, visitor } = await openToVisitors()
  const duel = (...names: string[]): Stranger[] => {
    const pair = names.map(name => visitor(name))
    for (const one of pair) one.ask(match.Match_Fight, { fightType: FightType.ladder })
    return pair
  }
  const others = duel('Annabel', 'Benjamin')
  expect(sendCrowdAway(server.game)).toBe(0)
  const crowd = duel('CrowdOne', 'CrowdTwo')
  for (let count = 0; count < 30; count++) crowd.push(visitor(`Crowd${count}`))
  for (const { player } of crowd) Object.assign(player, { caller: callerAt('203.0.113.7') })
  expect(sendCrowdAway(server.game)).toBe(crowd.length)
  await turnsTaken()
  const states = [...others, ...crowd.slice(0, 2)].map(({ player }) => [
    player.isPresent,
    !!openMatchOf(player.chosen!),
  ])
  expect(states).toEqual([
    [true, true],
    [true, true],
    [false, false],
    [false, false],
  ])
})
