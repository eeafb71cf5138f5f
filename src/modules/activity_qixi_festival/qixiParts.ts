import { EventType } from '@/modules/activitys/EventType'
import { hasFinishedTask } from '@/modules/activitys/tasks'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'

/** The client types of the festival and of its parts. */
export const Qixi = {
  festival: EventType.qixi,
  bridge: EventType.qixiBridge,
  shop: EventType.qixiShop,
  gifts: EventType.qixiGifts,
  tasks: EventType.qixiTasks,
} as const

export const qixiPart = (name: keyof typeof Qixi): VOActivityInfo | undefined =>
  VOActivityControl.getInstance().running(Qixi[name])

export const qixiTaskRedPoint = (): boolean => hasFinishedTask(qixiPart('tasks')?.m_atyID ?? -1)
