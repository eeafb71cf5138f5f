import { afterAll, expect, test } from 'vitest'
import { word } from '@/globals/word'
import { EventType } from '@/modules/activitys/EventType'
import { coopRowOf, VOCoopActivityControl } from '@/modules/cooperationActivity/vos/VOCoopActivityControl'
import { VoHuntingMatchControl } from '@/modules/game_hunting_match/VoHuntingMatchControl'
import { HomeTab } from '@/modules/home/homeTabs'
import { activity } from '@/modules/protocol/activity'
import { go } from '@/modules/utils/go'
import { BINGO_BALL, balls, bingos } from '../content/events/bingo'
import { coopEvent, hunt } from '../content/events/partnerModes'
import { winter } from '../content/passes'
import { countOf, give, take } from '../server/bag'
import { endEvent, startEvent } from '../server/events/course'
import { takeAll } from '../server/prizes'
import { taskPrizes, tellTasks } from '../server/tasks'
import legendOffers from './events/legendOffers'
import { openInHub } from './play/eventLife'
import { Mode, ModePlayer } from './play/ModePlayer'
import { veteran } from './play/startGame'
import { askServer, takeRewards, tap } from './play/steps'

// On its last day an event promises nothing for a tomorrow that it doesn't have.

const game = await veteran()
afterAll(() => game.stop())
const { role } = game.onServer

async function openOnLastDay(clientType: number, days = 1): Promise<void> {
  endEvent(role)
  go.homeTab(HomeTab.home)
  startEvent(role, clientType, { days })
  await openInHub(game, clientType)
}

test('five purchases in five days: none of them may be missed, or the chosen hero leaves the page', async () => {
  await openOnLastDay(EventType.chargeDays, 5)
  await game.see('ViewActivityTotalDayGift', word('total_day_each_day', 2))
  await tap(game, 'btn_qiehuan', 'ViewAddHeroCard > hero_105')
  await game.see('btn_qiehuan', word('legend_offer_change'))
  await game.passDays(1)
  await game.see('ViewActivityTotalDayGift', word('total_day_too_late'))
  expect([await game.sees('item_card'), await game.sees('btn_qiehuan')]).toEqual([false, false])
})

test('a purchase a day: there is no next one', async () => {
  await openOnLastDay(EventType.chargeDays)
  await legendOffers.find(({ clientType }) => clientType === EventType.chargeDays)!.act(game)
  await takeRewards(game)
  await game.see('ViewActivityTotalDayGift', '今天是活动最后一天')
  expect(await game.sees('明天再来吧')).toBe(false)
})

test('a fund for five days tells how few of them are left', async () => {
  await openOnLastDay(EventType.loginFund)
  await game.see('ViewLoginFund > txt_line', word('login_fund_late', 1))
})

test('growth gifts that no more packs can bring are too late', async () => {
  await openOnLastDay(EventType.growthPacks)
  await game.see('milestone_600 > txt_need', '600')
  await game.see('milestone_1200 > txt_need', word('final_prize_missed'))
})

test('nobody is sold more balls than bingo has draws for', async () => {
  endEvent(role)
  go.homeTab(HomeTab.home)
  startEvent(role, EventType.bingo, { days: 1 })
  take(role, [balls(countOf(role, BINGO_BALL))])
  give(role, [balls(49)])
  await tap(game, 'entrance_bingo', 'btn_shop')
  await game.see('list_shop > btn_buy')
  give(role, [balls(1)])
  await game.seeNo('list_shop > btn_buy')

  // Nor is anybody offered a card that would stay covered.
  const ask = (message: Parameters<typeof askServer>[1]) =>
    askServer(game, message, { activityID: bingos[0].id }).errorcode
  const draws = () =>
    Array.from({ length: 25 }, () => ask(activity.Activity_BingoLuckDraw_LuckDrawCommonPrize))
  expect([...draws(), ask(activity.Activity_BingoLuckDraw_RefreshLuckDraw), ...draws()].some(Boolean)).toBe(
    false,
  )
  await tap(game, 'btn_game', 'btn_refresh')
  await game.see('ViewHintItem', word('activity_bingo_luck_draw_day_max_times'))

  // With the first four prizes for draws taken, no bar leads on to the fifth.
  for (const prizeID of [1, 2, 3, 4])
    askServer(game, activity.Activity_BingoLuckDraw_ReceiveTotalLuckDrawNumPrize, {
      activityID: bingos[0].id,
      prizeID,
    })
  await game.see('prgress_times', word('final_prize_missed'))
  await tap(game, 'ViewBingoMain > btn_close')
})

test('a task for three days is out of reach', async () => {
  endEvent(role)
  go.homeTab(HomeTab.home)
  startEvent(role, EventType.treasureHunt, { days: 1 })
  takeAll(taskPrizes(role, [853210]))
  tellTasks(role)
  await tap(game, 'entrance_treasureBingo', 'tab_tasks')
  await game.see('ViewTreasureHuntMain', '来不及了')
  await tap(game, 'ViewTreasureHuntMain > btn_close')
})

test('nor can a day bring all the activity points, or the tickets for all the duels, that tasks ask for', async () => {
  endEvent(role)
  go.homeTab(HomeTab.home)
  startEvent(role, winter.clientType, { days: 1 })
  await tap(game, 'entrance_winterPass', 'tab_tasks')
  await game.see('ViewActivityWinterMain', '来不及了')
  await game.taps('ViewActivityWinterMain > btn_close')

  startEvent(role, Mode.duel, { days: 1 })
  await new ModePlayer(game).enter(Mode.duel)
  await game.taps('btn_tasks')
  await game.see('ViewDuelMatchTask', '来不及了')
  await game.taps('ViewDuelMatchTask > btn_close', 'ViewDuelMatchMain > btn_close')
})

test('daily packs that will not come again count down to nothing', async () => {
  await openOnLastDay(EventType.rookiePacks)
  await game.see('ViewActivityNoviceToPup > txt_time_num')
  expect(await game.sees('ViewActivityNoviceToPup > txt_day_time')).toBe(false)
})

test('co-op battles that are used up are not followed by others', async () => {
  endEvent(role)
  startEvent(role, Mode.coop, { days: 1 })
  await new ModePlayer(game).enter(Mode.coop)
  await game.see('ViewCoopActivityMain')
  const store = VOCoopActivityControl.getInstance()
  const { daymaxnum, daynum } = coopRowOf(coopEvent.id)
  Object.assign(store.countsOf(coopEvent.id), { cooperationNum: daymaxnum, cooperationLeftNum: 0 })
  store.event('MODE_CHANGE')
  await game.see('ViewCoopActivityMain', word('goldLeague_last_match'))
  await game.see('ViewCoopActivityMain > txt_num', `0/${daynum}`)
})

test('nor are hunts, once all further ones are bought', async () => {
  endEvent(role)
  go.homeTab(HomeTab.home)
  startEvent(role, Mode.hunt, { days: 1 })
  await new ModePlayer(game).enter(Mode.hunt)
  await game.see('ViewHuntingMatchMain')
  // The task asks for more hunts than can be had in a day.
  await game.taps('btn_task')
  await game.see('ViewHuntingMatchList', '来不及了')
  await game.taps('ViewHuntingMatchList > btn_close')
  const store = VoHuntingMatchControl.getInstance()
  Object.assign(store.getData(hunt.id), { isFull: true, matchNum: 0, adResetNum: 9, itemResetNum: 9 })
  store.event('MODE_CHANGE')
  await game.see('ViewHuntingMatchMain', word('goldLeague_last_match'))
})
