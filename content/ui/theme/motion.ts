import type { Step } from '#views'

/** Movements that views share. Each is a list of steps; several join with `...`. */

type Timing = { child?: string; at?: number; ms?: number }

/** Springs up from small to full size. */
export const popIn = ({ child, at = 0, ms = 260 }: Timing = {}): Step[] => [
  { child, property: 'scale', at, ms, from: [0.4, 0.4], to: [1, 1], ease: 'backOut' },
  { child, property: 'alpha', at, ms: ms / 2, from: [0], to: [1] },
]

export const fadeIn = ({ child, at = 0, ms = 180 }: Timing = {}): Step[] => [
  { child, property: 'alpha', at, ms, from: [0], to: [1] },
]

export const fadeOut = ({ child, at = 0, ms = 240 }: Timing = {}): Step[] => [
  { child, property: 'alpha', at, ms, from: [1], to: [0] },
]

/** Rises while it is read, then is gone. */
export const riseAndFade = ({ child, at = 0, ms = 1500 }: Timing = {}): Step[] => [
  ...popIn({ child, at, ms: 200 }),
  { child, property: 'move', at: at + ms * 0.6, ms: ms * 0.4, from: [0, 0], to: [0, -60], ease: 'circIn' },
  ...fadeOut({ child, at: at + ms * 0.75, ms: ms * 0.25 }),
]

/**
 * The whole view fades out. Whoever played it takes the view away at its end; it is whole again by then, as the
 * next one to show it expects.
 */
export const leave = (): Step[] => [...fadeOut({ ms: 300 }), { property: 'alpha', at: 300, ms: 0, to: [1] }]

/**
 * For news that may come in quick succession: each makes room for the next at once, and is read on its way. Code may hold it
 * at the label `risen`.
 */
export const drift = ({ child, at = 0, ms = 1900, risen }: Timing & { risen?: string } = {}): Step[] => [
  { child, property: 'scale', at, ms: 180, from: [0.6, 0.6], to: [1, 1], ease: 'backOut' },
  ...fadeIn({ child, at, ms: 100 }),
  {
    ...{ child, property: 'move', at: at + 120, ms: 500, from: [0, 0], to: [0, -96], ease: 'cubicOut' },
    endLabel: risen,
  },
  ...fadeOut({ child, at: at + ms - 300, ms: 300 }),
]

/** Swings to and fro: "take me". */
export const wiggle = ({ child, at = 0, ms = 600 }: Timing = {}): Step[] => {
  const turns = [0, -9, 8, -6, 4, 0]
  const each = ms / (turns.length - 1)
  return turns.slice(1).map((to, i) => ({
    child,
    property: 'rotation',
    at: at + i * each,
    ms: each,
    from: [turns[i]],
    to: [to],
  }))
}

/** There and back again, without a jolt. */
export const toAndFro = (
  step: Pick<Step, 'child' | 'property'>,
  ms: number,
  from: number[],
  to: number[],
): Step[] => [
  { ...step, ms: ms / 2, from, to, ease: 'smooth' },
  { ...step, at: ms / 2, ms: ms / 2, from: to, to: from, ease: 'smooth' },
]
