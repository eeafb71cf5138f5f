import type { MapElement } from './element'
import { TiledImage } from './TiledImage'
import { TiledLayer } from './TiledLayer'

/** One picture in the map's corner. */
export class TiledImageLayer extends TiledLayer {
  readonly image: TiledImage

  constructor(element: MapElement) {
    super(element)
    this.image = new TiledImage(element)
  }
}
