/*
 * Builds the farm's scenery: the yard, animals and plants on the water, a seedling and the
 * uprooting of a plant. Things that drift or bend do so through `sways`, while things that happen
 * at a set moment use `steps` keyed by milliseconds. Positions in steps and sways are offsets from
 * where the part itself stands, so a part can be moved without touching its animation.
 */
import type { SkeletonSource, Step } from '../../../tools/skeletons/source'
import { cutout } from '../../art/cutout'
import type { Skeletons } from '../all'
import { burst, icon, once, round, together } from '../effects'
import { puff } from '../limbs'

/** What stands on the ground, at the point where it does. */
const standing = (name: string, size: number): string => cutout({ icon: name, joint: [16, 30], size })

/**
 * One sail with its hub at 0,0, the point that the rotation below turns it around.
 */
const SAIL = '<path d="M-4 0V-44H12V-10L4 0z" fill="#fff6d8" stroke="#7a4a22" stroke-width="3"/>'
/**
 * Four equal sails 90 degrees apart, so the pose at 90 degrees looks like the one at 0. With
 * another number of sails the yard's quarter turn would end in a visible jump.
 */
const sails = [0, 90, 180, 270].map(turn => `<g transform="rotate(${turn})">${SAIL}</g>`).join('')
/**
 * The foot is at y 0 and the wall ends at -62. Standing at 36, the tower has its wall top at -26,
 * which is the y given to the sails. Move one and the other has to follow.
 */
const tower =
  '<path d="M-17 0-11-62H11L17 0z" fill="#e8c79a" stroke="#7a4a22" stroke-width="3"/><path d="M-15-62 0-82 15-62z" fill="#d8574a" stroke="#7a4a22" stroke-width="3"/><rect x="-6" y="-22" width="12" height="22" rx="6" fill="#7a4a22"/>'

/** The yard behind the lands. The mill turns by a quarter, after which it looks as before. */
const yard = (): SkeletonSource => ({
  reach: 110,
  parts: {
    tree: { x: -152, y: 38, svg: standing('deciduous-tree', 84) },
    tower: { x: -84, y: 36, svg: tower },
    sails: { x: -84, y: -26, svg: sails },
    smoke: { x: 10, y: -40, svg: `<g transform="scale(.3)">${puff()}</g>`, alpha: 0 },
    house: { x: -10, y: 40, svg: standing('house-with-garden', 92) },
    sunflower: { x: 56, y: 42, svg: standing('sunflower', 50) },
    rooster: { x: 98, y: 44, svg: standing('rooster', 50) },
  },
  animations: {
    play: {
      length: 4000,
      steps: {
        0: { sails: { turn: 0 }, smoke: round(0.5, { alpha: 0, y: 0 }) },
        600: { smoke: { alpha: 0.8 } },
        1000: { rooster: { turn: 0 } },
        1200: { rooster: { turn: 24 } },
        1400: { rooster: { turn: 4 } },
        1600: { rooster: { turn: 24 } },
        1900: { rooster: { turn: 0 } },
        2800: { smoke: round(1.5, { alpha: 0, y: -34 }) },
        4000: { ease: 'linear', sails: { turn: 90 }, smoke: round(0.5, { alpha: 0, y: 0 }) },
      },
      sways: { tree: { turn: [-2, 2] }, sunflower: { turn: [-6, 6, 0.3] } },
    },
  },
})

/**
 * The outer part drifts sideways while the body on it bobs and tilts, so the two movements add up
 * without sharing a part. The same `late` goes into every sway, which keeps drift and bobbing in
 * step with each other.
 */
const swimming = (name: string, size: number, way: number, late = 0): SkeletonSource =>
  once(
    { all: {}, body: { on: 'all', svg: icon(name, size) } },
    {
      length: 6000,
      sways: { all: { x: [-way, way, late] }, body: { y: [-1.5, 1.5, late, 4], turn: [-4, 4, late, 4] } },
    },
  )

