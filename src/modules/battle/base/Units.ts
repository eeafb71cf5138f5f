/**
 * Units by their id, always walked in rising order of it: ties in targeting and seeded draws rely on that order.
 * A `list` that somebody has got never changes, so units may come and go while it is walked; `get` tells whether
 * one is still there.
 */
export class Units<T> {
  private readonly byId = new Map<number, T>()
  private readonly ids: number[] = []
  private readonly units: T[] = []
  private walked: readonly T[] | undefined

  get size(): number {
    return this.ids.length
  }

  /** A new array only when units have come or gone. */
  get list(): readonly T[] {
    this.walked ??= this.units.slice()
    return this.walked
  }

  get(id: number): T | undefined {
    return this.byId.get(id)
  }

  add(id: number, unit: T): void {
    this.remove(id)
    const at = this.placeOf(id)
    this.ids.splice(at, 0, id)
    this.units.splice(at, 0, unit)
    this.byId.set(id, unit)
    this.walked = undefined
  }

  remove(id: number): void {
    if (!this.byId.delete(id)) return
    const at = this.placeOf(id)
    this.ids.splice(at, 1)
    this.units.splice(at, 1)
    this.walked = undefined
  }

  /** Of the first id that is not smaller. */
  private placeOf(id: number): number {
    let low = 0
    let high = this.ids.length
    while (low < high) {
      const middle = (low + high) >> 1
      if (this.ids[middle] < id) low = middle + 1
      else high = middle
    }
    return low
  }
}
