/*
 * Adds the live tasks' unclaimed prizes to the shared prize places, along with the page to open
 * for them.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { PageGlobals } from '@/globals/PageGlobals'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import { LiveTasks } from '@/modules/live/liveTasks'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'

const openPage = panelOnDemand(() => import('./LiveTvActivityMainControl'), 'LiveTvActivityMainControl')

export const plugIn = (): void =>
  void prizePlaces.push({
    // Goes through the kinds in LiveTasks without asking whether their tab is there, unlike
    // duePrizes of the store.
    prizes: () =>
      PageGlobals.isWxGame()
        ? Object.values(LiveTasks).flatMap(showType => VOTaskControl.getInstance().duePrizesOf(showType))
        : [],
    open: openPage,
  })
