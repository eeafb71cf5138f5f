import { afterAll, expect, test } from 'vitest'
import type { UI_ItemHomeSeasonGrade } from '@/guicode/viewuicode/game_homepage'
import { openSeasonRewards } from '@/modules/game_ad_reward/openSeasonRewards'
import { SubloadingHome } from '@/modules/home/control/SubloadingHome'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { Honour } from '@/modules/homepage/season/seasonRules'
import { openSeason } from '@/modules/homepage/season/seasonWays'
import { ServiceSeasonControl } from '@/modules/homepage/vos/ServiceSeasonControl'
import { ScoreReward } from '@/modules/homepage/vos/VOItemSeasonPrize'
import { VOSeasonControl } from '@/modules/homepage/vos/VOSeasonControl'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { FunctionId } from '@/modules/newopenfunction/FunctionId'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { SendRole } from '@/modules/protocol/role'
import { go } from '@/modules/utils/go'
import { item } from '../content/rows'
import { SEASON_MAIL } from '../content/seasons'
import { attribute, setAttribute } from '../server/attributes'
import { countOf, give } from '../server/bag'
import { did } from '../server/deeds'
import { annexOf, mailsOf } from '../server/mailbox'
import { taskOf } from '../server/tasks'
import { inMails } from './play/mails'
import { rewardsShown } from './play/prizes'
import { newPlayer } from './play/startGame'
import { takeRewards } from './play/steps'

const game = await newPlayer('Ann')
afterAll(() => game.stop())
const { role } = game.onServer
const store = VOSeasonControl.getInstance()
const stopAt = (score: number) => store.m_voItemSeasonPrizeList.find(stop => stop.score === score)!
const waiting = () => store.getToRecieveSeasonPrizeList().map(stop => stop.score)

/** As after a battle. */
async function comeHome(): Promise<void> {
  for (const tab of [2, 3]) {
    go.homeTab(tab)
    await game.wait(1000)
  }
}

test("home offers a newcomer the first statue's rewards, which wait from the start", async () => {
  const strip = HomePageControl.getInstance().view.m_place_counters.getChildAt(0) as UI_ItemHomeSeasonGrade
  expect([store.firstUntaken, strip.m_btn_reward.c_state.page]).toEqual([stopAt(0), 'can be claimed'])
})

test('a new role is not greeted; a new grade is celebrated once, with the heroes that it unlocks', async () => {
  await comeHome()
  expect(await game.sees('ViewSeasonInfo')).toBe(false)
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 350)
  await comeHome()
  await game.see('ViewStatueChange', '从此可收集的英雄')
  expect(await game.sees('btn_flaunt')).toBe(false)
  await game.taps('ViewStatueChange > loader_myth', 'ViewCommonShowHeros > loader_hero')
  await game.see('ViewHeroCultivateNewInfo')
  expect(await game.sees('ViewCommonShowHeros')).toBe(false)
  await game.taps('ViewHeroCultivateNewInfo > btn_close')
  await game.taps('ViewStatueChange > btn_close')
  await comeHome()
  expect(await game.sees('ViewStatueChange')).toBe(false)
})

test('the strip leads to the prizes that wait; each is paid once, also after trophies were lost', async () => {
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 100)
  await game.taps('btn_reward')
  expect(waiting()).toEqual([60, 130, 210])
  const beans = countOf(role, ItemId.rainbow)
  const shown = rewardsShown()
  // Anywhere on its card.
  await game.taps('stop_210 > txt_name')
  await takeRewards(game)
  SendRole.__cs__p_role_seasonreceiveforeverscoreprize({ prizeID: stopAt(210).prizeID, isPrize: true })
  SendRole.__cs__p_role_seasonreceiveforeverscoreprize({ prizeID: stopAt(520).prizeID, isPrize: true })
  await game.wait(500)
  expect(countOf(role, ItemId.rainbow)).toBe(beans + shown(ItemId.rainbow))
  expect([stopAt(210).scoreReward, waiting()]).toEqual([2, [60, 130]])
})

