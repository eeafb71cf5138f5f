import { type Animated, frameLoop } from '@/engine/FrameLoop'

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
  /** Known by itself as long as the stage keeps it: asking a `WeakRef` in every frame is slow. */
  private shown: Endless | undefined

  constructor(moved: Endless) {
    this.kept = new WeakRef(moved)
  }

  advance(delta: number): void {
    const moved = this.shown ?? this.kept.deref()
    this.shown = moved?.displayed ? moved : undefined
    if (!moved) frameLoop.remove(this)
    this.shown?.advance(delta)
  }
}
