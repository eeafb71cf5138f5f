import type { Instrument, Sound, SoundFiles } from '../../tools/sounds/sound'

const wood: Instrument = { tones: [1, 0.2, 0, 0.15], attack: 0.002, fade: 0.022 }
const bubble: Instrument = { tones: [1, 0.1], attack: 0.006, fade: 0.05 }
const brush: Instrument = { tones: [], attack: 0.001, fade: 0.004 }

/** A tone that slides, with a touch of noise at its start. */
const tap = (instrument: Instrument, volume: number, from: number, to: number): Sound => ({
  seconds: 0.25,
  volume,
  tracks: [
    { instrument, volume: 1, notes: [{ at: 0, pitch: from, slideTo: to }] },
    { instrument: brush, volume: 0.25, notes: [{ at: 0, pitch: 0 }] },
  ],
})

export default {
  // A click.
  'gui/basic_component_a98mhgw9f.mp3': tap(wood, 0.4, 820, 560),
  // Closing a panel.
  'gui/basic_component_js2ghgw9e.mp3': tap(bubble, 0.25, 520, 250),
  // Changing a tab.
  'gui/basic_component_ofgc1f.mp3': tap(wood, 0.35, 1180, 940),
  // Opening a panel.
  'sound/open.mp3': tap(bubble, 0.25, 300, 680),
} satisfies SoundFiles
