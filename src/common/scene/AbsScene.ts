import { AssetControl } from '@/common/assets/AssetControl'
import type { VOSubloadItem } from '@/common/assets/VOSubloadItem'
import { XMLFirstControl } from '@/common/configs/XMLFirstControl'
import { LayerControl } from '@/common/layers/LayerControl'
import { playWindowSound } from '@/common/sound/windowSounds'
import type { ISubloading } from '@/common/subloading/ISubloading'
import { PanelSubloadingControl } from '@/common/subloading/PanelSubloadingControl'
import type { Ease } from '@/engine/ease'
import { Point } from '@/engine/Point'
import { guarded } from '@/engine/report'
import { stage } from '@/engine/Stage'
import { type Tween, tweens } from '@/engine/Tweens'
import { PageGlobals } from '@/globals/PageGlobals'
import { UI_ButtonClose } from '@/guicode/viewuicode/basic_component'
import { HintControl } from '@/modules/hint/HintControl'
import { Component } from '@/uikit/Component'
import { riseIn } from '@/uikit/riseIn'
import { root } from '@/uikit/root'
import { Relation, type UIObject } from '@/uikit/UIObject'
import { DebugTool } from '@/utils/DebugTool'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { LogUtils } from '@/utils/LogUtils'
import { boxIn } from './boxIn'
import { filesOf } from './filesOf'
import type { IControl } from './IControl'
import { pointAt } from './pointAt'
import { PopPlace, popViewPlace } from './popViewPlace'
import { SceneControl } from './SceneControl'
import { sceneHooks } from './sceneHooks'
import { SceneId, SceneLayer, type SceneRow } from './sceneKinds'

const OPEN_MS = 350
const CLOSE_MS = 100
const CLOSED_SCALE = 0.4
const NO_ROW: SceneRow = {}
const NOWHERE = { x: 0, y: 0, width: 0, height: 0 }
/** Scenes for chatting and sharing, which stay closed in some channels. */
const SOCIAL: readonly number[] = [SceneId.chat, SceneId.share]

/** The layer of a scene that neither home nor the activity hub takes. */
function layerOf(layer: number): Component {
  const layers = LayerControl.getInstance()
  const named: Record<number, Component> = {
    [SceneLayer.hint]: layers.hintLayer,
    [SceneLayer.top]: layers.topLayer,
    [SceneLayer.topUI]: layers.UITopLayer,
    [SceneLayer.topMax]: layers.topMaxLayer,
    [SceneLayer.popView]: layers.popViewLayer,
  }
  return named[layer] ?? layers.UILayer
}

type Step = Exclude<keyof IControl, 'getTextureList'>

/** A generated view class. */
export interface ViewClass<View extends Component> {
  new (): View
  readonly name: string
  readonly url: string
  createInstance(): View
}

export interface ControlClass {
  readonly name: string
  getInstance(): IControl
}

/**
 * A screen: a view, made at the first opening and kept; the control that fills it; and its row in the scene
 * table. `PanelControl` makes the scene of a control.
 */
export class AbsScene<View extends Component = Component> implements ISubloading {
  private static readonly m_ui_scene_res_list = new Map<number, VOSubloadItem[]>()

  /** Absent before the first opening, unless the scene was prepared. */
  declare m_viewRender: View

  /** From the opening until the closing, whose animation may still run. */
  private m_isOpened = false
  /** It closes only to open again. Its control holds the new arguments already, and must not clear them. */
  private m_isComingBack = false
  private m_pivot: [x: number, y: number] = [0, 0]
  private m_closeTween: Tween | undefined
  /** A tap beside it closes it, as it does a pop view. */
  closesAtMask = false
  /** It was opened beside an anchor. */
  private m_isPop = false
  private m_relation: UIObject | undefined | null
  private m_position: number = PopPlace.middle
  private m_offsetXY = new Point()
  private m_layerMask: Component | undefined

  constructor(
    private readonly m_viewClass: ViewClass<View>,
    private readonly m_controlClass: ControlClass,
    readonly sceneId: number,
  ) {}

  get row(): SceneRow {
    return XMLFirstControl.getInstance().getResXMLObj('ui_scene.xml')?.[this.sceneId] ?? NO_ROW
  }

  // --- for features ---

  /** Opens the scene as soon as its files are there. */
  showScene(): void {
    this.load(false)
  }

  /** Opens the scene beside an object, at one of `PopPlace` and moved by `offset`. */
  showPopView(
    relation: UIObject | undefined | null,
    position: number = PopPlace.middle,
    offset = new Point(),
  ): void {
    this.m_relation = relation
    this.m_position = position
    this.m_offsetXY = offset
    this.load(true)
  }

