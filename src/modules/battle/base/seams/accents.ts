/** How a sound of the battle differs from its usual self. */
export interface Accent {
  /** 2 is an octave higher. */
  readonly rate?: number
  /** 1 is as loud as ever. */
  readonly volume?: number
  /** Soon after the last time it sounds a tone higher than then. */
  readonly climbs?: boolean
}

/** The rates of the five tones that fit all of the battle's music: A, C, D, E, G. */
const TONES = [1, 1.1892, 1.3348, 1.4983, 1.7818]

/** The rate that plays a sound so many of these tones higher. */
export const higher = (tones: number): number =>
  TONES[tones % TONES.length] * (1 << Math.floor(tones / TONES.length))
