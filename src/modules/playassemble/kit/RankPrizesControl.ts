import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewRankPrizes } from '@/guicode/viewuicode/game_playassemble'
import { fitToList } from '@/modules/panels/fitToList'
import { type RankBand, showRankPrizes } from '@/modules/panels/rankPrizes'
import { single } from '@/utils/single'
import { playAssembleScenes } from '../scenes'

/** What the places of a ranking get at its end. Whoever opens it closes it with their own page. */
export class RankPrizesControl extends PanelControl<UI_ViewRankPrizes> {
  static readonly getInstance = single(
    () => new RankPrizesControl(UI_ViewRankPrizes, playAssembleScenes.rankPrizes),
  )

  private bands: readonly RankBand[] = []
  private note = ''

  openScene(bands: readonly RankBand[], note = ''): void {
    Object.assign(this, { bands, note })
    this.scene.showScene()
  }

  protected override draw(): void {
    showRankPrizes(this.view.m_list_awards, this.bands)
    this.view.m_txt_note.text = this.note
    fitToList(this.view, this.view.m_list_awards)
  }
}
