/*
 * Files tasks under text keys made of a column and its value, such as "type 5", so that one map
 * serves every lookup. Adding and removing derive the same keys from the table row, which an
 * update of the task leaves alone.
 */
import { TaskType } from '../taskKinds'
import type { VOTask } from './VOTask'

type Column = 'showType' | 'clientType' | 'type' | 'groupType' | 'advert'

function keysOf({ tableData: row }: VOTask): string[] {
  const keys = (['showType', 'clientType', 'type', 'groupType'] as const).map(
    column => `${column} ${row[column]}`,
  )
  // An advert task gets a fifth key from finishParam1, the value that getDataByAdvertID looks up.
  return row.type === TaskType.advert ? [...keys, `advert ${row.finishParam1}`] : keys
}

/** The tasks by the columns that screens ask for, each list in the order in which they came. */
export class TaskArrayObject {
  private readonly lists = new Map<string, VOTask[]>()

  readonly getDataByShowType = this.by('showType')
  readonly getDataByClientType = this.by('clientType')
  readonly getDataByType = this.by('type')
  readonly getDataByGroupType = this.by('groupType')
  readonly getDataByAdvertID = this.by('advert')

  addItemVOTask(task: VOTask): void {
    for (const key of keysOf(task)) {
      if (!this.lists.has(key)) this.lists.set(key, [])
      this.lists.get(key)!.push(task)
    }
  }

  removeItemVOTask(task: VOTask): void {
    for (const key of keysOf(task)) {
      // A new list is built, so one handed out before still holds the removed task.
      const left = this.lists.get(key)?.filter(({ id }) => id !== task.id)
      // An emptied key is dropped, so its lookup gives undefined again.
      if (left?.length) this.lists.set(key, left)
      else this.lists.delete(key)
    }
  }

  clear(): void {
    this.lists.clear()
  }

  private by(column: Column): (value: number) => readonly VOTask[] | undefined {
    return value => this.lists.get(`${column} ${value}`)
  }
}
