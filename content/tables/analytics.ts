import { TalkingDataEventTableData } from '../../src/staticdata/player'
import { rows } from '../rows'

/** What the host's statistics are told. */
export const analytics = rows(TalkingDataEventTableData, [
  { id: 110, eventId: 'load_time', label: 'home', mapKv: ['seconds'] },
  { id: 111, eventId: 'load_time', label: 'battle', mapKv: ['seconds'] },
])
