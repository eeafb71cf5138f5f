import { addEvent, eventNews, hasRedPoint, openEvent, shownEvent } from '@/modules/activitys/events'
import { hasFreeGear, packPrizes } from '@/modules/activitys/gears'
import { drawn } from '@/modules/activitys/kit/DrawCourse'
import { duePrizes } from '@/modules/activitys/milestones'
import { addDriftingButton } from '@/modules/homepage/panel_homepage/driftingButtons'
import { MeControl } from '@/modules/me_data/MeControl'
import { confirmed, rewarded } from '@/modules/panels/replies'
import { RecieveActivity, SendActivity } from '@/modules/protocol/activity'
import { setting } from '@/modules/utils/setting'
import { VoQueQiaoGameControl } from './ActivityQueQiaoGame/VoQueQiaoGameControl'
import { QIXI_ICON } from './qixiIcon'
import { Qixi, qixiPart, qixiTaskRedPoint } from './qixiParts'

const refusals = { 2: 'qixi_lacks_feather' } as const

export function plugIn(): void {
  const store = VoQueQiaoGameControl.getInstance()
  const me = MeControl.getInstance()
  addEvent(Qixi.festival, {
    page: async () => (await import('./ActivityQiXiFestivalMainControl')).ActivityQiXiFestivalMainControl,
    // The trophies of now count, not the best.
    wanted: () => qixiPart('bridge') && me.voRole.score >= setting('activity_qixi_festival_open_cup_number'),
    redPoint: () => store.hasFeathers || qixiTaskRedPoint() || hasFreeGear(Qixi.gifts),
    prizes: () => [...duePrizes(store.milestones), ...packPrizes(Qixi.gifts)],
    changes: [[store, 'FESTIVAL_CHANGE']],
  })
  addEvent(Qixi.bridge, {
    sync: ({ m_atyID: activityID }) =>
      SendActivity.__cs__p_acticity_festival_syncfestivaldata({ activityID }),
  })
  addDriftingButton({
    area: 2,
    icon: QIXI_ICON,
    title: `event_${Qixi.festival}`,
    wanted: () => !!shownEvent(Qixi.festival),
    open: () => openEvent(Qixi.festival),
    redPoint: () => hasRedPoint(Qixi.festival),
    deadline: () => shownEvent(Qixi.festival)?.endTime ?? 0,
    changes: [[eventNews, 'EVENT_NEWS']],
  })
  RecieveActivity.handle({
    __sc__p_acticity_festival_syncfestivaldata: reply => store.responseFestivalSyncFestivalData(reply),
    __sc__p_acticity_festival_increasepoints: confirmed(
      reply => store.responseFestivalIncreasePoints(reply),
      refusals,
    ),
    __sc__p_acticity_festival_receivepointsreward: rewarded(),
    __sc__p_acticity_festival_drawprize: drawn(reply => reply.rewards, refusals),
  })
}
