import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import { LogUtils } from '@/utils/LogUtils'
import { refreshEvents } from './events'

interface Told {
  readonly activityID: number
  readonly errCode?: number
  readonly errorcode?: number
  readonly error?: number
}

/**
 * The base of a store that keeps the server's last word on each activity, or what it `reads` in that. Events are drawn again
 * after each.
 */
export class ActivityRecords<
  Reply extends Told,
  Record = Reply,
  Event extends string = never,
> extends Dispatcher<'RECORD_CHANGE' | Event> {
  private readonly told = perRole(() => ({ records: new Map<number, Record>() }))

  /** A refusal changes nothing. */
  take(reply: Reply): void {
    const refusal = reply.errCode || reply.errorcode || reply.error
    if (refusal) return void LogUtils.warn(`No data of activity ${reply.activityID}: ${refusal}`)
    const record = this.read(reply)
    if (!record) return
    this.told.records.set(reply.activityID, record)
    this.event('RECORD_CHANGE')
    refreshEvents()
  }

  recordOf(activityID: number): Record | undefined {
    return this.told.records.get(activityID)
  }

  /** Nothing: the record stays as it was. */
  protected read(reply: Reply): Record | undefined {
    return reply as unknown as Record
  }
}
