/*
 * Keeps the positions of a group and works out where it stands. Nothing of this is stored: each
 * read of stage compares the clock with the activity record and the statuses, so it moves on by
 * itself.
 */
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { PTCL_T_Activity_Info } from '@/modules/protocol/activity'
import type { ActivityMatchGuessingTableData } from '@/staticdata/activityMatches'
import { nowInSeconds, Status, type VoMatchGuessPlayer } from './VoMatchGuessPlayer'

export const GroupStage = { notBegun: 0, guessing: 1, running: 2, finished: 3 } as const

/** One group of one stage. */
export class VoMatchGuessGroupData {
  readonly groupVec: VoMatchGuessPlayer[] = []

  /** `row` is the first of its rows. */
  constructor(readonly row: ActivityMatchGuessingTableData) {}

  get m_activity(): PTCL_T_Activity_Info | undefined {
    return VOActivityControl.getInstance().m_data.getObj(this.row.subActivityID)
  }

  /** When guessing closes. */
  get closes(): number {
    // guessEndTime counts from the beginning: begun at 1000 with 600, guessing closes at 1600.
    return (this.m_activity?.beginTime ?? 0) + this.row.guessEndTime
  }

  get stage(): number {
    const { m_activity: record, groupVec } = this
    const now = nowInSeconds()
    // Has to come first, because every holds for an empty list and would call the group finished.
    if (!groupVec.length) return GroupStage.notBegun
    // Without an end time, a record that lacks a begin time too counts as over.
    const isOver = record && (record.endTime ? record.endTime <= now : !record.beginTime)
    if (isOver || groupVec.every(({ status }) => status !== Status.open)) return GroupStage.finished
    if (!record?.beginTime || now < record.beginTime) return GroupStage.notBegun
    // The closing second itself no longer takes guesses: 1599 is guessing, 1600 is running.
    return now < this.closes ? GroupStage.guessing : GroupStage.running
  }
}
