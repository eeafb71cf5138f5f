import { XMLFirstControl } from '@/common/configs/XMLFirstControl'
import { AbsScene } from '@/common/scene/AbsScene'
import type { SceneEntry } from '@/common/scene/sceneKinds'
import { UI_ViewGameAdvance } from '@/guicode/viewuicode/game_advance'

/**
 * A scene in place of a feature's own, for tests of what features plug into. It is seen under its name, closes at
 * "btn_close", and its package has to be fetched when the first one opens.
 */
export function testScene(name: string, entry: SceneEntry, closed?: () => void) {
  XMLFirstControl.getInstance().getResXMLObj('ui_scene.xml')![entry.id] = entry
  const control = {
    initOnceWhenOnShow() {
      scene.m_viewRender.name = name
      scene.m_viewRender.m_btn_close.onClick(scene, scene.hideScene)
    },
    updateOnShow() {},
    updateOnHide: () => closed?.(),
  }
  const scene = new AbsScene(UI_ViewGameAdvance, { name, getInstance: () => control }, entry.id)
  return { scene: entry, open: () => scene.showScene() }
}
