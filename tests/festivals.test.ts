/*
 * Plays seasonal events in the page as a player would, while calling the server's functions
 * directly to start events, report deeds and fill or empty the bag. One veteran account serves the
 * whole run, so its purse, bag and mails carry over from test to test. Amounts are therefore
 * compared with a balance read just before, or the item is taken away first. Between tests the
 * running event is ended and the page goes home, so a test that needs an event starts it itself.
 * Where luck matters, the dice are fixed before the step that rolls them.
 */
import { afterAll, beforeEach, expect, test, vi } from 'vitest'
import { tellPage } from '@/globals/PageGlobals'
import { word } from '@/globals/word'
import { ShopType } from '@/modules/activity_anniversary_elfshop/elfShopKinds'
import { VoActivityElfShopControl } from '@/modules/activity_anniversary_elfshop/VoActivityElfShopControl'
import { VoQueQiaoGameControl } from '@/modules/activity_qixi_festival/ActivityQueQiaoGame/VoQueQiaoGameControl'
import { ringPlaces } from '@/modules/activity_winter/lottery/ring'
import { VoActivityWinterControl } from '@/modules/activity_winter/vos/VoActivityWinterControl'
import { EventType } from '@/modules/activitys/EventType'
import { hasRedPoint } from '@/modules/activitys/events'
import { HomeTab } from '@/modules/home/homeTabs'
import { HomeTopBarControl } from '@/modules/homepage/HomeTopBarControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { leadToPrize } from '@/modules/item_datas/unclaimed'
import { itemOfDrop } from '@/modules/mall/shelves/wares'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { game as lookups } from '@/modules/utils/game'
import { go } from '@/modules/utils/go'
import { DAY_SECONDS } from '@/utils/localDay'
import { BLESSING_TOKEN } from '../content/events/benediction'
import { FEATHER } from '../content/events/qixi'
import { passTasks, winter } from '../content/passes'
import { Good } from '../content/prizes'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, give, take } from '../server/bag'
import { did } from '../server/deeds'
import { dice } from '../server/dice'
import { claimable, endEvent, startEvent } from '../server/events/course'
import { running } from '../server/events/runs'
import { mailsOf, tellChanged } from '../server/mailbox'
import { takeAll } from '../server/prizes'
import { advance, taskPrizes, taskRules, tellTasks } from '../server/tasks'
import { type OtherGame, reload } from './play/anotherPlayer'
import { openInHub } from './play/eventLife'
import { inMails } from './play/mails'
import { nothingWaits } from './play/nothingWaits'
import { veteran } from './play/startGame'
import { pay, takeRewards, tap } from './play/steps'

const game = await veteran()
const { role } = game.onServer
afterAll(() => game.stop())

// Restoring the mocks first keeps dice that one test has fixed from deciding the next one. It
// doesn't undo page flags or role attributes, so tests that change those put them back themselves.
// The wait lets the page follow before greetings are closed.
beforeEach(async () => {
  vi.restoreAllMocks()
  endEvent(role)
  go.homeTab(HomeTab.home)
  await game.wait(1000)
  await game.closeGreetings()
})

/**
 * Read from the server's bag and not from the page, so the tests check what was really paid or
 * received.
 */
const diamonds = (): number => countOf(role, ItemId.diamond)
/**
 * A function and not a constant, because the record is looked up at each use, after a test has
 * started the event. The exclamation mark checks nothing at run time, so call it only while the
 * pass is running.
 */
const pass = () => VoActivityWinterControl.getInstance().recordOf(winter.id)!
const seeHint = (text: string) => game.see('ViewHintItem', text)

/**
 * Starts a fresh run of the anniversary, then taps the entrance and the given names in order.
 * Without names it stops at the hub.
 */
async function openAnniversary(...way: string[]): Promise<void> {
  startEvent(role, EventType.anniversary)
  await tap(game, 'entrance_anniversary', ...way)
}

test('the hub leads to the skins of the shop', async () => {
  await openAnniversary('entry_annSkinShop')
  await game.see('ViewMall')
})

