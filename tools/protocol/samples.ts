import {
  type Field,
  fieldsOf,
  flag,
  int,
  int64,
  type Kind,
  real,
  type Structure,
  text,
} from '../../src/modules/protocol/data/struct'
import { HashMap } from '../../src/utils/HashMap'
import { Int64 } from '../../src/utils/Int64'

/** Rows of lists and maps that are part of others. */
const INNER_ROWS = 3

/** Fills structures of messages, every field of them, with the same values each time. */
export class Samples {
  private state = 1

  /** `rows` tells how long the outer lists and maps are. */
  constructor(private rows = INNER_ROWS) {}

  of<T>(structure: Structure<T>): T {
    const value = new structure() as Record<string, unknown>
    for (const field of fieldsOf(structure)) value[field.name] = this.valueOf(field)
    return value as T
  }

  private valueOf({ of, rows: many, by }: Field): unknown {
    if (!of) return null
    if (!many) return this.single(of)
    const outer = this.rows
    this.rows = Math.min(outer, INNER_ROWS)
    const rows = Array.from({ length: outer }, () => this.single(of))
    this.rows = outer
    if (!by) return rows
    const map = new HashMap()
    for (const row of rows) map.putObj(this.single(by), row)
    return map
  }

  private single(kind: Kind): unknown {
    switch (kind) {
      // Ids have five digits or so; most other numbers are small.
      case int:
        return 1 + this.next(this.next(3) ? 100 : 100_000)
      case real:
        return 0.25 + this.next(1000)
      case flag:
        return true
      case text:
        return `勇者${this.next(10_000)}`
      case int64:
        return new Int64(1 + this.next(2 ** 31), 3000 + this.next(100))
      default:
        return this.of(kind as Structure)
    }
  }

  /** A whole number below the given one. */
  private next(below: number): number {
    this.state = (this.state * 48271) % 2147483647
    return this.state % below
  }
}
