import { PanelControl } from '@/common/scene/PanelControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { SoundId } from '@/common/sound/SoundId'
import { timer } from '@/engine/Timer'
import { word } from '@/globals/word'
import { type UI_ItemStateStar, UI_ViewKingLeagueScoreChange } from '@/guicode/viewuicode/game_kingLeague'
import { higher } from '@/modules/battle/base/seams/accents'
import { ResultEmblems } from '@/modules/battle/public_ui/end_parts/ResultEmblems'
import { PlayMode } from '@/modules/bone/BoneBase'
import { BoneId } from '@/modules/bone/BoneId'
import { setting } from '@/modules/utils/setting'
import { KingsLeagueSeasonLevelTableData } from '@/staticdata/leagues'
import { single } from '@/utils/single'
import { danName, levelRow } from '../leagueTexts'
import { kingLeagueScenes } from '../scenes'
import { showDan } from '../showDan'

const USUAL_DELAY_MS = 1000
const STEP_MS = 550

/** What a match has done to the season level, star by star. */
export class KingLeagueDanChangeControl extends PanelControl<UI_ViewKingLeagueScoreChange> {
  static readonly getInstance = single(
    () => new KingLeagueDanChangeControl(UI_ViewKingLeagueScoreChange, kingLeagueScenes.danChange),
  )

  private readonly sparks = new ResultEmblems()
  private m_oldlevel = 0
  private m_newlevel = 0
  private m_win = false
  /** The dan on the screen, by one of its levels, and its stars that are lit. */
  private level = 0
  private stars = 0

  openScene(oldLevel: number, newLevel: number, won: boolean): void {
    this.m_oldlevel = levelRow(oldLevel).level
    this.m_newlevel = levelRow(newLevel).level
    this.m_win = won
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_ok.onClick(this, this.hideScene)
  }

  override updateOnShow(): void {
    const { view, m_oldlevel: level } = this
    const isUnchanged = level === this.m_newlevel
    const delay = setting('kings_league_score_change_delay_time')
    this.show(level, levelRow(level).stars)
    view.m_btn_ok.visible = isUnchanged
    view.c_state.page = 'stars only'
    view.c_dan.page = 'same'
    view.m_loader_old.url = levelRow(level).danBigUrl
    view.m_txt_old.text = danName(level)
    if (!isUnchanged) timer.once(delay > 0 ? delay : USUAL_DELAY_MS, this, this.step)
    else if (level >= setting('kings_league_score_change_seasonlevel')) this.explain()
  }

  override updateOnHide(): void {
    timer.clear(this, this.step)
    this.sparks.clear()
  }

  /** Why the level has stayed. */
  private explain(): void {
    const next = KingsLeagueSeasonLevelTableData.getData(this.m_oldlevel + 1)
    this.view.c_state.page = this.m_win ? 'needs points' : 'protected'
    this.view.m_txt_up.text = next ? word('kings_league_txt_up', next.limitScore, danName(next.level)) : ''
  }

  /** One star, or the change of the dan once the old one is full or empty. */
  private step(): void {
    const goal = levelRow(this.m_newlevel)
    const isRising = this.m_newlevel > this.m_oldlevel
    const isInDan = levelRow(this.level).dan === goal.dan
    const lastStars = isInDan ? goal.stars : isRising ? this.view.m_item_dan.m_list_star.numChildren : 0
    if (this.stars !== lastStars) this.turnStar(this.stars < lastStars)
    else if (isInDan) {
      this.view.m_btn_ok.visible = true
      return
    } else {
      this.show(goal.level, isRising ? 0 : goal.stars)
      this.view.c_dan.page = isRising ? 'higher' : 'lower'
      this.view[isRising ? 't_dan_up' : 't_dan_down'].play()
      if (isRising) SoundControl.getInstance().playSoundById(SoundId.promoted)
    }
    timer.once(STEP_MS, this, this.step)
  }

  private turnStar(isLit: boolean): void {
    const at = isLit ? this.stars : this.stars - 1
    const { m_list_star: list } = this.view.m_item_dan
    this.show(this.level, this.stars + (isLit ? 1 : -1))
    if (at >= list.numChildren) return
    const star = list.getChildAt(at) as UI_ItemStateStar
    star[isLit ? 't_show' : 't_hide'].play()
    if (isLit) SoundControl.getInstance().playSoundById(SoundId.count, false, { rate: higher(at) })
    this.sparks.play(star.m_itemShine, isLit ? BoneId.starLit : BoneId.starOut, PlayMode.once)
  }

  private show(level: number, stars: number): void {
    this.level = level
    this.stars = stars
    showDan(this.view.m_item_dan, level, stars)
  }
}
