import { SoundConfig } from '../../src/staticdata/player'
import { rows } from '../rows'

export const sounds = rows(SoundConfig, [
  { id: 854_001, url: 'sound/drawing_tick.mp3' },
  { id: 854_002, url: 'sound/drawing_win.mp3' },
  { id: 854_003, url: 'sound/drawing_splash.mp3' },
])
