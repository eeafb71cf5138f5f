import { EventType } from '../../src/modules/activitys/EventType'
import { TaskShow } from '../../src/modules/task/taskKinds'
import { blindBoxes } from '../blindBox'
import { inTurn } from '../calendar'
import { elfShop } from '../elfShop'
import type { Activity, GameEvent } from '../gameEvent'
import { passActivity, winter } from '../passes'
import { diamonds, gold, rainbows } from '../prizes'
import { anniversaryRanking } from '../rechargeRanks'
import { anniversaryGifts } from './dayGifts'

const birthdayGift: Activity = {
  id: 856210,
  kind: 'TASK',
  clientType: EventType.birthday,
  tasks: [
    {
      id: 856211,
      showType: TaskShow.birthday,
      counts: { deed: 'reachedLevel' },
      finishCount: 1,
      prize: [diamonds(66), gold(2000), rainbows(6)],
    },
  ],
}

export default [
  {
    id: 856200,
    kind: 'EMPTY',
    clientType: EventType.anniversary,
    called: 'entrance_anniversary',
    when: inTurn('gifts'),
    summonerLv: 6,
    parts: [
      ...anniversaryGifts,
      birthdayGift,
      passActivity(winter),
      elfShop,
      anniversaryRanking,
      ...blindBoxes,
    ],
  },
] satisfies GameEvent[]
