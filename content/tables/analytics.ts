import { TalkingDataEventTableData } from '../../src/staticdata/player'
import { rows } from '../rows'

/** What most events begin with. */
const ROLE = ['玩家名', '玩家ID', 'score', 'maxScore']

/** What the host's statistics are told. */
export const analytics = rows(TalkingDataEventTableData, [
  {
    id: 1,
    eventId: 'create_role',
    label: 'created',
    mapKv: ['玩家名', '玩家ID', 'score', 'platform', 'maxScore'],
  },
  { id: 25, eventId: 'guide', label: 'guide', mapKv: ['step', 'platform'] },
  { id: 26, eventId: 'guide', label: 'name_refused' },
  // The role's creation, then the tutorial's first rows.
  ...Array.from({ length: 81 }, (_, row) => ({ id: 28 + row, eventId: 'guide', label: `guide_${row}` })),
  { id: 110, eventId: 'load_time', label: 'home', mapKv: ['seconds'] },
  { id: 111, eventId: 'load_time', label: 'battle', mapKv: ['seconds'] },
  { id: 112, eventId: 'net_delay', label: 'battle', mapKv: ['milliseconds'] },
  { id: 113, eventId: 'advert', label: 'watched', mapKv: ROLE },
  { id: 114, eventId: 'advert', label: 'failed', mapKv: [...ROLE, 'error'] },
  { id: 115, eventId: 'diamonds', label: 'spent', mapKv: [...ROLE, 'spent', 'left'] },
  {
    id: 116,
    eventId: 'battle',
    label: 'begun',
    mapKv: [...ROLE, 'fightType', ...[1, 2, 3, 4, 5].map(at => `hero${at}`)],
  },
])
