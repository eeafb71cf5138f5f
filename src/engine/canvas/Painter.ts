import { drawing } from '../drawing'
import { frameLoop } from '../FrameLoop'
import { ChipTexture } from './ChipTexture'
import { multiply, WHITE } from './colors'
import { Drawable, packPlace } from './Drawable'
import { ALL_NEW, ALPHA, MOVED, NEWS_WITHIN, OFFSET, type PlainNode } from './PlainNode'
import { type Batch, type Box, joinFading, QUAD, Quads, VERTEX } from './Quads'
import { LONG_UNSEEN } from './Sheet'
import { LOOK_GRAYED, LOOK_SHARP, markUnit } from './shader'
import type { Triangles } from './triangles'

// Of each node that is being painted, with those around it: where it stands on the page, as the six numbers of its matrix
// (its world transform), and how opaque it is, as nodes have them; then its colour and its looks.
const TINT = 7
const LOOKS = 8
/** Where its quads begin, in the former drawing and in this one. */
const FORMER = 9
const FIRST = 10
/** How far it has moved on the page in between. */
const MOVE_X = 11
const MOVE_Y = 12
const LEVEL = 13

const WHOLE = new Float64Array([0, 0, 1, 0, 1, 1, 0, 1])
const ANY = new Float64Array(8)
const BOX = new Float64Array(4)

/** The edges of an upright box: left, top, right and bottom. */
type Edges = Float64Array

/** It is always the same array, good until the next call: a new one for each picture would be much to clear away. */
export function boxAt(left: number, top: number, right: number, bottom: number): Edges {
  BOX[0] = left
  BOX[1] = top
  BOX[2] = right
  BOX[3] = bottom
  return BOX
}

/** Shapes have no picture, and are white. */
const PLAIN = new Drawable(new ChipTexture(1, 1))

/**
 * After so long all is painted anew, even if nothing has changed. Each picture in sight is then noted as used, and doesn't
 * lose its memory; and one that lay alone may move to a sheet with others.
 */
const LONGEST_KEPT = LONG_UNSEEN / 2
/** The same where the pictures in sight need several batches. Some may have gone since, and fewer batches are enough. */
const CROWDED_KEPT = 250
/**
 * So many batches more than when all was last painted anew: a picture has come that shares none with those around it, such as
 * the ice on each monster of a crowd. Once all is painted anew, it does.
 */
const SCATTERED = 8

/** What is painted on. */
export interface Canvas {
  /** In points of the page. */
  readonly screen: { readonly width: number; readonly height: number }
  /** Pixels for each point. */
  readonly resolution: number
  /** How many pictures a batch can have. */
  readonly mostPictures: number
}

/** Something that is drawn as one picture, as large as the screen. */
export interface Layer {
  readonly drawable: Drawable
  readonly batches: readonly Batch[]
}

/**
 * Turns a tree of nodes into quads, and those into batches: what the graphics chip draws at one call. Where nothing has
 * changed it takes the quads of the former drawing, and doesn't look at the nodes: on a phone, fetching them from the memory
 * takes most of the time. Others call a node's `news` its dirty flags.
 */
export class Painter {
  readonly quads: Quads
  /** In the order in which they are to be drawn, before all else. */
  readonly layers: Layer[] = []
  private layerCount = 0

  /** What is known of the nodes around the present one, one for each depth of the tree. */
  private levels = new Float64Array(32 * LEVEL)
  /** Where that of the present one begins. */
  private level = 0
  /** Handed on in an array, since fractions are made anew where they are given to a function. */
  private readonly move = new Float64Array(2)
  private scale = 0
  private allPaintedAt = 0
  /** How many batches that took. */
  private batchesAnew = 0

  constructor(private readonly canvas: Canvas) {
    this.quads = new Quads(canvas.mostPictures)
  }

  /** `scale`: page points for each point of the tree. */
  paint(root: PlainNode, scale: number): void {
    const { quads } = this
    const longest = quads.areCrowded ? CROWDED_KEPT : LONGEST_KEPT
    const isOld = frameLoop.now - this.allPaintedAt > longest
    this.paintTree(root, scale, drawing.isStale || scale !== this.scale || isOld)
    const isScattered = quads.areCrowded && quads.batches.length > this.batchesAnew + SCATTERED
    if (isScattered) this.paintTree(root, scale, true)
    while (this.layers.length > this.layerCount) this.layers.pop()!.drawable.texture.free()
  }

