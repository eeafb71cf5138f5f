import {
  BatchGeometry,
  DefaultShader,
  type GraphicsContext,
  State,
  TextureSource,
  type WebGLRenderer,
  Texture as Whole,
} from 'pixi.js'
import { clock } from '../clock'
import { LOOK_GRAYED, LOOK_SHARP } from './looks'
import type { Drawable } from './PictureCopy'
import type { Blending, PlainNode } from './PlainNode'
import { drawings, sendSheets, sheets } from './Sheet'

const WHITE = 0xffffff
/** Numbers of a vertex: where it stands and where it lies on its picture, its colour, its picture's unit with its looks. */
const VERTEX = 6
const QUAD = 4 * VERTEX
/** The corners of a quad's two triangles. */
const TRIANGLES = [0, 1, 2, 0, 2, 3]
/** Numbers of a node's place on the page: the six of its matrix, and how opaque it is. */
const PLACE = 7
/** Vertices that sixteen bits can count. */
const SHORT = 0x10000

const WHOLE = new Float64Array([0, 0, 1, 0, 1, 1, 0, 1])
const ANY = new Float64Array(8)

/** In pixels of the screen, from its left lower corner. */
interface Box {
  readonly left: number
  readonly bottom: number
  readonly right: number
  readonly top: number
}

/** What the graphics chip draws at once. */
class Batch {
  /** The pictures that have a unit here bear it. */
  mark = 0
  first = 0
  quads = 0
  blending: Blending
  clip: Box | undefined
  /** By unit. */
  readonly pictures: (TextureSource | undefined)[] = []
  count = 0
}

/** Something that is drawn as one picture, as large as the screen. */
interface Layer {
  readonly target: TextureSource
  readonly batches: readonly Batch[]
}

/**
 * Draws a tree of nodes. It goes through all that is visible each time: that costs less than keeping account of what has
 * changed. Everything becomes quads in one list, which the chip draws in as few batches as its units for pictures allow.
 */
export class Painter {
  private floats = new Float32Array(0)
  private words = new Uint32Array(0)
  private quads = 0

  private batches: Batch[] = []
  private batch = new Batch()
  private readonly spare: Batch[] = []
  private marks = 0
  /** When the former drawing began. */
  private formerMarks = 0
  private beganAt = 0
  /** The pictures that had the units last. */
  private readonly owners: (TextureSource | undefined)[] = []
  private readonly layers: Layer[] = []
  private layerCount = 0

  /** One for each depth of the tree. */
  private places = new Float64Array(32 * PLACE)
  // Those of the node that is being painted.
  private place = 0
  private tint = WHITE
  private looks = 0
  private blending: Blending
  private clip: Box | undefined

  private readonly geometry = new BatchGeometry()
  /** How many pictures a batch can have. */
  private readonly units: number
  private readonly shader: DefaultShader
  private readonly state = State.for2d()
  private knowsShader = false

  constructor(private readonly renderer: WebGLRenderer) {
    this.units = renderer.limits.maxBatchableTextures
    this.shader = new DefaultShader(this.units)
    this.makeRoom(1000)
    renderer.runners.contextChange.add(this)
  }

  contextChange(): void {
    this.knowsShader = false
    sheets.texts.forget()
    sheets.pictures.forget()
  }

  /** `scale`: page points for each point of the tree. */
  paint(root: PlainNode, scale: number): void {
    while (this.batches.length) this.spare.push(this.batches.pop()!)
    this.quads = this.layerCount = 0
    this.blending = 'normal'
    this.clip = undefined
    this.formerMarks = this.beganAt
    this.beganAt = this.marks + 1
    this.openBatch()
    drawings.now = clock.now()
    this.standOnPage(0, scale)
    this.visit(root, 0, WHITE, 0)
    this.closeBatch()
    sendSheets(this.renderer)
    this.geometry.buffers[0].setDataWithSize(this.floats, this.quads * QUAD, true)
    for (const { target } of this.layers.splice(this.layerCount)) target.destroy()
    for (const layer of this.layers) this.drawLayer(layer)
    this.draw(this.batches)
  }

  // --- the tree ---

  private visit(node: PlainNode, outer: number, outerTint: number, outerLooks: number): void {
    if (!node.visible || node.alpha <= 0) return
    const place = outer + PLACE
    this.put(node, outer, place)
    const tint = multiply(node.tint, outerTint)
    const looks = node.grayed ? LOOK_GRAYED : outerLooks
    const { blending, clip } = this
    if (node.blending) this.blending = node.blending
    if (node.clip) this.clip = this.boxOf(node.clip.width, node.clip.height, place)
    if (node.apart) this.visitApart(node, place, tint, looks)
    else this.visitAll(node, place, tint, looks)
    this.blending = blending
    this.clip = clip
  }

  /** The node itself, then those in it. */
  private visitAll(node: PlainNode, place: number, tint: number, looks: number): void {
    this.place = place
    this.tint = tint
    this.looks = looks
    node.paint(this)
    const { children } = node
    for (let at = 0; at < children.length; at++) this.visit(children[at], place, tint, looks)
  }

