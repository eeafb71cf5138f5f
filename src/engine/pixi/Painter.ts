import { type GraphicsContext, TextureSource, Texture as Whole } from 'pixi.js'
import { frameLoop } from '../FrameLoop'
import { LOOK_GRAYED, LOOK_SHARP } from './looks'
import type { Drawable } from './PictureCopy'
import { ALL_NEW, ALPHA, MOVED, NEWS_WITHIN, type PlainNode } from './PlainNode'
import { type Batch, type Box, QUAD, Quads, VERTEX } from './Quads'
import { drawings, LONG_UNSEEN } from './Sheet'

const WHITE = 0xffffff

// What is known of a node on the page, and of those around it: the six numbers of its matrix and how opaque it is, as nodes have
// them; then its colour and its looks.
const TINT = 7
const LOOKS = 8
/** Where its quads begin, in the former drawing and in this one. */
const FORMER = 9
const FIRST = 10
/** How far it has moved on the page in between. */
const MOVE_X = 11
const MOVE_Y = 12
const PLACE = 13

const WHOLE = new Float64Array([0, 0, 1, 0, 1, 1, 0, 1])
const ANY = new Float64Array(8)

/** Shapes have no picture but a white one. */
const PLAIN: Drawable = { source: Whole.WHITE.source, left: 0, top: 0, right: 1, bottom: 1 }

/** So often all is painted anew: pictures in sight say that they are, and some find a better place. */
const LONGEST_KEPT = LONG_UNSEEN / 2

/** What is painted on. */
export interface Canvas {
  /** In points of the page. */
  readonly screen: { readonly width: number; readonly height: number }
  /** Pixels for each point. */
  readonly resolution: number
  /** How many pictures a batch can have. */
  readonly mostPictures: number
  trianglesOf(shapes: GraphicsContext): readonly Triangles[]
}

/** Those of one colour. */
interface Triangles {
  readonly baseColor: number
  readonly alpha: number
  readonly texture: { readonly source: TextureSource }
  readonly geometryData: { readonly vertices: ArrayLike<number>; readonly indices: ArrayLike<number> }
  readonly indexOffset: number
  readonly indexSize: number
}

/** Something that is drawn as one picture, as large as the screen. */
export interface Layer {
  readonly target: TextureSource
  readonly batches: readonly Batch[]
}

/**
 * Turns a tree of nodes into quads. Where nothing has changed it takes those of the former drawing, and doesn't look at the
 * nodes: on a phone, fetching them from the memory takes most of the time.
 */
export class Painter {
  readonly quads: Quads
  /** In the order in which they are to be drawn, before all else. */
  readonly layers: Layer[] = []
  private layerCount = 0

  /** One for each depth of the tree. */
  private places = new Float64Array(32 * PLACE)
  /** That of the node that is being painted. */
  private place = 0
  private scale = 0
  private allPaintedAt = 0

  constructor(private readonly canvas: Canvas) {
    this.quads = new Quads(canvas.mostPictures)
  }

  /** `scale`: page points for each point of the tree. */
  paint(root: PlainNode, scale: number): void {
    const { quads } = this
    const { now } = frameLoop
    quads.begin(drawings.areStale || scale !== this.scale || now - this.allPaintedAt > LONGEST_KEPT)
    if (quads.areAllNew) this.allPaintedAt = now
    this.scale = scale
    this.layerCount = 0
    drawings.now = now
    drawings.areAllNew = quads.areAllNew
    drawings.areStale = false
    this.standOnPage(0, scale)
    this.visit(root, 0, false)
    quads.closeBatch()
    for (const { target } of this.layers.splice(this.layerCount)) target.destroy()
  }

  // --- the tree ---

  private visit(node: PlainNode, outer: number, isOuterNew: boolean): void {
    if (!node.isShown) return
    const { quads, places } = this
    const first = quads.count
    const former = places[outer + FORMER] + node.offset
    node.offset = first - places[outer + FIRST]
    const { news } = node
    node.news = 0
    let moveX = places[outer + MOVE_X]
    let moveY = places[outer + MOVE_Y]
    if (news >= MOVED) {
      const { numbers, from } = node
      const x = numbers[from + 4]
      const y = numbers[from + 5]
      node.place()
      moveX += places[outer] * (numbers[from + 4] - x) + places[outer + 2] * (numbers[from + 5] - y)
      moveY += places[outer + 1] * (numbers[from + 4] - x) + places[outer + 3] * (numbers[from + 5] - y)
    }
    const isNew = isOuterNew || quads.areAllNew || news >= ALL_NEW
    if (!isNew && !(news & NEWS_WITHIN) && node.quads !== undefined) {
      quads.repeat(former, node.quads, moveX, moveY)
      return
    }
    const place = outer + PLACE
    this.put(node, outer, place)
    this.places[place + FORMER] = former
    this.places[place + FIRST] = first
    this.places[place + MOVE_X] = moveX
    this.places[place + MOVE_Y] = moveY
    const { blending, clip } = quads
    if (node.blending) quads.blending = node.blending
    if (node.clip) quads.clip = this.boxOf(node.clip.width, node.clip.height, place)
    if (node.apart) this.visitApart(node, place, isNew)
    else this.visitAll(node, place, isNew)
    quads.blending = blending
    quads.clip = clip
    node.quads = quads.countFrom(first)
  }

