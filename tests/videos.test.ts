import { afterAll, expect, test, vi } from 'vitest'
import { timer } from '@/engine/Timer'
import { callPage, tellPage } from '@/globals/PageGlobals'
import { VideoAdControl, watchAd } from '@/modules/Advert/VideoAdControl'
import { EventType } from '@/modules/activitys/EventType'
import { openEvent } from '@/modules/activitys/events'
import { FightType } from '@/modules/battle/base/fightTypes'
import { VOFarmControl } from '@/modules/game_farm/vo/VOFarmControl'
import { VoEveryDaySignInControl } from '@/modules/game_setting/panel_everydaysignin/vo/VoEveryDaySignInControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { SendFarm } from '@/modules/protocol/farm'
import { CHRISTMAS } from '../content/events/christmas'
import { crops } from '../content/patrol'
import { item } from '../content/rows'
import { countOf } from '../server/bag'
import { did } from '../server/deeds'
import { startEvent } from '../server/events/course'
import { sendMail } from '../server/mailbox'
import { dayOf, now, startOf } from '../server/time'
import { openInHub } from './play/eventLife'
import { veteran } from './play/startGame'
import { takeRewards, tap } from './play/steps'

// Videos and payments that run over midnight.

const game = await veteran()
afterAll(() => game.stop())
const { role } = game.onServer
const gold = () => countOf(role, ItemId.gold)

/** The player taps 20 seconds before midnight, and goes on 10 seconds after it. */
async function tapBeforeMidnight(...buttons: string[]): Promise<void> {
  await game.hide((startOf(dayOf() + 1) - now() - 20) * 1000)
  await game.wait(500)
  await tap(game, ...buttons)
  await game.hide(30_000)
  await game.wait(1500)
}

async function watchOverMidnight(isWatched: boolean, ...buttons: string[]): Promise<void> {
  tellPage({ openVideoAD: () => {} })
  await tapBeforeMidnight(...buttons)
  callPage('closeVideoAD', isWatched)
}

test('a prize is doubled though its event has ended during the video', async () => {
  startEvent(role, EventType.christmas, { days: 1 })
  did(role, 'won', { fightType: FightType.ladder, count: 2 })
  await openInHub(game, EventType.christmas)
  await tap(game, `task_${CHRISTMAS + 2} > btn_receive`)
  await takeRewards(game)
  const before = gold()
  await watchOverMidnight(true, `task_${CHRISTMAS + 2} > btn_ad`)
  await takeRewards(game)
  expect(gold()).toBe(before + 500)
  await game.wait(5000)
  await game.seeNo('ViewChristmas')
  await tap(game, 'btn_close')
})

test('so is a free draw, and its prize comes without the wheel', async () => {
  startEvent(role, EventType.luckRaffle, { days: 1 })
  await game.wait(500)
  openEvent(EventType.luckRaffle)
  await game.see('ViewActivityLuckRaffle')
  await watchOverMidnight(true, 'btn_draw')
  await takeRewards(game)
  await game.see('ViewHomePage')
})

test("yesterday's pack, paid for after midnight, leaves today's one on sale", async () => {
  startEvent(role, EventType.rookiePacks, { days: 3 })
  await openInHub(game, EventType.rookiePacks)
  await tapBeforeMidnight('gear_812032 > btn_buy')
  await tap(game, 'ViewAlert > btn_ensure')
  await takeRewards(game)
  await game.wait(2000)
  await game.see('gear_812032 > btn_buy')
  await tap(game, 'ViewActivity > btn_close')
})

test('the extra of a sign-in is paid for the day on which its video began, and then the next day comes', async () => {
  await tap(game, 'entrance_gifts', 'entrance_dailySignIn', 'btn_ordinary')
  await takeRewards(game)
  const before = gold()
  await watchOverMidnight(true, 'btn_AD_get')
  await takeRewards(game)
  expect(gold()).toBe(before + 300)
  await game.wait(5000)
  await game.see('btn_ordinary')
})

test('after a video that was broken off, the new day begins with whatever the player does next', async () => {
  await tap(game, 'btn_ordinary')
  await takeRewards(game)
  await watchOverMidnight(false, 'btn_AD_get')
  expect(await game.sees('btn_ordinary')).toBe(false)
  VoEveryDaySignInControl.getInstance().requestC_Role_TotalSignInReceivePrize(true, false)
  await takeRewards(game)
})

test('what a video wins for a crop whose store is full, or gets full by it, counts for the next one', async () => {
  SendFarm.__cs__p_role_getfarmdata({})
  await game.wait(500)
  const { id, seconds, most } = crops.at(-1)!
  const almostRipe = now() - seconds + 600
  for (const crop of [
    { id, since: now(), stored: most },
    { id, since: almostRipe, stored: most - 1 },
  ]) {
    const lands = role.kept.farm as Record<number, unknown>
    lands[1] = { leasedUntil: 0, crop }
    SendFarm.__cs__p_role_farmfastbyad({ farmlandID: 1 })
    SendFarm.__cs__p_role_farmharvest({ farmlandID: 1 })
    await game.wait(500)
    expect(VOFarmControl.getInstance().landOf(1)!.nextPrizeCD).toBeLessThan(seconds - 3600)
  }
})

test('a host that has no video after all offers a ticket at once, and calls nobody until one has loaded', async () => {
  const { openVideoAD } = globalThis as Record<string, unknown>
  tellPage({ openVideoAD: () => timer.once(100, game, () => callPage('closeVideoAD', false)) })
  const videos = VideoAdControl.getInstance()
  const prize = vi.fn()
  const before = gold()
  watchAd(0, prize)
  await game.taps('btn_useTicket')
  await game.until('the prize', () => prize.mock.calls.length)
  expect([gold(), videos.isOffered, videos.isReady]).toEqual([before - 60, true, false])
  tellPage({ openVideoAD })
  callPage('loadVideoADOver')
  expect(videos.isReady).toBe(true)
  callPage('loadVideoADOver', false)
})

test('without a video, a ticket that waits in the mail is claimed and used, and none is bought', async () => {
  tellPage({ __videoAdEnable: false })
  sendMail(role, { title: '礼物', fromName: '邮差', msg: '', annex: [item(ItemId.adTicket)] })
  await game.wait(200)
  const prize = vi.fn()
  watchAd(0, prize)
  await game.taps('btn_useTicket', 'ViewEmail > btn_one_key_get')
  await takeRewards(game)
  const before = gold()
  await game.taps('ViewEmail > btn_close', 'btn_useTicket')
  await game.until('the prize', () => prize.mock.calls.length)
  expect([countOf(role, ItemId.adTicket), gold()]).toEqual([0, before])
})
