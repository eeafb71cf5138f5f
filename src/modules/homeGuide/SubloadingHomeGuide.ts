import { pictureFiles } from '@/common/assets/pictureFiles'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { filesOf } from '@/common/scene/filesOf'
import type { ISubloading, SubloadItem } from '@/common/subloading/ISubloading'
import { UI_ViewGuideLevel, UI_ViewHomeGuide } from '@/guicode/viewuicode/game_home_guide'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HomeGuideControl } from './HomeGuideControl'
import { VOGuideLevelControl } from './vos/VOGuideLevelControl'

/** The way to the reduced home. */
export class SubloadingHomeGuide implements ISubloading {
  getSubloadlist(): readonly SubloadItem[] {
    const levels = VOGuideLevelControl.getInstance().m_voItemGuideLevelList
    const pictures = levels.flatMap(({ tableData: { icon, icon_big } }) => [icon, icon_big])
    return [...[UI_ViewHomeGuide, UI_ViewGuideLevel].flatMap(filesOf), ...pictureFiles(pictures)]
  }

  onFilesLoaded(): void {
    HomeGuideControl.getInstance().fetchAhead()
  }

  onloadComplete(): void {
    GameStateControl.getInstance().switchState(GameState.homeGuide)
    OpeningScreen.getInstance().remove()
  }
}
