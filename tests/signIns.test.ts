import { afterAll, beforeAll, expect, test } from 'vitest'
import { word } from '@/globals/word'
import { EventType } from '@/modules/activitys/EventType'
import { HomeTab } from '@/modules/home/homeTabs'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { leadToPrize, prizePlaces } from '@/modules/item_datas/unclaimed'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import { go } from '@/modules/utils/go'
import { DAY_SECONDS } from '@/utils/localDay'
import { WELCOME_BADGE } from '../content/events/welcome'
import { Chest, diamonds, Good } from '../content/prizes'
import { item } from '../content/rows'
import { countOf, give, take } from '../server/bag'
import { did } from '../server/deeds'
import { absence } from '../server/events/calendar'
import { startEvent } from '../server/events/course'
import { runsOf } from '../server/events/runs'
import { annexOf, type Mail, mailsOf } from '../server/mailbox'
import { worldOf } from '../server/roles'
import { taskOf } from '../server/tasks'
import { dayOf, now } from '../server/time'
import { type OtherGame, reload } from './play/anotherPlayer'
import { openInHub } from './play/eventLife'
import { type NodeGame, veteran } from './play/startGame'
import { pay, takeRewards, takeRewardsAndChest, tap } from './play/steps'

// What sign-ins and the weeks of newcomers and returners do beyond their first prize, which `eventLives` plays.

let game: NodeGame
beforeAll(async () => {
  game = await veteran()
})
afterAll(() => game.stop())

const held = (id: number): number => countOf(game.onServer.role, id)

const waitingDiamonds = (): number =>
  prizePlaces
    .flatMap(place => place.prizes())
    .reduce((sum, { dropID, dropNum }) => sum + (dropID === ItemId.diamond ? dropNum : 0), 0)

/** The diamonds that it costs. */
async function paidFor(...taps: string[]): Promise<number> {
  const before = held(ItemId.diamond)
  await tap(game, ...taps)
  await takeRewards(game)
  return before - held(ItemId.diamond)
}

test('the calendar of the first month begins with the day on which the role was made', async () => {
  await tap(game, 'entrance_monthSignIn')
  await game.see('day_26')
  await game.see('milestone_3')
  for (const name of ['day_25', 'btn_repair', 'milestone_7']) expect(await game.sees(name)).toBe(false)
  await tap(game, 'ViewMonthSignIn > btn_close')
})

test("the first week's tasks pay without a pop-up, all of a day at once, and later days wait", async () => {
  await tap(game, 'entrance_welcome', 'tab_2', 'btn_receive')
  await game.see('txt_score', '20')
  expect(await game.sees('ViewOpenCompensateRewardInfo')).toBe(false)
  expect(held(WELCOME_BADGE)).toBe(20)
  await game.see('milestone_20')
  await tap(game, 'ViewActivityCreateRole > btn_close')
})

test('the open task of the hero road floats up when it moves on, and its end opens the next leg', async () => {
  const { role } = game.onServer
  did(role, 'fought', { fightType: 1 })
  await game.wait(500)
  expect(await game.sees('ViewHeroRoadTaskPopup')).toBe(false)
  await tap(game, 'entrance_heroRoad', 'btn_receive')
  await takeRewards(game)
  await game.seeNo('ViewHeroRoadTaskPopup')
  did(role, 'fought', { fightType: 1 })
  await game.see('ViewHeroRoadTaskPopup', '2/3')
  await game.seeNo('ViewHeroRoadTaskPopup')

  did(role, 'fought', { fightType: 1 })
  did(role, 'openedChest', { item: 0, count: 3 })
  for (let link = 0; link < 2; link++) await paidFor('btn_receive')
  give(role, [item(101, 28)])
  await game.seeNo('ViewHeroRoadTaskPopup')
  // A new hero shows the progress, and counts in it.
  take(role, [item(102, countOf(role, 102))])
  give(role, [item(102)])
  await game.see('ViewHeroRoadTaskPopup', '29/30')
  await game.seeNo('ViewHeroRoadTaskPopup')
  // One that is only raised doesn't.
  take(role, [item(104, countOf(role, 104) - 1)])
  await game.wait(500)
  expect(await game.sees('ViewHeroRoadTaskPopup')).toBe(false)
  give(role, [item(101)])
  await paidFor('btn_receive')
  await tap(game, 'btn_receive')
  await takeRewardsAndChest(game)
  await game.see('txt_period', '2')
  await tap(game, 'ViewHeroRoad > btn_close')
})

