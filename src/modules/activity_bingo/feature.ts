import { addEvent } from '@/modules/activitys/events'
import { hasFreeGear } from '@/modules/activitys/gears'
import { drawn } from '@/modules/activitys/kit/DrawCourse'
import { hasFinishedTask } from '@/modules/activitys/tasks'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { BINGOS } from './bingos'
import { VoBingoLuckDrawControl } from './VoBingoLuckDrawControl'

export function plugIn(): void {
  const store = VoBingoLuckDrawControl.getInstance()
  for (const [clientType, { entrance, shop }] of Object.entries(BINGOS))
    addEvent(Number(clientType), {
      page: async () => (await import('./BingoMainControl')).BingoMainControl,
      sync: ({ m_atyID: activityID }) =>
        SendActivity.__cs__p_activity_bingoluckdraw_getluckdrawdata({ activityID }),
      redPoint: ({ m_atyID }) => hasFinishedTask(m_atyID) || hasFreeGear(shop),
      prizes: ({ m_atyID }) => store.recordOf(m_atyID)?.duePrizes ?? [],
      entrance,
    })
  RecieveActivity.handle({
    __sc__p_activity_bingoluckdraw_getluckdrawdata: reply => store.take(reply),
    __sc__p_activity_bingoluckdraw_luckdrawcommonprize: drawn(({ prizes }) => prizes),
    __sc__p_activity_bingoluckdraw_refreshluckdraw: drawn(({ prizes }) => prizes),
    __sc__p_activity_bingoluckdraw_receivebingoprize: rewarded(),
    __sc__p_activity_bingoluckdraw_receivetotalluckdrawnumprize: rewarded(),
    __sc__p_activity_bingoluckdraw_setskipanimation: confirmed(),
  })
}
