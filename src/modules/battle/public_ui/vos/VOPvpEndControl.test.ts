import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { VOTimeLockBoxControl } from '@/modules/homepage/vos/VOTimeLockBoxControl'
import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { MeControl } from '@/modules/me_data/MeControl'
import {
  PTCL_S_Role_FightBalance,
  PTCL_T_FightBalance_Battle,
  PTCL_T_FightBalance_ForeverResound,
  PTCL_T_FightBalance_Role,
  type PTCL_T_FightBalance_Winner,
} from '@/modules/protocol/fight'
import { PTCL_T_Role_ThemeBox } from '@/modules/protocol/themebox'
import { VoNewMonthCardControl } from '@/modules/task/new_monthcard/VoNewMonthCardControl'
import { VoThemeBoxControl } from '@/modules/themebox/vos/VoThemeBoxControl'
import { ItemTableData } from '@/staticdata/items'
import { RoleScoreTableData, RoleScoreWinTableData } from '@/staticdata/leagues'
import { ConfigIntTableData } from '@/staticdata/player'
import { MonthCardPrivilegeTableData } from '@/staticdata/shop'
import { Int64 } from '@/utils/Int64'
import { item, rows } from '../../../../../content/rows'
import { useTables } from '../../../../../tools/tables/fixture'
import { Camp } from '../../base/kinds'
import { rewardDetails } from '../panel_pvp_end/rewardDetails'
import { VOPvpEndControl } from './VOPvpEndControl'

const GOLD = 16
/** An item whose id is the number of the virtual trophies. */
const NAMESAKE = 2
const BOX = 10001
const cups = (dropNum: number) => ({ dropType: DropType.score, dropID: 0, dropNum })

const record = VOPvpEndControl.getInstance()
const me = MeControl.getInstance()
const listed = (items: readonly VOItemBase[]): string =>
  items.map(({ id, isVirtualItem, count }) => `${isVirtualItem ? 'v' : ''}${id}:${count}`).join(' ')

function ended(
  winner: Partial<PTCL_T_FightBalance_Winner> | undefined,
  more: object = {},
  lostDec: Drop[] = [],
) {
  const balance = Object.assign(
    new PTCL_S_Role_FightBalance(),
    { type: 1, bWin: true, isNormalFinish: true },
    more,
  )
  const battle = new PTCL_T_FightBalance_Battle()
  Object.assign(battle.winner, winner)
  battle.loster.lostDec = lostDec
  if (winner) balance.battle.putObj(0, battle)
  record.updateServiceData(balance)
  return balance
}

function withMonthCard(): void {
  const privileges = Object.assign(new MonthCardPrivilegeTableData(), { battleWinAddScore: [cups(5)] })
  vi.spyOn(VoNewMonthCardControl.getInstance(), 'privilegesOf').mockReturnValue(privileges)
}

beforeEach(() => {
  useTables(
    rows(ConfigIntTableData, [{ name: 'pve_end_box_id', value: String(BOX) }]),
    rows(
      ItemTableData,
      [GOLD, NAMESAKE, BOX].map(id => ({ id, type: 1 })),
    ),
    rows(RoleScoreTableData, [
      { id: 0, scoreLevel: 1, winPrize: [cups(30), item(GOLD, 50)], encouragePrize: [item(GOLD, 20)] },
      { id: 100, scoreLevel: 2, winPrize: [cups(1), cups(1)] },
    ]),
    rows(RoleScoreWinTableData, [{ scoreLevel: 1, winNum: 0, prize: [cups(4)] }]),
  )
  me.voRole.updateRewardList.length = 0
  record.updateTimeLockNum()
})
afterEach(() => void vi.restoreAllMocks())

test('the camps are told apart by the value of their ids, in whatever order they come', () => {
  me.voRole.roleId = new Int64(7, 2 ** 30)
  const { roleInfo } = ended({})
  expect(record.getRoleInfo(Camp.own).heros.size).toBe(0)
  const [other, own] = [new PTCL_T_FightBalance_Role(), new PTCL_T_FightBalance_Role()]
  roleInfo.putObj(new Int64(8, 2 ** 30), other)
  roleInfo.putObj(new Int64(7, 2 ** 30), own)
  expect(record.getRoleInfo(Camp.own)).toBe(own)
  expect(record.getRoleInfo(Camp.other)).toBe(other)
})

test('the trophies of all seven prizes count, and a loss ends at 0', () => {
  const [
    prize,
    seriesWinPrize,
    encouragePrize,
    dailyWinPrize,
    monthCardWinPrize,
    legendGemPrize,
    companionPrize,
  ] = [1, 2, 4, 8, 16, 32, 64].map(count => [cups(count), item(NAMESAKE, 1000)])
  ended(
    {
      prize,
      seriesWinPrize,
      encouragePrize,
      dailyWinPrize,
      monthCardWinPrize,
      legendGemPrize,
      companionPrize,
    },
    {},
    [cups(30)],
  )
  const role = Object.assign(new PTCL_T_FightBalance_Role().roleAbstract, { score: 10 })
  expect([record.getScoreAfter(role, true), record.getScoreAfter(role, false)]).toEqual([137, 0])
  ended(undefined)
  expect([record.getScoreChangeByWin(true), record.getScoreChangeByWin(false)]).toEqual([0, 0])
})

