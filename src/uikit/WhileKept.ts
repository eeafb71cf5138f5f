import { type Animated, frameLoop } from '@/engine/FrameLoop'

/** So often it is asked whether a movement can be seen: the answer lies with all that is around it. */
const LOOK_MS = 250

/** A movement without an end, and whether somebody may see it. */
interface Endless extends Animated {
  readonly isSeen: boolean
}

/**
 * Lets something without an end take part in every frame in which it may be seen, but only as long as somebody else keeps
 * it: a view that is simply dropped must not live on in the frame loop.
 */
export class WhileKept implements Animated {
  private readonly kept: WeakRef<Endless>
  /** While it is seen, and so kept by the stage. */
  private seen: Endless | undefined
  private sinceLook = LOOK_MS

  constructor(moved: Endless) {
    this.kept = new WeakRef(moved)
  }

  advance(delta: number): void {
    this.sinceLook += delta
    if (this.sinceLook >= LOOK_MS) this.look()
    this.seen?.advance(delta)
  }

  private look(): void {
    this.sinceLook = 0
    const moved = this.seen ?? this.kept.deref()
    this.seen = moved?.isSeen ? moved : undefined
    if (!moved) frameLoop.remove(this)
  }
}
