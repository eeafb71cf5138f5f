import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { SoundId } from '@/common/sound/SoundId'
import { word } from '@/globals/word'
import { UI_ViewPvpEndShow } from '@/guicode/viewuicode/game_pve'
import { guideScenes } from '@/modules/homeGuide/scenes'
import { VOGuideLevelControl } from '@/modules/homeGuide/vos/VOGuideLevelControl'
import { single } from '@/utils/single'
import { leaveBattle } from '../end_parts/endScreen'
import { ResultEmblems } from '../end_parts/ResultEmblems'

/** The plain result of a tutorial battle, with the level's closing words. */
export class PvpEndShowControl extends PanelControl<UI_ViewPvpEndShow> {
  static readonly getInstance = single(() => new PvpEndShowControl(UI_ViewPvpEndShow, guideScenes.endShow))

  private readonly emblems = new ResultEmblems()
  private m_isWin = false
  private level: ReturnType<VOGuideLevelControl['getCurrentVoGuideLevel']>

  /** After the reward hero the won level may be the current one no longer. */
  showPvpEndShow(isWin: boolean, level = VOGuideLevelControl.getInstance().getCurrentVoGuideLevel()): void {
    this.m_isWin = isWin
    this.level = level
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ensure.onClick(this, () => leaveBattle(this))
  }

  override updateOnShow(): void {
    const { view, level } = this
    const closingWord = level?.tableData[this.m_isWin ? 'winWordVec' : 'lostWordVec'][0]
    SoundControl.getInstance().playSoundById(SoundId.result)
    view.c_state_result.pageIf('won', this.m_isWin)
    view.m_item_banner.c_result.pageIf('won', this.m_isWin)
    view.m_item_banner.t_show.play()
    view.m_text_word.text = closingWord ? word(closingWord) : ''
    // The first level brings a hero, who has a screen of their own.
    view.c_prize.selectedIndex = this.m_isWin && level ? level.tableData.guideID - 1 : 0
    this.emblems.show(view.m_item_banner.m_itemResult, this.m_isWin)
    view.t_show.play()
  }

  override updateOnHide(): void {
    this.emblems.clear()
  }
}
