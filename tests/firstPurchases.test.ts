import { afterAll, beforeAll, expect, test } from 'vitest'
import { tellPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { channelMidnight } from '@/modules/activity_first_charge/offers'
import { VoSevenDayLegendControl } from '@/modules/activity_sevenday_legend/vos/VoSevenDayLegendControl'
import { EventType } from '@/modules/activitys/EventType'
import { hasGift, shownEvent } from '@/modules/activitys/events'
import { HomeTab } from '@/modules/home/homeTabs'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { SendRole } from '@/modules/protocol/role'
import { go } from '@/modules/utils/go'
import { RechargeTableData } from '@/staticdata/shop'
import { item } from '../content/rows'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, take } from '../server/bag'
import { endEvent, startEvent } from '../server/events/course'
import { rowOf } from '../server/tables'
import { deliver, maySell } from '../server/till'
import { openInHub } from './play/eventLife'
import { inMails } from './play/mails'
import { rewardsShown } from './play/prizes'
import { type NodeGame, veteran } from './play/startGame'
import { pay, takeRewards, takeRewardsAndChest, tap } from './play/steps'

// What the offers for money do beyond their first purchase, which `eventLives` plays.

let game: NodeGame
beforeAll(async () => {
  game = await veteran()
})
afterAll(() => game.stop())

const held = (id: number): number => countOf(game.onServer.role, id)
const product = (id: number) => rowOf(RechargeTableData, id)!
const isOnSale = (id: number): boolean => maySell(game.onServer.role, product(id), 1)
const buyElsewhere = (id: number, count = 1) => deliver(game.onServer.role, product(id), count)

test('where nothing may be sold, the first purchases are not offered', async () => {
  for (const flag of ['__iosShieldingRecharge', '__isToutiao'])
    for (const isShielded of [true, false]) {
      tellPage({ [flag]: isShielded })
      AreaButtonsControl.getInstance().updateData()
      for (const entrance of ['entrance_firstCharge', 'entrance_oneYuan'])
        expect(await game.hasEntrance(entrance)).toBe(!isShielded)
    }
})

test('the one-yuan offer is bought once, and ends three days after the role was made', async () => {
  const { role } = game.onServer
  role.created -= 3 * 86_400 + 1
  expect(isOnSale(10)).toBe(false)
  role.created += 3 * 86_400 + 1

  await tap(game, 'entrance_oneYuan')
  await game.see('txt_time', '2')
  await pay(game, 'btn_buy')
  await takeRewards(game)
  await game.seeNo('ViewFirstRMBChargeTimeLimit')
  expect(await game.hasEntrance('entrance_oneYuan')).toBe(false)
  expect(isOnSale(10)).toBe(false)
})

test('the first charge pays one day at a time, however many were missed, and then makes way for more', async () => {
  const offersMore = async () => [
    await game.hasEntrance('entrance_newPlayerBox'),
    await game.hasEntrance('entrance_secondCharge'),
  ]
  expect(await offersMore()).toEqual([false, false])
  await tap(game, 'entrance_firstCharge')
  await pay(game, 'btn_charge')
  expect(isOnSale(851001)).toBe(false)
  await game.passDays(2)
  for (const day of [1, 2]) {
    await tap(game, `day_${day} > btn_get`)
    await takeRewards(game)
    expect(await game.sees('btn_get')).toBe(false)
    // What is still to come stays in sight on a device that sells nothing.
    tellPage({ __iosShieldingRecharge: true })
    expect(shownEvent(EventType.firstCharge)).toBeDefined()
    tellPage({ __iosShieldingRecharge: false })
    await game.passDays(1)
  }
  await tap(game, 'day_3 > btn_get')
  await takeRewardsAndChest(game)

  await game.see('gear_851003', '0/3')
  await game.see('ViewFirstCharge > txt_time', '天')
  await tap(game, 'ViewFirstCharge > btn_close')
  expect(await game.hasEntrance('entrance_firstCharge')).toBe(false)
  expect(await offersMore()).toEqual([true, true])
})

