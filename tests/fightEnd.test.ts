import { afterAll, afterEach, beforeAll, describe, expect, test, vi } from 'vitest'
import { SoundControl } from '@/common/sound/SoundControl'
import { escapeMarkup } from '@/engine/escapeMarkup'
import { callPage, tellPage } from '@/globals/PageGlobals'
import { EventType } from '@/modules/activitys/EventType'
import { FightType } from '@/modules/battle/base/fightTypes'
import { BattleState, Camp, Side } from '@/modules/battle/base/kinds'
import { PveStateControl } from '@/modules/battle/base/state/PveStateControl'
import {
  PvpHurtSummaryControl,
  SummaryMode,
} from '@/modules/battle/public_ui/panel_pve_hurtSummary/PvpHurtSummaryControl'
import { PvpEndControl } from '@/modules/battle/public_ui/panel_pvp_end/PvpEndControl'
import { VOPvpEndControl } from '@/modules/battle/public_ui/vos/VOPvpEndControl'
import { VOItemExpControl } from '@/modules/gameRole/vos/VOItemExpControl'
import { DropType, ItemId } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { ItemUtils } from '@/utils/ItemUtils'
import { Good } from '../content/prizes'
import { item } from '../content/rows'
import { settings } from '../content/settings'
import { setAttribute } from '../server/attributes'
import { countOf, give } from '../server/bag'
import { did } from '../server/deeds'
import { endEvent, startEvent } from '../server/events/course'
import { ladderToday } from '../server/ladder'
import { encouragement } from '../server/versus'
import { type NodeGame, newPlayer } from './play/startGame'
import { endBattle, type Verdict } from './play/verdict'

// The screen that ends a ladder battle. The server settles each battle as the test wants it.

// Reading the battle's sources takes long on a busy machine, and must not count as a test's time.
await import('@/modules/battle/battleScript')

let game: NodeGame
beforeAll(async () => {
  game = await newPlayer('小火龙')
  // Levels that are won on the way would open their own panel at home.
  VOItemExpControl.getInstance().checkLevelChange = () => {}
})
afterAll(() => game.stop())

afterEach(() => {
  tellPage({ __isForbidSharing: false, __isWeChatGame: false })
  vi.restoreAllMocks()
})

const me = () => MeControl.getInstance()
const view = () => PvpEndControl.getInstance().view
const summary = () => PvpHurtSummaryControl.getInstance()
const record = () => VOPvpEndControl.getInstance()

async function end(verdict: Verdict): Promise<void> {
  await endBattle(game, verdict)
  await game.wait(1000)
}

async function reachRewards(verdict: Omit<Verdict, 'won'> = {}): Promise<void> {
  await end({ won: true, ...verdict })
  await game.taps('btn_ensure')
  await game.wait(1000)
}

/** Beside an offer to share, the button is another one. */
const wayOut = async () => ((await game.sees('btn_ensure1')) ? 'btn_ensure1' : 'btn_ensure')

async function leave(button?: string): Promise<void> {
  await game.tap(button ?? (await wayOut()))
  await game.seeNo('ViewPvpEnd')
  await game.reachHome()
  await game.see('pvpModerl')
}

function listen(): () => number[] {
  const played = vi.spyOn(SoundControl.getInstance(), 'playSoundById')
  return () => played.mock.calls.map(([id]) => id)
}

