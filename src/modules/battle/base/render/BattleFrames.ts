import { type Animated, frameLoop } from '@/engine/FrameLoop'
import { TweenControl } from '@/uikit/uikit_extension_core/tween/TweenControl'
import { single } from '@/utils/single'
import { BattleLoop } from '../BattleLoop'
import type { ITick } from '../ITick'
import { PveTweenControl } from '../tween/PveTweenControl'

/** What is shown jumps no further in one frame, however long the page was hidden. */
const LONGEST_FRAME_MS = 100

/** What is seen to move between two ticks. */
export interface Moving {
  move(elapsedMs: number): void
}

/** Members come and go in every frame: one that leaves makes a gap, which the end of the round closes. */
class Members<Member> {
  readonly list: (Member | undefined)[] = []

  add(member: Member): void {
    if (!this.list.includes(member)) this.list.push(member)
  }

  remove(member: Member): void {
    const at = this.list.indexOf(member)
    if (at >= 0) this.list[at] = undefined
  }

  closeGaps(): void {
    const { list } = this
    let kept = 0
    for (let at = 0; at < list.length; at++) if (list[at]) list[kept++] = list[at]
    list.length = kept
  }
}

/**
 * The battle's frames. Each brings the ticker its time. Then all that show the battle have a turn if it has changed, and in
 * every frame those that move. They get battle milliseconds, and 0 during a pause.
 */
export class BattleFrames implements Animated {
  static readonly getInstance = single(() => new BattleFrames())

  /** How many battle milliseconds pass in a real one; 0 during a pause. */
  speed = 1
  /** The battle has changed, or what the player does with it. Ticks needn't say so, nor actions during a pause. */
  hasNews = false
  /** While it says so, no time passes. Unlike a pause, nobody has to end it. */
  isHeld = (): boolean => false

  private ticker: ITick | undefined
  private seenTicks = 0
  private sinceNews = 0
  private readonly members = new Members<ITick>()
  private readonly moving = new Members<Moving>()

  get count(): number {
    return [...this.members.list, ...this.moving.list].filter(Boolean).length
  }

  start(ticker: ITick): void {
    this.ticker = ticker
    this.speed = 1
    frameLoop.add(this)
  }

  stop(): void {
    this.ticker = undefined
    frameLoop.remove(this)
  }

  /** One that joins during a frame still has its turn in it. */
  add(member: ITick): void {
    this.members.add(member)
    this.hasNews = true
  }

  remove(member: ITick): void {
    this.members.remove(member)
  }

  addMoving(one: Moving): void {
    this.moving.add(one)
  }

  removeMoving(one: Moving): void {
    this.moving.remove(one)
  }

  advance(delta: number): void {
    const gameSpeed = this.isHeld() ? 0 : TweenControl.getInstance().speed
    const loop = BattleLoop.getInstance()
    const ticksBefore = loop.ticks
    this.ticker?.refresh(delta * gameSpeed)

    const { isStop, speed } = PveTweenControl.getInstance()
    const speedBefore = this.speed
    this.speed = isStop ? 0 : gameSpeed * speed
    const elapsedMs = Math.min(delta, LONGEST_FRAME_MS) * this.speed
    this.sinceNews += elapsedMs
    // A tick is work enough for a frame, if the next one has none.
    const canWait =
      ticksBefore === this.seenTicks && loop.ticks !== ticksBefore && !loop.ticksAfter(elapsedMs)
    const isAwaited =
      this.hasNews || loop.ticks !== this.seenTicks || this.speed !== speedBefore || !this.speed
    if (isAwaited && !canWait) this.tellNews()

    const { list } = this.moving
    for (let at = 0; at < list.length; at++) list[at]?.move(elapsedMs)
    this.moving.closeGaps()
  }

  private tellNews(): void {
    const { members, sinceNews } = this
    const { list } = members
    for (let at = 0; at < list.length; at++) list[at]?.refresh(sinceNews)
    members.closeGaps()
    this.seenTicks = BattleLoop.getInstance().ticks
    this.sinceNews = 0
    this.hasNews = false
  }
}
