import { type Done, tell } from '@/engine/Callback'
import { type Animated, frameLoop } from '@/engine/FrameLoop'
import type { ChildBase, MovieClipEntry } from './format'
import { ImageView } from './ImageView'
import { WhileKept } from './WhileKept'

/** Pictures one after the other. Runs on off stage, as transitions do. */
export class MovieClip extends ImageView implements Animated {
  /** How fast the time of the clip goes. */
  timeScale = 1
  private frames: readonly string[] = []
  private frameMs = 0
  private time = 0
  private timesLeft = 0
  private done: Done | undefined | null
  private member: Animated = this
  private _playing = false

  get playing(): boolean {
    return this._playing
  }

  get isSeen(): boolean {
    return this.shown && this.displayObject.isInSight
  }

  /** Plays from the first frame, so many times, -1 without end; then rests on the last one and calls `done`. */
  play(done?: Done | null, times = 1): void {
    this.stop()
    if (!this.frames.length) return
    this.done = done
    this.timesLeft = times
    this.time = 0
    this._playing = true
    this.url = this.frames[0]
    this.member = times < 0 ? new WhileKept(this) : this
    frameLoop.add(this.member)
  }

  /** Stands still at the present frame, without `done`. */
  stop(): void {
    this._playing = false
    frameLoop.remove(this.member)
  }

  override dispose(): void {
    this.stop()
    super.dispose()
  }

  override setup(entry: ChildBase): void {
    const { frames, ms, still } = entry as MovieClipEntry
    super.setup(entry)
    this.frames = frames
    this.frameMs = ms
    if (still) this.url = frames[0]
    else this.play(null, -1)
  }

  advance(delta: number): void {
    const length = this.frames.length * this.frameMs
    this.time += delta * this.timeScale
    while (length > 0 && this.time >= length && this.timesLeft) {
      this.timesLeft--
      if (!this.timesLeft) {
        this.url = this.frames[this.frames.length - 1]
        this.stop()
        tell('movie clip', this.done)
        return
      }
      this.time -= length
    }
    this.url = this.frames[Math.floor(this.time / this.frameMs)]
  }
}
