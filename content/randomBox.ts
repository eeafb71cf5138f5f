import type { item } from './rows'

/** A box that draws by weight, and tells its odds. */
export function randomBox(id: number, chances: readonly (readonly [ReturnType<typeof item>, number])[]) {
  const all = chances.reduce((sum, [, weight]) => sum + weight, 0)
  return {
    id,
    autoChoose: true,
    chooseNum: 1,
    desc: 'chest_draws' as const,
    boxInfo: chances.map(([drop, dropWeight]) => ({ ...drop, dropWeight })),
    rate: chances.map(([, weight]) => ((100 * weight) / all).toFixed(2)),
  }
}
