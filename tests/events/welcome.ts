import { EventType } from '@/modules/activitys/EventType'
import { WELCOME_BADGE } from '../../content/events/welcome'
import { diamonds, gold } from '../../content/prizes'
import { item } from '../../content/rows'
import { give } from '../../server/bag'
import type { EventLife } from '../play/eventLife'
import { tap } from '../play/steps'

export default [
  {
    clientType: EventType.welcome,
    way: ['entrance_welcome'],
    page: 'ViewActivityCreateRole',
    arrange: role => give(role, [item(WELCOME_BADGE, 20)]),
    act: game => tap(game, 'milestone_20'),
    pays: diamonds(30),
  },
  {
    clientType: EventType.heroRoad,
    way: ['entrance_heroRoad'],
    page: 'ViewHeroRoad',
    act: game => tap(game, 'btn_receive'),
    pays: gold(400),
  },
  {
    clientType: EventType.comeback,
    way: ['entrance_comeback'],
    page: 'ViewRegression',
    act: game => tap(game, 'btn_get'),
    pays: gold(3000),
    isDaily: true,
  },
] satisfies EventLife[]
