import { runBundled } from '../battle/runBundled'
import type { Figure } from '../bench'

/** Wanted: a crowded tick within 1 ms (4 ms at the 99th percentile), 500 times real time, memory that doesn't grow. */
export async function bench(): Promise<Figure[]> {
  const { status, stdout, stderr } = await runBundled('tools/battle/measure.ts', [], 'pipe')
  if (status !== 0) throw new Error(stderr)
  return JSON.parse(stdout)
}
