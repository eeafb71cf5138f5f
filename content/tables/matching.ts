import { SoundConfig } from '../../src/staticdata/player'
import { rows } from '../rows'

export const matchSounds = rows(SoundConfig, [
  { id: 41, url: 'sound/match_search.mp3', desc: 'the search begins' },
  { id: 42, url: 'sound/match_rival.mp3', desc: 'an opponent is found' },
  { id: 52, url: 'sound/match_partner.mp3', desc: 'a partner is found' },
])
