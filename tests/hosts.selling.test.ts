import { afterAll, expect, test, vi } from 'vitest'
import { GameConfig } from '@/globals/GameConfig'
import { callPage, tellPage } from '@/globals/PageGlobals'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { withChestScreens } from '@/modules/gameItems/chests'
import { hint } from '@/modules/hint/hint'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { SendTask } from '@/modules/protocol/task'
import { allHeroes } from '../content/heroes'
import { item } from '../content/rows'
import { countOf } from '../server/bag'
import { answers } from '../server/net/answers'
import { arriveInHost } from './play/inHost'
import { openGame } from './play/startGame'

// What only hosts have: their own till, banners, and showing off.

const game = await openGame({ host: 'weChat' })
await arriveInHost(game)
afterAll(() => game.stop())

test('a banner that has loaded greets once on the first day, and its panel goes with it', async () => {
  const host = { showBannerAd: vi.fn(), hideBannerAd: vi.fn() }
  tellPage(host)
  callPage('onBannerAdLoad', true)
  await game.taps('btn_heros', 'btn_pvp')
  await game.see('ViewLinkApp')
  callPage('onBannerAdClosed', false)
  await game.seeNo('ViewLinkApp')
  callPage('onBannerAdLoad', true)
  await game.taps('btn_heros', 'btn_pvp')
  expect([host.showBannerAd.mock.calls.length, host.hideBannerAd.mock.calls.length]).toEqual([1, 1])
})

test("the host's till takes the money, and the goods come once", async () => {
  const before = countOf(game.onServer.role, ItemId.diamond)
  await game.taps('btn_shop', 'mall_tab_3', 'ware_product_1', 'ViewOpenCompensateRewardInfo > btn_confirm')
  callPage('paySuccessCallback', true)
  await game.wait(300)
  expect(countOf(game.onServer.role, ItemId.diamond)).toBe(before + 120)
  expect(MeControl.getInstance().DelayRefreshData).toBe(false)
})

test('on a slow line nobody pays twice while what was paid is on its way', async () => {
  const { role } = game.onServer
  const before = countOf(role, ItemId.diamond)
  const payments = () => game.host.got('__pay').length
  const made = payments()
  // Longer than buttons that pay take no second tap.
  game.lagMs = 3000
  game.cutLine()
  await game.wait(4000)
  await game.tap('ware_product_1')
  await game.until('the till', () => payments() > made)
  await game.wait(1000)
  await game.tap('ware_product_1')
  await game.taps('ViewOpenCompensateRewardInfo > btn_confirm')
  await game.wait(3000)
  expect([payments() - made, countOf(role, ItemId.diamond) - before]).toEqual([1, 60])
  game.lagMs = 0
  game.cutLine()
  await game.wait(1000)
})

test('what was paid comes although the player was at the till for so long that the server gave them up', async () => {
  const { role } = game.onServer
  const before = countOf(role, ItemId.diamond)
  const { __pay } = globalThis as Record<string, unknown>
  tellPage({ __pay() {} })
  await game.taps('btn_pvp', 'btn_shop', 'mall_tab_3', 'ware_product_1')
  game.isFrozen = true
  game.cutLine()
  await game.wait(6 * 60_000)
  game.isFrozen = false
  callPage('paySuccessCallback', true)
  tellPage({ __pay })
  await game.taps('ViewOpenCompensateRewardInfo > btn_confirm')
  expect(countOf(role, ItemId.diamond)).toBe(before + 60)
})

test('so does what a video has earned', async () => {
  const { openVideoAD } = globalThis as Record<string, unknown>
  tellPage({ openVideoAD() {} })
  await game.taps('btn_pvp', 'entrance_tasks', 'ItemTaskTimeBox > btn_video')
  game.isFrozen = true
  game.cutLine()
  await game.wait(6 * 60_000)
  game.isFrozen = false
  callPage('closeVideoAD', true)
  tellPage({ openVideoAD })
  await game.taps('ViewOpenCompensateRewardInfo > btn_confirm')
})

