import { afterAll, beforeAll, expect, onTestFinished, test, vi } from 'vitest'
import { tellPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { BINGO_STAMP } from '@/modules/activity_bingo/bingos'
import { VoBingoLuckDrawControl } from '@/modules/activity_bingo/VoBingoLuckDrawControl'
import { ActivityLuckRaffleControl } from '@/modules/activity_luck_raffle/ActivityLuckRaffleControl'
import { EventType } from '@/modules/activitys/EventType'
import { milestonesOf } from '@/modules/activitys/milestones'
import { announce } from '@/modules/game_ad_popupwindow/PopUpWindowControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { SendActivity } from '@/modules/protocol/activity'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { game as lookups } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { relics, suits } from '../content/equipment'
import { BINGO_BALL, balls, bingos } from '../content/events/bingo'
import { tickets, VAULT_TICKET } from '../content/events/braveTreasure'
import { JIGSAW, layers } from '../content/events/jigsaw'
import { NEW_YEAR_CASH } from '../content/events/newYearCash'
import { shells } from '../content/events/train'
import { coins, WISHING_COIN } from '../content/events/wishingPool'
import { countOf, give, take } from '../server/bag'
import { did } from '../server/deeds'
import { dice } from '../server/dice'
import { endEvent, startEvent } from '../server/events/course'
import { deleteMails, mailsOf, sendMail } from '../server/mailbox'
import { takeAll } from '../server/prizes'
import { taskOf, taskPrizes } from '../server/tasks'
import { openAlone } from './play/eventLife'
import { buyOneYuanOffer } from './play/oneYuan'
import { rewardsShown } from './play/prizes'
import { type NodeGame, veteran } from './play/startGame'
import { pay, takeRewards, tap } from './play/steps'

// The rules that each of these events has of its own. What all draws share is in `drawBoards.test.ts`.

const POP_UP = 'ViewOpenCompensateRewardInfo'

let game: NodeGame
beforeAll(async () => {
  game = await veteran()
})
afterAll(() => game.stop())

const held = (id: number): number => countOf(game.onServer.role, id)

async function win(...names: string[]): Promise<void> {
  await tap(game, ...names)
  await takeRewards(game)
}

/** Until the test's end, the server's dice show this. */
function fixDice(share: number): void {
  const next = vi.spyOn(dice, 'next').mockReturnValue(share)
  onTestFinished(() => next.mockRestore())
}

test('a milestone counts from the one before it', () => {
  const steps = [10, 30, 60, 90].map(need => ({ need, prize: [], isTaken: need === 10 }))
  expect(milestonesOf(35, steps).map(({ value, max, state }) => `${value}/${max} ${state}`)).toEqual([
    '10/10 claimed',
    '20/20 can be claimed',
    '5/30 not reached',
    '0/30 not reached',
  ])
})

test('bingo: a line shows after the reward and pays once, and a new card pays the lines that were left', async () => {
  fixDice(0)
  const role = await openAlone(game, EventType.bingo, 'entrance_bingo')
  give(role, [balls(20)])
  await tap(game, 'btn_refresh')
  await game.see('ViewHintItem', '3')
  await tap(game, 'item_skip')
  for (let cell = 1; cell < 5; cell++) await win('btn_draw')
  await tap(game, 'btn_draw')
  await game.see(POP_UP)
  expect(await game.sees('item_91 > img_point')).toBe(false)
  await takeRewards(game)
  await game.see('item_91 > img_point')
  await game.wait(1000)

  const gold = held(ItemId.gold)
  const shown = rewardsShown()
  await win('item_91')
  await win('item_reward')
  SendActivity.__cs__p_activity_bingoluckdraw_receivebingoprize({ activityID: bingos[0].id, positionID: 91 })
  await game.wait(500)
  expect(held(ItemId.gold) - gold).toBe(shown(ItemId.gold))

  for (let cell = 0; cell < 10; cell++) {
    await win('btn_draw')
    await game.wait(1000)
  }
  const [diamonds, rainbows] = [held(ItemId.diamond), held(ItemId.rainbow)]
  const paid = rewardsShown()
  await tap(game, 'btn_refresh')
  await game.see('ViewAlert', word('bingo_ask_new_card', 9, 10))
  await tap(game, 'ViewAlert > btn_ensure')
  await game.see(POP_UP)
  expect(await game.sees('item_11 > img_back')).toBe(false)
  await takeRewards(game)
  expect([held(ItemId.diamond) - diamonds, held(ItemId.rainbow) - rainbows]).toEqual([
    paid(ItemId.diamond),
    paid(ItemId.rainbow),
  ])
  const left = held(BINGO_BALL)
  await game.tap('btn_draw')
  await game.wait(2500)
  expect([held(BINGO_BALL), await game.sees('item_35 > img_back')]).toEqual([left, true])
  expect(VoBingoLuckDrawControl.getInstance().recordOf(bingos[1].id)?.data.totalLuckDrawNum ?? 0).toBe(0)

  // Without balls: those that wait, the free ones of the day and those in the mail come first, then five are sold on the
  // spot, and then the shop is offered.
  take(role, [balls(held(BINGO_BALL))])
  await game.wait(200)
  await tap(game, 'btn_draw')
  await game.see('ViewHintItem', word('event_coins_wait', word('item_name_654002')))
  await win('milestone_15 > item')
  expect(held(BINGO_BALL)).toBe(3)
  await tap(game, 'ViewBingoTotalRewardPreview > btn_close')
  take(role, [balls(3)])
  await game.wait(200)
  await win('btn_draw', 'btn_free')
  take(role, [balls(held(BINGO_BALL))])
  await tap(game, 'btn_game')
  await win('btn_draw', 'btn_receive')
  await tap(game, 'ViewBingoTask > btn_close')
  take(role, [balls(held(BINGO_BALL))])
  sendMail(role, { title: '礼物', fromName: '邮差', msg: '', annex: [balls(1)] })
  await game.wait(200)
  await tap(game, 'btn_draw')
  await game.see('ViewEmail', '礼物')
  deleteMails(role, mailsOf(role))
  // Without its rows the panel is lower.
  await game.wait(200)
  await tap(game, 'ViewEmail > btn_close')
  for (let bought = 0; bought < 5; bought++) {
    take(role, [balls(held(BINGO_BALL))])
    await game.wait(200)
    await win('btn_draw', 'btn_type')
  }
  take(role, [balls(1)])
  await game.wait(200)
  await tap(game, 'btn_draw', 'btn_ensure')
  await game.see('list_shop')
  const stamps = held(BINGO_STAMP)
  await win('btn_exchange', 'good_6 > btn_cost', 'btn_type')
  expect(held(BINGO_STAMP)).toBe(stamps - 5)
  await tap(game, 'ViewBingoMain > btn_close', 'entrance_bingo')
  await game.see('viewGame')

  // The other bingo takes the same balls, and has free ones too.
  startEvent(role, EventType.beachBingo)
  take(role, [balls(held(BINGO_BALL))])
  await game.wait(500)
  await tap(game, 'btn_draw')
  await game.see('ViewBingoMain', word('event_10262'))
})

test('raffle: the arrow stops on the prize, free draws pause and run out, and missed ones can be bought', async () => {
  // Within the weight of the fourth of eight prizes.
  fixDice(0.5)
  const { role } = game.onServer
  go.homeTab(HomeTab.home)
  startEvent(role, EventType.luckRaffle)
  await game.wait(1000)
  expect(await game.hasEntrance('entrance_luckRaffle')).toBe(false)
  buyOneYuanOffer(role)
  await game.wait(500)
  await tap(game, 'entrance_luckRaffle')
  const diamonds = held(ItemId.diamond)
  const shown = rewardsShown()
  expect(await game.sees('btn_sign')).toBe(false)
  await win('btn_draw')
  expect(ActivityLuckRaffleControl.getInstance().view.m_item_wheel.m_img_arrow.rotation).toBe(135)
  await tap(game, 'btn_draw')
  SendActivity.__cs__p_activity_luckraffle_luckraffle({ activityID: 854200, type: 0 })
  SendActivity.__cs__p_activity_luckraffle_luckraffle({ activityID: 854200, type: 1 })
  await game.wait(500)
  expect(held(ItemId.diamond)).toBe(diamonds + shown(ItemId.diamond))

  await tap(game, 'btn_check')
  for (const left of [3, 2]) {
    await game.hide(61_000)
    await game.see('btn_draw', `剩${left}/4`)
    await win('btn_draw')
  }
  await win('milestone_3')
  await game.passDays(1)
  await game.see('btn_sign > txt_name', '1')
  await win('btn_sign')
  await game.seeNo('btn_sign')
  await game.see('btn_draw', '剩4/4')
})

test('brave vault: full luck brings a piece of a suit, and the others hear of it', async () => {
  fixDice(0.99)
  const role = await openAlone(game, EventType.braveTreasure)
  const pieces = (): number => suits.flatMap(suit => suit.pieces).reduce((sum, { id }) => sum + held(id), 0)
  const before = pieces()
  role.name = 'A,[b]'
  give(role, [tickets(50)])
  await tap(game, 'btn_skip')
  for (let draws = 0; draws < 40; draws += 10) await win('btn_ten')
  await game.see('txt_luck', '40/50')
  expect(pieces()).toBe(before)
  await tap(game, 'btn_skip', 'btn_ten')
  await game.see('ItemBraveTreasureGrand')
  await takeRewards(game)
  await game.see('txt_luck', '0/50')
  expect([pieces(), await game.sees('ItemBraveTreasureGrand')]).toEqual([before + 1, false])

  const owned = held(VAULT_TICKET)
  await win('milestone_10')
  expect(held(VAULT_TICKET)).toBe(owned + 2)
  await tap(game, 'ViewActivity > btn_close', 'entrance_activities', 'event_10801')
  await game.see('txt_hint', 'A,[b]')
})

test('where no money is taken, whoever lacks a ticket is shown those that diamonds buy', async () => {
  const money = vi.spyOn(lookups, 'mayRecharge').mockReturnValue(false)
  onTestFinished(() => money.mockRestore())
  const role = await openAlone(game, EventType.braveTreasure)
  take(role, [tickets(held(VAULT_TICKET))])
  await game.wait(200)
  await tap(game, 'btn_once')
  await game.see('gear_854104')
  expect(await game.sees('gear_854101')).toBe(false)
  await tap(game, 'ViewActivityBraveTreasureShop > btn_close')
})

test('wishing pool: nothing is wished without a choice, and the ninth wish brings what was chosen', async () => {
  const role = await openAlone(game, EventType.wishingPool)
  const [stones, cards] = [held(200000), held(111)]
  const shown = rewardsShown()
  await tap(game, 'btn_gowish')
  await game.see('choice_115 > txt_lock', '18')
  await tap(game, 'choice_200000', 'btn_conform')
  // A video brings free coins. Where there is none, nobody is told to wait for them.
  take(role, [coins(held(coins(1).dropID))])
  for (const __videoAdEnable of [true, false]) {
    tellPage({ __videoAdEnable })
    await tap(game, 'btn_gowish')
    expect(await game.sees('ViewAlert')).toBe(!__videoAdEnable)
  }
  await tap(game, 'ViewAlert > btn_cancel')
  tellPage({ __videoAdEnable: true })
  give(role, [coins(9)])
  for (let wish = 0; wish < 8; wish++) await win('btn_gowish')
  await tap(game, 'hero_card', 'choice_111', 'btn_conform')
  expect(held(111)).toBe(cards)
  await win('btn_gowish')
  expect([held(200000) - stones, held(111) - cards]).toEqual([shown(200000), 1])
  await game.see('txt_round', '2')
  await game.see('hero_card > img_ask')
})

test('wishing pool: who has taken the free coins of both pools hears that one of them has more tomorrow', async () => {
  const role = await openAlone(game, EventType.wishingPool)
  startEvent(role, EventType.firstWishes, { days: 1 })
  for (let pool = 0; pool < 2; pool++) {
    await win('btn_free')
    await game.wait(3000)
  }
  await tap(game, 'btn_free')
  await game.see('ViewHintItem', word('wish_pool_ad_refresh_time_tips'))
})

test('jigsaw: pieces leave after their reward, and the next picture pays only when this one is taken', async () => {
  const role = await openAlone(game, EventType.jigsaw)
  // The whole piece leads to its task, also where its reward lies.
  await tap(game, `piece_${layers[0].tasks[5].id} > item`)
  await game.seeNo('ViewActivityLegendaryJigsaw')
  await openAlone(game, EventType.jigsaw)
  // The day on which an event was joined counts, and each later one once.
  await game.see(`piece_${layers[0].tasks[0].id}`, '领取')
  startEvent(role, EventType.treasureHunt)
  await game.passDays(1)
  takeAll(taskPrizes(role, [853210]))
  expect(taskOf(role, 853211)?.taskCount).toBe(2)
  did(role, 'summoned', { fightType: 1, hero: 101, count: 160 })
  did(role, 'fought', { fightType: 1, count: 12 })
  did(role, 'killed', { fightType: 1, monsterType: 1, count: 300 })
  await game.wait(200)
  const { keys: announced } = VOTaskControl.getInstance().m_taskPopWindows_HashMap
  expect(layers.map(({ tasks }) => announced.includes(tasks[1].id))).toEqual([true, false, false])
  did(role, 'merged', { fightType: 1, hero: 101, count: 30 })
  did(role, 'openedChest', { item: 10001, count: 2 })
  did(role, 'gained', { item: 101, count: 20 })
  const gold = held(ItemId.gold)
  ServiceTask.getInstance().requestC_Role_TakeTask(layers[1].tasks[0].id)
  await game.wait(500)
  SendActivity.__cs__p_activity_receivelayertasklayerprize({ activityID: JIGSAW })
  await game.wait(500)
  expect(held(ItemId.gold)).toBe(gold)

  for (const { id } of layers[0].tasks) {
    expect(await game.sees('btn_receive')).toBe(false)
    await tap(game, `piece_${id} > txt_task`)
    expect(await game.sees(`piece_${id} > txt_task`)).toBe(true)
    await takeRewards(game)
    await game.seeNo(`piece_${id} > txt_task`)
  }
  const diamonds = held(ItemId.diamond)
  const shown = rewardsShown()
  await win('btn_receive')
  expect(held(ItemId.diamond)).toBe(diamonds + shown(ItemId.diamond))
  await win(`piece_${layers[1].tasks[0].id} > txt_task`)
})

test('Christmas: the visit is reported once, and a video pays a task once more', async () => {
  const reports = vi.spyOn(ServiceTask.getInstance(), 'requestC_Role_ClientTaskAddCount')
  const role = await openAlone(game, EventType.christmas)
  did(role, 'won', { fightType: 1, count: 2 })
  const gold = held(ItemId.gold)
  const shown = rewardsShown()
  await win('item_sign_up')
  await win('task_854602 > btn_receive')
  await game.see('event_15402 > img_point')
  await win('task_854602 > btn_ad')
  await game.see('task_854602 > img_done')
  await game.seeNo('event_15402 > img_point')
  expect(held(ItemId.gold)).toBe(gold + shown(ItemId.gold))
  expect(reports.mock.calls.filter(([, id]) => id === 854601)).toHaveLength(1)
})

test('wishing pool: whoever has bought all packs is not asked to buy one', async () => {
  const role = await openAlone(game, EventType.wishingPool)
  await tap(game, 'hero_card', 'choice_105', 'btn_conform', 'btn_packs')
  await win('gear_854822 > btn_ad')
  for (const id of [854823, 854823, 854823, 854824, 854824, 854825]) {
    await game.wait(3000)
    await pay(game, `gear_${id} > btn_buy`)
    await takeRewards(game)
  }
  await tap(game, 'ViewActivityWishingPoolRecharge > btn_close')
  take(role, [coins(held(WISHING_COIN))])
  await tap(game, 'btn_gowish')
  await game.see('ViewHintItem', word('utils_notEnough', '许愿币'))
  expect(await game.sees('ViewAlert')).toBe(false)
})

test('captain: where no money is taken, the chest is seen to open before the event goes', async () => {
  const money = vi.spyOn(lookups, 'mayRecharge').mockReturnValue(false)
  onTestFinished(() => money.mockRestore())
  await openAlone(game, EventType.captainTreasure)
  await tap(game, 'btn_open')
  await game.see(POP_UP)
  expect(await game.sees('ViewCaptainTreasure')).toBe(true)
  await takeRewards(game)
  await game.seeNo('ViewCaptainTreasure')
})

test('captain: a purchase unlocks the next chest, and shows how near the others are', async () => {
  const role = await openAlone(game, EventType.captainTreasure)
  await win('btn_open')
  await game.see('btn_recharge')
  startEvent(role, EventType.braveTreasure)
  await tap(game, 'event_10801', 'btn_shop')
  await pay(game, 'gear_854102 > btn_buy')
  await game.see(POP_UP)
  expect(await game.sees('ViewCaptainTreasurePopup')).toBe(false)
  await takeRewards(game)
  expect(await game.see('ViewCaptainTreasurePopup')).toMatch(/6.*再充12.*30.*再充50.*68/s)
  await tap(game, 'ViewActivityBraveTreasureShop > btn_close', 'event_15403')
  await game.seeNo('ViewCaptainTreasurePopup')
  await game.see('btn_open', '100')
})

test('captain: other news waits until the way to the chests has been read', async () => {
  const role = await openAlone(game, EventType.captainTreasure)
  did(role, 'raisedHero', { hero: relics[1].heroId, level: 5 })
  await tap(game, 'ViewActivity > btn_close', 'entrance_flashBag')
  await pay(game, 'ViewSeckillGiftBag > btn_recharge')
  announce({ icon: '', title: 'news', text: '' })
  await takeRewards(game)
  await game.see('ViewCaptainTreasurePopup')
  while (await game.sees('ViewCaptainTreasurePopup')) {
    expect(await game.sees('ItemPopUpWindow')).toBe(false)
    await game.wait(300)
  }
  await game.see('ItemPopUpWindow', 'news')
})

test('two trains that run together lead to each other', async () => {
  // The grand prize would lead on to the next floor.
  fixDice(0.99)
  const role = await openAlone(game, EventType.train, 'entrance_train')
  give(role, [shells(20)])
  await win('cell_2')
  startEvent(role, EventType.firstTrain)
  await game.see('btn_oneKey', '11')
  for (const left of ['12', '11']) {
    await tap(game, 'btn_other')
    await game.see('btn_oneKey', left)
  }
  // Either offers the free shells of both.
  for (let free = 0; free < 2; free++) {
    await game.wait(3000)
    await win('btn_ad')
  }
  await game.seeNo('btn_ad')
})

test('the red packets of the new year are silent outside their host', async () => {
  const sent = vi.spyOn(SendActivity, '__cs__p_activity_syncqqnewyearcashinfo')
  const { role } = game.onServer
  endEvent(role)
  go.homeTab(HomeTab.home)
  startEvent(role, EventType.newYearCash)
  await game.wait(1000)
  expect([await game.hasEntrance('entrance_newYearCash'), sent.mock.calls]).toEqual([false, []])
  expect(taskOf(role, NEW_YEAR_CASH + 1)).toBeUndefined()
})
