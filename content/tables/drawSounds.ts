import { DrawSound } from '../../src/common/sound/SoundId'
import { SoundConfig } from '../../src/staticdata/player'
import { rows } from '../rows'

export const sounds = rows(SoundConfig, [
  { id: DrawSound.tick, url: 'sound/drawing_tick.mp3' },
  { id: DrawSound.win, url: 'sound/drawing_win.mp3' },
  { id: DrawSound.splash, url: 'sound/drawing_splash.mp3' },
])
