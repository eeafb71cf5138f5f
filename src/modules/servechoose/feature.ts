import { SoundControl } from '@/common/sound/SoundControl'
import { tellPage } from '@/globals/PageGlobals'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { IntoGame, IntoGameCaseMediator } from './IntoGameCaseMediator'
import { ServeChooseControl } from './ServeChooseControl'
import { ServerListRequestControl } from './ServerListRequestControl'
import { VOServeControl } from './vos/VOServeControl'

export function plugIn(): void {
  const states = GameStateControl.getInstance()
  const request = ServerListRequestControl.getInstance()
  const isAtHome = () => states.getTypeStateCurrent() === GameState.home
  tellPage({
    /** An invitation has come while the game runs. */
    IntoGameCaseMediator_Home() {
      if (isAtHome()) IntoGameCaseMediator.checkIntoGame(true, IntoGame.bindMaster)
    },
  })
  states.on('EVENT_WHEN_SWITCH', undefined, () => {
    if (isAtHome()) IntoGameCaseMediator.checkIntoGame()
  })
  states.add(GameState.serverChoice, {
    enter() {
      VOServeControl.getInstance().playing = undefined
      SoundControl.getInstance().playMusic('sound/main.mp3')
      ServeChooseControl.getInstance().scene.showScene()
      // A player who comes back finds their role on the list, and a new signature: the old one may have run out.
      if (states.typeGameStatePrevious !== GameState.launch) request.refresh()
    },
    exit: () => ServeChooseControl.getInstance().hideScene(),
  })
}
