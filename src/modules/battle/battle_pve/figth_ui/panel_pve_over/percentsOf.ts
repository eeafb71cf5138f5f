/** Whole percents in the order of the damages. Any damage counts at least 1; the last of the largest makes it 100. */
export function percentsOf(damages: readonly number[]): number[] {
  const sum = (numbers: readonly number[]): number => numbers.reduce((all, each) => all + each, 0)
  const total = sum(damages)
  const percents = damages.map(damage => (damage > 0 ? Math.max(1, Math.floor((100 * damage) / total)) : 0))
  if (total > 0) percents[percents.lastIndexOf(Math.max(...percents))] += 100 - sum(percents)
  return percents
}
