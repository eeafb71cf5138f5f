import type { Handler } from './Callback'
import type { PlainNode } from './canvas/PlainNode'
import { drawing } from './drawing'
import type { HitShape } from './HitArea'
import type { Point } from './Point'
import { SpriteLook } from './SpriteLook'

/** Event of a sprite that reaches the stage for the first time. */
export const FIRST_DISPLAYED = 'first displayed'
/** Sprites that somebody wants to see reach the stage. */
const awaited = new Set<Sprite>()

/** A node of the display tree, with its children. It works the same whether or not something draws it. */
export class Sprite extends SpriteLook {
  name = ''
  /** Free for the sprite's user. */
  data: unknown
  /** The UI object that shows itself through this sprite, if any. */
  owner: unknown
  /** Off: pointer events pass over this sprite and everything in it. */
  touchable = true
  /** On: its own empty box takes no hits, its children still do. */
  passThrough = false
  /** Where the sprite and everything in it takes hits, if not in its box and on its children. */
  hitArea: HitShape | undefined
  /** A sprite that another one uses to show itself: events name the other one as their target. */
  inner = false
  /**
   * On: takes hits only while somebody listens to its presses or clicks. Texts and groups do so, and never cover a button.
   */
  quiet = false
  /** A tap on it closes a page. Whoever closes one page after another with quick taps means each. */
  closes = false

  private _parent: Sprite | undefined
  private readonly _children: Sprite[] = []
  /** The children by `zOrder`, when any has one. */
  private _sorted: Sprite[] | undefined
  private _sortStale = false
  private _stale = false
  private _zOrder = 0
  private _centerX: number | undefined
  private _centerY: number | undefined
  private _destroyed = false

  /** Distance of the sprite's middle from its parent's middle, kept while sizes change; undefined: off. */
  get centerX(): number | undefined {
    return this._centerX
  }
  set centerX(value: number | undefined) {
    this._centerX = value
    this.center()
  }

  get centerY(): number | undefined {
    return this._centerY
  }
  set centerY(value: number | undefined) {
    this._centerY = value
    this.center()
  }

  // --- children ---

  get parent(): Sprite | undefined {
    return this._parent
  }

  get numChildren(): number {
    return this._children.length
  }

  /** The children in child order. Not to be changed. */
  get children(): readonly Sprite[] {
    return this._children
  }

  /** The children in the order in which they are drawn: rising `zOrder`, equal ones in child order. */
  get drawOrder(): readonly Sprite[] {
    const sorted = this._sorted
    if (!sorted) return this._children
    if (!this._sortStale) return sorted
    this._sortStale = false
    const { _children: children } = this
    if (sorted.length !== children.length) sorted.length = children.length
    // The battle sorts in many frames, and the engine's own sorting makes a copy each time.
    for (let at = 0; at < children.length; at++) {
      const child = children[at]
      let place = at
      for (; place > 0 && sorted[place - 1]._zOrder > child._zOrder; place--)
        sorted[place] = sorted[place - 1]
      sorted[place] = child
    }
    return sorted
  }

  get zOrder(): number {
    return this._zOrder
  }
  set zOrder(value: number) {
    if (value === this._zOrder) return
    this._zOrder = value
    this._parent?.sortLater()
  }

  /** Puts a child on top. A child added again moves there. */
  addChild<T extends Sprite>(child: T): T {
    return this.addChildAt(child, -1)
  }

  /** Puts a child at an index, which is clamped; -1 means on top. */
  addChildAt<T extends Sprite>(child: T, index: number): T {
    if (this.node && !child.node && !child.destroyed)
      throw new Error('This sprite was made before the renderer was there, and would stay invisible')
    child.removeSelf()
    const count = this._children.length
    const at = index < 0 || index > count ? count : index
    this._children.splice(at, 0, child)
    child._parent = this
    if (this.node && child.node) {
      const from = this._graphics?.count ?? 0
      this.node.addChildAt(child.node, this._sorted ? this.node.children.length : from + at)
    }
    if (this._sorted || child._zOrder) this.sortLater()
    child.center()
    child.placed()
    if (awaited.size && this.displayed) tellDisplayed()
    return child
  }

  removeChild(child: Sprite): void {
    if (child._parent !== this) return
    this._children.splice(this._children.indexOf(child), 1)
    child._parent = undefined
    if (child.node) this.node?.removeChild(child.node)
    if (this._sorted) this.sortLater()
  }