test('the pass rises by tasks and diamonds, its advanced rewards wait for the purchase, and the rest is mailed', async () => {
  await openAnniversary('entry_annPass', 'tab_tasks')
  // The task for coming by is finished already, and stands first.
  for (const [count, button] of [
    [1, word('UI_describe_57')],
    [199, 'btn_locked'],
  ] as const) {
    // The deed is reported to the server as if the player had summoned. The counts add up, 1 and
    // then 199 more, so the second pass stands at 200. Both times the button leads to the purchase
    // page, which is closed again for the next pass.
    did(role, 'summoned', { fightType: 1, hero: 101, count })
    await game.wait(500)
    await tap(game, button)
    await game.see('ViewActivityWinterRecharge')
    await tap(game, 'ViewActivityWinterRecharge > btn_close')
  }

  const before = diamonds()
  await tap(game, 'tab_levels', 'level_1 > btn_level_up')
  // Whoever comes daily needs to buy none.
  await game.see('ViewAlert', word('activitywinter_buy_exp', 20))
  await tap(game, 'ViewAlert > btn_cost')
  await game.see('txt_level', '1')
  // One level costs 50 diamonds here, and the level shown has to be 1 before the balance is
  // compared, so that the purchase has gone through.
  expect(diamonds()).toBe(before - 50)

  // Five opened chests finish another task. The suffix #1 picks the second button, since the first
  // belongs to the task for coming by. Claiming it lifts the pass from level 1 to 4.
  did(role, 'openedChest', { item: 1, count: 5 })
  await tap(game, 'tab_tasks', 'btn_receive#1')
  await takeRewards(game)
  await game.see('txt_level', '4')
  // The balance is read anew, because the purchase and the task's rewards may have changed it
  // since the last reading.
  const earned = diamonds()
  await tap(game, 'tab_levels', 'level_0 > list_itemReward')
  await takeRewards(game)
  expect(diamonds()).toBe(earned + 10)
  // The advanced rewards of the reached levels are still locked, and they must not raise the red
  // point. It comes back below, once the purchase has made them claimable.
  await game.seeNo('tab_levels > img_point')

  await tap(game, 'level_0 > list_itemAdvaceReward')
  await pay(game, 'btn_unlock_award')
  await game.seeNo('ViewActivityWinterRecharge')
  await game.see('tab_levels > img_point')
  // The account may hold older mails with diamonds, so only the difference across the end of the
  // event counts.
  const mailed = inMails(role, ItemId.diamond)
  endEvent(role, EventType.anniversary)
  // The advanced task that was left unclaimed still raises the pass, by a level with 100.
  expect(inMails(role, ItemId.diamond) - mailed).toBeGreaterThanOrEqual(300)
})

test('the next round may begin at once: the page closes, and what it asked', async () => {
  await openAnniversary('entry_annPass', 'level_1 > btn_level_up')
  await game.see('ViewAlert')
  await game.wait(1000)
  // No end is called in between: the new round starts while the page and its question are still
  // open, and both have to go.
  startEvent(role, EventType.anniversary)
  await game.seeNo('ViewActivityWinterMain')
  await game.seeNo('ViewAlert')
})

test('sixteen prizes lie clockwise on a ring of five by five', () => {
  // Each pair is column, then row, counted from the top left corner. A square of five has 5 * 5 -
  // 3 * 3 = 16 cells on its edge, so the last place, 0,1, lies just below the first.
  expect(ringPlaces(16, 5).join(' ')).toBe('0,0 1,0 2,0 3,0 4,0 4,1 4,2 4,3 4,4 3,4 2,4 1,4 0,4 0,3 0,2 0,1')
})

