import { OpeningScreen } from '@/common/opening/OpeningScreen'
import { GameSubloadingControl } from '@/common/subloading/GameSubloadingControl'
import type { ISubloading, SubloadItem } from '@/common/subloading/ISubloading'
import { ConfigConsts } from '@/globals/ConfigConsts'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { filesListedIn } from './resourceLists'

/** The one way to the home screen: after the login, after a battle, from everywhere. */
export class SubloadingHome implements ISubloading {
  /** The batch that leads to the home guide while that has a level to play. The guide puts itself here. */
  static guideBatch = (): ISubloading | undefined => undefined

  private static list: readonly SubloadItem[] | undefined

  static show(): void {
    GameSubloadingControl.getInstance().start(SubloadingHome.guideBatch() ?? new SubloadingHome())
  }

  getSubloadlist(): readonly SubloadItem[] {
    SubloadingHome.list ??= filesListedIn(ConfigConsts.xml_ui_scene_res_list)
    return SubloadingHome.list
  }

  onloadComplete(): void {
    GameStateControl.getInstance().switchState(GameState.home)
    OpeningScreen.getInstance().remove()
  }
}
