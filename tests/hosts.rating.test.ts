import { afterAll, expect, test } from 'vitest'
import { arriveInHost, openGift } from './play/inHost'
import { openGame } from './play/startGame'

const game = await openGame({ host: 'ios' })
afterAll(() => game.stop())

test('the iOS app opens its store for a rating, and pays for it', async () => {
  await arriveInHost(game)
  await openGift(game, 'entrance_rating')
  await game.tap('btn_good_reputation')
  await game.tap('ViewFiveStarRating > btn_get')
  await game.see('ViewOpenCompensateRewardInfo', '50')
  expect(game.host.app!.calls).toContainEqual(['gotoAppStarRating:', 'yes'])
})
