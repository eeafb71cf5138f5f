import { afterAll, expect, test } from 'vitest'
import { callPage } from '@/globals/PageGlobals'
import { arriveInHost, openGift } from './play/inHost'
import { openGame } from './play/startGame'

const game = await openGame({ host: 'weChat' })
afterAll(() => game.stop())

test('the host lays its button over the club, until the reward covers that', async () => {
  await arriveInHost(game)
  await openGift(game, 'entrance_gameClub')
  expect(game.host.got('__setGameClubButton').at(-1)).toMatchObject([{ btnRatio: 300 / 76 }])
  callPage('gameClubVisited')
  await game.wait(200)
  await game.tap('list_task > 领取')
  await game.see('ViewOpenCompensateRewardInfo')
  expect(game.host.got('__destroyGameClubButton')).not.toEqual([])
})
