import { afterAll, expect, test } from 'vitest'
import { callPage } from '@/globals/PageGlobals'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { item } from '../content/rows'
import { countOf, take } from '../server/bag'
import { arriveInHost, openGift, TROPHIES_IN_HOST } from './play/inHost'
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

test('the host hears of watched videos and spent diamonds, with who it was', async () => {
  const { role } = game.onServer
  const events = () => game.host.got('__TDAppEvent') as [string, string, Record<string, unknown>][]
  watchAd(0, () => {})
  await game.wait(500)
  expect(events().at(-1)).toMatchObject(['advert', 'watched', { 玩家名: role.name, score: TROPHIES_IN_HOST }])
  take(role, [item(ItemId.diamond, 20)])
  await game.wait(500)
  expect(events().at(-1)).toMatchObject([
    'diamonds',
    'spent',
    { spent: 20, left: countOf(role, ItemId.diamond) },
  ])
})
