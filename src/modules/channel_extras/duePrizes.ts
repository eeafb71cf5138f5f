/*
 * Registers the places where a prize may still lie unclaimed in a host's own panels. Each place
 * pairs a check for the host with a lookup of its tasks and a way to open the panel. Both
 * functions run whenever the prizes are asked for, not at registration, so later task changes are
 * seen. The panels are imported on demand, which keeps their code out of the first load.
 */
import { panelOnDemand } from '@/common/subloading/onDemand'
import { browser } from '@/engine/browser'
import { PageGlobals } from '@/globals/PageGlobals'
import { getAlipayHomeTask } from '@/modules/game_alipay_task/homeTask'
import { SideBarTask } from '@/modules/homepage/tt_sidebar/SideBarTask'
import { prizePlaces } from '@/modules/item_datas/unclaimed'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { duePrizesIn, VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { clubTasks, hasShortcuts, taskOf } from './channelState'
import { ChannelTask } from './channelTasks'

const openClub = panelOnDemand(() => import('./GameClubMainControl'), 'GameClubMainControl')
const openDesktop = panelOnDemand(() => import('./QuickAddDesktopControl'), 'QuickAddDesktopControl')
const openRating = panelOnDemand(() => import('./FiveStarRatingControl'), 'FiveStarRatingControl')
const openSideBar = panelOnDemand(
  () => import('@/modules/homepage/tt_sidebar/GameTTSidebarControl'),
  'GameTTSidebarControl',
)
const openHomeTask = panelOnDemand(
  () => import('@/modules/game_alipay_task/AlipayHomeTaskControl'),
  'AlipayHomeTaskControl',
)

/** Each host has its own: a prize that was earned in another one waits there. */
function addHostsTasks(
  isHere: () => boolean,
  tasks: () => readonly (VOTask | undefined)[],
  open: () => void,
) {
  // A lookup yields undefined when the role lacks the task, and `duePrizesIn` is given real tasks
  // only.
  const known = () => tasks().filter(task => task !== undefined)
  // The host is checked first, so in any other host the tasks are not even looked up and the list
  // is empty.
  prizePlaces.push({ prizes: () => (isHere() ? duePrizesIn(known()) : []), open })
}

export function plugIn(): void {
  // The id is read at each call, as the task it names may not be known yet when this is plugged
  // in.
  const sideBarTask = () => VOTaskControl.getInstance().getVOTaskById(SideBarTask.getInstance().m_taskID)
  // WeChat and Alipay share this place; `clubTasks` picks the task types of the host. Both tabs
  // are joined into one list.
  addHostsTasks(
    () => PageGlobals.isWxGame() || browser.onAlipayMiniGame,
    () => Object.values(clubTasks()).flat(),
    openClub,
  )
  addHostsTasks(hasShortcuts, () => [taskOf(ChannelTask.desktop)], openDesktop)
  addHostsTasks(
    () => browser.isConchApp && PageGlobals.isOnIOS(),
    () => [taskOf(ChannelTask.rating)],
    openRating,
  )
  addHostsTasks(
    () => browser.onTTMiniGame,
    () => [sideBarTask()],
    openSideBar,
  )
  // Alipay can therefore have two places, the club and the home page, each opening its own panel.
  addHostsTasks(
    () => browser.onAlipayMiniGame && PageGlobals.isAlipayHomeVersion(),
    () => [getAlipayHomeTask()],
    openHomeTask,
  )
}
