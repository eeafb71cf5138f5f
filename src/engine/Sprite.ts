import type { Container } from 'pixi.js'
import { Dispatcher } from './Dispatcher'
import { drawing } from './drawing'
import type { Point } from './Point'

const byZOrder = (a: Sprite, b: Sprite): number => a.zOrder - b.zOrder

/**
 * A node of the display tree: place, look and children. It works the same whether or not something
 * draws it. `width` and `height` are its box for hits and centring; they scale nothing.
 */
export class Sprite extends Dispatcher {
  /** What the renderer draws for this sprite; absent when nothing draws. */
  readonly node: Container | undefined = drawing.createNode?.()
  name = ''
  /** Free for the sprite's user. */
  data: unknown
  /** The UI object that shows itself through this sprite, if any. */
  owner: unknown
  /** Off: pointer events pass over this sprite and everything in it. */
  touchable = true
  /** On: its own empty box takes no hits, its children still do. */
  passThrough = false

  private _parent: Sprite | undefined
  private readonly _children: Sprite[] = []
  private _sorted: Sprite[] | undefined
  private _x = 0
  private _y = 0
  private _scaleX = 1
  private _scaleY = 1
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
  private _destroyed = false

  // --- place and look ---

  get x(): number {
    return this._x
  }
  set x(value: number) {
    this._x = value
    if (this.node) this.node.x = value
  }

  get y(): number {
    return this._y
  }
  set y(value: number) {
    this._y = value
    if (this.node) this.node.y = value
  }

  pos(x: number, y: number): this {
    this.x = x
    this.y = y
    return this
  }

  get scaleX(): number {
    return this._scaleX
  }
  set scaleX(value: number) {
    this._scaleX = value
    if (this.node) this.node.scale.x = value
  }

  get scaleY(): number {
    return this._scaleY
  }
  set scaleY(value: number) {
    this._scaleY = value
    if (this.node) this.node.scale.y = value
  }

  scale(x: number, y = x): this {
    this.scaleX = x
    this.scaleY = y
    return this
  }

  /** Degrees, clockwise. */
  get rotation(): number {
    return this._rotation
  }
  set rotation(value: number) {
    this._rotation = value
    if (this.node) this.node.angle = value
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
    this._visible = value
    if (this.node) this.node.visible = value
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
    this.node?.pivot.set(x, y)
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
    this.width = width
    this.height = height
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
    if (!this._sorted)
      this._sorted = this._children.some(child => child.zOrder)
        ? [...this._children].sort(byZOrder)
        : this._children
    return this._sorted
  }

  get zOrder(): number {
    return this._zOrder
  }
  set zOrder(value: number) {
    if (value === this._zOrder) return
    this._zOrder = value
    if (this.node) this.node.zIndex = value
    if (!this._parent) return
    this._parent._sorted = undefined
    if (this._parent.node) this._parent.node.sortableChildren = true
  }

  /** Puts a child on top. A child added again moves there. */
  addChild<T extends Sprite>(child: T): T {
    return this.addChildAt(child, -1)
  }

  /** Puts a child at an index, which is clamped; -1 means on top. */
  addChildAt<T extends Sprite>(child: T, index: number): T {
    child.removeSelf()
    const count = this._children.length
    const at = index < 0 || index > count ? count : index
    this._children.splice(at, 0, child)
    child._parent = this
    this._sorted = undefined
    if (this.node && child.node) {
      this.node.addChildAt(child.node, Math.min(at, this.node.children.length))
      if (child.zOrder) this.node.sortableChildren = true
    }
    child.center()
    child.placed()
    return child
  }

  removeChild(child: Sprite): void {
    if (child._parent !== this) return
    this._children.splice(this._children.indexOf(child), 1)
    this._sorted = undefined
    child._parent = undefined
    if (child.node) this.node?.removeChild(child.node)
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
    const [low, high] = [this.childIndex(one), this.childIndex(other)].sort((a, b) => a - b)
    if (low < 0 || low === high) return
    const [first, second] = [this._children[low], this._children[high]]
    this.addChildAt(second, low)
    this.addChildAt(first, high)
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
    const x = (point.x - this._pivotX) * this._scaleX
    const y = (point.y - this._pivotY) * this._scaleY
    if (!this._rotation) return point.set(x + this._x, y + this._y)
    const angle = (this._rotation * Math.PI) / 180
    const cos = Math.cos(angle)
    const sin = Math.sin(angle)
    return point.set(x * cos - y * sin + this._x, x * sin + y * cos + this._y)
  }

  fromParent(point: Point): Point {
    let x = point.x - this._x
    let y = point.y - this._y
    if (this._rotation) {
      const angle = (this._rotation * Math.PI) / 180
      const cos = Math.cos(angle)
      const sin = Math.sin(angle)
      ;[x, y] = [x * cos + y * sin, y * cos - x * sin]
    }
    return point.set(x / this._scaleX + this._pivotX, y / this._scaleY + this._pivotY)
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
    this.node?.destroy()
  }

  /** Called when the sprite got a parent. */
  protected placed(): void {}

  /** Called when `width` or `height` changed. */
  protected boxChanged(): void {
    this.center()
    for (const child of this._children) child.center()
  }

  private center(): void {
    if (!this._parent) return
    if (this._centerX !== undefined)
      this.x =
        (this._parent.width - this._width * this._scaleX) / 2 + this._centerX + this._pivotX * this._scaleX
    if (this._centerY !== undefined)
      this.y =
        (this._parent.height - this._height * this._scaleY) / 2 + this._centerY + this._pivotY * this._scaleY
  }
}
