/*
 * Shows the one picture of an image layer, borrowed from the picture pool at drawing and given
 * back at reset.
 */
import { ImageProxy } from '@/common/render/ImageProxy'
import type { TiledImageLayer } from '@/common/tiledmap/data/TiledImageLayer'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { TiledLayerRender } from './TiledLayerRender'

export class TiledImageLayerRender extends TiledLayerRender<TiledImageLayer> {
  static readonly pool = new ObjectPoolItemUtils(TiledImageLayerRender)

  private image: ImageProxy | undefined

  protected draw({ image: { source } }: TiledImageLayer): void {
    this.image = this.addChild(ImageProxy.pool.getObj())
    this.image.reset(source)
  }

  release(): void {
    TiledImageLayerRender.pool.putObj(this)
  }

  resetToPool(): void {
    // The picture leaves this render before it goes back, so that its next user doesn't get it
    // while it still hangs here.
    this.removeChildren()
    ImageProxy.pool.putObj(this.image)
    this.image = undefined
  }
}
