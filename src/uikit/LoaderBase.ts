import { clock } from '@/engine/clock'
import { ImageSprite } from '@/engine/ImageSprite'
import { loader } from '@/engine/Loader'
import type { Texture } from '@/engine/Texture'
import { timer } from '@/engine/Timer'
import { tweens } from '@/engine/Tweens'
import { contentUrl } from './assets'
import type { ChildBase, LoaderEntry } from './format'
import { findPicture, isKitAddress } from './packages'
import { UIObject } from './UIObject'

/** A picture that a broken line kept back is asked for again after this time. */
const AGAIN_MS = 5000
/** A picture for which the player has waited longer fades in. */
const LATE_MS = 60
const FADE_MS = 150

/**
 * Shows the picture at an address that code sets, and nothing until it has come. Subclasses bring pictures that
 * aren't the kit's own: `externalLoad` asks for the one at `address`, `externalLoaded` or `externalFailed` answers.
 */
export class LoaderBase extends UIObject {
  fill: LoaderEntry['fill'] = 'fit'
  /** The address in use; `externalLoad` may put a better one here. */
  protected address = ''
  private failed = false
  private _autoSize = false
  private picture: ImageSprite | undefined

  /** "" or nothing clears at once. The same address again does nothing, unless it failed. */
  get url(): string {
    return this.address
  }
  set url(value: string | undefined | null) {
    const address = value ?? ''
    if (address === this.address && !this.failed) return
    const cameOrWent = !address !== !this.address
    this.address = address
    this.failed = false
    this.texture = undefined
    if (isKitAddress(address)) {
      this.texture = findPicture(address)
      this.failed = !this.texture
    } else if (address) this.externalLoad()
    // An empty picture takes no room in a line.
    if (cameOrWent) this.parent?.childResized(this)
  }

  /** The picture that shows; nothing while there is none. */
  get texture(): Texture | undefined {
    return this.picture?.texture
  }
  set texture(value: Texture | undefined | null) {
    if (!value && !this.picture) return
    if (!this.picture) {
      this.picture = this.displayObject.addChildAt(new ImageSprite(), 0)
      this.picture.inner = true
    }
    this.picture.texture = value ?? undefined
    this.fitPicture()
  }

  /** On: the loader takes the size of its picture. */
  get autoSize(): boolean {
    return this._autoSize
  }
  set autoSize(value: boolean) {
    this._autoSize = value
    this.fitPicture()
  }

  /** Asks for a picture that isn't the kit's own. */
  protected externalLoad(): void {
    const { address } = this
    const asked = clock.now()
    loader.load(
      contentUrl(address),
      (texture?: Texture) => {
        if (!texture) return this.externalFailed(address)
        this.externalLoaded(texture, address)
        if (address === this.address && clock.now() - asked > LATE_MS) this.fadeIn()
      },
      null,
      'image',
    )
  }

  /** The picture has come. An answer for an address that is no longer set is ignored. */
  protected externalLoaded(texture: Texture, address = this.address): void {
    if (!address || address !== this.address || isKitAddress(address)) return
    this.failed = false
    this.texture = texture
  }

  protected externalFailed(address = this.address): void {
    if (!address || address !== this.address || isKitAddress(address)) return
    this.failed = true
    this.texture = undefined
    // The loader has a texture for it, though without a picture: only the line was broken.
    if (loader.getRes(contentUrl(address))) timer.once(AGAIN_MS, this, this.tryAgain)
  }

  override setup(entry: ChildBase): void {
    super.setup(entry)
    const { fill, src } = entry as LoaderEntry
    this.fill = fill
    if (src) this.url = src
  }

  protected override sizeChanged(): void {
    this.fitPicture()
  }

  private fadeIn(): void {
    if (!this.picture) return
    this.picture.alpha = 0
    tweens.to(this.picture, { alpha: 1 }, FADE_MS)
  }

  private tryAgain(): void {
    if (this.failed && this.displayObject.displayed) this.url = this.address
  }

  private fitPicture(): void {
    const { picture, texture } = this
    if (!picture || !texture) return
    if (this._autoSize) this.setSize(texture.width, texture.height)
    let { width, height } = texture
    if (this.fill === 'fill') {
      width = this.width
      height = this.height
    } else if (this.fill !== 'free') {
      const scale = Math.min(this.width / width, this.height / height)
      width *= scale
      height *= scale
    }
    const x = this.fill === 'fit left' ? 0 : (this.width - width) / 2
    picture.size(width, height).pos(x, (this.height - height) / 2)
  }
}
