import type { Handler } from '@/engine/Callback'
import { Sprite } from '@/engine/Sprite'
import type { Component } from './Component'
import { dragDrop } from './dragDrop'
import type { ChildBase } from './format'
import { GObjectBase } from './GObjectBase'
import type { Group } from './Group'
import type { PageLooks } from './PageLooks'
import { till } from './till'

const CLICK = 'click'

/** What one object's place or size can hang on another's; see `relate`. */
export const Relation = {
  /** As large as the target. */
  size: 1,
  /** The vertical middle keeps its distance from the target's vertical middle. */
  middle: 10,
} as const
export type RelationKind = (typeof Relation)[keyof typeof Relation]

interface Follower {
  object: UIObject
  kind: RelationKind
}

/**
 * The base of all that views are made of. It shows itself through `displayObject`, which may be added to a
 * plain sprite by hand. `x y` is the top left corner; `pivot`, in fractions of the size, is only the centre of
 * scale and rotation.
 */
export class UIObject extends GObjectBase {
  readonly displayObject: Sprite
  /** Free for the user; starts with the text that the view gave this child. */
  data: any
  tooltips: string | undefined
  parent: Component | undefined
  /** How often it was put into a component. A panel is, at each opening. */
  timesAdded = 0
  /** How the view declares this child; none when code made it. */
  entry: ChildBase | undefined
  designWidth = 0
  designHeight = 0
  /** The group that shows, hides and moves this object together with others. */
  group: Group | undefined
  /** What the pages of controllers say about this object's look, if they say anything. */
  looks: PageLooks | undefined

  private _x = 0
  private _y = 0
  private _width = 0
  private _height = 0
  private _pivotX = 0
  private _pivotY = 0
  private _alpha = 1
  private _visible = true
  private _grayed = false
  private _shownByPages = true
  private _shiftX = 0
  private _shiftY = 0
  private _shakeX = 0
  private _shakeY = 0
  private _draggable = false
  private followers: Follower[] | undefined

  constructor() {
    super()
    this.displayObject = this.createDisplay()
    this.displayObject.owner = this
  }

  /** Makes the sprite through which the object shows itself. Runs before the subclass's fields exist. */
  protected createDisplay(): Sprite {
    return new Sprite()
  }

  // --- place ---

  get name(): string {
    return this.displayObject.name
  }
  set name(value: string) {
    this.displayObject.name = value
  }

  get x(): number {
    return this._x
  }
  set x(value: number) {
    if (value === this._x) return
    this._x = value
    this.place()
  }

  get y(): number {
    return this._y
  }
  set y(value: number) {
    if (value === this._y) return
    this._y = value
    this.place()
  }

  setXY(x: number, y: number): this {
    this._x = x
    this._y = y
    this.place()
    return this
  }

  get width(): number {
    return this._width
  }
  set width(value: number) {
    this.setSize(value, this._height)
  }

  get height(): number {
    return this._height
  }
  set height(value: number) {
    this.setSize(this._width, value)
  }

  setSize(width: number, height: number): this {
    const oldWidth = this._width
    const oldHeight = this._height
    if (width === oldWidth && height === oldHeight) return this
    this._width = width
    this._height = height
    this.displayObject.size(width, height)
    if (this._pivotX || this._pivotY) this.place()
    this.sizeChanged(width - oldWidth, height - oldHeight)
    if (this.followers) for (const one of this.followers) this.lead(one, height - oldHeight)
    this.parent?.childResized(this)
    return this
  }

  get pivotX(): number {
    return this._pivotX
  }
  get pivotY(): number {
    return this._pivotY
  }

  /** The centre of scale and rotation, in fractions of the size. The object stays where it is. */
  pivot(x: number, y = x): this {
    this._pivotX = x
    this._pivotY = y
    this.place()
    return this
  }

  get scaleX(): number {
    return this.displayObject.scaleX
  }
  set scaleX(value: number) {
    this.displayObject.scaleX = value
  }

