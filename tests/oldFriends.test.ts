import { afterAll, expect, test } from 'vitest'
import { word } from '@/globals/word'
import { checkShowOrHideCard } from '@/modules/activity_old_friends/cardDiscount'
import { VoOldFriendsMainControl } from '@/modules/activity_old_friends/VoOldFriendsMainControl'
import { EventType } from '@/modules/activitys/EventType'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { DAILY_POINTS } from '@/modules/task/taskKinds'
import { RechargeTableData } from '@/staticdata/shop'
import { item } from '../content/rows'
import { SEASON_DAYS, seasonBonus } from '../content/seasons'
import { countOf, give } from '../server/bag'
import { did } from '../server/deeds'
import { absence } from '../server/events/calendar'
import { endEvent } from '../server/events/course'
import { annexOf, mailsOf } from '../server/mailbox'
import { showIdOf } from '../server/people'
import { rowOf } from '../server/tables'
import { maySell } from '../server/till'
import { anotherVeteran } from './play/anotherPlayer'
import { openInHub } from './play/eventLife'
import type { Player } from './play/Player'
import { veteran } from './play/startGame'
import { pay, takeRewards, tap } from './play/steps'

// Ann invites, and Ben comes back after a long time.

const ben = await veteran('Ben')
const ann = await anotherVeteran(ben, 'Ann')
afterAll(() => ben.stop())

const CHEAPER_CARD = rowOf(RechargeTableData, 856001)!

/** What the taps bring of an item. */
async function gain(game: Player, id: number, ...taps: string[]): Promise<number> {
  const before = countOf(game.onServer.role, id)
  await tap(game, ...taps)
  await takeRewards(game)
  return countOf(game.onServer.role, id) - before
}

test('an active player is paid once for sharing, and for returners and activity as far as they go', async () => {
  const { role } = ann.onServer
  await tap(ann, 'entrance_oldFriends', 'tab_invite')
  await ann.see('txt_id', showIdOf(role))
  expect(await gain(ann, ItemId.diamond, 'btn_bound')).toBe(30)
  await tap(ann, 'btn_bound')
  expect(await ann.sees('ViewOpenCompensateRewardInfo')).toBe(false)

  expect(await gain(ann, ItemId.diamond, 'tab_invited', 'btn_receive')).toBe(60)
  expect(await gain(ann, ItemId.gold, 'tab_activity', 'btn_receive')).toBe(800)
  await ann.seeNo('btn_receive')
  give(role, [item(DAILY_POINTS, 240)])
  expect(await gain(ann, ItemId.gold, 'btn_receive')).toBe(1500)
  expect(maySell(role, CHEAPER_CARD, 1)).toBe(false)
})

test('who was away comes back as a returning player, and binds the friend that was shown', async () => {
  absence(ben.onServer.role).lastPlayed -= 15
  await ben.passDays(1)
  await tap(ben, 'entrance_oldFriends')
  await ben.see('txt_time', '13')

  await ben.write('txt_friend_id', showIdOf(ben.onServer.role))
  await ben.tap('btn_bound')
  await ben.see('ViewHintItem', word('player_id_imput_tips'))
  await ben.write('txt_friend_id', showIdOf(ann.onServer.role))
  await tap(ben, 'btn_bound')
  await ben.see('ViewAlert', 'Ann')
  expect(await gain(ben, ItemId.diamond, 'btn_ensure')).toBe(100)
  await ben.see('txt_bound')
  await tap(ann, 'tab_invited')
  await ann.see('list_task', '2/3')
})

test('he signs in once a day, and his tasks unlock gifts', async () => {
  expect(await gain(ben, ItemId.gold, 'tab_sign', 'btn_ordinary')).toBe(2000)
  await ben.tap('btn_ordinary')
  await ben.see('ViewHintItem', word('old_friends_signed'))
  await ben.passDays(2)
  await ben.see('tab_sign > img_point')
  expect(await gain(ben, ItemId.diamond, 'btn_ordinary')).toBe(50)

  did(ben.onServer.role, 'fought', { fightType: 1 })
  expect(await gain(ben, ItemId.gold, 'tab_gift', 'btn_receive')).toBe(500)
  expect(await gain(ben, ItemId.gold, 'milestone_20 > click')).toBe(2000)
  await ben.seeNo('tab_gift > img_point')
})

test('he buys each month card once for less, and the tab goes with the present for both', async () => {
  await tap(ben, 'ViewFriendsActivityMain > btn_close', 'entrance_tasks', 'tab_daily')
  await ben.see('ItemTaskMonthCard > btn_buy', '18')
  await tap(ben, 'btn_close')
  await openInHub(ben, EventType.monthCards)
  await ben.see('gift_monthCard > btn_buy', '18')
  await tap(ben, 'btn_close', 'entrance_oldFriends', 'tab_cards')
  for (const card of ['gift_monthCard', 'gift_luxuryCard']) {
    await ben.wait(3000)
    await pay(ben, `${card} > btn_buy`)
    await takeRewards(ben)
    await ben.see(`${card} > btn_buy`, word('old_friends_card_bought'))
    await ben.see(card, word('new_month_card_tips_1', 30))
  }
  expect(maySell(ben.onServer.role, CHEAPER_CARD, 1)).toBe(false)
  // The golden chest in it brings the season's bonus.
  expect(await gain(ben, ItemId.rainbow, 'gift_bothCards > btn_buy')).toBe(20 + seasonBonus.golden)
  await ben.seeNo('tab_cards')
  await ben.see('milestone_20')
})

test('what they have earned and not claimed is mailed once, when the return and the season are over', async () => {
  const mailed = (game: Player): number[] =>
    mailsOf(game.onServer.role)
      .filter(({ letter }) => 'sources' in letter && letter.sources.includes('entrance_oldFriends'))
      .flatMap(mail =>
        annexOf(mail).flatMap(({ dropID, dropNum }) => (dropID === ItemId.diamond ? dropNum : [])),
      )
  endEvent(ben.onServer.role)
  // Two tasks pay 20 diamonds each, and their hearts reach the gift of 80.
  did(ben.onServer.role, 'openedChest', { item: 1, count: 3 })
  did(ben.onServer.role, 'gained', { item: 101, count: 30 })
  give(ann.onServer.role, [item(DAILY_POINTS, 600)])
  await ben.passDays(SEASON_DAYS - 2)
  // The mails bring what else has ended on the same day.
  expect(mailed(ben)[0]).toBeGreaterThanOrEqual(120)
  expect(mailed(ann).length).toBe(1)
  expect(mailed(ann)[0]).toBeGreaterThanOrEqual(60)
})

test('a second return sells no cards to who has bought them, and has no task for them', async () => {
  absence(ben.onServer.role).lastPlayed -= 15
  await ben.passDays(1)
  expect(VoOldFriendsMainControl.getInstance().m_signDay).toBe(1)
  expect(checkShowOrHideCard()).toBe(1)
})
