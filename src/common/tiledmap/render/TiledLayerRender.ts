import type { IPoolObject } from '@/common/pool/IPoolObject'
import type { TiledLayer } from '@/common/tiledmap/data/TiledLayer'
import type { TiledMap } from '@/common/tiledmap/data/TiledMap'
import { Sprite } from '@/engine/Sprite'

/** Shows one layer of a map. Pooled by its kind. */
export abstract class TiledLayerRender<Layer extends TiledLayer = TiledLayer>
  extends Sprite
  implements IPoolObject
{
  update(layer: Layer, map: TiledMap): void {
    this.name = layer.name
    this.alpha = layer.opacity
    this.visible = layer.visible
    this.draw(layer, map)
  }

  protected abstract draw(layer: Layer, map: TiledMap): void

  /** Gives the render back to the pool of its kind. */
  abstract release(): void

  abstract resetToPool(): void
}
