import { type Done, tell } from '@/engine/Callback'
import { UI_ItemBoneBase } from '@/guicode/viewuicode/basic_component'
import { Component } from '@/uikit/Component'
import { BoneBase } from './BoneBase'

/** A place in a view that shows a skeleton animation. Its data is the id of the one that it begins with. */
export class ItemBoneBase extends UI_ItemBoneBase {
  m_speed = 1
  /** Borrowed from the pool while something is shown. */
  m_bonebBase: BoneBase | undefined

  /** Starts every skeleton in a view. */
  static enableOnShow(this: void, view: Component): void {
    forEach(view, one => one.update())
  }

  /** Gives the skeletons in a view back, so that hidden screens hold none. */
  static recoverOnHide(this: void, view: Component): void {
    forEach(view, one => one.recover())
  }

  /**
   * Shows an animation; 0 stands for the component's own. The one that shows already goes on, and the handlers
   * are ignored. With a `stopped` handler it plays once, otherwise endlessly.
   */
  update(animationId = 0, play = true, stopped?: Done | null, loaded?: Done | null): void {
    const id = animationId || Number.parseInt(this.data, 10) || 0
    if (!id) return
    this.m_bonebBase ??= BoneBase.pool.getObj()
    const bone = this.m_bonebBase
    if (bone.animationId === id) return
    bone.offAll('stopped')
    if (stopped) bone.on('stopped', this, () => tell('skeleton', stopped))
    bone.pos(this.width / 2 - this.m_bone.x, this.height / 2 - this.m_bone.y)
    bone.speed = this.m_speed
    bone.reset(id, () => this.show(bone, play, loaded))
  }

  setVisible(visible: boolean): void {
    this.visible = this.m_bone.visible = visible
    if (this.m_bonebBase) this.m_bonebBase.visible = visible
  }

  recover(): void {
    this.m_speed = 1
    if (!this.m_bonebBase) return
    this.m_bone.setDisplay(undefined)
    BoneBase.removeBone(this.m_bonebBase)
    this.m_bonebBase = undefined
  }

  /** Ends what is shown. */
  removeBoneComplete(): void {
    if (this.displayObject.parent) this.recover()
  }

  override setup_afterAdd(): void {
    super.setup_afterAdd()
    this.update()
  }

  private show(bone: BoneBase, play: boolean, loaded: Done | undefined | null): void {
    // Taken off meanwhile: the next `update` starts anew.
    if (!this.displayObject.parent) {
      this.recover()
      return
    }
    this.m_bone.setDisplay(bone)
    tell('skeleton', loaded, bone)
    if (!play) bone.paused()
  }
}

function forEach(component: Component, act: (one: ItemBoneBase) => void): void {
  if (component instanceof ItemBoneBase) {
    act(component)
    return
  }
  for (let i = 0; i < component.numChildren; i++) {
    const child = component.getChildAt(i)
    if (child instanceof Component) forEach(child, act)
  }
}
