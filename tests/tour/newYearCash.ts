import { EventType } from '@/modules/activitys/EventType'
import { Enum_ROLE_ATTR_VALUES as Attr } from '@/modules/protocol/data/enum/role'
import { setAttribute } from '../../server/attributes'
import { unnoticed } from '../../server/deeds'
import { startEvent } from '../../server/events/course'
import { arriveInHost } from '../play/inHost'
import { takeRewards, tap } from '../play/steps'
import type { Tour } from '../play/Tour'

export const fromTheStart = true
export const host = 'qq'

export default (async (game, station) => {
  await arriveInHost(game)
  unnoticed(() => setAttribute(game.onServer.role, Attr.ROLE_ATTR_LEVEL, 5))
  await station('level up', 'ViewLevelChange', 2000)
  await tap(game, 'ViewLevelChange > btn_confirm')
  startEvent(game.onServer.role, EventType.newYearCash)
  await game.wait(2000)
  await tap(game, 'entrance_newYearCash')
  await station('invitation', 'ViewQQNewYearAlert')
  await tap(game, 'btn_go_to')
  await station('packets', 'ViewQQNewYear')
  await tap(game, 'btn_receive')
  await station('packet', 'ViewGetRedPacket')
  await tap(game, 'ViewGetRedPacket > btn_get', 'btn_withdrawal')
  await station('withdrawal', 'ViewHintPop')
  await tap(game, 'btn_reward_video')
  await takeRewards(game)
  await station('withdrawn', 'ViewWithdrawMoney')
  await tap(game, 'ViewWithdrawMoney > btn_close', 'btn_des', 'tab_1')
  await station('history', 'ViewRedPacketDetailed')
}) satisfies Tour
