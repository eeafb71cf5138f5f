import { UI_ViewUnionWarGradePrize } from '@/guicode/viewuicode/game_union_war'
import { SociatyWarGradePrizeTableDataUtils } from '@/modules/utils/guild'
import { single } from '@/utils/single'
import { warScenes } from './scenes'
import { showPlacePrize } from './showWar'
import { WarPanel } from './WarPanel'
import { changeByGradeRank, GradeChange, TopGrade } from './warKinds'

/** What each place of the room brings a guild of the own grade. */
export class UnionWarGradePrizeControl extends WarPanel<UI_ViewUnionWarGradePrize> {
  static readonly getInstance = single(
    () => new UnionWarGradePrizeControl(UI_ViewUnionWarGradePrize, warScenes.gradePrizes),
  )

  protected override draw(): void {
    const { gradeRank } = this.war
    const grade = this.war.data.unionWarRoleData?.warRoom.roomGrade ?? 0
    // The best of their tier go up from any place.
    const isSafe =
      grade === TopGrade.star && gradeRank > 0 && changeByGradeRank(grade, gradeRank, 0) === GradeChange.up
    this.view.m_list.fill(
      SociatyWarGradePrizeTableDataUtils.getDataByGradeLevel(grade) ?? [],
      (row, { roomRank, prize, upType }) => {
        showPlacePrize(row, [roomRank, roomRank], prize)
        row.c_up_type.selectedIndex = isSafe ? GradeChange.up : upType
      },
    )
  }
}
