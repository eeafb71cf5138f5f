import { afterAll, afterEach, describe, expect, test, vi } from 'vitest'
import { ExpressionPlayer } from '@/common/render/ExpressionPlayer'
import { callPage, tellPage } from '@/globals/PageGlobals'
import * as settings from '@/globals/settings'
import { word } from '@/globals/word'
import { oddsOf } from '@/modules/activity_common_info/odds'
import { HintControl } from '@/modules/hint/HintControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { openMall, openMallBuy } from '@/modules/mall/mallWays'
import { ShelfId } from '@/modules/mall/ShelfId'
import { VOExchangeControl } from '@/modules/mall/vo/VOExchangeControl'
import { VoLuckDrawControl, waysOf } from '@/modules/mall/vo/VoLuckDrawControl'
import { VoRandShopControl } from '@/modules/mall/vo/VoRandShopControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { SendLogin } from '@/modules/protocol/login'
import { SendMall } from '@/modules/protocol/mall'
import { role as roleMessages, SendRole } from '@/modules/protocol/role'
import { RechargeControl } from '@/modules/recharge/RechargeControl'
import { RechargeResultControl } from '@/modules/recharge/RechargeResultControl'
import { ShareControl } from '@/modules/share/ShareControl'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { go } from '@/modules/utils/go'
import { RechargeTableData } from '@/staticdata/shop'
import { boards } from '../content/boards'
import { emotes } from '../content/emotes'
import { Shop, ShopActivity } from '../content/mall'
import { partners } from '../content/partners'
import { Chest, Good } from '../content/prizes'
import { item } from '../content/rows'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, give, take } from '../server/bag'
import { did } from '../server/deeds'
import { sendMail } from '../server/mailbox'
import { monthCardWinPrize } from '../server/monthCards'
import { tell } from '../server/roles'
import { deliver, maySell, purchasesOf } from '../server/till'
import { dayOf, now, startOf } from '../server/time'
import { mapOf } from '../server/wire'
import { nothingWaits } from './play/nothingWaits'
import { veteran } from './play/startGame'

// Buying, by taps and against the real server.

const game = await veteran()
afterAll(() => game.stop())
afterEach(async () => {
  vi.restoreAllMocks()
  expect(MeControl.getInstance().DelayRefreshData).toBe(false)
  // Past the guard against double taps.
  await game.wait(3000)
})

const { role } = game.onServer
const { gold: GOLD, diamond: DIAMOND } = ItemId
const TICKET = 52
const held = (id: number): number => countOf(role, id)

async function goTo(row: number): Promise<void> {
  openMall(row)
  await game.see('ViewMall')
  await game.wait(600)
}

async function changeOf(id: number, work: () => Promise<unknown>): Promise<number> {
  const before = held(id)
  await work()
  await game.wait(300)
  return held(id) - before
}

async function closeRewards(shown?: string): Promise<void> {
  await game.see('ViewOpenCompensateRewardInfo', shown)
  await game.wait(2500)
  await game.taps('ViewOpenCompensateRewardInfo > btn_confirm')
  await game.wait(600)
}

/** Of what chance has drawn: chests in it open by themselves. */
async function closeDrawnRewards(): Promise<void> {
  await game.until('no chest left', async () => {
    await game.wait(1000)
    for (const way of ['btn_skip', 'ViewChooseBox > btn_close', 'ViewOpenCompensateRewardInfo > btn_confirm'])
      if (await game.sees(way)) return game.tap(way)
    return true
  })
}

async function stayAway(days: number): Promise<void> {
  await game.hide((startOf(dayOf() + days) - now()) * 1000)
  await game.wait(1500)
}

function failing(name: string): void {
  const usual = settings.settingOf
  vi.spyOn(settings, 'settingOf').mockImplementation(asked => (asked === name ? '0' : usual(asked)))
}

function hints(): () => unknown[] {
  const shown = vi.spyOn(HintControl.getInstance(), 'hint')
  return () => shown.mock.calls.map(([key]) => key)
}

