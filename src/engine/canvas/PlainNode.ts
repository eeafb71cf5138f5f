import { drawing } from '../drawing'
import { colorOf, WHITE } from './colors'
import type { Painter } from './Painter'
import type { EdgeFading, Units } from './Quads'

/** How a node's pixels join those below them; none: like its parent's. */
export type Blending = 'normal' | 'add' | 'erase' | undefined

const NO_UNITS: Units = []

// A node's numbers: first the six of the matrix that sets it into its parent, then how opaque it is.
export const ALPHA = 6
// Then those of which the matrix is made.
const X = 7
const Y = 8
const SCALE_X = 9
const SCALE_Y = 10
const COS = 11
const SIN = 12
const PIVOT_X = 13
const PIVOT_Y = 14
/** How many quads after its parent's first one its own begin, in the last drawing. */
export const OFFSET = 15
const NUMBERS = 16

/**
 * The numbers of nodes lie side by side on shelves. As fields, fractions would be objects scattered over the memory, and
 * a drawing would spend most of its time fetching them.
 */
const SHELF = 32 * NUMBERS
let shelf = new Float64Array(SHELF)
let taken = 0

function takeFromShelf(): number {
  if (taken === SHELF) {
    shelf = new Float64Array(SHELF)
    taken = 0
  }
  const from = taken
  taken += NUMBERS
  shelf[from + ALPHA] = shelf[from + SCALE_X] = shelf[from + SCALE_Y] = shelf[from + COS] = 1
  return from
}

// What has changed of a node since the last drawing, to be added up.
/** Something in it. */
export const NEWS_WITHIN = 1
/** Where it stands, and nothing else of its own. */
export const MOVED = 2
/** It must be painted anew with all in it. */
export const ALL_NEW = 4

/** What the painter draws for a sprite: its place, its look, and the nodes of its children. */
export class PlainNode {
  parent: PlainNode | undefined
  /** In the order in which they are drawn. */
  readonly children: PlainNode[] = []
  /** Where its numbers begin on their shelf. */
  readonly from = takeFromShelf()
  readonly numbers = shelf
  /** Colours the node and all in it: blue, green, red. */
  tint = WHITE
  blending: Blending
  /** Cuts off what lies outside this box, which begins at the node's origin. */
  clip: { width: number; height: number } | undefined
  private fadesNear = 0
  private fadesFar = 0
  fadesSideways = false
  grayed = false
  /** On: all in it is drawn as one picture. */
  apart = false
  /** On: the screen shows it. */
  isRoot = false
  /** Neither hidden nor fully transparent. */
  isShown = true

  // What the painter remembers of the last drawing.
  news = ALL_NEW
  /** How many it and all in it have; none: they can't be taken over as a whole. */
  quads: number | undefined
  /** Where their pictures are. */
  units = NO_UNITS

  private _visible = true
  private angle = 0
  private color = ''

  get x(): number {
    return this.numbers[this.from + X]
  }
  set x(value: number) {
    this.set(X, value, MOVED)
  }

  get y(): number {
    return this.numbers[this.from + Y]
  }
  set y(value: number) {
    this.set(Y, value, MOVED)
  }

  moveTo(x: number, y: number): void {
    this.set(X, x, MOVED)
    this.set(Y, y, MOVED)
  }

  get scaleX(): number {
    return this.numbers[this.from + SCALE_X]
  }
  set scaleX(value: number) {
    this.set(SCALE_X, value)
  }

  get scaleY(): number {
    return this.numbers[this.from + SCALE_Y]
  }
  set scaleY(value: number) {
    this.set(SCALE_Y, value)
  }

  scaleTo(x: number, y: number): void {
    this.set(SCALE_X, x)
    this.set(SCALE_Y, y)
  }

  get alpha(): number {
    return this.numbers[this.from + ALPHA]
  }
  set alpha(value: number) {
    this.set(ALPHA, value)
    this.showOrHide()
  }

  get visible(): boolean {
    return this._visible
  }
  set visible(value: boolean) {
    this._visible = value
    this.showOrHide()
  }

