import { Int64 } from './Int64'
import { LogUtils } from './LogUtils'

/**
 * A map that keeps its keys and values as two lists in order of insertion. The number 5 and the text "5"
 * are different keys; objects are the same key only when they are the same object, except 64-bit ids,
 * which every message makes anew: they are the same key when they are the same id.
 */
export class HashMap<K = any, V = any> {
  private readonly _keys: K[] = []
  private readonly _values: V[] = []
  private readonly places = new Map<unknown, number>()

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
    const identity = identityOf(key)
    const place = this.places.get(identity)
    if (place !== undefined) {
      this._values[place] = value
      return
    }
    this.places.set(identity, this._keys.length)
    this._keys.push(key)
    this._values.push(value)
  }

  getObj(key: K): V | undefined {
    const place = this.places.get(identityOf(key))
    return place === undefined ? undefined : this._values[place]
  }

  containsKey(key: K): boolean {
    return this.places.has(identityOf(key))
  }

  /** Removes a key (not a position) and its value. */
  removeAt(key: K): void {
    const identity = identityOf(key)
    const place = this.places.get(identity)
    if (place === undefined) return
    this.places.delete(identity)
    this._keys.splice(place, 1)
    this._values.splice(place, 1)
    for (let i = place; i < this._keys.length; i++) this.places.set(identityOf(this._keys[i]), i)
  }

  getKey(index: number): K | undefined {
    return this._keys[index]
  }

  clear(): void {
    this._keys.length = 0
    this._values.length = 0
    this.places.clear()
  }

  log(): void {
    for (let i = 0; i < this._keys.length; i++) LogUtils.msg('Map_MSG:', this._keys[i], this._values[i])
  }
}

/** What two equal keys have in common. The prefix keeps ids apart from texts. */
function identityOf(key: unknown): unknown {
  return key instanceof Int64 ? `\0${key.toStringKey()}` : key
}
