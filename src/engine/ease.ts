/** The courses that a movement can take: from share of time to share of way, both 0 to 1. */
export type EaseFunction = (t: number) => number

const OVERSHOOT = 1.70158

export const eases = {
  linear: t => t,
  smooth: t => t * t * (3 - 2 * t),
  quadIn: t => t * t,
  quadOut: t => t * (2 - t),
  cubicOut: t => 1 - (1 - t) ** 3,
  cubicInOut: t => (t < 0.5 ? 4 * t ** 3 : 1 - (2 - 2 * t) ** 3 / 2),
  circIn: t => 1 - Math.sqrt(1 - t * t),
  backIn: t => t * t * ((OVERSHOOT + 1) * t - OVERSHOOT),
  backOut: t => 1 + (t - 1) ** 2 * ((OVERSHOOT + 1) * (t - 1) + OVERSHOOT),
  elasticInOut: t => {
    if (t === 0 || t === 1) return t
    const wave = Math.sin(((20 * t - 11.125) * 2 * Math.PI) / 4.5)
    return t < 0.5 ? -(2 ** (20 * t - 10) * wave) / 2 : (2 ** (10 - 20 * t) * wave) / 2 + 1
  },
} satisfies Record<string, EaseFunction>

export type Ease = keyof typeof eases
