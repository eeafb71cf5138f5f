import type { Sprite } from '@/engine/Sprite'
import { stage } from '@/engine/Stage'
import { timer } from '@/engine/Timer'
import { ListBase } from '@/uikit/ListBase'
import type { UIObject } from '@/uikit/UIObject'

/** What an answer brings has come up within this time: rewards, a show, a question. */
const SETTLES_MS = 250
/** A finger that goes further scrolls. */
const REACH = 20

interface HeldTap {
  readonly x: number
  readonly y: number
  readonly thing: Sprite
  readonly look: string
}

const textsIn = (sprite: Sprite): string[] => [
  String((sprite as { text?: unknown }).text ?? ''),
  ...sprite.drawOrder.filter(one => one.visible).flatMap(textsIn),
]

/** Rows are used again, so a button in a row is known by what the row says. */
function lookOf(thing: Sprite): string {
  let row = thing
  for (let at: Sprite | undefined = thing; at; at = at.parent)
    if ((at.owner as UIObject | undefined)?.parent instanceof ListBase) row = at
  return [row.name, ...textsIn(row)].filter(Boolean).join()
}

/**
 * Taps that came while the player had to wait. They are given after the wait, one by one, as long as each finds what it was
 * meant for. One more on the thing that is being waited for is only impatience: nothing is paid twice.
 */
export class HeldTaps {
  private taps: HeldTap[] = []
  private isWaiting = false

  /** A finger has come down on the cover, which is out of its way for the moment. */
  add(): void {
    const { x, y } = stage.pointer
    const thing = stage.pointer.hearerAt(x, y)
    if (!thing || stage.pointer.isRepeated(thing) || this.taps.some(tap => tap.thing === thing)) return
    const tap = { x, y, thing, look: lookOf(thing) }
    this.taps.push(tap)
    stage.once('mouseup', tap, () => {
      if (Math.hypot(stage.pointer.x - x, stage.pointer.y - y) > REACH)
        this.taps = this.taps.filter(one => one !== tap)
    })
  }

  drop(): void {
    this.taps = []
    this.rest()
  }

  waitBegins(): void {
    this.isWaiting = true
    this.rest()
  }

  waitEnds(): void {
    this.isWaiting = false
    if (!this.taps.length) return
    timer.once(SETTLES_MS, this, this.give)
    // Who taps anew now has seen the outcome.
    stage.on('mousedown', this, this.drop)
  }

  private rest(): void {
    timer.clear(this, this.give)
    stage.off('mousedown', this, this.drop)
  }

  private give(): void {
    const { pointer } = stage
    const { x, y, thing, look } = this.taps.shift()!
    this.rest()
    if (pointer.isDown || pointer.hearerAt(x, y) !== thing || lookOf(thing) !== look) {
      this.taps = []
      return
    }
    pointer.down(x, y)
    pointer.up(x, y, 0, true)
    if (!this.isWaiting) this.waitEnds()
  }
}
