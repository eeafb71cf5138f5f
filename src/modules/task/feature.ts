/*
 * Connects the task store with the server's messages and with the rest of the game. Login and task
 * messages write to the store, whose `TASK_CHANGE` is passed on to `game.taskEvents` and sets off
 * the count of progress that only the client knows. Replies to claims show the prizes and tell
 * listeners which batch was taken. Other modules reach tasks through the functions placed on
 * `game`.
 */
import { REWARDS_HIDDEN, rewardEvents } from '@/modules/gameItems/rewardEvents'
import { showRewards } from '@/modules/gameItems/showRewards'
import { hint } from '@/modules/hint/hint'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { AreaButtonsControl } from '@/modules/homepage/areabtn/AreaButtonsControl'
import { EntranceId } from '@/modules/homepage/areabtn/EntranceId'
import { HomePageControl } from '@/modules/homepage/panel_homepage/HomePageControl'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { confirmed } from '@/modules/panels/replies'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { RecieveLogin } from '@/modules/protocol/login'
import { RecieveMall } from '@/modules/protocol/mall'
import { RecieveTask } from '@/modules/protocol/task'
import { shownDrops } from '@/modules/utils/drops'
import { game } from '@/modules/utils/game'
import { fetchTasks, openTasks } from './openTasks'
import { TaskUpdateUtils } from './TaskUpdateUtils'
import { taskHooks } from './taskHooks'
import { TaskShow, TaskState } from './taskKinds'
import { offerReminder, releaseVideoBox } from './videoBox'
import { ServiceTask } from './vo/ServiceTask'
import { VOTaskControl } from './vo/VOTaskControl'

export function plugIn(): void {
  const store = VOTaskControl.getInstance()
  const bag = VOItemControl.getInstance()
  game.task = id => store.getVOTaskById(id)
  // This can come round again, since a report sent from here is answered with changed tasks.
  // `TaskUpdateUtils` remembers each record it has reported, so the same record does not set off a
  // second report.
  store.on('TASK_CHANGE', game, () => {
    game.taskEvents.event('TASK_CHANGE')
    TaskUpdateUtils.updateAllOnLogin()
  })
  bag.on('ITEM_CHANGE', store, TaskUpdateUtils.updateAllOnLogin)
  bag.on('ITEM_ARRIVED', store, TaskUpdateUtils.openPopUpWindows)
  // Pop-ups are skipped while the game is busy, so tasks that finished during that time get
  // another chance when the home page shows.
  HomePageControl.getInstance().on('EVENT_SHOW', store, () => {
    TaskUpdateUtils.updateVOTaskByShowType(TaskShow.achievement)
    TaskUpdateUtils.openPopUpWindows()
  })
  AreaButtonsControl.getInstance().add(EntranceId.tasks, {
    open: () => openTasks(),
    wanted: () => true,
    // Prizes of both tabs count, so the entrance shows what is due in either of them.
    prizes: () => [...store.duePrizesOfDay, ...store.dueAchievementPrizes],
    changes: [[store, 'TASK_CHANGE']],
  })
  HomeControl.getInstance().on('EVENT_ARRIVED', store, fetchTasks)
  game.releaseTimeBox = releaseVideoBox
  rewardEvents.on(REWARDS_HIDDEN, store, offerReminder)
  RecieveMall.handle({ __sc__p_role_receivetimeboxprize: releaseVideoBox })
  takeSharePrizes(store)
  handleMessages(store)
}

/**
 * An open task is given its whole count at once, and true is returned. A finished one is claimed,
 * but the result is false, as it is without a task. For a task with a `fenmu` of 1, the first call
 * adds 1 and returns true; the next, once it is finished, claims it and returns false.
 */
function takeSharePrizes(store: VOTaskControl): void {
  // The reply to the count leads here once more, and then the task is finished.
  game.takeShareReward = showType => {
    const task = store.getUntaken(showType)
    if (task?.state === TaskState.finished) ServiceTask.getInstance().requestC_Role_TakeTask(task.id)
    if (task?.state !== TaskState.open) return false
    ServiceTask.getInstance().requestC_Role_ClientTaskAddCount(task.fenmu, task.id)
    return true
  }
}

function handleMessages(store: VOTaskControl): void {
  // A function, because `lastPrizeID` must be read when the reply arrives and not when the
  // handlers are set up.
  const showLastPrize = (): void => showRewards(shownDrops(store.lastPrizeID))
  RecieveLogin.handle({
    __sc__p_role_synroledata({ roleTask }) {
      store.allTasks = roleTask
    },
  })
  RecieveTask.handle({
    __sc__p_role_syntaskdata(changes) {
      store.recieveTaskChange = changes
    },
    __sc__p_role_syntaskextradata({ _data }) {
      store.recieveTaskExtra = _data
    },
    __sc__p_role_taketask: confirmed(showLastPrize),
    __sc__p_role_batchtaskgetprize: confirmed(({ prize }) => {
      const service = ServiceTask.getInstance()
      // `some` stops at the first hook that shows the prize, so two open pages do not both show
      // it, and the pop-up comes only if none did. An empty prize shows nothing.
      if (prize.length && !taskHooks.showsPrize.some(shows => shows(prize))) showRewards(prize)
      // Listeners get the batch before it is reset. The reset assigns a new array instead of
      // emptying the old one, so a listener that keeps the list does not lose its contents.
      store.event('TASKS_TAKEN', [service.m_batchTask])
      service.m_batchTask = []
    }),
    // With the tasks of a batch, which have opened it, it shares one pop-up.
    __sc__p_role_taketaskbox: confirmed(() => {
      hint('Task_getBox_success')
      showLastPrize()
    }),
    __sc__p_role_replacerandtask: confirmed(() => {
      releaseVideoBox()
      hint('Task_refresh_suceess')
    }),
    __sc__p_role_clienttaskaddcount({ errorcode }) {
      if (!errorcode) PlatformSdkControl.getInstance().showShareRewardHint()
    },
    __sc__p_role_clienttaskaddadvert() {},
    __sc__p_role_clienttaskaddgroupcount() {},
  })
}