  /** Closes the scene, also while its files are on their way. */
  hideScene(): void {
    PanelSubloadingControl.getInstance().stop(this)
    SceneControl.getInstance().popScene(this)
  }

  /** While on, nothing on the scene takes a tap. Closing lifts it. */
  get layerMask(): boolean {
    return !!this.m_layerMask?.parent
  }
  set layerMask(on: boolean) {
    if (!on) this.m_layerMask?.removeFromParent()
    else if (this.m_viewRender) {
      this.m_layerMask ??= new Component()
      this.m_viewRender.addChild(this.m_layerMask).relate(this.m_viewRender, Relation.size)
    }
  }

  // --- for the loader ---

  get lasts(): boolean {
    return !!this.row.longtime
  }

  getSubloadlist(): readonly VOSubloadItem[] {
    let list = AbsScene.m_ui_scene_res_list.get(this.sceneId)
    if (!list) {
      list = filesOf(this.m_viewClass)
      AbsScene.m_ui_scene_res_list.set(this.sceneId, list)
    }
    return list
  }

  /** Makes the view, once; ahead, in a frame that has time for it, the scene opens sooner. Its files must be there. */
  prepare(): void {
    if (this.m_viewRender) return
    const view = this.m_viewClass.createInstance()
    this.m_viewRender = view
    this.m_pivot = [view.pivotX, view.pivotY]
    this.tell('initOnceWhenOnShow')
    this.tellBase('onMade')
  }

  onloadComplete(): void {
    this.m_isComingBack = this.m_isOpened && !!this.row.coexist
    SceneControl.getInstance().pushScene(this)
  }

  private load(isPop: boolean): void {
    if (PageGlobals.isShieldShareAndChat() && SOCIAL.includes(this.sceneId)) {
      HintControl.getInstance().hint('txt_share_chat_shield')
      return
    }
    this.m_isPop = isPop
    // The published page has no names of classes, but "n" and "UQ".
    const names = `页面:${this.m_viewClass.name} 控制器:${this.m_controlClass.name}`
    LogUtils.log(`打开面板ID：${this.sceneId}`, ...(import.meta.env.DEV ? [names] : []))
    PanelSubloadingControl.getInstance().start(this)
  }

  // --- for the stack ---

  set visible(on: boolean) {
    this.m_viewRender.visible = on
  }

  /** What lies under the mask can't be closed, and doesn't show its cross. */
  set isUnderMask(on: boolean) {
    const view: View | undefined = this.m_viewRender
    for (let at = 0; at < (view?.numChildren ?? 0); at++) {
      const child = view.getChildAt(at)
      if (child instanceof UI_ButtonClose) child.alpha = Number(!on)
    }
  }

  /** The scene is on top: shows it. */
  onShow1(): void {
    this.prepare()
    // Ends the closing under way first.
    tweens.finish(this.m_closeTween)
    this.m_isComingBack = false
    this.onShow()
    const isNew = !this.m_isOpened
    if (isNew) {
      this.m_isOpened = true
      // An animation that went on after the last closing may have put it on again.
      this.layerMask = false
      // They begin with what matters most, such as the prize to which a red point has led.
      this.m_viewRender.rewind()
      this.tell('updateOnShow')
    }
    if (this.m_isOpened) this.tellBase('onShown')
    // The control had nothing to show.
    if (!this.m_isOpened) return
    if (isNew && this.isPage) riseIn(this.m_viewRender)
    if (this.m_isPop) {
      this.placePopView()
      // In the middle it stays by itself.
      if (this.m_relation && this.m_position) stage.on('resize', this, this.placePopView)
    }
    this.onOpenAnimation()
  }

  /** The scene is off the stack: closes it. */
  onHide1(): void {
    if (!this.m_isOpened) return
    this.m_isOpened = false
    this.tellBase('onClosed')
    this.onCloseAnimation()
    sceneHooks.guide.start()
  }

  /** Puts the mask under this scene, if it wants one and is seen. Tells whether it did. */
  addModal(mask: UIObject): boolean {
    const { m_viewRender: view } = this
    if (!view?.parent || !view.visible || !(this.m_isPop || this.row.mask)) return false
    view.parent.addChildAt(mask, view.parent.childIndex(view))
    return true
  }

