import { clock } from './clock'
import { hitTest } from './hitTest'
import type { Sprite } from './Sprite'
import { bubble, StageEvent } from './StageEvent'

/** A tap that follows another one so soon, and no further from it, belongs to it. */
const DOUBLE_TAP_MS = 350
const DOUBLE_TAP_REACH = 40
/** On another thing than the first one it is no wish for more of the same, so it may come later. */
const DOUBLE_TAP_ELSEWHERE_MS = 500

const NO_TAP = { x: 0, y: 0, time: Number.NEGATIVE_INFINITY, clicked: undefined as Sprite | undefined }

/** The sprite and its parents, innermost first. */
function chain(sprite: Sprite | undefined): Sprite[] {
  const sprites: Sprite[] = []
  for (let at = sprite; at; at = at.parent) sprites.push(at)
  return sprites
}

/**
 * Turns presses, moves and releases into events on the sprites. Fires "mousedown", "mousemove", "mouseup",
 * "mousecancel", "mousewheel" and "click", which bubble, and "mouseover" and "mouseout", which each sprite hears
 * for itself when the pointer enters or leaves it and all that is in it, held or not. One finger counts at a time: the newest,
 * unless the one before it moves something. The one before may still click when it is lifted.
 */
export class Pointer {
  x = 0
  y = 0
  /** The finger that is down; none: undefined. */
  touchId: number | undefined
  /**
   * While a click is told: it is the second half of a double tap. What lies there may have come up just now, and was not meant.
   */
  isDoubleTap = false

  private pressedAt = 0
  /** The first half of what may become a double tap. */
  private first = NO_TAP
  /** What the press hit, and its parents; a click needs one of them under the release. */
  private pressed: readonly Sprite[] = []
  private under: readonly Sprite[] = []
  /** The finger that a newer one has relieved, and what it pressed. */
  private relieved: { readonly touchId: number; readonly pressed: readonly Sprite[] } | undefined

  constructor(private readonly root: Sprite) {}

  get isDown(): boolean {
    return this.touchId !== undefined
  }

  /** What lies under the pointer; the root itself where nothing else does. */
  get target(): Sprite {
    return hitTest(this.root, this.x, this.y) ?? this.root
  }

  /** The press that is under way will not become a click: it has moved something. */
  cancelClick(): void {
    this.pressed = []
  }

  down(x: number, y: number, touchId = 0): void {
    if (this.isDown && (touchId === this.touchId || !this.relieve())) return
    if (touchId === this.relieved?.touchId) this.relieved = undefined
    this.touchId = touchId
    this.pressedAt = clock.now()
    const target = this.moveTo(x, y)
    this.pressed = chain(target)
    this.send('mousedown', target, touchId)
  }

  move(x: number, y: number, touchId = 0): void {
    if (this.isDown && touchId !== this.touchId) return
    this.send('mousemove', this.moveTo(x, y), touchId)
  }

  /** A finger that is lifted leaves what it touched; a mouse stays over it. */
  up(x: number, y: number, touchId = 0, leaves = false): void {
    if (touchId === this.relieved?.touchId) this.clickRelieved(x, y)
    if (touchId !== this.touchId) return
    const target = this.moveTo(x, y)
    this.touchId = undefined
    this.send('mouseup', target, touchId)
    const { pressed } = this
    this.pressed = []
    this.click(target, pressed, touchId)
    if (leaves) this.leave()
  }

  /** The system took the finger away: "mousecancel", then a release without a click. */
  cancel(touchId = 0): void {
    if (touchId === this.relieved?.touchId) this.relieved = undefined
    if (touchId !== this.touchId) return
    this.cancelClick()
    this.send('mousecancel', this.target, touchId)
    this.up(this.x, this.y, touchId, true)
  }

  /** The pointer is over nothing any more. */
  leave(): void {
    this.hover([])
  }

  wheel(x: number, y: number, delta: number): void {
    bubble(new StageEvent('mousewheel', this.moveTo(x, y), x, y, 0, delta))
  }

  /** Ends the press under way for the sake of a new one. False: the finger moves something, and keeps it. */
  private relieve(): boolean {
    const { pressed, touchId } = this
    if (!pressed.length || touchId === undefined) return false
    this.cancel(touchId)
    this.relieved = { touchId, pressed }
    return true
  }

  private clickRelieved(x: number, y: number): void {
    const { touchId, pressed } = this.relieved!
    const { x: newerX, y: newerY } = this
    this.relieved = undefined
    this.x = x
    this.y = y
    this.click(this.target, pressed, touchId)
    this.x = newerX
    this.y = newerY
  }

  private click(target: Sprite, pressed: readonly Sprite[], touchId: number): void {
    const clicked = chain(target).find(sprite => pressed.includes(sprite))
    if (!clicked) return
    const { first } = this
    this.isDoubleTap = this.belongsToFirst(clicked)
    if (!this.isDoubleTap) this.first = { x: this.x, y: this.y, time: this.pressedAt, clicked }
    // Whoever taps on and on wants more of the same with every second tap at least.
    else if (clicked === first.clicked) this.first = NO_TAP
    this.send('click', clicked, touchId)
    this.isDoubleTap = false
  }

  private belongsToFirst(sprite: Sprite): boolean {
    const { x, y, time, clicked } = this.first
    const longest = sprite === clicked ? DOUBLE_TAP_MS : DOUBLE_TAP_ELSEWHERE_MS
    return this.pressedAt - time < longest && Math.hypot(this.x - x, this.y - y) < DOUBLE_TAP_REACH
  }

  private send(type: string, target: Sprite, touchId: number): void {
    bubble(new StageEvent(type, target, this.x, this.y, touchId))
  }

  private moveTo(x: number, y: number): Sprite {
    this.x = x
    this.y = y
    const { target } = this
    if (target !== this.under[0]) this.hover(chain(target))
    return target
  }

  private hover(now: readonly Sprite[]): void {
    const before = this.under
    this.under = now
    for (const sprite of before) if (!now.includes(sprite)) this.tell('mouseout', sprite, before[0])
    for (const sprite of now) if (!before.includes(sprite)) this.tell('mouseover', sprite, now[0])
  }

  private tell(type: string, sprite: Sprite, target: Sprite): void {
    if (!sprite.hasListener(type)) return
    const event = new StageEvent(type, target, this.x, this.y, this.touchId ?? 0)
    event.currentTarget = sprite
    sprite.event(type, event)
  }
}
