import { afterAll, expect, test, vi } from 'vitest'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { tellPage } from '@/globals/PageGlobals'
import { ViewActivityNewHeroMainControl } from '@/modules/activity_new_hero/main/ViewActivityNewHeroMainControl'
import { EventType } from '@/modules/activitys/EventType'
import { gearsOf } from '@/modules/activitys/gears'
import { PEACH, ROSE } from '../content/events/newHero'
import { item } from '../content/rows'
import { countOf, give, take } from '../server/bag'
import { did } from '../server/deeds'
import { claimable, endEvent, startEvent } from '../server/events/course'
import { running } from '../server/events/runs'
import { takeAll } from '../server/prizes'
import { openInHub } from './play/eventLife'
import { rewardsShown } from './play/prizes'
import { veteran } from './play/startGame'
import { pay, takeRewards, tap } from './play/steps'

const game = await veteran()
afterAll(() => game.stop())
const { role } = game.onServer

test("a stage's pack is bought once, and leaves its free prize and the other hero's week alone", async () => {
  endEvent(role)
  for (const clientType of [EventType.cupid, EventType.monkeyKing]) startEvent(role, clientType)
  await openInHub(game, EventType.cupid)
  const shown = rewardsShown()
  const [roses, peaches] = [ROSE, PEACH].map(id => countOf(role, id))
  await pay(game, 'stage_859111 > btn_vipReceive')
  await takeRewards(game)
  expect([countOf(role, ROSE) - roses, countOf(role, PEACH) - peaches]).toEqual([shown(ROSE), 0])
  expect(
    await Promise.all(['btn_vipReceive', 'btn_receive'].map(name => game.sees(`stage_859111 > ${name}`))),
  ).toEqual([false, true])
  await openInHub(game, EventType.monkeyKing)
  await game.see('stage_859211 > btn_vipReceive')
})

test('the tasks open day by day, and one that is taken goes to the end', async () => {
  await tap(game, 'tab_road')
  await game.see('task_859201', '明日解锁')
  await game.see('task_859202', '过几天解锁')
  did(role, 'summoned', { fightType: 1, hero: 101, count: 20 })
  await game.see('tab_road > img_point')
  await tap(game, 'task_859200 > btn_receive')
  await takeRewards(game)
  await game.passDays(1)
  await game.see('task_859202', '明日解锁')
  expect(await game.see('task_list')).toMatch(/^x30\n第2天/)
})

test('who lacks its coins for the shop is led to the tab where some wait to be claimed', async () => {
  const owned = countOf(role, PEACH)
  take(role, [item(PEACH, owned)])
  await tap(game, 'tab_shop')
  await tap(game, 'btn_cost')
  await tap(game, 'ViewMallBuy > btn_type')
  await game.see('stage_859211 > btn_receive')
  expect(await game.sees('ViewMallBuy')).toBe(false)
  give(role, [item(PEACH, owned)])
})

test('where nothing is sold, only free prizes are listed', async () => {
  tellPage({ __iosShieldingRecharge: 1 })
  await tap(game, 'tab_growth')
  await game.see('stage_859211 > btn_receive')
  expect(await game.sees('stage_859211 > btn_vipReceive')).toBe(false)
  startEvent(role, EventType.dailyPacks)
  await game.until('the packs', () => gearsOf(EventType.dailyPacks).length)
  expect(gearsOf(EventType.dailyPacks).map(gear => gear.isFree)).toEqual([true])
  tellPage({ __iosShieldingRecharge: 0 })
})

test('a page that comes after the player has gone on leaves the hub to the chosen one', async () => {
  startEvent(role, EventType.starMarket)
  await game.see('event_10042')
  await openInHub(game, EventType.starMarket)
  await game.see('ViewCommonConvert')
  ViewActivityNewHeroMainControl.getInstance().scene.showScene()
  await game.wait(1000)
  expect(
    await Promise.all(['ViewCommonConvert', 'ViewActivityNewHeroMain'].map(view => game.sees(view))),
  ).toEqual([true, false])
})

test('a page whose files could not be had is asked for again by a tap on its icon', async () => {
  vi.spyOn(PanelSubloadingControl.getInstance(), 'start').mockReturnValueOnce()
  // It taps the icon twice.
  await openInHub(game, EventType.monkeyKing)
  await game.see('ViewActivityNewHeroMain')
})

test('who has taken all free prizes is not called to raise heroes any more, though packs are left', async () => {
  startEvent(role, EventType.risingHeroes)
  claimable(role, running(role, 859301)!).forEach(takeAll)
  await game.see('event_10154')
  await openInHub(game, EventType.risingHeroes)
  await game.see('stage_859312 > btn_vipReceive')
  expect(await game.sees('ViewActivityNewHeroMain > txt_line')).toBe(false)
  await openInHub(game, EventType.monkeyKing)
  await game.see('ViewActivityNewHeroMain > txt_line')
})