test('what the server has answered is not earned again, though the connection is lost right after it', async () => {
  const ask = vi.fn(() => SendTask.__cs__p_role_clienttaskaddadvert({ advertID: 0, isRealPlay: true }))
  watchAd(0, ask)
  callPage('closeVideoAD', true)
  await game.wait(1000)
  game.cutLine()
  for (const player of [...game.server.game.players.values()]) player.leave()
  await game.wait(10_000)
  expect(ask).toHaveBeenCalledTimes(1)
})

test('where the page shows the test purchase, one yuan tries the till', async () => {
  expect(await game.sees('ware_product_814199')).toBe(false)
  GameConfig.isShow1Yuan = true
  await game.taps('btn_pvp', 'btn_shop', 'mall_tab_3')
  // It stands in the last row, at the lower edge of the screen.
  await game.scroll('list_mall', 200)
  await game.taps('ware_product_814199')
  callPage('paySuccessCallback', true)
  hint('common_prompt_timeNoCome')
  const [[, note], [, goods]] = [
    await game.placeOf('ViewHintItem > txt_content'),
    await game.placeOf('list_reward'),
  ]
  expect(goods - note, 'a note leaves the goods in sight').toBeGreaterThan(200)
  await game.taps('ViewOpenCompensateRewardInfo > btn_confirm')
})

test('a legend out of many chests is shown off, which pays', async () => {
  const before = countOf(game.onServer.role, ItemId.diamond)
  const { id } = allHeroes.find(({ quality }) => quality === 4)!
  withChestScreens(({ OpenSpecialCardsControl }) =>
    OpenSpecialCardsControl.getInstance().showSpecialCards(10001, [item(id)]),
  )
  // Also on a slow line, to whoever goes on before the host has answered.
  game.lagMs = 3000
  game.cutLine()
  await game.wait(4000)
  const { __shareFlauntResults } = globalThis as unknown as Record<string, (request: object) => void>
  const asked = vi.fn()
  tellPage({ __shareFlauntResults: asked })
  await game.taps('ViewOpenSpecialCards > btn_confirm', 'ViewOpenChestInfo > btn_flaunt')
  expect(asked.mock.calls).toMatchObject([[{ heroID: id, shareID: 5 }]])
  await game.tap('ViewOpenChestInfo > btn_confirm')
  await game.seeNo('ViewOpenChestInfo')
  __shareFlauntResults(asked.mock.calls[0][0])
  tellPage({ __shareFlauntResults })
  await game.wait(7000)
  expect(countOf(game.onServer.role, ItemId.diamond)).toBeGreaterThan(before)
  game.lagMs = 0
  game.cutLine()
  await game.taps('ViewOpenCompensateRewardInfo > btn_confirm')
})

test('cards without a chest turn one by one, and their handler runs once', async () => {
  const seen = vi.fn()
  const [first, second] = allHeroes
  withChestScreens(({ OpenBoxShowControl }) =>
    OpenBoxShowControl.getInstance().showGetCards([first.id, item(second.id, 7)], seen),
  )
  await game.see('itemCard', 'x1')
  await game.see('itemCard', 'x7')
  await game.taps('ViewOpenCompensateRewardInfo > btn_confirm')
  expect(seen).toHaveBeenCalledOnce()
})

test('a pre-order keeps its values apart, and leads to the till', async () => {
  const __payDouyin = vi.fn()
  const order = {
    cp_order_id: '7',
    product_id: 1,
    product_name: 'a&actual_amount=1',
    product_amount: 600,
    actual_amount: 600,
  }
  answers.set('/pre.php', () => ({ code: 0, sdk_param: 'signed' }))
  tellPage({ __payDouyin })
  callPage('payPreCallBack', new URL('/pre.php?', game.server.address).href, JSON.stringify(order))
  await game.until('the till', () => __payDouyin.mock.calls.length)
  const { searchParams } = new URL(game.asked.at(-1)!)
  expect([searchParams.get('product_name'), searchParams.getAll('actual_amount')]).toEqual([
    order.product_name,
    ['600'],
  ])
  expect(JSON.parse(__payDouyin.mock.calls[0][0])).toMatchObject({
    cpOrderId: '7',
    amountInCent: 600,
    sdkParam: 'signed',
  })
})
