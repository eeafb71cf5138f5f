import { SoundConfig } from '../../src/staticdata/player'
import { SoundId, soundFile } from '../battleSounds'
import { rows } from '../rows'

export const battleSounds = rows(
  SoundConfig,
  Object.entries(SoundId).map(([name, id]) => ({ id, url: soundFile(name), desc: name })),
)
