import { LayerControl } from '@/common/layers/LayerControl'
import { SceneControl } from '@/common/scene/SceneControl'
import { SoundControl } from '@/common/sound/SoundControl'
import { panelOnDemand } from '@/common/subloading/onDemand'
import { UI_ViewHomeGuide } from '@/guicode/viewuicode/game_home_guide'
import type { IGameState } from '@/modules/gamestate/GameStateControl'
import { GuideControl } from '@/modules/guide/GuideControl'
import { root } from '@/uikit/root'
import { Relation } from '@/uikit/UIObject'
import { single } from '@/utils/single'

const openLevels = panelOnDemand(() => import('./panel_guideLevel/GuideLevelControl'), 'GuideLevelControl')

/** The reduced home of a new player: nothing but the levels. */
export class HomeGuideControl implements IGameState {
  static readonly getInstance = single(() => new HomeGuideControl())

  private view: UI_ViewHomeGuide | undefined

  /** Else its ground would stand there alone until the levels' script has come. */
  fetchAhead(): void {
    openLevels.whenIdle()
  }

  enter(): void {
    this.view ??= UI_ViewHomeGuide.createInstance()
    this.view.relate(root, Relation.size)
    LayerControl.getInstance().addToUILayer(this.view, 0)
    // However the last battle has ended, the current level's guide begins anew.
    GuideControl.getInstance().updateGuideId()
    openLevels()
    SoundControl.getInstance().playMusic('sound/main.mp3')
    GuideControl.getInstance().start()
  }

  exit(): void {
    this.view?.removeFromParent()
    SceneControl.getInstance().removePanels()
  }
}
