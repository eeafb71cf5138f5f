import { type Animated, frameLoop } from '@/engine/FrameLoop'

/** So often it is seen whether a view has come to the stage: asking a `WeakRef` is slow. */
const LOOK_MS = 100

/** A movement without an end, and whether its view is on the stage. */
interface Endless extends Animated {
  readonly displayed: boolean
}

/**
 * Lets something without an end take part in every frame in which it may be seen, but only as long as somebody else keeps
 * it: a view that is simply dropped must not live on in the frame loop.
 */
export class WhileKept implements Animated {
  private readonly kept: WeakRef<Endless>
  /** While the stage keeps it. */
  private shown: Endless | undefined
  private sinceLook = LOOK_MS

  constructor(moved: Endless) {
    this.kept = new WeakRef(moved)
  }

  advance(delta: number): void {
    this.sinceLook += delta
    if (!this.shown && this.sinceLook < LOOK_MS) return
    this.sinceLook = 0
    const moved = this.shown ?? this.kept.deref()
    this.shown = moved?.displayed ? moved : undefined
    if (!moved) frameLoop.remove(this)
    this.shown?.advance(delta)
  }
}
