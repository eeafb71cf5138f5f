import { afterAll, expect, test, vi } from 'vitest'
import { tellPage } from '@/globals/PageGlobals'
import { FightType } from '@/modules/battle/base/fightTypes'
import { announce } from '@/modules/game_ad_popupwindow/PopUpWindowControl'
import { VOGameMatchControl } from '@/modules/gameMatch/vos/VOGameMatchControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { SendADBox } from '@/modules/protocol/adbox'
import { countOf } from '../server/bag'
import { did } from '../server/deeds'
import { Partner } from './play/Partner'
import { rewardsShown } from './play/prizes'
import { veteran } from './play/startGame'

const game = await veteran()
afterAll(() => game.stop())
const { role } = game.onServer

test('each video is announced in its turn, and the last one earns the box, once', async () => {
  const gold = countOf(role, ItemId.gold)
  const shown = rewardsShown()
  SendADBox.__cs__p_role_totalwatchadboxreceiveprize({ isPrize: true })
  await game.wait(100)
  for (const _ of [1, 2, 3, 4]) did(role, 'watchedAd', { advert: 0 })
  for (const count of ['1/3', '2/3', '3/3']) await game.see('ItemPopUpWindow', count)
  // The host has no further video for today; the box can be taken all the same.
  tellPage({ __videoAdEnable: false })
  did(role, 'watchedAd', { advert: 0 })
  await game.wait(600)
  await game.tap('entrance_adBox')
  tellPage({ __videoAdEnable: true })
  await game.wait(600)
  await game.tap('ViewADBox > btn_get')
  await game.see('ViewOpenCompensateRewardInfo')
  SendADBox.__cs__p_role_totalwatchadboxreceiveprize({ isPrize: true })
  await game.wait(3000)
  expect(countOf(role, ItemId.gold)).toBe(gold + shown(ItemId.gold))
  await game.tap('btn_confirm')
})

test('news that the player knows by the time of its turn is passed over', async () => {
  // Over the panel of all gifts is no room for news.
  await game.taps('ViewADBox > btn_close', 'ViewGiftButton > btn_close')
  // What waited for the end of the prizes comes within a second.
  await game.wait(1200)
  await game.seeNo('ItemPopUpWindow')
  for (const title of ['first', 'known', 'last'])
    announce({ icon: '', title, text: '', isKnown: () => title === 'known' })
  const told = new Set<string>()
  while (await game.sees('ItemPopUpWindow')) {
    told.add(await game.see('task_info2'))
    await game.wait(300)
  }
  expect([...told]).toEqual(['first', 'last'])
})

test('many news of a kind that have gathered are told at once', async () => {
  const tellAll = (all: readonly unknown[]) => ({ icon: '', title: `${all.length} done`, text: '' })
  // The first is on its way at once.
  for (const title of ['shown', 'a', 'b', 'c']) announce({ icon: '', title, text: '', tellAll })
  await game.see('ItemPopUpWindow', 'shown')
  await game.see('ItemPopUpWindow', '3 done')
  await game.seeNo('ItemPopUpWindow')
})

test('a new day brings the next box, which waits for who misses a day', async () => {
  await game.tap('entrance_adBox')
  await game.passDays(2)
  await game.see('ViewADBox > progress_bar', '0/3')
  const diamonds = countOf(role, ItemId.diamond)
  const shown = rewardsShown()
  for (const _ of [1, 2, 3]) did(role, 'watchedAd', { advert: 0 })
  await game.tap('ViewADBox > btn_get')
  await new Partner(game).confirm('ViewOpenCompensateRewardInfo', 'btn_confirm')
  expect(countOf(role, ItemId.diamond)).toBe(diamonds + shown(ItemId.diamond))
})

test('the list of videos leads to the versus panel, and to its co-op form, which finds a co-op battle', async () => {
  const partner = new Partner(game)
  const ad = { showCustomAd: vi.fn(), hideCustomAd: vi.fn() }
  tellPage(ad)
  await game.passDays(1)
  await game.wait(600)
  await game.tap('btn_adbox_info')
  await partner.confirm('adbox_source_versus', 'btn_leave')
  await game.see('ViewSelectMatch > item_battleSpeed')
  await partner.confirm('ViewSelectMatch', 'btn_close')
  await game.tap('entrance_adBox')
  expect([ad.hideCustomAd.mock.calls.length, ad.showCustomAd.mock.calls.length]).toEqual([1, 1])
  await game.wait(600)
  await game.tap('btn_adbox_info')
  await partner.confirm('adbox_source_coop', 'btn_leave')
  await game.see('ViewSelectMatch > panel_firstWin')
  await partner.confirm('ViewSelectMatch', 'btn_quick')
  const match = () => VOGameMatchControl.getInstance().getMatchData()
  await game.until('a partner', match)
  expect(match()?.fightType).toBe(FightType.cooperation)
})

test('news wait while a battle runs, and go on at home', async () => {
  await game.see('random_dice_me')
  await game.seeNo('ItemPopUpWindow')
  announce({ icon: '', title: 'late', text: '' })
  await game.wait(300)
  expect(await game.sees('ItemPopUpWindow')).toBe(false)
  const partner = new Partner(game)
  await partner.skip(30 * 60_000)
  await partner.confirm('ViewPvpEndCoopration')
  // Tasks that were finished meanwhile are told as well.
  while (!(await game.see('task_info2')).includes('late')) await game.wait(300)
})