  private paintTree(root: PlainNode, scale: number, anew: boolean): void {
    const { quads } = this
    quads.begin(anew)
    this.scale = scale
    this.layerCount = 0
    drawing.isWhole = anew
    drawing.isStale = false
    this.standOnPage(0, scale)
    this.visit(root, 0, false)
    quads.closeBatch()
    if (!anew) return
    this.allPaintedAt = frameLoop.now
    this.batchesAnew = quads.batches.length
  }

  // --- the tree ---

  private visit(node: PlainNode, outer: number, isOuterNew: boolean): void {
    if (!node.isShown) return
    const { quads, levels, move } = this
    const { numbers, from, news } = node
    const first = quads.count
    const former = levels[outer + FORMER] + numbers[from + OFFSET]
    numbers[from + OFFSET] = first - levels[outer + FIRST]
    node.news = 0
    let moveX = levels[outer + MOVE_X]
    let moveY = levels[outer + MOVE_Y]
    if (news >= MOVED) {
      const x = numbers[from + 4]
      const y = numbers[from + 5]
      node.makeMatrix()
      moveX += levels[outer] * (numbers[from + 4] - x) + levels[outer + 2] * (numbers[from + 5] - y)
      moveY += levels[outer + 1] * (numbers[from + 4] - x) + levels[outer + 3] * (numbers[from + 5] - y)
    }
    const isNew = isOuterNew || quads.areAllNew || news >= ALL_NEW
    if (!isNew && !(news & NEWS_WITHIN) && node.quads !== undefined) {
      move[0] = moveX
      move[1] = moveY
      quads.repeat(former, node.quads, node.units, move)
      return
    }
    const level = outer + LEVEL
    this.put(node, outer, level)
    this.levels[level + FORMER] = former
    this.levels[level + FIRST] = first
    this.levels[level + MOVE_X] = moveX
    this.levels[level + MOVE_Y] = moveY
    const { blending, clip } = quads
    if (node.blending) quads.blending = node.blending
    if (node.clip) quads.clip = this.boxOf(node, node.clip, level)
    if (node.apart) this.visitApart(node, level, isNew)
    else this.visitAll(node, level, isNew)
    quads.blending = blending
    quads.clip = clip
    node.quads = quads.countFrom(first)
    node.units = quads.units
  }

  /** The node itself, then those in it. */
  private visitAll(node: PlainNode, level: number, isNew: boolean): void {
    this.level = level
    node.paint(this)
    const { children } = node
    for (let at = 0; at < children.length; at++) this.visit(children[at], level, isNew)
  }

  /** Paints a node and all in it onto a layer, whole and uncoloured, and the layer as a picture. */
  private visitApart(node: PlainNode, level: number, isNew: boolean): void {
    const { quads, levels, canvas } = this
    const { batches, blending, clip } = quads
    const alpha = levels[level + ALPHA]
    const tint = levels[level + TINT]
    quads.closeBatch()
    quads.batches = []
    quads.blending = 'normal'
    quads.clip = undefined
    levels[level + ALPHA] = 1
    levels[level + TINT] = WHITE
    this.visitAll(node, level, isNew)
    quads.closeBatch()
    const inner = quads.batches
    quads.batches = batches
    quads.blending = blending
    quads.clip = clip
    if (!inner.length) return

    const layer = this.addLayer(inner)
    this.standOnPage(level, 1)
    this.levels[level + ALPHA] = alpha
    this.levels[level + TINT] = tint
    this.level = level
    const { width, height } = canvas.screen
    this.addBox(layer, boxAt(0, 0, width, height), false)
  }

  private addLayer(batches: readonly Batch[]): Drawable {
    const at = this.layerCount++
    const { screen, resolution } = this.canvas
    const width = Math.round(screen.width * resolution)
    const height = Math.round(screen.height * resolution)
    const former = this.layers[at]?.drawable
    const isKept = former?.texture.width === width && former.texture.height === height
    if (!isKept) former?.texture.free()
    const drawable = isKept ? former : new Drawable(new ChipTexture(width, height))
    this.layers[at] = { drawable, batches }
    return drawable
  }