  removeChildren(): void {
    for (const child of [...this._children]) this.removeChild(child)
  }

  removeSelf(): this {
    this._parent?.removeChild(this)
    return this
  }

  getChildAt(index: number): Sprite | undefined {
    return this._children[index]
  }

  getChildByName(name: string): Sprite | undefined {
    return this._children.find(child => child.name === name)
  }

  childIndex(child: Sprite): number {
    return this._children.indexOf(child)
  }

  swapChildren(one: Sprite, other: Sprite): void {
    const [at, otherAt] = [this.childIndex(one), this.childIndex(other)]
    if (at < 0 || otherAt < 0) return
    this._children[at] = other
    this._children[otherAt] = one
    this.sortLater()
  }

  /** Whether the sprite's parents lead up to the stage. */
  get displayed(): boolean {
    return this._parent?.displayed ?? false
  }

  /** Whether it is on the stage and nothing around it is hidden; it may be hidden itself. */
  get isInSight(): boolean {
    const { _parent: parent } = this
    return parent ? parent.visible && parent.isInSight : this.displayed
  }

  override on(type: string, caller: unknown, fn: Handler, args?: readonly unknown[]): this {
    if (type === FIRST_DISPLAYED && !this.displayed) awaited.add(this)
    return super.on(type, caller, fn, args)
  }

  override once(type: string, caller: unknown, fn: Handler, args?: readonly unknown[]): this {
    if (type === FIRST_DISPLAYED && !this.displayed) awaited.add(this)
    return super.once(type, caller, fn, args)
  }

  /**
   * For a sprite that will show soon: readies its pictures and texts meanwhile, a little in each frame, and says when they
   * are.
   */
  getReady(done?: Handler): void {
    if (this.node) drawing.renderer!.getReady(this.node, done)
    else done?.()
  }

  // --- places in other spaces ---

  /** Turns a point of this sprite's space into stage points, in place. */
  localToGlobal(point: Point): Point {
    for (let at: Sprite | undefined = this; at; at = at._parent) at.toParent(point)
    return point
  }

  /** Turns stage points into a point of this sprite's space, in place. */
  globalToLocal(point: Point): Point {
    this._parent?.globalToLocal(point)
    return this.fromParent(point)
  }

  // --- end ---

  get destroyed(): boolean {
    return this._destroyed
  }

  /** Takes the sprite off, frees its listeners and its drawing. A second call does nothing. */
  destroy(withChildren = true): void {
    if (this._destroyed) return
    this._destroyed = true
    this.removeSelf()
    this.offAll()
    for (const child of [...this._children]) {
      if (withChildren) child.destroy(true)
      else this.removeChild(child)
    }
    awaited.delete(this)
    this._graphics?.clear()
    this._graphics = undefined
    this.node?.destroy()
    // Code that comes late may still write to the sprite; there is nothing left to draw it.
    ;(this as { node: PlainNode | undefined }).node = undefined
  }

  // --- for subclasses ---

  /** Called when the sprite got a parent. */
  protected placed(): void {}

  protected override boxChanged(): void {
    super.boxChanged()
    this.center()
    for (const child of this._children) child.center()
  }

  /** Has `redraw` called once before the next drawing. */
  protected changed(): void {
    if (!this.node || this._stale) return
    this._stale = true
    drawing.redrawLater(this)
  }

  /** Brings to the renderer what has changed since the last drawing. */
  redraw(): void {
    this._stale = false
    if (this._sorted && !this._destroyed) this.node!.arrange(this._graphics?.count ?? 0, this.drawOrder)
  }

  private sortLater(): void {
    this._sorted ??= []
    this._sortStale = true
    this.changed()
  }

  private center(): void {
    const { _parent: parent, _centerX: centerX, _centerY: centerY } = this
    if (!parent) return
    if (centerX !== undefined)
      this.x = (parent.width - this.width * this.scaleX) / 2 + centerX + this.pivotX * this.scaleX
    if (centerY !== undefined)
      this.y = (parent.height - this.height * this.scaleY) / 2 + centerY + this.pivotY * this.scaleY
  }
}

/** Tells whoever waits for it that a sprite has reached the stage. */
function tellDisplayed(): void {
  for (const sprite of awaited) {
    if (!sprite.displayed) continue
    awaited.delete(sprite)
    sprite.event(FIRST_DISPLAYED)
    sprite.offAll(FIRST_DISPLAYED)
  }
}
