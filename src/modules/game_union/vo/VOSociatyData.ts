import type { PTCL_T_Sociaty_Data, PTCL_T_Sociaty_Player } from '@/modules/protocol/sociaty'
import { SociatyLevelTableData } from '@/staticdata/guild'
import type { Int64 } from '@/utils/Int64'
import { Job } from '../guildKinds'

export type VOSociatyPlayer = PTCL_T_Sociaty_Player

/** A structure's class can't be extended with methods, so only its type is. */
const WithFields = class {} as new () => PTCL_T_Sociaty_Data

/** A guild with the fields of its record. Its texts are other players': they go into plain fields only. */
export class VOSociatyData extends WithFields {
  members: VOSociatyPlayer[] = []
  m_canWarPrizeReceive = false

  updateServerData(record: PTCL_T_Sociaty_Data, keepsMembers = false): this {
    Object.assign(this, record)
    if (!keepsMembers) this.members = [...record.sociatyplayers.values]
    return this
  }

  get levelRow(): SociatyLevelTableData | undefined {
    return SociatyLevelTableData.getData(this.sociatyLevel)
  }

  get isFull(): boolean {
    return !!this.levelRow && this.members.length >= this.levelRow.maxPlayerNum
  }

  get president(): VOSociatyPlayer | undefined {
    return this.members.find(({ job }) => job === Job.president)
  }

  member(roleID: Int64): VOSociatyPlayer | undefined {
    return this.members.find(member => member.roleID.equal(roleID))
  }
}
