/*
 * Builds the moving pictures of reward chests and of the light and stars around them. Each builder
 * gets loose parts and their timed steps from `burst`, merges those steps with its own through
 * `together`, and returns parts and steps as one source. The names used in the steps have to match
 * the names of the parts. The export holds functions, so a source is built only when its entry is
 * called.
 */
import type { SkeletonSource, Stance, Step } from '../../../tools/skeletons/source'
import { type ChestLook, chestBody, chestLid, chestLooks, openLid } from '../../art/chests'
import { theme } from '../../theme'
import type { Skeletons } from '../all'
import { beams, burst, icon, once, round, stars, together } from '../effects'
import { glow } from '../limbs'

/**
 * Shared by the sparks, the swap of lid and open chest, and the length of `open`, so moving it
 * shifts all three together.
 */
const BURST_MS = 900

/**
 * What is gained in width is lost in height: 0.18 gives 1.18 wide and 0.82 high, a negative value
 * stretches upwards, and 0 restores the natural size. `more` is spread last, so a scale given
 * there would win.
 */
const squash = (by: number, more: Stance = {}): Stance => ({ scaleX: 1 + by, scaleY: 1 - by, ...more })
const shut: Step = { lid: { alpha: 1 }, open: { alpha: 0 }, light: { alpha: 0 } }
const opened: Step = { lid: { alpha: 0 }, open: { alpha: 1 }, light: round(2.4, { alpha: 0.9 }) }

/** It lands, rattles ever harder, gathers itself and bursts open. */
function chest(look: ChestLook): SkeletonSource {
  const coins = Array.from({ length: 10 }, (_, i) => icon(i % 2 ? 'coin' : 'star', 26))
  const sparks = burst(coins, 170, -110, BURST_MS, 500)
  // Six jolts, 70 ms apart, from 340 to 690 ms. The last has to stay before the closed pose at
  // `BURST_MS - 20`, so a longer list needs a later burst.
  const rattle = [3, -4, 6, -7, 9, -9].map((turn, i) => [340 + 70 * i, { all: squash(0, { turn, y: -i }) }])
  // The closed pose is repeated at 880 ms, so lid and open chest trade places within 20 ms instead
  // of fading into each other from the start.
  const opening: Record<number, Step> = {
    0: { ...shut, all: squash(-0.1, { y: -160, turn: 0 }) },
    170: { ease: 'quadIn', all: squash(0.18, { y: 0 }) },
    270: { all: squash(0, { turn: 0, y: 0 }) },
    ...Object.fromEntries(rattle),
    [BURST_MS - 20]: { ...shut, all: squash(0.22, { turn: 0, y: 0 }) },
    [BURST_MS]: opened,
    [BURST_MS + 110]: { ease: 'quadOut', all: squash(-0.14, { y: -26 }), light: round(5, { alpha: 1 }) },
    [BURST_MS + 300]: { all: squash(0, { y: 0 }) },
    [BURST_MS + 500]: opened,
  }
  return {
    size: 1.5,
    reach: 190,
    parts: {
      all: {},
      open: { on: 'all', svg: openLid(look), alpha: 0 },
      light: { on: 'all', y: -100, svg: glow('#ffe07a'), alpha: 0 },
      body: { on: 'all', svg: chestBody(look) },
      lid: { on: 'all', svg: chestLid(look) },
      ...sparks.parts,
    },
    animations: {
      open: { length: BURST_MS + 500, steps: together(opening, sparks.steps) },
      jump: {
        length: 320,
        steps: {
          0: opened,
          80: { all: squash(0.14) },
          190: { all: squash(-0.1), light: round(4, { alpha: 1 }) },
          320: opened,
        },
      },
      drop: {
        length: 640,
        steps: {
          0: { all: squash(-0.15, { y: -900 }) },
          380: { ease: 'quadIn', all: squash(0.2, { y: 0 }) },
          510: { ease: 'quadOut', all: squash(-0.08, { y: -40 }) },
          640: { ease: 'quadIn', all: squash(0, { y: 0 }) },
        },
      },
    },
  }
}

/** Light behind a card. The rarer its hero, the more stars and the longer it stays. */
function reveal(colour: string, starCount: number, length: number): SkeletonSource {
  // More stars also fly wider: 6 give 154, 18 give 202.
  const sparks = burst(stars(starCount, 24), 130 + 4 * starCount, 0, 160, 700)
  // `length` has to exceed 620, or the last pose would come before the one at 620. The final turn
  // grows with it, 24 degrees for 1200 ms and 52 for 2600, which is 20 degrees per second either
  // way.
  const light: Record<number, Step> = {
    0: {
      flash: round(1, { alpha: 0 }),
      rays: round(0.3, { alpha: 0, turn: 0 }),
      wave: round(0.3, { alpha: 0 }),
    },
    220: { flash: round(7, { alpha: 1 }), wave: round(0.9, { alpha: 1 }) },
    620: {
      ease: 'quadOut',
      flash: round(5, { alpha: 0.8 }),
      rays: round(1.2, { alpha: 1 }),
      wave: round(2.4, { alpha: 0 }),
    },
    [length]: {
      ease: 'linear',
      flash: round(5, { alpha: 0.8 }),
      rays: round(1.2, { alpha: 1, turn: length / 50 }),
    },
  }
  const parts = {
    flash: { svg: glow(colour), alpha: 0 },
    ...(starCount > 6 && { rays: { svg: beams(12, 170), alpha: 0 } }),
    wave: { svg: `<circle r="100" fill="none" stroke="${colour}" stroke-width="8"/>`, alpha: 0 },
  }
  // The steps name `rays` at any star count, but 6 stars or fewer draw none. The empty part gives
  // those steps something to act on, and real rays replace it.
  return {
    ...once({ rays: {}, ...parts, ...sparks.parts }, { length, steps: together(light, sparks.steps) }),
    size: 1.6,
    reach: 190,
  }
}

function landing(): SkeletonSource {
  const { parts, steps } = burst(stars(8, 18), 76)
  return once(parts, { length: 520, steps })
}

export default {
  ...Object.fromEntries(
    Object.entries(chestLooks).map(([name, look]) => [`chest_${name}`, () => chest(look)]),
  ),
  revealCommon: () => reveal(theme.quality.blue, 6, 1200),
  revealEpic: () => reveal(theme.quality.purple, 10, 1600),
  revealLegend: () => reveal(theme.quality.orange, 18, 2600),
  chestLanding: landing,
} satisfies Skeletons
