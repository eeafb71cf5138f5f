import { TURNTABLE, wheelCoins } from './events/turntable'
import type { GroupDraw } from './groupDraws'
import { heroCards } from './heroes'
import { coopCards, diamonds, gold, rainbows, scrolls, stones } from './prizes'

/** Eight sectors, clockwise from the top. */
export const turntable: GroupDraw = {
  activityID: TURNTABLE,
  costs: { 1: wheelCoins(1), 5: wheelCoins(5) },
  groups: [
    {
      rate: 200,
      drawing: 'crown',
      prizes: [heroCards('genie'), heroCards('lion')],
      desc: 'turntable_grand',
      isGrand: true,
    },
    { rate: 2600, drawing: 'coin', prizes: [gold(300)] },
    { rate: 1400, drawing: 'gem-stone', prizes: [diamonds(20)] },
    { rate: 2000, drawing: 'evolution-stone', prizes: [stones(8)] },
    { rate: 500, drawing: 'rainbow-beans', prizes: [rainbows(15)] },
    { rate: 1300, drawing: 'money-bag', prizes: [gold(1000)] },
    { rate: 1000, drawing: 'scroll', prizes: [scrolls(1)] },
    { rate: 1000, drawing: 'handshake', prizes: [coopCards(2)] },
  ],
  milestones: { 5: diamonds(30), 15: scrolls(8), 30: rainbows(20), 60: heroCards('dragon') },
}
