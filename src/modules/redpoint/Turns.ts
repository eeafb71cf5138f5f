import { Dispatcher } from '@/engine/Dispatcher'

interface Caller {
  readonly order: number
  calls(): unknown
}

/**
 * Things that stand together call one after the other: only the first that has something to give wears a red point. So the
 * player sees where to begin, and is led on from there.
 */
export class Turns extends Dispatcher<'TURN_CHANGE'> {
  private readonly callers: Caller[] = []
  private last: Caller | undefined

  private get first(): Caller | undefined {
    return this.callers.find(caller => caller.calls())
  }

  /** Gives the question whether it is this one's turn. */
  add(order: number, calls: () => unknown): () => boolean {
    const caller = { order, calls }
    this.callers.push(caller)
    this.callers.sort((a, b) => a.order - b.order)
    return () => this.first === caller
  }

  /** One of them may have begun or ceased to call: the others hear of it when that changes the turn. */
  passOn(): void {
    const { first } = this
    if (first === this.last) return
    this.last = first
    this.event('TURN_CHANGE')
  }
}