test("a returner's gift finishes the task of its day", async () => {
  await tap(game, 'entrance_comeback')
  expect(await game.sees('day_2 > btn_get')).toBe(false)
  await paidFor('day_1 > btn_get')
  await tap(game, 'tab_task')
  await game.see('list_task > btn_receive')
  const thirdDay = 851453
  ServiceTask.getInstance().requestC_Role_ClientTaskAddCount(1, thirdDay)
  await game.wait(500)
  expect(taskOf(game.onServer.role, thirdDay)?.taskState).toBe(TaskState.open)
  await tap(game, 'btn_goto#0')
  await game.see('day_3')
  await tap(game, 'ViewRegression > btn_close')
})

test('a friend whom a returner has brought earns each prize once, by mail, and the page says so', async () => {
  const { role } = game.onServer
  const [friend] = worldOf(role).residents
  friend.created = now()
  friend.kept.bonds = { master: role.id, friends: [] }
  const before = mailsOf(role).length
  for (const count of [29, 160, 170]) did(friend, 'reachedScore', { count })
  expect(
    mailsOf(role)
      .slice(before)
      .map(({ letter }) => letter.annex![0].dropNum),
  ).toEqual([50, 100])
  await tap(game, 'entrance_comeback', 'tab_gift')
  const marks = [0, 1, 2].map(at => game.sees(`list_share > day_0#${at} > img_claimed`))
  expect(await Promise.all(marks)).toEqual([true, true, false])
  await tap(game, 'ViewRegression > btn_close')
})

test('missed days of the anniversary cost 10 each, and nothing on the premium track once it is bought', async () => {
  const { role } = game.onServer
  startEvent(role, EventType.signInGifts)
  await game.passDays(2)
  await tap(game, 'entrance_anniversary', 'entry_annSignIn')
  const purse = held(ItemId.diamond)
  take(role, [diamonds(purse - 19)])
  await tap(game, 'btn_retroactive')
  await game.see('ViewAlert', '20')
  // Enough of them wait in the mail.
  await tap(game, 'ViewAlert > btn_ensure', 'ViewEmail > btn_close')
  expect(held(ItemId.diamond)).toBe(19)
  expect(await paidFor('day_1', 'ViewAlert > btn_ensure')).toBe(10)
  give(role, [diamonds(purse)])

  await tap(game, 'btn_unlock')
  await pay(game, 'btn_buy')
  await game.seeNo('ViewSignInSendGiftsVipRewardPreview')
  await game.seeNo('btn_unlock')
  // The page has turned to the track that was bought.
  expect(await paidFor('btn_retroactive')).toBe(0)
  await tap(game, 'ViewSignInSendGifts > btn_close', 'btn_close')
})

test('a good gift waits two days, and five of them earn the final prize', async () => {
  startEvent(game.onServer.role, EventType.dailyGifts)
  await game.passDays(3)
  await openInHub(game, EventType.dailyGifts)
  await game.see('day_1', '已错过')
  await paidFor('day_2 > btn_get')
  const gold = held(ItemId.gold)
  await paidFor('day_3 > btn_cost')
  expect(gold - held(ItemId.gold)).toBe(300)
  await paidFor('day_4 > btn_get')
  await game.passDays(2)
  await tap(game, 'ViewActivity > btn_close')
  await openInHub(game, EventType.dailyGifts)
  await paidFor('day_5 > btn_get')
  await paidFor('day_6 > btn_cost')
  await tap(game, 'ViewActivity > btn_close')
  await openInHub(game, EventType.dailyGifts)
  // As long as it waited, whoever was short of diamonds was led to it.
  const before = waitingDiamonds()
  expect(await paidFor('day_0 > btn_get')).toBe(-100)
  expect(before - waitingDiamonds()).toBe(100)
  await tap(game, 'ViewActivity > btn_close')
})

