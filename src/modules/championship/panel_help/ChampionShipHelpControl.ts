/*
 * Shows which reward each band of ranks in one division earns. The division is handed over on
 * opening and kept in a field, from which drawing looks up the reward table.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewChampionShipHelp } from '@/guicode/viewuicode/game_championship'
import { showDrops } from '@/modules/panels/drops'
import { rankPageOf } from '@/modules/panels/players'
import { ChampionshipRewardTableDataUtils } from '@/modules/utils/leagues'
import { single } from '@/utils/single'
import { championshipScenes } from '../scenes'

/** What the ranks of a division are paid. */
export class ChampionShipHelpControl extends PanelControl<UI_ViewChampionShipHelp> {
  static readonly getInstance = single(
    () => new ChampionShipHelpControl(UI_ViewChampionShipHelp, championshipScenes.help),
  )

  private division = 0

  triggerOpenPanel(division: number): void {
    // Set before the scene is shown, because `draw` reads it.
    this.division = division
    this.scene.showScene()
  }

  protected override draw(): void {
    const bands =
      ChampionshipRewardTableDataUtils.getRewardList(this.division)?.filter(({ reward }) => reward.length) ??
      []
    this.view.m_list_rank.fill(bands, (row, band) => {
      // The table gives only the first rank of a band, so its end is one before the next band's
      // start. Bands starting at 4 and 11 read `4-10` and, if 11 is the last, `11+`.
      const next = bands[bands.indexOf(band) + 1]
      row.c_rank.page = rankPageOf(band.ranking)
      row.m_txt_rank.text = next ? `${band.ranking}-${next.ranking - 1}` : `${band.ranking}+`
      showDrops(row.m_list_reward, band.reward)
    })
  }
}
