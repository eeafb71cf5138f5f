// What client and server both know of the chests that open with time.

export const SLOTS = 4

/** `receiveCost` of the request that opens a slot. */
export const OpenMode = { ready: 0, key: 1, diamonds: 2, ad: 3, lifetimeCard: 4 } as const

/** The skip's cost in keys or diamonds: each pays for so many seconds, or a part of them. */
export const skipCost = (seconds: number, secondsEach: number): number =>
  Math.max(1, Math.ceil(seconds / secondsEach))

/** A slot's end time says all: 0 while it is locked, and more than the chest's whole time away while it waits its turn. */
export function phaseOf(endTime: number, unlockTime: number, now: number) {
  if (!endTime) return { phase: 'locked', left: unlockTime } as const
  if (endTime <= now) return { phase: 'ready', left: 0 } as const
  if (endTime - now > unlockTime) return { phase: 'waiting', left: unlockTime } as const
  return { phase: 'unlocking', left: endTime - now } as const
}
