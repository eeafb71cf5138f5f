import { type Instrument, line, type SoundFiles } from '../../tools/sounds/sound'

const knock: Instrument = { tones: [1, 0.4], attack: 0.002, fade: 0.04 }
const bell: Instrument = { tones: [1, 0.2, 0.3], attack: 0.003, fade: 0.25 }
const ping: Instrument = { tones: [1, 0.2, 0.3], attack: 0.002, fade: 0.06 }
const horn: Instrument = { tones: [1, 0.8, 0.6, 0.4, 0.25], attack: 0.02, fade: 0.4 }
const hiss: Instrument = { tones: [], attack: 0.004, fade: 0.14 }

const rattle = [0.17, 0.34, 0.41, 0.48, 0.55, 0.62, 0.69].map((at, i) => ({
  at,
  pitch: 120 + 18 * i,
  slideTo: 70,
}))

export default {
  'sound/chest_open.mp3': {
    seconds: 1.9,
    volume: 0.55,
    echo: 0.2,
    tracks: [
      { instrument: knock, volume: 1, notes: rattle },
      { instrument: hiss, volume: 0.3, notes: [{ at: 0.9, pitch: 0 }] },
      {
        instrument: bell,
        volume: 0.5,
        notes: line(0.05, 'C5 E5 G5 C6 E6').map(note => ({ ...note, at: note.at + 0.9 })),
      },
    ],
  },
  'sound/chest_card.mp3': {
    seconds: 0.8,
    volume: 0.4,
    echo: 0.2,
    tracks: [
      { instrument: hiss, volume: 0.25, notes: [{ at: 0, pitch: 0 }] },
      { instrument: bell, volume: 1, notes: line(0.08, '. G5 D6') },
    ],
  },
  'sound/chest_legend.mp3': {
    seconds: 2.2,
    volume: 0.6,
    echo: 0.35,
    tracks: [
      { instrument: horn, volume: 0.6, notes: line(0.12, 'G3 C4 E4 . C4+G4+C5+E5') },
      { instrument: bell, volume: 0.35, notes: line(0.12, '. . . . C6 E6 G6 C7') },
    ],
  },
  'sound/new_hero.mp3': {
    seconds: 1.6,
    volume: 0.5,
    echo: 0.3,
    tracks: [
      { instrument: horn, volume: 0.4, notes: line(0.09, 'C4+G4 . E4+C5+G5') },
      { instrument: bell, volume: 0.6, notes: line(0.06, 'G5 C6 E6 G6 . C7+E7') },
    ],
  },
  'sound/coins.mp3': {
    seconds: 0.8,
    volume: 0.3,
    tracks: [{ instrument: bell, volume: 1, notes: line(0.06, 'B5 E6 B5 E6 G#6') }],
  },
  'sound/landing.mp3': {
    seconds: 0.3,
    volume: 0.16,
    tracks: [{ instrument: ping, volume: 1, notes: line(0, 'C6') }],
  },
} satisfies SoundFiles
