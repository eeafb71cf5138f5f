import type { Drop } from '@/modules/item_datas/itemKinds'

/** A prize for so many draws in all. */
export interface Milestone {
  readonly need: number
  readonly prize: readonly Drop[]
  readonly state: 'not reached' | 'can be claimed' | 'claimed'
  /** The draws made since the milestone before it, and how many lie between the two. */
  readonly value: number
  readonly max: number
  /** One of the great ones: it wears a crown. */
  readonly isHigh: boolean
}

export function milestonesOf(
  total: number,
  steps: readonly { need: number; prize: readonly Drop[]; isTaken: unknown; isHigh?: boolean }[],
  /** Where the first of them sets out. */
  start = 0,
): Milestone[] {
  return steps.map(({ need, prize, isTaken, isHigh = false }, at) => {
    const from = steps[at - 1]?.need ?? start
    const state = isTaken ? 'claimed' : total >= need ? 'can be claimed' : 'not reached'
    const value = Math.max(0, Math.min(total, need) - from)
    return { need, prize, state, value, max: need - from, isHigh }
  })
}

/** Whether some of it is earned there and only needs to be claimed. Nobody is sold any before. */
export const waitsInMilestones = (milestones: readonly Milestone[], itemID: number): boolean =>
  milestones.some(
    ({ state, prize }) => state === 'can be claimed' && prize.some(({ dropID }) => dropID === itemID),
  )

/** What can be claimed of such prizes, or of gifts by the day: for an event's `prizes`. */
export const duePrizes = (
  gifts: readonly { readonly state: string; readonly prize: readonly Drop[] }[],
): Drop[] =>
  gifts.flatMap(({ state, prize }) => (state === 'can be claimed' || state === 'claim' ? prize : []))
