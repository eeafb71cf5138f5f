import { Dispatcher } from '@/engine/Dispatcher'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { perRole } from '@/modules/gamestate/perRole'

/** The server's last record of each of a mode's activities. */
export abstract class ModeStore<Record> extends Dispatcher<'MODE_CHANGE'> {
  private readonly role = perRole(() => ({
    records: new Map<number, Record>(),
    curActivity: undefined as VOActivityInfo | undefined,
  }))

  /** `blank` stands for a record that has not come yet. */
  constructor(private readonly blank: new () => Record) {
    super()
  }

  /** The one that the player has entered last: matches and rooms are for it. */
  get curActivity(): VOActivityInfo | undefined {
    return this.role.curActivity
  }
  set curActivity(activity: VOActivityInfo) {
    this.role.curActivity = activity
  }

  /** The guild's chat makes rooms for a mode that the player may never have entered. */
  get currentID(): number {
    return this.curActivity?.m_bBegin ? this.curActivity.m_atyID : ([...this.role.records.keys()][0] ?? 0)
  }

  has(activityID: number): boolean {
    return this.role.records.has(activityID)
  }

  getData(activityID: number): Record {
    return this.role.records.get(activityID) ?? new this.blank()
  }

  put(activityID: number, record: Record): void {
    this.role.records.set(activityID, record)
    this.event('MODE_CHANGE')
  }

  deleteData(activityID: number): void {
    this.role.records.delete(activityID)
  }
}
