import type { Handler } from './Callback'
import { guarded } from './report'

interface Listener {
  caller: unknown
  fn: Handler
  args: readonly unknown[]
  once: boolean
  /** Set when taken off, so that a dispatch under way passes it over. */
  off: boolean
}

export type Hearers = readonly Listener[]

const NO_ARGS: readonly unknown[] = []

/**
 * Named events, delivered at once and in order of subscription. A pair of caller and function
 * listens at most once to a type: subscribing again replaces its arguments and keeps its place.
 * A store names its events, `Dispatcher<'MAIL_CHANGE'>`, and no other one compiles.
 */
export class Dispatcher<Type extends string = string> {
  // A list is never changed while it may be walked: additions and removals put a new one in its place.
  private listeners: Map<string, readonly Listener[]> | undefined

  on(type: Type, caller: unknown, fn: Handler, args: readonly unknown[] = NO_ARGS): this {
    return this.listen(type, caller, fn, args, false)
  }

  once(type: Type, caller: unknown, fn: Handler, args: readonly unknown[] = NO_ARGS): this {
    return this.listen(type, caller, fn, args, true)
  }

  off(type: Type, caller: unknown, fn: Handler): this {
    return this.drop(type, one => one.caller === caller && one.fn === fn)
  }

  /** Drops every listener of a type, or of all types. */
  offAll(type?: string): this {
    if (type !== undefined) return this.drop(type, () => true)
    if (!this.listeners?.size) return this
    for (const list of this.listeners.values()) for (const one of list) one.off = true
    this.listeners.clear()
    return this
  }

  offAllCaller(caller: unknown): this {
    for (const type of [...(this.listeners?.keys() ?? [])]) this.drop(type, one => one.caller === caller)
    return this
  }

  hasListener(type: string): boolean {
    return this.listeners?.has(type) ?? false
  }

  /** Calls the listeners with their bound arguments, then the given values. Tells whether there were any. */
  event(type: Type, ...values: unknown[]): boolean {
    return this.deliver(type, this.hearers(type), values)
  }

  /** Who listens now. Given to `deliver` later, it reaches nobody who came since, nor who left. */
  hearers(type: string): Hearers | undefined {
    return this.listeners?.get(type)
  }

  deliver(type: string, list: Hearers | undefined, values: readonly unknown[]): boolean {
    if (!list) return false
    for (let at = 0; at < list.length; at++) {
      const one = list[at]
      if (one.off) continue
      if (one.once) this.off(type as Type, one.caller, one.fn)
      guarded(type, one.fn, one.caller, one.args.length ? [...one.args, ...values] : values)
    }
    return true
  }

  private listen(type: string, caller: unknown, fn: Handler, args: readonly unknown[], once: boolean): this {
    this.listeners ??= new Map()
    const list = this.listeners.get(type) ?? []
    const known = list.find(one => one.caller === caller && one.fn === fn)
    if (known) {
      known.args = args
      known.once = once
    } else {
      this.listeners.set(type, [...list, { caller, fn, args, once, off: false }])
    }
    return this
  }

  private drop(type: string, matches: (one: Listener) => boolean): this {
    const list = this.listeners?.get(type)
    if (!list) return this
    const kept = list.filter(one => {
      if (!matches(one)) return true
      one.off = true
      return false
    })
    if (kept.length) this.listeners?.set(type, kept)
    else this.listeners?.delete(type)
    return this
  }
}