test('the ring goes on to its next round once the special prizes are won, but not beyond the last', async () => {
  await openAnniversary('entry_annPass', 'tab_lottery', 'checkbox_skip')
  // The dice always take the first prize that is left.
  vi.spyOn(dice, 'next').mockReturnValue(0)
  // The test draws 25 times, nine in each of two rounds and seven more, so the cost is handed out
  // in advance and no draw fails for lack of it.
  give(role, [item(pass().raffleCost!.dropID, 100)])
  for (const round of [1, 2]) {
    await game.see('txt_round', word('winter_round', round, 2))
    for (let slot = 1; slot <= 9; slot++) {
      // Asked before each of the nine draws, so the reset must not show up while special prizes
      // are left. With the dice at 0 the slots fall in order, 1 to 9.
      expect(await game.sees('btn_reset')).toBe(false)
      await tap(game, 'btn_play')
      await closeRewards()
      expect(pass().lastPrizeId).toBe(slot)
    }
    // After the ninth draw the first round offers the reset. The second is the last, so there the
    // button stays away although the special prizes are won.
    expect(await game.sees('btn_reset')).toBe(round === 1)
    if (round === 1) await tap(game, 'btn_reset', 'btn_ensure')
  }
  // Seven prizes, 10 to 16, are left in the last round. Drawing them empties the ring, and one
  // more tap is answered with a hint instead of a prize.
  for (let slot = 10; slot <= 16; slot++) {
    await tap(game, 'btn_play')
    await closeRewards()
  }
  await seeHint(word('activity_battle_pass_word_max'))
  await game.tap('btn_play')
  await seeHint(word('activity_battle_pass_word_receive_all'))
})

test('who lacks tickets is led to those that wait in the pass, and hears when it has no more', async () => {
  nothingWaits()
  startEvent(role, EventType.anniversary, { days: 1 })
  const tickets = item(pass().raffleCost!.dropID, 1)
  // Takes away whatever tickets the steps before have brought, so the draw is sure to lack one and
  // the answer depends only on what still waits in the pass.
  const drawWithout = async (): Promise<void> => {
    take(role, [item(tickets.dropID, countOf(role, tickets.dropID))])
    await tap(game, 'tab_lottery', 'btn_play')
  }
  await tap(game, 'entrance_anniversary', 'entry_annPass')
  await drawWithout()
  await seeHint(word('activity_battle_pass_word_lack_ticket'))

  did(role, 'recharged', { recharge: winter.id, count: 1 })
  const tasks = passTasks(winter).map(([{ id }]) => id)
  // Only the tasks of this pass are brought to their finish count. Their prizes are then taken on
  // the server without the page, which is why the page has to be told afterwards.
  for (const rule of taskRules) if (tasks.includes(rule.id)) advance(role, rule, rule.finishCount)
  takeAll(taskPrizes(role, tasks))
  tellTasks(role)
  await drawWithout()
  await seeHint(word('event_coins_wait', itemOfDrop(tickets)!.getName()))
  await game.see('panel_level_reward')

  // The first time reaches the last level, the second tells the page what was claimed.
  for (const _ of [1, 2]) {
    did(role, 'tookTask', { task: tasks[3] })
    // What is claimable is asked after the deed in each pass of the loop, since the deed can raise
    // the level and open further rewards.
    claimable(role, running(role, winter.id)!).forEach(takeAll)
  }
  await drawWithout()
  await seeHint(word('utils_notEnough', itemOfDrop(tickets)!.getName()))

  // With all of that claimed, the pass calls only for a draw.
  expect(hasRedPoint(winter.clientType)).toBe(false)
  // One ticket makes a draw possible, and that alone brings the red point back.
  give(role, [tickets])
  await game.wait(500)
  expect(hasRedPoint(winter.clientType)).toBe(true)

  // Its tasks promise no experience any more.
  await tap(game, 'tab_tasks')
  expect(await game.see('list_task')).not.toContain('x500')
})

test('who is led to what a pass has to claim comes to the tab that has it', async () => {
  // Claimed mails can't be the place where the wanted item waits, so the search has to end at the
  // pass.
  for (const mail of mailsOf(role)) mail.isClaimed = true
  tellChanged(role, mailsOf(role))
  startEvent(role, EventType.anniversary)
  // Takes the first part of the third entry, the task itself. It is finished below but not
  // claimed, so its prize is what waits.
  const [, , [merging]] = passTasks(winter)
  advance(role, taskRules.find(({ id }) => id === merging.id)!, merging.finishCount)
  tellTasks(role)
  await game.wait(500)
  const { dropID } = pass().raffleCost!
  // Asking for one more than the bag holds makes sure that something is lacking, whatever earlier
  // tests have left there.
  expect(leadToPrize(dropID, countOf(role, dropID) + 1)).toBe(true)
  await game.see('panel_task')
  await game.see('tab_levels > img_point')

  await tap(game, 'ViewActivityWinterMain > btn_close')
  await game.wait(10_000)
  // A plain visit, without a wanted item, opens the level rewards, whereas the search above opened
  // the tasks.
  go.activity(winter.clientType)
  await game.see('panel_level_reward')
})

