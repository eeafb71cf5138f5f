import { AssetControl } from '@/common/assets/AssetControl'
import { AssetType } from '@/common/assets/AssetType'
import { OpeningScreen } from '@/common/opening/OpeningScreen'
import type { ISubloading, SubloadItem } from '@/common/subloading/ISubloading'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { filesListedIn } from '@/modules/home/control/resourceLists'
import { SubloadingConfig } from '@/modules/home/control/SubloadingConfig'

export const STORY_MUSIC = 'sound/story.mp3'

/** The way to the story that a new player sees first. */
export class SubloadingOpeningShow implements ISubloading {
  private static m_resList: readonly SubloadItem[] | undefined

  /** For newcomers, who have a name to choose first. */
  static fetchAhead(priority: number): void {
    const batches = [new SubloadingConfig(), new SubloadingOpeningShow()]
    AssetControl.getInstance().fetchAhead(
      batches.flatMap(batch => batch.getSubloadlist()),
      priority,
    )
  }

  getSubloadlist(): readonly SubloadItem[] {
    SubloadingOpeningShow.m_resList ??= [
      ...filesListedIn('ui_scene_res_list_openingShow.xml'),
      { assetName: STORY_MUSIC, assetType: AssetType.sound },
    ]
    return SubloadingOpeningShow.m_resList
  }

  onloadComplete(): void {
    GameStateControl.getInstance().switchState(GameState.openingShow)
    OpeningScreen.getInstance().remove()
  }
}
