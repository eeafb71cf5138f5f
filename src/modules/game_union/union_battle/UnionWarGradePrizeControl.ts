import { UI_ViewUnionWarGradePrize } from '@/guicode/viewuicode/game_union_war'
import { SociatyWarGradePrizeTableDataUtils } from '@/modules/utils/guild'
import { single } from '@/utils/single'
import { warScenes } from './scenes'
import { showPlacePrize } from './showWar'
import { WarPanel } from './WarPanel'

/** What each place of the room brings a guild of the own grade. */
export class UnionWarGradePrizeControl extends WarPanel<UI_ViewUnionWarGradePrize> {
  static readonly getInstance = single(
    () => new UnionWarGradePrizeControl(UI_ViewUnionWarGradePrize, warScenes.gradePrizes),
  )

  protected override draw(): void {
    const grade = this.war.data.unionWarRoleData?.warRoom.roomGrade ?? 0
    this.view.m_list.fill(
      SociatyWarGradePrizeTableDataUtils.getDataByGradeLevel(grade) ?? [],
      (row, { roomRank, prize, upType }) => {
        showPlacePrize(row, [roomRank, roomRank], prize)
        row.c_up_type.selectedIndex = upType
      },
    )
  }
}
