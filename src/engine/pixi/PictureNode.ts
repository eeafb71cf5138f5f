import {
  Texture as Drawable,
  ExtensionType,
  type InstructionSet,
  Rectangle,
  type Renderer,
  type TextureSource,
  ViewContainer,
} from 'pixi.js'
import type { Margins, Texture } from '../Texture'
import { BatchElement, QUAD } from './BatchElement'
import { PictureSource } from './PictureSource'

/** How a picture fills a larger box: stretched, by its nine slices, or side by side. */
export type Filling = Margins | 'tile' | undefined

/** The renderer's form of a texture. */
export function drawableOf(texture: Texture): Drawable {
  if (texture.drawable) return texture.drawable as Drawable
  const { whole, part } = texture
  whole.uploaded ??= new PictureSource(whole)
  const drawable = new Drawable({
    source: whole.uploaded as PictureSource,
    frame: part && new Rectangle(part.x, part.y, part.width, part.height),
  })
  texture.drawable = drawable
  return drawable
}

/** Draws one texture in a box, together with its neighbours in one batch wherever possible. */
export class PictureNode extends ViewContainer {
  override readonly renderPipeId: string = 'picture'
  override allowChildren = true
  batched = true
  readonly element = new PictureElement(this)

  private texture: Texture | undefined
  private left = 0
  private top = 0
  /** None: as large as the texture, and set sharply on the device's pixels. */
  private boxWidth: number | undefined
  private boxHeight: number | undefined
  private filling: Filling
  /** The texture for which the element's mesh was made. All batches are made anew whenever a sprite comes or goes. */
  private meshed: Drawable | undefined

  constructor() {
    super({})
  }

  show(
    texture: Texture | undefined,
    left: number,
    top: number,
    width?: number,
    height?: number,
    filling?: Filling,
  ): void {
    this.texture = texture
    this.left = left
    this.top = top
    this.boxWidth = width
    this.boxHeight = height
    this.filling = filling
    this.meshed = undefined
    this.onViewUpdate()
  }

  clear(): void {
    this.show(undefined, 0, 0)
  }

  get source(): TextureSource | undefined {
    return this.texture && drawableOf(this.texture).source
  }

  /** Computes what the batch takes. Tells whether there is anything to draw. */
  shape(): boolean {
    const { texture, element, left, top, filling } = this
    if (!texture) return false
    const { boxWidth: width = texture.width, boxHeight: height = texture.height } = this
    if (!width || !height) return false
    element.texture = drawableOf(texture)
    element.sharp = this.boxWidth === undefined
    if (!filling) element.stretch(texture, left, top, width, height)
    else if (this.meshed === element.texture) return true
    else if (filling === 'tile') element.tile(texture, left, top, width, height)
    else element.slice(texture, left, top, width, height, filling)
    this.meshed = element.texture
    return true
  }

  protected override updateBounds(): void {
    const { texture, left, top, _bounds: bounds } = this
    bounds.minX = left
    bounds.minY = top
    bounds.maxX = left + (this.boxWidth ?? texture?.width ?? 0)
    bounds.maxY = top + (this.boxHeight ?? texture?.height ?? 0)
  }
}

/** A picture as the batch wants it: one quad, or a mesh of several. */
class PictureElement extends BatchElement {
  override packAsQuad = true
  bounds = { minX: 0, minY: 0, maxX: 0, maxY: 0 }
  override positions: number[] = []
  override uvs: number[] = []
  override indices: number[] = QUAD

  stretch({ part }: Texture, left: number, top: number, width: number, height: number): void {
    const { bounds } = this
    const frame = part?.frame
    const scaleX = frame ? width / frame.width : 1
    const scaleY = frame ? height / frame.height : 1
    bounds.minX = left + (frame?.x ?? 0) * scaleX
    bounds.minY = top + (frame?.y ?? 0) * scaleY
    bounds.maxX = bounds.minX + (frame ? part!.width * scaleX : width)
    bounds.maxY = bounds.minY + (frame ? part!.height * scaleY : height)
    this.packAsQuad = true
    this.attributeSize = 4
    this.indexSize = 6
  }

