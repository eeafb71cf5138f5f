import { expect, test } from 'vitest'
import { Turns } from './Turns'

test('of all that have something only the first calls, and who has been served passes the turn on', () => {
  const turns = new Turns()
  const waiting = new Set(['road', 'chest'])
  // The order counts, not who came first.
  const asks = { chest: 2, road: 1, entrance: 0 }
  const isCalling = Object.entries(asks).map(
    ([name, order]) => [name, turns.add(order, () => waiting.has(name))] as const,
  )
  const calling = () => isCalling.flatMap(([name, isMyTurn]) => (isMyTurn() ? name : []))
  let changes = 0
  turns.on('TURN_CHANGE', undefined, () => changes++)
  const now = () => {
    turns.passOn()
    return [calling(), changes]
  }

  expect(now()).toEqual([['road'], 1])
  waiting.delete('chest')
  expect(now()).toEqual([['road'], 1])
  waiting.add('entrance')
  expect(now()).toEqual([['entrance'], 2])
  waiting.clear()
  expect(now()).toEqual([[], 3])
})
