/*
 * Connects the live TV to the homepage, the tasks, the events and the protocol. The entrance, the
 * event and the task rule are set up only in the Wx game; the reply with streamers is handled
 * everywhere.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { PageGlobals } from '@/globals/PageGlobals'
import { EventType } from '@/modules/activitys/EventType'
import { addEvent, eventNews } from '@/modules/activitys/events'
import { ServiceNoticeMainControl } from '@/modules/game_notice/panel_noticMain/ServiceNoticeMainControl'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { LiveTasks } from '@/modules/live/liveTasks'
import { confirmed } from '@/modules/panels/replies'
import { RecieveRole } from '@/modules/protocol/role'
import { taskHooks } from '@/modules/task/taskHooks'
import { VoLiveTvActivityControl } from './VoLiveTvActivityControl'

const openPage = panelOnDemand(() => import('./LiveTvActivityMainControl'), 'LiveTvActivityMainControl')

/** The rewards around streaming. */
export function plugIn(): void {
  const store = VoLiveTvActivityControl.getInstance()
  // Stands before the check for the Wx game, so it is registered on other hosts too.
  RecieveRole.handle({ __sc__p_role_weixingetanchordata: confirmed(reply => store.updateAnchorData(reply)) })
  if (!PageGlobals.isWxGame()) return
  // Matches higher tasks for as long as the normal ones aren't all claimed, the same condition
  // that locks them in the list.
  taskHooks.withholds.push(
    ({ tableData }) => tableData.showType === LiveTasks.higher && !store.checkFinishAllNormalTask(),
  )
  AreaButtonsControl.getInstance().add(EntranceId.liveTV, {
    open: openPage,
    wanted: () => true,
    // Counts only prizes on tabs that exist at the moment.
    prizes: () => store.duePrizes,
    changes: [[eventNews, 'EVENT_NEWS']],
  })
  addEvent(EventType.liveTV, {
    sync: ({ m_atyID }) => ServiceNoticeMainControl.getInstance().requestGetClientUseData(m_atyID),
    firstLook: 'daily',
  })
}