  private set(which: number, value: number, news = ALL_NEW): void {
    const { numbers, from } = this
    if (value === numbers[from + which]) return
    numbers[from + which] = value
    // What was told since the last drawing isn't told again.
    if (!(this.news & news)) this.changed(news)
  }

  private showOrHide(): void {
    const isShown = this._visible && this.alpha > 0
    if (isShown === this.isShown) return
    this.isShown = isShown
    if (isShown) this.changed()
    else this.parent?.changedWithin()
  }

  /** Degrees, clockwise. */
  turn(angle: number): void {
    if (angle === this.angle) return
    this.angle = angle
    const radians = (angle * Math.PI) / 180
    this.numbers[this.from + COS] = Math.cos(radians)
    this.numbers[this.from + SIN] = Math.sin(radians)
    if (!(this.news & ALL_NEW)) this.changed()
  }

  /** Has this point of its own stand at its place. */
  pivot(x: number, y: number): void {
    this.set(PIVOT_X, x)
    this.set(PIVOT_Y, y)
  }

  makeMatrix(): void {
    const { numbers, from } = this
    const cos = numbers[from + COS]
    const sin = numbers[from + SIN]
    const scaleX = numbers[from + SCALE_X]
    const scaleY = numbers[from + SCALE_Y]
    const pivotX = numbers[from + PIVOT_X]
    const pivotY = numbers[from + PIVOT_Y]
    const a = cos * scaleX
    const b = sin * scaleX
    const c = -sin * scaleY
    const d = cos * scaleY
    numbers[from] = a
    numbers[from + 1] = b
    numbers[from + 2] = c
    numbers[from + 3] = d
    numbers[from + 4] = numbers[from + X] - pivotX * a - pivotY * c
    numbers[from + 5] = numbers[from + Y] - pivotX * b - pivotY * d
  }

  /** Colours all in it; "#rrggbb". */
  dye(color: string): void {
    if (color === this.color) return
    this.color = color
    this.tint = colorOf(color)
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
    this.children.splice(place, 1)
    child.parent = undefined
    if (child.isShown) this.changedWithin()
  }

  /** As `Sprite.fadeOut`. */
  fadeOut(near: number, far: number, sideways: boolean): void {
    if (near === this.fadesNear && far === this.fadesFar) return
    this.fadesNear = near
    this.fadesFar = far
    this.fadesSideways = sideways
    this.changed(NEWS_WITHIN)
  }

  /** The same between two rows or columns of the screen's pixels; none if nothing fades. `scale`: pixels for each point. */
  fadingBetween(first: number, last: number, scale: number): EdgeFading | undefined {
    const near = this.fadesNear * scale
    const far = this.fadesFar * scale
    if (!near && !far) return undefined
    const [atFirst, further] = near ? [-first / near, 1 / near] : [1, 0]
    return far ? [atFirst, further, last / far, -1 / far] : [atFirst, further, 1, 0]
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
    if (moved) this.changedWithin()
  }

  /** It looks different now. Asks for a new drawing, unless it can't be seen. */
  changed(news = ALL_NEW): void {
    // A hidden node tells its news when it is shown again.
    if (!this.isShown) return
    this.news |= news
    if (this.isRoot) drawing.changed = true
    this.parent?.changedWithin()
  }

  /** Tells all around it, up to one that knows of news already or hides them. */
  private changedWithin(): void {
    let at: PlainNode | undefined = this
    while (at?.isShown) {
      const { news } = at
      // Also noted where there was news before, since that may only have been a move. Those around such a node have been
      // told already.
      at.news |= NEWS_WITHIN
      if (news) return
      if (at.isRoot) drawing.changed = true
      at = at.parent
    }
  }

  /** Draws what it shows itself, below its children. */
  paint(_painter: Painter): void {}

  destroy(): void {
    this.parent?.removeChild(this)
    for (const child of this.children) child.parent = undefined
    this.children.length = 0
    this._visible = this.isShown = false
  }
}
