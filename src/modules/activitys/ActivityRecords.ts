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

/** The base of a store that keeps the server's last word on each activity. Events are drawn again after each. */
export class ActivityRecords<Record extends Told> extends Dispatcher<'RECORD_CHANGE'> {
  private readonly told = perRole(() => ({ records: new Map<number, Record>() }))

  /** A refusal changes nothing. */
  take(reply: Record): void {
    const refusal = reply.errCode || reply.errorcode || reply.error
    if (refusal) return void LogUtils.warn(`No data of activity ${reply.activityID}: ${refusal}`)
    this.told.records.set(reply.activityID, reply)
    this.event('RECORD_CHANGE')
    refreshEvents()
  }

  recordOf(activityID: number): Record | undefined {
    return this.told.records.get(activityID)
  }
}
