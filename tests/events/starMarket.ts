import { EventType } from '@/modules/activitys/EventType'
import { item } from '../../content/rows'
import type { EventLife } from '../play/eventLife'
import { tap } from '../play/steps'

export default [
  {
    clientType: EventType.starMarket,
    page: 'ViewCommonConvert',
    redPoint: false,
    act: game => tap(game, 'good_5 > btn_cost', 'btn_type'),
    pays: item(25, 3),
    isDaily: true,
  },
] satisfies EventLife[]
