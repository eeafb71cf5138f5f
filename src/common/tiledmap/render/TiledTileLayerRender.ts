/*
 * Shows a grid of tiles with one pooled picture for each cell whose number leads to a tile. `draw`
 * notes the pictures it borrows in `images`, and `resetToPool` gives back just those.
 */
import { ImageProxy } from '@/common/render/ImageProxy'
import type { TiledMap } from '@/common/tiledmap/data/TiledMap'
import type { TiledTileLayer } from '@/common/tiledmap/data/TiledTileLayer'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { TiledLayerRender } from './TiledLayerRender'

export class TiledTileLayerRender extends TiledLayerRender<TiledTileLayer> {
  static readonly pool = new ObjectPoolItemUtils(TiledTileLayerRender)

  private readonly images: ImageProxy[] = []

  /** Pictures stand on the lower edge of their cells, and higher ones reach up. */
  protected draw(layer: TiledTileLayer, { tilesets, tileWidth, tileHeight }: TiledMap): void {
    layer.data.forEach((cells, row) => {
      cells.forEach((gid, column) => {
        // An empty cell is skipped but keeps its column, so the tiles after it don't move.
        const tile = gid > 0 ? tilesets.getTiledTileByGid(gid) : undefined
        if (!tile) return
        const image = ImageProxy.pool.getObj()
        image.reset(tile.image.source)
        // With cells 32 high, a picture 48 high in row 1 gets y = 64 - 48 = 16 and reaches 16 into
        // row 0.
        image.pos(tileWidth * column, tileHeight * (row + 1) - tile.image.height)
        this.images.push(this.addChild(image))
      })
    })
  }

  release(): void {
    TiledTileLayerRender.pool.putObj(this)
  }

  resetToPool(): void {
    this.removeChildren()
    for (const image of this.images) ImageProxy.pool.putObj(image)
    // The render is used again itself; pictures left here would be given back twice.
    this.images.length = 0
  }
}
