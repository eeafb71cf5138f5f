import { PanelControl } from '@/common/scene/PanelControl'
import { word } from '@/globals/word'
import { type UI_ItemMiniGame, UI_ViewMiniGameMain } from '@/guicode/viewuicode/miniGame_main'
import { hint } from '@/modules/hint/hint'
import { MeControl } from '@/modules/me_data/MeControl'
import type { MiniGameTableData } from '@/staticdata/minigames'
import { single } from '@/utils/single'
import { MiniGameLevelControl } from '../panel_level/MiniGameLevelControl'
import { play } from '../play'
import { miniGameScenes } from '../scenes'
import { VoMiniGameControl } from '../vos/VoMiniGameControl'

/** The list of mini-games. A tap plays the next level. */
export class MiniGameMainControl extends PanelControl<UI_ViewMiniGameMain> {
  static readonly getInstance = single(() => new MiniGameMainControl(UI_ViewMiniGameMain, miniGameScenes.hub))

  private readonly store = VoMiniGameControl.getInstance()

  override updateOnShow(): void {
    this.watch(MeControl.getInstance(), 'PLEYER_MINIGAME_CHANGE')
  }

  protected override draw(): void {
    this.view.m_list_game.fill(this.store.offeredGames(), (row, game) => this.showGame(row, game))
  }

  private showGame(row: UI_ItemMiniGame, game: MiniGameTableData): void {
    const next = this.store.getNextLevelData(game.id)
    row.m_txt_name.text = word(game.name)
    row.m_txt_level.text = word('miniGame_level_lv', next?.gameLeve ?? 0)
    row.m_txt_score.text = next?.condMaxScore ?? 0
    row.c_game_type.selectedIndex = game.id - 1
    row.c_type.page = !next ? 'finished' : this.store.isUnlocked(next) ? 'playable' : 'locked'
    row.setClick(this, () => {
      if (next) play(next)
      else if (game.allowRepeat) MiniGameLevelControl.getInstance().openScene(game.id)
      else hint('miniGame_level_finish')
    })
  }
}
