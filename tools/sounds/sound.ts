/** How a tone is made: struck or plucked, it rises, then dies away by itself. */
export interface Instrument {
  /** Loudness of the tone and of its overtones; the higher ones die sooner. None: noise. */
  tones: readonly number[]
  /** Seconds until it is at its loudest. */
  attack: number
  /** Seconds in which it falls to about a third. */
  fade: number
}

export interface Note {
  /** Seconds. */
  at: number
  /** Hertz. */
  pitch: number
  /** The pitch that it slides to while it fades. */
  slideTo?: number
  volume?: number
}

export interface Track {
  instrument: Instrument
  volume: number
  notes: readonly Note[]
}

/** A sound as data. The build renders it to the file that the game asks for. */
export interface Sound {
  /** A loop lasts whole seconds: the player relies on it. */
  seconds: number
  loops?: boolean
  /** The loudest moment, up to 1. */
  volume: number
  /** Share of the room's answer. */
  echo?: number
  tracks: readonly Track[]
}

/** The files of one source, by the names that the game knows them by. */
export type SoundFiles = Readonly<Record<string, Sound>>

const SEMITONES: Record<string, number> = { C: -9, D: -7, E: -5, F: -4, G: -2, A: 0, B: 2 }

/** Hertz of a note such as "A4", "F#3" or "Bb4". */
export function pitch(name: string): number {
  const [, letter, sign, octave] = /^([A-G])([#b]?)(\d)$/.exec(name) ?? []
  if (!letter) throw new Error(`no note is called ${name}`)
  const shift = sign === '#' ? 1 : sign === 'b' ? -1 : 0
  return 440 * 2 ** ((SEMITONES[letter] + shift) / 12 + Number(octave) - 4)
}

/** Notes on a grid: names with spaces between, "." for a step without one, "+" for several at once. */
export function line(step: number, score: string): Note[] {
  return score
    .trim()
    .split(/\s+/)
    .flatMap((names, index) =>
      names === '.' ? [] : names.split('+').map(name => ({ at: index * step, pitch: pitch(name) })),
    )
}