describe('for what is in the bag', () => {
  test("the day's free goods are had once, and again after midnight", async () => {
    await game.tap('btn_shop')
    await game.see('gear_814303')
    await game.taps('ware_place_101')
    await game.see('ware_place_101', word('mall_claimed'))
    await game.passDays()
    await game.see('ware_place_101', '免费')
  })

  test('heads that the player has make room for others', async () => {
    await goTo(ShelfId.heads)
    for (const place of [201, 202, 203])
      expect(await game.see(`ware_place_${place}`)).not.toContain(word('mall_owned'))
  })

  test('cards cost their gold; closing the confirmation buys nothing', async () => {
    await goTo(ShelfId.dailyPicks)
    const price = Number(await game.see('ware_place_102 > txt_price'))
    expect(await changeOf(GOLD, () => game.taps('ware_place_102', 'btn_close'))).toBe(0)
    expect(await changeOf(GOLD, () => game.taps('ware_place_102', 'btn_type'))).toBe(-price)
    await closeRewards()
  })

  test('a chest is looked into, bought, and opens by itself', async () => {
    await goTo(ShelfId.chests)
    expect(await changeOf(DIAMOND, () => game.taps('ware_814012'))).toBe(0)
    await game.taps('ViewChestInfo > btn_confirm_cost')
    await game.taps('btn_skip')
    await closeRewards()
    expect([VOExchangeControl.getInstance().getExchange(814012)?.totleNum, held(Chest.silver)]).toEqual([
      1, 0,
    ])
  })

  test('the last chest that a limit allows is not offered again', async () => {
    await game.taps('ware_814015', 'ViewChestInfo > btn_confirm_cost', 'btn_skip')
    await game.see('ViewOpenCompensateRewardInfo')
    expect(await game.sees('ViewOpenCompensateRewardInfo > btn_buy')).toBe(false)
    await closeRewards()
    const told = hints()
    await game.taps('ware_814015')
    expect(told()).toEqual(['mall_limit_each_week'])
  })

  test('a board that came another way is not sold', async () => {
    give(role, [item(boards[1].id)])
    await goTo(ShelfId.maps)
    const wareOf = (board: number) =>
      VOExchangeControl.getInstance()
        .getExchangeGroupDataArray(814004)
        .find(({ exchangeData }) => exchangeData.exchangeItem[0].dropID === boards[board].id)!
    const [ware, other] = [wareOf(1), wareOf(2)]
    await game.see(`ware_${ware.exchangeData.id}`, word('mall_owned'))
    await game.taps(`ware_${ware.exchangeData.id}`)
    expect(await game.sees('ViewAlert')).toBe(false)
    give(role, ware.exchangeData.commonCost)
    const buyUnasked = () =>
      SendMall.__cs__p_role_onexchange({
        exchangeID: ware.exchangeData.id,
        exchangeNum: 1,
        groupID: 814004,
      })
    expect(await changeOf(ItemId.rainbow, async () => buyUnasked())).toBe(0)
    await game.taps(`ware_${other.exchangeData.id}`, 'ViewAlert > btn_cost')
    expect(held(boards[2].id)).toBe(1)
    await closeRewards()
    await game.see('heading_maps')
    for (const { exchangeData } of VOExchangeControl.getInstance().getExchangeGroupDataArray(814004))
      give(role, exchangeData.exchangeItem)
    await game.seeNo('heading_maps')
  })

  test('what a box over the shop leads to does not lie unseen behind the box', async () => {
    await goTo(ShelfId.maps)
    openMallBuy(VOItemFactory.createItemDataBy(GOLD)!)
    await game.see('ViewMallBuy')
    await goTo(ShelfId.bigChest)
    expect(await game.sees('ViewMallBuy')).toBe(false)
  })

  test("the confirmation plays an emote, and shows a partner's level and what looks give the heroes", async () => {
    const emote = emotes.party.id
    const [{ id: partner }] = partners
    openMallBuy(VOItemFactory.createItemDataBy(emote)!)
    await game.wait(600)
    await game.tap('ViewMallBuy > click')
    expect(ExpressionPlayer.getInstance().isPlaying(emote)).toBe(true)
    give(role, [item(partner, 3)])
    await game.taps('ViewMallBuy > btn_confirm')
    openMallBuy(VOItemFactory.createItemDataBy(partner)!)
    await game.see('ViewMallBuy > bar', word('hero_level_top'))
    await game.wait(600)
    await game.taps('ViewMallBuy > btn_confirm')
    for (const [look, gain] of [
      [1004, '+2%'],
      [618102, word('hero_skin_own_attack', 12)],
    ] as const) {
      openMallBuy(VOItemFactory.createItemDataBy(look)!)
      await game.see('ViewMallBuy > txt_info', gain)
      await game.wait(600)
      await game.taps('ViewMallBuy > btn_confirm')
    }
  })

  test('a daily limit holds on both sides until midnight', async () => {
    await goTo(ShelfId.gold)
    const told = hints()
    for (let bought = 0; bought < 5; bought++)
      expect(await changeOf(GOLD, () => game.taps('ware_814021', 'btn_type'))).toBe(500)
    await game.see('ware_814021', '已售罄')
    await game.taps('ware_814021')
    expect(told()).toContain('mall_limit_each_day')
    expect(
      await changeOf(GOLD, async () =>
        SendMall.__cs__p_role_onexchange({ exchangeID: 814021, groupID: 814002, exchangeNum: 1 }),
      ),
    ).toBe(0)
    await game.passDays()
    await game.see('ware_814021', '5/5')
  })

  test('the purses above home lead to what fills them, from the shop itself too', async () => {
    await game.taps('btn_pvp', 'btn_shop', 'item_gold')
    await game.see('ware_814021')
    await game.taps('item_dimand')
    await game.see('ware_product_1')
  })

  test.each([0, -3, 100_000])('the server sells no %d at once', async exchangeNum => {
    expect(
      await changeOf(DIAMOND, async () =>
        SendMall.__cs__p_role_onexchange({ exchangeID: 814022, groupID: 814002, exchangeNum }),
      ),
    ).toBe(0)
  })

  test('who lacks diamonds is led to those in the mail first', async () => {
    take(role, [item(DIAMOND, held(DIAMOND))])
    // More than may wait anywhere else: the way leads to the most.
    const gift = 30_000
    sendMail(role, { title: '礼物', fromName: '邮差', msg: '', annex: [item(DIAMOND, gift)] })
    const told = hints()
    await goTo(ShelfId.gold)
    await game.taps('ware_814022', 'btn_type', 'ViewEmail > btn_one_key_get')
    expect(told()).toContain('claim_first')
    // Beside the gift lies what nobody has claimed on the days before.
    await closeDrawnRewards()
    await game.taps('ViewEmail > btn_close')
    expect(held(DIAMOND)).toBeGreaterThanOrEqual(gift)
  })

  test('who lacks diamonds is offered some, and the offer closes when they are bought', async () => {
    nothingWaits()
    const owned = held(DIAMOND)
    take(role, [item(DIAMOND, owned)])
    await goTo(ShelfId.gold)
    await game.taps('ware_814022', 'btn_type', 'ViewMallQuickShop > ware_product_2', 'ViewAlert > btn_ensure')
    await closeRewards('600')
    await game.seeNo('ViewMallQuickShop')
    expect(held(DIAMOND)).toBe(600)
    take(role, [item(DIAMOND, 600)])
    await game.wait(3000)
    // The free ones stand there too.
    await game.taps('ware_814022', 'btn_type', 'ViewMallQuickShop > ware_814051')
    await game.seeNo('ViewMallQuickShop')
    expect(held(DIAMOND)).toBe(10)
    give(role, [item(DIAMOND, owned)])
  })

  test('the free box fills up to its limit, however long it stands', async () => {
    await game.passDays()
    await goTo(ShelfId.chests)
    await game.see('ware_timeBox', '2/2')
    for (const _ of [1, 2]) await game.taps('ware_timeBox').then(() => closeRewards())
    expect(await game.see('ware_timeBox', '03:59')).toMatch(/^03:59:\d\d$/m)
    expect(
      await changeOf(GOLD, async () => SendMall.__cs__p_role_receivetimeboxprize({ positionID: 1 })),
    ).toBe(0)
  })

  test("where nothing is sold, the week's gift and the free runes stay", async () => {
    tellPage({ __isToutiao: true })
    await goTo(ShelfId.activityGifts)
    expect(await game.see('gear_814601 > btn_free')).toBe(word('event_free'))
    expect(await game.sees('gear_814602')).toBe(false)
    await goTo(ShelfId.runeExtracting)
    await game.see('draw_runes > btn_free')
    tellPage({ __isToutiao: false })
  })

  test('the shop opens at the gift for which it calls, however far down that is', async () => {
    await goTo(ShelfId.dailyPicks)
    await game.taps('ware_place_101')
    openMall()
    await game.taps('gear_814601 > btn_free')
    await closeRewards('20')
    // Its chest opens by itself.
    await game.taps('btn_skip')
    await closeRewards()
  })
})

