import type { UI_ItemTask } from '@/guicode/viewuicode/basic_component'
import { type Drops, showDrops } from './drops'

/** Anything that is counted up to a goal and then pays. */
export interface ShownTask {
  readonly title: string
  readonly count: number
  readonly goal: number
  /** For the bar, where the count was rounded. */
  readonly exactCount?: number
  /** Stands behind both numbers. */
  readonly unit?: string
  readonly rewards: Drops
  readonly isClaimed: boolean
  claim(): void
  /** Its reward has to wait for something else, as `claim` tells. */
  readonly isLocked?: boolean
  /** It counts already, but has to wait until the one before it is claimed. */
  readonly isAhead?: boolean
  /** Nothing counts for it any more. What is finished can still be claimed. */
  readonly isOver?: boolean
  /** Leads to where it can be done. */
  readonly go?: () => void
}

type Progress = Pick<ShownTask, 'count' | 'goal' | 'isClaimed' | 'isOver'>

const ORDER = ['can be claimed', 'open', 'claimed'] as const

export const taskState = ({ count, goal, isClaimed }: Progress): (typeof ORDER)[number] =>
  isClaimed ? 'claimed' : count >= goal ? 'can be claimed' : 'open'

/** What can be claimed comes first, then what was begun and can be finished, what was claimed last. */
export const inTaskOrder = <Task extends Progress>(tasks: readonly Task[]): Task[] =>
  tasks.toSorted((a, b) => placeOf(a) - placeOf(b))

const placeOf = (task: Progress): number => {
  const state = taskState(task)
  return ORDER.indexOf(state) + (state === 'open' && (task.isOver || !task.count) ? 0.5 : 0)
}

function wayOf(task: ShownTask): UI_ItemTask['c_way']['page'] {
  const { isLocked, isOver, isAhead, go } = task
  if (isLocked && taskState(task) === 'can be claimed') return 'not bought'
  if (isOver) return 'too late'
  return isAhead ? 'comes later' : go ? 'leads somewhere' : 'none'
}

/** `list.fill(inTaskOrder(tasks), showTask)`. */
export function showTask(row: UI_ItemTask, task: ShownTask): void {
  const { goal, unit = '' } = task
  const count = task.isClaimed ? goal : Math.min(task.count, goal)
  row.c_state.page = taskState(task)
  row.c_way.page = wayOf(task)
  row.m_txt_title.text = task.title
  row.m_progress_task.max = goal
  row.m_progress_task.value = task.isClaimed ? goal : (task.exactCount ?? count)
  row.m_progress_task.title = `${count}${unit}/${goal}${unit}`
  row.m_img_point.visible = !task.isLocked
  row.m_btn_receive.setClick(row, () => task.claim())
  row.m_btn_locked.setClick(row, () => task.claim())
  row.m_btn_goto.setClick(row, () => task.go?.())
  showDrops(row.m_list_reward, task.rewards)
}
