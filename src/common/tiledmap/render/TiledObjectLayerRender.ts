import type { TiledMap } from '@/common/tiledmap/data/TiledMap'
import type { TiledObject } from '@/common/tiledmap/data/TiledObject'
import type { TiledObjectLayer } from '@/common/tiledmap/data/TiledObjectLayer'
import type { TiledTile } from '@/common/tiledmap/data/TiledTile'
import type { Sprite } from '@/engine/Sprite'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { TiledLayerRender } from './TiledLayerRender'
import { TiledMapRender } from './TiledMapRender'

interface Made {
  readonly key: string
  readonly shown: Sprite
  /** As its maker set it; mirrored objects get another one here, and may be used again. */
  readonly pivotX: number
}

/** Has the layer's tile objects made by whoever registered for their tiles. Other objects aren't shown. */
export class TiledObjectLayerRender extends TiledLayerRender<TiledObjectLayer> {
  static readonly pool = new ObjectPoolItemUtils(TiledObjectLayerRender)

  private readonly made: Made[] = []

  protected draw(layer: TiledObjectLayer, { tilesets }: TiledMap): void {
    for (const object of layer.objects) {
      const tile = object.gid > 0 ? tilesets.getTiledTileByGid(object.gid) : undefined
      if (!tile) continue
      const key = tile.properties.get('createKey') || 'normal'
      const shown = TiledMapRender.getTiledObjectClassMap(key)?.(tile, object)
      if (!shown) continue
      this.made.push({ key, shown, pivotX: shown.pivotX })
      place(shown, tile, object)
      this.addChild(shown)
    }
  }

  release(): void {
    TiledObjectLayerRender.pool.putObj(this)
  }

  resetToPool(): void {
    this.removeChildren()
    for (const { key, shown, pivotX } of this.made) {
      shown.pivot(pivotX, shown.pivotY)
      TiledMapRender.getTiledObjectClassMap(`${key}_destroy`)?.(shown)
    }
    this.made.length = 0
  }
}

/** The tile's picture fills the object's box, which stands on its lower left corner. */
function place(shown: Sprite, { image }: TiledTile, { x, y, width, height, properties }: TiledObject): void {
  shown.scale(image.width ? width / image.width : 1, image.height ? height / image.height : 1)
  shown.pos(x, y - height)
  shown.zOrder = y
  if (Number(properties.get('flipX')) !== 1) return
  // Mirrored in its own size: such objects are as wide as their pictures.
  shown.pivot(width / 2, shown.pivotY)
  shown.scaleX = -1
  shown.x = x + width / 2
}
