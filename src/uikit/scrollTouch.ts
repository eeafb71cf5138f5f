import { clock } from '@/engine/clock'
import { Point } from '@/engine/Point'
import { stage } from '@/engine/Stage'
import type { StageEvent } from '@/engine/StageEvent'
import { PullSpeed } from './PullSpeed'
import type { ScrollPane } from './ScrollPane'

/** Points that a finger travels before a press is a drag. */
const TRAVEL = 12

/**
 * Decides which scroll pane a finger moves. Panes inside each other all wait for the press to become a drag;
 * the innermost that scrolls in its direction, and has room there, takes it. From then on the press is no click.
 */
class ScrollTouch {
  /** Panes under the finger, innermost first. */
  private readonly waiting: ScrollPane[] = []
  private taken: ScrollPane | undefined
  /** Where the press began, on the stage; once a pane has taken it, where the finger is, in that pane's space. */
  private readonly at = new Point()
  private readonly next = new Point()
  private readonly speedX = new PullSpeed()
  private readonly speedY = new PullSpeed()

  serve(pane: ScrollPane): void {
    pane.owner.displayObject.on('mousedown', this, this.press, [pane])
    pane.owner.displayObject.on('mousewheel', this, this.wheel, [pane])
  }

  /** Another use of the finger, such as dragging an object, leaves all panes where they are. */
  release(): void {
    const { taken } = this
    this.taken = undefined
    this.waiting.length = 0
    stage.off('mousemove', this, this.move).off('mouseup', this, this.lift)
    taken?.letGo(0, 0)
  }

  private press(pane: ScrollPane, event: StageEvent): void {
    if (this.taken || !pane.touchScroll || !pane.measure()) return
    this.waiting.push(pane)
    this.at.set(event.stageX, event.stageY)
    stage.on('mousemove', this, this.move).on('mouseup', this, this.lift)
    // A finger on a rolling content stops it, and means nothing else.
    if (pane.catches()) this.take(pane, event.stageX, event.stageY)
  }

  private move(event: StageEvent): void {
    if (this.taken) {
      this.drag(this.taken, event)
      return
    }
    const x = event.stageX - this.at.x
    const y = event.stageY - this.at.y
    const travel = Math.max(Math.abs(x), Math.abs(y))
    if (travel < TRAVEL) return
    const pane = this.waiting.find(one => one.hasRoom(x, y)) ?? this.waiting.find(one => one.follows(x, y))
    if (!pane) return
    // From where the press became a drag, so that the content neither jumps nor stays behind a quick finger.
    const share = TRAVEL / travel
    this.take(pane, this.at.x + x * share, this.at.y + y * share)
    this.drag(pane, event)
  }

  /** A pane follows the finger from a point of the stage on. */
  private take(pane: ScrollPane, stageX: number, stageY: number): void {
    this.taken = pane
    // What was pressed lets go: the finger means the content now.
    stage.pointer.cancelClick()
    stage.pointer.leave()
    pane.hold()
    pane.owner.displayObject.globalToLocal(this.at.set(stageX, stageY))
    this.speedX.start(clock.now(), this.at.x)
    this.speedY.start(clock.now(), this.at.y)
  }

  private drag(pane: ScrollPane, event: StageEvent): void {
    const { at, next } = this
    pane.owner.displayObject.globalToLocal(next.set(event.stageX, event.stageY))
    this.speedX.add(clock.now(), next.x)
    this.speedY.add(clock.now(), next.y)
    pane.drag(next.x - at.x, next.y - at.y)
    at.set(next.x, next.y)
  }

  private lift(): void {
    const { taken } = this
    this.taken = undefined
    this.release()
    taken?.letGo(this.speedX.at(clock.now()), this.speedY.at(clock.now()))
  }

  private wheel(pane: ScrollPane, event: StageEvent): void {
    if (!pane.mouseWheelEnabled || !pane.measure()) return
    if (pane.roll(event.delta)) event.stopPropagation()
  }
}

export const scrollTouch = new ScrollTouch()
