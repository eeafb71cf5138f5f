import { VoOldFriendsMainControl } from '@/modules/activity_old_friends/VoOldFriendsMainControl'
import { TRAINS } from '@/modules/activity_train/trains'
import { EventType } from '@/modules/activitys/EventType'
import { shownEvent } from '@/modules/activitys/events'
import { checkFirstRedPoint } from '@/modules/activitys/firstLook'
import { MeControl } from '@/modules/me_data/MeControl'
import { TaskShow, TaskState } from '@/modules/task/taskKinds'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { setting } from '@/modules/utils/setting'

export const birthdayTasks = (): readonly VOTask[] =>
  VOTaskControl.getInstance().getTaskListByShowType(TaskShow.birthday)

/** The client type of the train, while one runs. */
export const openTrain = (): number | undefined => TRAINS.find(shownEvent)

/** Whether its page has anything to claim, or a way that leads somewhere. */
export const offersAnything = (): boolean =>
  birthdayTasks().some(({ state }) => state !== TaskState.taken) ||
  !!openTrain() ||
  VoOldFriendsMainControl.getInstance().isOpen

/** The page greets the player once a day, if both of its ways lead somewhere. */
export const popConditionAnniEnter = (): boolean =>
  MeControl.getInstance().voRole.maxScore >= setting('anni_enter_condition_score') &&
  checkFirstRedPoint(EventType.birthday) &&
  !!openTrain() &&
  !!VoOldFriendsMainControl.getInstance().m_friendsData
