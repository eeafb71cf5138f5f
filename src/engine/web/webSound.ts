import { browser } from '../browser'
import type { SoundOutput } from '../Sounds'

const RATE = 44100
/**
 * Music lasts whole seconds, and its file repeats some of the beginning after them. Looping from a little
 * behind the start closes it without the silence that decoders leave at the ends.
 */
const LOOP_START = 0.1
let context: AudioContext | undefined

/** Made when the first sound plays. A browser may hold it back until the player touches the page. */
function output(): AudioContext | undefined {
  if (context || typeof AudioContext === 'undefined') return context
  const made = new AudioContext()
  browser.on('touch', made, () => {
    if (made.state !== 'running') void made.resume()
  })
  context = made
  return context
}

export const decodeSound = (data: ArrayBuffer): Promise<AudioBuffer> =>
  new OfflineAudioContext(1, 1, RATE).decodeAudioData(data)

/** Plays through the browser's sound graph. Music started too early begins with the first touch. */
export const webSound: SoundOutput = {
  play(sound, loops, from, { rate = 1, volume = 1 } = {}) {
    const target = output()
    if (!target || !(sound instanceof AudioBuffer)) return undefined
    // What is held back would all sound at once later.
    if (!loops && target.state !== 'running') return undefined
    const source = target.createBufferSource()
    source.buffer = sound
    const turn = Math.floor(sound.duration - LOOP_START) || sound.duration
    source.loop = loops
    source.loopStart = LOOP_START
    source.loopEnd = LOOP_START + turn
    source.playbackRate.value = rate
    const loudness = target.createGain()
    loudness.gain.value = volume
    source.connect(loudness).connect(target.destination)
    source.start(0, from)
    const started = target.currentTime
    return {
      duration: (sound.duration * 1000) / rate,
      stop() {
        source.stop()
        source.disconnect()
        const heard = from + target.currentTime - started
        return heard < LOOP_START ? heard : LOOP_START + ((heard - LOOP_START) % turn)
      },
    }
  },
}
