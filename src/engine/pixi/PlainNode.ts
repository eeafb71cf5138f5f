import { Color } from 'pixi.js'
import { drawing } from '../drawing'
import type { Painter } from './Painter'

/** How a node's pixels join those below them; none: like its parent's. */
export type Blending = 'normal' | 'add' | 'erase' | undefined

const WHITE = 0xffffff

/** What the painter draws for a sprite: its place, its look, and the nodes of its children. */
export class PlainNode {
  parent: PlainNode | undefined
  /** In the order in which they are drawn. */
  readonly children: PlainNode[] = []
  pivotX = 0
  pivotY = 0
  /** Of the angle. */
  cos = 1
  sin = 0
  /** Colours the node and all in it: blue, green, red. */
  tint = WHITE
  blending: Blending
  /** Cuts off what lies outside this box, which begins at the node's origin. */
  clip: { width: number; height: number } | undefined
  grayed = false
  /** On: all in it is drawn as one picture. */
  apart = false
  /** On: the screen shows it. */
  isRoot = false

  private _x = 0
  private _y = 0
  private _scaleX = 1
  private _scaleY = 1
  private _alpha = 1
  private _visible = true
  private angle = 0
  private color = ''

  get x(): number {
    return this._x
  }
  set x(value: number) {
    if (value === this._x) return
    this._x = value
    this.changed()
  }

  get y(): number {
    return this._y
  }
  set y(value: number) {
    if (value === this._y) return
    this._y = value
    this.changed()
  }

  get scaleX(): number {
    return this._scaleX
  }
  set scaleX(value: number) {
    if (value === this._scaleX) return
    this._scaleX = value
    this.changed()
  }

  get scaleY(): number {
    return this._scaleY
  }
  set scaleY(value: number) {
    if (value === this._scaleY) return
    this._scaleY = value
    this.changed()
  }

  get alpha(): number {
    return this._alpha
  }
  set alpha(value: number) {
    if (value === this._alpha) return
    this._alpha = value
    this.changed()
  }

  get visible(): boolean {
    return this._visible
  }
  set visible(value: boolean) {
    if (value === this._visible) return
    // Told while it can be seen: before it hides, or after it has come back.
    if (!value) this.changed()
    this._visible = value
    if (value) this.changed()
  }

  /** Degrees, clockwise. */
  turn(angle: number): void {
    if (angle === this.angle) return
    this.angle = angle
    const radians = (angle * Math.PI) / 180
    this.cos = Math.cos(radians)
    this.sin = Math.sin(radians)
    this.changed()
  }

  /** Has this point of its own stand at its place. */
  pivot(x: number, y: number): void {
    if (x === this.pivotX && y === this.pivotY) return
    this.pivotX = x
    this.pivotY = y
    this.changed()
  }

  /** Colours all in it; a colour of the page's style sheets. */
  dye(color: string): void {
    if (color === this.color) return
    this.color = color
    this.tint = Color.shared.setValue(color).toBgrNumber()
    this.changed()
  }

  addChildAt(child: PlainNode, index: number): void {
    child.parent?.removeChild(child)
    this.children.splice(index, 0, child)
    child.parent = this
    child.changed()
  }

  removeChild(child: PlainNode): void {
    const place = this.children.indexOf(child)
    if (place < 0) return
    child.changed()
    this.children.splice(place, 1)
    child.parent = undefined
  }

  /** Puts its children, from an index on, into the given order. */
  arrange(from: number, ordered: readonly { node: PlainNode | undefined }[]): void {
    const { children } = this
    let moved = false
    for (let at = 0; at < ordered.length; at++) {
      const child = ordered[at].node!
      if (children[from + at] === child) continue
      children[from + at] = child
      moved = true
    }
    if (moved) this.changed()
  }

  /** It looks different now. Asks for a new drawing, unless it can't be seen. */
  changed(): void {
    if (drawing.changed) return
    let at: PlainNode | undefined = this
    while (at?._visible && !at.isRoot) at = at.parent
    if (at?.isRoot) drawing.changed = true
  }

  /** Draws what it shows itself, below its children. */
  paint(_painter: Painter): void {}

  destroy(): void {
    this.parent?.removeChild(this)
    for (const child of this.children) child.parent = undefined
    this.children.length = 0
    this._visible = false
  }
}
