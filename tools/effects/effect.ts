import type { Picture } from '#views'

/** A short film, played once from the first frame to the last. */
export interface Effect {
  readonly frames: number
  /** Seconds that each frame shows. */
  readonly delay: number
  /** The frame in the middle of its time: `share` runs from 0 to 1. */
  readonly draw: (share: number) => Picture | Promise<Picture>
}

/** Effects that share a file, by their names. */
export interface EffectSheet {
  /** Of every frame, in points. */
  readonly width: number
  readonly height: number
  readonly effects: Readonly<Record<string, Effect>>
}
