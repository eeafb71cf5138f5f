import type { Handler } from './Callback'
import type { PlainNode } from './canvas/PlainNode'
import { Dispatcher } from './Dispatcher'
import { type BlendMode, drawing } from './drawing'
import { Graphics } from './Graphics'
import type { HitShape } from './HitArea'
import type { Point } from './Point'

/** In the renderer's words; a normal sprite does as its parent does. */
const BLENDINGS = { normal: undefined, add: 'add', 'destination-out': 'erase' } as const
/** Event of a sprite that reaches the stage for the first time. */
export const FIRST_DISPLAYED = 'first displayed'
/** Sprites that somebody wants to see reach the stage. */
const awaited = new Set<Sprite>()

/**
 * Where a sprite stands. These numbers change in many frames. There are many kinds of sprites, and JavaScript keeps
 * fractions in fields of such objects as objects of their own, which it makes anew each time. In a small class of one kind
 * it doesn't.
 */
class Spot {
  x = 0
  y = 0
  scaleX = 1
  scaleY = 1
}

/**
 * A node of the display tree: place, look and children. It works the same whether or not something
 * draws it. `width` and `height` are its box for hits and centring; they scale nothing.
 */
export class Sprite extends Dispatcher {
  /** What the renderer draws for this sprite; absent when nothing draws. */
  readonly node: PlainNode | undefined = this.createNode()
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
  private _graphics: Graphics | undefined
  private readonly spot = new Spot()
  private _rotation = 0
  private _alpha = 1
  private _visible = true
  private _width = 0
  private _height = 0
  private _pivotX = 0
  private _pivotY = 0
  private _zOrder = 0
  private _centerX: number | undefined
  private _centerY: number | undefined
  private _grayed = false
  private _clip = false
  private _cacheMode: 'none' | 'bitmap' = 'none'
  private _blendMode: BlendMode = 'normal'
  private _destroyed = false

  // --- place and look ---

  get x(): number {
    return this.spot.x
  }
  set x(value: number) {
    this.spot.x = value
    if (this.node) this.node.x = value
  }

  get y(): number {
    return this.spot.y
  }
  set y(value: number) {
    this.spot.y = value
    if (this.node) this.node.y = value
  }

  pos(x: number, y: number): this {
    const { spot, node } = this
    spot.x = x
    spot.y = y
    node?.moveTo(x, y)
    return this
  }

  get scaleX(): number {
    return this.spot.scaleX
  }
  set scaleX(value: number) {
    this.spot.scaleX = value
    if (this.node) this.node.scaleX = value
  }

  get scaleY(): number {
    return this.spot.scaleY
  }
  set scaleY(value: number) {
    this.spot.scaleY = value
    if (this.node) this.node.scaleY = value
  }

  scale(x: number, y = x): this {
    const { spot, node } = this
    spot.scaleX = x
    spot.scaleY = y
    node?.scaleTo(x, y)
    return this
  }

  /** Degrees, clockwise. */
  get rotation(): number {
    return this._rotation
  }
  set rotation(value: number) {
    this._rotation = value
    this.node?.turn(value)
  }

  get alpha(): number {
    return this._alpha
  }
  set alpha(value: number) {
    this._alpha = value
    if (this.node) this.node.alpha = value
  }

  get visible(): boolean {
    return this._visible
  }
  set visible(value: boolean) {
    if (value === this._visible) return
    this._visible = value
    if (this.node) this.node.visible = value
  }

  /** Drawn without colour, with everything in it. */
  get grayed(): boolean {
    return this._grayed
  }
  set grayed(value: boolean) {
    if (value === this._grayed) return
    this._grayed = value
    this.dressNode()
  }

  /** On: what lies outside the box is neither drawn nor hit. */
  get clip(): boolean {
    return this._clip
  }
  set clip(value: boolean) {
    if (value === this._clip) return
    this._clip = value
    this.dressNode()
  }

  /** What the box cuts off fades out over so many points at its upper and its lower edge, or at the left and the right one. */
  fadeOut(near: number, far: number, sideways = false): void {
    this.node?.fadeOut(near, far, sideways)
  }

  /** "bitmap": all in it is drawn as one picture. */
  get cacheMode(): 'none' | 'bitmap' {
    return this._cacheMode
  }
  set cacheMode(value: 'none' | 'bitmap') {
    if (value === this._cacheMode) return
    this._cacheMode = value
    this.dressNode()
  }

