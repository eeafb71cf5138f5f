import { Int64 } from './Int64'
import { LogUtils } from './LogUtils'

/** So many keys are looked through as fast as they are looked up. */
const FEW = 8

/**
 * A map that keeps its keys and values as two lists in order of insertion. The number 5 and the text "5"
 * are different keys; objects are the same key only when they are the same object, except 64-bit ids,
 * which every message makes anew: they are the same key when they are the same id.
 */
export class HashMap<K = any, V = any> {
  private readonly _keys: K[] = []
  private readonly _values: V[] = []
  /** The place of each key, once there are too many to look through. */
  private places: Map<unknown, number> | undefined

  static of<K, V>(entries: Iterable<readonly [K, V]>): HashMap<K, V> {
    const map = new HashMap<K, V>()
    for (const [key, value] of entries) map.putObj(key, value)
    return map
  }

  /** The live lists, in order of insertion. Not to be changed. */
  get keys(): readonly K[] {
    return this._keys
  }

  get values(): readonly V[] {
    return this._values
  }

  get size(): number {
    return this._keys.length
  }

  length(): number {
    return this._keys.length
  }

  isEmpty(): boolean {
    return !this._keys.length
  }

  /** Sets the value of a key; a known key keeps its place. */
  putObj(key: K, value: V): void {
    const place = this.placeOf(key)
    if (place >= 0) {
      this._values[place] = value
      return
    }
    this._keys.push(key)
    this._values.push(value)
    if (this.places) this.places.set(identityOf(key), this.size - 1)
    else this.learnPlaces()
  }

  /** A copy in which a key has this value. */
  including(key: K, value: V): HashMap<K, V> {
    const copy = HashMap.of(this._keys.map((each, at) => [each, this._values[at]] as const))
    copy.putObj(key, value)
    return copy
  }

  getObj(key: K): V | undefined {
    const place = this.placeOf(key)
    return place < 0 ? undefined : this._values[place]
  }

  containsKey(key: K): boolean {
    return this.placeOf(key) >= 0
  }

  /** Removes a key (not a position) and its value. */
  removeAt(key: K): void {
    const place = this.placeOf(key)
    if (place < 0) return
    this._keys.splice(place, 1)
    this._values.splice(place, 1)
    this.learnPlaces()
  }

  getKey(index: number): K | undefined {
    return this._keys[index]
  }

  clear(): void {
    this._keys.length = 0
    this._values.length = 0
    this.places = undefined
  }

  log(): void {
    for (let i = 0; i < this._keys.length; i++) LogUtils.msg('Map_MSG:', this._keys[i], this._values[i])
  }

  private placeOf(key: K): number {
    if (this.places) return this.places.get(identityOf(key)) ?? -1
    if (key instanceof Int64) return this._keys.findIndex(each => key.equal(each as Int64))
    return this._keys.indexOf(key)
  }

  private learnPlaces(): void {
    this.places = undefined
    if (this.size > FEW) this.places = new Map(this._keys.map((key, i) => [identityOf(key), i]))
  }
}

/** What two equal keys have in common. The prefix keeps ids apart from texts. */
function identityOf(key: unknown): unknown {
  return key instanceof Int64 ? `\0${key.toStringKey()}` : key
}
