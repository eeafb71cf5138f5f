import { type Instrument, line, type Note, type SoundFiles, type Track } from '../../tools/sounds/sound'

const flute: Instrument = { tones: [1, 0.3, 0.14, 0.05], attack: 0.02, fade: 0.3 }
const brass: Instrument = { tones: [1, 0.7, 0.5, 0.3, 0.16], attack: 0.025, fade: 0.3 }
const plucked: Instrument = { tones: [1, 0.45, 0.25, 0.12], attack: 0.004, fade: 0.14 }
const bass: Instrument = { tones: [1, 0.55, 0.25], attack: 0.008, fade: 0.17 }
const drum: Instrument = { tones: [1, 0.4, 0.15], attack: 0.002, fade: 0.07 }
const snare: Instrument = { tones: [], attack: 0.002, fade: 0.045 }
const shaker: Instrument = { tones: [], attack: 0.006, fade: 0.015 }

/** Bass, fifth, and the three tones that are plucked. */
const CHORDS: Record<string, readonly string[]> = {
  Am: ['A2', 'E3', 'A3', 'C4', 'E4'],
  C: ['C3', 'G2', 'G3', 'C4', 'E4'],
  Dm: ['D3', 'A2', 'A3', 'D4', 'F4'],
  E: ['E2', 'B2', 'G#3', 'B3', 'E4'],
  Em: ['E2', 'B2', 'G3', 'B3', 'E4'],
  F: ['F2', 'C3', 'A3', 'C4', 'F4'],
  G: ['G2', 'D3', 'G3', 'B3', 'D4'],
  Bb: ['Bb2', 'F3', 'Bb3', 'D4', 'F4'],
}

/** The same bar of eighths under every chord, whose tones are written as figures. */
const under = (step: number, chords: string, bar: string): Note[] =>
  line(
    step,
    chords
      .split(' ')
      .map(name => bar.replace(/\d/g, tone => CHORDS[name][Number(tone)]))
      .join(' '),
  )

const strings = (step: number, chords: string, bars: Record<'plucked' | 'bass', string>): Track[] => [
  { instrument: plucked, volume: 0.14, notes: under(step, chords, bars.plucked) },
  { instrument: bass, volume: 0.42, notes: under(step, chords, bars.bass) },
]

const drums = (step: number, chords: string, bars: Record<'drum' | 'snare', string>): Track[] => [
  {
    instrument: drum,
    volume: 0.5,
    notes: under(step, chords, bars.drum).map(({ at }) => ({ at, pitch: 150, slideTo: 45 })),
  },
  { instrument: snare, volume: 0.16, notes: under(step, chords, bars.snare) },
  { instrument: shaker, volume: 0.07, notes: under(step, chords, '0 0 0 0 0 0 0 0') },
]

/** The accompaniment. */
const band = (
  step: number,
  chords: string,
  bars: Record<'plucked' | 'bass' | 'drum' | 'snare', string>,
): Track[] => [...strings(step, chords, bars), ...drums(step, chords, bars)]

const CALL = `
  A4 .  .  C5 E5 .  D5 C5   A4 .  .  .  .  .  C5 D5   E5 .  G5 .  E5 .  D5 C5   D5 .  .  .  G4 .  .  .
  A4 .  .  C5 E5 .  G5 .    A5 .  .  G5 .  .  E5 C5   D5 .  E5 .  D5 .  B4 G4   A4 .  .  .  .  .  .  .`

const MARCH = `${CALL}
  C5 .  F5 .  A5 .  .  G5   G5 .  E5 .  C5 .  .  E5   D5 .  G5 .  B5 .  .  A5   A5 .  E5 .  .  .  .  .
  F5 .  .  E5 F5 .  A5 .    G5 .  .  E5 C5 .  E5 .    D5 .  F5 .  E5 .  D5 .    E5 .  .  .  B4 .  .  .
  .  .  .  .  E4 .  A4 .    C5 .  .  .  .  .  .  .    .  .  .  .  E4 .  G4 .    B4 .  .  .  .  .  .  .
  .  .  A4 .  C5 .  F5 .    .  .  D5 .  F5 .  A5 .    G5 .  .  E5 .  .  B4 .    D5 .  .  B4 .  .  G4 .`