test('a prize that was taken plainly still offers its extra, and only that', async () => {
  const gold = countOf(role, ItemId.gold)
  const shown = rewardsShown()
  await game.taps('stop_130 > item_prize', 'button_get')
  await takeRewards(game)
  const once = shown(ItemId.gold)
  expect([stopAt(130).scoreReward, waiting()]).toEqual([1, [60]])
  await game.taps('stop_130 > item_prize', 'button_else')
  await takeRewards(game)
  expect(shown(ItemId.gold)).toBe(2 * once)
  expect([stopAt(130).scoreReward, countOf(role, ItemId.gold)]).toEqual([2, gold + 2 * once])
})

test('a statue shows its rewards, and gives them', async () => {
  await game.taps('stop_0 > loader_statue', 'btn_get')
  await takeRewards(game)
  expect(stopAt(0).scoreReward).toBe(2)
  expect(await game.sees('btn_challenge')).toBe(false)
})

test('whoever is led to a statue comes to it, past the prizes below', async () => {
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 2100)
  await game.until('the statue', () => store.untaken.includes(stopAt(2100)))
  openSeason(stopAt(2100))
  await game.see('stop_2100 > loader_statue')
})

test('the arrow to where the player stands stops at the next prize that waits on the way', async () => {
  openSeason(stopAt(60))
  await game.see('btn_return > img_point')
  const places = store.untaken.map(({ score }) => `stop_${score}`)
  const seen = await Promise.all(places.map(place => game.sees(place)))
  await game.taps('btn_return')
  await game.see(places[seen.lastIndexOf(true) + 1])
})

test('the challenge pays coins, and its shop has a limit for the season', async () => {
  did(role, 'won', { fightType: 1, count: 20 })
  await game.see('btn_challenge > img_point')
  // The trophies are there, and the heroes for the King League aren't.
  expect(store.m_voItemSeasonPrizeList.flatMap(({ showTips }) => showTips || [])).toEqual([
    FunctionId.kingLeague,
  ])
  await game.taps('btn_challenge')
  for (const _ of [1, 2]) {
    await game.taps('list_task > btn_receive#0')
    await takeRewards(game)
  }
  await game.see('progress_honour', '2/6')
  await game.taps('tab_exchange', 'good_823503 > btn_cost', 'btn_type')
  await game.see('good_823503', '2/3')
  expect(countOf(role, Honour.coin)).toBe(120)
  give(role, [item(Honour.coin, 1000)])
  await game.scroll('list_goods', 500)
  await game.wait(1000)
  await game.taps('good_823506 > btn_cost', 'ViewChestInfo > btn_confirm_cost', 'btn_skip')
  await game.see('ViewOpenCompensateRewardInfo')
  // The season has no second one.
  expect(await game.sees('ViewOpenCompensateRewardInfo > btn_buy')).toBe(false)
  await takeRewards(game)
})

test('a pack sells out for the season; top-up tasks begin again once all are taken', async () => {
  async function buyPack(id: number): Promise<void> {
    await game.wait(3000)
    await game.taps('tab_gifts', `gear_${id} > btn_buy`, 'ViewAlert > btn_ensure')
    await game.wait(3000)
    for (const name of ['btn_confirm', 'btn_skip', 'btn_confirm'])
      if (await game.sees(name)) {
        await game.taps(name)
        await game.wait(3000)
      }
  }
  await buyPack(823403)
  await game.see('gear_823403 > img_gone')
  await game.taps('tab_recharge')
  async function takeAllAndReset(): Promise<void> {
    for (const _ of [1, 2, 3]) {
      expect(await game.sees('btn_reset')).toBe(false)
      await game.taps('list_task > btn_receive#0')
      await takeRewards(game)
    }
    await game.see('tab_recharge > img_point')
    await game.taps('btn_reset')
  }
  await takeAllAndReset()
  await game.see('list_task', '0/98')
  // What is paid beyond the last goal counts from the beginning.
  did(role, 'recharged', { recharge: 1, count: 12_800 })
  await takeAllAndReset()
  await game.see('list_task', '30/98')

  // All packs together don't reach the last goal again.
  for (const id of [823401, 823402, 823402]) await buyPack(id)
  await game.taps('tab_recharge')
  await game.see('list_task', '96/98')
  await game.taps('btn_goto', 'ViewMallQuickShop > btn_close')
})