  /** The node itself, then those in it. */
  private visitAll(node: PlainNode, place: number, isNew: boolean): void {
    this.place = place
    node.paint(this)
    const { children } = node
    for (let at = 0; at < children.length; at++) this.visit(children[at], place, isNew)
  }

  /** Paints a node and all in it onto a layer, whole and uncoloured, and the layer as a picture. */
  private visitApart(node: PlainNode, place: number, isNew: boolean): void {
    const { quads, places, canvas } = this
    const { batches, blending, clip } = quads
    const alpha = places[place + ALPHA]
    const tint = places[place + TINT]
    quads.closeBatch()
    quads.batches = []
    quads.blending = 'normal'
    quads.clip = undefined
    places[place + ALPHA] = 1
    places[place + TINT] = WHITE
    this.visitAll(node, place, isNew)
    quads.closeBatch()
    const inner = quads.batches
    quads.batches = batches
    quads.blending = blending
    quads.clip = clip
    if (!inner.length) return

    const source = this.addLayer(inner)
    this.standOnPage(place, 1)
    this.places[place + ALPHA] = alpha
    this.places[place + TINT] = tint
    this.place = place
    const { width, height } = canvas.screen
    this.addBox({ source, left: 0, top: 0, right: 1, bottom: 1 }, 0, 0, width, height, false)
  }

  private addLayer(batches: readonly Batch[]): TextureSource {
    const at = this.layerCount++
    const target = this.layers[at]?.target ?? new TextureSource({ antialias: true })
    this.layers[at] = { target, batches }
    return target
  }

  private standOnPage(place: number, scale: number): void {
    const { places } = this
    places.fill(0, place, place + PLACE)
    places[place] = places[place + 3] = scale
    places[place + ALPHA] = 1
    places[place + TINT] = WHITE
  }

  /** Writes down what is known of a node on the page. */
  private put(node: PlainNode, outer: number, place: number): void {
    if (place + PLACE > this.places.length) {
      const { places } = this
      this.places = new Float64Array(places.length * 2)
      this.places.set(places)
    }
    const { places } = this
    const { numbers, from } = node
    const a = numbers[from]
    const b = numbers[from + 1]
    const c = numbers[from + 2]
    const d = numbers[from + 3]
    const x = numbers[from + 4]
    const y = numbers[from + 5]
    const outerA = places[outer]
    const outerB = places[outer + 1]
    const outerC = places[outer + 2]
    const outerD = places[outer + 3]
    places[place] = outerA * a + outerC * b
    places[place + 1] = outerB * a + outerD * b
    places[place + 2] = outerA * c + outerC * d
    places[place + 3] = outerB * c + outerD * d
    places[place + 4] = outerA * x + outerC * y + places[outer + 4]
    places[place + 5] = outerB * x + outerD * y + places[outer + 5]
    places[place + ALPHA] = Math.min(1, places[outer + ALPHA] * numbers[from + ALPHA])
    places[place + TINT] = multiply(node.tint, places[outer + TINT])
    places[place + LOOKS] = node.grayed ? LOOK_GRAYED : places[outer + LOOKS]
  }

  /** Turned nodes are cut off at the upright box around theirs. Inner boxes never reach beyond outer ones. */
  private boxOf(width: number, height: number, place: number): Box {
    const { places } = this
    const { resolution } = this.canvas
    const { clip } = this.quads
    const xByWidth = places[place] * width
    const yByWidth = places[place + 1] * width
    const xByHeight = places[place + 2] * height
    const yByHeight = places[place + 3] * height
    const x = places[place + 4]
    const y = places[place + 5]
    const left = Math.round((x + Math.min(0, xByWidth) + Math.min(0, xByHeight)) * resolution)
    const right = Math.round((x + Math.max(0, xByWidth) + Math.max(0, xByHeight)) * resolution)
    const top = Math.round((y + Math.min(0, yByWidth) + Math.min(0, yByHeight)) * resolution)
    const bottom = Math.round((y + Math.max(0, yByWidth) + Math.max(0, yByHeight)) * resolution)
    if (!clip) return { left, top, right, bottom }
    return {
      left: Math.max(left, clip.left),
      top: Math.max(top, clip.top),
      right: Math.min(right, clip.right),
      bottom: Math.min(bottom, clip.bottom),
    }
  }