describe('for money', () => {
  test('the first purchase is doubled, the second is not', async () => {
    await goTo(ShelfId.diamonds)
    for (const amount of [120, 60]) {
      await game.taps('ware_product_1')
      await game.see('ViewAlert', '不会产生任何费用')
      expect(await changeOf(DIAMOND, () => game.taps('btn_ensure'))).toBe(amount)
      await closeRewards(String(amount))
    }
  })

  test.each([
    ['is declined', 'btn_cancel'],
    ['fails', 'btn_ensure'],
  ])('a payment that %s brings nothing', async (_, button) => {
    failing('browser_pay_result')
    expect(await changeOf(DIAMOND, () => game.taps('ware_product_3', `ViewAlert > ${button}`))).toBe(0)
  })

  test('an order is delivered once: over a cut line, and when it is reported twice', async () => {
    await game.taps('ware_product_1')
    const orderuuid = PlatformSdkControl.getInstance().rechargeValue
    const gained = await changeOf(DIAMOND, async () => {
      game.cutLine()
      await game.tap('btn_ensure')
      await closeRewards()
      SendLogin.__cs__p_recharge_role_weixingamemidaspay({ orderuuid })
    })
    expect(gained).toBe(60)
  })

  test('what is paid after another order was begun is shown as it is given', async () => {
    await game.taps('ware_product_1')
    const orderuuid = PlatformSdkControl.getInstance().rechargeValue
    await game.taps('btn_cancel')
    await game.wait(3000)
    await game.taps('ware_product_4', 'btn_cancel')
    SendLogin.__cs__p_recharge_role_weixingamemidaspay({ orderuuid })
    await closeRewards('x60')
  })

  test('tickets pay in place of money', async () => {
    sendMail(role, { title: '礼物', fromName: '邮差', msg: '', annex: [item(TICKET, 6)] })
    await game.wait(100)
    // Whoever has paid before doesn't pay money beside them.
    await game.taps('ware_product_1', 'ViewEmail > btn_one_key_get')
    await closeRewards()
    await game.taps('ViewEmail > btn_close')
    expect(await changeOf(DIAMOND, () => game.taps('ware_product_1', 'ViewTicketAlert > btn_buy'))).toBe(60)
    await closeRewards()
    expect(held(TICKET)).toBe(0)
    const told = hints()
    expect(
      await changeOf(DIAMOND, async () =>
        SendLogin.__cs__p_recharge_role_recharge({ rechargeID: 1, rechargeNum: 1, isTicket: true }),
      ),
    ).toBe(0)
    expect(told()).toEqual(['recharge_failure'])
  })

  test('two orders of a pack that may be bought once deliver one', async () => {
    const __pay = vi.fn()
    const usual = Reflect.get(globalThis, '__pay')
    tellPage({ __pay })
    const [{ rechargeID }] = RechargeControl.getInstance().randRecharge!.vecUnits
    for (const _ of [1, 2]) {
      SendLogin.__cs__p_recharge_role_recharge({ rechargeID, rechargeNum: 1 })
      await game.wait(200)
    }
    tellPage({ __pay: usual })
    vi.spyOn(RechargeResultControl.getInstance(), 'recieve').mockReturnValue()
    for (const [{ objJson }] of __pay.mock.calls)
      SendLogin.__cs__p_recharge_role_weixingamemidaspay({ orderuuid: objJson })
    await game.wait(200)
    expect([__pay.mock.calls.length, purchasesOf(role, rechargeID).total]).toEqual([2, 1])
    await closeDrawnRewards()
  })

  test('the first bonuses come back once all have been had', async () => {
    const told = hints()
    const isPraised = () => game.sees('ware_product_6 > txt_label')
    await goTo(ShelfId.bonusReset)
    await game.see('heading_limited > txt_time')
    await game.taps('service_reset > btn_use')
    expect(told()).toEqual(['activity_reset_first_diamon_recharge_tips'])
    for (const id of [3, 4, 5, 6]) deliver(role, RechargeTableData.getData(id)!, 1)
    expect(await isPraised()).toBe(false)
    await game.taps('service_reset > btn_use')
    await game.see('ware_product_1', word('mall_first_bonus', 60))
    expect(await isPraised()).toBe(true)
  })

  test('the entrance of timed packs stays for the one that lasts longest', async () => {
    const packs = [20, 60].map((seconds, at) => {
      const id = 814301 + at
      return [id, { refreshTime: now() + seconds, units: mapOf([[id, { buyNum: 0 }]]) }] as const
    })
    tell(role, roleMessages.Role_SynScoreRechargeData, {
      scoreRecharge: mapOf([[0, { groups: mapOf(packs) }]]),
    })
    await game.taps('btn_pvp')
    const isThere = []
    for (const seconds of [1, 25, 40]) {
      await game.wait(1000 * seconds)
      isThere.push(await game.hasEntrance('entrance_timeLimitShop'))
    }
    expect(isThere).toEqual([true, true, false])
  })

  test('the VIP card is sold once', async () => {
    const card = RechargeControl.getInstance().vipCardRechargeTableData!
    await goTo(ShelfId.monthCards)
    await game.taps('gift_vipCard > btn_buy', 'btn_ensure')
    await closeRewards('100')
    // Its chest opens by itself.
    await game.taps('btn_skip')
    await closeRewards()
    await goTo(ShelfId.monthCards)
    expect(await game.sees('gift_vipCard')).toBe(false)
    expect([MeControl.getInstance().isVip(), maySell(role, card, 1)]).toEqual([true, false])

    // On a later day whoever still taps it hears so, from the client and from the server.
    await stayAway(1)
    const told = hints()
    expect(RechargeControl.getInstance().buy(card.id)).toBe(false)
    SendLogin.__cs__p_recharge_role_recharge({ rechargeID: card.id, rechargeNum: 1 })
    await game.wait(300)
    expect(told()).toEqual(['UI_describe_53', 'recharge_off_sale'])
  })

  test('a month card pays on each of its days, renews, and ends', async () => {
    const cards = VoNewMonthCardControl.getInstance()
    await goTo(ShelfId.monthCards)
    await game.taps('gift_monthCard > btn_buy', 'btn_ensure')
    await closeRewards('300')
    await goTo(ShelfId.monthCards)
    expect(await changeOf(DIAMOND, () => game.taps('gift_monthCard > btn_buy'))).toBe(30)
    await closeRewards()
    expect(await changeOf(DIAMOND, async () => cards.requestDailyPrize(1))).toBe(0)
    // With nothing to claim it stands below the others again.
    await game.scroll('list_mall', 250)
    await game.taps('gift_monthCard > btn_second', 'btn_ensure')
    await closeRewards()
    const wins = Array.from({ length: 6 }, () => monthCardWinPrize(role).length)
    expect(wins).toEqual([1, 1, 1, 1, 1, 0])
    await stayAway(10)
    expect([cards.daysLeft(1), cards.duePrizes.length > 0]).toEqual([50, true])
    await stayAway(49)
    expect(cards.daysLeft(1)).toBe(1)
    await game.passDays()
    expect([cards.checkMonthCardState(), attribute(role, Attr.ROLE_ATTR_PRIVILEGE_MONTHCARDTIME)]).toEqual([
      0, 0,
    ])
  })
})

