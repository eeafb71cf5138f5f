import type { Skeletons } from '../all'
import { burst, icon, once, round, together } from '../effects'
import { glow } from '../limbs'

/** So many of a drawing burst out of a light. */
const shower = (drawing: string, count: number, reach: number) => () => {
  const sparks = burst(
    Array.from({ length: count }, () => icon(drawing, 28)),
    reach,
    0,
    0,
    700,
  )
  const light = {
    0: { light: round(1, { alpha: 0 }) },
    200: { light: round(reach / 28, { alpha: 0.9 }) },
    700: { light: round(reach / 22, { alpha: 0 }) },
  }
  const parts = { light: { svg: glow('#fff3c2'), alpha: 0 }, ...sparks.parts }
  return once(parts, { length: 700, steps: together(light, sparks.steps) })
}

export default {
  ringPrize: shower('snowflake', 10, 90),
  bridgeTwice: shower('sparkling-heart', 6, 100),
  bridgeFourTimes: shower('sparkling-heart', 10, 140),
  bridgeTenTimes: shower('sparkling-heart', 18, 190),
} satisfies Skeletons
