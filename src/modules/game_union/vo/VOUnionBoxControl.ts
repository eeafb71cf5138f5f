/*
 * Holds what the server says about the guild's boxes and works out which of them the player can
 * claim. Replies enter through `setRoleGetUnionBoxData`; the state of a box is computed on demand
 * from the claims held here and the guild's level, grade and medals in `VOUnionControl`.
 */
import { Dispatcher } from '@/engine/Dispatcher'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type {
  PTCL_S_Sociaty_RoleGetSociatyBoxData,
  PTCL_T_Sociaty_BoxPlayer,
} from '@/modules/protocol/sociaty'
import { type BoxEntry, SociatyBoxTableDataUtils } from '@/modules/utils/SociatyBoxTableDataUtils'
import type { SociatyBoxTableData } from '@/staticdata/guild'
import { single } from '@/utils/single'
import { perGuild } from './perGuild'
import { VOUnionControl } from './VOUnionControl'

type Boxes = Partial<Pick<PTCL_S_Sociaty_RoleGetSociatyBoxData, 'boxData' | 'playerBoxData'>>

/** The boxes that the guild's medals open. */
export class VOUnionBoxControl extends Dispatcher<'BOX_CHANGE' | 'MESSAGE_LEFT'> {
  static readonly getInstance = single(() => new VOUnionBoxControl())

  private readonly held = perGuild((): Boxes => ({ boxData: undefined, playerBoxData: undefined }))

  /**
   * A reply without `playerBoxData` keeps the player's claims as they were.
   */
  setRoleGetUnionBoxData({ boxData, playerBoxData = this.held.playerBoxData }: Boxes): void {
    Object.assign(this.held, { boxData, playerBoxData })
    this.event('BOX_CHANGE')
  }

  /** The highest first: all that the guild's level allows, and a glimpse of two levels on. */
  get track(): BoxEntry[] {
    // At level 5 this keeps the boxes for levels up to 5 and for level 7, but leaves out level 6.
    const level = VOUnionControl.getInstance().sociatySynData.sociatyLevel
    return SociatyBoxTableDataUtils.getUnionBoxTableDataByVec().filter(
      ({ m_tableData: { condLevel } }) => condLevel <= level || condLevel === level + 2,
    )
  }

  stateOf({ id, condMedal, condLevel, condGrade, condGradeSub }: SociatyBoxTableData) {
    const guild = VOUnionControl.getInstance().ServiceVOSociatyData
    const { playerBoxData } = this.held
    // Comes first, so a claimed box stays claimed even if the guild no longer meets its
    // conditions.
    if (playerBoxData?.getObj(id)?.bReceive) return 'claimed'
    if (!guild || !playerBoxData) return 'not reached'
    const { sociatyGrade: grade, sociatyGradeSub: gradeSub } = guild
    // The sub-grade counts only within the same grade: a guild at 3/1 meets 2/4 but not 3/2.
    const hasGrade = grade > condGrade || (grade === condGrade && gradeSub >= condGradeSub)
    return hasGrade && guild.sociatyMedal >= condMedal && guild.sociatyLevel >= condLevel
      ? 'can be claimed'
      : 'not reached'
  }

  get duePrizes(): Drop[] {
    // Entries marked `levelStart` give no prize.
    return this.track.flatMap(({ m_tableData: box, levelStart }) =>
      !levelStart && this.stateOf(box) === 'can be claimed' ? box.prize : [],
    )
  }

  /** Who has written on a box last. */
  writerOn(boxID: number): PTCL_T_Sociaty_BoxPlayer | undefined {
    return this.held.boxData?.getObj(boxID)?.players.values.findLast(({ msg }) => msg)
  }
}
