import { type Ease, type EaseFunction, eases } from '@/engine/ease'
import type { StepEntry, StepProperty } from './format'
import { transitionProperties } from './transitionProperties'
import type { UIObject } from './UIObject'

type Values = readonly number[]

/** Values of a step that code has set in place of the declared ones. */
export interface Keys {
  from?: Values
  to?: Values
}

/** A step, with all that a frame needs of it. */
class Leg {
  private fromX = 0
  private fromY = 0
  private toX = 0
  private toY = 0
  private readonly ease: EaseFunction

  constructor(
    readonly at: number,
    private readonly ms: number,
    /** From then on another one may have its turn. */
    readonly until: number,
    { property, ease }: StepEntry,
  ) {
    // What shows or hides does so at the end.
    this.ease = property === 'visible' ? Math.floor : eases[(ease as Ease) ?? 'linear']
  }

  /** A single value counts for both axes. */
  lead(from: Values, to: Values): void {
    this.fromX = from[0]
    this.fromY = from[1] ?? from[0]
    this.toX = to[0]
    this.toY = to[1] ?? to[0]
  }

  /** Share of the way that it has covered. */
  shareAt(time: number): number {
    const passed = time - this.at
    if (passed >= this.ms) return 1
    return passed > 0 ? this.ease(passed / this.ms) : 0
  }

  xAt(share: number): number {
    return share === 1 ? this.toX : this.fromX + (this.toX - this.fromX) * share
  }

  yAt(share: number): number {
    return share === 1 ? this.toY : this.fromY + (this.toY - this.fromY) * share
  }
}

/**
 * The way that one property of an object takes in a transition. What stays the same is made ready when a play begins: a
 * frame spends its time on fetching things from the memory, so it must need few.
 */
export class Course {
  private readonly legs: readonly Leg[]
  private leg: Leg
  private readonly write: (target: UIObject, first: number, second: number) => void
  /** What stood there before the movement, for steps that begin at what they find. */
  private found: Values = []
  /** What the movement itself wrote last. */
  private x = Number.NaN
  private y = Number.NaN

  /** `order`: the indexes of its steps, by time. */
  constructor(
    private readonly target: UIObject,
    private readonly property: StepProperty,
    private readonly steps: readonly StepEntry[],
    private readonly order: readonly number[],
  ) {
    this.write = transitionProperties[property].write
    this.legs = order.map((index, place) => {
      const { at, ms } = steps[index]
      return new Leg(at, ms, steps[order[place + 1]]?.at ?? at + ms, steps[index])
    })
    this.leg = this.legs[0]
  }

  /** Whether somebody may see it. What the movement itself hides, it may also show again. */
  get isSeen(): boolean {
    return this.target.shownByPages && this.target.displayObject.isInSight
  }

  /** Takes the values for a new play. */
  begin(keys: Readonly<Record<number, Keys>>): void {
    const now = transitionProperties[this.property].read(this.target)
    // What an earlier play has left behind is no new start: every play has the same first frame.
    if (now[0] !== this.x || now[1] !== this.y) this.found = now
    let before = this.found
    this.order.forEach((index, place) => {
      const step = this.steps[index]
      const to = keys[index]?.to ?? step.to
      this.legs[place].lead(keys[index]?.from ?? step.from ?? before, to)
      before = to
    })
  }

  /** Brings the object to where it is at a moment. */
  show(time: number): void {
    let { leg } = this
    if (time < leg.at || time >= leg.until) leg = this.leg = this.legAt(time)
    const share = leg.shareAt(time)
    if (this.property === 'shake') {
      this.write(this.target, time < leg.at ? 0 : leg.xAt(1) * (1 - share), time)
      return
    }
    this.x = leg.xAt(share)
    this.y = leg.yAt(share)
    this.write(this.target, this.x, this.y)
  }

  private legAt(time: number): Leg {
    let place = this.legs.length - 1
    while (place > 0 && this.legs[place].at > time) place--
    return this.legs[place]
  }
}
