/*
 * Shows the current prize of one side of last week's treasures next to the extra one, and sends
 * the player's pick. `openScene` stores the side before the scene is shown, since `draw` and
 * `take` both read it. Each draw takes both lists from last week's synced data, so the extra one
 * can fill in while the panel is open.
 */
import { word } from '@/globals/word'
import { UI_ViewMythicPlusExtraPrize } from '@/guicode/viewuicode/game_mythic_plus'
import { showDrops } from '@/modules/panels/drops'
import { single } from '@/utils/single'
import { MythicPanel } from '../MythicPanel'
import type { TreasureSide } from '../mythicRules'
import { mythicScenes } from '../scenes'
import { showReroll, takeTreasure } from './rerolls'

/** The choice between a treasure and the one that was rolled in its place. */
export class MythicPlusExtraPrizeControl extends MythicPanel<UI_ViewMythicPlusExtraPrize> {
  static readonly getInstance = single(
    () => new MythicPlusExtraPrizeControl(UI_ViewMythicPlusExtraPrize, mythicScenes.extraPrize),
  )

  private side: TreasureSide = 'max'
  private hadExtra = false

  openScene(side: TreasureSide): void {
    this.side = side
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_current.onClick(this, () => this.take(false))
    this.view.m_btn_extra.onClick(this, () => this.take(true))
  }

  override updateOnShow(): void {
    super.updateOnShow()
    // The single instance is shown again and again. A flag left over from an earlier showing would
    // make `draw` close a panel that was opened before its extra prize came.
    this.hadExtra = false
  }

  /** It may open before the second treasure has come. When that is gone, a new week has begun. */
  protected override draw(): void {
    const { view, side } = this
    const { lastWeekData: week } = this.data
    const hasExtra = week[`${side}ExtraPrize`].length > 0
    // An empty list closes the panel only after a filled one: 0 entries and then 3 keep it open, 3
    // and then 0 hide it.
    if (this.hadExtra && !hasExtra) return void this.hideScene()
    this.hadExtra = hasExtra
    view.m_txt_title.text = word(`mythic_plus_treasure_priview_${side}_title`)
    showDrops(view.m_list_current, week[`${side}Prize`])
    showDrops(view.m_list_extra, week[`${side}ExtraPrize`])
    showReroll(view.m_btn_refresh, side)
  }

  private take(isExtra: boolean): void {
    this.hideScene()
    takeTreasure(this.side, isExtra)
  }
}
