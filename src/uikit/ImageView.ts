import { ImageSprite } from '@/engine/ImageSprite'
import type { ChildBase, ImageEntry } from './format'
import { findPicture } from './packages'
import { UIObject } from './UIObject'

/** A picture of a package, stretched, nine-sliced or side by side in its box. */
export class ImageView extends UIObject {
  declare readonly displayObject: ImageSprite
  private _url = ''

  protected override createDisplay(): ImageSprite {
    return new ImageSprite()
  }

  /** Address of the picture, "ui://..."; none: nothing shows. */
  get url(): string {
    return this._url
  }
  set url(value: string | undefined | null) {
    if (value === this._url) return
    this._url = value ?? ''
    this.displayObject.texture = value ? findPicture(value) : undefined
  }

  /** Colours the picture; white leaves it as it is. */
  get color(): string {
    return this.displayObject.color
  }
  set color(value: string) {
    this.displayObject.color = value
  }

  override setup(entry: ChildBase): void {
    super.setup(entry)
    const { src, color, tile } = entry as ImageEntry
    if (tile) this.displayObject.tile = true
    if (color) this.color = color
    this.url = src
  }
}
