import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { UI_ViewMiniGameLevel } from '@/guicode/viewuicode/miniGame_main'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import { MiniGameTableData } from '@/staticdata/minigames'
import { single } from '@/utils/single'
import { play } from '../play'
import { miniGameScenes } from '../scenes'
import { type Level, VoMiniGameControl } from '../vos/VoMiniGameControl'

const PER_PAGE = 20

/** The levels of one game. Those that are won can be played again, for fun. */
export class MiniGameLevelControl extends PanelControl<UI_ViewMiniGameLevel> {
  static readonly getInstance = single(
    () => new MiniGameLevelControl(UI_ViewMiniGameLevel, miniGameScenes.levels),
  )

  private readonly store = VoMiniGameControl.getInstance()
  private gameID = 0
  private page = 0

  openScene(gameID: number): void {
    this.gameID = gameID
    const levels = this.store.levelsOf(gameID)
    this.page = Math.floor(
      Math.max(
        0,
        levels.findIndex(level => !this.store.isReceived(level)),
      ) / PER_PAGE,
    )
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    this.view.m_btn_left.onClick(this, this.turn, [-1])
    this.view.m_btn_right.onClick(this, this.turn, [1])
  }

  override updateOnShow(): void {
    this.watch(MeControl.getInstance(), 'PLEYER_MINIGAME_CHANGE')
  }

  protected override draw(): void {
    const { view, store, gameID, page } = this
    const levels = store.levelsOf(gameID)
    const next = store.getNextLevelData(gameID)
    view.m_txt_title.text = word(MiniGameTableData.getData(gameID)?.name ?? '')
    view.m_btn_left.visible = page > 0
    view.m_btn_right.visible = (page + 1) * PER_PAGE < levels.length
    view.m_list_level.fill(levels.slice(page * PER_PAGE, (page + 1) * PER_PAGE), (cell, level) => {
      cell.m_txt_level.text = level.gameLeve
      cell.m_txt_score.text = level.condMaxScore
      cell.c_state.page = store.isReceived(level) ? 'won' : level === next ? 'next' : 'later'
      cell.c_lock.pageIf('locked', !store.isUnlocked(level))
      cell.setClick(this, () => this.choose(level))
    })
  }

  private turn(by: number): void {
    this.page += by
    this.redraw()
  }

  private choose(level: Level): void {
    const { store } = this
    const isInTurn = store.isReceived(level) || level === store.getNextLevelData(this.gameID)
    if (isInTurn || !store.isUnlocked(level)) play(level)
    else hint('miniGame_level_in_turn')
  }
}