describe('a win', () => {
  test('shows both results, then the rewards, and takes them home once', async () => {
    const sounds = listen()
    const flown = vi.spyOn(me(), 'startFlyItem')
    await endBattle(game, {
      won: true,
      score: 80,
      tally: { winNum: 3, lostNum: 1, seriesWinNum: 2 },
      rival: { score: 150 },
    })
    me().starDelayRefreshData()
    await game.wait(800)
    expect(await game.see('item_rank > txt_score')).toBe('80')
    expect(await game.see('result_me > txt_rate')).toBe('80%')
    expect(await game.see('result_me > txt_score')).toBe('114')
    expect(await game.see('result_other > txt_score')).toBe('147')
    await game.see('item_rank > txt_score', '114')
    for (const text of ['+34', '3连胜', '114/200', '晋级']) await game.see('item_rank', text)
    expect(sounds()).toContain(1005)
    expect(sounds()).not.toContain(48)

    await game.taps('btn_ensure')
    await game.wait(1000)
    expect(sounds()).toContain(48)
    await game.seeNo('result_other')
    const amounts = (await game.see('list_reward')).match(/x\d+/g)
    // Medals come first, doubled by a new player's card.
    expect(amounts).toEqual(['x20', 'x34', 'x520', 'x40', 'x2'])
    // By the trophies before the battle, and twice the gold: the step that it reached would give 610.
    expect((await game.see('list_details')).match(/\d+/g)).toEqual(['30', '500', '40', '3', '4', '20'])
    expect([me().DelayRefreshData, me().voRole.updateRewardList]).toEqual([true, []])

    await game.tap(await wayOut())
    expect(PveStateControl.getInstance().getState()).toBe(BattleState.end)
    expect(me().DelayRefreshData).toBe(false)
    await game.reachHome()
    await game.see('pvpModerl')
    expect(flown.mock.calls.map(([, { id, count }]) => [id, count])).toEqual([
      [DropType.score, 34],
      [ItemId.gold, 520],
      [DropType.experience, 40],
      [DropType.themeMedals, 20],
    ])
    expect(me().voRole.score).toBe(114)
  })

  test('a double tap does not skip the rewards, which all come into view', async () => {
    await endBattle(game, { won: true })
    record().m_timeLockNum = 0
    await game.wait(1000)
    await game.tap('btn_ensure')
    await game.wait(150)
    await game.tap('btn_ensure')
    await game.wait(1000)
    expect(await game.sees('list_reward')).toBe(true)
    // Beside the chest that found no slot, the last one has no room. It comes into view for a moment.
    const { scrollPane: row } = view().m_panel_reward.m_list_reward
    expect(row!.scrollX).toBe(0)
    await game.until('the last one', () => row!.scrollX && !row!.hasRoom(-1, 0))
    await game.until('the first one', () => !row!.scrollX)
    await leave()
  })

  test('past the rewarded battles of the day says so in place of the grid', async () => {
    ladderToday(game.onServer.role).battlesOfDay = settings.daily_battle_reward_times.value
    await reachRewards()
    await game.see('txt_max', '今天对战的金币、英雄卡和经验已领完')
    await game.seeNo('list_reward')
    await leave()
    // A bonus still brings gold.
    encouragement(game.onServer.role).isDue = true
    await reachRewards()
    await game.see('list_reward')
    await game.seeNo('txt_max')
    await leave()
    ladderToday(game.onServer.role).battlesOfDay = 0
  })
})

test('a loss takes no tap that was meant for the battle, and then leaves at the first confirm', async () => {
  const sounds = listen()
  const flown = vi.spyOn(me(), 'startFlyItem')
  const rival = { nickName: '[img]a.png[/img]<b>', headID: 0, headUrl: 'gui/game_pve.fui', score: 0 }
  await endBattle(game, { won: false, score: 101, tally: { winNum: 3, lostNum: 1 }, rival })
  const { x, y, width, height } = view().m_btn_ensure
  await game.hold([x + width / 2, y + height / 2])
  await game.letGo([x + width / 2, y + height / 2])
  await game.see('item_rank > txt_score', '98')
  expect(await game.see('item_rank')).not.toMatch(/晋级|连胜/)
  expect(await game.see('result_me > txt_rate')).toBe('60%')
  await game.see('result_me > item_player')
  expect(await game.see('result_other > txt_score')).toBe('30')
  expect(view().m_result_other.m_item_role.m_text_name.constructor.name).toBe('TextField')
  expect(await game.see('result_other > text_name')).toBe(rival.nickName)
  expect(view().m_result_other.m_item_role.m_itemHead.m_loader_head.url).toBe(ItemUtils.getHeadPicture(0))
  await game.taps('btn_report')
  await game.see('ViewCommonTips', escapeMarkup(rival.nickName))
  await game.taps('ViewCommonTips > btn_close')
  // Nothing is left of the win before.
  expect(view().m_result_me.y).toBeGreaterThan(view().m_result_other.y)
  await game.seeNo('panel_reward')
  await leave()
  expect([sounds().includes(1006), sounds().includes(48), flown.mock.calls.map(([, { id }]) => id)]).toEqual([
    true,
    false,
    [DropType.themeMedals],
  ])
})

