import { afterAll, expect, test } from 'vitest'
import { Newcomer } from './play/Newcomer'
import { openGame } from './play/startGame'

// Many more of them play by `npm run wander -- --newcomers 30`.

const game = await openGame()
afterAll(() => game.stop())

test.each(['1', '2', '3'])(
  'newcomer %s is taught every lesson, whatever they tap and however poor the line',
  async seed => {
    expect(await (await Newcomer.arrive(game, seed)).learn()).toEqual([])
  },
)
