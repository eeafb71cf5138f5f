import {
  type Instrument,
  line,
  pitch,
  type Sound,
  type SoundFiles,
  type Track,
} from '../../tools/sounds/sound'
import { type SoundName, soundFile } from '../battleSounds'

// What has a pitch keeps to the five tones that fit all of the battle's music: A, C, D, E, G. Shots and impacts are
// short and far quieter than what the player does or must notice.

const bell: Instrument = { tones: [1, 0.3, 0.15, 0.2], attack: 0.003, fade: 0.16 }
const glass: Instrument = { tones: [1, 0, 0.3], attack: 0.002, fade: 0.05 }
const wood: Instrument = { tones: [1, 0.2, 0, 0.15], attack: 0.002, fade: 0.03 }
const horn: Instrument = { tones: [1, 0.7, 0.5, 0.3, 0.18, 0.1], attack: 0.03, fade: 0.3 }
const reed: Instrument = { tones: [1, 0.1, 0.45, 0.05, 0.25], attack: 0.006, fade: 0.06 }
const growl: Instrument = { tones: [1, 0.9, 0.8, 0.6, 0.5, 0.4, 0.3, 0.2], attack: 0.06, fade: 0.25 }
/** With overtones, since a phone has no bass. */
const drum = (fade: number): Instrument => ({ tones: [1, 0.55, 0.3, 0.12], attack: 0.002, fade })
const pure = (fade: number): Instrument => ({ tones: [1, 0.1], attack: 0.005, fade })

/** Notes so many seconds apart. */
const tune = (instrument: Instrument, step: number, score: string, volume = 1): Track => ({
  instrument,
  volume,
  notes: line(step, score),
})

const slide = (instrument: Instrument, from: string, to: string, volume = 1, at = 0): Track => ({
  instrument,
  volume,
  notes: [{ at, pitch: pitch(from), slideTo: pitch(to) }],
})

const noise = (attack: number, fade: number, volume = 1): Track => ({
  instrument: { tones: [], attack, fade },
  volume,
  notes: [{ at: 0, pitch: 0 }],
})

const sound = (seconds: number, volume: number, ...tracks: Track[]): Sound => ({
  seconds,
  volume,
  echo: seconds > 0.6 ? 0.3 : 0,
  tracks,
})

const impact = (from: string, to: string) =>
  sound(0.15, 0.16, slide(drum(0.025), from, to), noise(0.001, 0.008, 0.3))

