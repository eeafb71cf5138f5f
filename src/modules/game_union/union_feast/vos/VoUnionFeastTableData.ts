/*
 * Turns a table from the server's message into a read-only picture that the screens can draw from.
 * The constructor works out the times, the order of the guests and the addition once; the getters
 * answer questions about host, seats and leaving from those values. Nothing here is updated later:
 * a new message makes a new object, and `tableUID` tells that it is the same table.
 */
import { MeControl } from '@/modules/me_data/MeControl'
import type { PTCL_T_Sociaty_Dinner_Member, PTCL_T_Sociaty_Dinner_Table } from '@/modules/protocol/sociaty'
import { type SociatyDinnerCommonTableData, SociatyDinnerTableData } from '@/staticdata/guild'
import { additionOf, TableState } from '../feastRules'

export interface VoUnionFeastMemberData extends PTCL_T_Sociaty_Dinner_Member {
  readonly fightValue: number
  readonly isMe: boolean
}

export class VoUnionFeastTableData {
  readonly tableUID: number
  readonly tableState: number
  /** How long its present state lasts, and when it ends, in UTC seconds. */
  readonly stateLength: number
  readonly stateEnd: number
  /** The strongest first. */
  readonly member: readonly VoUnionFeastMemberData[]
  /** A fraction. */
  readonly additionValue: number

  /** Nothing for a kind of table that this client doesn't know yet. */
  static of(table: PTCL_T_Sociaty_Dinner_Table, rules: SociatyDinnerCommonTableData) {
    // Without a row for this kind the result is undefined, which the store drops from its list or
    // takes as having no table.
    const config = SociatyDinnerTableData.getData(table.baseInfo.tableId)
    return config && new VoUnionFeastTableData(table, config, rules)
  }

  private constructor(
    { baseInfo, members }: PTCL_T_Sociaty_Dinner_Table,
    readonly config: SociatyDinnerTableData,
    rules: SociatyDinnerCommonTableData,
  ) {
    this.tableUID = baseInfo.tableUID
    this.tableState = baseInfo.tableState
    // The state is the index: 0 takes the gathering time, 1 the dinner time. State 2 finds nothing
    // and gets 0, so its end equals its beginning.
    this.stateLength = [rules.gatherTime, rules.dinnerTime][this.tableState] ?? 0
    this.stateEnd = baseInfo.stateBeginTime + this.stateLength
    // Guests beyond the seats are cut in the order received, before sorting. `map` makes new
    // objects in a new array, so the sort leaves the message untouched.
    this.member = members
      .slice(0, this.config.seats)
      .map(seat => ({
        ...seat,
        fightValue: seat.power.toNumber(),
        isMe: MeControl.getInstance().isMe(seat.roleID),
      }))
      .sort((a, b) => b.fightValue - a.fightValue)
    // Needs the sorted-out guests above; only the two strongest count.
    this.additionValue = additionOf(
      this.config.addition,
      this.member.map(({ fightValue }) => fightValue),
    )
  }

  /**
   * Empty when no host is among the guests, on which the title falls back to the kind of table.
   */
  get hostName(): string {
    return this.member.find(({ isHost }) => isHost)?.nickName ?? ''
  }

  get isMe(): boolean {
    return this.member.some(({ isMe }) => isMe)
  }

  get isHost(): boolean {
    return this.member.some(({ isMe, isHost }) => isMe && isHost)
  }

  get isFull(): boolean {
    return this.member.length >= this.config.seats
  }

  /**
   * While gathering, a guest may go but the host may not. During the dinner nobody may, and
   * afterwards everybody may, the host included.
   */
  get mayLeave(): boolean {
    return this.tableState === TableState.over || (this.tableState === TableState.assembling && !this.isHost)
  }
}
