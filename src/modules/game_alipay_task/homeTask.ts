import { browser } from '@/engine/browser'
import { storage } from '@/engine/Storage'
import { SendLogin } from '@/modules/protocol/login'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { HOME_PAGE_TASK } from '../channel_extras/channelTasks'

export const getAlipayHomeTask = (): VOTask | undefined =>
  VOTaskControl.getInstance().getTaskListByClientType(HOME_PAGE_TASK)[0]

/** What the device keeps while the player is in the host's game centre: phones may close the game meanwhile. */
export const SENT_TO_ADD = 'sentToAddGame'

/** Once the player is back from the game centre, the server asks the host whether they have done it. */
export function queryAlipayHomeTaskStage(): void {
  if (browser.isVisible && storage.getItem(SENT_TO_ADD)) SendLogin.__cs__p_role_queryzfbhomepage({})
}