const MENACE = `
  A3 .  .  A3 C4 .  A3 .    E4 .  .  .  D4 .  C4 .    D4 .  .  .  Bb3 . .  .    A3 .  .  .  .  .  .  .
  A3 .  .  A3 C4 .  E4 .    F4 .  .  .  E4 .  C4 .    D4 .  F4 .  E4 .  D4 .    E4 .  .  .  G#3 . .  .
  A4 .  .  A4 C5 .  A4 .    E5 .  .  .  D5 .  C5 .    D5 .  .  .  Bb4 . .  .    A4 .  .  .  E4 .  .  .
  F4 .  A4 .  C5 .  F5 .    F5 .  .  E5 D5 .  A4 .    B4 .  .  .  E5 .  .  .    E5 .  D5 .  B4 .  G#4 .`

const COMRADES = `
  G4 .  C5 .  E5 .  .  C5   D5 .  B4 .  G4 .  .  .    A4 .  C5 .  E5 .  G5 .    F5 .  .  E5 C5 .  .  .
  G4 .  C5 .  E5 .  G5 .    B5 .  .  A5 G5 .  D5 .    F5 .  A5 .  G5 .  F5 .    E5 .  .  .  C5 .  .  .
  A5 .  .  G5 F5 .  C5 .    G5 .  .  F5 D5 .  B4 .    E5 .  G5 .  B5 .  G5 .    A5 .  .  .  E5 .  .  .
  F5 .  A5 .  .  G5 F5 .    E5 .  G5 .  .  E5 C5 .    D5 .  F5 .  A5 .  F5 .    G5 .  .  .  D5 .  B4 .`

export default {
  // Before the first battle, the march from far away: short and without drums, so that a slow line brings it in time.
  'sound/story.mp3': {
    seconds: 16,
    loops: true,
    volume: 0.42,
    echo: 0.25,
    tracks: [
      { instrument: flute, volume: 0.36, notes: line(0.25, CALL) },
      ...strings(0.25, 'Am F C G Am F C G', {
        plucked: '. 2+3 4 2+3 . 2+3 4 3',
        bass: '0 . . 0 1 . 0 .',
      }),
    ],
  },
  // While monsters come.
  'sound/sound_bgm_battle_boss1.mp3': {
    seconds: 48,
    loops: true,
    volume: 0.42,
    echo: 0.25,
    tracks: [
      { instrument: flute, volume: 0.36, notes: line(0.25, MARCH) },
      ...band(0.25, 'Am F C G Am F G Am F C G Am F C Dm Em Am F C G F Dm Em G', {
        plucked: '. 2+3 4 2+3 . 2+3 4 3',
        bass: '0 . . 0 1 . 0 .',
        drum: '0 . . . 0 . . .',
        snare: '. . 0 . . . 0 .',
      }),
    ],
  },
  // Side by side with a partner.
  'sound/sound_ui_pvp_hezuogame.mp3': {
    seconds: 28,
    loops: true,
    volume: 0.42,
    echo: 0.25,
    tracks: [
      { instrument: flute, volume: 0.34, notes: line(0.21875, COMRADES) },
      ...band(0.21875, 'C G Am F C G F C F G Em Am F C Dm G', {
        plucked: '2 3 4 3 2 3 4 3',
        bass: '0 . 1 . 0 . 1 .',
        drum: '0 . . . 0 . 0 .',
        snare: '. . 0 . . . 0 .',
      }),
    ],
  },
  // While the boss is there.
  'sound/bossMusic.mp3': {
    seconds: 24,
    loops: true,
    volume: 0.5,
    echo: 0.25,
    tracks: [
      { instrument: brass, volume: 0.3, notes: line(0.1875, MENACE) },
      ...band(0.1875, 'Am Am Bb Am Am F Dm E Am Am Bb Am F Dm E E', {
        plucked: '2 3 4 2 3 4 3 4',
        bass: '0 0 . 0 0 . 0 1',
        drum: '0 . . 0 0 . . .',
        snare: '. . 0 . . . 0 0',
      }),
    ],
  },
} satisfies SoundFiles
