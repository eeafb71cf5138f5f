import { type Done, tell } from '@/engine/Callback'
import { type Animated, frameLoop } from '@/engine/FrameLoop'
import type { Component } from './Component'
import { Course, type Keys } from './Course'
import type { TransitionEntry } from './format'
import { planOf, type TransitionPlan } from './transitionPlan'
import type { UIObject } from './UIObject'
import { WhileKept } from './WhileKept'

/**
 * A movement of a component's children, as the view declares it. It runs on, and ends, when the component
 * leaves the stage: `done` is often the clean-up. Only one without an end waits while nobody can see it.
 */
export class Transition implements Animated {
  readonly name: string
  private plan: TransitionPlan | undefined
  /** Made for the first play: most transitions of a view never have one. */
  private courses: readonly Course[] | undefined
  /** By step, for the next play. */
  private readonly keys: Record<number, Keys> = {}
  private hooks: Map<string, Done> | undefined

  private time = 0
  /** When the next label comes, or the end. */
  private goal = 0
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

  get isSeen(): boolean {
    return this.courses!.some(course => course.isSeen)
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
    const { keys } = this
    this.entry.steps.forEach((step, index) => {
      if (step.label === label) keys[index] = { ...keys[index], from: values }
      if (step.endLabel === label) keys[index] = { ...keys[index], to: values }
    })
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
      const { goal } = this
      if (this.time + left < goal) {
        this.time += left
        this.show(this.time)
        return
      }
      left -= goal - this.time
      this.time = goal
      this.show(goal)
      const mark = this.planned.marks[this.nextMark]
      if (mark) this.pass(mark.label)
      else if (!this.roundEnded()) return
    }
  }

  private pass(label: string): void {
    this.aimAt(this.nextMark + 1)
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
    this.aimAt(0)
    return this.duration > 0
  }

  private aimAt(mark: number): void {
    const { marks, duration } = this.planned
    this.nextMark = mark
    this.goal = Math.min(marks[mark]?.time ?? duration, duration)
  }

  private begin(): void {
    this.end()
    this.aimAt(0)
    const { steps } = this.entry
    this.courses ??= this.planned.tracks.map(
      ({ child, property, steps: order }) => new Course(this.target(child), property, steps, order),
    )
    for (const course of this.courses) course.begin(this.keys)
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

  /** The picture at a moment. */
  private show(time: number): void {
    const courses = this.courses!
    for (let at = 0; at < courses.length; at++) courses[at].show(time)
  }
}
