import { type Instrument, line, type Sound, type SoundFiles } from '../../tools/sounds/sound'

const ping: Instrument = { tones: [1, 0.12], attack: 0.004, fade: 0.16 }
const horn: Instrument = { tones: [1, 0.8, 0.6, 0.4, 0.25, 0.15], attack: 0.02, fade: 0.22 }
const drum: Instrument = { tones: [1, 0.3], attack: 0.002, fade: 0.14 }
const steel: Instrument = { tones: [1, 0, 0.7, 0, 0.5, 0.4], attack: 0.001, fade: 0.25 }
const crash: Instrument = { tones: [], attack: 0.002, fade: 0.16 }

/** Seconds after the other player is found at which the two meet in the middle of the screen. */
const MEETING = 0.92

/** A call while the other's card comes in, and a blow when the two meet. */
const found = (call: string, chord: string, ring: Instrument): Sound => ({
  seconds: 2,
  volume: 0.6,
  echo: 0.2,
  tracks: [
    { instrument: horn, volume: 0.5, notes: line(0.12, call) },
    { instrument: horn, volume: 0.5, notes: line(MEETING, `. ${chord}`) },
    { instrument: drum, volume: 1, notes: [0.3, MEETING].map(at => ({ at, pitch: 130, slideTo: 48 })) },
    { instrument: ring, volume: 0.3, notes: line(MEETING, '. D6+A6') },
    { instrument: crash, volume: 0.25, notes: [{ at: MEETING, pitch: 0 }] },
  ],
})

export default {
  'sound/match_search.mp3': {
    seconds: 1.4,
    volume: 0.35,
    echo: 0.35,
    tracks: [{ instrument: ping, volume: 1, notes: line(0.11, 'A4 E5 A5 . . . E6') }],
  },
  'sound/match_rival.mp3': found('A3 A3 D4 . F4', 'D3+D4+A4+D5', steel),
  'sound/match_partner.mp3': found('D4 F#4 A4 . D5', 'D4+F#4+A4+D5', ping),
} satisfies SoundFiles
