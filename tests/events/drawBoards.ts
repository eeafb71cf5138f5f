import { EventType } from '@/modules/activitys/EventType'
import { item } from '../../content/rows'
import type { EventLife } from '../play/eventLife'
import { pay } from '../play/steps'

export default [
  {
    clientType: EventType.shellPacks,
    page: 'ViewActivityRechargeGift',
    act: game => pay(game, 'gear_853103 > btn_buy'),
    pays: item(76, 3),
  },
] satisfies EventLife[]
