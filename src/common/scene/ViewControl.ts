import type { Handler } from '@/engine/Callback'
import { Dispatcher } from '@/engine/Dispatcher'
import { timer } from '@/engine/Timer'
import type { Component } from '@/uikit/Component'
import { levelTexts } from '@/uikit/levelTexts'
import { Aging } from '../time/Aging'
import { type CountdownStyle, Countdowns, type Deadline } from './Countdowns'
import { showRedPoint } from './showRedPoint'

/** What lives inside a view, and is drawn and closed with it: tabs, a part with a control of its own. */
export interface Inner {
  onShown(): void
  onClosed(): void
}

/** What panels and their parts have in common. All that it watches or counts is let go when it closes. */
export abstract class ViewControl<View extends Component, Event extends string = string>
  extends Dispatcher<Event>
  implements Inner
{
  abstract readonly view: View
  abstract readonly isOnStage: boolean

  /** While on, it is not drawn: a show must not be overtaken by its outcome. */
  protected isHeld = false

  private readonly heard: (() => void)[] = []
  private readonly countdowns = new Countdowns()
  private readonly unseenClock = { text: '' }
  private readonly redPoints = new Map<Component, () => unknown>()
  private readonly inners: Inner[] = []

  // --- a control fills these in, and leaves out those at which it has nothing to do ---

  /** The view was made: bind its buttons. */
  initOnceWhenOnShow(): void {}
  /** It opens: say what it watches. */
  updateOnShow(): void {}
  /** Shows all from the stores. Runs after `updateOnShow` and after what is watched; never while closed. */
  protected draw(): void {}
  updateOnHide(): void {}

  // --- for it to use ---

  /** Draws again after each of these events, until it closes. */
  watch<Type extends string>(store: Dispatcher<Type>, ...types: NoInfer<Type>[]): void {
    for (const type of types) this.hear(store, type, this.redraw)
  }

  /** Calls `fn` at each such event, until it closes. */
  hear<Type extends string>(store: Dispatcher<Type>, type: NoInfer<Type>, fn: Handler): void {
    store.on(type, this, fn)
    this.heard.push(() => store.off(type, this, fn))
  }

  /** Asks the server for what only it knows: now, and again when that may have become old, until it closes. */
  keepFresh(question: () => void): void {
    question.call(this)
    this.hear(Aging.getInstance(), 'OLD', question)
  }

  /** All calls of one frame make one drawing, at its end. */
  redraw(): void {
    timer.atFrameEnd(this, this.drawAll)
  }

  /** Lets a text count down. Another call for the same text replaces this one; without a deadline it is empty. */
  countdown(text: { text: string }, deadline: Deadline | undefined, style: CountdownStyle = {}): void {
    this.countdowns.set(text, deadline, style)
  }

  /** Draws again at this moment, in UTC seconds. Another call replaces this one. */
  redrawAt(moment: number): void {
    this.countdown(this.unseenClock, moment, { ended: () => this.redraw() })
  }

  /** Binds a red point to a question for good; it is asked at every drawing. */
  redPoint(owner: Component, isLit: () => unknown): void {
    this.redPoints.set(owner, isLit)
  }

  addInner<T extends Inner>(inner: T): T {
    this.inners.push(inner)
    return inner
  }

  // --- for its scene or host ---

  onShown(): void {
    this.drawAll()
  }

  onClosed(): void {
    for (const letGo of this.heard.splice(0)) letGo()
    this.countdowns.clear()
    for (const inner of this.inners) inner.onClosed()
  }

  /** At once. */
  protected drawAll(): void {
    if (!this.isOnStage || this.isHeld) return
    for (const inner of this.inners) inner.onShown()
    for (const [owner, isLit] of this.redPoints) showRedPoint(owner, isLit())
    this.draw()
    levelTexts(this.view)
  }
}
