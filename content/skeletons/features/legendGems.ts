/*
 * Makes a pulsing light for each legendary gem, with stars that twinkle around it.
 */
import type { SkeletonSource } from '../../../tools/skeletons/source'
import { gemLights } from '../../legendGems'
import type { Skeletons } from '../all'
import { icon, once } from '../effects'
import { glow } from '../limbs'

/**
 * Order matters, as a gem of quality 2 takes the first two. Five is the most there can be,
 * whatever the quality.
 */
const SPARKS = [
  [-32, -26],
  [33, 22],
  [30, -30],
  [-33, 24],
  [0, -40],
]

/** Light behind a gem. The better the gem, the more sparks. */
function light(colour: string, quality: number): SkeletonSource {
  const sparks = SPARKS.slice(0, quality)
  // Builds parts and sways under the same `spark` names, so they can't drift apart.
  const each = <Value>(of: (at: number) => Value) =>
    Object.fromEntries(sparks.map((_, at) => [`spark${at}`, of(at)]))
  // Offsets spread the twinkling evenly: three sparks get 0, 1/3 and 2/3.
  return once(
    {
      light: { svg: `<g transform="scale(.8)">${glow(colour)}</g>` },
      ...each(at => ({ x: sparks[at][0], y: sparks[at][1], svg: icon('star', 14) })),
    },
    {
      length: 2400,
      sways: {
        light: { alpha: [0.5, 1] },
        ...each(at => ({ alpha: [0, 1, at / sparks.length] as const })),
      },
    },
  )
}

export default Object.fromEntries(
  gemLights.map(({ quality, colour, file }) => [file, () => light(colour, quality)]),
) satisfies Skeletons
