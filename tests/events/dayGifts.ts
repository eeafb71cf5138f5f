import { EventType } from '@/modules/activitys/EventType'
import { diamonds, gold } from '../../content/prizes'
import type { EventLife } from '../play/eventLife'
import { pay, tap } from '../play/steps'

const page = 'ViewEveryDayGoodGift'
const claim: EventLife['act'] = game => tap(game, 'btn_get')
const buy: EventLife['act'] = game => pay(game, 'btn_buy')

export default [
  { clientType: EventType.dailyGifts, page, act: claim, pays: diamonds(15), isDaily: true },
  { clientType: EventType.sweetWeek, page, redPoint: false, act: buy, pays: diamonds(30), isDaily: true },
  { clientType: EventType.dailyTreats, page, redPoint: false, act: buy, pays: diamonds(135) },
  {
    clientType: EventType.dailyJewels,
    page,
    redPoint: false,
    async act(game, role) {
      // Whoever buys the first day knows that the others cost as much.
      await game.see('day_7 > btn_later', '30')
      await buy(game, role)
    },
    pays: diamonds(420),
  },
  {
    clientType: EventType.festiveGifts,
    way: ['entrance_anniversary', 'entry_annDailyGift'],
    page: 'ViewEveryDayGiftNew',
    act: claim,
    pays: diamonds(15),
    isDaily: true,
  },
  ...[
    { clientType: EventType.festiveTreats, tab: 'tab_middle', pays: diamonds(135) },
    { clientType: EventType.festiveJewels, tab: 'tab_high', pays: diamonds(420) },
  ].map(({ tab, ...life }) => ({
    ...life,
    way: ['entrance_anniversary', 'entry_annDailyGift', tab],
    page: 'ViewEveryDayGiftNew',
    act: buy,
  })),
  {
    clientType: EventType.signInGifts,
    way: ['entrance_anniversary', 'entry_annSignIn'],
    page: 'ViewSignInSendGifts',
    act: game => tap(game, 'btn_sign'),
    pays: gold(1000),
  },
  {
    clientType: EventType.monthSignIn,
    way: ['entrance_monthSignIn'],
    page: 'ViewMonthSignIn',
    act: game => tap(game, 'btn_sign'),
    pays: [16, 20, 25, 29, 200000, 618001],
    isDaily: true,
  },
] satisfies EventLife[]