test('only the first tier asks before it is bought, and the page opens on the lowest with a reward', async () => {
  await tap(game, 'entrance_chargeTiers', 'tab_3', 'btn_buy')
  await game.see('ViewCommonTips')
  await pay(game, 'btn_ensure')
  await tap(game, 'tab_2')
  await pay(game, 'btn_buy')
  expect([851011, 851012, 851014].map(isOnSale)).toEqual([true, false, false])
  expect(await game.sees('btn_one_key')).toBe(false)

  await tap(game, 'ViewUserNewFirstCharge > btn_close', 'entrance_chargeTiers')
  await game.see('day_2 > click_locked')
  const before = held(ItemId.diamond)
  const shown = rewardsShown()
  await tap(game, 'btn_get')
  await takeRewards(game)
  expect(held(ItemId.diamond) - before).toBe(shown(ItemId.diamond))
  await tap(game, 'ViewUserNewFirstCharge > btn_close')
})

test("the channel's pack comes again when its clock says, whatever the server's day", async () => {
  startEvent(game.onServer.role, EventType.channelCharge)
  await openInHub(game, EventType.channelCharge)
  await pay(game, 'btn_buy')
  await takeRewards(game)
  expect(isOnSale(851006)).toBe(false)
  const seconds = game.date / 1000
  await game.hide((channelMidnight(seconds) - seconds) * 1000 - 2000)
  await game.see('txt_day_time', word('event_renews_in', ''))
  expect(isOnSale(851006)).toBe(false)
  await game.wait(3000)
  expect(isOnSale(851006)).toBe(true)
  await game.see('ViewFirstRechargeForTovrel > btn_buy')
  endEvent(game.onServer.role, EventType.channelCharge)
  go.homeTab(HomeTab.home)
})

test('a single recharge has a bonus to claim once; one that is left comes by mail', async () => {
  const { role } = game.onServer
  startEvent(role, EventType.singleCharge)
  await game.wait(500)
  expect(hasGift(EventType.singleCharge)).toBe(false)
  for (const id of [851021, 851022]) buyElsewhere(id)
  await game.wait(500)
  expect(hasGift(EventType.singleCharge)).toBe(true)
  await tap(game, 'drifting_1')
  const before = held(ItemId.gold)
  const shown = rewardsShown()
  await tap(game, 'gear_851021 > btn_free')
  await takeRewards(game)
  expect(held(ItemId.gold) - before).toBe(shown(ItemId.gold))
  expect((await game.placeOf('gear_851022'))[1]).toBeLessThan((await game.placeOf('gear_851021'))[1])

  const mailed = inMails(role, ItemId.gold)
  endEvent(role, EventType.singleCharge)
  expect(inMails(role, ItemId.gold) - mailed).toBe(12_000)
  await game.seeNo('ViewSingleRecharge')
  await game.seeNo('drifting_1')

  // Ordered before the end, and paid for after it.
  const late = inMails(role, ItemId.gold)
  buyElsewhere(851021)
  expect(inMails(role, ItemId.gold) - late).toBe(3000)
})

test('days of purchases earn the hero that was chosen last', async () => {
  startEvent(game.onServer.role, EventType.chargeDays, { days: 9 })
  expect([851200, 851210].map(isOnSale)).toEqual([false, false])
  for (const clientType of [EventType.legendWeek, EventType.chargeDays]) {
    await openInHub(game, clientType)
    await tap(game, 'btn_qiehuan', 'ViewAddHeroCard > hero_105', 'btn_qiehuan', 'ViewAddHeroCard > hero_106')
  }
  for (let day = 1; day <= 7; day++) {
    for (const id of day <= 5 ? [851200, 851210] : [851210]) {
      expect(isOnSale(id)).toBe(true)
      buyElsewhere(id)
      expect(isOnSale(id)).toBe(false)
    }
    await takeRewards(game)
    await game.passDays(1)
  }
  // Whoever is short of the hero's cards is led to them.
  const waiting = prizePlaces.flatMap(place => place.prizes())
  expect(waiting.filter(({ dropID }) => dropID === 106)).toEqual([item(106, 1), item(106, 2)])
  const before = held(106)
  for (const _prize of ['of the days', 'final']) {
    await tap(game, 'btn_get')
    await takeRewards(game)
  }
  await game.seeNo('ViewActivityTotalDayGift')
  await openInHub(game, EventType.legendWeek)
  await game.see('event_10600 > img_point')
  await tap(game, 'btn_get')
  await takeRewards(game)
  expect(held(106) - before).toBe(3)
  await game.seeNo('event_10600 > img_point')
  await game.passDays(1)
  await game.see('hero_card_add')
})

