import { UI_ViewUnionWarGradePrize } from '@/guicode/viewuicode/game_union_war'
import { SendSociaty } from '@/modules/protocol/sociaty'
import { SociatyWarGradePrizeTableDataUtils } from '@/modules/utils/guild'
import { single } from '@/utils/single'
import { warScenes } from './scenes'
import { showPlacePrize } from './showWar'
import { WarPanel } from './WarPanel'
import { changeByGradeRank, GradeChange } from './warKinds'

/** What each place of the room brings a guild of the own grade. */
export class UnionWarGradePrizeControl extends WarPanel<UI_ViewUnionWarGradePrize> {
  static readonly getInstance = single(
    () => new UnionWarGradePrizeControl(UI_ViewUnionWarGradePrize, warScenes.gradePrizes),
  )

  private get grade(): number {
    return this.war.data.unionWarRoleData?.warRoom.roomGrade ?? 0
  }

  override updateOnShow(): void {
    super.updateOnShow()
    this.war.keep({ sociatyWarRoleGetGradeRank: undefined })
    SendSociaty.__cs__p_sociaty_war_rolegetgradesociatyrank({ grade: this.grade, page: 1 })
  }

  protected override draw(): void {
    const { grade, war } = this
    const { unionWarRoleData: told, sociatyWarRoleGetGradeRank: ranking } = war.data
    const place =
      1 + (told?.warRoom.sociatys.findIndex(each => each.sociatyID === told.warSocity.sociatyID) ?? 0)
    // In the top tiers the place among all their guilds decides. Only a better one in the room may still save a guild.
    const change =
      ranking && war.gradeRank ? changeByGradeRank(grade, war.gradeRank, ranking.sociatys.length) : 0
    const isSaved = (roomRank: number): boolean => change === GradeChange.down && roomRank < place
    this.view.m_list.fill(
      SociatyWarGradePrizeTableDataUtils.getDataByGradeLevel(grade) ?? [],
      (row, { roomRank, prize, upType }) => {
        showPlacePrize(row, [roomRank, roomRank], prize)
        row.c_up_type.selectedIndex = isSaved(roomRank) ? GradeChange.none : change || upType
      },
    )
  }
}