  /** Paints a node and all in it onto a layer, whole and uncoloured, and the layer as a picture. */
  private visitApart(node: PlainNode, place: number, tint: number, looks: number): void {
    const { batches, blending, clip } = this
    const alpha = this.places[place + 6]
    this.closeBatch()
    this.batches = []
    this.places[place + 6] = 1
    this.blending = 'normal'
    this.clip = undefined
    this.visitAll(node, place, WHITE, looks)
    this.closeBatch()
    const source = this.addLayer(this.batches)
    this.batches = batches
    this.blending = blending
    this.clip = clip

    this.standOnPage(place, 1)
    this.places[place + 6] = alpha
    this.place = place
    this.tint = tint
    this.looks = 0
    const { width, height } = this.renderer.screen
    this.addBox({ source, left: 0, top: 0, right: 1, bottom: 1 }, 0, 0, width, height, false)
  }

  private standOnPage(place: number, scale: number): void {
    this.places.fill(0, place, place + PLACE)
    this.places[place] = this.places[place + 3] = scale
    this.places[place + 6] = 1
  }

  /** Writes where a node stands on the page, and how opaque it is there. */
  private put(node: PlainNode, outer: number, place: number): void {
    if (place + PLACE > this.places.length) {
      const { places } = this
      this.places = new Float64Array(places.length * 2)
      this.places.set(places)
    }
    const { places } = this
    const { cos, sin, pivotX, pivotY } = node
    const a = cos * node.scaleX
    const b = sin * node.scaleX
    const c = -sin * node.scaleY
    const d = cos * node.scaleY
    const x = node.x - pivotX * a - pivotY * c
    const y = node.y - pivotX * b - pivotY * d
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
    places[place + 6] = Math.min(1, places[outer + 6] * node.alpha)
  }