/** A chest among them opens by itself. */
async function closeRewards(): Promise<void> {
  await takeRewards(game)
  await game.wait(500)
  // Taps an empty spot until the draw button is back. The 40 taps, 500 ms apart, bound this to
  // about 20 seconds, after which the caller's next step decides.
  for (let taps = 0; taps < 40 && !(await game.sees('btn_play')); taps++)
    await game.tap([320, 900]).then(() => game.wait(500))
}

test('the elf shop sells each ware once, refreshes three times for diamonds and twice for a video', async () => {
  // The last two refreshes are for a video, so the bag must not hold an ad ticket.
  take(role, [item(Good.adTicket, countOf(role, Good.adTicket))])
  await openAnniversary('btn_elf_shop')
  await game.see('ViewActivityElfShop')
  expect(HomeTopBarControl.getInstance().shownItems).toEqual([70, 71])
  // Whoever lacks some learns where it comes from.
  await tap(game, 'item_gold', 'ViewRoleHeadInfo > btn_close')

  const before = diamonds()
  const best: number[] = []
  // Notes the first recommended ware before each refresh and once after the last, six in all, so
  // that neighbours can be compared.
  const noteBest = () =>
    best.push(VoActivityElfShopControl.getInstance().getShopIDByType(ShopType.recommended)[0].shopID)
  for (const left of ['剩3/3', '剩2/3', '剩1/3']) {
    await game.see('txt_number_of_times', left)
    noteBest()
    // The place is kept, so that the second tap lands on the same spot even if the page has
    // changed under it. After the third paid refresh the page turns to the video ones, so that
    // round taps only once.
    const button = await game.placeOf('btn_refresh')
    // Of two quick taps one pays.
    await game.tap(button)
    await game.wait(150)
    if (left !== '剩1/3') await game.tap(button)
    await game.wait(500)
  }
  // The same roll twice would tend to bring the same ware twice, which makes this the hard case
  // for the rule that a refresh changes it.
  vi.spyOn(dice, 'next').mockReturnValue(0)
  for (const left of ['剩2/2', '剩1/2']) {
    await game.see('txt_number_of_times', left)
    noteBest()
    await tap(game, 'btn_refresh_1')
  }
  await game.see('txt_number_of_times', '剩0/2')
  noteBest()
  // Nobody pays for the ware that lies there already.
  expect(best.filter((ware, at) => ware === best[at - 1])).toEqual([])
  await game.tap('btn_refresh_1')
  await seeHint(word('common_prompt_refresh_max'))
  // Five taps were made on the paid button, but only three refreshes are charged, 30 diamonds
  // together. The two for a video cost none.
  expect(diamonds()).toBe(before - 30)

  await game.passDays(1)
  const counts = () => [70, 72, ItemId.gold].map(id => countOf(role, id))
  const [magic, favour, gold] = counts()
  await tap(game, 'goods_1', 'btn_type')
  await takeRewards(game)
  expect(counts()).toEqual([magic - 10, favour + 10, gold + 550])
  await game.tap('goods_1')
  await seeHint(word('UI_describe_305'))
  // What the player was asked about before midnight is gone after it, and nothing else is sold in its place.
  await tap(game, 'goods_2')
  // Other dice than the 0 used so far give the new day a different stock, while the question about
  // the old ware is still open. Confirming it must sell nothing.
  vi.spyOn(dice, 'next').mockReturnValue(0.999)
  await game.passDays(1)
  await game.tap('btn_type')
  await seeHint(word('mall_restocked'))
  await game.see('txt_number_of_times', '剩3/3')
  await game.seeNo('txt_bought')

  // The best ware costs both currencies, and one button pays them.
  const purse = () => [70, 71].map(id => countOf(role, id))
  const [left, apples] = purse()
  await tap(game, 'ite_top_reward', 'btn_type1')
  await takeRewards(game)
  // The top ware takes 100 of one currency and 15 of the other in a single purchase.
  expect(purse()).toEqual([left - 100, apples - 15])

  endEvent(role, EventType.anniversary)
  await game.see('ViewHomePage')
  expect(HomeTopBarControl.getInstance().shownItems).toEqual([ItemId.gold, ItemId.diamond])
})

