import { clock } from './clock'
import { hitTest } from './hitTest'
import type { Sprite } from './Sprite'
import { bubble, StageEvent } from './StageEvent'
import { timer } from './Timer'

/** A tap that follows another one so soon, and no further from it, may be the second half of a double tap. */
const DOUBLE_TAP_MS = 350
const DOUBLE_TAP_REACH = 40
/** Nobody has seen and understood within this time what has come up under the finger. */
const SURPRISE_MS = 500
/** Within this time nobody has seen that a wait has ended: they tap on the same thing since nothing had happened. */
const REACTION_MS = 200
/** A phone that works longer on a tap keeps the player waiting. */
const NOTICED_MS = 100
/** Who still taps on a thing after this time, without a rest, means it. */
const INSISTING_MS = 1000

/** A click that somebody has heard. */
interface Tap {
  readonly x: number
  readonly y: number
  /** When it was pressed. */
  readonly time: number
  /** What heard it first; none once that has gone. */
  thing: Sprite | undefined
  readonly name: string
  readonly closes: boolean
  readonly isSecondHalf: boolean
  /** The player has waited for an answer since, or still does. */
  isServed: boolean
  /** When the finger last came back to the spot, heard or not, or a wait ended. */
  backAt: number
  /** What it has found there in place of the thing. */
  found?: { readonly thing: Sprite; readonly since: number }
}

/** The sprite and its parents, innermost first. */
function chain(sprite: Sprite | undefined): Sprite[] {
  const sprites: Sprite[] = []
  for (let at = sprite; at; at = at.parent) sprites.push(at)
  return sprites
}

/** The innermost sprite that does something at a click there. The stage only overhears what others do. */
const hearerOf = (sprite: Sprite): Sprite | undefined =>
  chain(sprite).find(one => one.parent && one.hasListener('click'))

/** Rows of a list are used again for something else, and have another name then. */
const nameOf = (thing: Sprite): string =>
  chain(thing)
    .map(({ name }) => name)
    .join()

/**
 * Turns presses, moves and releases into events on the sprites. Fires "mousedown", "mousemove", "mouseup",
 * "mousecancel", "mousewheel" and "click", which bubble, and "mouseover" and "mouseout", which each sprite hears
 * for itself when the pointer enters or leaves it and all that is in it, held or not. One finger counts at a time: the
 * newest, unless the one before it moves something. The one before may still click when it is lifted.
 *
 * A quick second tap that finds something else in the place of what the first one hit was not meant for it, and clicks
 * nothing. Nor do those that follow as quickly: a finger that taps one spot again and again has to rest first, or to insist.
 * So it is after a wait, too: it is quick as long as what the wait brought can't have been seen.
 */
export class Pointer {
  x = 0
  y = 0
  /** The finger that is down; none: undefined. */
  touchId: number | undefined
  /**
   * While a click is told: it is the second half of a double tap on the same thing, or comes before anybody can have seen
   * what the first tap has brought. Whoever wants more of the same taps so too, so few ask for it. If the first half has asked
   * the server for something, the second one isn't told at all, and of quick taps every other one counts.
   */
  isDoubleTap = false
  /** While a click is told: what hears it first. */
  clicked: Sprite | undefined

  private pressedAt = 0
  private last: Tap | undefined
  /** When the outcome of the last wait was on the screen. */
  private shownAt = Number.NEGATIVE_INFINITY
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

  /** The last tap did nothing, or its outcome has been seen: the next one is no second half of it. */
  forgetTap(): void {
    this.last = undefined
  }

  /** A sprite has gone with all in it. When it comes up again, it is another thing than what was tapped there. */
  forgetThing(sprite: Sprite): void {
    const { last } = this
    if (last && chain(last.thing).includes(sprite)) last.thing = undefined
  }

  /** The player waits for an answer to their last tap: its second half is not to ask again, nor to do anything else. */
  waitBegan(): void {
    if (this.last) this.last.isServed = true
  }

  /** A wait has ended. Whoever taps once more hasn't seen yet what it brings, however long ago the last tap was. */
  waitEnded(): void {
    this.shownAt = Number.POSITIVE_INFINITY
    if (this.last) this.last.backAt = this.shownAt
    // A slow phone needs long to make and draw a page. In the second frame from now it is on the screen.
    timer.frameOnce(2, this, this.outcomeShows)
  }

  private outcomeShows(): void {
    this.shownAt = clock.now()
    if (this.last) Object.assign(this.last, { backAt: this.shownAt, found: undefined })
  }

  down(x: number, y: number, touchId = 0): void {
    if (this.isDown && (touchId === this.touchId || !this.relieve())) return
    if (touchId === this.relieved?.touchId) this.relieved = undefined
    this.touchId = touchId
    this.pressedAt = clock.now()
    const target = this.moveTo(x, y)
    const { first } = this
    if (first) first.backAt = Math.max(first.backAt, this.pressedAt)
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
    const thing = hearerOf(clicked)
    if (thing && !this.note(thing)) return
    const began = clock.now()
    this.clicked = thing
    this.send('click', clicked, touchId)
    this.clicked = undefined
    this.isDoubleTap = false
    if (clock.now() - began > NOTICED_MS) this.waitEnded()
  }

  /** Remembers a tap on a thing. False: it was meant for what was there before. */
  private note(thing: Sprite): boolean {
    const { x, y, pressedAt: time, first, last } = this
    const name = nameOf(thing)
    // However wide it is: two thumbs may tap at its ends.
    const isSame = thing === last?.thing && name === last.name
    if (first && !isSame && this.hasChanged(first) && !(thing.closes && first.closes)) {
      if (first.found?.thing !== thing) first.found = { thing, since: time }
      if (time - first.found.since < INSISTING_MS) return false
    }
    const isUnseen = time - this.shownAt < REACTION_MS
    const isQuick = !last?.isSecondHalf && time - (last?.time ?? 0) < DOUBLE_TAP_MS
    const isSecondHalf = isSame && (isQuick || isUnseen)
    const isServed = isSecondHalf && last.isServed
    this.last = { x, y, time, thing, name, closes: thing.closes, isSecondHalf, isServed, backAt: time }
    this.isDoubleTap = isSecondHalf && !isServed
    return !isServed
  }

  /** The last tap, if the present one may belong to it: the finger has hardly moved, and not rested. */
  private get first(): Tap | undefined {
    const { last, x, y, pressedAt } = this
    const isNear = last && Math.hypot(x - last.x, y - last.y) < DOUBLE_TAP_REACH
    return isNear && pressedAt - last.backAt < SURPRISE_MS ? last : undefined
  }

  /** Whether something else lies now where a tap was. If not, a tap close by is meant for a neighbour. */
  private hasChanged({ x, y, thing, name }: Tap): boolean {
    return !thing || nameOf(thing) !== name || hearerOf(hitTest(this.root, x, y) ?? this.root) !== thing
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
