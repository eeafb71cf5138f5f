/*
 * Turns the table of hero signs into skeletons. Each row names a kind, a colour and an icon; the
 * kind picks one of the drawing functions, which gets the other two when the entry is called. Some
 * kinds sway gently, others play once through timed steps and end faded out.
 */
import type { SkeletonSource } from '../../../tools/skeletons/source'
import { thing } from '../../art/cutout'
import { disc, faded } from '../../art/strokes'
import { darker } from '../../art/svg'
import { signFile, signs } from '../../roster/signs'
import type { Skeletons } from '../all'
import { burst, once, ring, round, stars, together } from '../effects'
import { crosshairs } from '../marks'

/**
 * The one signature shared by the kinds, so that the export can call whichever a row names.
 */
type Draw = (colour: string, icon: string) => SkeletonSource

/** Of a square, seen from the feet of whoever stands on it. */
const MIDDLE = -27

/**
 * The darker disc is 2 larger and comes first, leaving a rim around the coloured one. Radius 15
 * gives a disc of 17 beneath and an icon of 24.
 */
const medal = (colour: string, icon: string, radius: number): string =>
  disc(0, 0, radius + 2, darker(colour, 0.55)) + disc(0, 0, radius, colour) + thing(icon, radius * 1.6)

const square: Draw = (colour, icon) =>
  once(
    {
      field: {
        y: MIDDLE,
        svg: `<rect x="-47" y="-47" width="94" height="94" rx="18" fill="${colour}" fill-opacity=".5" stroke="${colour}" stroke-width="5"/>`,
      },
      emblem: { y: MIDDLE, svg: faded(thing(icon, 44), 0.85) },
    },
    {
      length: 2000,
      sways: { field: { alpha: [0.7, 1] }, emblem: { scaleX: [0.92, 1.04], scaleY: [0.92, 1.04] } },
    },
  )

const token: Draw = (colour, icon) =>
  once(
    { token: { x: 30, y: MIDDLE - 30, svg: medal(colour, icon, 13) } },
    { length: 1400, sways: { token: { y: [3, -3] } } },
  )

/**
 * Takes place and size first and returns a `Draw`, so one function serves both pins and crests.
 */
const pinned =
  (x: number, radius: number): Draw =>
  (colour, icon) =>
    once(
      { pin: { x, y: -10, svg: medal(colour, icon, radius) } },
      { length: 1600, sways: { pin: { y: [2, -2] } } },
    )
const pin = pinned(-33, 10)
const crest = pinned(-12, 7)

/** The medal pops up beside the face, which says who it is. */
const flash: Draw = (colour, icon) => {
  // The emblem's steps are offsets from its own y of -44, so it rises to -84 by the end while
  // fading. The ring has already gone at 560.
  const { parts, steps } = burst(stars(6, 14), 50, -30, 60)
  return once(
    {
      ring: { svg: ring(colour), alpha: 0 },
      ...parts,
      emblem: { x: 27, y: -44, svg: medal(colour, icon, 15), alpha: 0 },
    },
    {
      length: 800,
      steps: together(steps, {
        0: { ring: round(0.3, { alpha: 1 }), emblem: round(0.3, { alpha: 0, y: 0 }) },
        180: { emblem: round(1.1, { alpha: 1, y: -14 }) },
        560: { ring: round(1.3, { alpha: 0 }), emblem: round(1, { alpha: 1, y: -24 }) },
        800: { emblem: round(0.8, { alpha: 0, y: -40 }) },
      }),
    },
  )
}

/**
 * Takes no icon, which `Draw` allows. The darker cross comes first, so the coloured one lies on
 * top of it.
 */
const sights: Draw = colour =>
  once(
    { cross: { y: -24, svg: crosshairs(darker(colour, 0.4), 6) + crosshairs(colour, 3.4), alpha: 0 } },
    {
      length: 800,
      steps: {
        0: { cross: round(2.2, { alpha: 0, turn: -60 }) },
        260: { cross: round(1.1, { alpha: 1, turn: 0 }) },
        560: { cross: round(1, { alpha: 1 }) },
        800: { cross: round(1.4, { alpha: 0 }) },
      },
    },
  )

/**
 * The keys are the very words used as kinds in `signs`, so renaming one here means changing the
 * rows as well.
 */
const kinds = { square, token, pin, crest, flash, sights }

export default Object.fromEntries(
  Object.entries(signs).map(([name, [kind, colour, icon]]) => [
    signFile(name),
    () => kinds[kind](colour, icon),
  ]),
) satisfies Skeletons