test("a midnight during the video doesn't turn a free refresh of the elf shop into a paid one", async () => {
  await openAnniversary('btn_elf_shop')
  // The three paid refreshes have to be used up first, as only then does the button for the video
  // appear.
  for (let paid = 0; paid < 3; paid++) await tap(game, 'btn_refresh')
  const before = diamonds()
  await game.tap('btn_refresh_1')
  // A whole day hidden is sure to contain a midnight, so the paid refreshes are back at 3/3 when
  // the video ends.
  await game.hide(DAY_SECONDS * 1000)
  await game.wait(500)
  await game.see('txt_number_of_times', '剩3/3')
  expect(diamonds()).toBe(before)
})

test('every entry of the hub leads to its page', async () => {
  for (const [entry, page] of [
    ['annBlindBox', 'ViewActivityBlindBox'],
    ['annPass', 'ViewActivityWinterMain'],
    ['annSkinShop', 'ViewMall'],
  ]) {
    go.homeTab(HomeTab.home)
    await game.wait(500)
    await openAnniversary(`entry_${entry}`)
    await game.see(page)
  }
})

test('where no money is taken, the hub names no ranking by top-ups', async () => {
  // Seeing the entry once without the flag shows that its absence later is due to the flag. The
  // hub is then left and opened again.
  await openAnniversary()
  await game.see('entry_annRecharge')
  tellPage({ __iosShieldingRecharge: 1 })
  go.homeTab(HomeTab.home)
  await game.wait(500)
  await openAnniversary()
  await game.see('entry_annPass')
  expect(await game.sees('entry_annRecharge')).toBe(false)
  tellPage({ __iosShieldingRecharge: 0 })
})

test('feathers build the bridge to its end, one for two quick taps, and each reward is taken once', async () => {
  const score = attribute(role, Attr.ROLE_ATTR_SCORE)
  startEvent(role, EventType.qixi)
  // One point below the opening number has to hide the entrance. The real score is put back right
  // after, since the account is shared.
  setAttribute(role, Attr.ROLE_ATTR_SCORE, settings.activity_qixi_festival_open_cup_number.value - 1)
  await game.wait(500)
  expect(await game.sees('drifting_2')).toBe(false)
  setAttribute(role, Attr.ROLE_ATTR_SCORE, score)
  await tap(game, 'drifting_2')

  // Every feather counts ten times.
  vi.spyOn(dice, 'next').mockReturnValue(0.999)
  const feathers = countOf(role, FEATHER)
  await game.tap('btn_setUp')
  await game.wait(150)
  await tap(game, 'btn_setUp')
  // With the tenfold count one feather brings 100 of 600. The two taps, 150 ms apart, have cost
  // only one.
  await game.see('txt_progress', '100/600')
  expect(countOf(role, FEATHER)).toBe(feathers - 1)

  const gold = countOf(role, ItemId.gold)
  await tap(game, 'milestone_30 > click')
  await takeRewards(game)
  expect(countOf(role, ItemId.gold)).toBe(gold + 1000)
  const state = VoQueQiaoGameControl.getInstance().milestones.map(({ state }) => state)
  expect(state).toEqual(['claimed', 'can be claimed', 'not reached', 'not reached'])

  // Five more feathers lead from 100 to 600, the end of the bridge, where the build button gives
  // way to the blessing.
  await tap(game, ...Array<string>(5).fill('btn_setUp'))
  await game.see('loader_percfet_icon')
  expect(await game.sees('btn_setUp')).toBe(false)
  // The finger that has built goes on tapping, and the other button is there now.
  await tap(game, 'btn_bless')
  await game.wait(1000)
  // Six feathers went into the bridge, so the blessing tapped right after the last one has cost
  // nothing. The same tap a second later takes the seventh.
  expect(countOf(role, FEATHER)).toBe(feathers - 6)
  await tap(game, 'btn_bless')
  await takeRewards(game)
  expect(countOf(role, FEATHER)).toBe(feathers - 7)

  did(role, 'fought', { fightType: 1, count: 3 })
  await tap(game, 'btn_task', 'btn_receive')
  await takeRewards(game)
  await game.see('item_task', '3/10')
  await tap(game, 'btn_goto#0')
  await game.seeNo('ViewFestivalTask')
  await game.seeNo('ViewQixiFestival')
})