/** Leaps out of the water to the left, where its head is, now and then. */
const leaping = (name: string, size: number, way: number, at: number): SkeletonSource => {
  // Below the water and unseen. The pose is held from 0 until `at`, and again ends the animation,
  // so the way back to the start happens while nothing shows. With `way` 44 the leap peaks at x
  // -22, y -26 and comes down at x -44. `at + 680` has to stay below 5200.
  const hidden: Step = { body: { alpha: 0, x: 0, y: 8, turn: 50 } }
  return once(
    { body: { svg: icon(name, size), alpha: 0 } },
    {
      length: 5200,
      steps: {
        0: hidden,
        [at]: hidden,
        [at + 60]: { body: { alpha: 1 } },
        [at + 340]: { ease: 'quadOut', body: { alpha: 1, x: -way / 2, y: -26, turn: 0 } },
        [at + 620]: { ease: 'quadIn', body: { alpha: 1, x: -way, y: 4, turn: -60 } },
        [at + 680]: { body: { alpha: 0, x: -way, y: 8, turn: -60 } },
        5200: hidden,
      },
    },
  )
}

/**
 * The ring is fully faded when it is widest, so starting over from the small one shows no
 * shrinking.
 */
const ripples = (): SkeletonSource =>
  once(
    { wave: { svg: '<ellipse rx="30" ry="9" fill="none" stroke="#fff" stroke-width="3"/>', alpha: 0 } },
    {
      length: 2600,
      steps: { 0: { wave: round(0.2, { alpha: 0.7 }) }, 2600: { wave: round(1.4, { alpha: 0 }) } },
    },
  )

/**
 * Pad and flower share the same sideways sway, which keeps the flower on its leaf. Only the flower
 * turns as well.
 */
const lily = (): SkeletonSource =>
  once(
    {
      pad: { svg: '<path d="M0 0 20-4A21 8 0 1 0 18 5z" fill="#4fae4a" stroke="#2f7a33" stroke-width="2"/>' },
      flower: { y: -6, svg: icon('hibiscus', 18) },
    },
    { length: 3600, sways: { pad: { x: [-2, 2] }, flower: { x: [-2, 2], turn: [-7, 7] } } },
  )

/**
 * A round and a square clod in each of three colours, six in all.
 */
const CLODS = ['#7a4a22', '#96602f', '#5c3a1e'].flatMap(colour => [
  `<circle r="9" fill="${colour}"/>`,
  `<rect x="-7" y="-5" width="14" height="10" rx="3" fill="${colour}"/>`,
])

/** A young plant in the wind. */
const seedling = (): SkeletonSource =>
  once(
    {
      plant: { y: 34, svg: standing('seedling', 96) },
      gleam: { x: 34, y: -36, svg: icon('sparkles', 30), alpha: 0 },
    },
    {
      length: 2400,
      steps: {
        900: { gleam: round(0.2, { alpha: 0 }) },
        1300: { gleam: round(1, { alpha: 1 }) },
        1800: { gleam: round(0.3, { alpha: 0 }) },
      },
      sways: { plant: { turn: [-5, 5], scaleY: [0.97, 1.04, 0.25, 2] } },
    },
  )

/** Two strokes of an axe, and earth flies. */
function rootOut(): SkeletonSource {
  // The clods are timed at 460, just before the second stroke lands at 470, and 460 + 380 = 840
  // keeps them within the 900 ms. Changing the axe's second stroke means changing this too.
  const { parts, steps } = burst(CLODS, 84, 20, 460, 380)
  return once(
    { ...parts, axe: { x: 62, y: 34, svg: cutout({ icon: 'axe', joint: [6, 28], size: 96 }) } },
    {
      length: 900,
      steps: together(steps, {
        0: { axe: { turn: 30, alpha: 0 } },
        120: { axe: { turn: 40, alpha: 1 } },
        230: { ease: 'quadIn', axe: { turn: -50 } },
        360: { axe: { turn: 36 } },
        470: { ease: 'quadIn', axe: { turn: -58 } },
        700: { axe: { turn: -20, alpha: 1 } },
        900: { axe: { turn: 0, alpha: 0 } },
      }),
    },
  )
}

export default {
  farmYard: yard,
  farmSeedling: seedling,
  farmRootOut: rootOut,
  farmDuck: () => swimming('duck', 40, 26),
  // Same width and length of swim as the duck, so the small offset keeps the duckling at a steady
  // interval from it.
  farmDuckling: () => swimming('hatching-chick', 24, 26, -0.06),
  farmFish: () => leaping('tropical-fish', 28, 44, 1200),
  // Leaps 2400 ms later in its round than the fish, so with both started together they don't jump
  // at once.
  farmFrog: () => leaping('frog', 26, 36, 3600),
  farmLily: lily,
  farmRipples: ripples,
} satisfies Skeletons
