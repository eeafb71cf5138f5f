const RUNS = 5

/** The shortest of several runs, in milliseconds: whatever else the machine does only makes a run longer. */
export function shortestOf(run: () => unknown): number {
  let shortest = Number.POSITIVE_INFINITY
  for (let at = 0; at < RUNS; at++) {
    const start = performance.now()
    run()
    shortest = Math.min(shortest, performance.now() - start)
  }
  return shortest
}
