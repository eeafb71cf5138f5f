import { EventType } from '../../src/modules/activitys/EventType'
import { always, monthly, weekly } from '../calendar'
import type { GameEvent } from '../gameEvent'
import { ShopActivity } from '../mall'
import { Chest, diamonds, gold, stones } from '../prizes'
import { item } from '../rows'

export default [
  {
    id: ShopActivity.cards,
    kind: 'EMPTY',
    clientType: EventType.monthCards,
    when: always,
    hub: { icon: 'crown', order: 16 },
  },
  { id: ShopActivity.reset, kind: 'EMPTY', clientType: 30004, when: monthly },
  {
    id: ShopActivity.gifts,
    kind: 'RECHARGE',
    clientType: 15,
    when: weekly(),
    gears: [
      { id: 814601, name: 'mall_week_free', prize: [item(Chest.wooden), diamonds(20)] },
      {
        id: 814602,
        name: 'mall_week_small',
        money: 1800,
        formerMoney: 4500,
        times: 2,
        showLimit: 100,
        prize: [item(Chest.golden, 2), stones(50), gold(2000)],
      },
    ],
  },
] satisfies GameEvent[]
