import { panelOnDemand } from '@/common/subloading/onDemand'
import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { TaskState } from '@/modules/task/taskKinds'
import { duePrizesIn, VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { getAlipayHomeTask, queryAlipayHomeTaskStage } from './homeTask'

const openPanel = panelOnDemand(() => import('./AlipayHomeTaskControl'), 'AlipayHomeTaskControl')

export function plugIn(): void {
  const tasks = VOTaskControl.getInstance()
  const state = (): number => getAlipayHomeTask()?.state ?? TaskState.taken
  AreaButtonsControl.getInstance().add(EntranceId.alipayTask, {
    open: openPanel,
    wanted: () =>
      browser.onAlipayMiniGame && PageGlobals.isAlipayHomeVersion() && state() !== TaskState.taken,
    prizes: () => duePrizesIn([getAlipayHomeTask() ?? []].flat()),
    changes: [[tasks, 'TASK_CHANGE']],
  })
  // The phone may have closed the game meanwhile: then the red point leads back to the prize.
  HomePageControl.getInstance().on('EVENT_SHOW', tasks, queryAlipayHomeTaskStage)
}
