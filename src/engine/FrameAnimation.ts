import { type Animated, frameLoop } from './FrameLoop'
import { ImageSprite } from './ImageSprite'
import { loader } from './Loader'
import type { Texture } from './Texture'

/** Shows pictures one after the other, again and again. They are named by address and loaded when given. */
export class FrameAnimation extends ImageSprite implements Animated {
  /** Milliseconds that each picture shows. */
  interval = 100

  private _urls: readonly string[] = []
  private _at = 0
  private left = 0

  get urls(): readonly string[] {
    return this._urls
  }
  set urls(value: readonly string[]) {
    this._urls = value
    this.index = 0
    const missing = value.filter(url => !loader.getRes(url))
    if (missing.length) loader.load(missing, () => this.show(), undefined, 'image')
  }

  /** The picture that shows. */
  get index(): number {
    return this._at
  }
  set index(value: number) {
    this._at = value
    this.left = this.interval
    this.show()
  }

  /** Plays from the first picture on. */
  play(): this {
    this.index = 0
    frameLoop.add(this)
    return this
  }

  /** Stands still on the present picture. */
  stop(): this {
    frameLoop.remove(this)
    return this
  }

  advance(delta: number): void {
    this.left -= delta
    if (this.left > 0 || !this._urls.length) return
    // Pictures that a slow frame had no time for are skipped.
    const { interval } = this
    const steps = 1 + Math.floor(-this.left / interval)
    const left = this.left + steps * interval
    this.index = (this._at + steps) % this._urls.length
    this.left = left
  }

  override destroy(withChildren = true): void {
    this.stop()
    super.destroy(withChildren)
  }

  private show(): void {
    const texture = loader.getRes<Texture>(this._urls[this._at])
    if (texture && !this.destroyed) this.texture = texture
  }
}
