import { SceneControl } from '@/common/scene/SceneControl'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import { chatScenes } from '@/modules/chat/scenes'
import { VOPlayAssemble } from './VOPlayAssemble'

/** For whoever follows an invitation and lacks something: to the mode's page, where it can be mended. */
export function leadToMode(activity: VOActivityInfo, page: { readonly id: number }): void {
  const scenes = SceneControl.getInstance()
  scenes.popSceneByID(chatScenes.main.id)
  if (!scenes.scenes().some(({ sceneId }) => sceneId === page.id))
    VOPlayAssemble.getInstance().leadInto(activity)
}
