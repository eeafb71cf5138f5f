import { Dispatcher } from '@/engine/Dispatcher'
import { perRole } from '@/modules/gamestate/perRole'
import {
  type PTCL_S_GroupMatch_GetGroupMatchData,
  type PTCL_S_GroupMatch_GetRoomInfo,
  type PTCL_T_GroupMatch_Data,
  SendGroupMatch,
} from '@/modules/protocol/groupmatch'
import type { VOTask } from '@/modules/task/vo/VOTask'
import { VOTaskControl } from '@/modules/task/vo/VOTaskControl'
import { GroupMatchTableData } from '@/staticdata/matches'
import { single } from '@/utils/single'

/** The competition that the player is in, and the last page of its room's ranking. */
export class VoGroupMatchControl extends Dispatcher<'GROUP_MATCH_CHANGE'> {
  static readonly getInstance = single(() => new VoGroupMatchControl())

  private readonly role = perRole(() => ({
    match: undefined as PTCL_T_GroupMatch_Data | undefined,
    room: undefined as PTCL_S_GroupMatch_GetRoomInfo | undefined,
  }))

  get match(): PTCL_T_GroupMatch_Data | undefined {
    return this.role.match
  }

  get room(): PTCL_S_GroupMatch_GetRoomInfo | undefined {
    return this.role.room?.roomGroup === this.currentGroupID ? this.role.room : undefined
  }

  /** 0 while none is open. */
  get currentGroupID(): number {
    return this.match?.roomGroup ?? 0
  }

  get cfgData(): GroupMatchTableData | undefined {
    return GroupMatchTableData.getData(this.currentGroupID)
  }

  /** Those of the room that pay something. */
  get tasks(): VOTask[] {
    const group = this.match?.taskData.getObj(this.cfgData?.taskGroup[0]?.taskGroup ?? 0)
    return VOTaskControl.getInstance()
      .tasksWith((group?.tasks ?? []).map(({ taskID }) => taskID))
      .filter(({ tableData }) => tableData.prizeID)
  }

  requestGroupMatchGetRoomInfo(page = 1): void {
    SendGroupMatch.__cs__p_groupmatch_getroominfo({ groupID: this.currentGroupID, page })
  }

  syncAllPlayerCompletitionData({ errrocode, groupMatch }: PTCL_S_GroupMatch_GetGroupMatchData): void {
    if (errrocode) return
    this.role.match = groupMatch.values[0]
    this.event('GROUP_MATCH_CHANGE')
  }

  receiveGroupMatchGetRoomInfo(reply: PTCL_S_GroupMatch_GetRoomInfo): void {
    const { match } = this
    if (reply.errrocode || reply.roomGroup !== match?.roomGroup) return
    this.role.room = reply
    Object.assign(match, { number: reply.ownRank, percent: reply.overstepPre, endTime: reply.endTime })
    this.event('GROUP_MATCH_CHANGE')
  }

  /** Whether it was the player's. */
  receiveGroupMatchEnd({ roomGroup }: { roomGroup: number }): boolean {
    if (!roomGroup || roomGroup !== this.currentGroupID) return false
    this.role.match = undefined
    this.event('GROUP_MATCH_CHANGE')
    return true
  }
}
