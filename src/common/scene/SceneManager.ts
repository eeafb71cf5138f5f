import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import { Dispatcher } from '@/engine/Dispatcher'
import { guarded } from '@/engine/report'
import { tweens } from '@/engine/Tweens'
import { UI_ViewModalMask } from '@/guicode/viewuicode/basic_component'
import { root } from '@/uikit/root'
import { Relation, type UIObject } from '@/uikit/UIObject'
import { LogUtils } from '@/utils/LogUtils'
import type { AbsScene } from './AbsScene'
import { SceneId, SceneLayer } from './sceneKinds'

const MASK_ALPHA = 0.6
const DIM_MS = 150
/** As long as a window takes to shrink away. */
const BRIGHTEN_MS = 100

type SceneEvent =
  | 'EVENT_SCENE_OPEN'
  /** With the scene, also when it wasn't open. */
  | 'EVENT_SCENE_CLOSE'
  /** With the scene, once nothing of it is to be seen any more. */
  | 'EVENT_SCENE_GONE'

/** The open scenes, and the mask that dims what lies under the highest one that wants it. */
export class SceneManager extends Dispatcher<SceneEvent> {
  /** The lowest first. */
  private m_scenes: readonly AbsScene[] = []
  private m_modal: UI_ViewModalMask | undefined
  private m_modalScene: AbsScene | undefined

  /** Opens a scene on top. What can't stay open beside it closes; so does itself, to be opened anew. */
  pushScene(scene: AbsScene | undefined | null): void {
    if (!scene) return
    const { coexist, union = '' } = scene.row
    const stays = String(union).split(',').map(Number)
    this.close(one => (one === scene || !coexist) && !one.row.longtime && !stays.includes(one.sceneId))
    const below = this.m_scenes.filter(one => one !== scene)
    this.m_scenes = [...below, scene]
    guarded(`scene ${scene.sceneId}`, scene.onShow1, scene, [])
    // Without a view it could not be closed, and would hide the others.
    if (!scene.m_viewRender) this.m_scenes = below
    this.updateScene()
  }

  popScene(scene: AbsScene): void {
    this.close(one => one === scene)
  }

  /** Closes the boxes that lie on a scene, for when its matter is over. */
  popBoxesOn(scene: AbsScene): void {
    const above = this.m_scenes.slice(this.m_scenes.indexOf(scene) + 1)
    const end = above.findIndex(({ row }) => !row.mask)
    const boxes = end < 0 ? above : above.slice(0, end)
    for (const box of boxes.reverse()) if (!box.row.longtime) this.popScene(box)
  }

  popSceneByID(id: number): void {
    if (id) this.close(one => one.sceneId === id)
  }

  /** Closes everything; what still loads does not open either. */
  removeAllScene(): void {
    PanelSubloadingControl.getInstance().stop()
    this.close(() => true)
  }

  /** The same, but what stays open beside everything stays here too, such as a notice of why the player is back. */
  removePanels(): void {
    PanelSubloadingControl.getInstance().stop()
    this.close(one => !one.row.longtime)
  }

  /** Closes the pages of the activity hub and what they opened. */
  popAaitityScene(): void {
    this.close(one => !one.row.longtime && one.sceneId !== SceneId.activityHub)
  }

  /** Closes what lies above the pages of home and hub. */
  removeSceneWithoutBottom(): void {
    this.close(({ row, sceneId }, at) => {
      const isClosed = at > 0 && row.layer !== SceneLayer.home && row.layer !== SceneLayer.activity
      if (isClosed) LogUtils.log(`界面关闭：：：${sceneId}`)
      return isClosed
    })
  }

  isOnStage(scene: AbsScene): boolean {
    return this.m_scenes.includes(scene)
  }

  /** Whether the player sees the home page and nothing else. */
  isCheckNoSceneOpened(): boolean {
    return this.m_scenes.length === 1 && this.m_scenes[0].sceneId === SceneId.homePage
  }

  getLastScene(): AbsScene | undefined {
    return this.m_scenes.at(-1)
  }

  /** The open scenes, the lowest first. */
  scenes(): readonly AbsScene[] {
    return this.m_scenes
  }

  /** What dims all under the highest box; a tap on it closes a small view. */
  get mask(): UIObject | undefined {
    return this.m_modal
  }

  /** Closes from the top down. All are off the stack before the first is told: it may open scenes again. */
  private close(isClosed: (scene: AbsScene, at: number) => boolean): void {
    const closed = this.m_scenes.filter(isClosed)
    if (!closed.length) return
    this.m_scenes = this.m_scenes.filter(one => !closed.includes(one))
    this.updateScene()
    for (const scene of closed.reverse()) scene.onHide1()
  }

  private updateScene(): void {
    const { m_modal: mask = this.makeMask(), m_scenes: scenes } = this
    mask.removeFromParent()
    for (const [at, scene] of scenes.entries()) {
      const above = scenes.at(at + 1)
      if (!above) scene.visible = true
      else if (!scene.row.queue) scene.visible = !above.row.hideold
    }
    const former = this.m_modalScene
    this.m_modalScene = scenes.findLast(scene => scene.addModal(mask))
    // Scenes that celebrate darken the screen by themselves, also without the mask.
    const covers = scenes.findLast(scene => scene === this.m_modalScene || scene.row.celebrates)
    const covered = covers ? scenes.indexOf(covers) : 0
    for (const [at, scene] of scenes.entries()) scene.isUnderMask = at < covered
    if (!former !== !this.m_modalScene) this.dim(mask, former)
  }

  /** The page darkens as the first window comes up, and brightens again behind the last one. */
  private dim(mask: UIObject, former: AbsScene | undefined): void {
    tweens.clearAll(mask)
    mask.touchable = !former
    if (!former) tweens.to(mask, { alpha: MASK_ALPHA }, DIM_MS)
    else if (former.row.animation && former.addModal(mask))
      tweens.to(mask, { alpha: 0 }, BRIGHTEN_MS, 'linear', () => mask.removeFromParent())
    else mask.alpha = 0
  }

  private makeMask(): UI_ViewModalMask {
    const mask = UI_ViewModalMask.createInstance()
    mask.alpha = 0
    mask.relate(root, Relation.size)
    mask.onClick(this, () => this.m_modalScene?.__modal_clickHandler())
    this.m_modal = mask
    return mask
  }
}
