import { afterAll, describe, expect, test, vi } from 'vitest'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { DAY_SECONDS } from '@/utils/localDay'
import { FIRST_SALES } from '../content/calendar'
import { countOf } from '../server/bag'
import { HOST_NAMES, type HostName } from '../tools/hosts/simulateHost'
import { type OtherGame, openAnother } from './play/anotherPlayer'
import { comeAsFarAs } from './play/eventLife'
import { arriveInHost } from './play/inHost'
import { openGame } from './play/startGame'
import { tap } from './play/steps'

// Every host has a client of its own, one after the other, on one server.

const first = await openGame()
afterAll(() => first.stop())

async function arriveIn(host: HostName): Promise<OtherGame> {
  const game = await openAnother(first, '', undefined, host)
  await arriveInHost(game)
  // Nothing is for sale before, and the first event to share the hub with the cards begins on the second day.
  game.onServer.role.created -= DAY_SECONDS
  comeAsFarAs(game.onServer.role, FIRST_SALES)
  await game.wait(2000)
  return game
}

/** The entrances that depend on the host. */
const ENTRANCES =
  'activities firstCharge oneYuan oneYuanDouyin liveTV gameClub rating addToDesktop sideBar alipayTask'.split(
    ' ',
  )
const SELLS = 'activities firstCharge oneYuan'
const YUAN = '6元'

const OFFERS: Record<HostName, [entrances: string, price: string] | undefined> = {
  android: [SELLS, YUAN],
  tapTap: [SELLS, YUAN],
  ios: [`${SELLS} rating`, YUAN],
  harmony: [SELLS, YUAN],
  weChat: [`${SELLS} liveTV gameClub`, YUAN],
  roleFirst: [`${SELLS} liveTV gameClub`, YUAN],
  weChatIOS: ['liveTV gameClub', YUAN],
  qq: [SELLS, YUAN],
  oppo: [`${SELLS} addToDesktop`, YUAN],
  vivo: [`${SELLS} addToDesktop`, YUAN],
  huawei: [`${SELLS} addToDesktop`, YUAN],
  honor: [`${SELLS} addToDesktop`, YUAN],
  douyin: ['activities oneYuan sideBar', YUAN],
  douyinIOS: ['activities oneYuanDouyin sideBar', '60'],
  alipay: [`${SELLS} gameClub alipayTask`, YUAN],
  portal: [SELLS, YUAN],
  facebook: [SELLS, '6'],
  // Minors have scenarios of their own.
  androidMinor: undefined,
  weChatMinor: undefined,
}

test.each(HOST_NAMES.filter(host => OFFERS[host]))(
  '%s reaches home, with its own entrances and prices',
  async host => {
    const game = await arriveIn(host)
    expect(game.host.got('__requestServerList').length, 'it logs the player in once').toBeLessThan(2)
    for (const greeting of ['ViewQuickAddDesktop', 'ViewTapCommunity'])
      if (await game.sees(greeting)) await tap(game, `${greeting} > btn_close`)
    await tap(game, 'entrance_gifts')
    const screen = await game.screen()
    const { priceText } = await game.load<typeof import('@/modules/recharge/priceText')>(
      '/src/modules/recharge/priceText.ts',
    )
    const { word } = await game.load<typeof import('@/globals/word')>('/src/globals/word.ts')
    const sentence = word('benediction_word_tips_2')
    game.close()
    const [entrances, price] = OFFERS[host]!
    expect(ENTRANCES.filter(name => new RegExp(`entrance_${name}\\b`).test(screen)).join(' ')).toBe(entrances)
    expect(priceText(600)).toContain(price)
    expect(sentence, 'sums in texts are counted as prices are').toContain(priceText(600))
  },
)

describe.each(['android', 'ios', 'harmony'] as const)('the %s app', host => {
  let game: OtherGame
  let callPage: typeof import('@/globals/PageGlobals').callPage
  afterAll(() => game.close())

  test('is asked once for a video, which counts once, however late and often it answers', async () => {
    game = await openAnother(first, '', undefined, host)
    await game.tap('btn_begin')
    await game.reachHome()
    callPage = (await game.load<typeof import('@/globals/PageGlobals')>('/src/globals/PageGlobals.ts'))
      .callPage
    const { VideoAdControl } = await game.load<typeof import('@/modules/Advert/VideoAdControl')>(
      '/src/modules/Advert/VideoAdControl.ts',
    )
    const app = game.host.app!
    app.reactions.beginAd = undefined
    const [watched, garbled] = [vi.fn(), vi.fn()]
    VideoAdControl.getInstance().showVideAd(watched, 26)
    await game.wait(20_000)
    expect([app.got('beginAd').length, watched.mock.calls.length]).toEqual([1, 0])
    const prepared = app.got('sendAvailVideo').length
    for (const _ of [1, 2]) callPage('__finishVideoAD', true)
    expect(app.got('sendAvailVideo').length).toBeGreaterThan(prepared)
    VideoAdControl.getInstance().showVideAd(garbled, 26)
    callPage('__finishVideoAD', '{rubbish')
    // Nobody could have seen one to its end, or closed it: a ticket is offered in its place.
    await game.taps('ViewCommonTips > btn_close')
    await game.wait(500)
    expect([watched.mock.calls, garbled.mock.calls]).toEqual([[[true]], []])
  })

  test('hears of a share once, and the game of its end once', async () => {
    const { ShareControl } = await game.load<typeof import('@/modules/share/ShareControl')>(
      '/src/modules/share/ShareControl.ts',
    )
    const done = vi.fn()
    ShareControl.getInstance().shareMessageByID(done, 17)
    await game.wait(5000)
    callPage('__shareAppMessageCallBack')
    await game.wait(500)
    // HarmonyOS has no call for shares.
    const shares = host === 'harmony' ? 0 : 1
    expect(done).toHaveBeenCalledTimes(shares)
    expect(game.host.app!.got('shareeAppMessage')).toHaveLength(shares)
  })

  test("gets the server's order for a product, and nothing is given on the app's word alone", async () => {
    const diamonds = () => countOf(game.onServer.role, ItemId.diamond)
    const before = diamonds()
    await tap(game, 'btn_shop', 'mall_tab_3', 'ware_product_1')
    const orders = game.host.app!.got('pay').map(order => JSON.parse(order!))
    expect(orders).toMatchObject([{ rmb: 6, productld: 1, objJson: expect.stringMatching(/./) }])
    callPage('paySuccessCallback', true)
    await game.wait(500)
    expect(diamonds()).toBe(before)
  })
})
