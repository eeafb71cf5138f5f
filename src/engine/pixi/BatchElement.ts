import type { ViewContainer } from 'pixi.js'
import { type Batch, type Batcher, type BLEND_MODES, Texture as Drawable, type Matrix } from 'pixi.js'
import { LOOK_GRAYED, LOOK_SHARP } from './looks'

/** Corners of a quad's two triangles. */
export const QUAD = [0, 1, 2, 0, 2, 3]

/** What a node gives to the batch: quads of one texture. */
export class BatchElement {
  readonly batcherName = 'default'
  readonly topology = 'triangle-list'
  indexOffset = 0
  attributeOffset = 0
  packAsQuad = false
  attributeSize = 4
  indexSize = 6
  positions: ArrayLike<number> = []
  uvs: ArrayLike<number> = []
  indices: ArrayLike<number> = QUAD
  texture: Drawable = Drawable.EMPTY
  transform: Matrix
  /** The batch's shader reads looks from here, see `looks.ts`. */
  roundPixels = 0
  sharp = false
  _textureId = 0
  _attributeStart = 0
  _indexStart = 0
  _batcher: Batcher | null = null
  _batch: Batch | null = null

  constructor(protected readonly node: ViewContainer) {
    this.transform = node.groupTransform
  }

  get color(): number {
    return this.node.groupColorAlpha
  }

  get blendMode(): BLEND_MODES {
    return this.node.groupBlendMode
  }

  setLooks(grayed: boolean): void {
    this.roundPixels = (this.sharp ? LOOK_SHARP : 0) + (grayed ? LOOK_GRAYED : 0)
  }
}