test("the season's end resets the trophies, mails what was left, and begins all anew", async () => {
  // The last goal, all goals once more without a tap on "reset", and the first of them a third time.
  did(role, 'recharged', { recharge: 1, count: 200 + 9800 + 600 })
  await game.passDays(28)
  const sets = [6 + 30 + 98, 6 + 30 + 98, 6]
  expect(mailsOf(role).flatMap(annexOf)).toContainEqual(
    item(
      ItemId.rainbow,
      sets.reduce((sum, rainbows) => sum + rainbows),
    ),
  )
  await game.seeNo('ViewSeasonChallenge')
  expect([Attr.ROLE_ATTR_SCORE, Attr.ROLE_ATTR_MAX_SEASON_SCORE].map(each => attribute(role, each))).toEqual([
    1800, 1800,
  ])
  // Whoever had 2100 before has to reach them again.
  expect(taskOf(role, 823201)?.taskCount).toBe(1800)
  // 10, 15 for the trophies that are gone, and the 15 that waited on the road.
  expect(mailsOf(role).flatMap(annexOf)).toContainEqual({ dropType: 1, dropID: ItemId.rainbow, dropNum: 40 })
  expect([store.getCurSeasonID(), store.getLastSeasonID(), stopAt(210).scoreReward]).toEqual([2, 1, 2])
  // Nobody brings coins into the next season, not even in a mail.
  expect([countOf(role, Honour.coin), inMails(role, Honour.coin)]).toEqual([0, 0])
  await game.taps('btn_challenge', 'tab_gifts')
  await game.see('gear_823403 > btn_buy')
  await game.taps('tab_exchange')
  await game.see('good_823503', '3/3')
  await game.taps('btn_close', 'btn_close')

  await comeHome()
  await game.see('ViewSeasonInfo', '1650')
  // As when a friend's battle begins over it.
  SubloadingHome.show()
  await game.seeNo('ViewSeasonInfo')
  await game.see('ViewSeasonInfo', '1650')
  // The pass is offered over the season's track, also when both open for the first time.
  await game.taps('entry_2', 'ViewThemeBoxBuyNewVip > btn_close', 'ViewThemeBox > btn_close')
  await comeHome()
  expect(await game.sees('ViewSeasonInfo')).toBe(false)
})

test('a prize of the lasting road that the lower trophies would lock again comes with the season mail', async () => {
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 100)
  const locked = store.m_voItemSeasonPrizeList.find(
    stop => !stop.seasonID && stop.score > 100 && stop.scoreReward === ScoreReward.claimable && !stop.isPrize,
  )!
  await game.passDays(28)
  expect(stopAt(locked.score).isPrize).toBe(true)
  const { letter } = mailsOf(role).findLast(
    mail => 'mailID' in mail.letter && mail.letter.mailID === SEASON_MAIL,
  )!
  expect(letter.annex?.map(({ dropID }) => dropID)).toEqual(
    expect.arrayContaining(locked.prize.map(({ dropID }) => dropID)),
  )
})

test("a red point that is only a statue's leads to that statue", async () => {
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 2600)
  await game.until('nothing but statues', () => {
    const [stop] = store.getToRecieveSeasonPrizeList()
    if (stop) ServiceSeasonControl.getInstance().claim(stop)
    return !stop
  })
  const { score, statueID } = store.untaken[0]
  expect(statueID).toBeTruthy()
  for (let quiet = 0; quiet < 3; quiet++) {
    await game.wait(1500)
    for (const button of ['ViewOpenBoxShow > btn_skip', 'ViewOpenCompensateRewardInfo > btn_confirm'])
      if (await game.tapIfThere(button)) quiet = 0
  }
  await comeHome()
  await game.closeGreetings()
  await game.taps('btn_season')
  await game.see(`stop_${score} > loader_statue`)
})

test('a prize that is on offer while the season ends is offered no more: it comes by mail', async () => {
  setAttribute(role, Attr.ROLE_ATTR_SCORE, 2900)
  await game.passDays(27)
  await comeHome()
  await game.closeGreetings()
  await game.taps('btn_season')
  openSeasonRewards(stopAt(2300), () => {})
  await game.see('ViewSeasonRewards')
  await game.passDays(1)
  await game.seeNo('ViewSeasonRewards')
})
