import { panelOnDemand } from '@/common/subloading/onDemand'
import { eventNews } from '@/modules/activitys/events'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { HomeTab, waysBack } from '@/modules/home/homeTabs'
import { modeNews } from './modes'
import { playAssembleScenes } from './scenes'
import { VOPlayAssemble } from './VOPlayAssemble'

const openHub = panelOnDemand(() => import('./panel/PlayAssembleControl'), 'PlayAssembleControl')

export function plugIn(): void {
  const store = VOPlayAssemble.getInstance()
  HomeControl.getInstance().addTab(HomeTab.activities, {
    scene: playAssembleScenes.hub,
    open: openHub,
    fetchAhead: openHub.whenIdle,
    redPoint: () => store.isActivityBeginByActivityType3(),
    hasPrize: () => store.hasPrize,
    changes: [
      [eventNews, 'EVENT_NEWS'],
      [modeNews, 'MODE_NEWS'],
    ],
  })
  HomeControl.getInstance().on('EVENT_ARRIVED', store, () => {
    // A battle of the mode that was begun from the guild's page has led back there. The next battle is another matter.
    store.showPlayAssemble = false
  })
  waysBack.playAssemble = isFromBattle => isFromBattle && store.checkShowActivity()
}
