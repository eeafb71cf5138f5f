import type { Instrument, Note, Sound } from './sound'

export const RATE = 44100
/** A tone this faint has ended. */
const SILENCE = 0.002
/** A loop's file repeats so much of its beginning, so that the player can close it without a seam. */
const OVERLAP = 0.5
/** Whatever still rings at a sound's end fades within so many seconds, so that it doesn't break off. */
const LAST = 0.02

/** The sound as samples from -1 to 1. */
export function render(sound: Sound): Float32Array {
  if (sound.loops && !Number.isInteger(sound.seconds)) throw new Error('a loop lasts whole seconds')
  const length = Math.round(sound.seconds * RATE)
  const samples = new Float32Array(length)
  for (const { instrument, volume, notes } of sound.tracks)
    for (const note of notes) addNote(samples, instrument, note, volume * (note.volume ?? 1), !!sound.loops)
  const full = sound.echo ? withEcho(samples, sound.echo, !!sound.loops) : samples
  scaleTo(full, sound.volume)
  if (!sound.loops) return fadeOut(full)
  const looped = new Float32Array(length + OVERLAP * RATE)
  looped.set(full)
  looped.set(full.subarray(0, OVERLAP * RATE), length)
  return looped
}

/** Adds a note; in a loop what rings on past the end is heard at the beginning. */
function addNote(
  samples: Float32Array,
  { tones, attack, fade }: Instrument,
  note: Note,
  volume: number,
  wraps: boolean,
): void {
  const start = Math.round(note.at * RATE)
  const slide = (note.slideTo ?? note.pitch) - note.pitch
  const rise = attack * RATE
  const voices = tones.length ? tones : [1]
  for (const [overtone, share] of voices.entries()) {
    if (!share) continue
    const dies = fade / Math.sqrt(overtone + 1)
    const count = Math.round(dies * -Math.log(SILENCE) * RATE)
    const noise = tones.length ? undefined : hiss()
    const loss = Math.exp(-1 / (dies * RATE))
    let phase = 0
    let left = 1
    let at = start
    for (let i = 0; i < count; i++) {
      if (at >= samples.length) {
        if (!wraps) break
        at -= samples.length
      }
      phase += ((note.pitch + slide * (1 - left)) * (overtone + 1)) / RATE
      const wave = noise ? noise() : Math.sin(2 * Math.PI * phase)
      samples[at++] += wave * share * volume * left * Math.min(1, i / rise)
      left *= loss
    }
  }
}

/** Bright noise, the same at every build. */
function hiss(): () => number {
  let seed = 1
  let last = 0
  return () => {
    seed = (Math.imul(seed, 1103515245) + 12345) >>> 0
    const value = seed / 2 ** 31 - 1
    const bright = (value - last) / 2
    last = value
    return bright
  }
}

/** Seconds between the returns of the walls of a small room, and how much each gives back. */
const WALLS = [0.0297, 0.0371, 0.0411, 0.0437]
const RETURN = 0.75

function withEcho(samples: Float32Array, share: number, wraps: boolean): Float32Array {
  const result = samples.slice()
  for (const seconds of WALLS) {
    const line = new Float32Array(Math.round(seconds * RATE))
    // A loop goes round twice: the first time fills the room with what sounds at its end.
    for (let i = wraps ? -samples.length : 0; i < samples.length; i++) {
      const at = (i + samples.length) % line.length
      const heard = line[at]
      line[at] = samples[i < 0 ? i + samples.length : i] + heard * RETURN
      if (i >= 0) result[i] += (heard * share) / WALLS.length
    }
  }
  return result
}

function fadeOut(samples: Float32Array): Float32Array {
  const steps = Math.min(Math.round(LAST * RATE), samples.length)
  for (let left = 0; left < steps; left++) samples[samples.length - 1 - left] *= left / steps
  return samples
}

function scaleTo(samples: Float32Array, volume: number): void {
  let peak = 0
  for (const sample of samples) peak = Math.max(peak, Math.abs(sample))
  if (peak) for (let i = 0; i < samples.length; i++) samples[i] *= volume / peak
}
