import { ShareImgTableData } from '../../src/staticdata/events'
import { SoundConfig } from '../../src/staticdata/player'
import { rows } from '../rows'

export const matchSounds = rows(SoundConfig, [
  { id: 41, url: 'sound/match_search.mp3', desc: 'the search begins' },
  { id: 42, url: 'sound/match_rival.mp3', desc: 'an opponent is found' },
  { id: 52, url: 'sound/match_partner.mp3', desc: 'a partner is found' },
])

/** What friends outside the game read: an invitation to a room, or what a player shows off. */
export const shares = rows(ShareImgTableData, [
  { id: 3, shareDate: [{ shareTitle: 'share_title_duel' }] },
  { id: 4, shareDate: [{ shareTitle: 'share_title_cooperation' }] },
  { id: 17, shareDate: [{ shareTitle: 'share_title_invite' }] },
  { id: 19, shareDate: [{ shareTitle: 'share_title_hunt' }] },
  { id: 20, shareDate: [{ shareTitle: 'share_title_hunt_score' }] },
])
