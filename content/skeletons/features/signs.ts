import { thing } from '../../art/cutout'
import { disc, moved, oval } from '../../art/strokes'
import type { Skeletons } from '../all'
import { once, ring, round } from '../effects'
import { puff } from '../limbs'

/** It blinks over its place for so long. */
function alarm(svg: string, y: number, length: number) {
  const beats = Array.from({ length: Math.floor(length / 150) }, (_, i) => [
    (i + 1) * 150,
    { sign: round(i % 2 ? 0.9 : 1.15, { alpha: 1 }) },
  ])
  return once(
    { sign: { y, svg } },
    { length, steps: { 0: { sign: round(2, { alpha: 0 }) }, ...Object.fromEntries(beats) } },
  )
}

/** It comes out of smoke, and sinks into the piece. */
const befalls = (drawing: string) => () =>
  once(
    { smoke: { y: -30, svg: puff() }, sign: { y: -70, svg: thing(drawing, 46) } },
    {
      length: 900,
      steps: {
        0: { smoke: round(0.6, { alpha: 1 }), sign: round(0.3, { y: -20, alpha: 1 }) },
        300: { ease: 'backOut', smoke: round(1.5, { alpha: 0.8 }), sign: round(1, { y: 0, alpha: 1 }) },
        900: { smoke: round(1.8, { alpha: 0 }), sign: round(0.9, { y: 30, alpha: 0 }) },
      },
    },
  )

const lasting = (svg: string) => () =>
  once({ sign: { svg } }, { length: 1400, sways: { sign: { alpha: [0.7, 1] } } })

const sights = `${disc(0, 0, 38, '#ff3d34', 0.35)}${oval(38, 38, '#5c1408', 9)}${oval(38, 38, '#ff3d34', 5)}<path d="M0-48V-20M0 48V20M-48 0H-20M48 0H20" stroke="#fff" stroke-width="5" stroke-linecap="round"/>`

export default {
  // At the feet of a boss, whose face stays in sight.
  warningSign: () => alarm(thing('warning', 48), -2, 900),
  doomSign: () => alarm(sights, -30, 2000),
  weakenedSign: befalls('down-arrow'),
  hexedSign: befalls('cyclone'),
  diceSquareSign: lasting(ring('#c98bff') + moved(thing('game-die', 24), 32, 4)),
  starSquareSign: lasting(ring('#ffcf3e') + moved(thing('star', 24), 32, 4)),
  wardedSign: lasting(moved(disc(0, 0, 42, '#bfeeff', 0.25) + oval(42, 42, '#d9f5ff', 3), 0, -34)),
} satisfies Skeletons