  /** "destination-out" cuts holes, within the surrounding cached sprite only. */
  get blendMode(): BlendMode {
    return this._blendMode
  }
  set blendMode(value: BlendMode) {
    if (value === this._blendMode) return
    this._blendMode = value
    this.dressNode()
  }

  /** Shapes and pictures drawn below the children. */
  get graphics(): Graphics {
    this._graphics ??= new Graphics(this.node)
    return this._graphics
  }

  get pivotX(): number {
    return this._pivotX
  }

  get pivotY(): number {
    return this._pivotY
  }

  /** The point of the drawing, in its own points, that stands at `x y`; setting it moves the drawing. */
  pivot(x: number, y: number): this {
    this._pivotX = x
    this._pivotY = y
    this.node?.pivot(x, y)
    return this
  }

  get width(): number {
    return this._width
  }
  set width(value: number) {
    if (value === this._width) return
    this._width = value
    this.boxChanged()
  }

  get height(): number {
    return this._height
  }
  set height(value: number) {
    if (value === this._height) return
    this._height = value
    this.boxChanged()
  }

  size(width: number, height: number): this {
    if (width === this._width && height === this._height) return this
    this._width = width
    this._height = height
    this.boxChanged()
    return this
  }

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

  private sortLater(): void {
    this._sorted ??= []
    this._sortStale = true
    this.changed()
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
    return parent ? parent._visible && parent.isInSight : this.displayed
  }

  override on(type: string, caller: unknown, fn: Handler, args?: readonly unknown[]): this {
    if (type === FIRST_DISPLAYED && !this.displayed) awaited.add(this)
    return super.on(type, caller, fn, args)
  }

  override once(type: string, caller: unknown, fn: Handler, args?: readonly unknown[]): this {
    if (type === FIRST_DISPLAYED && !this.displayed) awaited.add(this)
    return super.once(type, caller, fn, args)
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

  toParent(point: Point): Point {
    const x = (point.x - this._pivotX) * this.spot.scaleX
    const y = (point.y - this._pivotY) * this.spot.scaleY
    if (!this._rotation) return point.set(x + this.spot.x, y + this.spot.y)
    const angle = (this._rotation * Math.PI) / 180
    const cos = Math.cos(angle)
    const sin = Math.sin(angle)
    return point.set(x * cos - y * sin + this.spot.x, x * sin + y * cos + this.spot.y)
  }

  fromParent(point: Point): Point {
    let x = point.x - this.spot.x
    let y = point.y - this.spot.y
    if (this._rotation) {
      const angle = (this._rotation * Math.PI) / 180
      const cos = Math.cos(angle)
      const sin = Math.sin(angle)
      ;[x, y] = [x * cos + y * sin, y * cos - x * sin]
    }
    return point.set(x / this.spot.scaleX + this._pivotX, y / this.spot.scaleY + this._pivotY)
  }

  /**
   * For a sprite that will show soon: readies its pictures and texts meanwhile, a little in each frame, and says when they
   * are.
   */
  getReady(done?: Handler): void {
    if (this.node) drawing.renderer!.getReady(this.node, done)
    else done?.()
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

  /** Makes what the renderer draws. Runs before the subclass's own fields exist. */
  protected createNode(): PlainNode | undefined {
    return drawing.renderer?.createNode()
  }

  /** Called when the sprite got a parent. */
  protected placed(): void {}

  /** Called when `width` or `height` changed. */
  protected boxChanged(): void {
    this.center()
    if (this._clip) this.dressNode()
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

  /** Tells the node the looks that seldom change. */
  private dressNode(): void {
    const { node, _width: width, _height: height } = this
    if (!node) return
    node.grayed = this._grayed
    node.clip = this._clip ? { width, height } : undefined
    node.apart = this._cacheMode === 'bitmap'
    node.blending = BLENDINGS[this._blendMode]
    node.changed()
  }

  private center(): void {
    if (!this._parent) return
    if (this._centerX !== undefined)
      this.x =
        (this._parent.width - this._width * this.spot.scaleX) / 2 +
        this._centerX +
        this._pivotX * this.spot.scaleX
    if (this._centerY !== undefined)
      this.y =
        (this._parent.height - this._height * this.spot.scaleY) / 2 +
        this._centerY +
        this._pivotY * this.spot.scaleY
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
