/*
 * Decides which live TV tabs exist and which have something to claim, and keeps the streamers sent
 * by the server. Only the streamer lists are stored; the rest is worked out from tasks and running
 * activities when asked. hasTab is the gate for prizes too: a tab that isn't there adds none to
 * the red points or to duePrizes.
 */
import { Dispatcher } from '@/engine/Dispatcher'
import { EventType } from '@/modules/activitys/EventType'
import { hasRedPoint } from '@/modules/activitys/events'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { taskOf } from '@/modules/channel_extras/channelState'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { LiveTasks } from '@/modules/live/liveTasks'
import type { PTCL_S_Role_WeiXinGetAnchorData, PTCL_T_WeiXin_Anchor } from '@/modules/protocol/role'
import { TaskState } from '@/modules/task/taskKinds'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { single } from '@/utils/single'
import { isFirstDay } from './checkLiveMasterID'
import type { LiveTvTab } from './TypeLiveTvTab'

export const liveTasksOf = (showType: number): readonly VOTask[] =>
  VOTaskControl.getInstance().getTaskListByShowType(showType)
const running = (clientType: number): VOActivityInfo | undefined =>
  VOActivityControl.getInstance().running(clientType)

/** The tabs that have tasks, with their kind. */
const TASKS: Partial<Record<LiveTvTab, number>> = {
  Exchange_Coin: LiveTasks.normal,
  Higher_Task: LiveTasks.higher,
  Task_Chain: LiveTasks.continuous,
  New_Player: LiveTasks.newPlayer,
  Come_Back: LiveTasks.comeBack,
}

/** Which tabs the live TV has, which of them have news, and the featured streamers. */
export class VoLiveTvActivityControl extends Dispatcher<'ANCHORS_CHANGE'> {
  static readonly getInstance = single(() => new VoLiveTvActivityControl())

  /** Those that are shown, and those whose streams a tap opens. */
  anchorInfoList: PTCL_T_WeiXin_Anchor[] = []
  openIDList: string[] = []

  get activityInfo(): VOActivityInfo | undefined {
    return running(EventType.liveTV)
  }

  /**
   * Key 0 holds the streamers to show and key 1 those to open, both sorted by number into new
   * arrays.
   */
  updateAnchorData({ anchorData }: PTCL_S_Role_WeiXinGetAnchorData): void {
    const [shown, opened] = [0, 1].map(key =>
      anchorData.getObj(key)?.data.values.toSorted((a, b) => a.number - b.number),
    )
    // Without the shown list nothing changes and no event goes out. If just the second list is
    // missing, the former IDs stay.
    if (!shown) return
    this.anchorInfoList = shown
    this.openIDList = opened?.map(({ weixinopenid }) => weixinopenid) ?? this.openIDList
    this.event('ANCHORS_CHANGE')
  }

  /**
   * The tasks must be claimed, not merely finished. The length check matters because every is true
   * for an empty list, which would unlock the higher tasks before there are any normal ones.
   */
  checkFinishAllNormalTask(): boolean {
    const tasks = liveTasksOf(LiveTasks.normal)
    return tasks.length > 0 && tasks.every(({ state }) => state === TaskState.taken)
  }

  hasTab(tab: LiveTvTab): boolean {
    if (tab === 'Limit_Activity') return !!this.activityInfo
    if (tab === 'Task_Chain') return !!running(EventType.liveTasks)
    if (tab !== 'New_Player' && tab !== 'Come_Back') return true
    const gift = taskOf(tab === 'New_Player' ? LiveTasks.newPlayer : LiveTasks.comeBack)
    // Claiming the gift takes its tab away.
    if (!gift || gift.state === TaskState.taken) return false
    // A newcomer's unfinished gift is gone after the first day, but a finished one stays until it
    // is claimed. The gift for returning players isn't bound to a day.
    return tab === 'Come_Back' || gift.state === TaskState.finished || isFirstDay()
  }

  hasNewsOn(tab: LiveTvTab): boolean {
    // The sale has no tasks, so its news comes from the event's red point.
    if (tab === 'Limit_Activity') return !!this.activityInfo && hasRedPoint(EventType.liveTV)
    return this.duePrizesOn(tab).length > 0
  }

  get duePrizes(): Drop[] {
    return (Object.keys(TASKS) as LiveTvTab[]).flatMap(tab => this.duePrizesOn(tab))
  }

  private duePrizesOn(tab: LiveTvTab): Drop[] {
    const tasks = TASKS[tab]
    // Shop and Club have no kind of task and so yield nothing here.
    return tasks && this.hasTab(tab) ? VOTaskControl.getInstance().duePrizesOf(tasks) : []
  }
}
