import { EventType } from '@/modules/activitys/EventType'
import { PEACH, ROSE } from '../../content/events/newHero'
import { item } from '../../content/rows'
import { ItemId } from '../../src/modules/item_datas/itemKinds'
import type { EventLife } from '../play/eventLife'
import { tap } from '../play/steps'

export default (
  [
    [EventType.cupid, item(ROSE, 20)],
    [EventType.monkeyKing, item(PEACH, 20)],
    [EventType.risingHeroes, item(ItemId.gold, 500)],
  ] as const
).map(([clientType, pays]) => ({
  clientType,
  page: 'ViewActivityNewHeroMain',
  act: game => tap(game, 'btn_receive#0'),
  pays,
})) satisfies EventLife[]
