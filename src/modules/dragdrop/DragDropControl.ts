import { UILoader } from '@/common/uikit_extension/UILoader'
import { type Done, tell } from '@/engine/Callback'
import { Point } from '@/engine/Point'
import type { StageEvent } from '@/engine/StageEvent'
import { drop } from '@/uikit/dragDrop'
import { EventUI } from '@/uikit/EventUI'
import { root } from '@/uikit/root'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'

const ABOVE_ALL = 1000000

/** `onDrop` hears the end, whoever took the data. */
type Drag = [data: unknown, touchId?: number, onDrop?: Done | null, onMove?: Done | null]

/** What the finger carries: a picture, or an object inside. A picture that comes late stays under the finger. */
class DragAgent extends UILoader {
  private heldX = 0
  private heldY = 0

  constructor() {
    super()
    this.touchable = false
    this.sortingOrder = ABOVE_ALL
    this.setSize(100, 100)
    this.autoSize = true
  }

  /** Puts the point that the finger holds, in fractions of the size, at a point of the stage. */
  hold(x: number, y: number, heldX: number, heldY: number): void {
    this.heldX = heldX
    this.heldY = heldY
    const place = root.displayObject.globalToLocal(Point.create(x, y))
    this.setXY(place.x - this.width * heldX, place.y - this.height * heldY)
    place.recover()
  }

  protected override sizeChanged(width = 0, height = 0): void {
    super.sizeChanged()
    this.setXY(this.x - width * this.heldX, this.y - height * this.heldY)
  }
}

/** The one thing that is being dragged, with its data. Whoever takes it listens for "fui_drop". */
export class DragDropControl {
  static readonly getInstance = single(() => new DragDropControl())

  private readonly _agent = new DragAgent()
  private _sourceData: unknown
  private _icon: UIObject | undefined
  private _dropEndHandler: Done | undefined | null
  private _dropMoveHandler: Done | undefined | null

  constructor() {
    this._agent.on(EventUI.DRAG_MOVE, this, this.moved).on(EventUI.DRAG_END, this, this.ended)
  }

  get sourceData(): any {
    return this._sourceData
  }

  get dragAgent(): UILoader {
    return this._agent
  }

  get dragging(): boolean {
    return !!this._agent.parent
  }

  /** Drags a picture from where an object stands. */
  startDrag(source: UIObject, iconUrl: string, data: unknown, touchId?: number): void {
    const corner = source.displayObject.localToGlobal(Point.create())
    this.startDrag2(corner.x, corner.y, 0, 0, iconUrl, data, touchId)
    corner.recover()
  }

  /** Drags a picture. The finger, at a point of the stage, holds it at a point given in fractions of its size. */
  startDrag2(x: number, y: number, pivotX: number, pivotY: number, iconUrl: string, ...drag: Drag): void {
    if (this.dragging) return
    this._agent.url = iconUrl
    this.start(x, y, pivotX, pivotY, drag)
  }

  /** The same with an object, which ends with the drag. */
  startDrag3(x: number, y: number, pivotX: number, pivotY: number, object: UIObject, ...drag: Drag): void {
    if (this.dragging) return
    this._agent.url = ''
    this._agent.setSize(object.width, object.height)
    this._agent.displayObject.addChild(object.setXY(0, 0).displayObject)
    this._icon = object
    this.start(x, y, pivotX, pivotY, drag)
  }

  /** Ends the drag; nobody gets anything. */
  cancel(): void {
    if (!this.dragging) return
    this._agent.stopDrag()
    this.putDown()
  }

  private start(x: number, y: number, pivotX: number, pivotY: number, drag: Drag): void {
    const [data, touchId, onDrop, onMove] = drag
    this._sourceData = data
    this._dropEndHandler = onDrop
    this._dropMoveHandler = onMove
    root.addChild(this._agent)
    this._agent.hold(x, y, pivotX, pivotY)
    this._agent.startDrag(touchId)
  }

  private moved(event: StageEvent): void {
    if (this.dragging) tell('drag', this._dropMoveHandler, event)
  }

  private ended(event: StageEvent): void {
    if (!this.dragging) return
    const { _sourceData: data, _dropEndHandler: onDrop } = this
    this.putDown()
    drop(event, data)
    tell('drag', onDrop, event)
  }

  private putDown(): void {
    this._agent.removeFromParent()
    this._icon?.dispose()
    this._icon = this._sourceData = this._dropEndHandler = this._dropMoveHandler = undefined
  }
}
