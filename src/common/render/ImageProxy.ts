import { AssetControl } from '@/common/assets/AssetControl'
import type { IPoolObject } from '@/common/pool/IPoolObject'
import { restoreSprite } from '@/common/pool/restoreSprite'
import { Sprite } from '@/engine/Sprite'
import type { Texture } from '@/engine/Texture'
import { LogUtils } from '@/utils/LogUtils'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'

/** Draws one loaded picture in its own size. */
export class ImageProxy extends Sprite implements IPoolObject {
  static readonly pool = new ObjectPoolItemUtils(ImageProxy)

  private texture: Texture | undefined

  /** Shows the picture of this name, which has to be loaded; otherwise nothing. */
  reset(name: string): Texture | undefined {
    this.texture = AssetControl.getInstance().getTexture(name)
    this.graphics.clear()
    if (this.texture) this.graphics.texture(this.texture)
    return this.texture
  }

  getWidth(): number {
    if (!this.texture) LogUtils.info('ImageProxy里资源宽度为0')
    return this.texture?.width ?? 0
  }

  getHeight(): number {
    if (!this.texture) LogUtils.info('ImageProxy里资源高度为0')
    return this.texture?.height ?? 0
  }

  resetToPool(): void {
    restoreSprite(this)
    this.graphics.clear()
    this.texture = undefined
  }
}
