import { expect, test } from 'vitest'
import { tellPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { FightType } from '@/modules/battle/base/fightTypes'
import { PvpEndControl } from '@/modules/battle/public_ui/panel_pvp_end/PvpEndControl'
import { amountOf } from '@/modules/herocultivatemain/growth'
import { attributesOf } from '@/modules/herocultivatemain/vos/heroAttributes'
import { heldHero } from '@/modules/herocultivatemain/vos/heroLists'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { buyExchange } from '@/modules/mall/purchases'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { MoreMark } from '@/uikit/MoreMark'
import { DUSTS, legendGems } from '../content/legendGems'
import { soldPartners } from '../content/partners'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { attribute, setAttribute } from '../server/attributes'
import { change, countOf, give, take } from '../server/bag'
import { dice } from '../server/dice'
import { askFeatures } from '../server/features'
import { fighterOf, ownableHeroes } from '../server/fighters'
import { matchHeroesOf } from '../server/heroes'
import { ladderOf } from '../server/ladder'
import { gemsOf, wearGem, wornGem } from '../server/legendGems'
import { tellLineUps } from '../server/lineUpRecords'
import { sendMail } from '../server/mailbox'
import { lentGem, teamFighter, withGem } from '../server/modeTeams'
import { ownOrLent } from '../server/timedModes'
import { Duelist } from './play/Duelist'
import { nothingWaits } from './play/nothingWaits'
import { oneVeteran } from './play/oneVeteran'
import { takeRewards } from './play/steps'
import { endBattle } from './play/verdict'

const visit = oneVeteran()
const { tap, role, lastHint } = visit

const [rose, jade, tide, ember] = legendGems
const [DUST, FINE_DUST] = DUSTS
const TRIUMPH = 15005
const held = (id: number) => gemsOf(role()).find(({ stack }) => stack.id === id)
const CLOSE = 'ViewLegendStoneUpgrade > btn_close'

test('a level takes dust; missing dust is bought only if the box is ticked and the gold suffices', async () => {
  nothingWaits()
  await tap(
    'list_hero_cultivate_main',
    'tab_gems',
    `gem_${tide.id}`,
    'btn_strength',
    'btn_strength',
    'btn_strength',
  )
  expect([held(tide.id)!.stack.level, countOf(role(), DUST)]).toEqual([3, 5])
  expect(lastHint()).toBe('legend_stone_star_material_no_enough')

  take(role(), [item(ItemId.gold, countOf(role(), ItemId.gold))])
  await tap('item_dust', 'btn_strength')
  await visit.game.see('item_level', '5/20')
  give(role(), [item(ItemId.gold, 1300)])
  await visit.game.see('item_level', '20/20')
  await tap('btn_strength')
  expect([held(tide.id)!.stack.level, countOf(role(), DUST), countOf(role(), ItemId.gold)]).toEqual([
    4, 0, 1000,
  ])
})

test('what waits in the mail is claimed before gold buys it, ticked or not', async () => {
  const gold = countOf(role(), ItemId.gold)
  sendMail(role(), { title: '礼物', fromName: '邮差', msg: '', annex: [item(DUST, 25)] })
  await tap('btn_strength', 'ViewEmail > btn_one_key_get')
  await takeRewards(visit.game)
  await tap('ViewEmail > btn_close')
  expect([held(tide.id)!.stack.level, countOf(role(), DUST), countOf(role(), ItemId.gold)]).toEqual([
    4,
    25,
    gold,
  ])
  take(role(), [item(DUST, 25)])
})

test('a purchase that the page has not asked for levels nothing', async () => {
  buyExchange(825001, 25)
  await visit.game.wait(2000)
  expect([held(tide.id)!.stack.level, countOf(role(), DUST)]).toEqual([4, 25])
})

test('a double tap raises a gem by one level', async () => {
  const { stack } = held(tide.id)!
  give(role(), [item(DUST, 30)])
  const button = await visit.game.placeOf('btn_strength')
  for (let half = 0; half < 2; half++) {
    await visit.game.tap(button)
    await visit.game.wait(150)
  }
  expect([stack.level, countOf(role(), DUST)]).toEqual([5, 30])
  take(role(), [item(DUST, 5)])
  change(role(), [Object.assign(stack, { level: 4 })])
})

test('who lets gold buy the missing dust has not agreed to diamonds for the finer one', async () => {
  const { stack } = held(tide.id)!
  const diamonds = countOf(role(), ItemId.diamond)
  give(role(), [item(DUST, 15)])
  change(role(), [Object.assign(stack, { level: 7 })])
  await visit.game.see('item_level', '40/40')
  await tap('btn_strength', 'btn_strength')
  expect([stack.level, countOf(role(), ItemId.diamond)]).toEqual([8, diamonds])
  give(role(), [item(DUST, 25)])
  change(role(), [Object.assign(stack, { level: 4 })])
})

test('a tick for purchases ends with the visit', async () => {
  take(role(), [item(DUST, 20)])
  await tap('item_dust')
  await visit.game.see('item_level', '25/25')
  await tap(CLOSE, `gem_${tide.id}`)
  await visit.game.see('item_level', '5/25')
  give(role(), [item(DUST, 20)])
})

test('stars take shards', async () => {
  await tap('btn_awaken', 'btn_ensure', 'btn_awaken', 'btn_ensure', 'btn_awaken')
  expect([held(tide.id)!.starRow.star, countOf(role(), tide.fragmentId)]).toEqual([3, 10])
  expect(lastHint()).toBe('legend_stone_star_material_no_enough')
})

test('a worn gem leaves the lists, and the page counts its stars, as the server does, and its own attack', async () => {
  const onPage = () => amountOf(attributesOf(heldHero(101)!), 11)
  const onServer = () => amountOf(matchHeroesOf(role(), [101], 1)[0].bonus, 11)
  const [page, server] = [onPage(), onServer()]
  await tap('btn_set')
  expect(await visit.game.sees(`gem_${tide.id}`)).toBe(false)
  expect([onPage() - page, onServer() - server]).toEqual([3400, 400])
  await tap('item_stone', 'btn_set')
  expect(wornGem(role(), 1)).toBeUndefined()
  await tap('btn_set')
  // The other line-ups wear it too, those of a league, and the squads of the guild's war.
  const wearers = [1, 2, 6, 7, 10, 11].filter(array => wornGem(role(), array)?.stack.id === tide.id)
  expect(wearers).toEqual([1, 2, 6, 7, 10, 11])
})

test('a line-up that is used for the first time goes on with the gem worn last, not with that of the first one', async () => {
  await tap('team_2', `gem_${ember.id}`, 'btn_set', 'team_3')
  expect([1, 3, 6].map(array => wornGem(role(), array)?.stack.id)).toEqual([tide.id, ember.id, ember.id])
  await tap('team_1')
})

test("a worn gem's stars strengthen lent heroes too, and the fixed team that it is lent to", () => {
  const missing = ownableHeroes().find(({ id }) => !countOf(role(), id))!.id
  const attackIn = (array: number) => amountOf(ownOrLent(role(), missing, array).bonus, 11)
  wearGem(role(), 2, 0)
  expect(attackIn(1) - attackIn(2)).toBe(400)
  const team = teamFighter(role(), FightType.godVsDemon, 2, [ownOrLent(role(), missing, 2)])
  const [hero] = withGem(team, lentGem(role(), tide.id)).heroes
  expect(amountOf(hero.bonus, 11)).toBe(attackIn(1))
})

test('a missing gem says that it can be composed; it is composed once, and the page goes on with it', async () => {
  await tap('tab_missing')
  await visit.game.see(`gem_${jade.id}`, '可合成')
  await tap(`gem_${jade.id}`, 'btn_compound', 'btn_ensure')
  expect([countOf(role(), jade.id), countOf(role(), jade.fragmentId)]).toEqual([1, 20])
  await visit.game.see('btn_strength')
  await tap(CLOSE)
})

test('only shards that no gem needs are broken up, and dust becomes finer dust', async () => {
  const TRADE = 'ViewLegendStoneTrade'
  await tap('btn_info', 'btn_resolve', `${TRADE} > btn_reward`)
  await visit.game.see(TRADE, '没有多余的碎片')
  expect([rose, tide].map(({ fragmentId }) => countOf(role(), fragmentId))).toEqual([0, 10])
  expect(countOf(role(), DUST)).toBe(85)
  await tap(`${TRADE} > btn_close`, 'btn_info', 'btn_synth', `${TRADE} > btn_reward#0`)
  // No gem takes the finer dust yet, and the coarser one is needed.
  expect([DUST, FINE_DUST].map(id => countOf(role(), id))).toEqual([80, 1])
  // A gem's next level takes 15: no more of the coarser dust is used up than that.
  const { stack } = held(tide.id)!
  const { level } = stack
  change(role(), [Object.assign(stack, { level: 9 })])
  await tap(`${TRADE} > btn_reward#0`)
  expect([DUST, FINE_DUST].map(id => countOf(role(), id))).toEqual([10, 15])
  await tap(`${TRADE} > btn_close`)

  // Who could make what a level lacks is led to that, and not left to buy it.
  take(role(), [item(FINE_DUST, 15)])
  await tap('item_stone', 'btn_strength')
  expect(await visit.game.sees(TRADE)).toBe(false)
  give(role(), [item(DUST, 65)])
  await tap('btn_strength', `${TRADE} > btn_reward#0`, `${TRADE} > btn_close`)
  expect([DUST, FINE_DUST].map(id => countOf(role(), id))).toEqual([0, 15])
  change(role(), [Object.assign(stack, { level })])
  await tap(CLOSE)
})

test('where the card that opens gems early is not for sale, they are open, and stay so for who wears one', async () => {
  const best = attribute(role(), Attr.ROLE_ATTR_MAX_SCORE)
  const wears = (gemId: number) => {
    wearGem(role(), 1, gemId)
    tellLineUps(role())
  }
  wears(0)
  setAttribute(role(), Attr.ROLE_ATTR_MAX_SCORE, 1200)
  await visit.game.see('btn_jump_lifeCard')
  tellPage({ __iosShieldingRecharge: 1 })
  setAttribute(role(), Attr.ROLE_ATTR_MAX_SCORE, 1201)
  await visit.game.see('list_stone')
  tellPage({ __iosShieldingRecharge: 0 })
  wears(tide.id)
  setAttribute(role(), Attr.ROLE_ATTR_MAX_SCORE, 1202)
  await visit.game.wait(100)
  expect(await visit.game.sees('btn_jump_lifeCard')).toBe(false)
  setAttribute(role(), Attr.ROLE_ATTR_MAX_SCORE, best)
})

test('the tab leads to the draw, which shows an owned gem as it is; twenty draws bring one', async () => {
  const worth = () =>
    legendGems.reduce(
      (sum, { id, fragmentId }) => sum + 20 * countOf(role(), id) + countOf(role(), fragmentId),
      0,
    )
  const before = worth()
  dice.seed(1)
  await tap('btn_go', 'draw_gemDraw > ItemGoods')
  await visit.game.see('ViewLegendStoneUpgrade > btn_strength')
  await tap(CLOSE)
  for (let tens = 0; tens < 2; tens++) {
    await tap('btn_extract_ten')
    await visit.takeRewards()
  }
  dice.seed()
  expect(worth() - before).toBeGreaterThan(20)
})

test('a gem that only adds to a prize is not worn; that of the month card needs the lifetime card', async () => {
  const bonus = () =>
    askFeatures('monthCardBonus', role(), settings.privilege_month_card_prizeid.value).flat()
  const shown = () => VoNewMonthCardControl.getInstance().dailyPrizeOf(1)[0].dropNum
  give(role(), [item(15001), item(TRIUMPH)])
  await visit.game.wait(300)
  expect([wearGem(role(), 1, 15001), bonus(), shown()]).toEqual([false, [], 30])
  setAttribute(role(), Attr.ROLE_ATTR_LIFTTIME_CARD, 1)
  await visit.game.wait(300)
  expect([bonus(), shown()]).toEqual([[item(ItemId.diamond, 2)], 32])
})

test('the worn gem goes into the next battle, and its tile on the end screen opens its page', async () => {
  const { game } = visit
  const duelist = new Duelist(game)
  await tap('btn_pvp')
  await duelist.findBattle()
  expect(fighterOf(role(), ladderOf(role()).tally).gear!.pveFunctions.at(-1)).toBe(tide.worn!.id)
  await duelist.giveUp()
  await game.wait(3000)
  await tap('result_me > item_stone')
  await game.see('item_gem', word('common_level', 4))
  expect(await game.sees('btn_strength')).toBe(false)
  await tap(CLOSE)
  await duelist.goHome()
})

test('the Triumph Gem and the best partner add to a victory, under their names', async () => {
  const { game } = visit
  give(role(), [item(soldPartners[0].id)])
  const before = countOf(role(), ItemId.gold)
  await endBattle(game, { won: true })
  await game.wait(3000)
  await tap('btn_ensure')
  await game.see('list_details', '凯旋宝石')
  await game.see('list_details', '小鹦鹉')
  // They stand below the first two sources, where nobody would look without an arrow.
  const { displayObject } = PvpEndControl.getInstance().view.m_panel_reward.m_list_details
  expect(displayObject.children.some(child => child instanceof MoreMark && child.visible)).toBe(true)
  await game.see('list_reward', `x${countOf(role(), ItemId.gold) - before}`)
})
