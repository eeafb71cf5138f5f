import { childrenOf, type MapElement, textOf } from './element'

/** A picture by the name under which it is loaded, and its size in pixels. */
export class TiledImage {
  readonly source: string
  readonly width: number
  readonly height: number

  /** Reads the first one that stands in an element; none: an empty picture without a name. */
  constructor(owner: MapElement) {
    const image = childrenOf(owner, 'image')[0]
    this.source = textOf(image, 'source') ?? ''
    this.width = Number(textOf(image, 'width') ?? 0)
    this.height = Number(textOf(image, 'height') ?? 0)
  }
}
