import { Dispatcher } from '@/engine/Dispatcher'
import type { Component } from '@/uikit/Component'
import { AbsScene, type ControlClass, type ViewClass } from './AbsScene'
import type { IControl } from './IControl'
import { SceneControl } from './SceneControl'
import type { SceneEntry } from './sceneKinds'

/**
 * The control of one screen, with its scene. A subclass has a static `getInstance` and fills its view:
 *
 *     export class TaskControl extends PanelControl<UI_ViewTask> {
 *       static readonly getInstance = single(() => new TaskControl(UI_ViewTask, taskScenes.main))
 *
 *       override initOnceWhenOnShow(): void {
 *         this.view.m_btn_close.onClick(this, this.hideScene)
 *       }
 *     }
 */
export abstract class PanelControl<View extends Component> extends Dispatcher implements IControl {
  readonly scene: AbsScene<View>

  constructor(viewClass: ViewClass<View>, { id }: SceneEntry) {
    super()
    this.scene = new AbsScene(viewClass, this.constructor as unknown as ControlClass, id)
  }

  /** Absent before the first opening. */
  get view(): View {
    return this.scene.m_viewRender
  }

  get isOnStage(): boolean {
    return SceneControl.getInstance().isOnStage(this.scene)
  }

  hideScene(): void {
    this.scene.hideScene()
  }

  initOnceWhenOnShow?(): void
  updateOnShow?(): void
  updateOnAnimationComplete?(): void
  updateOnHide?(): void
  getTextureList?(): readonly string[]
}