test('a day that was bought elsewhere is claimed where nothing is sold, without a word of buying more', async () => {
  startEvent(game.onServer.role, EventType.chargeDays, { days: 9 })
  await openInHub(game, EventType.chargeDays)
  await tap(game, 'btn_qiehuan', 'ViewAddHeroCard > hero_105')
  buyElsewhere(851200)
  const invitation = word('total_day_info', 5, 2)
  await game.see(invitation)
  tellPage({ __isToutiao: true })
  await tap(game, 'ViewActivity > btn_close')
  await openInHub(game, EventType.chargeDays)
  expect(await game.sees(invitation)).toBe(false)
  await tap(game, 'btn_get')
  await takeRewards(game)
  await game.seeNo('ViewActivityTotalDayGift')
  tellPage({ __isToutiao: false })
})

test('a legend above the best grade can be chosen only by who owns it', async () => {
  const { role } = game.onServer
  const [LACKED, OWNED] = [111, 106]
  const chosen = () => VoSevenDayLegendControl.getInstance().serverdata!.selectedItem
  const best = attribute(role, Attr.ROLE_ATTR_MAX_SCORE)
  take(role, [item(LACKED, held(LACKED))])
  setAttribute(role, Attr.ROLE_ATTR_MAX_SCORE, 299)
  for (const selectedItem of [OWNED, LACKED]) {
    SendRole.__cs__p_role_sevendaylegendselectprize({ selectedItem })
    await game.wait(500)
  }
  expect(chosen()).toBe(OWNED)
  setAttribute(role, Attr.ROLE_ATTR_MAX_SCORE, best)
  SendRole.__cs__p_role_sevendaylegendselectprize({ selectedItem: LACKED })
  await game.wait(500)
  expect(chosen()).toBe(LACKED)
})

test("a journey's stages open with the hero's level, and their limits outlast a change of hero", async () => {
  startEvent(game.onServer.role, EventType.legendJourney)
  await openInHub(game, EventType.legendJourney)
  await tap(game, 'btn_qiehuan', 'ViewAddHeroCard > hero_105')
  expect([851221, 851223, 851224].map(isOnSale)).toEqual([true, true, false])
  await tap(game, 'item_card')
  await game.see('btn_upgrade')
  await tap(game, 'ViewHeroCultivateNewInfo > btn_close')
  buyElsewhere(851221, 2)
  await tap(game, 'btn_qiehuan', 'ViewAddHeroCard > hero_106')
  await game.see('stage_1 > item_pool_2', '0/2')
  expect(isOnSale(851221)).toBe(false)
  go.homeTab(HomeTab.home)
})

test('spending raises the VIP level and opens its gift; 5000 yuan make an ambassador', async () => {
  await game.findEntrance('entrance_privilege')
  await game.see('entrance_privilege > img_point')
  await tap(game, 'entrance_privilege')
  await game.see('txt_vip', '3')
  const before = held(ItemId.diamond)
  await tap(game, 'gear_1 > btn_cost')
  await takeRewardsAndChest(game)
  await tap(game, 'gear_0 > btn_free')
  await takeRewards(game)
  await tap(game, 'ViewActivityPrivilege > btn_close')
  expect(held(ItemId.diamond)).toBe(before - 30)
  expect(await game.hasEntrance('entrance_privilege > img_point')).toBe(false)

  expect(await game.hasEntrance('entrance_nobleAmbassador')).toBe(false)
  buyElsewhere(851024, 40)
  await tap(game, 'entrance_nobleAmbassador')
  await game.see('txt_charge', '5')
})