test('three gods give each multiple once in a round, and recharges bring three tokens a day', async () => {
  startEvent(role, EventType.benediction)
  take(role, [item(BLESSING_TOKEN, countOf(role, BLESSING_TOKEN))])
  await openInHub(game, EventType.benediction)
  await game.tap('item_god_1')
  await seeHint(word('benediction_not_enough_num'))

  for (const count of [100, 600, 600, 3000, 600]) did(role, 'recharged', { recharge: 0, count })
  expect(countOf(role, BLESSING_TOKEN)).toBe(3)
  const before = diamonds()
  const multiples: number[] = []
  // Counts the multiples still shown on the third god. The first blessing leaves two and the
  // second one. The third would leave none, but a new round begins and shows three again.
  const multiplesLeft = async () => {
    const seen = await Promise.all([5, 10, 30].map(times => game.sees(`item_god_3 > strike_${times}`)))
    return seen.filter(Boolean).length
  }
  for (const god of [2, 1, 3]) {
    await tap(game, `item_god_${god}`)
    await takeRewards(game)
    if (god !== 3) await game.see(`item_god_${god} > txt_num`)
    multiples.push(await multiplesLeft())
    if (god !== 3) await tap(game, `item_god_${god}`)
  }
  // The order of the multiples is up to the dice, but the sum isn't: 5 + 10 + 30 = 45, and ten
  // times that is 450. The three blessings cost 30 together.
  expect(diamonds()).toBe(before + 450 - 30)
  expect(multiples).toEqual([2, 1, 3])
  await game.see('txt_award_num', '450')
  await game.seeNo('item_god_2 > txt_num')
  await game.tap('item_god_1')
  await seeHint(word('benediction_upper_limit'))
})

test('where no money is taken, the last blessing is seen before the gods leave', async () => {
  vi.spyOn(lookups, 'mayRecharge').mockReturnValue(false)
  startEvent(role, EventType.benediction)
  // One token means that this blessing is the last. Its result has to stay visible until the
  // rewards are taken, and only then may the page close.
  give(role, [item(BLESSING_TOKEN)])
  await openInHub(game, EventType.benediction)
  await game.tap('item_god_1')
  await game.see('ViewOpenCompensateRewardInfo')
  await game.see('item_god_1 > txt_num')
  await takeRewards(game)
  await game.seeNo('ViewActivityBeless')
})

test("the birthday gift greets a later day's login once, and its ways lead out from under it", async () => {
  for (const clientType of [EventType.anniversary, EventType.train]) startEvent(role, clientType)
  await game.passDays(1)
  // The later steps have to use the reloaded game, since the gift greets a login and not the page
  // that was open before.
  const again = await reload(game, game as OtherGame)
  await again.reachHome()
  await again.until('the birthday gift', async () => {
    await again.closeGreetings()
    return again.sees('ViewCelebrationNewMain')
  })
  await again.wait(500)
  await tap(again, 'btn_receive')
  await takeRewards(again)
  // Each page is closed before the next button is tapped, and that button is on the gift's page,
  // so the gift must still be there underneath.
  await tap(again, 'btn_friends', 'ViewFriendsActivityMain > btn_close', 'btn_celebration')
  await tap(again, 'ViewTrainMain > btn_close', 'ViewCelebrationNewMain > btn_close')
  await again.closeGreetings()
  await again.see('ViewHomePage')
})