describe('for friends', () => {
  test('a share that fails earns nothing', () => {
    const shared = vi.fn()
    ShareControl.getInstance().shareMessageByID(shared, 2)
    failing('browser_share_result')
    ShareControl.getInstance().shareMessageByID(shared, 2)
    expect(shared).toHaveBeenCalledOnce()
  })

  test("the friends' prize is paid once, and takes its entrance with it", async () => {
    await game.passDays(8 - (new Date(now() * 1000).getDay() || 7))
    go.homeTab(HomeTab.home)
    await game.wait(1000)
    await game.closeGreetings()
    expect(await changeOf(DIAMOND, () => game.taps('entrance_friendHelp', 'btn_get'))).toBe(100)
    await closeRewards()
    await game.seeNo('entrance_friendHelp')
    expect(
      await changeOf(DIAMOND, async () => SendRole.__cs__p_role_condsharereceiveprize({ condShareID: 1 })),
    ).toBe(0)
  })
})

const dailyGoods = () =>
  VoRandShopControl.getInstance()
    .classifyObj.get(Shop.daily)!
    .vecPositions.map(({ shopItemID }) => shopItemID)

describe('for a video', () => {
  test('other daily goods come for a whole video only, and then after a wait', async () => {
    await goTo(ShelfId.dailyPicks)
    failing('browser_ad_result')
    await game.taps('heading_daily > btn_refresh', 'ViewCommonTips > btn_close')
    await game.see('heading_daily', '3/3')
    vi.restoreAllMocks()
    callPage('loadVideoADOver')
    const told = hints()
    const cards = () => [1, 3, 4].map(at => dailyGoods()[at])
    const before = cards()
    await game.taps('heading_daily > btn_refresh', 'heading_daily > btn_refresh')
    await game.see('heading_daily', '2/3')
    expect(cards().filter(id => before.includes(id))).toEqual([])
    expect(told().at(-1)).toBe('common_prompt_timeNoCome')
  })

  test('what was free is not lost with the goods that are replaced', async () => {
    await game.passDays()
    await goTo(ShelfId.dailyPicks)
    const bought = vi.spyOn(SendMall, '__cs__p_role_randshopbuy')
    const free = [GOLD, DIAMOND, ItemId.rainbow]
    const wealth = () => free.reduce((sum, id) => sum + held(id), 0)
    const before = wealth()
    await game.taps('heading_daily > btn_refresh')
    await game.see('heading_daily', '2/3')
    await game.see('ware_place_101', '免费')
    expect(bought).toHaveBeenCalledOnce()
    expect(wealth()).toBeGreaterThan(before)
  })

  test.each([
    ['btn_video', 1],
    ['btn_useTicket', 0],
  ])('who holds a ticket chooses: %s', async (button, left) => {
    give(role, [item(Good.adTicket, 1 - held(Good.adTicket))])
    await goTo(ShelfId.diamondSupplies)
    expect(await changeOf(DIAMOND, () => game.taps('ware_814051', button))).toBe(10)
    expect(held(Good.adTicket)).toBe(left)
  })
})

