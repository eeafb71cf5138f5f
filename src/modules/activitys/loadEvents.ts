import { CSVControl } from '@/common/configs/CSVControl'
import { askAgain } from '@/common/opening/askAgain'
import { scriptsUnderWay } from '@/common/subloading/onDemand'
import { browser } from '@/engine/browser'
import { guarded, report } from '@/engine/report'
import { GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { Backlog } from '@/modules/protocol/data/Backlog'
import { refreshEvents, syncEvent } from './events'
import { ActivitysControl } from './panel_activitys/ActivitysControl'
import { VOActivityControl } from './vos/VOActivityControl'

/**
 * Fetches the events' script while the title screen shows. On a slow line the player may be home before it: the events
 * then hear what the server has said meanwhile, and fetch their data.
 */
export async function loadEvents(): Promise<void> {
  const backlog = Backlog.begin()
  const states = GameStateControl.getInstance()
  states.on('EVENT_WHEN_RELOGIN', backlog, backlog.forget)
  const coming = import('./eventsScript').catch(error => void report.error('script', error))
  scriptsUnderWay.add(coming)
  const script = await coming
  scriptsUnderWay.delete(coming)
  await CSVControl.getInstance().complete
  states.offAllCaller(backlog)

  backlog.end(() => {
    for (const [file, plugIn] of Object.entries(script?.features ?? {})) guarded(file, plugIn, undefined, [])
  })
  if (script) catchUp()
  else askAgain(() => browser.reload())
}

function catchUp(): void {
  for (const entry of VOActivityControl.getInstance().getVOActivitys())
    for (const activity of entry.m_activitys)
      if (activity.m_bBegin) guarded('event', syncEvent, undefined, [activity])
  refreshEvents()
  HomePageControl.getInstance().updateData()
  if (HomeControl.getInstance().isOnStage) ActivitysControl.getInstance().fetchAhead()
}
