import { hasFinishedTask } from '@/modules/activitys/tasks'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'

/** The client types of the festival and of its parts. */
export const Qixi = { festival: 10146, bridge: 10147, shop: 10148, gifts: 10149, tasks: 10151 } as const

export const qixiPart = (name: keyof typeof Qixi): VOActivityInfo | undefined =>
  VOActivityControl.getInstance().running(Qixi[name])

export const qixiTaskRedPoint = (): boolean => hasFinishedTask(qixiPart('tasks')?.m_atyID ?? -1)
