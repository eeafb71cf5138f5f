import { afterAll, expect, test } from 'vitest'
import { word } from '@/globals/word'
import type { UI_ItemDeedFriendPrize } from '@/guicode/viewuicode/game_deedfriend'
import { openBondedFriends } from '@/modules/deedfriend/deedFriendWays'
import { DeedFriendControl } from '@/modules/deedfriend/panel/DeedFriendControl'
import { VODeedFriendControl } from '@/modules/deedfriend/vos/VODeedFriendControl'
import { VoCondShareControl } from '@/modules/game_cond_share/vo/VoCondShareControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { leadToPrize } from '@/modules/item_datas/unclaimed'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { deedfriend } from '@/modules/protocol/deedfriend'
import { setAttribute } from '../server/attributes'
import { countOf } from '../server/bag'
import { inviterOf } from '../server/messages/bondedFriends'
import { showIdOf } from '../server/people'
import { tell, worldOf } from '../server/roles'
import { int64Of, mapOf } from '../server/wire'
import { zones } from '../server/zones'
import { openAnother, reload } from './play/anotherPlayer'
import { newPlayer } from './play/startGame'
import { takeRewards } from './play/steps'

const game = await newPlayer()
afterAll(() => game.stop())

/** Above it stand the friends who are beyond it. */
const HIGHEST_MARK = 1

const friends = () => VoCondShareControl.getInstance().last?.players.filter(Boolean).length

test('the day’s prize for an invitation calls until it is taken', async () => {
  const store = VODeedFriendControl.getInstance()
  openBondedFriends()
  await game.taps('btn_daily', 'ViewDailyInvite > btn_invite')
  await game.until('a prize', () => store.hasPrizes)
  await game.taps('btn_get')
  await takeRewards(game)
  expect(store.hasPrizes).toBe(false)
  await game.taps('ViewDailyInvite > btn_close', 'ViewDeedFriend > btn_close')
})

test('a friend who comes by the link counts, and only once', async () => {
  const { role } = game.onServer
  setAttribute(role, Attr.ROLE_ATTR_LEVEL, 3)
  await game.taps('ViewLevelChange > btn_confirm')
  await game.until('the call', () => friends() === 0)
  const guest = await openAnother(game, `?shareDeedFriendMasterID=${showIdOf(role)}&intoGameType=2`)
  await guest.logIn('Guest')
  // At once: a newcomer may reload, or leave, long before home.
  await game.until('a bond', () => VODeedFriendControl.getInstance().m_allFriendList.length === 1)
  await guest.reachHome()
  await game.until('a friend', () => friends() === 1)

  // A test build can play the guest by hand.
  const { ShareTestControl } = await guest.load<typeof import('@/modules/game_share_test/ShareTestControl')>(
    '/src/modules/game_share_test/ShareTestControl.ts',
  )
  ShareTestControl.getInstance().scene.showScene()
  await guest.see('ViewShareTest')
  await guest.wait(600)
  await guest.write('txt_input_ID', showIdOf(role))
  await guest.tap('btn_share')
  await guest.seeNo('ViewShareTest')
  await game.wait(300)
  expect(friends()).toBe(1)
})

test('who lacks diamonds is led to what friends have brought; with many, those who still bring something are in sight', async () => {
  const { role } = game.onServer
  const { dataId, value: maxScore } = VODeedFriendControl.getInstance().m_rankList[HIGHEST_MARK].table!
  const records = worldOf(role)
    .residents.slice(0, 8)
    .map(({ id }, at) => {
      const isTaken = at < 7
      const rankPrize = mapOf(isTaken ? [[dataId, 1]] : [])
      return [int64Of(id), { maxScore, isSharePrize: isTaken, rankPrize }] as const
    })
  tell(role, deedfriend.Role_SynShareData, { shareData: { friends: mapOf(records) } })
  await game.until('them', () => VODeedFriendControl.getInstance().m_allFriendList.length === records.length)
  expect(leadToPrize(ItemId.diamond, countOf(role, ItemId.diamond) + 1000)).toBe(true)
  await game.see('ViewDeedFriend')
  await game.wait(600)
  const { m_list, m_list_deed } = DeedFriendControl.getInstance().view
  const mark = m_list.getChildAt(HIGHEST_MARK) as UI_ItemDeedFriendPrize
  for (const list of [m_list_deed, mark.m_list]) {
    const last = list.getChildAt(7)!
    expect(last.x + last.width - list.scrollPane!.scrollX).toBeLessThanOrEqual(list.width)
  }

  // Once all of the higher marks is taken, the list turns to the lowest one.
  const marks = VODeedFriendControl.getInstance().m_rankList.flatMap(({ table }) => table?.dataId ?? [])
  const rankPrize = mapOf(marks.slice(0, -1).map(id => [id, 1]))
  const friend = [records[0][0], { maxScore, isSharePrize: true, rankPrize }] as const
  tell(role, deedfriend.Role_SynShareData, { shareData: { friends: mapOf([friend]) } })
  await game.wait(600)
  const lowest = m_list.getChildAt(m_list.itemCount - 1)!
  expect(lowest.y + lowest.height - m_list.scrollPane!.scrollY).toBeLessThanOrEqual(m_list.height)
})

test('the place for a further friend tells, too, when one brings less', async () => {
  const known = worldOf(game.onServer.role).residents.slice(0, 10)
  const friends = mapOf(known.map(({ id }) => [int64Of(id), { isSharePrize: true }] as const))
  tell(game.onServer.role, deedfriend.Role_SynShareData, { shareData: { friends } })
  await game.wait(300)
  const { m_list_deed: strip } = DeedFriendControl.getInstance().view
  strip.scrollToView(known.length)
  await game.wait(600)
  const [x, y] = await game.placeOf('ViewDeedFriend > list_deed')
  await game.tap([x + strip.width / 2 - 50, y])
  await game.see('ViewAlert', word('deed_friend_bind_max_score'))
  await game.tap('ViewAlert > btn_ensure')
})

test('the link leads a newcomer to the zone of the friend who has sent it', async () => {
  const host = await openAnother(game)
  await host.chooseZone(zones[1])
  await host.logIn('Host')
  await host.reachHome()
  const { browser } = await host.load<typeof import('@/engine/browser')>('/src/engine/browser.ts')
  const { ShareControl } = await host.load<typeof import('@/modules/share/ShareControl')>(
    '/src/modules/share/ShareControl.ts',
  )
  let link = ''
  browser.copy = async text => {
    link = text
    return true
  }
  ShareControl.getInstance().shareMessage(undefined, '', '')
  const guest = await openAnother(game, new URL(link).search)
  await guest.logIn('Friend')
  await host.until('a bond', () => inviterOf(guest.onServer.role) === host.onServer.role)
})

test('a friend who has long been playing in another zone counts, and stays there', async () => {
  const stranger = await openAnother(game)
  await stranger.chooseZone(zones[1])
  await stranger.logIn('Stranger')
  await stranger.reachHome()
  const before = friends()!
  const back = await reload(game, stranger, `?shareDeedFriendMasterID=${showIdOf(game.onServer.role)}&zone=1`)
  await back.reachHome()
  await game.until('a friend', () => friends() === before + 1)
  expect(back.onServer.role.zone).toBe(2)
})
