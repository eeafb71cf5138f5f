import { VideoPlace } from '@/modules/Advert/VideoPlace'
import { VoLuckyStarControl } from '@/modules/activity_lucky_star/vos/VoLuckyStarControl'
import { EventType } from '@/modules/activitys/EventType'
import { addEvent, shownEvent } from '@/modules/activitys/events'
import { giveForVideo } from '@/modules/activitys/gears'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { RecieveLuckyStar } from '@/modules/protocol/luckystar'
import { VoBlindBoxControl } from './vos/VoBlindBoxControl'

export function plugIn(): void {
  const store = VoBlindBoxControl.getInstance()
  const floors = VoLuckyStarControl.getInstance()
  addEvent(EventType.blindBox, {
    page: async () => (await import('./panel_blind_box/ActivityBlindBoxControl')).ActivityBlindBoxControl,
    sync(activity) {
      floors.sync(activity)
      SendActivity.__cs__p_activity_blindboxsyncdata({ activityID: activity.m_atyID })
    },
    redPoint: () => store.hasUnseen || store.hasFreeCoins,
    changes: [[store, 'FIGURE_CHANGE']],
  })
  giveForVideo(VideoPlace.eventCoins, EventType.blindBoxPacks)
  addEvent(EventType.blindBoxPacks, {
    page: async () => (await import('./BlindBoxInnerControl')).BlindBoxInnerControl,
    redPoint: () => store.hasFreeCoins,
    wanted: () => shownEvent(EventType.blindBox),
  })
  RecieveActivity.handle({ __sc__p_activity_blindboxsyncdata: reply => store.receiveFigures(reply) })
  RecieveLuckyStar.handle({ __sc__p_role_gainlimitbox: news => store.responseGainLimitBox(news) })
}
