import { EventType } from '@/modules/activitys/EventType'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { LOVE_KNOT } from '../../content/events/qixi'
import { item } from '../../content/rows'
import type { EventLife } from '../play/eventLife'
import { tap } from '../play/steps'

const pass: Omit<EventLife, 'clientType'> = {
  page: 'ViewActivityWinterMain',
  act: game => tap(game, 'tab_tasks', 'tab_levels', 'level_0 > list_itemReward'),
  pays: item(ItemId.gold, 300),
}

export default [
  {
    clientType: EventType.benediction,
    page: 'ViewActivityBeless',
    act: game => tap(game, 'item_god_2'),
    pays: [ItemId.diamond],
  },
  {
    clientType: EventType.qixi,
    way: ['drifting_2'],
    page: 'ViewQixiFestival',
    // It waits for its turn.
    redPoint: false,
    act: game => tap(game, 'btn_bless'),
    pays: [LOVE_KNOT],
    isDaily: true,
  },
  { ...pass, clientType: EventType.winterPass, way: ['entrance_winterPass'] },
  { ...pass, clientType: EventType.springPass, way: ['entrance_springPass'] },
  // One without a lottery.
  { ...pass, clientType: EventType.summerPass, way: ['entrance_summerPass'] },
  {
    clientType: EventType.birthday,
    way: ['entrance_anniversaryGift'],
    page: 'ViewCelebrationNewMain',
    act: game => tap(game, 'btn_receive'),
    pays: item(ItemId.diamond, 66),
  },
] satisfies EventLife[]