test('lists have what the tables offer in the amounts granted; what no table names is shown but not summed', () => {
  ended({
    prize: [cups(28), item(NAMESAKE, 1), item(NAMESAKE, 2)],
    seriesWinPrize: [cups(4)],
    encouragePrize: [item(GOLD, 20)],
  })
  record.updateRewardData(99, 0)
  expect(listed(record.m_reward_win_list)).toBe('v2:28 16:0')
  expect(listed(record.m_reward_streak_list)).toBe('v2:4')
  expect(listed(record.m_reward_award_list)).toBe('16:20')
  expect(listed(record.m_reward_total_list)).toBe('v2:32 16:20')
  expect(listed(record.m_reward_all_list)).toBe('v2:32 16:20 2:1 2:2')

  record.updateRewardData(100, 0)
  expect(listed(record.m_reward_win_list)).toBe('v2:28 v2:28')
  expect(listed(record.m_reward_total_list)).toBe('v2:56')
  expect(record.m_reward_streak_list).toEqual([])

  ended(undefined)
  record.updateRewardData(0, 0)
  expect([...record.m_reward_win_list, ...record.m_reward_all_list]).toEqual([])
})

test.each([
  { won: {}, card: false, kinds: [0, 1] },
  { won: { monthCardWinPrize: [cups(5)] }, card: false, kinds: [0, 1] },
  { won: {}, card: true, kinds: [0, 1] },
  { won: { monthCardWinPrize: [cups(5)] }, card: true, kinds: [0, 1, 5] },
  {
    won: { dailyWinPrize: [cups(9)], legendGemPrize: [cups(1)], companionPrize: [cups(1)] },
    kinds: [4, 1, 6, 7],
  },
])('the sources $kinds have a row; month card: $card', ({ won, card, kinds }) => {
  if (card) withMonthCard()
  ended(won)
  record.updateRewardData(0, 0)
  expect(rewardDetails(0).map(row => row.m_type)).toEqual(kinds)
})

test.each([
  { type: 1, slots: 0, grid: `${BOX}:0 v3:10 16:1` },
  { type: 1, slots: 1, grid: 'v3:10 16:1' },
  { type: 5, slots: 0, grid: `${BOX}:0 v3:10 16:1` },
  { type: 23, slots: 0, grid: 'v3:10 16:1' },
])('fight type $type, begun with $slots free slots, shows $grid', ({ type, slots, grid }) => {
  const free = vi.spyOn(VOTimeLockBoxControl.getInstance(), 'freeSlots', 'get').mockReturnValue(slots)
  record.updateTimeLockNum()
  // The battle's own chest may have taken the last slot since.
  free.mockReturnValue(0)
  VoThemeBoxControl.getInstance().role.box = { ...new PTCL_T_Role_ThemeBox(), lastMedals: 10 }
  ended({}, { type, round: 5 })
  expect(listed(record.updateRewardTotalList([VOItemFactory.createItemDataBy(GOLD)!]))).toBe(grid)
})

test('forever resound shows the prize of the own side', () => {
  const sides = new PTCL_T_FightBalance_ForeverResound()
  sides.winner.prize = [item(GOLD, 9)]
  sides.loser.prize = [item(GOLD, 1)]
  ended(undefined).foreverResound.putObj(0, sides)
  const shown = [true, false].map(won => {
    record.updateForeveResoundRewardData(won)
    return listed(record.m_reward_all_list)
  })
  expect(shown).toEqual(['16:9', '16:1'])
})

test.each([
  { told: {}, queued: '16:7 v2:30', isHeld: true },
  { told: { bWin: false }, queued: '', isHeld: false },
  { told: { isNormalFinish: false }, queued: '', isHeld: true },
  { told: { type: 2 }, queued: '2:4', isHeld: true },
  { told: { type: 3 }, queued: '', isHeld: true },
])('a verdict $told that comes at home queues "$queued"', ({ told, queued, isHeld }) => {
  const balance = ended(
    { prize: [cups(30)], encouragePrize: [item(GOLD, 5)], seriesWinPrize: [item(GOLD, 2)] },
    told,
  )
  balance.coopration.putObj(5, { prize: [item(NAMESAKE, 4)] })
  me.starDelayRefreshData()
  record.checkRewardList(balance)
  expect([listed(me.voRole.updateRewardList), me.DelayRefreshData]).toEqual([queued, isHeld])
})
