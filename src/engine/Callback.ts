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
