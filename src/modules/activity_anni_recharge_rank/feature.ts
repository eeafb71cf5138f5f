import { EventType } from '@/modules/activitys/EventType'
import { addEvent, type EventPlug } from '@/modules/activitys/events'
import { duePrizes } from '@/modules/activitys/milestones'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { VoAnniRechargeRankControl } from './VoAnniRechargeRankControl'

export function plugIn(): void {
  const store = VoAnniRechargeRankControl.getInstance()
  const ranking: EventPlug = {
    sync: ({ m_atyID: activityID }) =>
      SendActivity.__cs__p_acticity_accumulaterechargeranklist_syncrechargedata({ activityID }),
    prizes: ({ m_atyID }) => duePrizes(store.milestones(m_atyID)),
    firstLook: 'daily',
    isForMoney: true,
  }
  addEvent(EventType.chargeRanks, {
    ...ranking,
    page: async () => (await import('./AnniRechargeRankControl')).AnniRechargeRankControl,
    entrance: EntranceId.rechargeRanks,
  })
  addEvent(EventType.anniversaryChargeRanks, {
    ...ranking,
    page: async () =>
      (await import('../activity_anniversary_recharge/AnniversaryRechargeControl'))
        .AnniversaryRechargeControl,
  })
  RecieveActivity.handle({
    __sc__p_acticity_accumulaterechargeranklist_syncrechargedata: reply => store.take(reply),
    __sc__p_acticity_accumulaterechargeranklist_receiverechargereward: rewarded(),
  })
}