  private standOnPage(level: number, scale: number): void {
    const { levels } = this
    levels.fill(0, level, level + LEVEL)
    levels[level] = levels[level + 3] = scale
    levels[level + ALPHA] = 1
    levels[level + TINT] = WHITE
  }

  /** Writes down what is known of a node on the page. */
  private put(node: PlainNode, outer: number, level: number): void {
    if (level + LEVEL > this.levels.length) {
      const { levels } = this
      this.levels = new Float64Array(levels.length * 2)
      this.levels.set(levels)
    }
    const { levels } = this
    const { numbers, from } = node
    const a = numbers[from]
    const b = numbers[from + 1]
    const c = numbers[from + 2]
    const d = numbers[from + 3]
    const x = numbers[from + 4]
    const y = numbers[from + 5]
    const outerA = levels[outer]
    const outerB = levels[outer + 1]
    const outerC = levels[outer + 2]
    const outerD = levels[outer + 3]
    levels[level] = outerA * a + outerC * b
    levels[level + 1] = outerB * a + outerD * b
    levels[level + 2] = outerA * c + outerC * d
    levels[level + 3] = outerB * c + outerD * d
    levels[level + 4] = outerA * x + outerC * y + levels[outer + 4]
    levels[level + 5] = outerB * x + outerD * y + levels[outer + 5]
    levels[level + ALPHA] = Math.min(1, levels[outer + ALPHA] * numbers[from + ALPHA])
    levels[level + TINT] = multiply(node.tint, levels[outer + TINT])
    levels[level + LOOKS] = node.grayed ? LOOK_GRAYED : levels[outer + LOOKS]
  }

  /** Turned nodes are cut off at the upright box around theirs. Inner boxes never reach beyond outer ones. */
  private boxOf(node: PlainNode, { width, height }: { width: number; height: number }, level: number): Box {
    const { levels } = this
    const { resolution } = this.canvas
    const { clip } = this.quads
    const xByWidth = levels[level] * width
    const yByWidth = levels[level + 1] * width
    const xByHeight = levels[level + 2] * height
    const yByHeight = levels[level + 3] * height
    const x = levels[level + 4]
    const y = levels[level + 5]
    const left = Math.round((x + Math.min(0, xByWidth) + Math.min(0, xByHeight)) * resolution)
    const right = Math.round((x + Math.max(0, xByWidth) + Math.max(0, xByHeight)) * resolution)
    const top = Math.round((y + Math.min(0, yByWidth) + Math.min(0, yByHeight)) * resolution)
    const bottom = Math.round((y + Math.max(0, yByWidth) + Math.max(0, yByHeight)) * resolution)
    const sideways = node.fadesSideways
    const along = sideways ? level : level + 2
    const scale = Math.hypot(levels[along], levels[along + 1]) * resolution
    const own = node.fadingBetween(sideways ? left : top, sideways ? right : bottom, scale)
    const fading = own ? joinFading(own, sideways, clip?.fading) : clip?.fading
    if (!clip) return { left, top, right, bottom, fading }
    return {
      fading,
      left: Math.max(left, clip.left),
      top: Math.max(top, clip.top),
      right: Math.min(right, clip.right),
      bottom: Math.min(bottom, clip.bottom),
    }
  }

  // --- what nodes show ---

  /** A picture in an upright box. Sharp: set on the device's whole pixels. */
  addBox(picture: Drawable, box: Edges, isSharp: boolean): void {
    this.quads.makeRoom(1)
    this.addUpright(picture, box, this.colorOf(1), this.unitOf(picture.texture), isSharp ? LOOK_SHARP : 0)
  }

