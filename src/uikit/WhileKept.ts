import { type Animated, frameLoop } from '@/engine/FrameLoop'

/**
 * Lets something without an end take part in every frame, but only as long as somebody else keeps it:
 * a view that is simply dropped must not live on in the frame loop.
 */
export class WhileKept implements Animated {
  private readonly moved: WeakRef<Animated>

  constructor(moved: Animated) {
    this.moved = new WeakRef(moved)
  }

  advance(delta: number): void {
    const moved = this.moved.deref()
    if (moved) moved.advance(delta)
    else frameLoop.remove(this)
  }
}
