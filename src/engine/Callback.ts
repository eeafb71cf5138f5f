import { guarded } from './report'

/** A function with the object it is called on. Both together, by reference, are a callback's identity. */
export type Handler = (...args: any[]) => unknown

/** A call to be made later: caller, function and leading arguments. Can be run any number of times. */
export class Callback {
  constructor(
    readonly caller: unknown,
    readonly fn: Handler,
    readonly args: readonly unknown[] = [],
  ) {}

  /** Calls the function with the bound arguments, then the given ones. */
  run(...more: unknown[]): unknown {
    return this.fn.apply(this.caller, [...this.args, ...more])
  }
}

/** What is told when something is over: a callback, or just a function. */
export type Done = Callback | Handler

/** Tells whoever waits, if anybody does. Its exception stays its own. */
export function tell(where: string, done: Done | undefined | null, ...values: unknown[]): void {
  if (done instanceof Callback) guarded(where, done.run, done, values)
  else if (done) guarded(where, done, undefined, values)
}
