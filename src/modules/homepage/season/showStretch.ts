import type { ProgressBar } from '@/uikit/ProgressBar'
import type { VOItemSeasonPrize } from '../vos/VOItemSeasonPrize'

/** How far the trophies now, and the season's best, have come on the way from a stop to the next. */
export function showStretch(
  bars: { readonly m_progress_now: ProgressBar; readonly m_progress_best: ProgressBar },
  { nextMax, nextValue, nextValueBest }: VOItemSeasonPrize,
): void {
  for (const [bar, value] of [
    [bars.m_progress_now, nextValue],
    [bars.m_progress_best, nextValueBest],
  ] as const) {
    bar.max = nextMax || 1
    bar.value = Math.max(0, Math.min(value, nextMax))
  }
}
