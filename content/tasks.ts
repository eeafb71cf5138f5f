import type { Drop } from '../src/modules/item_datas/itemKinds'
import { TaskTableData } from '../src/staticdata/home'
import type { DeedFilter } from './deeds'
import { drops } from './drops'
import { type RowOf, rows, type TableRows } from './rows'

/** A task's row, and what the server counts for it. `src/modules/task/README.md` tells what the columns do. */
export interface TaskRule extends RowOf<typeof TaskTableData.columns> {
  /** Deeds; or what only the client can see, and reports. */
  readonly counts: DeedFilter | 'client'
  readonly finishCount: number
  /** Becomes a drop row with the task's id. */
  readonly prize?: readonly Drop[]
  /** Unless it is named, the task's group says. */
  readonly renews?: 'daily' | 'weekly'
  /** Its extra prize is for a video, so nobody is owed it. */
  readonly extraByVideo?: true
}

/** Rows of tasks and of their prizes: `export const [myTasks, myPrizes] = tasks([...])`. */
export function tasks(rules: readonly TaskRule[]): [TableRows, TableRows] {
  const shown = rules.map(({ counts: _, renews: __, extraByVideo: ___, prize, ...row }) => ({
    info3: String(row.finishCount),
    prizeID: prize ? row.id : 0,
    ...row,
  }))
  const prizes = rules.flatMap(({ id, prize }) => (prize ? { id, sure: prize } : []))
  return [{ ...rows(TaskTableData, shown), rules }, drops(prizes)]
}

/** Each of these tasks opens the next. */
export const inChain = <Task extends { readonly id: number }>(tasks: readonly Task[]) =>
  tasks.map((task, at) => ({ ...task, nextTask: tasks.slice(at + 1, at + 2).map(({ id }) => id) }))

/** The drawings that tasks may have as their icon. */
export const taskDrawings = [
  'crossed-swords',
  'trophy',
  'handshake',
  'water-wave',
  'ogre',
  'magic-wand',
  'sparkles',
  'flexed-biceps',
  'coin',
  'gem-stone',
  'wrapped-gift',
  'shopping-cart',
  'calendar',
  'star',
  'crown',
  'sports-medal',
] as const

export type TaskDrawing = (typeof taskDrawings)[number]

export const taskIcon = (drawing: TaskDrawing): string => `ui/icon/task/${drawing}.png`
