import type { Drop } from '@/modules/item_datas/itemKinds'

export const StepState = { open: 0, earned: 1, taken: 2 } as const

/** A prize for a number of wins. */
export interface LadderStep {
  readonly winNum: number
  /** The wins of the step before it. */
  readonly startWin: number
  readonly prize: readonly Drop[]
  readonly state: number
}

export function ladderOf<Row extends Pick<LadderStep, 'winNum' | 'prize'>>(
  rows: readonly Row[],
  wins: number,
  isTaken: (winNum: number) => unknown,
): (Row & LadderStep)[] {
  return rows.map((row, at) => ({
    ...row,
    startWin: rows[at - 1]?.winNum ?? 0,
    state: wins < row.winNum ? StepState.open : isTaken(row.winNum) ? StepState.taken : StepState.earned,
  }))
}

/** Where a ladder is scrolled to: the step before one that waits, or else the last one taken. */
export function stepInView(steps: readonly LadderStep[]): number {
  const waiting = steps.findIndex(({ state }) => state === StepState.earned)
  const place = waiting < 0 ? steps.findLastIndex(({ state }) => state === StepState.taken) : waiting - 1
  return Math.max(0, place)
}