  /** A tap on the mask closes a pop view; not while it springs up, since taps on it then reach the mask. */
  __modal_clickHandler(): void {
    const isBusy = this.layerMask || !this.m_viewRender.touchable
    if (
      (this.m_isPop || this.closesAtMask) &&
      !isBusy &&
      !SceneControl.getInstance().isSpecialCannotRemoveByClickModal
    )
      this.hideScene()
    // The next tap is a new one: the scene may have come to rest by then.
    else stage.pointer.forgetTap()
  }

  onUpdateHome(): void {
    sceneHooks.updateHome(this.row.hideButton ?? 0)
  }

  // --- showing and hiding ---

  private onShow(): void {
    const { m_viewRender: view } = this
    this.addToLayer(view)
    if (this.row.center) DisplayUtils.centerGObjectByStage(view)
    else view.setXY(0, 0).relate(root, Relation.size)
    DebugTool.registerUI(this.m_viewClass, view)
    sceneHooks.startSkeletons(view)
  }

  private addToLayer(view: View): void {
    const { layer = 0 } = this.row
    if (layer === SceneLayer.home) {
      sceneHooks.addUIToHome(view)
      this.onUpdateHome()
    } else if (layer === SceneLayer.activity) sceneHooks.addUIToActivity(view)
    else layerOf(layer).addChild(view)
  }

  private placePopView(): void {
    const { m_viewRender: view, m_relation: anchor, m_offsetXY: offset } = this
    const size = { width: view.designWidth, height: view.designHeight }
    const box = anchor ? boxIn(LayerControl.getInstance().popViewLayer, anchor) : NOWHERE
    const place = popViewPlace(anchor ? this.m_position : PopPlace.middle, box, size, root)
    view.setXY(place[0] + offset.x, place[1] + offset.y)
    pointAt(view, box)
  }

  /** One that takes the place of what was there. */
  private get isPage(): boolean {
    const { layer, hideold } = this.row
    return !!hideold || layer === SceneLayer.home || layer === SceneLayer.activity
  }

  private onOpenAnimation(): void {
    if (!this.row.animation) {
      this.opened()
      return
    }
    playWindowSound('opens')
    this.spring(0, { uniformScale: 1 }, OPEN_MS, 'backOut', () => {
      this.rest()
      this.opened()
      if (this.control?.updateOnAnimationComplete) this.tell('updateOnAnimationComplete')
    })
  }

  private opened(): void {
    sceneHooks.guide.opened(this.sceneId)
    sceneHooks.guide.start()
  }

  private onCloseAnimation(): void {
    if (!this.row.animation) {
      this.onHide()
      return
    }
    playWindowSound('closes')
    const gone = { uniformScale: CLOSED_SCALE, alpha: 0 }
    this.m_closeTween = this.spring(1, gone, CLOSE_MS, 'linear', () => this.onHide())
  }

  /** Moves the view to a look, scaled around its middle. It takes no taps meanwhile. */
  private spring(
    from: number,
    goal: Record<string, number>,
    ms: number,
    ease: Ease,
    done: () => void,
  ): Tween {
    const { m_viewRender: view } = this
    tweens.clearAll(view)
    view.touchable = false
    view.pivot(0.5).scale(from)
    return tweens.to(view, goal, ms, ease, done)
  }

  private rest(): void {
    const { m_viewRender: view } = this
    view.pivot(...this.m_pivot).scale(1).touchable = true
    view.alpha = 1
  }

  private onHide(): void {
    const { m_viewRender: view } = this
    this.m_closeTween = undefined
    stage.off('resize', this, this.placePopView)
    sceneHooks.stopSkeletons(view)
    view.removeFromParent()
    this.rest()
    this.layerMask = false
    DebugTool.destroyUI(this.m_viewClass)
    if (this.m_isComingBack) return
    stage.pointer.forgetThing(view.displayObject)
    this.tell('updateOnHide')
    // The control may have opened the scene again.
    if (!this.m_isOpened)
      for (const name of this.control?.getTextureList?.() ?? []) AssetControl.getInstance().clearTexture(name)
    const scenes = SceneControl.getInstance()
    scenes.event('EVENT_SCENE_GONE', this)
    scenes.getLastScene()?.onUpdateHome()
  }

  private get control(): IControl | undefined {
    const control = this.m_controlClass.getInstance?.()
    if (!control) LogUtils.warn('此对象没有静态getInstance()方法', this.sceneId)
    return control
  }

  private tellBase(step: Step): void {
    if (this.control?.[step]) this.tell(step)
  }

  /** An exception of the control stays its own: the scene can still be closed. */
  private tell(step: Step): void {
    const { control } = this
    if (control?.[step]) guarded(`scene ${this.sceneId}`, control[step], control, [])
    else if (control) LogUtils.warn(`此对象没有${step}方法`, control)
  }
}
