import { ItemId } from '@/modules/item_datas/itemKinds'
import { LOVE_KNOT } from '../../content/events/qixi'
import { item } from '../../content/rows'
import { type EventLife, tap } from '../play/eventLife'

const pass: Omit<EventLife, 'clientType'> = {
  page: 'ViewActivityWinterMain',
  act: game => tap(game, 'tab_tasks', 'tab_levels', 'level_0 > list_itemReward'),
  pays: item(ItemId.gold, 300),
}

export default [
  {
    clientType: 10122,
    page: 'ViewActivityBeless',
    act: game => tap(game, 'item_god_2'),
    pays: [ItemId.diamond],
  },
  {
    clientType: 10146,
    way: ['drifting_2'],
    page: 'ViewQixiFestival',
    act: game => tap(game, 'btn_bless'),
    pays: [LOVE_KNOT],
    isDaily: true,
  },
  { ...pass, clientType: 10115, way: ['entrance_winterPass'] },
  { ...pass, clientType: 10116, way: ['entrance_springPass'] },
  // One without a lottery.
  { ...pass, clientType: 10190, way: ['entrance_summerPass'] },
  {
    clientType: 10504,
    way: ['entrance_anniversaryGift'],
    page: 'ViewCelebrationNewMain',
    act: game => tap(game, 'btn_receive'),
    pays: item(ItemId.diamond, 66),
  },
] satisfies EventLife[]
