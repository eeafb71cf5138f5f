/*
 * Holds the knockout's data for the role and answers what depends on more than one position:
 * payouts, due prizes and the day's task. A sync reply replaces the data as a whole, while change
 * alters a single position; both then raise GUESS_CHANGE. The event's day and remaining time are
 * found through the activity id in that data, so before the first sync there is no daily task and
 * no result to show.
 */
import { Dispatcher } from '@/engine/Dispatcher'
import { EventType } from '@/modules/activitys/EventType'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { perRole } from '@/modules/gamestate/perRole'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { type PTCL_S_Activity_MatchGuessing_SyncData, SendActivity } from '@/modules/protocol/activity'
import { TaskState } from '@/modules/task/taskKinds'
import { ServiceTask } from '@/modules/task/vo/ServiceTask'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { duePrizesIn, VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { guessPercent } from '@/modules/utils/guessPayout'
import { ActivityMatchGuessingTableDataUtils } from '@/modules/utils/matches'
import { setting } from '@/modules/utils/setting'
import { ActivityTaskTableData } from '@/staticdata/activities'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import { sumOf } from '@/utils/sumOf'
import { medals } from './guessItems'
import { VoMatchGuessData } from './VoMatchGuessData'
import { Status, type VoMatchGuessPlayer } from './VoMatchGuessPlayer'

export class VoActivityMatchGuessControl extends Dispatcher<'GUESS_CHANGE'> {
  static readonly getInstance = single(() => new VoActivityMatchGuessControl())

  private readonly role = perRole(() => ({ data: undefined as VoMatchGuessData | undefined }))

  get serverdata(): VoMatchGuessData | undefined {
    return this.role.data
  }

  /** The task whose days hold today. */
  get m_dailyTask(): VOTask | undefined {
    const tasks = VOActivityControl.getInstance().running(EventType.guessTasks)
    const day = this.activity?.day
    if (!tasks || !day) return undefined
    // Both ends count, and a missing or zero endDay leaves the span open: from beginDay 5 without
    // an end, day 9 still matches.
    const today = ActivityTaskTableData.getData(tasks.m_atyID)?.dayTasks.find(
      ({ beginDay, endDay }) => beginDay <= day && (!endDay || day <= endDay),
    )
    return today && VOTaskControl.getInstance().getVOTaskById(today.taskID)
  }

  get isLastDay(): boolean {
    return !!this.activity?.isLastDay
  }

  get isShowResult(): boolean {
    const left = this.activity?.leftSeconds ?? 0
    // Covers the last stretch of the event: with a setting of 600 it holds from 600 seconds left
    // down to the last one, and no longer at 0.
    return left > 0 && left <= setting('match_guessing_end_time')
  }

  /** The winnings that wait to be collected. */
  get duePrizes(): Drop[] {
    const positions = [...(this.serverdata?.m_guessMap.values() ?? [])]
    // Positions of all stages are looked at, and each gives a drop of its own, not one sum.
    return positions
      .filter(({ hasWinnings }) => hasWinnings)
      .map(position => medals(this.winningsOf(position)))
  }

  get everyDayRedPoint(): boolean {
    return this.m_dailyTask?.state === TaskState.finished
  }

  /** The day's. */
  get dueTickets(): Drop[] {
    return this.m_dailyTask ? duePrizesIn([this.m_dailyTask]) : []
  }

  /** The day's tickets. */
  takePresent(): void {
    // The red point shows only when there is a task, which is why its id can be read without a
    // check.
    if (this.everyDayRedPoint) ServiceTask.getInstance().requestC_Role_TakeTask(this.m_dailyTask!.id)
  }

  getTotalHotByPosId(posID: number): number {
    // The table names the positions that belong together. Those on which nobody stands add 0, and
    // an unknown id gives a total of 0.
    const positions = ActivityMatchGuessingTableDataUtils.getDataByPosId(posID)?.posId ?? []
    return sumOf(positions, id => this.serverdata?.m_guessMap.get(id)?.hot ?? 0)
  }

  payoutOf({ posID, hot }: VoMatchGuessPlayer, won: boolean, stake: number): number {
    // The share comes from the fans as they are now, so the same stake can pay differently after
    // the next sync.
    const percent = guessPercent(this.getTotalHotByPosId(posID), hot)
    return ActivityMatchGuessingTableDataUtils.getGuessEndValue(won, percent, stake)
  }

  /** What the own stake on a decided position pays. */
  winningsOf(position: VoMatchGuessPlayer): number {
    return this.payoutOf(position, position.status === Status.won, position.guessingNum)
  }

  requestMatchGuessingSyncData(activityID: number): void {
    SendActivity.__cs__p_activity_matchguessing_syncdata({ activityID })
  }

  receiveMatchGuessingSyncData(reply: PTCL_S_Activity_MatchGuessing_SyncData): void {
    // A failed reply leaves the older data in place and raises no event.
    if (reply.errCode) return
    this.role.data = new VoMatchGuessData(reply)
    // Has to follow the new data, since the day's task is found through its activity id.
    this.comeBy()
    this.event('GUESS_CHANGE')
  }

  /** The player has opened the page: the day's task asks no more. */
  comeBy(): void {
    const task = this.m_dailyTask
    // Only an open task is counted up, so calls after it has moved on send nothing.
    if (task?.state === TaskState.open) ServiceTask.getInstance().requestC_Role_ClientTaskAddCount(1, task.id)
  }

  /**
   * Alter positions through here, so that the event follows the change. For an unknown position it
   * logs an error, and neither runs the callback nor raises the event.
   */
  change(posID: number, how: (position: VoMatchGuessPlayer) => void): void {
    const position = this.serverdata?.m_guessMap.get(posID)
    if (!position) return void LogUtils.error('Nobody stands on position', posID)
    how(position)
    this.event('GUESS_CHANGE')
  }

  private get activity(): VOActivityInfo | undefined {
    return this.serverdata && VOActivityControl.getInstance().getVOActivityInfo(this.serverdata.m_activityID)
  }
}
