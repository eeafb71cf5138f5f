import { LogUtils } from './LogUtils'

const HALF = 2 ** 32

/**
 * A 64-bit integer as its two halves; ids of roles, items and guild members travel in this form.
 * A number holds such an id only up to 2^53: compare with `equal`, key maps with `toStringKey`.
 */
export class Int64 {
  /** The id shown to players keeps what lies above the first number and moves it to the second. */
  static readonly CONFIG_LONGLONG_AND_INT_SPLIT_NUM = 10 ** 13
  static readonly CONFIG_SHOW_LONGLONG_AND_INT_SPLIT_NUM = 10 ** 6

  constructor(
    public low = 0,
    public high = 0,
  ) {}

  reset(low = 0, high = 0): void {
    this.low = low
    this.high = high
  }

  clone(): Int64 {
    return new Int64(this.low, this.high)
  }

  equal(other: Int64 | null | undefined): boolean {
    return !!other && this.low === other.low && this.high === other.high
  }

  isZero(): boolean {
    return this.low === 0 && this.high === 0
  }

  toNumber(): number {
    return this.high * HALF + this.low
  }

  toBigInt(): bigint {
    return BigInt(this.high) * BigInt(HALF) + BigInt(this.low)
  }

  /** A text that no other id has, for the keys of maps. */
  toStringKey(): string {
    return `${this.high}_${this.low}`
  }

  toString(): string {
    return `high:0x${this.high.toString(16)} low:0x${this.low.toString(16)}`
  }

  /** Adds half to half, without a carry; `toNumber` still gives the right total. */
  add(value: Int64 | number): void {
    const other = halves(value, 'add')
    if (!other) return
    this.low += other.low
    this.high += other.high
  }

  sub(value: Int64 | number): void {
    const other = halves(value, 'sub')
    if (!other) return
    this.low -= other.low
    this.high -= other.high
  }

  /** From a whole number or its decimal digits. */
  static of(digits: number | bigint | string): Int64 {
    const whole = BigInt(digits)
    return new Int64(Number(whole & 0xffff_ffffn), Number(whole >> 32n))
  }

  static NumberToInt64(value: number): Int64 | undefined {
    if (value <= Number.MAX_SAFE_INTEGER) return new Int64(value % HALF, Math.floor(value / HALF))
    LogUtils.error('Error:NumberToInt64 超上限')
    return undefined
  }

  /** The id shown to players. An id above 2^53 must come as `Int64`, or its last digits are lost. */
  static NumberToShowID(id: number | Int64): number {
    const exact = id instanceof Int64 ? id.toBigInt() : BigInt(Math.trunc(id))
    const split = BigInt(Int64.CONFIG_LONGLONG_AND_INT_SPLIT_NUM)
    return Number((exact / split) * BigInt(Int64.CONFIG_SHOW_LONGLONG_AND_INT_SPLIT_NUM) + (exact % split))
  }
}

function halves(value: Int64 | number, operation: string): Int64 | undefined {
  if (value instanceof Int64) return value
  if (value >= 0) return new Int64(value % HALF, Math.floor(value / HALF))
  LogUtils.error(`Error:Int64 ${operation}() 请用正数`)
  return undefined
}