test('repairs of a month cost 10, 15, 20 and 20, and so many days have a prize of their own', async () => {
  await game.passDays(7 - new Date(game.date).getDate())
  await tap(game, 'entrance_monthSignIn')
  expect(await paidFor('day_7')).toBe(0)
  const costs = []
  for (const day of [1, 2, 3, 4]) costs.push(await paidFor(`day_${day}`, 'btn_sign_cost'))
  expect(costs).toEqual([10, 15, 20, 20])
  // Who holds the month card is not asked, so the prices stand where they tap.
  await game.see('day_5', '20')
  await game.see('btn_repair', '40')
  await tap(game, 'btn_repair')
  await game.see('ViewCommonTips', '40')
  // Who buys the card on the way comes back to the question, and isn't offered it again.
  await tap(game, 'btn_goto')
  await game.see('gift_monthCard')
  await game.drag([320, 900], [320, 500])
  await game.wait(1500)
  await pay(game, 'gift_monthCard > btn_buy')
  await takeRewards(game)
  await tap(game, 'ViewActivity > btn_close')
  await game.see('ViewCommonTips', '40')
  expect(await game.sees('btn_goto')).toBe(false)
  // The fifth day brings 20 of them back.
  expect(await paidFor('btn_sign_cost')).toBe(20)
  expect(await game.sees('btn_repair')).toBe(false)
  expect(await paidFor('milestone_3')).toBe(-30)
  await game.see('txt_days', '7')
  await tap(game, 'ViewMonthSignIn > btn_close')
})

test('whoever lacks an advert ticket is led to the sign-in on the days that bring one', async () => {
  await game.passDays(10 - new Date(game.date).getDate())
  expect(held(Good.adTicket)).toBe(0)
  expect(leadToPrize(Good.adTicket, 1)).toBe(true)
  await tap(game, 'ViewMonthSignIn > btn_sign')
  await takeRewards(game)
  expect(held(Good.adTicket)).toBe(1)
  await tap(game, 'ViewMonthSignIn > btn_close')
})

test("a prize for so many days that is left at the month's end comes by mail, once", async () => {
  const { role } = game.onServer
  const isOwed = (mail: Mail) => annexOf(mail).some(({ dropID }) => dropID === Chest.silver)
  const known = mailsOf(role).map(({ id }) => id)
  absence(role).lastPlayed = dayOf() + 24
  await game.hide(24 * DAY_SECONDS * 1000)
  await game.passDays(2)
  const owed = mailsOf(role).filter(mail => !known.includes(mail.id) && isOwed(mail))
  expect(owed.map(mail => annexOf(mail).filter(({ dropID }) => dropID === Chest.silver))).toEqual([
    [item(Chest.silver)],
  ])
  // A new season has begun meanwhile, and greets at the next arrival.
  for (const tab of [HomeTab.shop, HomeTab.home]) {
    go.homeTab(tab)
    await game.wait(500)
  }
  await game.closeGreetings()
})

test('only who was away for more than two weeks is welcomed back', async () => {
  const { role } = game.onServer
  for (const [days, runs] of [
    [13, 0],
    [14, 1],
  ]) {
    absence(role).lastPlayed = dayOf() - days
    await game.passDays(1)
    expect(runsOf(role, 'OLD_ROLE_BACK')).toHaveLength(runs)
  }
  expect(await game.hasEntrance('entrance_comeback')).toBe(true)
})

test('whoever was away is greeted by the welcome page, then by the calendar, and by no offer for money', async () => {
  const again = await reload(game, game as OtherGame)
  again.lagMs = 300
  await again.reachHome()
  // What the login's answers bring is there from the first moment.
  expect(await again.see('btn_area')).toContain(word('entrance_comeback'))
  await tap(again, 'ViewRegression > btn_close', 'btn_sign')
  await takeRewards(again)
  await tap(again, 'ViewMonthSignIn > btn_close')
  expect(await again.sees('ViewUserNewFirstCharge')).toBe(false)
  await again.see('ViewHomePage')
})