  get scaleY(): number {
    return this.displayObject.scaleY
  }
  set scaleY(value: number) {
    this.displayObject.scaleY = value
  }

  scale(x: number, y = x): this {
    this.scaleX = x
    this.scaleY = y
    return this
  }

  /** Both scales at once. */
  get uniformScale(): number {
    return this.scaleX
  }
  set uniformScale(value: number) {
    this.scale(value)
  }

  get rotation(): number {
    return this.displayObject.rotation
  }
  set rotation(value: number) {
    this.displayObject.rotation = value
  }

  /** Moves only what is seen: `x y` stay. Transitions use it, so that a movement never loses the place. */
  shift(x: number, y: number): void {
    this._shiftX = x
    this._shiftY = y
    this.place()
  }
  get shiftX(): number {
    return this._shiftX
  }
  get shiftY(): number {
    return this._shiftY
  }

  /** A second displacement beside `shift`, for what trembles while it moves. */
  shake(x: number, y: number): void {
    this._shakeX = x
    this._shakeY = y
    this.place()
  }

  // --- look ---

  get alpha(): number {
    return this._alpha
  }
  set alpha(value: number) {
    this._alpha = value
    this.lookChanged()
  }

  get visible(): boolean {
    return this._visible
  }
  set visible(value: boolean) {
    this._visible = !!value
    this.lookChanged()
  }

  /** Whether the pages of the surrounding component's controllers show this object. */
  get shownByPages(): boolean {
    return this._shownByPages
  }
  set shownByPages(value: boolean) {
    if (value === this._shownByPages) return
    this._shownByPages = value
    this.lookChanged()
  }

  /** Whether the object itself, its group, the controllers' pages and, if it is for money, the till let it be seen. */
  get shown(): boolean {
    const isOffered = !this.entry?.forMoney || till.isOpen()
    return isOffered && this._visible && this._shownByPages && (this.group?.shown ?? true)
  }

  /** Drawn without colour; taps still count. */
  get grayed(): boolean {
    return this._grayed
  }
  set grayed(value: boolean) {
    this._grayed = !!value
    this.lookChanged()
  }

  get touchable(): boolean {
    return this.displayObject.touchable
  }
  set touchable(value: boolean) {
    this.displayObject.touchable = !!value
  }

  /** Off: greyed, and taps pass over it. */
  get enabled(): boolean {
    return !this._grayed && this.touchable
  }
  set enabled(value: boolean) {
    this.grayed = !value
    this.touchable = value
  }

  /** Drawn above all siblings with a lower one, whatever the child order. */
  get sortingOrder(): number {
    return this.displayObject.zOrder
  }
  set sortingOrder(value: number) {
    this.displayObject.zOrder = value
  }

  // --- relations ---

  /** Ties this object's size or place to another's from now on. The same relation again does nothing. */
  relate(target: UIObject | undefined | null, kind: RelationKind): void {
    if (!target) return
    target.followers ??= []
    if (target.followers.some(one => one.object === this && one.kind === kind)) return
    const follower = { object: this, kind }
    target.followers.push(follower)
    if (kind === Relation.size) target.lead(follower, 0)
  }

  private lead({ object, kind }: Follower, grownBy: number): void {
    if (kind === Relation.size) object.setSize(this._width, this._height)
    else object.y += grownBy / 2
  }

  // --- events: those of the display object ---

  on(type: string, caller: unknown, fn: Handler, args?: readonly unknown[]): this {
    this.displayObject.on(type, caller, fn, args)
    return this
  }

  once(type: string, caller: unknown, fn: Handler, args?: readonly unknown[]): this {
    this.displayObject.once(type, caller, fn, args)
    return this
  }

  off(type: string, caller: unknown, fn: Handler): this {
    this.displayObject.off(type, caller, fn)
    return this
  }