  /** Corners keep their size, or shrink together where the box is too small for them. */
  slice(texture: Texture, left: number, top: number, width: number, height: number, grid: Margins): void {
    const { width: sourceWidth, height: sourceHeight } = texture
    const [up, right, down, start] = grid
    const fitX = Math.min(1, width / (start + right || 1))
    const fitY = Math.min(1, height / (up + down || 1))
    const xs = [0, start * fitX, width - right * fitX, width]
    const ys = [0, up * fitY, height - down * fitY, height]
    const us = [0, start / sourceWidth, 1 - right / sourceWidth, 1]
    const vs = [0, up / sourceHeight, 1 - down / sourceHeight, 1]
    this.beginMesh()
    for (let row = 0; row < 3; row++)
      for (let column = 0; column < 3; column++)
        if (xs[column + 1] > xs[column] && ys[row + 1] > ys[row])
          this.addQuad(
            left + xs[column],
            top + ys[row],
            left + xs[column + 1],
            top + ys[row + 1],
            us[column],
            vs[row],
            us[column + 1],
            vs[row + 1],
          )
    this.endMesh()
  }

  tile(texture: Texture, left: number, top: number, width: number, height: number): void {
    this.beginMesh()
    for (let y = 0; y < height; y += texture.height)
      for (let x = 0; x < width; x += texture.width) {
        const right = Math.min(x + texture.width, width)
        const bottom = Math.min(y + texture.height, height)
        const u = (right - x) / texture.width
        const v = (bottom - y) / texture.height
        this.addQuad(left + x, top + y, left + right, top + bottom, 0, 0, u, v)
      }
    this.endMesh()
  }

  private beginMesh(): void {
    this.positions.length = this.uvs.length = 0
    this.packAsQuad = false
  }

  /** A quad and the shares of the texture at its edges. */
  private addQuad(
    left: number,
    top: number,
    right: number,
    bottom: number,
    u0: number,
    v0: number,
    u1: number,
    v1: number,
  ): void {
    const { x0, y0, x2, y2 } = this.texture.uvs
    const [uLeft, uRight] = [x0 + (x2 - x0) * u0, x0 + (x2 - x0) * u1]
    const [vTop, vBottom] = [y0 + (y2 - y0) * v0, y0 + (y2 - y0) * v1]
    this.positions.push(left, top, right, top, right, bottom, left, bottom)
    this.uvs.push(uLeft, vTop, uRight, vTop, uRight, vBottom, uLeft, vBottom)
  }

  private endMesh(): void {
    this.attributeSize = this.positions.length / 2
    this.indexSize = (this.attributeSize / 4) * 6
    if (this.indices === QUAD) this.indices = []
    const { indices } = this
    for (let at = indices.length; at < this.indexSize; at++)
      indices.push(Math.floor(at / 6) * 4 + QUAD[at % 6])
  }
}

/** Puts pictures into the renderer's batches. */
export class PicturePipe {
  static readonly extension = { type: ExtensionType.WebGLPipes, name: 'picture' }

  constructor(private readonly renderer: Renderer) {}

  addRenderable(node: PictureNode, instructions: InstructionSet): void {
    const { element } = node
    element._batch = null
    if (!node.shape()) return
    element.setLooks(grayed.depth > 0)
    this.renderer.renderPipes.batch.addToBatch(element as never, instructions)
  }

  /** Whether the picture's change asks for new batches. */
  validateRenderable(node: PictureNode): boolean {
    const { element } = node
    const { attributeSize, packAsQuad, _batch: batch } = element
    const drawn = node.shape()
    if (!batch) return drawn
    if (!drawn || attributeSize !== element.attributeSize || packAsQuad !== element.packAsQuad) return true
    return !element._batcher!.checkAndUpdateTexture(element as never, element.texture)
  }

  updateRenderable({ element }: PictureNode): void {
    if (element._batch) element._batcher!.updateElement(element as never)
  }

  destroy(): void {}
}

/** How many greyed sprites surround the one whose batches are being made. */
export const grayed = { depth: 0 }
