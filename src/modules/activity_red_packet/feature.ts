/*
 * Offers the red packets through a drifting button on the home page. Both event types ask the
 * server for their state, and the replies feed one store, whose due packet decides about the
 * button and the panel. Unlike a usual event, no page is registered here.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { VideoAdControl } from '@/modules/Advert/VideoAdControl'
import { EventType } from '@/modules/activitys/EventType'
import { addEvent, eventNews } from '@/modules/activitys/events'
import { addDriftingButton } from '@/modules/homepage/panel_homepage/driftingButtons'
import { MeControl } from '@/modules/me_data/MeControl'
import { rewarded } from '@/modules/panels/replies'
import { RecieveActivityRedPacket, SendActivityRedPacket } from '@/modules/protocol/activityredpacket'
import { setting } from '@/modules/utils/setting'
import { VoActivityRedPacketControl } from './vos/VoActivityRedPacketControl'

const openPanel = panelOnDemand(() => import('./PanelRedPacketControl'), 'PanelRedPacketControl')

export function plugIn(): void {
  const store = VoActivityRedPacketControl.getInstance()
  for (const clientType of [EventType.firstRedPackets, EventType.dailyRedPackets])
    addEvent(clientType, {
      sync: ({ m_atyID: activityID }) =>
        SendActivityRedPacket.__cs__p_activity_syncdayredpacketdata({ activityID }),
    })
  addDriftingButton({
    area: 0,
    icon: 'ui/icon/sale/red-envelope.png',
    title: 'red_packet',
    // The button needs a due packet, a video on offer and a best score that reaches the setting; a
    // score equal to it is enough.
    wanted: () =>
      !!store.duePacket &&
      VideoAdControl.getInstance().isOffered &&
      MeControl.getInstance().voRole.maxScore >= setting('activity_red_packet_open_score'),
    open: openPanel,
    changes: [
      [store, 'PACKET_CHANGE'],
      [eventNews, 'EVENT_NEWS'],
    ],
  })
  RecieveActivityRedPacket.handle({
    // This reply replaces the stored packet and its end time, and so starts the next wait.
    __sc__p_activity_syncdayredpacketdata: reply => store.responseSynDayRedPacketData(reply),
    __sc__p_activity_receivedayredpacket: rewarded(),
  })
}
