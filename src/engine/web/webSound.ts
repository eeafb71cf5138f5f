import { browser } from '../browser'
import type { SoundOutput } from '../Sounds'

const RATE = 44100
/**
 * Music lasts whole seconds, and its file repeats some of the beginning after them. Looping from a little
 * behind the start closes it without the silence that decoders leave at the ends.
 */
const LOOP_START = 0.1
/** Music comes and goes within about three times these seconds. */
const FADE = 0.13
const FADED = 0.65
/** A short sound that lasts so many seconds is a fanfare or an alarm: music steps back for it. */
const LEADS = 1.5
/** 8 dB softer. */
const BEHIND = 0.4

/** All sounds meet in one place, where many at once can't distort. */
interface Mixer {
  readonly context: AudioContext
  readonly all: AudioNode
  readonly music: GainNode
  /** The context's time at which music comes forward again. */
  forward: number
}

let mixer: Mixer | undefined

/** Made when the first sound plays. A browser may hold it back until the player touches the page. */
function output(): Mixer | undefined {
  if (mixer || typeof AudioContext === 'undefined') return mixer
  const context = new AudioContext()
  browser.on('touch', context, () => {
    if (context.state !== 'running') void context.resume()
  })
  const all = context.createDynamicsCompressor()
  all.threshold.value = -3
  all.knee.value = 0
  all.ratio.value = 20
  all.release.value = 0.1
  all.connect(context.destination)
  const music = context.createGain()
  music.connect(all)
  mixer = { context, all, music, forward: 0 }
  return mixer
}

function stepBack(mix: Mixer, seconds: number): void {
  const { currentTime } = mix.context
  const { gain } = mix.music
  mix.forward = Math.max(mix.forward, currentTime + seconds)
  gain.cancelScheduledValues(currentTime)
  gain.setTargetAtTime(BEHIND, currentTime, 0.05)
  gain.setTargetAtTime(1, mix.forward, 0.3)
}

export const decodeSound = (data: ArrayBuffer): Promise<AudioBuffer> =>
  new OfflineAudioContext(1, 1, RATE).decodeAudioData(data)

/** Plays through the browser's sound graph. Music started too early begins with the first touch. */
export const webSound: SoundOutput = {
  play(sound, loops, from, { rate = 1, volume = 1 } = {}) {
    const mix = output()
    if (!mix || !(sound instanceof AudioBuffer)) return undefined
    const { context } = mix
    // Until the player's first touch, browsers hold sounds back, and then play all of them at once.
    if (!loops && context.state !== 'running') return undefined
    const source = context.createBufferSource()
    source.buffer = sound
    source.playbackRate.value = rate
    const turn = Math.floor(sound.duration - LOOP_START) || sound.duration
    source.loop = loops
    source.loopStart = LOOP_START
    source.loopEnd = LOOP_START + turn
    const started = context.currentTime
    const loudness = context.createGain()
    const { gain } = loudness
    source.connect(loudness).connect(loops ? mix.music : mix.all)
    gain.value = loops ? 0 : volume
    if (loops) gain.setTargetAtTime(volume, started, FADE)
    else if (sound.duration > LEADS) stepBack(mix, sound.duration / rate)
    source.start(0, from)
    return {
      duration: (sound.duration * 1000) / rate,
      stop() {
        const { currentTime, state } = context
        gain.setTargetAtTime(0, currentTime, FADE)
        // Music that is still held back ends now: else the first touch would start it, only to fade it out.
        source.stop(state === 'running' ? currentTime + FADED : 0)
        const heard = from + currentTime - started
        return heard < LOOP_START ? heard : LOOP_START + ((heard - LOOP_START) % turn)
      },
    }
  },
}
