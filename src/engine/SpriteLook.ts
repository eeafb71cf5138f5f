import type { PlainNode } from './canvas/PlainNode'
import { Dispatcher } from './Dispatcher'
import { type BlendMode, drawing } from './drawing'
import { Graphics } from './Graphics'
import type { Point } from './Point'

/** In the renderer's words; a normal sprite does as its parent does. */
const BLENDINGS = { normal: undefined, add: 'add', 'destination-out': 'erase' } as const

/**
 * A sprite's numbers, which change in many frames. There are many kinds of sprites, and JavaScript keeps fractions in fields
 * of such objects as objects of their own, which it makes anew each time. In a small class of one kind it doesn't.
 */
class Spot {
  x = 0
  y = 0
  scaleX = 1
  scaleY = 1
  rotation = 0
  alpha = 1
  width = 0
  height = 0
  pivotX = 0
  pivotY = 0
}

/**
 * A sprite's place, box and look, of which it tells its node. `width` and `height` are its box for hits and centring; they
 * scale nothing.
 */
export abstract class SpriteLook extends Dispatcher {
  /** What the renderer draws for this sprite; absent when nothing draws. */
  readonly node: PlainNode | undefined = this.createNode()

  private readonly spot = new Spot()
  protected _graphics: Graphics | undefined
  private _visible = true
  private _grayed = false
  private _clip = false
  private _cacheMode: 'none' | 'bitmap' = 'none'
  private _blendMode: BlendMode = 'normal'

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
    return this.spot.rotation
  }
  set rotation(value: number) {
    this.spot.rotation = value
    this.node?.turn(value)
  }

  get alpha(): number {
    return this.spot.alpha
  }
  set alpha(value: number) {
    this.spot.alpha = value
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
    return this.spot.pivotX
  }

  get pivotY(): number {
    return this.spot.pivotY
  }

  /** The point of the drawing, in its own points, that stands at `x y`; setting it moves the drawing. */
  pivot(x: number, y: number): this {
    const { spot, node } = this
    spot.pivotX = x
    spot.pivotY = y
    node?.pivot(x, y)
    return this
  }

  get width(): number {
    return this.spot.width
  }
  set width(value: number) {
    if (value === this.spot.width) return
    this.spot.width = value
    this.boxChanged()
  }

  get height(): number {
    return this.spot.height
  }
  set height(value: number) {
    if (value === this.spot.height) return
    this.spot.height = value
    this.boxChanged()
  }

  size(width: number, height: number): this {
    const { spot } = this
    if (width === spot.width && height === spot.height) return this
    spot.width = width
    spot.height = height
    this.boxChanged()
    return this
  }

  /** Turns a point of the sprite's space into one of its parent's, in place. */
  toParent(point: Point): Point {
    const { spot } = this
    const x = (point.x - spot.pivotX) * spot.scaleX
    const y = (point.y - spot.pivotY) * spot.scaleY
    if (!spot.rotation) return point.set(x + spot.x, y + spot.y)
    const angle = (spot.rotation * Math.PI) / 180
    const cos = Math.cos(angle)
    const sin = Math.sin(angle)
    return point.set(x * cos - y * sin + spot.x, x * sin + y * cos + spot.y)
  }

  /** The way back. */
  fromParent(point: Point): Point {
    const { spot } = this
    let x = point.x - spot.x
    let y = point.y - spot.y
    if (spot.rotation) {
      const angle = (spot.rotation * Math.PI) / 180
      const cos = Math.cos(angle)
      const sin = Math.sin(angle)
      ;[x, y] = [x * cos + y * sin, y * cos - x * sin]
    }
    return point.set(x / spot.scaleX + spot.pivotX, y / spot.scaleY + spot.pivotY)
  }

  /** Makes what the renderer draws. Runs before the subclass's own fields exist. */
  protected createNode(): PlainNode | undefined {
    return drawing.renderer?.createNode()
  }

  /** Called when `width` or `height` changed. */
  protected boxChanged(): void {
    if (this._clip) this.dressNode()
  }

  /** Tells the node the looks that seldom change. */
  private dressNode(): void {
    const { node } = this
    const { width, height } = this.spot
    if (!node) return
    node.grayed = this._grayed
    node.clip = this._clip ? { width, height } : undefined
    node.apart = this._cacheMode === 'bitmap'
    node.blending = BLENDINGS[this._blendMode]
    node.changed()
  }
}