describe('the damage summary', () => {
  const rows = (side: string) => [0, 1, 2, 3, 4].map(place => `${side}_${place}`)
  const percents = (side: string) =>
    Promise.all(rows(side).map(row => game.see(`${row} > txt_hurtPercent_num`)))
  const marked = async (): Promise<string[]> => {
    const all = [...rows('my'), ...rows('other')]
    const texts = await Promise.all(all.map(row => game.see(row)))
    return all.filter((_, at) => texts[at].includes('最佳'))
  }
  const damage: Verdict['damage'] = [
    [0, 300, 300, 0, 300],
    [1000, 9000, 0, 0, 0],
  ]

  test('splits each side into whole percents, and marks the best hero of the winner', async () => {
    await end({ won: true, damage })
    await game.see('item_best', '34%')
    await game.taps('btn_hurtSummary')
    await game.wait(1500)
    expect(await percents('my')).toEqual(['34%', '33%', '33%', '0%', '0%'])
    expect(await percents('other')).toEqual(['90%', '10%', '0%', '0%', '0%'])
    expect([await game.see('me_hurt_num'), await game.see('other_hurt_num')]).toEqual(['900', '10,000'])
    expect(await marked()).toEqual(['my_0'])
    await game.taps('btn_close')
  })

  test('between partners shows the part of each, and marks the stronger one', async () => {
    const [own, other] = [Camp.own, Camp.other].map(camp => record().getRoleInfo(camp).roleAbstract)
    summary().openPvpHurtSummaryView(own, other, true, 70, Side.away, SummaryMode.cooperation)
    await game.wait(2000)
    expect([await game.see('me_hurt_num'), await game.see('other_hurt_num')]).toEqual(['30%', '70%'])
    expect(await percents('other')).toEqual(['63%', '7%', '0%', '0%', '0%'])
    expect(await marked()).toEqual(['other_0'])
    await game.taps('ViewHurtSummary > btn_ensure')
  })

  test('shows the deck of a side whose deeds were not told', async () => {
    record().getRoleInfo(Camp.other).heros.clear()
    await game.taps('btn_hurtSummary')
    await game.wait(1500)
    expect([await game.see('other_hurt_num'), ...(await percents('other'))]).toEqual([
      '0',
      ...Array(5).fill('0%'),
    ])
    expect(summary().view.m_other_4.m_loader_heroImg.url).not.toBe('')
    await game.taps('btn_close', 'btn_ensure')
    await leave()
  })
})

