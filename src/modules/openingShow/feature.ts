import { AssetControl } from '@/common/assets/AssetControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { panelOnDemand } from '@/common/subloading/onDemand'
import { LIKELY, SOME_TIME } from '@/engine/Loader'
import { expectFirstLesson } from '@/modules/battle/enterBattle'
import { lessonHeroes } from '@/modules/gameMatch/ownHeroes'
import { GameState, GameStateControl } from '@/modules/gamestate/GameStateControl'
import { SubloadingHome } from '@/modules/home/control/SubloadingHome'
import { SubloadingHomeGuide } from '@/modules/homeGuide/SubloadingHomeGuide'
import { VOServeControl } from '@/modules/servechoose/vos/VOServeControl'
import { SubloadingOpeningShow } from './SubloadingOpeningShow'

const openStory = panelOnDemand(() => import('./panel_openingShow/OpeningShowControl'), 'OpeningShowControl')

export function plugIn(): void {
  const states = GameStateControl.getInstance()
  states.on('EVENT_WHEN_SWITCH', undefined, fetchNext)
  states.add(GameState.openingShow, {
    enter: openStory,
    exit: () => SceneControl.getInstance().removePanels(),
  })
}

/** Newcomers get each thing while they look at the one before: the story, the first lesson, the page of lessons. */
function fetchNext(state: number, before: number): void {
  if (state === GameState.launch && VOServeControl.getInstance().isNewcomer)
    SubloadingOpeningShow.fetchAhead(LIKELY)
  if (state === GameState.createRole) {
    SubloadingOpeningShow.fetchAhead(SOME_TIME)
    openStory.whenIdle(SOME_TIME)
    expectFirstLesson()
  }
  // The name is chosen, and nothing more comes before the story than answers.
  if (before === GameState.createRole) SubloadingHome.fetchSkeletons(SOME_TIME, SOME_TIME)
  if (state === GameState.openingShow) {
    expectFirstLesson(lessonHeroes())
    AssetControl.getInstance().fetchAhead(new SubloadingHomeGuide().getSubloadlist(), LIKELY)
  }
}
