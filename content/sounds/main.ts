import { type Instrument, line, type SoundFiles } from '../../tools/sounds/sound'

/** An eighth; four beats make a bar of two and a half seconds, the song has sixteen bars, and eight come between. */
const STEP = 0.3125

const marimba: Instrument = { tones: [1, 0, 0, 0.3, 0, 0, 0, 0, 0, 0.05], attack: 0.004, fade: 0.32 }
const strings: Instrument = { tones: [1, 0.45, 0.25, 0.12, 0.05], attack: 0.006, fade: 0.4 }
const bass: Instrument = { tones: [1, 0.35, 0.1], attack: 0.015, fade: 0.55 }
const pad: Instrument = { tones: [1, 0.25, 0.1], attack: 0.6, fade: 1.4 }
const flute: Instrument = { tones: [1, 0.3, 0.14, 0.05], attack: 0.03, fade: 0.45 }
const shaker: Instrument = { tones: [], attack: 0.012, fade: 0.03 }

const MELODY = `
  E5 .  G5 .  .  E5 D5 .    C5 .  E5 .  .  .  A4 .
  A4 .  C5 .  .  D5 C5 .    D5 .  .  .  G4 .  .  .
  E5 .  G5 .  .  A5 G5 .    E5 .  .  C5 .  .  E5 .
  F5 .  E5 .  C5 .  A4 .    B4 .  D5 .  .  .  .  .
  A5 .  .  G5 .  F5 .  .    G5 .  E5 .  .  .  C5 .
  F5 .  .  E5 .  D5 .  .    E5 .  C5 .  .  .  .  .
  A4 .  C5 .  F5 .  .  E5   E5 .  .  D5 .  C5 .  .
  D5 .  F5 .  .  A5 .  F5   G5 .  .  .  D5 .  .  .`

/** Calmer, and played by the flute, so that the song is new again when it returns. */
const BETWEEN = `
  A4 .  C5 .  .  .  F5 .    .  .  D5 .  G5 .  .  .
  G5 .  .  E5 .  .  B4 .    C5 .  .  .  A4 .  .  .
  .  .  D5 .  F5 .  A5 .    G5 .  E5 .  C5 .  .  .
  A4 .  .  C5 D5 .  F5 .    D5 .  .  .  G4 .  B4 .`
const REST = '. '.repeat(16 * 8)

/** Bass, fifth, and the three tones that are plucked. */
const CHORDS = {
  C: ['C3', 'G2', 'G3', 'C4', 'E4'],
  Am: ['A2', 'E3', 'A3', 'C4', 'E4'],
  F: ['F2', 'C3', 'A3', 'C4', 'F4'],
  G: ['G2', 'D3', 'G3', 'B3', 'D4'],
  Em: ['E2', 'B2', 'G3', 'B3', 'E4'],
  Dm: ['D3', 'A2', 'A3', 'D4', 'F4'],
}
const BARS = 'C Am F G C Am F G F C Dm Am F C Dm G F G Em Am Dm C F G'
  .split(' ')
  .map(name => CHORDS[name as keyof typeof CHORDS])

/** The same bar for every chord: figures stand for its tones. */
const accompany = (bar: string) =>
  line(STEP, BARS.map(chord => bar.replace(/\d/g, tone => chord[Number(tone)])).join(' '))

export default {
  'sound/main.mp3': {
    seconds: 60,
    loops: true,
    volume: 0.35,
    echo: 0.35,
    tracks: [
      { instrument: marimba, volume: 0.5, notes: line(STEP, MELODY) },
      { instrument: flute, volume: 0.34, notes: line(STEP, REST + BETWEEN) },
      { instrument: strings, volume: 0.12, notes: accompany('. 2 3 4 . 3 4 3') },
      { instrument: bass, volume: 0.4, notes: accompany('0 . . . 1 . . 0') },
      { instrument: pad, volume: 0.07, notes: accompany('2+3+4 . . . . . . .') },
      { instrument: shaker, volume: 0.1, notes: accompany('. . 0 . . . 0 0') },
    ],
  },
} satisfies SoundFiles
