import { freeOldPictures } from '@/common/assets/oldPictures'
import { SceneControl } from '@/common/scene/SceneControl'
import { sceneHooks } from '@/common/scene/sceneHooks'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { go } from '@/modules/utils/go'
import { RedPointUpdateByItemChangeControl } from '@/utils/RedPointUpdateByItemChangeControl'
import { HomeControl } from './control/HomeControl'
import { SubloadingHome } from './control/SubloadingHome'

export function plugIn(): void {
  const home = HomeControl.getInstance()
  const states = GameStateControl.getInstance()
  states.add(GameState.home, home)
  states.on('EVENT_WHEN_SWITCH', home, state => {
    // Newcomers see the story first.
    if (state === GameState.launch && !VOServeControl.getInstance().isNewcomer) SubloadingHome.fetchAhead()
  })
  // A battle takes pictures as they are, and frees its own.
  SceneControl.getInstance().on('EVENT_SCENE_OPEN', home, () => {
    if (states.getTypeStateCurrent() === GameState.home) freeOldPictures()
  })
  sceneHooks.addUIToHome = view => home.addUIToHome(view)
  sceneHooks.updateHome = hideButton => home.updateHome(hideButton)
  RedPointUpdateByItemChangeControl.getInstance().updateTab = tab => home.updateRedPoint(tab)
  go.homeTab = (tab, then) => void home.setHomeButtonIndex(tab, then)
  go.homeButtons = tab => home.__set_PanelButtons_State(tab)
}
