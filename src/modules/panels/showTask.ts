import { withCommas } from '@/engine/text/withCommas'
import type { UI_ItemTask } from '@/guicode/viewuicode/basic_component'
import { type Drops, itemsOf, showDrops } from './drops'

/** Anything that is counted up to a goal and then pays. */
export interface ShownTask {
  readonly title: string
  /** Below the title, where it says what no count can. */
  readonly note?: string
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
  /** Its reward is for a video, which `claim` shows. */
  readonly isByVideo?: boolean
  /** It counts already, but has to wait until the one before it is claimed. */
  readonly isAhead?: boolean
  /** Nothing counts for it any more. What is finished can still be claimed. */
  readonly isOver?: boolean
  /** One of a kind, with a star at its corner. */
  readonly isSpecial?: boolean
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
  const { isLocked, isByVideo, isOver, isAhead, go } = task
  if (taskState(task) === 'can be claimed' && (isLocked || isByVideo))
    return isLocked ? 'not bought' : 'by video'
  if (isOver) return 'too late'
  return isAhead ? 'comes later' : go ? 'leads somewhere' : 'none'
}

const BESIDE_WORDS = ['none', 'one', 'two', 'three'] as const
/** How much higher a row is with its prizes below the words. */
const LINE_OF_PRIZES = 66

function showPrizes(row: UI_ItemTask, rewards: Drops): void {
  const items = itemsOf(rewards)
  const hasButton = row.c_state.page !== 'open' || row.c_way.page !== 'none'
  const isBeside = items.length <= (hasButton ? 2 : 3)
  const place = isBeside ? BESIDE_WORDS[items.length] : 'below'
  row.c_prizes.page = hasButton ? place : `${place}, no button`
  row.height = row.designHeight + (isBeside ? 0 : LINE_OF_PRIZES)
  showDrops(row.m_list_reward, isBeside ? items : [])
  showDrops(row.m_list_below, isBeside ? [] : items)
}

/** `list.fill(inTaskOrder(tasks), showTask)`. */
export function showTask(row: UI_ItemTask, task: ShownTask): void {
  const { goal, unit = '' } = task
  const count = task.isClaimed ? goal : Math.min(task.count, goal)
  row.c_state.page = taskState(task)
  row.c_way.page = wayOf(task)
  row.m_txt_title.text = task.title
  row.m_txt_note.text = task.note ?? ''
  row.m_progress_task.max = goal
  row.m_progress_task.value = task.isClaimed ? goal : (task.exactCount ?? count)
  row.m_progress_task.title = `${withCommas(count)}${unit}/${withCommas(goal)}${unit}`
  row.m_img_point.visible = !task.isLocked && !task.isByVideo
  row.m_img_star.visible = !!task.isSpecial
  row.m_btn_receive.setClick(row, () => task.claim())
  row.m_btn_ad.setClick(row, () => task.claim())
  row.m_btn_locked.setClick(row, () => task.claim())
  row.m_btn_goto.setClick(row, () => task.go?.())
  showPrizes(row, task.rewards)
}
