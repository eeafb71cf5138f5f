import { clock } from '@/engine/clock'
import { sumOf } from '@/utils/sumOf'

/** A source of chance. With a seed it gives the same numbers every time. */
export class Dice {
  private state: number | undefined

  constructor(seed?: number | string) {
    this.seed(seed)
  }

  /** Begins the sequence of a seed; without one, chance is real again. */
  seed(seed?: number | string): void {
    this.state =
      seed === undefined
        ? undefined
        : [...String(seed)].reduce(
            (hash, sign) => Math.imul(hash ^ sign.codePointAt(0)!, 16777619),
            2166136261,
          )
  }

  /** Does something that draws, and goes on as if it had not. */
  aside<T>(work: () => T): T {
    const { state } = this
    const made = work()
    this.state = state
    return made
  }

  /** From 0 up to, not including, 1. */
  next(): number {
    if (this.state === undefined) return clock.random()
    this.state = (this.state + 0x9e3779b9) | 0
    const once = Math.imul(this.state ^ (this.state >>> 16), 0x21f0aaad)
    const twice = Math.imul(once ^ (once >>> 15), 0x735a2d97)
    return ((twice ^ (twice >>> 15)) >>> 0) / 2 ** 32
  }

  /** Both ends included. */
  between(least: number, most: number): number {
    return least + Math.floor(this.next() * (most - least + 1))
  }

  anyOf<T>(list: readonly T[]): T {
    return list[this.between(0, list.length - 1)]
  }

  /** So many different ones, or all, in any order. */
  someOf<T>(list: readonly T[], count = list.length): T[] {
    const left = [...list]
    const length = Math.min(count, left.length)
    return Array.from({ length }, () => left.splice(this.between(0, left.length - 1), 1)[0])
  }

  /** One of them, each as often as its share of all weights. */
  byWeight<T extends { readonly weight: number }>(list: readonly T[]): T {
    let point = this.next() * sumOf(list, ({ weight }) => weight)
    for (const each of list) {
      point -= each.weight
      if (point < 0) return each
    }
    return list[list.length - 1]
  }
}

/** What the server draws with. A test that wants the same draws every time calls `dice.seed(1)`. */
export const dice = new Dice()
