import { afterAll, expect, test } from 'vitest'
import { ladderOf } from '../server/ladder'
import { Duelist } from './play/Duelist'
import { boardsOf, meet, summon } from './play/meeting'
import { startPage } from './play/startPage'

const ann = await startPage()
afterAll(() => ann.stop())

test('two pages fight each other; one is loaded anew in the middle, and then gives up', async () => {
  await ann.logIn('Ann')
  const ben = await ann.openAnother()
  await ben.logIn('Ben')
  for (const game of [ann, ben]) await game.reachHome()
  await meet(ann, ben)
  await Promise.all([summon(ann, 3), summon(ben, 3)])
  await ben.open()
  await ben.see('random_dice_me')
  const piecesOn = async (game: typeof ann) => (await boardsOf(game)).map(({ pieces }) => pieces)
  await expect
    .poll(async () => String(await piecesOn(ben)) === String(await piecesOn(ann)), { timeout: 30_000 })
    .toBe(true)
  await new Duelist(ben).giveUp()
  await ann.see('ViewPvpEnd')
  expect([ann, ben].map(game => ladderOf(game.onServer.role).tally.winNum)).toEqual([1, 0])
  expect([...ann.errors, ...ben.errors]).toEqual([])
})
