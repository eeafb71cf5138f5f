import { PanelControl } from '@/common/scene/PanelControl'
import { PopPlace } from '@/common/scene/popViewPlace'
import { word } from '@/globals/word'
import { UI_ViewPrizeBubble } from '@/guicode/viewuicode/game_playassemble'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { showItem } from '@/modules/panels/drops'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'
import { playAssembleScenes } from '../scenes'
import type { Explanation } from './showSteps'

/** Tells of a prize for wins. The next tap closes it; one on its picture tells more of a chest or a hero. */
export class PrizeBubbleControl extends PanelControl<UI_ViewPrizeBubble> {
  static readonly getInstance = single(
    () => new PrizeBubbleControl(UI_ViewPrizeBubble, playAssembleScenes.prizeBubble),
  )

  declare private shown: { readonly prize: Drop; readonly wins: number }

  openScene(cell: UIObject, prize: Drop, wins: number): void {
    this.shown = { prize, wins }
    this.scene.showPopView(cell, PopPlace.above)
  }

  protected override draw(): void {
    const { view } = this
    const { prize, wins } = this.shown
    view.m_txt_wins.text = word('league_wins', wins)
    view.m_txt_name.text = showItem(view, prize)?.data.database.getName() ?? ''
  }
}

/** For `showSteps`. */
export const inBubble: Explanation =
  ({ prize, need }, cell) =>
  () =>
    PrizeBubbleControl.getInstance().openScene(cell, prize, need)
