import { single } from '@/utils/single'
import type { AbsScene } from './AbsScene'
import { SceneManager } from './SceneManager'

/** The game's scenes. Tells when one is opened or closed; closing many at once tells nothing. */
export class SceneControl extends SceneManager {
  static readonly getInstance = single(() => new SceneControl())

  /** Set by scenes that must be answered, until they close: no pop view closes by a tap on the mask. */
  isSpecialCannotRemoveByClickModal = false

  /** Something is celebrated: whatever else there is to tell waits until that is over. */
  get isCelebrating(): boolean {
    return this.scenes().some(({ row }) => row.celebrates)
  }

  override pushScene(scene: AbsScene | undefined | null): void {
    super.pushScene(scene)
    this.event('EVENT_SCENE_OPEN')
  }

  override popScene(scene: AbsScene): void {
    super.popScene(scene)
    this.event('EVENT_SCENE_CLOSE', scene)
  }
}
