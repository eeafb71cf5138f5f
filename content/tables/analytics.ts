import { TalkingDataEventTableData } from '../../src/staticdata/player'
import { rows } from '../rows'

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
])
