import { afterAll, expect, test, vi } from 'vitest'
import { callPage, tellPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { watchAd } from '@/modules/Advert/VideoAdControl'
import { EventType } from '@/modules/activitys/EventType'
import { eventNews, hasRedPoint, markSeen } from '@/modules/activitys/events'
import { openBondedFriends } from '@/modules/deedfriend/deedFriendWays'
import { openSignIn } from '@/modules/game_setting/panel_everydaysignin/openSignIn'
import { openDonation } from '@/modules/game_union/guildWays'
import { UnionWarBossInfoControl } from '@/modules/game_union/war_boss/UnionWarBossInfoControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { SeasonMainControl } from '@/modules/homepage/SeasonMainControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { openTasks } from '@/modules/task/openTasks'
import { go } from '@/modules/utils/go'
import { Chain } from '../content/events/packChains'
import { item } from '../content/rows'
import { give, take } from '../server/bag'
import { startEvent } from '../server/events/course'
import { addMedals } from '../server/themeBox'
import { join } from './play/guild'
import { veteran } from './play/startGame'

const game = await veteran()
await join(game)
give(game.onServer.role, [item(ItemId.adTicket)])
afterAll(() => game.stop())

const openWarBoss = () => UnionWarBossInfoControl.getInstance().openScene(1)

/** What the host lacks, how its page says so, where that would be met, and what must not be there then. */
test.each<[string, Record<string, unknown>, () => unknown, string]>([
  ['payments', { __iosShieldingRecharge: true }, () => game.tap('item_gold'), 'ViewMall'],
  ['sharing', { __isForbidSharing: true }, openBondedFriends, 'ViewDeedFriend > btn_share'],
  ['sharing and chat', { __isShieldShareAndChat: true }, openBondedFriends, 'ViewDeedFriend > btn_share'],
  ['chat', { __isShieldShareAndChat: true }, () => go.homeTab(HomeTab.guild), 'item_union_chat > group_send'],
  ['chat', { __isShieldShareAndChat: true }, openWarBoss, 'btn_team_challenge'],
  ['videos', { __videoAdEnable: false }, () => watchAd(0, () => {}), 'ViewCommonTips > btn_video'],
])('a host without %s offers none', async (_, lack, open, offer) => {
  const page = globalThis as Record<string, unknown>
  const usual = Object.fromEntries(Object.keys(lack).map(name => [name, page[name]]))
  const offers: boolean[] = []
  for (const values of [usual, lack]) {
    tellPage(values)
    go.homeTab(HomeTab.home)
    await game.wait(1000)
    await open()
    await game.wait(1000)
    offers.push(await game.sees(offer))
    for (const box of ['ViewDeedFriend', 'ViewCommonTips', 'ViewRoleHeadInfo', 'ViewUnionWarBossInfo'])
      await game.tapIfThere(`${box} > btn_close`)
    await game.wait(500)
  }
  tellPage(usual)
  expect(offers).toEqual([true, false])
})

test('where nothing is sold, tickets still draw gems, rules speak of no purchase, and no pass has prizes', async () => {
  const QQ_ON_IOS = { __platformQQ: 2 }
  const rule = () => word('captain_rule_unlock')
  const usual = rule()
  tellPage(QQ_ON_IOS)
  go.homeTab(HomeTab.shop)
  await game.see('mall_tab_5')
  expect(rule()).not.toBe(usual)
  go.homeTab(HomeTab.home)
  // Beyond the last level that this player can see.
  addMedals(game.onServer.role, 5000)
  await game.taps('ButtonHomeThemeBox')
  expect([await game.sees('item_box#0'), await game.sees('item_box_vip#0')]).toEqual([true, false])
  await game.see('text_next_level', '30')
  await game.taps('ViewThemeBox > btn_close')
  tellPage({ __platformQQ: 0 })
  expect(rule()).toBe(usual)
})

test('what only a video brings is not offered where there are neither videos nor tickets', async () => {
  const { voRole } = MeControl.getInstance()
  const offers: boolean[] = []
  startEvent(game.onServer.role, EventType.giftTrail)
  // The day's first red packet is due.
  await game.hide(600_000)
  for (const GMOpenAdTicks of [true, false]) {
    Object.assign(voRole, { GMOpenAdTicks })
    tellPage({ __videoAdEnable: GMOpenAdTicks })
    go.homeTab(HomeTab.home)
    // The packet's button looks again whenever it has drifted to its next place.
    await game.wait(3000)
    offers.push(await game.sees('drifting_0'))
    openSignIn()
    await game.see('ViewEveryDaySignIn')
    offers.push(await game.sees('btn_AD_get'))
    await game.taps('ViewEveryDaySignIn > btn_close')
    SeasonMainControl.getInstance().scene.showScene()
    await game.see('ViewSeasonMain')
    offers.push(await game.sees('group_extra'))
    await game.taps('ViewSeasonMain > btn_close')
    go.activity(EventType.monthCards)
    offers.push((await game.see('gift_luxuryCard > txt_info')).includes('商店刷新'))
    await game.taps('ViewActivity > btn_close')
    // The first pack of the chain is free, the second for a video, and those behind it can't be reached without one.
    go.activity(EventType.giftTrail)
    await game.see(`gear_${Chain.trail + 1}`)
    offers.push(await game.sees(`gear_${Chain.trail + 2}`))
    await game.taps('ViewActivity > btn_close')
    openDonation()
    await game.see('ViewUnionDonation')
    offers.push(await game.sees('item_video'))
    await game.taps('ViewUnionDonation > btn_close')
    openTasks(0)
    await game.see('ViewTaskMain')
    offers.push(await game.sees('ItemTaskTimeBox'), await game.sees('ViewTaskMain > btn_refresh'))
    await game.taps('ViewTaskMain > btn_close')
  }
  Object.assign(voRole, { GMOpenAdTicks: true })
  tellPage({ __videoAdEnable: true })
  expect(offers).toEqual([...Array(8).fill(true), ...Array(8).fill(false)])
})

test('what is free for a video calls only who can have one', async () => {
  const { role } = game.onServer
  const ticket = [item(ItemId.adTicket)]
  const events = [EventType.luckRaffle, EventType.braveTreasure, EventType.shellPacks]
  const calling = async () => {
    await game.wait(500)
    return events.filter(hasRedPoint)
  }
  for (const event of events) startEvent(role, event)
  await game.wait(1000)
  events.forEach(markSeen)
  expect(await calling()).toEqual(events)
  tellPage({ __videoAdEnable: false })
  expect(await calling()).toEqual(events)
  take(role, ticket)
  expect(await calling()).toEqual([])
  const news = vi.fn()
  eventNews.on('EVENT_NEWS', news, news)
  callPage('loadVideoADOver')
  expect(await calling()).toEqual(events)
  expect(news).toHaveBeenCalled()
})