describe('draws', () => {
  test.each([
    [0, 10],
    [3, 7],
    [9, 1],
    [10, 10],
  ])('after %d draws a rune is %d away', (drawn, left) => {
    expect(VoLuckDrawControl.getInstance().getOneRuneExtractingNum(drawn)).toBe(left)
  })

  test('ten skins are shown card by card, handed out once, and can be drawn again', async () => {
    const MASK = Number(settings.settingOf('item_id_gold_mask'))
    await goTo(ShelfId.skinDraw)
    expect(await changeOf(MASK, () => game.taps('btn_extract_ten'))).toBe(-10)
    await game.until('the rewards', async () => {
      if (await game.sees('skipBtn')) await game.taps('skipBtn')
      else if (await game.sees('ViewSkinDrawAnimation > btn_confirm')) await game.taps('btn_confirm')
      return game.sees('ViewOpenCompensateRewardInfo')
    })
    await game.wait(3000)
    await game.see('ViewOpenCompensateRewardInfo > btn_buy', '10')
    await closeRewards()
  })

  test.each([
    ['gems', 5, Good.gemTicket],
    ['runes', 6, Good.runeTicket],
  ])('a ticket for %s lights their tab', async (_, tab, ticket) => {
    const isLit = () => game.sees(`mall_tab_${tab} > img_point`)
    await goTo(ShelfId.diamonds)
    take(role, [item(ticket, held(ticket))])
    await game.until('no light', async () => !(await isLit()))
    give(role, [item(ticket)])
    await game.until('the light', isLit)
  })

  test('the odds are those by which the server draws', async () => {
    await goTo(ShelfId.skinDraw)
    await game.taps('btn_info')
    await game.see('ViewSkinCommonInfo', '30')
    const groups = oddsOf(ShopActivity.skinDraw).filter(({ quality }) => quality !== undefined)
    expect(groups.reduce((sum, { amount }) => sum + Number.parseFloat(amount), 0)).toBeCloseTo(100, 1)
    // Those of which one is sure stand by themselves, whatever their quality.
    expect(groups[0]).toMatchObject({ name: word('event_odds_special'), amount: '3%' })
    expect(groups.at(-1)).toMatchObject({ name: word('event_odds_limited'), amount: '17%' })
    await game.taps('ViewSkinCommonInfo > btn_close')
  })

  test('five diamond chests open together, and five are bought again', async () => {
    const bought = () => VOExchangeControl.getInstance().getExchange(3)?.totleNum
    await goTo(ShelfId.bigChest)
    // Of two quick taps one buys.
    const button = await game.placeOf('draw_chest > btn_extract_ten')
    await game.tap(button)
    await game.wait(120)
    await game.tap(button)
    await game.see('ViewOpenCompensateRewardInfo > btn_buy', '1500')
    await game.wait(5000)
    await game.taps('ViewOpenCompensateRewardInfo > btn_buy')
    await game.wait(5000)
    await closeRewards()
    expect([bought(), held(Chest.diamond)]).toEqual([10, 0])
  })

  test('ten runes are drawn again from their rewards', async () => {
    await goTo(ShelfId.runeExtracting)
    await game.drag([320, 800], [320, 600])
    await game.wait(900)
    expect(await changeOf(DIAMOND, () => game.taps('draw_runes > btn_extract_ten', 'btn_ensure'))).toBe(-300)
    await game.wait(2000)
    expect(await changeOf(DIAMOND, () => game.taps('ViewOpenCompensateRewardInfo > btn_buy'))).toBe(-300)
    await closeRewards()
  })

  test("the day's free draw is had once", async () => {
    await goTo(ShelfId.stoneDraw)
    expect(await changeOf(Good.runeTicket, () => game.taps('btn_free'))).toBe(0)
    await closeRewards()
    const told = hints()
    VoLuckDrawControl.getInstance().requestLuckDraw(waysOf(49)[0], 1)
    await game.wait(300)
    expect(told()).toEqual(['refusal_limit'])
  })
})

test('whoever climbs fast has two offers in the shop, and it still opens at the free daily pick', async () => {
  await game.passDays()
  const best = attribute(role, Attr.ROLE_ATTR_MAX_SCORE)
  for (const score of [60, 500]) {
    setAttribute(role, Attr.ROLE_ATTR_MAX_SCORE, score)
    did(role, 'reachedScore', { count: score })
  }
  setAttribute(role, Attr.ROLE_ATTR_MAX_SCORE, best)
  await game.wait(600)
  openMall()
  await game.taps('ware_place_101')
  await game.see('ware_place_101', word('mall_claimed'))
})
