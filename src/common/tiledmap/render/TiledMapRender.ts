import { ImageProxy } from '@/common/render/ImageProxy'
import { TiledImageLayer } from '@/common/tiledmap/data/TiledImageLayer'
import type { TiledLayer } from '@/common/tiledmap/data/TiledLayer'
import type { TiledMap } from '@/common/tiledmap/data/TiledMap'
import type { TiledObject } from '@/common/tiledmap/data/TiledObject'
import { TiledObjectLayer } from '@/common/tiledmap/data/TiledObjectLayer'
import type { TiledTile } from '@/common/tiledmap/data/TiledTile'
import { Sprite } from '@/engine/Sprite'
import { TiledImageLayerRender } from './TiledImageLayerRender'
import type { TiledLayerRender } from './TiledLayerRender'
import { TiledObjectLayerRender } from './TiledObjectLayerRender'
import { TiledTileLayerRender } from './TiledTileLayerRender'

/** Makes what stands for a tile object, or nothing. */
export type CreateObject = (tile: TiledTile, object: TiledObject) => Sprite | undefined | null
/** Takes back what was made, when the map is cleared. */
export type DestroyObject = (shown: Sprite) => void

type DestroyKey = `${string}_destroy`

/**
 * Shows a map, layer above layer. A tile whose property `createKey` names a key has its objects made by the
 * handler registered for that key; other tiles show their pictures.
 */
export class TiledMapRender extends Sprite {
  private static readonly handlers = new Map<string, CreateObject | DestroyObject>([
    ['normal', drawPicture],
    ['normal_destroy', (shown: Sprite) => ImageProxy.pool.putObj(shown as ImageProxy)],
  ])

  private readonly layerRenders: TiledLayerRender[] = []

  /** For `key` with "_destroy" behind it, the handler that takes the objects back. The last one counts. */
  static setTiledObjectCreateHandler(key: DestroyKey, handler: DestroyObject): void
  static setTiledObjectCreateHandler(key: string, handler: CreateObject): void
  static setTiledObjectCreateHandler(key: string, handler: CreateObject | DestroyObject): void {
    TiledMapRender.handlers.set(key, handler)
  }

  static getTiledObjectClassMap(key: DestroyKey): DestroyObject | undefined
  static getTiledObjectClassMap(key: string): CreateObject | undefined
  static getTiledObjectClassMap(key: string): CreateObject | DestroyObject | undefined {
    return TiledMapRender.handlers.get(key)
  }

  /** Adds the layers of a map. Those of an earlier one are to be cleared first. */
  resetTiledMap(map: TiledMap): void {
    for (const layer of map.layers.getAllLayers()) {
      const render = renderFor(layer)
      render.update(layer, map)
      this.layerRenders.push(this.addChild(render))
    }
  }

  getLayerRenders(): readonly TiledLayerRender[] {
    return this.layerRenders
  }

  clearAllLayers(): void {
    this.removeChildren()
    for (const render of this.layerRenders) render.release()
    this.layerRenders.length = 0
  }
}

function renderFor(layer: TiledLayer): TiledLayerRender {
  if (layer instanceof TiledImageLayer) return TiledImageLayerRender.pool.getObj()
  if (layer instanceof TiledObjectLayer) return TiledObjectLayerRender.pool.getObj()
  return TiledTileLayerRender.pool.getObj()
}

function drawPicture({ image }: TiledTile): ImageProxy {
  const shown = ImageProxy.pool.getObj()
  shown.reset(image.source)
  return shown
}
