import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import { timer } from '@/engine/Timer'
import { UI_ViewOpeningShow } from '@/guicode/viewuicode/game_opening_show'
import { GuideControl } from '@/modules/guide/GuideControl'
import { GuideType } from '@/modules/guide/guideKinds'
import { SubloadingHome } from '@/modules/home/control/SubloadingHome'
import { playLevel } from '@/modules/homeGuide/playLevel'
import { guideScenes } from '@/modules/homeGuide/scenes'
import { VOGuideLevelControl } from '@/modules/homeGuide/vos/VOGuideLevelControl'
import { ClientSlot } from '@/modules/utils/ClientSlot'
import { game } from '@/modules/utils/game'
import { OpeningShowTableDataUtils } from '@/modules/utils/home'
import { setting } from '@/modules/utils/setting'
import type { Component } from '@/uikit/Component'
import { single } from '@/utils/single'
import { STORY_MUSIC } from '../SubloadingOpeningShow'

/** A first battle that hasn't come by then can be asked for again on the levels' page. */
const MATCH_PATIENCE_MS = 8000

/** The opening story: picture after picture, by taps or by itself. */
export class OpeningShowControl extends PanelControl<UI_ViewOpeningShow> {
  static readonly getInstance = single(() => new OpeningShowControl(UI_ViewOpeningShow, guideScenes.story))

  private m_index = 0
  private m_canClick = false

  /** This script may be there before the tables. */
  private get m_allTableDataArray() {
    return OpeningShowTableDataUtils.getAllDataArray()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_txt_skip.onClick(this, this.__btn_skip_clickHandler)
    this.view.m_mask.onClick(this, this.__btn_mask_clickHandler)
  }

  override updateOnShow(): void {
    const { view } = this
    const delay = setting('openingShow_delay_show_skip_time')
    for (const { item_name } of this.m_allTableDataArray) {
      const picture = view.getChild(item_name)
      if (picture) picture.visible = false
    }
    view.m_txt_skip.visible = false
    SoundControl.getInstance().playMusic(STORY_MUSIC)
    timer.once(delay, this, () => view.t_show_skip.play())
    this.m_index = 0
    this.playStory()
  }

  override updateOnHide(): void {
    this.stop()
  }

  private playStory(): void {
    const row = this.m_allTableDataArray[this.m_index]
    if (!row) return void this.__btn_skip_clickHandler()
    const picture = this.view.getChild<Component>(row.item_name)
    const movement = picture?.getTransition(row.item_anim)
    this.m_canClick = false
    this.view.c_state_page.selectedIndex = row.page
    if (picture) picture.visible = true
    if (movement) movement.play(() => this.stepFinished(row.jumpDelay))
    else this.stepFinished(row.jumpDelay)
  }

  private stepFinished(jumpDelay: number): void {
    if (!this.isOnStage || this.scene.layerMask) return
    this.m_canClick = true
    if (jumpDelay !== -1) timer.once(jumpDelay, this, this.__btn_mask_clickHandler)
  }

  private __btn_mask_clickHandler(): void {
    if (!this.m_canClick) return
    timer.clear(this, this.__btn_mask_clickHandler)
    this.m_index++
    this.playStory()
  }

  /** The last picture stays until the next loading screen comes, and takes no more taps. */
  private __btn_skip_clickHandler(): void {
    this.stop()
    this.scene.layerMask = true
    game.setClientData(ClientSlot.storySeen, 1)
    this.enterGame()
  }

  private enterGame(): void {
    const guide = GuideControl.getInstance()
    const levels = VOGuideLevelControl.getInstance()
    guide.updateGuideId()
    const isBattle = guide.getCurrentVOGuide()?.guideTableData.guideType === GuideType.pve
    guide.start()
    if (!isBattle || !levels.isFirstGuideLevel()) return void SubloadingHome.show()
    GameSubloadingControl.getInstance().isEnterBattleLogin = true
    timer.once(MATCH_PATIENCE_MS, this, SubloadingHome.show)
    playLevel(levels.getCurrentVoGuideLevel()!)
  }

  private stop(): void {
    this.m_canClick = false
    timer.clearAll(this)
  }
}
