import type { Drop } from '@/modules/item_datas/itemKinds'

/** A prize for so many wins, waves or points. */
export interface Step {
  readonly need: number
  readonly prize: Drop
  readonly isSpecial?: boolean
  /** The drop that may add a partner to the prize. */
  readonly partnerDrop?: number
  readonly state: 'not reached' | 'can be claimed' | 'claimed'
  /** How much of the way from the prize before is done: 1 is all of it. */
  readonly progress?: number
}

export const stepOf = (
  need: number,
  [prize]: readonly Drop[],
  reached: number,
  isClaimed: unknown,
): Step => ({
  need,
  prize,
  state: isClaimed ? 'claimed' : reached >= need ? 'can be claimed' : 'not reached',
})

export const isDue = ({ state }: Step): boolean => state === 'can be claimed'

/** For a mode's `prizes`. */
export const duePrizesOf = (steps: readonly Step[]): Drop[] => steps.filter(isDue).map(({ prize }) => prize)

export const withProgress = <S extends Step>(steps: readonly S[], reached: number): S[] =>
  steps.map((step, at) => {
    const from = steps[at - 1]?.need ?? 0
    return { ...step, progress: (reached - from) / (step.need - from) }
  })
