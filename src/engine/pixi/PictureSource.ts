import { TextureSource } from 'pixi.js'
import { drawing } from '../drawing'
import type { Texture, UploadedPicture } from '../Texture'

/**
 * The renderer's copy of a whole picture. It asks the texture for its picture only when it uploads it, so
 * that freed pictures load and texts are painted when they are first drawn.
 */
export class PictureSource extends TextureSource implements UploadedPicture {
  constructor(private readonly texture: Texture) {
    super({ width: texture.pixelWidth, height: texture.pixelHeight, autoGarbageCollect: true })
    Object.defineProperties(this, {
      resource: { get: () => texture.picture, set: () => {} },
      // Without a picture an empty texture is made; asking for the picture fetches it.
      uploadMethodId: { get: () => (texture.isReady ? 'image' : 'none'), set: () => {} },
    })
  }

  override get resourceWidth(): number {
    return this.pixelWidth
  }

  override get resourceHeight(): number {
    return this.pixelHeight
  }

  free(): void {
    this.unload()
  }

  changed(): void {
    drawing.changed = true
    this.resize(this.texture.pixelWidth, this.texture.pixelHeight)
    this.unload()
  }
}
