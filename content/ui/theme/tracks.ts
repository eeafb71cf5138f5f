import type { CommonProps } from '#views'

/** The lines of a track of prizes. The paid one doesn't show where nobody can buy it. */
export const trackPages = ['both', 'free only'] as const

/** Moves what is left of a row into its middle. */
export const freeAlone = (shift: number): CommonProps['on'] => ({
  tracks: { 'free only': { move: [shift, 0] } },
})
