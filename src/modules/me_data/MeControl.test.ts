import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import type { Given } from '@/common/net/Message'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { VOItemFactory } from '@/modules/item_datas/VOItemFactory'
import { PTCL_S_Role_SynRoleData } from '@/modules/protocol/login'
import { game } from '@/modules/utils/game'
import { ItemTableData } from '@/staticdata/items'
import { ConfigIntTableData } from '@/staticdata/player'
import { Int64 } from '@/utils/Int64'
import { rows } from '../../../content/rows'
import { numberMapOf } from '../../../server/wire'
import { useTables } from '../../../tools/tables/fixture'
import { MeControl } from './MeControl'
import { VOMe } from './VOMe'

const me = MeControl.getInstance()
const { voRole } = me
const EVENTS = [
  'RESORCE_CHANGE',
  'PLEYER_LEVEL_CHANGE',
  'SERVER_REFRESH_TIME',
  'ADD_SCORE',
  'ADD_MAXSCORE',
  'ALIPAYHOMETASK_UPDATE',
] as const

/** The events of some work, each with its argument and the trophies that a listener reads. */
function heard(work: () => void): string[] {
  const events: string[] = []
  for (const type of EVENTS)
    me.on(type, events, (index = '') => events.push(`${type}(${index}) ${voRole.score}`))
  work()
  me.offAllCaller(events)
  return events
}

function logIn(attributes: Record<number, number>, data: Given<PTCL_S_Role_SynRoleData> = {}): void {
  const { encode, decode } = PTCL_S_Role_SynRoleData
  me.recieveRoleSelfSync(decode(encode({ ...data, roleAttrValue: numberMapOf(attributes) })))
}

beforeAll(() => {
  const settings = {
    item_id_gold: '16',
    player_head_id_need_quality: '50001,50003',
    player_head_default_resource_url: 'plain frame',
    player_head_quality_resource_url3: 'purple frame',
  }
  useTables(
    rows(
      ConfigIntTableData,
      Object.entries(settings).map(([name, value]) => ({ name, value })),
    ),
    rows(ItemTableData, [
      { id: 1001, quality: 3, icon: 'knight' },
      { id: 1002 },
      { id: 50002, icon: 'ivy frame' },
    ]),
  )
  game.ownCount = id => (id === 16 ? 1234 : 0)
})
beforeEach(() => GameStateControl.getInstance().clearWhenResetGameToLogin())
afterEach(() => void vi.unstubAllGlobals())

test('the login counts the bag while the trophies are unknown, then takes the attributes', () => {
  me.starDelayRefreshData()
  expect(heard(() => logIn({ 16: 5, 20: 500 }))).toEqual([
    'RESORCE_CHANGE() -1',
    'PLEYER_LEVEL_CHANGE() -1',
    'RESORCE_CHANGE(16) -1',
    'ADD_SCORE() -1',
    'RESORCE_CHANGE(20) 500',
  ])
  expect(voRole).toMatchObject({ gold: 1234, diamond: 0, level: 5, score: 500, score_old: 500 })
  expect(me.DelayRefreshData).toBe(false)
})

test('trophies are compared with those before the last change, and announced before they change', () => {
  logIn({ 20: 500 })
  const change = (score: number) => [heard(() => me.updateRoleAttrValue(20, score)), voRole.score_old]
  expect(change(530)).toEqual([['ADD_SCORE() 500', 'RESORCE_CHANGE(20) 530'], 500])
  expect(change(510)).toEqual([['ADD_SCORE() 530', 'RESORCE_CHANGE(20) 510'], 530])
  me.resetScoreOld()
  expect(change(510)).toEqual([['RESORCE_CHANGE(20) 510'], 510])
})

test.each([
  [5, {}, ['SERVER_REFRESH_TIME() -1']],
  [15, { montherChargeNum: 7 }, []],
  [21, { maxScore: 7 }, ['ADD_MAXSCORE() -1']],
  [50, { lifeTimeCard: 1 }, []],
  [51, { isHomePageTask: 7 }, ['ALIPAYHOMETASK_UPDATE(51) -1']],
  [52, {}, []],
  [99, {}, []],
])('attribute %i', (index, fields, events) => {
  expect(heard(() => me.updateRoleAttrValue(index, 7))).toEqual([...events, `RESORCE_CHANGE(${index}) -1`])
  expect(voRole).toEqual(Object.assign(new VOMe(), fields))
  expect(heard(() => me.updateRoleAttrValue(index, 7, false))).toEqual(events)
})

test('nothing of a role is left for the next one', () => {
  const roleId = new Int64(457, 3_178_138)
  logIn({ 18: 3, 20: 900, 54: 99 }, { roleId, clientData: { intMap: numberMapOf({ 4: 2 }) } })
  me.isRegister = true
  expect([me.isMe(roleId.clone()), me.isMe(new Int64(456, 3_178_138))]).toEqual([true, false])
  expect(([4, 5] as const).map(key => me.getClintDataByType(key))).toEqual([2, 0])
  GameStateControl.getInstance().clearWhenResetGameToLogin()
  expect(me.voRole).toBe(voRole)
  expect(voRole).toEqual(new VOMe())
  expect([me.isRegister, me.isMe(new Int64())]).toEqual([false, false])
})

test('equal rewards fly as one, and end the delay', () => {
  const fly = vi.spyOn(me, 'startFlyItem')
  const first = VOItemFactory.createItemDataBy(1001, false, 2)!
  me.starDelayRefreshData()
  me.checkMoveRewardItem()
  expect(me.DelayRefreshData).toBe(true)
  for (const item of [first, VOItemFactory.createItemDataBy(1001, true, 7), first]) me.updateRewardList(item)
  me.checkMoveRewardItem()
  me.checkMoveRewardItem()
  expect(fly.mock.calls.map(([, item]) => item.count)).toEqual([4, 7])
  expect([first.count, me.DelayRefreshData]).toEqual([2, false])
})

test('the deletion of the account is counted down', () => {
  logIn({}, { bCancelAccount: true, cancelAccountLeftTime: 90 })
  expect(GameCDControl.getInstance().getVOCDTime('CD_DESTORY_ACCOUNT')?.leftSecond).toBe(90)
})

test('a switch that is not named stays as it was, except that of ads; 0 closes it', () => {
  const switched = (switches: Record<number, number>) => {
    me.gmOnOffMap = numberMapOf(switches)
    return [voRole.GMOpenAdTicks, voRole.isOffApprentice, voRole.GMOpenCDKEY]
  }
  expect(switched({ 8: 1, 20: 1 })).toEqual([true, true, true])
  expect(switched({})).toEqual([false, true, true])
  expect(switched({ 10: 0, 20: 0 })).toEqual([false, false, false])
})

test.each([
  [1001, 50001, 0, 'purple frame'],
  [1002, 50003, 0, 'plain frame'],
  [1001, 50001, 1, 'plain frame'],
  [1001, 50002, 1, 'ivy frame'],
  [0, 50002, 0, ''],
])("head %i in frame %i, the host's picture %i", (headID, headFrameID, wechat_headIcon, frame) => {
  vi.stubGlobal('__isWeChatGame', true)
  vi.stubGlobal('_is_userInfo', true)
  Object.assign(voRole, { headID, headFrameID, wechat_headIcon })
  expect(me.getHeadFrameIcon()).toBe(frame)
})
