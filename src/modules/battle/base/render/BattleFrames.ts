import { type Animated, frameLoop } from '@/engine/FrameLoop'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import { single } from '@/utils/single'
import { BattleLoop } from '../BattleLoop'
import type { ITick } from '../ITick'
import { PveTweenControl } from '../tween/PveTweenControl'

/** What is shown jumps no further in one frame, however long the page was hidden. */
const LONGEST_FRAME_MS = 100

/**
 * The battle's frames. Each brings the ticker its time, then gives a turn to all that show the battle, also during a
 * pause: they get battle milliseconds, and 0 while it lasts.
 */
export class BattleFrames implements Animated {
  static readonly getInstance = single(() => new BattleFrames())

  /** How many battle milliseconds pass in a real one; 0 during a pause. */
  speed = 1
  /** Counts the frames before which records may have changed: ticks change them, and in a pause the player's actions. */
  news = 0
  /** While it says so, no time passes. Unlike a pause, nobody has to end it. */
  isHeld = (): boolean => false

  private ticker: ITick | undefined
  private seenTicks = 0
  /** Members come and go in every frame: one that leaves makes a gap, which the next round closes. */
  private readonly members: (ITick | undefined)[] = []

  get count(): number {
    return this.members.filter(Boolean).length
  }

  start(ticker: ITick): void {
    this.ticker = ticker
    this.speed = 1
    frameLoop.add(this)
    frameLoop.workAhead = () => BattleLoop.getInstance().workAhead()
  }

  stop(): void {
    this.ticker = undefined
    frameLoop.remove(this)
    frameLoop.workAhead = undefined
  }

  /** One that joins during a frame still has its turn in it. */
  add(member: ITick): void {
    if (!this.members.includes(member)) this.members.push(member)
  }

  remove(member: ITick): void {
    const at = this.members.indexOf(member)
    if (at >= 0) this.members[at] = undefined
  }

  advance(delta: number): void {
    const { members } = this
    const gameSpeed = this.isHeld() ? 0 : TweenControl.getInstance().speed
    this.ticker?.refresh(delta * gameSpeed)

    const { isStop, speed } = PveTweenControl.getInstance()
    const { ticks } = BattleLoop.getInstance()
    const speedBefore = this.speed
    this.speed = isStop ? 0 : gameSpeed * speed
    if (ticks !== this.seenTicks || this.speed !== speedBefore || !this.speed) this.news++
    this.seenTicks = ticks
    const elapsedMs = Math.min(delta, LONGEST_FRAME_MS) * this.speed
    for (let at = 0; at < members.length; at++) members[at]?.refresh(elapsedMs)

    let kept = 0
    for (let at = 0; at < members.length; at++) if (members[at]) members[kept++] = members[at]
    members.length = kept
  }
}
