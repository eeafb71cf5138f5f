import { MatchSound } from '../../src/common/sound/SoundId'
import { ShareImgTableData } from '../../src/staticdata/events'
import { SoundConfig } from '../../src/staticdata/player'
import { rows } from '../rows'
import { share } from '../shares'

export const matchSounds = rows(SoundConfig, [
  { id: MatchSound.search, url: 'sound/match_search.mp3', desc: 'the search begins' },
  { id: MatchSound.rival, url: 'sound/match_rival.mp3', desc: 'an opponent is found' },
  { id: MatchSound.partner, url: 'sound/match_partner.mp3', desc: 'a partner is found' },
])

/** What friends outside the game read: an invitation to a room, or what a player shows off. */
export const shares = rows(ShareImgTableData, [
  share(3, 'duel', 'share_title_duel'),
  share(4, 'cooperation', 'share_title_cooperation'),
  share(17, 'invitation', 'share_title_invite'),
  share(19, 'hunt', 'share_title_hunt'),
  share(20, 'hunt', 'share_title_hunt_score'),
])
