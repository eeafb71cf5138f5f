import { EventType } from '../../src/modules/activitys/EventType'
import { always, firstDays, inTurn } from '../calendar'
import type { Activity, GameEvent } from '../gameEvent'
import { heroCards } from '../heroes'
import { diamonds, rainbows } from '../prizes'

/**
 * A week of gifts. `price` is that of one day, in cents; without one they are free or cost items. A day brings as much as
 * the daily packs.
 */
export const giftWeeks = [
  { id: 851100, clientType: EventType.dailyGifts, size: 1, finishPrize: [diamonds(100), rainbows(5)] },
  {
    id: 851110,
    clientType: EventType.sweetWeek,
    size: 2,
    price: 100,
    finishPrize: [heroCards('king'), diamonds(100)],
  },
  {
    id: 851120,
    clientType: EventType.dailyTreats,
    size: 9,
    price: 600,
    finishPrize: [heroCards('lion'), diamonds(300)],
  },
  {
    id: 851130,
    clientType: EventType.dailyJewels,
    size: 28,
    price: 3000,
    finishPrize: [heroCards('dragon', 3), rainbows(50)],
  },
  { id: 851140, clientType: EventType.festiveGifts, size: 1, finishPrize: [diamonds(200)] },
  { id: 851150, clientType: EventType.festiveTreats, size: 9, price: 600, finishPrize: [rainbows(60)] },
  {
    id: 851160,
    clientType: EventType.festiveJewels,
    size: 28,
    price: 3000,
    finishPrize: [heroCards('genie', 3)],
  },
]

export const SIGN_IN = { free: 851170, premium: 851171 }
export const MONTH_SIGN_IN = 851180

/** `param1` days earn the final prize. */
const [free, rookie, middle, large, ...festive] = giftWeeks.map(
  ({ id, clientType, finishPrize }): Activity => ({
    id,
    kind: 'DAYRECHARGE',
    clientType,
    finishPrize,
    param1: 5,
  }),
)

/** They run with the anniversary, whose page leads to them. */
export const anniversaryGifts: Activity[] = [
  ...festive,
  {
    id: SIGN_IN.free,
    kind: 'SIGNIN',
    clientType: EventType.signInGifts,
    rules: [
      ['spiral-calendar', 'SigInSendGift_5'],
      ['gem-stone', 'SigInSendGift_6'],
      ['crown', 'SigInSendGift_7'],
    ],
  },
  { id: SIGN_IN.premium, kind: 'SIGNIN', clientType: EventType.signInTrack },
]

export default [
  { ...free, when: inTurn('hub'), summonerLv: 4, hub: { icon: 'teddy-bear', order: 22 } },
  { ...rookie, when: firstDays(7, 5), summonerLv: 4, hub: { icon: 'lollipop', order: 15 } },
  { ...middle, when: inTurn('hub'), summonerLv: 6, hub: { icon: 'shortcake', order: 23 } },
  { ...large, when: inTurn('hub'), summonerLv: 10, hub: { icon: 'ring', order: 24 } },
  { id: MONTH_SIGN_IN, kind: 'EMPTY', clientType: EventType.monthSignIn, when: always },
] satisfies GameEvent[]
