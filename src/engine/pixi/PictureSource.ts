import { TextureSource } from 'pixi.js'
import type { Texture } from '../Texture'

/**
 * A texture of the graphics chip for one picture alone. It asks for the picture only when it uploads it, so that texts are
 * painted when they are first drawn.
 */
export class PictureSource extends TextureSource {
  constructor(texture: Texture) {
    super({ width: texture.pixelWidth, height: texture.pixelHeight, autoGarbageCollect: true })
    this.uploadMethodId = 'image'
    Object.defineProperty(this, 'resource', { get: () => texture.picture, set: () => {} })
  }

  override get resourceWidth(): number {
    return this.pixelWidth
  }

  override get resourceHeight(): number {
    return this.pixelHeight
  }
}
