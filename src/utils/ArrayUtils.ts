import { RandomUtils } from './RandomUtils'

type Compare<T> = (a: T, b: T) => number

/** Lists: where a target list is given, it is changed in place. */
export class ArrayUtils {
  static vec2Arr<T>(source: readonly T[], target: T[] = []): T[] {
    return refill(target, source)
  }

  static arr2Vec<T>(source: readonly T[], target: T[]): T[] {
    return refill(target, source)
  }

  static copyArray2Array<T>(source: readonly T[] | null | undefined, target: T[] | null | undefined): void {
    if (source && target) refill(target, source)
  }

  /** Drops elements from the front until at most `max` remain. */
  static listenArrayLength(list: unknown[], max: number): void {
    if (list.length > max) list.splice(0, list.length - max)
  }

  static listenVectorLength(list: unknown[], max: number): void {
    ArrayUtils.listenArrayLength(list, max)
  }

  /** Position of the greatest element, the first of equals; 0 for an empty list. */
  static getMaxIndexInArr(list: readonly number[]): number {
    let best = 0
    for (let i = 1; i < list.length; i++) if (list[i] > list[best]) best = i
    return best
  }

  /** Position of the smallest element, the first of equals, if asked among those above 0; 0 without any. */
  static getMinIndexArr(list: readonly number[], skipNonPositive = false): number {
    let best = -1
    for (let i = 0; i < list.length; i++) {
      if (skipNonPositive && list[i] <= 0) continue
      if (best < 0 || list[i] < list[best]) best = i
    }
    return Math.max(best, 0)
  }

  static concat<T>(target: T[], source: readonly T[] | null | undefined): void {
    if (source) for (const element of [...source]) target.push(element)
  }

  /** Appends what the target does not hold yet. */
  static concatNoSame<T>(target: T[], source: readonly T[] | null | undefined): void {
    if (source) for (const element of source) if (!target.includes(element)) target.push(element)
  }

  static getArrayByObject<T>(object: Readonly<Record<string, T>>, target: T[]): T[] {
    return refill(target, Object.values(object))
  }

  static sortDicToVector<T>(object: Readonly<Record<string, T>>, target: T[], compare?: Compare<T>): T[] {
    ArrayUtils.getArrayByObject(object, target)
    return compare ? target.sort(compare) : target
  }

  /** Consecutive pieces of the given size, the last one shorter. */
  static group<T>(list: readonly T[], size: number): T[][] {
    const groups: T[][] = []
    for (let i = 0; size > 0 && i < list.length; i += size) groups.push(list.slice(i, i + size))
    return groups
  }

  static shuffle<T>(list: T[]): T[] {
    for (let n = list.length - 1; n > 0; n--) {
      const other = RandomUtils.randomMinMaxInt(0, n)
      ;[list[n], list[other]] = [list[other], list[n]]
    }
    return list
  }

  /** What came and what went between two lists, matched by text form; nothing when both are empty. */
  static compare<T>(old: readonly T[], now: readonly T[]): { add: T[]; del: T[] } | undefined {
    if (!old.length && !now.length) return undefined
    return { add: without(now, old), del: without(old, now) }
  }
}

function refill<T>(target: T[], source: readonly T[]): T[] {
  const elements = source === target ? [...source] : source
  target.length = 0
  for (const element of elements) target.push(element)
  return target
}

function without<T>(list: readonly T[], others: readonly T[]): T[] {
  const known = new Set(others.map(String))
  return list.filter(element => !known.has(String(element)))
}
