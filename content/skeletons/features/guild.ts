/*
 * Makes the guild's waving flags and the steam over a feast, both moved by sways alone.
 */
import type { SkeletonSource } from '../../../tools/skeletons/source'
import { flags } from '../../guild'
import { FLAG_ROD, flagCloth } from '../../ui/game_union/art'
import type { Skeletons } from '../all'
import { once } from '../effects'

/** From a flag's picture to the middle of its rod. */
const atRod = (svg: string): string => `<g transform="translate(-64 -12)">${svg}</g>`

/**
 * Cloth and rod are shifted by the same amount and stand at the same point, so both turn around
 * the rod's middle and stay joined.
 */
const waving = (id: number): SkeletonSource => ({
  size: 0.61,
  ...once(
    { cloth: { y: -52, svg: atRod(flagCloth(id)) }, rod: { y: -52, svg: atRod(FLAG_ROD) } },
    { length: 1800, sways: { cloth: { turn: [-5, 5], scaleX: [0.9, 1, 0.25, 2] }, rod: { turn: [-2, 2] } } },
  ),
})

const WISP =
  '<path d="M0 0q-12-14 0-28t0-28" fill="none" stroke="#fff" stroke-width="8" stroke-linecap="round"/>'
const WISPS = [-26, 0, 26]

/**
 * The wisps run a third of a round apart, and each one's alpha is offset a quarter from its rise.
 * Parts and sways have to build the same `wisp` names.
 */
const steam = (): SkeletonSource =>
  once(Object.fromEntries(WISPS.map((x, at) => [`wisp${at}`, { x, svg: WISP }])), {
    length: 2400,
    sways: Object.fromEntries(
      WISPS.map((_, at) => [`wisp${at}`, { y: [6, -14, at / 3], alpha: [0.05, 0.7, at / 3 - 0.25] }]),
    ),
  })

/**
 * Flag ids count from 1, so the first entry in `flags` becomes `guildFlag1`.
 */
export default {
  ...Object.fromEntries(flags.map((_, at) => [`guildFlag${at + 1}`, () => waving(at + 1)])),
  feastSteam: steam,
} satisfies Skeletons
