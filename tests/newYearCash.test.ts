import { expect, onTestFinished, test, vi } from 'vitest'
import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { VoQQNewYearControl } from '@/modules/activity_qq_new_year/VoQQNewYearControl'
import { EventType } from '@/modules/activitys/EventType'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { SendActivity } from '@/modules/protocol/activity'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { CASH_TRIAL, LUCKY_MONEY, NEW_YEAR_CASH } from '../content/events/newYearCash'
import { setAttribute } from '../server/attributes'
import { countOf } from '../server/bag'
import { did, unnoticed } from '../server/deeds'
import { dice } from '../server/dice'
import { endEvent, startEvent } from '../server/events/course'
import { arriveInHost } from './play/inHost'
import { openGame } from './play/startGame'
import { takeRewards, tap } from './play/steps'

test('in the QQ host, red packets are saved up, withdrawn as diamonds and listed', async () => {
  const game = await openGame({ host: 'qq' })
  onTestFinished(() => game.stop())
  await arriveInHost(game)
  const { role } = game.onServer
  const store = VoQQNewYearControl.getInstance()
  const listed = (): number[] => store.getTaskList().map(({ taskData }) => taskData.id - NEW_YEAR_CASH)
  // Every packet holds the least that it can.
  vi.spyOn(dice, 'next').mockReturnValue(0)
  unnoticed(() => setAttribute(role, Attr.ROLE_ATTR_LEVEL, 5))
  await game.see('ViewLevelChange')
  await game.wait(2000)
  await tap(game, 'ViewLevelChange > btn_confirm')
  startEvent(role, EventType.newYearCash)

  await tap(game, 'entrance_newYearCash', 'btn_go_to')
  expect(listed()).toEqual([1, 2, 3, 6])
  await game.see('list_task', '¥0.5-0.8')
  did(role, 'won', { fightType: 1, count: 3 })
  await tap(game, 'ViewQQNewYear > btn_close')
  await game.findEntrance('entrance_newYearCash')
  await game.see('entrance_newYearCash > img_point')
  // The packet for coming by stands first.
  await tap(game, 'entrance_newYearCash', 'btn_receive#1')
  await game.see('ViewGetRedPacket', '0.60')
  await tap(game, 'ViewGetRedPacket > btn_get')
  expect(listed()).toEqual([1, 2, 4, 6])
  expect(store.getTaskLastNum()).toEqual({
    t_lastTaskNum: 1,
    t_lastMoneyNum: 7 * 190 + 1300,
    t_continuedTaskNum: 18,
  })

  // Each withdrawal takes a video and enough money.
  const diamonds = countOf(role, ItemId.diamond)
  const cashOut = () => SendActivity.__cs__p_activity_qqnewyearcashout({ activityID: NEW_YEAR_CASH })
  cashOut()
  await game.wait(500)
  expect(countOf(role, LUCKY_MONEY)).toBe(60)
  await tap(game, 'btn_withdrawal', 'btn_reward_video')
  await game.wait(16_000)
  await takeRewards(game)
  await game.see('ViewWithdrawMoney', '0.30')
  await tap(game, 'ViewWithdrawMoney > btn_shard', 'ViewWithdrawMoney > btn_close')
  await game.see('txt_tobe_withdrawal_num', '0.70')
  did(role, 'watchedAd', { advert: VideoPlace.cashWithdrawal })
  cashOut()
  await game.wait(500)
  expect([countOf(role, LUCKY_MONEY), countOf(role, ItemId.diamond) - diamonds]).toEqual([30, 3])
  await tap(game, 'btn_des')
  await game.see('list_entries', '0.3')
  await tap(game, 'tab_1')
  await game.see('list_entries', '0.6')

  endEvent(role, EventType.newYearCash)
  await game.seeNo('ViewRedPacketDetailed')
  await game.seeNo('ViewQQNewYear')
  expect(await game.hasEntrance('entrance_newYearCash')).toBe(false)

  // The trial has the same entrance, and tasks of its own.
  startEvent(role, EventType.cashTrial)
  await game.findEntrance('entrance_newYearCash')
  await tap(game, 'entrance_newYearCash')
  await game.see('ViewQQNewYear')
  expect(store.getTaskList().map(({ taskData }) => taskData.id - CASH_TRIAL)).toEqual([1, 2, 3, 6])
})
