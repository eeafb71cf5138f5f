/*
 * Leads from one panel to four others. The fight guide and the settings are shown without hiding
 * this panel, while the team ideas and the mall go through `leaveFor`, which hides it first.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewHowToWin } from '@/guicode/viewuicode/game_setting'
import { openTeamIdeas } from '@/modules/herocultivatemain/heroWays'
import { openMall } from '@/modules/mall/mallWays'
import { ShelfId } from '@/modules/mall/ShelfId'
import { go } from '@/modules/utils/go'
import { single } from '@/utils/single'
import { FightGuideControl } from '../panel_fightGuide/FightGuideControl'
import { SettingControl } from '../panel_setting/SettingControl'
import { settingScenes } from '../scenes'

/** Four ways to get better. */
export class HowToWinControl extends PanelControl<UI_ViewHowToWin> {
  static readonly getInstance = single(() => new HowToWinControl(UI_ViewHowToWin, settingScenes.howToWin))

  override initOnceWhenOnShow(): void {
    const { view } = this
    view.m_btn_guide.onClick(this, () => FightGuideControl.getInstance().scene.showScene())
    view.m_btn_assist_battle.onClick(this, () => SettingControl.getInstance().scene.showScene())
    view.m_btn_recommend.onClick(this, () => this.leaveFor(openTeamIdeas))
    // A beginner can pay for the cards there, but not for the diamond chest.
    view.m_btn_get_card.onClick(this, () => this.leaveFor(() => openMall(ShelfId.dailyPicks)))
  }

  override updateOnHide(): void {
    // Belongs to hiding as such, however the panel was left, so `leaveFor` needs no call of its
    // own.
    go.nextPopUp()
  }

  /**
   * For places that take over from this panel. The order counts: it is told to hide before the
   * next place opens.
   */
  private leaveFor(open: () => void): void {
    this.hideScene()
    open()
  }
}
