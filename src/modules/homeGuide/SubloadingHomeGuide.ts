import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { filesOf } from '@/common/scene/filesOf'
import type { ISubloading, SubloadItem } from '@/common/subloading/ISubloading'
import { UI_ViewGuideLevel, UI_ViewHomeGuide } from '@/guicode/viewuicode/game_home_guide'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'

/** The way to the reduced home. */
export class SubloadingHomeGuide implements ISubloading {
  getSubloadlist(): readonly SubloadItem[] {
    return [UI_ViewHomeGuide, UI_ViewGuideLevel].flatMap(filesOf)
  }

  onloadComplete(): void {
    GameStateControl.getInstance().switchState(GameState.homeGuide)
    OpeningScreen.getInstance().remove()
  }
}
