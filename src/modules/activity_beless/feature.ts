import { EventType } from '@/modules/activitys/EventType'
import { addEvent } from '@/modules/activitys/events'
import { DrawCourse, drawn } from '@/modules/activitys/kit/DrawCourse'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { Enum_ErrorCode_Recharge_Client as Code } from '@/modules/protocol/data/enum/errors'
import { RecieveLogin } from '@/modules/protocol/login'
import { VoActivityBelessControl } from './VoActivityBelessControl'

export function plugIn(): void {
  const store = VoActivityBelessControl.getInstance()
  addEvent(EventType.benediction, {
    page: async () => (await import('./ActivityBelessControl')).ActivityBelessControl,
    sync: ({ m_atyID: activityID }) => SendActivity.__cs__p_activity_syncbenedictiondata({ activityID }),
    redPoint: ({ m_atyID }) => store.belessPropIsEnough(m_atyID),
    isForMoney: true,
    // The last blessing is seen before the event goes.
    isBought: () => DrawCourse.getInstance().isBusy,
    changes: [[store, 'BELESS_CHANGE']],
  })
  RecieveActivity.handle({
    __sc__p_activity_syncbenedictiondata: reply => store.responseBelessInfoData(reply),
    __sc__p_activity_receivebenediction: drawn(reply => reply.rewards),
  })
  RecieveLogin.handle({
    __sc__p_recharge_role_recharge({ errorcode }) {
      if (errorcode === Code.ErrorCode_Recharge_Client_Success) store.popupPlay()
    },
  })
}
