import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { HOME_PAGE_TASK } from '../channel_extras/channelTasks'

export const getAlipayHomeTask = (): VOTask | undefined =>
  VOTaskControl.getInstance().getTaskListByClientType(HOME_PAGE_TASK)[0]

/** What the device keeps while the player is in the host's game centre: phones may close the game meanwhile. */
export const SENT_TO_ADD = 'sentToAddGame'