  // --- what nodes show ---

  /** A picture in an upright box. Sharp: set on the device's whole pixels. */
  addBox(
    picture: Drawable,
    left: number,
    top: number,
    right: number,
    bottom: number,
    isSharp: boolean,
  ): void {
    ANY[0] = ANY[6] = left
    ANY[1] = ANY[3] = top
    ANY[2] = ANY[4] = right
    ANY[5] = ANY[7] = bottom
    this.quads.makeRoom(1)
    const looks = isSharp ? LOOK_SHARP : 0
    this.addQuad(picture, ANY, WHOLE, 0, this.colorOf(1), this.unitOf(picture.source) | looks)
  }

  /**
   * Parts of one picture anywhere. Each has four corners, x and y, and as many shares: where they lie on the picture, from 0 to 1.
   * `alphas`: how opaque each part is.
   */
  addQuads(
    picture: Drawable,
    corners: ArrayLike<number>,
    shares: ArrayLike<number>,
    alphas?: ArrayLike<number>,
  ): void {
    this.quads.makeRoom(corners.length / 8)
    const unit = this.unitOf(picture.source)
    const opaque = this.colorOf(1)
    for (let at = 0; at < corners.length; at += 8) {
      const alpha = alphas ? alphas[at / 8] : 1
      if (alpha) this.addQuad(picture, corners, shares, at, alpha === 1 ? opaque : this.colorOf(alpha), unit)
    }
  }

  /** Their triangles become quads of which two corners are one. */
  addShapes(shapes: GraphicsContext): void {
    const { places, place, quads } = this
    const tint = places[place + TINT]
    for (const triangles of this.canvas.trianglesOf(shapes)) {
      const { baseColor, alpha, texture, geometryData, indexOffset, indexSize } = triangles
      const { vertices, indices } = geometryData
      quads.makeRoom(indexSize / 3)
      const unit = this.unitOf(texture.source)
      places[place + TINT] = multiply(bgrOf(baseColor), tint)
      const color = this.colorOf(alpha)
      for (let at = indexOffset; at < indexOffset + indexSize; at += 3) {
        for (let corner = 0; corner < 4; corner++) {
          const vertex = indices[at + Math.min(corner, 2)] * 2
          ANY[corner * 2] = vertices[vertex]
          ANY[corner * 2 + 1] = vertices[vertex + 1]
        }
        this.addQuad(PLAIN, ANY, WHOLE, 0, color, unit)
      }
    }
    places[place + TINT] = tint
  }

  private addQuad(
    picture: Drawable,
    corners: ArrayLike<number>,
    shares: ArrayLike<number>,
    from: number,
    color: number,
    unit: number,
  ): void {
    const { places, place } = this
    const { floats, words } = this.quads
    const a = places[place]
    const b = places[place + 1]
    const c = places[place + 2]
    const d = places[place + 3]
    const x = places[place + 4]
    const y = places[place + 5]
    const { left, top } = picture
    const width = picture.right - left
    const height = picture.bottom - top
    let to = this.quads.count++ * QUAD
    for (let at = from; at < from + 8; at += 2) {
      const cornerX = corners[at]
      const cornerY = corners[at + 1]
      floats[to] = a * cornerX + c * cornerY + x
      floats[to + 1] = b * cornerX + d * cornerY + y
      floats[to + 2] = left + shares[at] * width
      floats[to + 3] = top + shares[at + 1] * height
      words[to + 4] = color
      words[to + 5] = unit
      to += VERTEX
    }
  }

  private colorOf(alpha: number): number {
    const { places, place } = this
    return places[place + TINT] + ((alpha * places[place + ALPHA] * 255) << 24)
  }

  /** With the node's looks, as vertices have it. */
  private unitOf(picture: TextureSource): number {
    return (this.quads.unitOf(picture) << 16) | this.places[this.place + LOOKS]
  }
}

const bgrOf = (rgb: number): number => ((rgb & 0xff) << 16) | (rgb & 0xff00) | (rgb >> 16)

function multiply(one: number, other: number): number {
  if (one === WHITE) return other
  if (other === WHITE) return one
  const blue = (((one >> 16) & 0xff) * ((other >> 16) & 0xff)) / 255
  const green = (((one >> 8) & 0xff) * ((other >> 8) & 0xff)) / 255
  const red = ((one & 0xff) * (other & 0xff)) / 255
  return (blue << 16) | (green << 8) | red
}
