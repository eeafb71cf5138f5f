import { diamonds, gold } from '../../content/prizes'
import { type EventLife, pay, tap } from '../play/eventLife'

const page = 'ViewEveryDayGoodGift'
const claim: EventLife['act'] = game => tap(game, 'btn_get')
const buy: EventLife['act'] = game => pay(game, 'btn_buy')

export default [
  { clientType: 10005, page, act: claim, pays: diamonds(15), isDaily: true },
  { clientType: 10006, page, act: buy, pays: diamonds(30), isDaily: true },
  { clientType: 10007, page, act: buy, pays: diamonds(135) },
  {
    clientType: 10024,
    page,
    async act(game, role) {
      // Whoever buys the first day knows that the others cost as much.
      await game.see('day_7 > btn_later', '30')
      await buy(game, role)
    },
    pays: diamonds(420),
  },
  {
    clientType: 10142,
    way: ['entrance_anniversary', 'entry_annDailyGift'],
    page: 'ViewEveryDayGiftNew',
    act: claim,
    pays: diamonds(15),
    isDaily: true,
  },
  ...[
    { clientType: 10143, tab: 'tab_middle', pays: diamonds(135) },
    { clientType: 10144, tab: 'tab_high', pays: diamonds(420) },
  ].map(({ tab, ...life }) => ({
    ...life,
    way: ['entrance_anniversary', 'entry_annDailyGift', tab],
    page: 'ViewEveryDayGiftNew',
    act: buy,
  })),
  {
    clientType: 51010,
    way: ['entrance_anniversary', 'entry_annSignIn'],
    page: 'ViewSignInSendGifts',
    act: game => tap(game, 'btn_sign'),
    pays: gold(1000),
  },
  {
    clientType: 51006,
    way: ['entrance_monthSignIn'],
    page: 'ViewMonthSignIn',
    act: game => tap(game, 'btn_sign'),
    pays: [16, 20, 25, 29, 200000, 618001],
    isDaily: true,
  },
] satisfies EventLife[]
