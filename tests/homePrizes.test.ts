import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { word } from '@/globals/word'
import { EventType } from '@/modules/activitys/EventType'
import { FightType } from '@/modules/battle/base/fightTypes'
import { HintControl } from '@/modules/hint/HintControl'
import { addDriftingButton } from '@/modules/homepage/panel_homepage/driftingButtons'
import { RewardCode, VOItemAchievementControl } from '@/modules/homepage/vos/VOItemAchievementControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { SendRole } from '@/modules/protocol/role'
import { SendThemeBox } from '@/modules/protocol/themebox'
import { SendTimeLockBox } from '@/modules/protocol/timelockbox'
import { ScoreAchievementTableData } from '@/staticdata/leagues'
import { RechargeTableData } from '@/staticdata/shop'
import { chests, RandomChest } from '../content/chests'
import { emotes } from '../content/emotes'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { setAttribute } from '../server/attributes'
import { countOf, give } from '../server/bag'
import { battleEnded } from '../server/battleEnd'
import { endEvent } from '../server/events/course'
import { rowOf } from '../server/tables'
import { addMedals, themeBoxOf } from '../server/themeBox'
import { maySell } from '../server/till'
import { type NodeGame, veteran } from './play/startGame'

let game: NodeGame
beforeAll(async () => {
  game = await veteran()
})
afterAll(() => game.stop())

const held = (id: number) => countOf(game.onServer.role, id)
const box = () => themeBoxOf(game.onServer.role)

const throughShow = () => game.taps('btn_skip', 'ViewOpenCompensateRewardInfo > btn_confirm')

test('a ready chest opens; a victory fills its slot and brings medals, doubled by the card', async () => {
  const gold = held(ItemId.gold)
  await game.taps('slot_1')
  // Who has 2400 trophies finds more than a newcomer, and reads how much.
  const inChest = 3.4 * chests.golden.gold
  await game.see('ViewOpenTimeLockBox', String(inChest))
  await game.taps('ViewOpenTimeLockBox > btn_open')
  await throughShow()
  expect(held(ItemId.gold)).toBe(gold + inChest)
  await game.see('slot_1 > txt_empty')
  battleEnded(game.onServer.role, { fightType: FightType.ladder, isWon: true, hasFought: true })
  await game.see('slot_1 > txt_unlock', '4小时')
  await game.see('ButtonHomeThemeBox', '90')
  expect(box()).toMatchObject({ boxLevel: 7, boxExp: 9, lastMedals: 20 })
})

test('one chest unlocks, one waits, a third may not; a skip costs by the time left and lets the next move up', async () => {
  await game.taps('slot_3', 'btn_timeUnlock', 'slot_1', 'btn_line_up', 'slot_2')
  await game.see('btn_buyVip')
  SendTimeLockBox.__cs__p_role_timelockboxbeginwait({ positionID: 2 })
  await game.taps('ViewOpenTimeLockBox > btn_close')
  SendTimeLockBox.__cs__p_role_timelockboxreceive({ positionID: 3, receiveCost: 3 })
  await game.wait(600)
  await game.see('slot_3 > txt_cost', '48')
  const diamonds = held(ItemId.diamond)
  await game.taps('slot_3', 'btn_cost1')
  await throughShow()
  expect(diamonds - held(ItemId.diamond)).toBeGreaterThanOrEqual(48 - chests.magic.diamonds[1])
  await game.hide(1000 * chests.golden.slot.seconds)
  await game.wait(1000)
  await game.see('slot_1 > txt_text3')
  await game.see('slot_2 > txt_text1')
})

test('the trophy road pays once, and its lower row only with the pass', async () => {
  const [gold, diamonds] = [held(ItemId.gold), held(ItemId.diamond)]
  const prize = rowOf(ScoreAchievementTableData, 1)!.scoreReward[0].dropNum
  await game.taps('ButtonHomeRoad', 'item_top#0')
  for (const type of [1, 2]) {
    SendRole.__cs__p_role_take_score_achievement({ type, id: 1 })
    await game.wait(300)
  }
  expect([held(ItemId.gold), held(ItemId.diamond)]).toEqual([gold + prize, diamonds])
  await game.see('item_gold', String(gold + prize))
  await game.taps('ViewTrophyRoad > btn_close')
})

test('the trophy road leads nobody to a prize that they had before they lost trophies', async () => {
  const hold = (trophies: number) => setAttribute(game.onServer.role, Attr.ROLE_ATTR_SCORE, trophies)
  hold(50)
  await game.see('ButtonHomeRoad', '2500')
  hold(4000)
  hold(50)
  await game.see('ButtonHomeRoad', word('trophy_road_done'))
})

test('ten co-op chests open together, with a show of their own', async () => {
  const cards = held(25)
  await game.taps('btn_open_ten', 'ViewOpenSpecialCards > btn_confirm', 'ViewOpenChestInfo > btn_confirm')
  expect([held(25), held(chests.battle.id)]).toEqual([cards - 100, 0])
  // With cards for one, a tap for ten says what is missing.
  const hints = vi.spyOn(HintControl.getInstance(), 'hint')
  await game.wait(600)
  await game.taps('btn_open_ten')
  expect(hints.mock.lastCall?.[0]).toBe('homePage_card_notEnough1')
  hints.mockRestore()
})

