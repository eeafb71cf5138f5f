import { SoundId } from '../../src/common/sound/SoundId'
import { SoundConfig } from '../../src/staticdata/player'
import { soundFile } from '../battleSounds'
import { rows } from '../rows'

export const battleSounds = rows(
  SoundConfig,
  Object.entries(SoundId).map(([name, id]) => ({ id, url: soundFile(name), desc: name })),
)
