import type { SkeletonNode } from './canvas/SkeletonNode'
import { drawing } from './drawing'
import { type Animated, frameLoop } from './FrameLoop'
import { Point } from './Point'
import type { Skeleton } from './Skeleton'
import { Sprite } from './Sprite'
import type { AnimationEntry } from './skeletonFormat'
import { place, poseAt } from './skeletonPose'

/**
 * Shows a skeleton and moves it. Fires "label" with the label that the animation reaches, and "stopped" when an
 * animation ends; its last frame stays. It plays on without a parent, and without anything that draws.
 */
export class SkeletonPlayer extends Sprite implements Animated {
  declare readonly node: SkeletonNode | undefined

  /** How many are drawn; 0: as many as the display shows. */
  protected readonly posesPerSecond: number = 0

  private skeleton: Skeleton | undefined
  private animation: AnimationEntry | undefined
  private loops: boolean | undefined
  /** In an object of its own for the reason that `Spot` of `SpriteLook.ts` tells. */
  private readonly head = { time: 0, speed: 1 }
  private _mirrored = false
  /** Counts the plays: a listener may begin another one in the middle of a step. */
  private plays = 0

  get speed(): number {
    return this.head.speed
  }
  set speed(value: number) {
    this.head.speed = value
  }

  /** What it plays; writing it stops the present animation. */
  get templet(): Skeleton | undefined {
    return this.skeleton
  }
  set templet(value: Skeleton | undefined) {
    this.halt()
    this.skeleton = value
    this.animation = undefined
    this.show()
  }

  /** Milliseconds that the present animation lasts at speed 1. */
  get length(): number {
    return this.animation?.length ?? 0
  }

  /** Left and right changed. */
  get mirrored(): boolean {
    return this._mirrored
  }
  set mirrored(value: boolean) {
    if (value === this._mirrored) return
    this._mirrored = value
    this.show()
  }

  /**
   * Plays an animation, by name or index, from its beginning. Unless `loops` says whether it begins again at
   * its end, it does so while nobody listens to "stopped".
   */
  play(animation?: string | number, loops?: boolean): void {
    this.animation = this.skeleton?.animation(animation)
    if (!this.animation) return
    this.loops = loops
    this.head.time = 0
    this.plays++
    this.resume()
    this.show()
  }

  pause(): void {
    frameLoop.remove(this)
  }

  /** Goes on where it was paused. */
  resume(): void {
    if (this.animation) frameLoop.add(this)
  }

  advance(delta: number): void {
    const { animation, plays, head } = this
    if (!animation) return
    const { time, speed } = head
    const reached = time + delta * speed
    const poses = this.posesPerSecond / 1000
    const isNewPose = poses ? Math.floor(reached * poses) !== Math.floor(time * poses) : reached !== time
    if (isNewPose) this.node?.changed()
    if (reached < animation.length) {
      head.time = reached
      if (animation.labels) this.tellLabels(time, reached)
      return
    }
    this.head.time = animation.length
    this.tellLabels(time, Number.POSITIVE_INFINITY)
    if (plays !== this.plays) return
    if (this.loops ?? !this.hasListener('stopped')) {
      // After a long frame, as on a hidden page, whole rounds may be missing. Their labels aren't told.
      const { length, again = 0 } = animation
      this.head.time = again + ((reached - length) % (length - again || 1))
      this.tellLabels(again, this.head.time)
    } else {
      this.halt()
      this.event('stopped')
    }
  }

  /** Where a named point of the skeleton stands now, seen from the player's origin; the origin if it has none. */
  point(name: string, out = new Point()): Point {
    const { skeleton, animation } = this
    const point = skeleton?.file?.points[name]
    if (!point) return out.set(0, 0)
    const pose = new Float64Array(skeleton.file!.bones.length * 6)
    const found = new Float64Array(2)
    poseAt(skeleton.file!, animation ?? { length: 0 }, this.head.time, pose)
    place(pose, point.bone, point.x, point.y, found, 0)
    return out.set(this._mirrored ? -found[0] : found[0], found[1])
  }

  override destroy(withChildren = true): void {
    this.halt()
    super.destroy(withChildren)
  }

  protected override createNode(): SkeletonNode | undefined {
    return drawing.renderer?.createSkeleton()
  }

  private halt(): void {
    this.plays++
    this.pause()
  }

  private show(): void {
    this.node?.show(this.skeleton, this.animation, this.head, this._mirrored)
  }

  private tellLabels(from: number, to: number): void {
    const { animation, plays } = this
    if (!animation?.labels) return
    for (let i = 0; i < animation.labels.length; i++) {
      const label = animation.labels[i]
      if (label.at >= from && label.at < to && plays === this.plays) this.event('label', label)
    }
  }
}
