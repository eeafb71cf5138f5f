import { type Done, tell } from '@/engine/Callback'
import { type Ease, eases } from '@/engine/ease'
import { type Animated, frameLoop } from '@/engine/FrameLoop'
import type { Component } from './Component'
import type { StepEntry, TransitionEntry } from './format'
import { planOf, type Track, type TransitionPlan } from './transitionPlan'
import { transitionProperties } from './transitionProperties'
import type { UIObject } from './UIObject'
import { WhileKept } from './WhileKept'

type Values = readonly number[]

/** Values of a step that code has set in place of the declared ones. */
interface Keys {
  from?: Values
  to?: Values
}

/**
 * A movement of a component's children, as the view declares it. It runs on, and ends, when the component
 * leaves the stage: `done` is often the clean-up. Only one without an end waits there.
 */
export class Transition implements Animated {
  readonly name: string
  private plan: TransitionPlan | undefined
  /** By step; a new record at every change, so that a play under way keeps its own. */
  private keys: Readonly<Record<number, Keys>> = {}
  private playedKeys = this.keys
  /** By track: what stood there before the movement, for steps that begin at what they find. */
  private readonly found: Values[] = []
  /** By track: what the movement itself wrote last. */
  private readonly written: [number, number][] = []
  private hooks: Map<string, Done> | undefined

  private time = 0
  private nextMark = 0
  private timesLeft = 0
  private done: Done | undefined | null
  private member: Animated = this
  private _playing = false
  private paused = false
  /** Counts plays and stops, so that a hook that starts or stops anew ends the round it was called in. */
  private turn = 0

  constructor(
    private readonly entry: TransitionEntry,
    private readonly owner: Component,
    private readonly children: readonly UIObject[],
  ) {
    this.name = entry.name
    for (const { property, child } of entry.steps)
      if (property === 'scale' || property === 'rotation') this.target(child).pivot(0.5)
  }

  get playing(): boolean {
    return this._playing
  }

  get displayed(): boolean {
    return this.owner.displayObject.displayed
  }

  /** Length in milliseconds. */
  get duration(): number {
    return this.planned.duration
  }

  /**
   * Plays from the first frame, so many times, -1 without end; `delay` is in seconds. Playing again drops the
   * earlier `done`.
   */
  play(done?: Done | null, times = 1, delay = 0): void {
    this.begin()
    this.done = done
    this.timesLeft = times || 1
    this.time = -delay * 1000
    this._playing = true
    this.show(0)
    this.member = this.timesLeft < 0 ? new WhileKept(this) : this
    frameLoop.add(this.member)
  }

  playAuto(): void {
    const { auto, page } = this.entry
    if (auto && (!page || this.owner.getController(page.controller)?.selectedIndex === page.page))
      this.play(null, auto)
  }

  /** A controller of the owner stands on another page. */
  pageChanged(controller: string): void {
    if (this.entry.page?.controller !== controller) return
    this.stop()
    this.playAuto()
  }

  /** Ends the play at the last frame, without `done`. */
  stop(): void {
    if (!this._playing) return
    this.end()
    this.show(this.duration)
  }

  /** Ends the play, without `done`, and shows the first frame. */
  toStart(): void {
    this.begin()
    this.show(0)
  }

  pause(): void {
    this.paused = true
  }

  resume(): void {
    this.paused = false
  }

  /** Gives the key frame at a label other values from the next play on: x and y, or one value. */
  setLabel(label: string, ...values: number[]): void {
    const changed = { ...this.keys }
    this.entry.steps.forEach((step, index) => {
      if (step.label === label) changed[index] = { ...changed[index], from: values }
      if (step.endLabel === label) changed[index] = { ...changed[index], to: values }
    })
    this.keys = changed
  }

  /** Calls the handler whenever a play reaches the label; none takes it off. */
  hook(label: string, handler: Done | undefined | null): void {
    this.hooks ??= new Map()
    if (handler) this.hooks.set(label, handler)
    else this.hooks.delete(label)
  }

  advance(delta: number): void {
    const { turn } = this
    let left = delta
    while (this._playing && !this.paused && turn === this.turn) {
      const mark = this.planned.marks[this.nextMark]
      const goal = Math.min(mark?.time ?? this.duration, this.duration)
      if (this.time + left < goal) {
        this.time += left
        this.show(this.time)
        return
      }
      left -= goal - this.time
      this.time = goal
      this.show(goal)
      if (mark) this.pass(mark.label)
      else if (!this.roundEnded()) return
    }
  }

  private pass(label: string): void {
    this.nextMark++
    tell(`transition ${this.name}`, this.hooks?.get(label))
  }

  /** Starts the next round; false when that was the last one. */
  private roundEnded(): boolean {
    if (this.timesLeft > 0) this.timesLeft--
    if (!this.timesLeft) {
      this.end()
      tell(`transition ${this.name}`, this.done)
      return false
    }
    this.time = 0
    this.nextMark = 0
    return this.duration > 0
  }

  private begin(): void {
    this.end()
    this.playedKeys = this.keys
    this.nextMark = 0
    this.readFound()
  }

  /** What an earlier play has left behind is no new start: every play has the same first frame. */
  private readFound(): void {
    this.planned.tracks.forEach(({ property, child }, index) => {
      const now = transitionProperties[property].read(this.target(child))
      const written = this.written[index]
      if (now[0] !== written?.[0] || now[1] !== written[1]) this.found[index] = now
    })
  }

  /** Ends the play where it is, without `done`. */
  end(): void {
    this.turn++
    this._playing = false
    this.paused = false
    frameLoop.remove(this.member)
  }

  private get planned(): TransitionPlan {
    this.plan ??= planOf(this.entry)
    return this.plan
  }

  private target(child: number | undefined): UIObject {
    return child === undefined ? this.owner : this.children[child]
  }

  // --- the picture at a moment ---

  private show(time: number): void {
    const { tracks } = this.planned
    for (let number = 0; number < tracks.length; number++) this.showTrack(tracks[number], number, time)
  }

  private showTrack(track: Track, number: number, time: number): void {
    const { steps } = this.entry
    let at = 0
    while (at + 1 < track.steps.length && steps[track.steps[at + 1]].at <= time) at++
    const index = track.steps[at]
    const step = steps[index]
    const before = at ? this.goal(track.steps[at - 1]) : this.found[number]
    const from = this.playedKeys[index]?.from ?? step.from ?? before
    const to = this.goal(index)
    const share = progress(step, time)
    const target = this.target(track.child)
    const { write } = transitionProperties[track.property]
    if (track.property === 'shake') {
      write(target, time < step.at ? 0 : to[0] * (1 - share), time)
      return
    }
    const written = this.written[number] ?? [0, 0]
    this.written[number] = written
    written[0] = between(from, to, 0, share)
    written[1] = between(from, to, 1, share)
    write(target, written[0], written[1])
  }

  private goal(index: number): Values {
    return this.playedKeys[index]?.to ?? this.entry.steps[index].to
  }
}

/** Share of the way that a step has covered; what shows or hides does so at its end. */
function progress(step: StepEntry, time: number): number {
  const share = step.ms > 0 ? Math.min(Math.max((time - step.at) / step.ms, 0), 1) : time >= step.at ? 1 : 0
  if (share === 1 || step.property === 'visible') return Math.floor(share)
  return eases[(step.ease as Ease) ?? 'linear'](share)
}

/** A single value counts for both axes. */
function between(from: Values, to: Values, axis: 0 | 1, share: number): number {
  const start = from[axis] ?? from[0]
  const end = to[axis] ?? to[0]
  return share === 1 ? end : start + (end - start) * share
}
