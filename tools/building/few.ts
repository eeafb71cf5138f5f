/** How many at once: one computes while another is written or packed. */
const AT_ONCE = 2

/** Like `Promise.all(items.map(make))`, but a few at a time, so that memory never has to hold all that is being made. */
export async function few<T, R>(items: readonly T[], make: (item: T) => Promise<R>): Promise<R[]> {
  const results: R[] = []
  let next = 0
  const work = async (): Promise<void> => {
    while (next < items.length) {
      const at = next++
      results[at] = await make(items[at])
    }
  }
  const workers = Array.from({ length: AT_ONCE }, () =>
    work().finally(() => {
      next = items.length
    }),
  )
  // Also after a failure, all work has stopped when this ends.
  await Promise.allSettled(workers)
  await Promise.all(workers)
  return results
}
