import { item } from '../../content/rows'
import { type EventLife, pay } from '../play/eventLife'

export default [
  {
    clientType: 10906,
    page: 'ViewActivityRechargeGift',
    act: game => pay(game, 'gear_853103 > btn_buy'),
    pays: item(76, 3),
  },
] satisfies EventLife[]
