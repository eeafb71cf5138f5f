/*
 * Opens a panel for the scene id it is given and leaves the drawing to a `PartnerScenePart` inside
 * it. The id is stored before the scene is shown, so the part finds the new one.
 */
import { PanelControl } from '@/common/scene/PanelControl'
import { UI_ViewPartnerExplore } from '@/guicode/viewuicode/game_partner'
import { single } from '@/utils/single'
import { PartnerScenePart } from './PartnerScenePart'
import { partnerScenes } from './scenes'

/** The partners of one scene, on a panel of their own. */
export class PartnerExploreControl extends PanelControl<UI_ViewPartnerExplore> {
  static readonly getInstance = single(
    () => new PartnerExploreControl(UI_ViewPartnerExplore, partnerScenes.explore),
  )

  private m_sceneID = 0

  openScene(sceneID: number): void {
    this.m_sceneID = sceneID
    this.scene.showScene()
  }

  override initOnceWhenOnShow(): void {
    // The part is made once but the panel serves many scenes, so it gets a function; a plain
    // number would stay at the first scene.
    this.addInner(new PartnerScenePart(this.view.m_item_scene, () => this.m_sceneID))
  }
}