describe('offers', () => {
  const firstWin = (state: 'none' | 'settled'): void => {
    ladderToday(game.onServer.role).firstWin = state
  }

  test("sharing the day's first win pays once", async () => {
    firstWin('none')
    await reachRewards()
    const before = me().voRole.diamond
    await game.see('ViewPvpEnd', '分享可得\nx20')
    await game.taps('btn_flaunt')
    await game.seeNo('txt_title')
    await game.taps('btn_flaunt')
    expect(me().voRole.diamond - before).toBe(20)
    await leave('btn_ensure1')
  })

  test('who leaves without sharing is not asked again that day; whose share did not count is', async () => {
    firstWin('none')
    await reachRewards()
    // The host never says that it was done.
    tellPage({ __isWeChatGame: true, __shareeAppMessage() {} })
    await game.taps('btn_flaunt')
    await leave('btn_ensure1')
    await reachRewards()
    const before = me().voRole.diamond
    await leave('btn_ensure1')
    await reachRewards()
    await game.seeNo('btn_flaunt')
    await leave()
    expect(me().voRole.diamond).toBe(before)
  })

  test.each([
    { before: 5, page: { __isWeChatGame: true }, isOffered: true },
    { before: 4, page: { __isWeChatGame: true }, isOffered: false },
    { before: 5, page: { __isWeChatGame: true, __isForbidSharing: true }, isOffered: false },
    { before: 5, page: {}, isOffered: false },
  ])(
    'a win after $before in a row on $page is worth showing off: $isOffered',
    async ({ before, page, isOffered }) => {
      const [flaunt, report] = [vi.fn(), vi.fn()]
      firstWin('settled')
      await end({ won: true, tally: { seriesWinNum: before } })
      // A new grade would offer a share of its own.
      me().resetScoreOld()
      tellPage({ ...page, __shareFlauntResults: flaunt, __reportShareBehavior: report })
      await game.taps('btn_ensure')
      if (isOffered) {
        await game.see('ViewPvpEnd', '分享可得\nx5')
        await game.taps('btn_flaunt')
        callPage('showShareRewardHint')
        await game.see('ViewOpenCompensateRewardInfo')
        await game.wait(1500)
        await game.taps('btn_confirm')
        await game.seeNo('ViewPvpEnd > txt_title')
      }
      await leave(isOffered ? 'btn_ensure1' : 'btn_ensure')
      expect(flaunt.mock.calls.flat()).toMatchObject(
        isOffered ? [{ shareID: 8, type: 4, seriesWinNum: 7 }] : [],
      )
      expect(report.mock.calls.map(String)).toEqual(isOffered ? ['1,8', '2,8', '3,8'] : [])
    },
  )

  test('a video brings one bonus for a win, as long as the day has some left', async () => {
    ladderToday(game.onServer.role).videoBonuses = 2
    encouragement(game.onServer.role).isDue = true
    await reachRewards({ score: 200 })
    await game.see('panel_ad', '1\n/\n3')
    await game.see('list_details', '额外奖励')
    const before = me().voRole.gold
    await game.taps('btn_ad')
    await game.see('ViewOpenCompensateRewardInfo', '100')
    await game.wait(1500)
    await game.taps('btn_confirm')
    await game.seeNo('panel_ad')
    expect(me().voRole.gold - before).toBe(100)
    await leave()
    await reachRewards()
    await game.seeNo('panel_ad')
    await leave()
  })

  test('where no video is ready, a ticket brings the bonus', async () => {
    const { role } = game.onServer
    ladderToday(role).videoBonuses = 0
    tellPage({ __videoAdEnable: false })
    callPage('loadVideoADOver', false)
    for (const tickets of [0, 1]) {
      give(role, [item(Good.adTicket, tickets)])
      await reachRewards()
      expect(await game.sees('panel_ad')).toBe(tickets > 0)
      if (!tickets) await leave()
    }
    await game.taps('btn_ad', 'btn_useTicket')
    await game.wait(1500)
    await game.taps('btn_confirm')
    expect([countOf(role, Good.adTicket), ladderToday(role).videoBonuses]).toEqual([0, 1])
    tellPage({ __videoAdEnable: true })
    await leave()
  })

  test('what a screen offers is still paid after midnight, and the new day has a first win of its own', async () => {
    Object.assign(ladderToday(game.onServer.role), { videoBonuses: 0, firstWin: 'none' })
    await reachRewards({ score: 200 })
    await game.passDays()
    const [gold, diamonds] = [me().voRole.gold, me().voRole.diamond]
    await game.taps('btn_flaunt', 'btn_ad')
    await game.see('ViewOpenCompensateRewardInfo')
    await game.wait(1500)
    await game.taps('btn_confirm')
    // The new day's task for a share pays 5 more.
    expect([me().voRole.gold - gold, me().voRole.diamond - diamonds]).toEqual([100, 20 + 5])
    expect(ladderToday(game.onServer.role).firstWin).toBe('none')
    await leave('btn_ensure1')
  })

  test('the button of a piggy bank goes once a tap finds that its activity is over', async () => {
    const { role } = game.onServer
    setAttribute(role, Attr.ROLE_ATTR_LEVEL, 5)
    // Only a full one opens by itself.
    for (let win = 1; win < 6; win++) did(role, 'won', { fightType: FightType.ladder })
    await reachRewards()
    await game.taps('ViewImpactGoldPig > btn_close')
    endEvent(game.onServer.role)
    await game.taps('btn_pig')
    await game.seeNo('btn_pig')
    await leave()
  })
})

test("a loss shows what a party gives for it, the next one its experience, and one past the day's rewards nothing", async () => {
  const { role } = game.onServer
  setAttribute(role, Attr.ROLE_ATTR_LEVEL, 5)
  startEvent(role, EventType.weekParty)
  const before = countOf(role, Good.stone)
  await end({ won: false, score: 101 })
  await game.see('item_consolation', `x${countOf(role, Good.stone) - before}`)
  await leave()
  endEvent(role)
  await end({ won: false })
  expect((await game.see('item_consolation')).match(/x\d+/g)).toEqual(['x14'])
  await leave()
  ladderToday(role).battlesOfDay = settings.daily_battle_reward_times.value
  await end({ won: false })
  expect(await game.sees('item_consolation')).toBe(false)
  await leave()
})
