import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest'
import { SceneControl } from '@/common/scene/SceneControl'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { tellPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { FlyItemControl } from '@/modules/gameItems/flyItem/FlyItemControl'
import { OpenBoxShowControl } from '@/modules/gameItems/OpenBoxShowControl'
import { OpenCompensateRewardInfoControl } from '@/modules/gameItems/OpenCompensateRewardInfoControl'
import { showRewards } from '@/modules/gameItems/showRewards'
import { WaitingBoxes } from '@/modules/gameItems/vos/WaitingBoxes'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HERO_WAY_STAR } from '@/modules/hero_ways/heroWay'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { type Drop, DropType, ItemId, ItemType } from '@/modules/item_datas/itemKinds'
import type { RealItem, VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { mallOnStage } from '@/modules/mall/mallTabs'
import { MeControl } from '@/modules/me_data/MeControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { go } from '@/modules/utils/go'
import { goods } from '../content/allGoods'
import { WHETSTONE } from '../content/equipment'
import { partners } from '../content/partners'
import { Chest } from '../content/prizes'
import { item } from '../content/rows'
import { countOf, give, hasRoomFor, stacksOf, take } from '../server/bag'
import { againstRobot } from '../tools/battle/setups'
import { type NodeGame, newPlayer } from './play/startGame'

const VIEW = 'ViewOpenCompensateRewardInfo'
const { gold, diamond } = ItemId
const [LEGEND, OWN_HEAD, OWN_FRAME, OWN_BOARD] = [115, 1002, 50001, 70001]

let game: NodeGame
beforeAll(async () => {
  game = await newPlayer()
})
afterEach(async () => {
  popUp().hideScene()
  vi.restoreAllMocks()
  await game.wait(100)
})
afterAll(() => game.stop())

const popUp = OpenCompensateRewardInfoControl.getInstance
const bag = VOItemControl.getInstance
const me = MeControl.getInstance
const trophies = (dropNum: number): Drop => ({ dropType: DropType.score, dropID: 0, dropNum })
const make = (id: number, count = 1) => VOItemFactory.createItemDataBy(id, false, count)!
const shown = () =>
  (popUp().view.m_list_reward.dataSource as VOItemBase[]).map(({ id, count }) => [id, count])
/** An item of a type of which the tables have none yet. */
const ofType = (type: number, count = 1): RealItem => {
  const made = make(OWN_HEAD, count)
  return Object.assign(made, { baseData: { ...made.baseData, type } })
}

/** What a feature does before it asks the server for something. */
function guard(): void {
  me().starDelayRefreshData()
  bag().setMonitorAddItem(true)
}

async function receive(rewards: readonly Drop[]): Promise<string> {
  const arrived = vi.fn()
  bag().once('ITEM_CHANGE', undefined, arrived)
  give(game.onServer.role, rewards)
  await game.until('items', () => arrived.mock.calls.length)
  showRewards(rewards)
  await game.see(VIEW)
  await game.wait(1000)
  return game.see(VIEW)
}

/** Chests that wait, and are never opened. */
function boxOpener(waiting: RealItem[]): WaitingBoxes {
  const boxes = WaitingBoxes.getInstance()
  Object.assign(boxes, { isAutoOpen: false, exchangeID: 7 })
  vi.spyOn(boxes, 'autoOpenBox').mockReturnValue()
  vi.spyOn(boxes, 'getSortChestList').mockReturnValue(waiting)
  vi.spyOn(boxes, 'countOf').mockImplementation(({ count }) => count)
  vi.spyOn(boxes, 'getBagTypeBoxNum').mockImplementation(() => waiting.length)
  return boxes
}

test('rewards that come one upon the other are all shown, whatever page opens meanwhile', async () => {
  const [first, second] = [vi.fn(), vi.fn()]
  showRewards([item(gold, 100), item(WHETSTONE, 3)], first)
  showRewards([item(diamond, 5), item(gold, 20), item(WHETSTONE, 4)], second)
  await game.see(VIEW)
  HomePageControl.getInstance().scene.showScene()
  showRewards([item(LEGEND)])
  expect(shown()).toEqual([
    [LEGEND, 1],
    [WHETSTONE, 7],
    [diamond, 5],
    [gold, 120],
  ])
  await game.wait(1000)
  await game.tap('list_reward')
  await game.seeNo(VIEW)
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([1, 1])
  expect(SceneControl.getInstance().isCheckNoSceneOpened()).toBe(true)
})

test('one that comes behind a loading screen is shown at home', async () => {
  const states = GameStateControl.getInstance()
  states.switchState(GameState.loading)
  showRewards([item(gold, 77)])
  await game.wait(500)
  expect(popUp().isOnStage).toBe(false)
  states.switchState(GameState.home)
  await game.see(VIEW, 'x77')
})

test('what is new is marked once, and duplicates say what they became', async () => {
  const { role } = game.onServer
  take(role, [item(gold, countOf(role, gold))])
  await game.wait(200)
  guard()
  const told = await receive([
    item(LEGEND),
    ...[OWN_HEAD, OWN_FRAME, OWN_BOARD].map(id => item(id)),
    item(gold),
  ])
  expect(told.match(/^新$/gm)).toHaveLength(1)
  expect(await game.see('item_compensate')).toBe('小狗头像  标准头像框  青青草地\n以上物品已拥有，转化为\n20')
  await game.tap('btn_confirm')
  expect(me().DelayRefreshData).toBe(false)

  // One that came without a pop-up.
  give(role, [item(OWN_HEAD)])
  await game.wait(200)
  expect(await receive([item(LEGEND)])).not.toMatch(/新|转化/)
})

test('a second one of anything that players can have only once is worth something', () => {
  const lost = goods.filter(each => each.maxNum && !each.expiryTime && !each.maxNumCompensate?.length)
  expect(lost).toEqual([])
})

test('the duplicates of a partner raise its level, and become diamonds at the highest', async () => {
  const { id } = partners.at(-1)!
  await receive([item(id, 3)])
  await game.see('item_compensate', word('item_partner_compensate_text'))
  expect(stacksOf(game.onServer.role).find(stack => stack.id === id)).toMatchObject({ count: 1, level: 3 })
  await receive([item(id)])
  await game.see('item_compensate', '转化')

  // A shop has another one for whoever can still raise theirs.
  const { role } = game.onServer
  const young = partners[0].id
  give(role, [item(young)])
  await game.wait(200)
  const mayGain = (one: number) => [hasRoomFor(role, [item(one)]), bag().getLeftAddCountByStaticId(one)]
  expect([young, id].map(mayGain)).toEqual([
    [true, 1],
    [false, 0],
  ])
})

test('trophies have a line of their own and fly on closing; runes have a cell each, and so have stars', async () => {
  const fly = vi.spyOn(me(), 'startFlyItem')
  showRewards([trophies(30), item(28), item(HERO_WAY_STAR, 2)])
  popUp().openCompensateReward([ofType(ItemType.rune, 3), undefined])
  expect(await game.see('txt_scoreNum')).toBe('30')
  expect(shown().map(([, count]) => count)).toEqual([2, 1, 1, 1])
  await game.tap('btn_confirm')
  expect(fly).toHaveBeenCalledExactlyOnceWith(
    expect.objectContaining({ x: 320, y: 568 }),
    expect.objectContaining({ id: 2, count: 30 }),
    0,
  )
})

test('gold waits until the player has seen it, and flies from its cell to the counter', async () => {
  const fly = vi.spyOn(FlyItemControl.getInstance(), 'startFlyItem').mockClear()
  const before = Number(await game.see('item_gold'))
  await receive([item(gold, 500)])
  await game.wait(6000)
  expect(await game.see('item_gold')).toBe(String(before))
  const [x, y] = await game.placeOf('list_reward > loader_icon')
  await game.tap('btn_confirm')
  expect(fly).toHaveBeenCalledOnce()
  expect(fly.mock.calls[0][0]).toMatchObject({ x: expect.closeTo(x, 0), y: expect.closeTo(y, 0) })
  await game.see('item_gold', String(before + 500))
})

test('with nothing to show, nothing keeps waiting', async () => {
  const then = vi.fn()
  guard()
  showRewards([trophies(30), item(12345)], then)
  expect([popUp().isOnStage, me().DelayRefreshData, then.mock.calls.length]).toEqual([false, false, 1])
  expect(await receive([item(gold)])).not.toContain('获得奖杯')
})

test('chests are left to their opener, and who waits for the last one waits on', async () => {
  const waiting = [ofType(ItemType.randomChest, 2)]
  const opener = boxOpener(waiting)
  const [afterLast, nextPopUp] = [vi.fn(), vi.spyOn(go, 'nextPopUp')]
  popUp().openCompensateReward(waiting, 0, null, afterLast)
  expect([popUp().isOnStage, opener.isAutoOpen]).toEqual([false, true])

  popUp().openCompensateReward([...waiting, make(gold, 9)])
  expect([shown(), opener.isAutoOpen]).toEqual([[[gold, 9]], false])
  await game.see('list_chest', 'x2')
  await game.tap('btn_confirm')
  expect(opener.autoOpenBox).toHaveBeenCalledTimes(2)
  expect([afterLast.mock.calls.length, nextPopUp.mock.calls.length]).toEqual([0, 0])

  waiting.length = 0
  popUp().openCompensateReward([make(diamond)])
  await game.tap('btn_confirm')
  expect([afterLast.mock.calls.length, nextPopUp.mock.calls.length]).toEqual([1, 1])
})

test('buying again needs its price, and leaves the guards of the new purchase on', async () => {
  const opener = boxOpener([])
  const buy = vi.fn(guard)
  mallOnStage.boughtFive = true
  me().setClintData(ClientSlot.diamondChestSkips, 1)
  const diamonds = bag().getCountByStaticId(diamond)
  popUp().boxID = 10311
  popUp().openCompensateReward([make(gold)], 0, null, null, buy, item(diamond, 100))
  await game.see('txt_num_lack', '500')
  await game.tap('btn_buy')
  await game.see('ViewHintItem', '钻石不足')
  expect(buy).not.toHaveBeenCalled()

  give(game.onServer.role, [item(diamond, 500 - diamonds)])
  await game.seeNo('txt_num_lack')
  // No second half of a double tap.
  await game.wait(500)
  await game.tap('btn_buy')
  expect([popUp().isOnStage, me().DelayRefreshData, opener.exchangeID]).toEqual([false, true, 7])
  expect(await receive([item(114)])).toContain('新')
})

test('a show takes no taps while it runs, comes back to the first row, and leaves no mask if it is cut short', async () => {
  const prizes = Array.from({ length: 24 }, () => item(101))
  popUp().openCompensateRewardAnimation(prizes)
  await game.wait(2200)
  await game.tap('mask')
  expect(popUp().isOnStage).toBe(true)
  const { scrollPane } = popUp().view.m_list_reward
  await game.until('the last row', () => scrollPane!.isAtBottom)
  await game.wait(500)
  expect([popUp().scene.layerMask, scrollPane!.scrollY]).toEqual([false, 0])
  await game.tap('btn_confirm')

  popUp().openCompensateRewardAnimation(prizes)
  await game.wait(300)
  SceneControl.getInstance().popScene(popUp().scene)
  await receive([item(gold, 3)])
  expect(shown()).toEqual([[gold, 3]])
  await game.tap('btn_confirm')
  await game.seeNo(VIEW)
})

test.each([
  ['in a plain browser', {}, 0, false],
  ['in a host that shares', { __isWeChatGame: true }, 0, true],
  ['while a chest waits', { __isWeChatGame: true }, 1, false],
  ['in a host that does not', { __isWeChatGame: true, __littleGameType: 2 }, 0, false],
])('whether a legend is shown off %s', async (_, host, chests, isOffered) => {
  const [__shareFlauntResults, __reportShareBehavior] = [vi.fn(), vi.fn()]
  tellPage({ ...host, __shareFlauntResults, __reportShareBehavior })
  boxOpener(chests ? [make(14)] : [])
  popUp().openCompensateReward([make(gold), make(LEGEND)])
  // The buttons fade in.
  await game.wait(200)
  expect((await game.screen()).includes('btn_flaunt')).toBe(isOffered)
  if (isOffered) {
    await game.tap('btn_flaunt')
    expect(__shareFlauntResults.mock.calls).toMatchObject([
      [{ heroID: LEGEND, shareID: 5, legend_hero_num: 2 }],
    ])
  }
  popUp().hideScene()
  expect(__reportShareBehavior.mock.calls.map(([action]) => action)).toEqual(isOffered ? [1, 2, 3] : [])
  tellPage({ __isWeChatGame: false, __littleGameType: 0 })
})

test('a tap that was meant for what lay there before closes no rewards', async () => {
  showRewards([item(gold)])
  await game.see(VIEW)
  for (const isOpen of [true, false]) {
    await game.tap([20, 900])
    expect(await game.sees(VIEW)).toBe(isOpen)
    await game.wait(400)
  }
})

test('what a battle has covered, or what was paid and comes in the middle of it, is shown at home', async () => {
  const seen = vi.fn()
  showRewards([item(gold, 7)], seen)
  await game.see(VIEW, 'x7')
  // The files of a chest's show are still on their way.
  vi.spyOn(PanelSubloadingControl.getInstance(), 'start').mockReturnValueOnce()
  OpenBoxShowControl.getInstance().showOpenBox(Chest.golden, [item(gold, 3)])
  await game.enterBattle(againstRobot(1))
  showRewards([item(gold, 5)])
  await game.wait(1000)
  expect([await game.sees(VIEW), seen.mock.calls.length]).toEqual([false, 0])
  GameStateControl.getInstance().switchState(GameState.home)
  await game.see(VIEW, 'x15')
  OpenCompensateRewardInfoControl.getInstance().hideScene()
  expect(seen).toHaveBeenCalledOnce()
})

test('the next player sees nothing of it', async () => {
  const then = vi.fn()
  showRewards([item(gold)], then)
  go.login()
  await game.seeNo(VIEW)
  expect(then).not.toHaveBeenCalled()
})
