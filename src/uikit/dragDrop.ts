import { Point } from '@/engine/Point'
import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { StageEvent } from '@/engine/StageEvent'
import { EventUI } from './EventUI'
import { scrollTouch } from './scrollTouch'
import { UIObject } from './UIObject'

/** Points that a finger travels before it drags the draggable object that it pressed. */
const TRAVEL = 8

/** Lets one object at a time follow the finger: "fui_drag_move" on the way, "fui_drag_end" at the release. */
class DragDrop {
  private dragged: UIObject | undefined
  private pressed: UIObject | undefined
  private readonly last = new Point()
  private readonly next = new Point()

  start(object: UIObject): void {
    if (this.dragged) return
    const { pointer } = stage
    this.dragged = object
    this.last.set(pointer.x, pointer.y)
    pointer.cancelClick()
    scrollTouch.release()
    stage.on('mousemove', this, this.move).on('mouseup', this, this.lift)
  }

  /** Ends the drag without an event. */
  stop(object: UIObject): void {
    if (object !== this.dragged) return
    this.dragged = undefined
    stage.off('mousemove', this, this.move).off('mouseup', this, this.lift)
  }

  setDraggable(object: UIObject, on: boolean): void {
    if (on) object.on('mousedown', this, this.press, [object])
    else object.off('mousedown', this, this.press)
  }

  private press(object: UIObject, event: StageEvent): void {
    if (this.pressed) return
    this.pressed = object
    this.last.set(event.stageX, event.stageY)
    stage.on('mousemove', this, this.wait).on('mouseup', this, this.letGo)
  }

  private wait(event: StageEvent): void {
    if (Math.hypot(event.stageX - this.last.x, event.stageY - this.last.y) < TRAVEL) return
    const object = this.pressed
    this.letGo()
    object?.startDrag()
  }

  private letGo(): void {
    this.pressed = undefined
    stage.off('mousemove', this, this.wait).off('mouseup', this, this.letGo)
  }

  private move(event: StageEvent): void {
    const object = this.dragged!
    const space = object.displayObject.parent
    const { last, next } = this
    next.set(event.stageX, event.stageY)
    space?.globalToLocal(next)
    space?.globalToLocal(last)
    object.setXY(object.x + next.x - last.x, object.y + next.y - last.y)
    last.set(event.stageX, event.stageY)
    object.event(EventUI.DRAG_MOVE, event)
  }

  private lift(event: StageEvent): void {
    const object = this.dragged!
    this.stop(object)
    object.event(EventUI.DRAG_END, event)
  }
}

export const dragDrop = new DragDrop()

/** Gives dragged data to every UI object that listens for it, from what lies under the finger outwards. */
export function drop(event: StageEvent, data: unknown): void {
  const takers: UIObject[] = []
  for (let at: Sprite | undefined = event.target; at; at = at.parent)
    if (at.owner instanceof UIObject && at.hasListener(EventUI.DROP)) takers.push(at.owner)
  for (const taker of takers) {
    taker.focus()
    taker.event(
      EventUI.DROP,
      data,
      new StageEvent(EventUI.DROP, taker.displayObject, event.stageX, event.stageY),
    )
  }
}
