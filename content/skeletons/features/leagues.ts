import type { Part, SkeletonSource, Step } from '../../../tools/skeletons/source'
import { theme } from '../../theme'
import type { Skeletons } from '../all'
import { burst, icon, once, round, stars, together } from '../effects'
import { glow } from '../limbs'

/** What plays on the pages of leagues and arenas. */

const shard = (colour: string): string => `<path d="M-7-5 6-7 3 8z" fill="${colour}"/>`

/** A star of a season level is won: light breaks out behind it. */
function starLit(): SkeletonSource {
  const { parts, steps } = burst(stars(8, 20), 78)
  return once(
    { light: { svg: glow('#ffd95e'), alpha: 0 }, ...parts },
    {
      length: 540,
      steps: together(steps, {
        0: { light: round(0.4, { alpha: 0 }) },
        120: { light: round(1.5, { alpha: 1 }) },
        540: { light: round(1.9, { alpha: 0 }) },
      }),
    },
  )
}

/** A star is lost: its gold breaks off. */
function starOut(): SkeletonSource {
  const [light, middle, dark] = theme.tints.gold
  const { parts, steps } = burst([light, dark, middle, light, dark, middle].map(shard), 54, 14)
  return once(parts, { length: 520, steps })
}

/** Sparks that light up, one after the other, around who stands in the arena's head. */
function arenaLights(): SkeletonSource {
  const spots = [
    [-118, -64, 44],
    [96, -96, 34],
    [122, 30, 46],
    [-92, 82, 38],
    [20, -128, 30],
    [44, 112, 36],
  ] as const
  const parts: Record<string, Part> = {}
  let steps: Record<number, Step> = {}
  for (const [at, [x, y, size]] of spots.entries()) {
    const name = `spark${at}`
    const begins = 20 + at * 430
    parts[name] = { x, y, svg: icon('sparkles', size), alpha: 0 }
    steps = together(steps, {
      [begins]: { [name]: round(0.2, { alpha: 0, turn: -40 }) },
      [begins + 260]: { ease: 'backOut', [name]: round(1, { alpha: 1, turn: 0 }) },
      [begins + 780]: { ease: 'quadIn', [name]: round(0.3, { alpha: 0, turn: 50 }) },
    })
  }
  return once(parts, { length: 3000, steps })
}

export default { starLit, starOut, arenaLights } satisfies Skeletons
