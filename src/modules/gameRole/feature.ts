import { SceneControl } from '@/common/scene/SceneControl'
import { onDemand } from '@/common/subloading/onDemand'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { timer } from '@/engine/Timer'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { HomeControl } from '@/modules/home/control/HomeControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { go } from '@/modules/utils/go'
import { VOItemExpControl } from './vos/VOItemExpControl'

const withLevelChange = onDemand(() => import('./panel_levelChange/LevelChangeControl'))
const withHeadInfo = onDemand(() => import('./panel_roleHeadInfo/RoleHeadInfoControl'))

/** What has brought the level is shown within this time. */
const SHOWN_MS = 300
/** Sooner than home's greetings, which follow each other too. */
const LOOK_AGAIN_MS = 100

export function plugIn(): void {
  const levels = VOItemExpControl.getInstance()
  const states = GameStateControl.getInstance()

  go.itemInfo = id =>
    withHeadInfo(({ RoleHeadInfoControl }) => RoleHeadInfoControl.getInstance().showRoleHead(id))

  // A level that was won in a battle is celebrated at home, and one that a hero's new level has brought behind that.
  const celebrate = (): void => {
    if (states.getTypeStateCurrent() !== GameState.home) return
    const mustWait =
      PanelSubloadingControl.getInstance().isLoading || SceneControl.getInstance().isCelebrating
    if (mustWait) timer.once(LOOK_AGAIN_MS, levels, celebrate)
    else levels.checkLevelChange()
  }
  MeControl.getInstance().on('PLEYER_LEVEL_CHANGE', levels, levels.noteFirstLevel)
  MeControl.getInstance().on('PLEYER_LEVEL_CHANGE', levels, () => timer.once(SHOWN_MS, levels, celebrate))
  HomeControl.getInstance().on('EVENT_ARRIVED', levels, celebrate)

  levels.on('LEVEL_RISEN', undefined, (from: number, to: number) =>
    withLevelChange(({ LevelChangeControl }) => LevelChangeControl.getInstance().showScene(from, to)),
  )
}
