import { afterAll, expect, test } from 'vitest'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { setAttribute } from '../server/attributes'
import { countOf } from '../server/bag'
import { openAnother } from './play/anotherPlayer'
import { arriveInHost } from './play/inHost'
import { rewardsShown } from './play/prizes'
import { openGame } from './play/startGame'
import { takeRewards, tap } from './play/steps'

const game = await openGame({ host: 'alipay' })
afterAll(() => game.stop())

const toGameCentre = ['entrance_alipayTask', 'btn_ensure', 'ViewAlipayHomeTaskTip > btn_ensure']

test("who comes back from the host's game centre finds the prize ready, and the entrance goes with it", async () => {
  await arriveInHost(game)
  await game.closeGreetings()
  const before = countOf(game.onServer.role, ItemId.diamond)
  const shown = rewardsShown()
  await tap(game, ...toGameCentre)
  expect(game.host.got('__openAlipayGameCenter')).toHaveLength(1)
  await game.see('btn_ensure', '去添加')
  await game.hide(5000)
  await game.see('btn_ensure', '领取')

  // Also after so long a time that the session has ended.
  setAttribute(game.onServer.role, Attr.ROLE_ATTR_ZFB_ADDHOMEPAGE, 0)
  await game.see('btn_ensure', '去添加')
  await tap(game, ...toGameCentre.slice(1))
  Object.assign(game, { isOffline: true, isFrozen: true })
  game.cutLine()
  await game.wait(6 * 60_000)
  Object.assign(game, { isOffline: false, isFrozen: false })
  await game.hide(100)
  await game.seeNo('ViewAlipayHomeTask')
  await game.reachHome()
  await game.closeGreetings()
  await tap(game, 'entrance_alipayTask')
  await game.see('btn_ensure', '领取')
  await tap(game, 'btn_ensure')
  await takeRewards(game)
  expect(countOf(game.onServer.role, ItemId.diamond) - before).toBe(shown(ItemId.diamond))
  expect(await game.hasEntrance('entrance_alipayTask')).toBe(false)
})

test('the prize is ready also if the phone has closed the game meanwhile', async () => {
  game.close()
  const sent = await openAnother(game, '', undefined, 'alipay')
  await sent.logInAsVeteran()
  await sent.reachHome()
  await sent.closeGreetings()
  await tap(sent, ...toGameCentre)
  const back = await openAnother(game, '', sent, 'alipay')
  await back.tap('btn_begin')
  await back.reachHome()
  await back.closeGreetings()
  await tap(back, 'entrance_gifts')
  await back.see('entrance_alipayTask > img_point')
  await tap(back, 'entrance_alipayTask')
  await back.see('btn_ensure', '领取')
})
