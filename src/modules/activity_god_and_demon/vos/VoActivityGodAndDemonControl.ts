/*
 * Holds the player's record for the event and answers what follows from it: points, battles left,
 * the period, and whether a match may start. A sync replaces the record, while visit keeps the
 * members' ranking and the wish to enter, and the chosen team lies in the client data. Periods and
 * battle counts are worked out at each call from the record, the table and the clock, so no stored
 * copy can grow stale.
 */
import { ServerTimeControl } from '@/common/time/ServerTimeControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { perRole } from '@/modules/gamestate/perRole'
import { hint } from '@/modules/hint/hint'
import { isWithin } from '@/modules/playassemble/hours'
import { ModeStore } from '@/modules/playassemble/ModeStore'
import {
  type PTCL_S_Activity_GodVsDemon_SociatyPlayerRank,
  PTCL_T_Activity_GodVsDemon_Data,
} from '@/modules/protocol/activity'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { ActivityGodDemonTableData } from '@/staticdata/activityMatches'
import { single } from '@/utils/single'
import { battleHours, TeamType } from '../godRules'

/**
 * The activity must have a row in the table. Callers read its fields without a check.
 */
export const godRowOf = (activityID: number): ActivityGodDemonTableData =>
  ActivityGodDemonTableData.getData(activityID)!

export class VoActivityGodAndDemonControl extends ModeStore<PTCL_T_Activity_GodVsDemon_Data> {
  static readonly getInstance = single(
    () => new VoActivityGodAndDemonControl(PTCL_T_Activity_GodVsDemon_Data),
  )

  /** What outlasts a sync. */
  readonly visit = perRole(() => ({
    members: undefined as PTCL_S_Activity_GodVsDemon_SociatyPlayerRank | undefined,
    /** The player wants in, and waits for the server's record. */
    isEntering: false,
  }))

  /** The team that the player fights with, until they choose the other. */
  get teamType(): number {
    // A slot that is unset or 0 means the gods.
    return game.clientData(ClientSlot.godTeam) || TeamType.god
  }

  set teamType(chosen: number) {
    // Choosing the current team writes nothing, not even when it is just the default.
    if (chosen !== this.teamType) game.setClientData(ClientSlot.godTeam, chosen)
  }

  totalScore(activityID: number): number {
    const { godScore, demonScore } = this.getData(activityID)
    return godScore + demonScore
  }

  battlesLeft(activityID: number): number {
    const { extBattleTimes, dailyBattleTimes } = this.getData(activityID)
    // The row's count is the daily allowance, the record's is what was fought. With 2 extra, 5 a
    // day and 4 fought, 3 are left. Below 0 it is held at 0.
    return Math.max(0, extBattleTimes + godRowOf(activityID).dailyBattleTimes - dailyBattleTimes)
  }

  /** The period of a running event. It follows from the clock whenever it is asked. */
  checkBattleState({ m_atyID, m_beginTime, endTime }: VOActivityInfo) {
    // balanceBeginTime is counted back from the end: 3600 puts the results one hour before it.
    const result = endTime - godRowOf(m_atyID).balanceBeginTime
    // The clock runs in milliseconds, the event's times in seconds. At the exact moment the
    // results have already begun.
    return ServerTimeControl.getInstance().serverUtcTime < 1000 * result
      ? ({ period: 'challenge', begin: m_beginTime, end: result } as const)
      : ({ period: 'result', begin: result, end: endTime } as const)
  }

  /** How many battles the player can still fight in this event. */
  battlesToCome(activity: VOActivityInfo): number {
    const { m_atyID: id, daysToCome } = activity
    if (this.checkBattleState(activity).period === 'result') return 0
    // With 3 left today, 2 days to come and 5 a day, 13 remain. Extra battles count once, not for
    // each day.
    return this.battlesLeft(id) + daysToCome * godRowOf(id).dailyBattleTimes
  }

  /**
   * Also true once the results are out, even if battles were left over.
   */
  isPlayedOut(activity: VOActivityInfo): boolean {
    return !this.battlesToCome(activity)
  }

  /** If not, the player is told why. */
  checkCanMatch(activity: VOActivityInfo): boolean {
    // Whole hours are compared, as battleHours drops the minutes. The time is checked first, and a
    // player who fails on both is told of the time alone.
    const hours = battleHours(godRowOf(activity.m_atyID))
    if (!isWithin(hours, ServerTimeControl.getInstance().getHours()))
      hint('god_vs_demon_text_out_time', `${hours[0]}:00`, `${hours[1]}:00`)
    else if (!this.battlesLeft(activity.m_atyID)) hint('random_arena_day_max_word')
    else return true
    return false
  }

  receiveGodVsDemonSociatyPlayerRank(reply: PTCL_S_Activity_GodVsDemon_SociatyPlayerRank): void {
    this.visit.members = reply
    // Sent after the reply is stored, so that whoever listens finds the new ranking.
    this.event('MODE_CHANGE')
  }
}
