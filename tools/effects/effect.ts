import type { Picture } from '#views'
import { picture } from '../../content/art/svg'

/** A short film, played once from the first frame to the last. */
export interface Effect {
  readonly frames: number
  /** Seconds that each frame shows. */
  readonly delay: number
  /** For one that only turns, a single frame is enough: the game shows it so many times, turned a little further each time. */
  readonly turns?: number
  /** The frame in the middle of its time: `share` runs from 0 to 1. */
  readonly draw: (share: number) => Picture | Promise<Picture>
}

/** Effects that share a file, by their names. */
export interface EffectSheet<Name extends string = string> {
  /** Of every frame, in points. */
  readonly width: number
  readonly height: number
  readonly effects: Readonly<Record<Name, Effect>>
}

/** How many frames a film has, and the seconds that each shows. */
export type Timing = readonly [frames: number, delay: number, turns?: number]

/** A sheet of films that are drawn around their middle. The drawings are fetched only when the sheet is painted. */
export function sheet<Name extends string>(
  width: number,
  height: number,
  drawings: () => Promise<Readonly<Record<NoInfer<Name>, (share: number) => string>>>,
  timings: Readonly<Record<Name, Timing>>,
): EffectSheet<Name> {
  const effects = {} as Record<Name, Effect>
  for (const name in timings) {
    const [frames, delay, turns] = timings[name]
    const draw = async (share: number) => {
      const body = `<g transform="translate(${width / 2} ${height / 2})">${(await drawings())[name](share)}</g>`
      return picture(`${name}-${width}-${share.toFixed(3)}`, width, height, body)
    }
    effects[name] = { frames, delay, turns, draw }
  }
  return { width, height, effects }
}