  /** Turned nodes are cut off at the upright box around theirs. Inner boxes never reach beyond outer ones. */
  private boxOf(width: number, height: number, place: number): Box {
    const { places, clip, renderer } = this
    const { resolution } = renderer
    const xByWidth = places[place] * width
    const yByWidth = places[place + 1] * width
    const xByHeight = places[place + 2] * height
    const yByHeight = places[place + 3] * height
    const x = places[place + 4]
    const y = renderer.canvas.height / resolution - places[place + 5]
    const left = Math.round((x + Math.min(0, xByWidth) + Math.min(0, xByHeight)) * resolution)
    const right = Math.round((x + Math.max(0, xByWidth) + Math.max(0, xByHeight)) * resolution)
    const bottom = Math.round((y - Math.max(0, yByWidth) - Math.max(0, yByHeight)) * resolution)
    const top = Math.round((y - Math.min(0, yByWidth) - Math.min(0, yByHeight)) * resolution)
    if (!clip) return { left, bottom, right, top }
    return {
      left: Math.max(left, clip.left),
      bottom: Math.max(bottom, clip.bottom),
      right: Math.min(right, clip.right),
      top: Math.min(top, clip.top),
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
    this.makeRoom(1)
    const looks = isSharp ? this.looks | LOOK_SHARP : this.looks
    this.addQuad(picture, ANY, WHOLE, 0, this.colorOf(1), (this.unitOf(picture.source) << 16) | looks)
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
    this.makeRoom(corners.length / 8)
    const unit = (this.unitOf(picture.source) << 16) | this.looks
    const opaque = this.colorOf(1)
    for (let at = 0; at < corners.length; at += 8) {
      const alpha = alphas ? alphas[at / 8] : 1
      if (alpha) this.addQuad(picture, corners, shares, at, alpha === 1 ? opaque : this.colorOf(alpha), unit)
    }
  }

  /** Their triangles become quads of which two corners are one. */
  addShapes(shapes: GraphicsContext): void {
    const { renderer, tint } = this
    const { batches } = renderer.graphicsContext.updateGpuContext(shapes)
    shapes._gcLastUsed = renderer.gc.now
    for (const { baseColor, alpha, texture, geometryData, indexOffset, indexSize } of batches) {
      const { vertices, indices } = geometryData
      this.makeRoom(indexSize / 3)
      const unit = (this.unitOf(texture.source) << 16) | this.looks
      this.tint = multiply(bgrOf(baseColor), tint)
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
    this.tint = tint
  }

  private addQuad(
    picture: Drawable,
    corners: ArrayLike<number>,
    shares: ArrayLike<number>,
    from: number,
    color: number,
    unit: number,
  ): void {
    const { floats, words, places, place } = this
    const a = places[place]
    const b = places[place + 1]
    const c = places[place + 2]
    const d = places[place + 3]
    const x = places[place + 4]
    const y = places[place + 5]
    const { left, top } = picture
    const width = picture.right - left
    const height = picture.bottom - top
    let to = this.quads++ * QUAD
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
    return this.tint + ((alpha * this.places[this.place + 6] * 255) << 24)
  }

  // --- batches ---

  /** The picture's unit in the present batch, or in a new one where it can't join that. */
  private unitOf(picture: TextureSource): number {
    const { batch } = this
    const isKnown = picture._batchTick === batch.mark
    const isFull = !isKnown && batch.count === this.units
    if (isFull || batch.blending !== this.blending || batch.clip !== this.clip) {
      this.closeBatch()
      return this.unitOf(picture)
    }
    if (isKnown) return picture._textureBindLocation
    const unit = this.freeUnit(picture)
    picture._batchTick = batch.mark
    picture._textureBindLocation = unit
    batch.pictures[unit] = this.owners[unit] = picture
    batch.count++
    return unit
  }

  /** A picture keeps its unit from drawing to drawing, so that it needn't be bound again; new ones take that of no other, if possible. */
  private freeUnit(picture: TextureSource): number {
    const { owners, batch, units } = this
    const { pictures } = batch
    const former = picture._textureBindLocation
    if (owners[former] === picture && !pictures[former]) return former
    let free = -1
    for (let unit = 0; unit < units; unit++) {
      if (pictures[unit]) continue
      free = unit
      if (!owners[unit] || owners[unit]!._batchTick < this.formerMarks) break
    }
    return free
  }

  private closeBatch(): void {
    const { batch } = this
    batch.quads = this.quads - batch.first
    if (batch.quads) {
      this.batches.push(batch)
      this.batch = this.spare.pop() ?? new Batch()
    }
    this.openBatch()
  }

  private openBatch(): void {
    const { batch } = this
    batch.mark = ++this.marks
    batch.first = this.quads
    batch.count = 0
    batch.pictures.fill(undefined)
    batch.blending = this.blending
    batch.clip = this.clip
  }

  private addLayer(batches: readonly Batch[]): TextureSource {
    const { screen, resolution } = this.renderer
    const at = this.layerCount++
    const target = this.layers[at]?.target ?? new TextureSource({ antialias: true })
    target.resize(screen.width, screen.height, resolution)
    this.layers[at] = { target, batches }
    return target
  }

  /** Sees to it that there is room for so many more quads. */
  private makeRoom(quads: number): void {
    const needed = this.quads + quads
    if (needed * QUAD <= this.floats.length) return
    const { floats, geometry } = this
    const most = needed * 2
    this.floats = new Float32Array(most * QUAD)
    this.floats.set(floats)
    this.words = new Uint32Array(this.floats.buffer)
    const indices = new (most * 4 > SHORT ? Uint32Array : Uint16Array)(most * 6)
    for (let at = 0; at < indices.length; at++) indices[at] = Math.floor(at / 6) * 4 + TRIANGLES[at % 6]
    geometry.indexBuffer.data = indices
  }

  // --- the graphics chip ---

  private drawLayer({ target, batches }: Layer): void {
    const { renderTarget, globalUniforms } = this.renderer
    renderTarget.push({ target, clear: true, clearColor: [0, 0, 0, 0] })
    globalUniforms.push({})
    this.draw(batches, true)
    renderTarget.finishRenderPass()
    renderTarget.pop()
    globalUniforms.pop()
  }

  /** Layers stand upside down. */
  private draw(batches: readonly Batch[], isLayer = false): void {
    const { renderer, geometry, shader, state } = this
    const { gl, texture } = renderer
    renderer.shader.bind(shader, this.knowsShader)
    this.knowsShader = true
    renderer.shader.updateUniformGroup(renderer.globalUniforms.uniformGroup)
    renderer.geometry.bind(geometry, shader.glProgram)
    for (let at = 0; at < batches.length; at++) {
      const { blending, clip, pictures, quads, first } = batches[at]
      if (clip) {
        const { left, bottom, right, top } = clip
        const from = isLayer ? renderer.canvas.height - top : bottom
        gl.enable(gl.SCISSOR_TEST)
        gl.scissor(left, from, Math.max(0, right - left), Math.max(0, top - bottom))
      } else gl.disable(gl.SCISSOR_TEST)
      state.blendMode = blending!
      renderer.state.set(state)
      for (let unit = 0; unit < pictures.length; unit++)
        if (pictures[unit]) texture.bind(pictures[unit]!, unit)
      renderer.geometry.draw('triangle-list', quads * 6, first * 6)
    }
    gl.disable(gl.SCISSOR_TEST)
  }
}

/** Shapes have no picture but a white one. */
const PLAIN: Drawable = { source: Whole.WHITE.source, left: 0, top: 0, right: 1, bottom: 1 }

const bgrOf = (rgb: number): number => ((rgb & 0xff) << 16) | (rgb & 0xff00) | (rgb >> 16)

function multiply(one: number, other: number): number {
  if (one === WHITE) return other
  if (other === WHITE) return one
  const blue = (((one >> 16) & 0xff) * ((other >> 16) & 0xff)) / 255
  const green = (((one >> 8) & 0xff) * ((other >> 8) & 0xff)) / 255
  const red = ((one & 0xff) * (other & 0xff)) / 255
  return (blue << 16) | (green << 8) | red
}
