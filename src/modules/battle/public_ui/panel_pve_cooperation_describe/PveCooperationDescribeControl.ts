import { AssetControl } from '@/common/assets/AssetControl'
import { pictureFiles } from '@/common/assets/pictureFiles'
import { GameCDControl } from '@/common/cdmgr/GameCDControl'
import { PanelControl } from '@/common/scene/PanelControl'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { UI_ViewGameBattleCooperationDescribe } from '@/guicode/viewuicode/game_fight_coopertion'
import { setting } from '@/modules/utils/setting'
import { rowsOf } from '@/modules/utils/shapes'
import { CSVGuideCoopTableData } from '@/staticdata/guide'
import { single } from '@/utils/single'
import { PveControl } from '../../base/PveControl'
import { PveTweenControl } from '../../base/tween/PveTweenControl'
import { hudScenes } from '../panel_pve_play/scenes'

const READING = 'CD_COOPERATIONWAIT_TIME'

/** The slides of the first co-op battle. Each comes a while after the one before, and stays until it can have been read. */
export class PveCooperationDescribeControl extends PanelControl<UI_ViewGameBattleCooperationDescribe> {
  static readonly getInstance = single(
    () => new PveCooperationDescribeControl(UI_ViewGameBattleCooperationDescribe, hudScenes.slides),
  )

  private readonly m_currentTables = rowsOf(CSVGuideCoopTableData)().toSorted((a, b) => a.id - b.id)
  private m_curIndex = 0

  startGuide(): void {
    const slide = this.m_currentTables[this.m_curIndex]
    if (!slide) return
    AssetControl.getInstance().fetchAhead(pictureFiles([slide.tipImgUrl]))
    timer.once(slide.delayTime, this, this.showSlide)
  }

  /** A battle that is begun anew, or another player's, has all of them again. */
  stopGuide(): void {
    timer.clear(this, this.showSlide)
    this.m_curIndex = 0
  }

  guideNext(): void {
    PveControl.getInstance().resumeGame()
    this.hideScene()
    if (this.m_curIndex + 1 >= this.m_currentTables.length) return
    this.m_curIndex++
    this.startGuide()
  }

  override initOnceWhenOnShow(): void {
    this.view.onClick(this, () => {
      if (!GameCDControl.getInstance().getLeftSecond(READING)) this.guideNext()
    })
  }

  override updateOnShow(): void {
    const { view } = this
    const { tipImgUrl, info } = this.m_currentTables[this.m_curIndex]
    const seconds = setting('battle_cooperation_wait_init')
    view.m_loader_icon.url = tipImgUrl
    view.m_text_info.text = word(info)
    GameCDControl.getInstance().update(READING, seconds)
    this.countdown(view.m_text_close, READING, {
      format: left => (left ? word('UI_describe_77', left) : word('UI_describe_38')),
    })
  }

  private showSlide(): void {
    // The battle has been decided: closing a slide would set it going again.
    if (PveTweenControl.getInstance().isStop) return
    if (this.m_currentTables[this.m_curIndex].stop) PveControl.getInstance().pauseGame()
    this.scene.showScene()
  }
}
