import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewRuneConvertTips } from '@/guicode/viewuicode/game_runes'
import { openRuneStones } from '@/modules/game_rune_stone/runeStoneWays'
import { go } from '@/modules/utils/go'
import { single } from '@/utils/single'
import { oldRuneScenes } from '../scenes'
import { VoRuneConvertControl } from '../vos/VoRuneConvertControl'

/** Greets a player who still holds old runes, once. */
export class RuneConvertTipsControl extends PanelControl<UI_ViewRuneConvertTips> {
  static readonly getInstance = single(
    () => new RuneConvertTipsControl(UI_ViewRuneConvertTips, oldRuneScenes.tips),
  )

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_enter.onClick(this, () => {
      this.hideScene()
      openRuneStones()
    })
    view.m_btn_close.onClick(this, () => {
      this.hideScene()
      go.nextPopUp()
    })
  }

  override updateOnShow(): void {
    VoRuneConvertControl.getInstance().role.isPop = true
  }
}
