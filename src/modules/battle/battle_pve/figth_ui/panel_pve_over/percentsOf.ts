import { sumOf } from '@/utils/sumOf'

/** Whole percents in the order of the damages. Any damage counts at least 1; the last of the largest makes it 100. */
export function percentsOf(damages: readonly number[]): number[] {
  const total = sumOf(damages)
  const percents = damages.map(damage => (damage > 0 ? Math.max(1, Math.floor((100 * damage) / total)) : 0))
  if (total > 0) percents[percents.lastIndexOf(Math.max(...percents))] += 100 - sumOf(percents)
  return percents
}
