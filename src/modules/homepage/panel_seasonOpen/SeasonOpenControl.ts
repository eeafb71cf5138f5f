/*
 * Fills one panel from the tables for the current season: its name, its prizes and a statue for
 * each of its grades. It keeps nothing of its own and watches SEASON_CHANGE while shown, so the
 * season ID is read anew at every draw.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewSeasonOpen } from '@/guicode/viewuicode/game_season'
import { showDrops } from '@/modules/panels/drops'
import { RoleScoreGradeTableDataUtils, SeasonGradeTableDataUtils } from '@/modules/utils/scores'
import { SeasonTableData } from '@/staticdata/leagues'
import { StatueTableData } from '@/staticdata/looks'
import { single } from '@/utils/single'
import { seasonScenes } from '../season/scenes'
import { VOSeasonControl } from '../vos/VOSeasonControl'

/** The statues and the best prizes of the running season. */
export class SeasonOpenControl extends PanelControl<UI_ViewSeasonOpen> {
  static readonly getInstance = single(() => new SeasonOpenControl(UI_ViewSeasonOpen, seasonScenes.open))

  override updateOnShow(): void {
    this.watch(VOSeasonControl.getInstance(), 'SEASON_CHANGE')
  }

  protected override draw(): void {
    const { view } = this
    const id = VOSeasonControl.getInstance().getCurSeasonID()
    const season = SeasonTableData.getData(id)
    // A season without a table row leaves the name and the prizes empty rather than failing.
    view.m_loader_name.url = season?.nameUrl ?? ''
    showDrops(view.m_list_reward, season?.showPrize ?? [])
    view.m_list_statue.fill(
      SeasonGradeTableDataUtils.getSeasonGradeArray(id),
      (cell, { grade, statueID }) => {
        // A grade whose statue has no data still gets its cell, with empty pictures.
        const statue = StatueTableData.getData(statueID)
        cell.m_loader_statue.url = statue?.statueUrl ?? ''
        cell.m_loader_name.url = statue?.statueNameUrl ?? ''
        // The figure shown is the `id` of the grade's row in the score table, not the grade
        // itself.
        cell.m_txt_score.text = RoleScoreGradeTableDataUtils.getGradeTableDataByGrade(grade)?.id
      },
    )
  }
}
