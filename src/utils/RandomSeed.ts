import { LogUtils } from './LogUtils'

/** A generator of which both clients of a battle hold a copy. Its arithmetic is fixed to the bit. */
export class RandomSeed {
  /** Multiplied by, never divided by its inverse: the last bit differs. */
  static readonly MAX_RATIO = 1 / 2147483647

  /** The state, a signed 32-bit number. */
  r: number
  private index = 0

  constructor(private readonly baseSeed: number) {
    this.r = baseSeed | 0
  }

  /** From 0 to 1, both included. */
  getRandom(): number {
    this.index++
    this.r ^= this.r << 21
    this.r ^= this.r >>> 3
    this.r ^= this.r << 4
    return Math.abs(this.r * RandomSeed.MAX_RATIO)
  }

  /** A whole number from min to max, both included; -1, and no draw, if there is none. */
  randomMinMaxInt(min: number, max: number): number {
    if (min > max) {
      LogUtils.error(`randomMinMax Error: min = ${min} max:${max}`)
      return -1
    }
    return (Math.floor(10000 * this.getRandom()) % (max + 1 - min)) + min
  }

  getSeed(): number {
    return this.baseSeed
  }

  /** How many draws it has made. */
  getIndex(): number {
    return this.index
  }

  logInfo(prefix = ''): void {
    LogUtils.info(`${prefix} seed:${this.baseSeed} index:${this.index}`)
  }
}
