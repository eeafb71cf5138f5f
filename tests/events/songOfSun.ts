import { EventType } from '@/modules/activitys/EventType'
import type { EventLife } from '../play/eventLife'
import { pay } from '../play/steps'

export default [
  {
    clientType: EventType.songOfSun,
    page: 'ViewSongOfSun',
    redPoint: false,
    act: game => pay(game, 'btn_buy'),
    pays: [14, 16, 20, 25, 29, 31, 200000],
  },
] satisfies EventLife[]
