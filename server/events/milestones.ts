import type { Drop } from '@/modules/item_datas/itemKinds'
import { Refusal } from '@/modules/protocol/Refusal'
import { give } from '../bag'
import type { Role } from '../roles'

/** How far a role is on a track of prizes for so many draws. */
export interface Track {
  readonly total: number
  /** What the taken prizes needed. */
  readonly taken: number[]
}

interface Step {
  readonly need: number
  readonly prize: readonly Drop[]
}

/** Pays one prize; or else gives the refusal. */
export function claimStep(role: Role, track: Track, step: Step | undefined): readonly Drop[] | number {
  if (!step) return Refusal.invalid
  if (track.taken.includes(step.need)) return Refusal.taken
  if (track.total < step.need) return Refusal.notReached
  track.taken.push(step.need)
  give(role, step.prize)
  return step.prize
}

/** For the mail at an event's end. */
export const unclaimedSteps = ({ total, taken }: Track, steps: readonly Step[]): Drop[] =>
  steps.flatMap(({ need, prize }) => (total >= need && !taken.includes(need) ? prize : []))
