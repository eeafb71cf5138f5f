import { childrenOf, type MapElement, textOf } from './element'
import { TiledLayer } from './TiledLayer'

/** A grid of tiles. */
export class TiledTileLayer extends TiledLayer {
  readonly encoding: string
  readonly compression = ''
  /** The tiles' numbers in the map by row and column; 0: none. */
  readonly data: readonly (readonly number[])[]

  constructor(element: MapElement) {
    super(element)
    const data = childrenOf(element, 'data')[0]
    this.encoding = textOf(data, 'encoding') ?? ''
    const lines = (textOf(data, '__value') ?? '').split(/\r?\n/)
    this.data = lines.map(line => line.split(',').filter(Boolean).map(Number))
  }
}
