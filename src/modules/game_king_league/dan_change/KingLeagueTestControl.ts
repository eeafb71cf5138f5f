import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewKingLeagueTest } from '@/guicode/viewuicode/game_kingLeague'
import { single } from '@/utils/single'
import { kingLeagueScenes } from '../scenes'
import { VOKingLeagueControl } from '../vos/VOKingLeagueControl'
import { KingLeagueDanChangeControl } from './KingLeagueDanChangeControl'

/** Only in developers' builds: plays the dan change without a match. */
export class KingLeagueTestControl extends PanelControl<UI_ViewKingLeagueTest> {
  static readonly getInstance = single(
    () => new KingLeagueTestControl(UI_ViewKingLeagueTest, kingLeagueScenes.test),
  )

  private isWon = true

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_result.onClick(this, () => {
      this.isWon = !this.isWon
      this.redraw()
    })
    view.m_btn_play.onClick(this, () => {
      this.hideScene()
      KingLeagueDanChangeControl.getInstance().openScene(
        Number(view.m_txt_old.text),
        Number(view.m_txt_new.text),
        this.isWon,
      )
    })
  }

  protected override draw(): void {
    const { view, isWon } = this
    const { seasonLevel } = VOKingLeagueControl.getInstance().serverData
    view.c_result.pageIf('won', isWon)
    view.m_txt_old.text = seasonLevel
    view.m_txt_new.text = isWon ? seasonLevel + 1 : Math.max(1, seasonLevel - 1)
  }
}