const sounds: Record<SoundName, Sound> = {
  rewards: sound(1.3, 0.45, tune(bell, 0.06, 'C5 E5 G5 C6 E6 G6 . E6+C7')),
  refused: sound(0.45, 0.3, tune(reed, 0.1, 'E3 C3')),
  summon: sound(0.8, 0.45, slide(pure(0.06), 'A3', 'A5'), tune(bell, 0.06, '. E5 A5', 0.45)),
  merge: sound(1, 0.55, slide(pure(0.05), 'E3', 'E5', 1.4), tune(bell, 0.05, '. A5 E6 A6 E7', 0.6)),
  levelUp: sound(1.2, 0.5, tune(reed, 0.06, 'C5 E5 G5 C6', 0.7), tune(bell, 0.06, '. . . . G5+C6+E6', 0.6)),
  lifeLost: sound(
    1.2,
    0.75,
    slide(drum(0.16), 'A3', 'A1', 1.5),
    noise(0.001, 0.06, 0.6),
    tune(horn, 0.14, 'C4 A3', 0.45),
  ),
  won: sound(
    3,
    0.65,
    tune(horn, 0.13, 'G4 G4 G4 C5+E4 . . G4 C5 E5+G4+C4 . . C4+G4+E5+G5'),
    tune(bell, 0.065, `${'. '.repeat(22)}C6 E6 G6 C7`, 0.8),
  ),
  lost: sound(3, 0.5, tune(horn, 0.36, 'E4+C4 D4+B3 C4+A3 A3+E3+A2')),
  result: sound(1.2, 0.45, tune(bell, 0.09, 'G4 C5 E5+G5')),
  lift: sound(0.2, 0.25, slide(pure(0.035), 'E4', 'E5')),
  putDown: sound(0.2, 0.25, slide(wood, 'A4', 'D4')),
  recycle: sound(0.9, 0.4, slide(pure(0.08), 'A5', 'A3'), tune(bell, 0.07, '. . D6 G6', 0.4)),
  bossAlarm: sound(
    2.4,
    0.65,
    tune(horn, 0.22, 'A2+E3+A3 . Bb2+F3+Bb3 . A2+E3+A3'),
    tune(drum(0.12), 0.22, 'A2 A2 A2 A2 A2', 1.2),
  ),
  newWave: sound(1.6, 0.45, tune(horn, 0.14, 'E4 A4 . A4+E5')),
  bossLands: sound(
    1.6,
    0.9,
    slide(drum(0.28), 'E3', 'E1', 2),
    noise(0.002, 0.12, 0.6),
    slide(growl, 'A2', 'D2', 0.4, 0.15),
  ),
  bossFalls: sound(
    1.8,
    0.7,
    slide(drum(0.22), 'A3', 'A1', 2),
    noise(0.002, 0.1, 0.6),
    tune(bell, 0.07, '. . . A5 C6 E6 G6 A6', 0.6),
  ),
  monsterFalls: sound(0.3, 0.22, slide(pure(0.03), 'A4', 'A5'), tune(glass, 0.05, '. E6', 0.3)),
  curse: sound(1.4, 0.45, slide(pure(0.25), 'E5', 'A3'), slide(pure(0.25), 'F5', 'Bb3', 0.8)),
  warCry: sound(1.4, 0.55, slide(growl, 'D2', 'D3'), slide(growl, 'Eb2', 'A2', 0.7), noise(0.08, 0.15, 0.5)),
  stoneSkin: sound(0.9, 0.5, tune(drum(0.05), 0.07, 'A2 C3 E3'), tune(bell, 0.07, '. . . A3+E4', 0.6)),
  chirp: sound(0.35, 0.25, slide(pure(0.03), 'A6', 'E7'), slide(pure(0.035), 'A6', 'G7', 1, 0.11)),
  promoted: sound(
    1.8,
    0.6,
    tune(horn, 0.1, 'C4+G4 . C4+G4 E4+C5 . G4+E5+C5'),
    tune(bell, 0.06, '. . . . . . . . . C6 E6 G6 C7', 0.6),
  ),
  count: sound(0.1, 0.15, tune(wood, 0, 'E6')),
  lastSecond: sound(0.25, 0.3, tune(wood, 0, 'A4+A5'), tune(drum(0.04), 0, 'A3', 0.7)),
  heartbeat: sound(0.5, 0.55, slide(drum(0.06), 'A2', 'E2', 1.4), slide(drum(0.07), 'E2', 'A1', 1, 0.17)),
  shackles: sound(
    0.9,
    0.5,
    tune(bell, 0.08, 'A4+E5 . E4+A4 . A4+E5', 0.6),
    tune(drum(0.05), 0.08, 'A3 . E3 . A3'),
  ),
  mends: sound(1, 0.45, tune(bell, 0.08, 'A4 C5 E5 A5+E6')),
  swaps: sound(0.8, 0.45, slide(pure(0.1), 'A4', 'A5'), slide(pure(0.1), 'E6', 'E5', 0.7, 0.13)),
  cast: sound(
    0.9,
    0.5,
    slide(pure(0.14), 'A2', 'A4', 1.4),
    noise(0.03, 0.1, 0.4),
    tune(bell, 0.08, '. . E5+A5', 0.4),
  ),
  thud: impact('E4', 'A2'),
  knock: impact('A4', 'D3'),
  pat: impact('G4', 'C3'),
  swish: sound(0.2, 0.06, noise(0.04, 0.03)),
  twang: sound(0.25, 0.1, slide(reed, 'E4', 'D4'), noise(0.005, 0.02, 0.4)),
  spell: sound(0.3, 0.09, slide(pure(0.06), 'A4', 'E5')),
  launch: sound(0.35, 0.1, slide(pure(0.08), 'A2', 'A4'), noise(0.03, 0.07, 0.5)),
  wind: sound(0.55, 0.1, noise(0.15, 0.1), slide(pure(0.12), 'D4', 'A4', 0.12)),
  boom: sound(0.4, 0.28, slide(drum(0.08), 'A3', 'A1'), noise(0.002, 0.05, 0.3)),
  slash: sound(0.15, 0.11, noise(0.003, 0.02), slide(wood, 'A6', 'A5', 0.3)),
  drip: sound(0.15, 0.11, slide(pure(0.02), 'D5', 'D6')),
  clang: sound(0.3, 0.12, tune(glass, 0, 'A5+E6'), noise(0.001, 0.008, 0.6)),
  chime: sound(0.35, 0.1, tune(glass, 0.05, 'C6 G6')),
  rumble: sound(0.55, 0.35, tune(drum(0.07), 0.06, 'D2+A2 C2 D2'), noise(0.002, 0.04, 0.3)),
  zap: sound(0.25, 0.14, slide(reed, 'A6', 'A3', 0.6), noise(0.001, 0.03)),
  sizzle: sound(0.35, 0.13, noise(0.01, 0.07, 0.6), slide(drum(0.05), 'E3', 'A2')),
  tinkle: sound(0.3, 0.09, tune(glass, 0.03, 'E7 A6 D7')),
  squelch: sound(0.2, 0.14, slide(pure(0.035), 'E5', 'E3')),
}

export default Object.fromEntries(
  Object.entries(sounds).map(([name, one]) => [soundFile(name), one]),
) satisfies SoundFiles
