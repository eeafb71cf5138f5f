import { clock } from '@/engine/clock'
import { HashMap } from '@/utils/HashMap'
import { Int64 } from '@/utils/Int64'

// From the plain data that the server keeps to what messages are made of.

/** UTC seconds. */
export const now = (): number => Math.floor(clock.date() / 1000)

/** A 64-bit id from a number or its decimal digits. */
export const int64Of = Int64.of

export function mapOf<Key, Value>(entries: Iterable<readonly [Key, Value]>): HashMap<Key, Value> {
  const map = new HashMap<Key, Value>()
  for (const [key, value] of entries) map.putObj(key, value)
  return map
}

/** Of a record whose keys are numbers. */
export const numberMapOf = <Value>(record: Readonly<Record<number, Value>>): HashMap<number, Value> =>
  mapOf(Object.entries(record).map(([key, value]) => [Number(key), value]))
