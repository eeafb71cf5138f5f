import { HashMap } from '@/utils/HashMap'
import { Int64 } from '@/utils/Int64'

// From the plain data that the server keeps to what messages are made of.

/** A 64-bit id from a number or its decimal digits. */
export const int64Of = Int64.of

export const mapOf = HashMap.of

/** For what messages carry as a map, though there is one of it or none. */
export const mapOfOne = <Value>(one: Value | undefined): HashMap<number, Value> =>
  mapOf(one === undefined ? [] : [[0, one]])

/** Of a record whose keys are numbers. `to` makes what messages carry of each value. */
export function numberMapOf<Value>(record: Readonly<Record<number, Value>>): HashMap<number, Value>
export function numberMapOf<Kept, Value>(
  record: Readonly<Record<number, Kept>>,
  to: (value: Kept) => Value,
): HashMap<number, Value>
export function numberMapOf(record: Readonly<Record<number, unknown>>, to = (value: unknown) => value) {
  return mapOf(Object.entries(record).map(([key, value]) => [Number(key), to(value)]))
}

/** Of a list, whose entries count from 1. */
export const numberedMapOf = <Value>(list: readonly Value[]): HashMap<number, Value> =>
  mapOf(list.map((value, at) => [at + 1, value]))

/** One record from the parts that features bring. Records and maps are joined, lists appended; no field has two owners. */
export function merged<T extends object>(parts: readonly T[]): T {
  return parts.reduce((whole, part) => joined(whole, part, '') as T, {} as T)
}

function joined(one: unknown, other: unknown, path: string): unknown {
  if (one === undefined || other === undefined) return one ?? other
  if (Array.isArray(one) && Array.isArray(other)) return [...one, ...other]
  if (one instanceof HashMap && other instanceof HashMap) {
    const keys = [...one.keys, ...other.keys]
    return mapOf(keys.map(key => [key, joined(one.getObj(key), other.getObj(key), `${path}.${key}`)]))
  }
  if (!isRecord(one) || !isRecord(other)) throw new Error(`Two features fill the field ${path.slice(1)}.`)
  const keys = Object.keys({ ...one, ...other })
  return Object.fromEntries(keys.map(key => [key, joined(one[key], other[key], `${path}.${key}`)]))
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && !(value instanceof Int64)