  offAll(type?: string): this {
    this.displayObject.offAll(type)
    return this
  }

  event(type: string, ...values: unknown[]): boolean {
    return this.displayObject.event(type, ...values)
  }

  onClick(caller: unknown, fn: Handler, args?: readonly unknown[]): this {
    return this.on(CLICK, caller, fn, args)
  }

  offClick(caller: unknown, fn: Handler): this {
    return this.off(CLICK, caller, fn)
  }

  /** Binds the only click handler; rows that are used again take this one. */
  setClick(caller: unknown, fn: Handler, args?: readonly unknown[]): this {
    return this.offAll(CLICK).on(CLICK, caller, fn, args)
  }

  // --- dragging ---

  get draggable(): boolean {
    return this._draggable
  }
  set draggable(value: boolean) {
    if (value === this._draggable) return
    this._draggable = value
    dragDrop.setDraggable(this, value)
  }

  /** Follows the finger that is down: there is only one. */
  startDrag(_touchId = -1): void {
    dragDrop.start(this)
  }

  stopDrag(): void {
    dragDrop.stop(this)
  }

  // --- life ---

  /** Takes the keyboard, where the object has use for it. */
  focus(): void {}

  removeFromParent(): void {
    if (this.parent) this.parent.removeChild(this)
    else this.displayObject.removeSelf()
  }

  /** Frees the object for good. Never for pooled ones. */
  dispose(): void {
    this.removeFromParent()
    this.displayObject.destroy(true)
  }

  /** Runs once, when the object has been set up inside the view that declares it. */
  setup_afterAdd(): void {}

  /** Takes over what the view says about this child. */
  setup(entry: ChildBase): void {
    const [x, y, width, height] = entry.place
    this.entry = entry
    this.setXY(x, y)
    this.setSize(width, height)
    if (entry.name) this.name = entry.name
    if (entry.data !== undefined) this.data = entry.data
    if (entry.scale !== undefined || entry.rotation) {
      this.pivot(0.5)
      this.scale(entry.scale ?? 1)
      this.rotation = entry.rotation ?? 0
    }
    if (entry.alpha !== undefined) this.alpha = entry.alpha
    if (entry.visible === false) this.visible = false
    if (entry.touchable === false) this.touchable = false
    if (entry.grayed) this.grayed = true
    if (entry.forMoney) this.lookChanged()
  }

  /** The page of the surrounding component that this object is tied to was opened or left. */
  tabChanged(_open: boolean): void {}

  /** The surrounding component grew by so much: place and size follow as the view says. */
  followParent(width: number, height: number): void {
    const follow = this.entry?.follow
    if (!follow) return
    this.setXY(this._x + follow[0] * width, this._y + follow[1] * height)
    if (follow[2] || follow[3])
      this.setSize(this._width + follow[2] * width, this._height + follow[3] * height)
  }

  /** Called when the size changed, with the differences. */
  protected sizeChanged(_width: number, _height: number): void {}

  /** Brings visibility, opacity and greying to the display object. */
  lookChanged(): void {
    const { displayObject, group } = this
    const { shown } = this
    displayObject.alpha = this._alpha * (group?.alpha ?? 1)
    displayObject.grayed = this._grayed || (group?.grayed ?? false)
    if (displayObject.visible === shown) return
    displayObject.visible = shown
    this.parent?.childResized(this)
  }

  /** Brings the place to the display object. */
  place(): void {
    const pivotX = this._pivotX * this._width
    const pivotY = this._pivotY * this._height
    const { displayObject, group } = this
    if (pivotX !== displayObject.pivotX || pivotY !== displayObject.pivotY)
      displayObject.pivot(pivotX, pivotY)
    displayObject.pos(
      this._x + pivotX + this._shiftX + this._shakeX + (group?.shiftX ?? 0),
      this._y + pivotY + this._shiftY + this._shakeY + (group?.shiftY ?? 0),
    )
  }
}
