import { TalkingEvent } from '../../src/modules/talkingData/TalkingEvent'
import { TalkingDataEventTableData } from '../../src/staticdata/player'
import { rows } from '../rows'

/** What most events begin with. */
const ROLE = ['玩家名', '玩家ID', 'score', 'maxScore']

/** What the host's statistics are told. */
export const analytics = rows(TalkingDataEventTableData, [
  {
    id: TalkingEvent.roleCreated,
    eventId: 'create_role',
    label: 'created',
    mapKv: ['玩家名', '玩家ID', 'score', 'platform', 'maxScore'],
  },
  { id: TalkingEvent.guide, eventId: 'guide', label: 'guide', mapKv: ['step', 'platform'] },
  { id: TalkingEvent.nameRefused, eventId: 'guide', label: 'name_refused' },
  // The role's creation, then the tutorial's first rows.
  ...Array.from({ length: 81 }, (_, row) => ({
    id: TalkingEvent.firstGuide + row,
    eventId: 'guide',
    label: `guide_${row}`,
  })),
  { id: TalkingEvent.homeLoaded, eventId: 'load_time', label: 'home', mapKv: ['seconds'] },
  { id: TalkingEvent.battleLoaded, eventId: 'load_time', label: 'battle', mapKv: ['seconds'] },
  { id: TalkingEvent.netDelay, eventId: 'net_delay', label: 'battle', mapKv: ['milliseconds'] },
  { id: TalkingEvent.adWatched, eventId: 'advert', label: 'watched', mapKv: ROLE },
  { id: TalkingEvent.adFailed, eventId: 'advert', label: 'failed', mapKv: [...ROLE, 'error'] },
  { id: TalkingEvent.diamondsSpent, eventId: 'diamonds', label: 'spent', mapKv: [...ROLE, 'spent', 'left'] },
  {
    id: TalkingEvent.battleBegun,
    eventId: 'battle',
    label: 'begun',
    mapKv: [...ROLE, 'fightType', ...[1, 2, 3, 4, 5].map(at => `hero${at}`)],
  },
])
