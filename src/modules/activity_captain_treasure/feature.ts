import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { DrawCourse, drawn } from '@/modules/activitys/kit/DrawCourse'
import { REWARDS_CLOSED, rewardEvents } from '@/modules/gameItems/rewardEvents'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { RechargeResultControl } from '@/modules/recharge/RechargeResultControl'
import type { RechargeTableData } from '@/staticdata/shop'
import { VOCaptainTreasureControl } from './vos/VOCaptainTreasureControl'
import { VOCaptainTreasurePopupControl } from './vos/VOCaptainTreasurePopupControl'

export function plugIn(): void {
  const store = VOCaptainTreasureControl.getInstance()
  const popUp = VOCaptainTreasurePopupControl.getInstance()
  addEvent(EventType.captainTreasure, {
    page: async () => (await import('./CaptainTreasureControl')).CaptainTreasureControl,
    sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_getrandomprizedata({ activityID }),
    redPoint: ({ m_atyID }) => store.recordOf(m_atyID)?.canOpen,
    isForMoney: true,
    // The last chest is seen to open before the event goes.
    isBought: () => DrawCourse.getInstance().isBusy,
  })
  store.on('CAME_NEARER', popUp, popUp.markDue)
  rewardEvents.on(REWARDS_CLOSED, popUp, popUp.popupPlay)
  RechargeResultControl.getInstance().on('EVENT_PAID', popUp, ({ id }: RechargeTableData) =>
    popUp.rechargeIsPopupPlay(id),
  )
  RecieveActivity.handle({
    __sc__p_activity_getrandomprizedata: data => store.take(data),
    __sc__p_activity_receiverandomprize: drawn(({ rewards }) => rewards),
  })
}
