/** An id, and where in the sources it is used. */
export type Use = readonly [id: number | string, where: () => string]

/** For each id that is used again, where both stand and which one is free: some are computed, and no search finds them. */
export function secondUses(what: string, uses: readonly Use[]): string[] {
  const first = new Map<unknown, () => string>()
  const twice = uses.filter(([id, where]) => first.has(id) || !first.set(id, where))
  return twice.map(([id, where]) => {
    const places = new Set([first.get(id)!(), where()])
    const fault = `Two ${what} ${id}: ${[...places].join(' and ')}.`
    if (typeof id === 'string') return fault
    let free = id
    while (first.has(free)) free++
    return `${fault} ${free} is free.`
  })
}