  /**
   * Parts of one picture anywhere. Each has four corners, x and y, and as many shares: where they lie on the picture, from 0
   * to 1.
   * `alphas`: how opaque each part is.
   */
  addQuads(
    picture: Drawable,
    corners: ArrayLike<number>,
    shares: ArrayLike<number>,
    alphas?: ArrayLike<number>,
  ): void {
    this.quads.makeRoom(corners.length / 8)
    const unit = this.unitOf(picture.texture)
    const opaque = this.colorOf(1)
    for (let at = 0; at < corners.length; at += 8) {
      const alpha = alphas ? alphas[at / 8] : 1
      if (alpha) this.addQuad(picture, corners, shares, at, alpha === 1 ? opaque : this.colorOf(alpha), unit)
    }
  }

  /** Triangles become quads of which two corners are one. */
  addTriangles(triangles: Triangles, color: number, alpha: number): void {
    const { levels, level, quads } = this
    const tint = levels[level + TINT]
    quads.makeRoom(triangles.length / 6)
    const unit = this.unitOf(undefined)
    levels[level + TINT] = multiply(color, tint)
    const tinted = this.colorOf(alpha)
    levels[level + TINT] = tint
    for (let at = 0; at < triangles.length; at += 6) {
      for (let to = 0; to < 8; to++) ANY[to] = triangles[at + (to < 6 ? to : to - 2)]
      this.addQuad(PLAIN, ANY, WHOLE, 0, tinted, unit)
    }
  }

  /** Like `addQuad`, for what is drawn most: the corners of a box lie on the same sides, which saves half the sums. */
  private addUpright(picture: Drawable, box: Edges, color: number, unit: number, look: number): void {
    const { levels, level, quads } = this
    const { floats, words } = quads
    const a = levels[level]
    const b = levels[level + 1]
    const c = levels[level + 2]
    const d = levels[level + 3]
    const left = box[0]
    const top = box[1]
    const right = box[2]
    const bottom = box[3]
    const x = a * left + c * top + levels[level + 4]
    const y = b * left + d * top + levels[level + 5]
    const acrossX = a * (right - left)
    const acrossY = b * (right - left)
    const downX = c * (bottom - top)
    const downY = d * (bottom - top)
    const first = picture.first | unit
    const last = picture.last | look | levels[level + LOOKS]
    const to = quads.count++ * QUAD
    floats[to] = x
    floats[to + 1] = y
    floats[to + 6] = x + acrossX
    floats[to + 7] = y + acrossY
    floats[to + 12] = x + acrossX + downX
    floats[to + 13] = y + acrossY + downY
    floats[to + 18] = x + downX
    floats[to + 19] = y + downY
    words[to + 2] = picture.leftTop
    words[to + 8] = picture.rightTop
    words[to + 14] = picture.rightBottom
    words[to + 20] = picture.leftBottom
    words[to + 3] = words[to + 9] = words[to + 15] = words[to + 21] = first
    words[to + 4] = words[to + 10] = words[to + 16] = words[to + 22] = last
    words[to + 5] = words[to + 11] = words[to + 17] = words[to + 23] = color
  }

  private addQuad(
    picture: Drawable,
    corners: ArrayLike<number>,
    shares: ArrayLike<number>,
    from: number,
    color: number,
    unit: number,
  ): void {
    const { levels, level } = this
    const { floats, words } = this.quads
    const a = levels[level]
    const b = levels[level + 1]
    const c = levels[level + 2]
    const d = levels[level + 3]
    const x = levels[level + 4]
    const y = levels[level + 5]
    const { left, top } = picture
    const first = picture.first | unit
    const last = picture.last | levels[level + LOOKS]
    const width = picture.right - left
    const height = picture.bottom - top
    let to = this.quads.count++ * QUAD
    for (let at = from; at < from + 8; at += 2) {
      const cornerX = corners[at]
      const cornerY = corners[at + 1]
      floats[to] = a * cornerX + c * cornerY + x
      floats[to + 1] = b * cornerX + d * cornerY + y
      words[to + 2] = packPlace(left + shares[at] * width, top + shares[at + 1] * height)
      words[to + 3] = first
      words[to + 4] = last
      words[to + 5] = color
      to += VERTEX
    }
  }

  private colorOf(alpha: number): number {
    const { levels, level } = this
    return levels[level + TINT] | ((alpha * levels[level + ALPHA] * 255) << 24)
  }

  /** As vertices have it. */
  private unitOf(picture: ChipTexture | undefined): number {
    return markUnit(this.quads.unitOf(picture))
  }
}
