import { serverSeconds } from '@/common/time/serverClock'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import {
  PTCL_T_Activity_MatchGuessing_Guess,
  PTCL_T_Activity_MatchGuessing_Position,
} from '@/modules/protocol/activity'
import type { ActivityMatchGuessingTableData } from '@/staticdata/activityMatches'

export const Status = { open: 0, won: 1, lost: 2 } as const

export const nowInSeconds = (): number => Math.floor(serverSeconds())

/** One position of the knockout. Without the server's record nobody stands there yet. */
export class VoMatchGuessPlayer {
  guessingNum: number
  isCollected: boolean

  constructor(
    readonly posID: number,
    readonly m_tabledata: ActivityMatchGuessingTableData,
    readonly player = new PTCL_T_Activity_MatchGuessing_Position(),
    stake = new PTCL_T_Activity_MatchGuessing_Guess(),
  ) {
    this.guessingNum = stake.guessingNum
    this.isCollected = stake.isReceive
  }

  get isTaken(): boolean {
    return !!this.player.posID
  }

  get status(): number {
    return this.player.status
  }

  get hot(): number {
    return this.player.hot.toNumber()
  }

  get hasWinnings(): boolean {
    return this.status !== Status.open && this.guessingNum > 0 && !this.isCollected
  }

  get m_activity(): VOActivityInfo | undefined {
    return this.isTaken
      ? VOActivityControl.getInstance().getVOActivityInfo(this.m_tabledata.subActivityID)
      : undefined
  }

  /** When guessing closes. */
  get closes(): number {
    return (this.m_activity?.m_beginTime ?? 0) + this.m_tabledata.guessEndTime
  }

  get isGuessing(): boolean {
    const begin = this.m_activity?.m_beginTime
    return !!begin && begin <= nowInSeconds() && nowInSeconds() < this.closes
  }
}
