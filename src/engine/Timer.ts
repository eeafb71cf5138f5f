import type { Handler } from './Callback'
import { clock } from './clock'
import { Round } from './Round'
import { guarded } from './report'

interface Armed {
  caller: unknown
  fn: Handler
  args: readonly unknown[]
  /** Milliseconds, or frames, between two calls; undefined: called once. */
  every: number | undefined
  /** When the call is due, as a time or as a frame's number. */
  due: number
  inFrames: boolean
}

const NO_ARGS: readonly unknown[] = []
/** How often the end of a frame serves calls that others at the frame's end asked for. */
const END_ROUNDS = 10

/** A call that waits for a number of frames counts as due just now. */
const dueTime = (one: Armed): number => (one.inFrames ? Number.POSITIVE_INFINITY : one.due)

/**
 * Calls later, in real time. A pair of caller and function has one timer: arming it again, in whatever
 * way, replaces the pending one. Nothing is ever called from inside the arming call.
 */
export class Timer {
  /** Milliseconds that the last frame took; never 0. */
  delta = 1000 / 60

  private readonly armed = new Round<Armed>()
  private readonly byCaller = new Map<unknown, Map<Handler, Armed>>()
  /** Kept from frame to frame, so that none makes anything new. */
  private readonly dueNow: (Armed | undefined)[] = []
  private readonly frameEnd: Armed[] = []
  private frame = 0
  private lastPass: number | undefined

  /** Milliseconds since an arbitrary moment. */
  get now(): number {
    return clock.now()
  }

  once(ms: number, caller: unknown, fn: Handler, args = NO_ARGS): void {
    this.arm({ caller, fn, args, every: undefined, due: clock.now() + Math.max(0, ms), inFrames: false })
  }

  /** First called after one interval; at most once a frame, and nothing is made up for. */
  loop(ms: number, caller: unknown, fn: Handler, args = NO_ARGS): void {
    const every = Math.max(1, ms)
    this.arm({ caller, fn, args, every, due: clock.now() + every, inFrames: false })
  }

  frameOnce(frames: number, caller: unknown, fn: Handler, args = NO_ARGS): void {
    this.arm({ caller, fn, args, every: undefined, due: this.frame + Math.max(1, frames), inFrames: true })
  }

  frameLoop(frames: number, caller: unknown, fn: Handler, args = NO_ARGS): void {
    const every = Math.max(1, frames)
    this.arm({ caller, fn, args, every, due: this.frame + every, inFrames: true })
  }

  clear(caller: unknown, fn: Handler): void {
    const own = this.byCaller.get(caller)
    const one = own?.get(fn)
    if (!own || !one) return
    this.armed.leave(one)
    own.delete(fn)
    if (!own.size) this.byCaller.delete(caller)
  }

  clearAll(caller: unknown): void {
    for (const one of this.byCaller.get(caller)?.values() ?? []) this.armed.leave(one)
    this.byCaller.delete(caller)
  }

  /** Called at the end of this frame, before drawing. Several requests of one pair make one call. */
  atFrameEnd(caller: unknown, fn: Handler, args = NO_ARGS): void {
    const known = this.frameEnd.find(one => one.caller === caller && one.fn === fn)
    if (known) known.args = args
    else this.frameEnd.push({ caller, fn, args, every: undefined, due: 0, inFrames: true })
  }

  /** Runs what is due, by due time, then by order of arming. The frame loop calls it once a frame. */
  runDue(now: number): void {
    this.delta = this.lastPass === undefined ? this.delta : Math.max(1, now - this.lastPass)
    this.lastPass = now
    this.frame++

    const due = this.dueNow
    const count = this.gatherDue(now)
    for (let at = 0; at < count; at++) {
      const one = due[at]!
      due[at] = undefined
      if (!this.armed.has(one)) continue
      // Whole intervals are skipped, so that a loop keeps its pace without calls to catch up.
      if (one.every === undefined) this.clear(one.caller, one.fn)
      else one.due += one.every * (Math.floor(((one.inFrames ? this.frame : now) - one.due) / one.every) + 1)
      guarded('timer', one.fn, one.caller, one.args)
    }
  }

  /** Puts what is due into `dueNow`, in its order; tells how many there are. */
  private gatherDue(now: number): number {
    const { dueNow: due, frame } = this
    const { list } = this.armed
    let count = 0
    for (let at = 0; at < list.length; at++) {
      const one = list[at]
      if (one.due > (one.inFrames ? frame : now)) continue
      let place = count++
      for (; place && dueTime(due[place - 1]!) > dueTime(one); place--) due[place] = due[place - 1]
      due[place] = one
    }
    return count
  }

  /** Runs the end-of-frame calls, and those that they ask for. The frame loop calls it once a frame. */
  runFrameEnd(): void {
    for (let round = 0; this.frameEnd.length && round < END_ROUNDS; round++)
      for (let left = this.frameEnd.length; left > 0; left--) {
        // Taken out one by one: what is requested while it still waits is not called twice.
        const { caller, fn, args } = this.frameEnd.shift()!
        guarded('frame end', fn, caller, args)
      }
  }

  private arm(one: Armed): void {
    this.clear(one.caller, one.fn)
    const own = this.byCaller.get(one.caller)
    if (own) own.set(one.fn, one)
    else this.byCaller.set(one.caller, new Map([[one.fn, one]]))
    this.armed.join(one)
  }
}

export const timer = new Timer()
