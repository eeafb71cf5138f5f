/**
 * Functions that the game uses everywhere and some browsers of the last five years lack, in the shortest form that serves
 * it. `npm test` searches the built scripts for others that such browsers lack.
 */
const ofLists = {
  findLast(this: unknown[], fits: (item: unknown, index: number, all: unknown[]) => unknown): unknown {
    return this[this.findLastIndex(fits)]
  },
  findLastIndex(this: unknown[], fits: (item: unknown, index: number, all: unknown[]) => unknown): number {
    let at = this.length - 1
    while (at >= 0 && !fits(this[at], at, this)) at--
    return at
  },
  toReversed(this: unknown[]): unknown[] {
    return [...this].reverse()
  },
  toSorted(this: unknown[], order?: (a: unknown, b: unknown) => number): unknown[] {
    return [...this].sort(order)
  },
}

function at(this: ArrayLike<unknown>, index: number): unknown {
  return this[index < 0 ? this.length + index : index]
}

const hasOwn = (thing: object, name: PropertyKey): boolean => !!Object.getOwnPropertyDescriptor(thing, name)

function add(type: object, functions: Record<string, unknown>): void {
  for (const [name, value] of Object.entries(functions))
    if (!(name in type)) Object.defineProperty(type, name, { value, writable: true, configurable: true })
}

add(Object, { hasOwn })
add(String.prototype, { at })
add(Array.prototype, { at, ...ofLists })