test("an event's button drifts while it is wanted", async () => {
  // The single recharge drifts in the same place.
  endEvent(game.onServer.role, EventType.singleCharge)
  await game.seeNo('drifting_1')
  const event = { isRunning: true, taps: 0 }
  addDriftingButton({ area: 1, icon: '', title: '', wanted: () => event.isRunning, open: () => event.taps++ })
  give(game.onServer.role, [item(ItemId.gold)])
  const first = await game.placeOf('drifting_1')
  await game.until('a drift', async () => String(await game.placeOf('drifting_1')) !== String(first))
  await game.tap('drifting_1')
  event.isRunning = false
  await game.seeNo('drifting_1')
  expect(event.taps).toBe(1)
})

test('the theme box pays in order and once; its pass is bought, and ends with the season', async () => {
  await game.taps('ButtonHomeThemeBox')
  await game.wait(4000)
  await game.taps('btn_double_medal', 'ViewAlert > btn_ensure', 'item_box#1')
  await game.see('请先领取前面的奖励')
  SendThemeBox.__cs__p_role_themeboxreceiveprize({ prizeLevel: 1, prizeLevelType: 2 })
  await game.taps('item_box#0', 'btn_confirm')
  SendThemeBox.__cs__p_role_themeboxreceiveprize({ prizeLevel: 9, prizeLevelType: 1 })
  await game.wait(300)
  expect(box().levelData).toEqual({ 1: { isPrize: true } })
  await game.taps('btn_vip', 'ViewThemeBoxBuyNewVip > btn_buy', 'ViewAlert > btn_ensure')
  await game.until('the pass', () => box().isRecharge)
  await game.wait(1000)
  if (await game.sees('btn_confirm')) await game.taps('btn_confirm')
  await game.taps('item_box_vip#0', 'btn_confirm')
  expect(box()).toMatchObject({ isExtraRecharge: false, levelData: { 1: { isRechargePrize: true } } })
  await game.scroll('list_theme', 700)
  await game.passDays(28)
  await game.see('item_exp', '0/18')
  await game.see('list_theme > txt_level#0', '1')
  await game.see('btn_vip')
  const [step] = VOItemAchievementControl.getInstance().m_voItemAchievementList
  expect(step.privilegeScoreReward, 'mailed with the pass, so the next one must not promise it').toBe(
    RewardCode.taken,
  )
})

test("the track offers its pass once a day; winter's has one pass, and no super levels", async () => {
  await game.taps('ViewThemeBox > btn_close')
  await game.passDays(56)
  await game.closeGreetings()
  await game.taps(
    'ButtonHomeThemeBox',
    'item_box#0',
    'btn_confirm',
    'ViewThemeBox > btn_close',
    'ButtonHomeThemeBox',
  )
  await game.see('ViewThemeBoxBuyVip')
  await game.taps('ViewThemeBoxBuyVip > btn_close', 'ViewThemeBox > btn_close', 'ButtonHomeThemeBox')
  expect(await game.sees('ViewThemeBoxBuyVip')).toBe(false)
  const { role } = game.onServer
  const sold = [settings.themeboxbuyvip_rechargeID, settings.themeboxbuymax_rechargeID].map(({ value }) =>
    maySell(role, RechargeTableData.getData(value)!, 1),
  )
  expect(sold).toEqual([true, false])
})

test('the track says when levels open that were reached before their time, and asks for no medals behind the last one', async () => {
  const taken = Array.from({ length: 8 }, (_, below) => [below + 1, { isPrize: true }])
  Object.assign(box(), { boxLevel: 11, boxExp: 39, levelData: Object.fromEntries(taken) })
  addMedals(game.onServer.role, 10)
  await game.taps('ViewThemeBox > btn_close', 'ButtonHomeThemeBox')
  await game.see('list_theme > 9')
  await game.see('list_theme > txt_time#1', word('themebox_opens_in', ''))
  // A pass brings prizes from the first level on.
  box().isRecharge = true
  addMedals(game.onServer.role, 1)
  await game.see('list_theme > txt_level#0', '1')
  Object.assign(box(), { boxLevel: 29, boxExp: 70 })
  addMedals(game.onServer.role, 20)
  await game.see('item_exp', word('UI_describe_115'))
  // A battle neither promises nor brings any, so nobody plays on for them.
  battleEnded(game.onServer.role, { fightType: FightType.ladder, isWon: true, hasFought: true })
  await game.wait(300)
  expect([MeControl.getInstance().ThemeMedalNum, box().lastMedals]).toEqual([0, 0])
})

test('the emote that a pass brings each season is not all of its prize for who has it', async () => {
  const { role } = game.onServer
  give(role, [item(emotes.starStruck.id)])
  Object.assign(box(), { isRecharge: true, boxLevel: 15 })
  SendThemeBox.__cs__p_role_themeboxreceiveprize({ prizeLevel: 15, prizeLevelType: 2 })
  await game.until('the chest', () => held(RandomChest.epicChoice))
  expect(held(emotes.starStruck.id)).toBe(1)
})
