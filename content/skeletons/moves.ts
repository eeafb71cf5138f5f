import type { Ease } from '../../src/engine/ease'
import type { Movement, Stance, Step } from '../../tools/skeletons/source'

/** What heroes' movements are written with. */

/** What each part does at one beat after the other. */
export type Move = Readonly<Record<string, readonly Stance[]>>

export const at = (x: number, y: number, turn = 0, more?: Stance): Stance => ({ x, y, turn, ...more })
export const shaped = (scaleX: number, scaleY: number, more?: Stance): Stance => ({ scaleX, scaleY, ...more })
export const sized = (scale: number, more?: Stance): Stance => shaped(scale, scale, more)
/** As it was, or on its way. */
export const pass: Stance = {}

/** When a beat falls, and how everything comes there. */
export type Beat = readonly [at: number, ease: Ease]

/** Moves that go on at once. A part that two of them move does what the later one says. */
export function inTime(length: number, beats: readonly Beat[], moves: readonly Move[]): Movement {
  const steps: Step[] = beats.map(([, ease]) => ({ ease }))
  for (const move of moves)
    for (const [part, stances] of Object.entries(move))
      for (const [beat, stance] of stances.entries())
        steps[beat][part] = { ...(steps[beat][part] as Stance), ...stance }
  return { length, steps: Object.fromEntries(steps.map((step, beat) => [beats[beat][0], step])) }
}
