import { type Instrument, line, type SoundFiles } from '../../tools/sounds/sound'

const click: Instrument = { tones: [1, 0.5], attack: 0.001, fade: 0.025 }
const bell: Instrument = { tones: [1, 0.2, 0.3], attack: 0.003, fade: 0.2 }
const drop: Instrument = { tones: [1], attack: 0.004, fade: 0.08 }

export default {
  'sound/drawing_tick.mp3': {
    seconds: 0.15,
    volume: 0.3,
    tracks: [{ instrument: click, volume: 1, notes: [{ at: 0, pitch: 1100, slideTo: 700 }] }],
  },
  'sound/drawing_win.mp3': {
    seconds: 1,
    volume: 0.4,
    echo: 0.2,
    tracks: [{ instrument: bell, volume: 1, notes: line(0.07, 'E5 G5 C6 E6') }],
  },
  'sound/drawing_splash.mp3': {
    seconds: 0.7,
    volume: 0.45,
    echo: 0.3,
    tracks: [
      {
        instrument: drop,
        volume: 1,
        notes: [0, 0.12, 0.2].map((at, i) => ({ at, pitch: 300 + 150 * i, slideTo: 900 + 250 * i })),
      },
    ],
  },
} satisfies SoundFiles
