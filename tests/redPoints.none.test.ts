import { afterAll, expect, test } from 'vitest'
import { allActivities } from '../content/allEvents'
import { Good } from '../content/prizes'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { countOf, take } from '../server/bag'
import { Collector } from './play/Collector'
import { Ledger } from './play/Ledger'
import { openGame } from './play/startGame'

const MOST = 9
const MOST_ROUNDS = 10
/** What draws cost. A handful would keep the player busy for hours, and each board has a scenario of its own. */
const TOKENS = [
  ...allActivities.flatMap(({ veteran = [] }) => veteran.map(({ dropID }) => dropID)),
  settings.item_id_gold_mask.value,
  Good.gemTicket,
  Good.runeTicket,
]

const game = await openGame()
afterAll(() => game.stop())

test('a new veteran sees few red points at home, who has taken everything sees none, and the next day brings new ones', async () => {
  await game.logInAsVeteran()
  await game.reachHome()
  await game.wait(3000)
  const { role } = game.onServer
  const ledger = new Ledger(role)
  const collector = new Collector(game, () => ledger.gains)
  const spendTokens = (): void => {
    for (const id of new Set(TOKENS)) take(role, [item(id, countOf(role, id))])
  }

  const first = await collector.redPoints()
  expect(first.length).toBeGreaterThan(3)
  expect(first.length).toBeLessThanOrEqual(MOST)

  let left = first
  for (let round = 0; round < MOST_ROUNDS && left.length; round++) {
    spendTokens()
    await collector.collect()
    spendTokens()
    // Some free draws come a minute after each other.
    await game.hide(61_000)
    await game.wait(1000)
    left = await collector.redPoints()
  }
  expect(left).toEqual([])

  await game.passDays()
  await collector.goHome()
  const lit = (await collector.redPoints()).map(name => name.split(' ')[0])
  expect(lit).toEqual(expect.arrayContaining(['entrance_activities', 'entrance_gifts', 'btn_shop']))
})
