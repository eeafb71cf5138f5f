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
  private readonly moved: WeakRef<Endless>

  constructor(moved: Endless) {
    this.moved = new WeakRef(moved)
  }

  advance(delta: number): void {
    const moved = this.moved.deref()
    if (!moved) frameLoop.remove(this)
    else if (moved.displayed) moved.advance(delta)
  }
}
