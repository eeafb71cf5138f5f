import { diamonds, Good, gold } from '../../content/mall'
import { item } from '../../content/rows'
import { did } from '../../server/deeds'
import type { Role } from '../../server/roles'
import { type EventLife, pay, tap } from '../play/eventLife'

const claim =
  (...taps: string[]): EventLife['act'] =>
  game =>
    tap(game, ...taps)

const chain = 'ViewActivityMakeMoney'
const recharged = (recharge: number, count: number) => (role: Role) =>
  did(role, 'recharged', { recharge, count })
const opened = (count: number) => (role: Role) => did(role, 'openedChest', { item: 0, count })

const growthGift = (clientType: number, smallestPack: number): EventLife => ({
  clientType,
  page: 'ViewActivityGrowUp',
  arrange: recharged(smallestPack, 600),
  act: claim('milestone_60'),
  pays: gold(3000),
})

export default [
  {
    clientType: 10790,
    page: 'ViewCheapGift',
    act: claim('tab_day', 'btn_free'),
    pays: gold(150),
    isDaily: true,
  },
  { clientType: 10156, page: chain, act: claim('btn_free'), pays: gold(300) },
  { clientType: 10521, page: chain, act: claim('btn_free'), pays: gold(500) },
  {
    clientType: 10145,
    way: ['entrance_rechargeRanks'],
    page: 'ViewAnniRechargeRank',
    arrange: recharged(0, 3000),
    act: claim('milestone_3000'),
    pays: item(Good.stone, 60),
  },
  {
    clientType: 10503,
    way: ['entrance_anniversary', 'entry_annRecharge'],
    page: 'ViewAnniversaryRecharge',
    redPoint: false,
    arrange: recharged(0, 600),
    act: claim('milestone_600'),
    pays: gold(3000),
  },
  {
    clientType: 10010,
    page: 'ViewGroupFund',
    async act(game) {
      await pay(game, 'ViewGroupFund > btn_buy')
      await game.seeNo('ViewGroupFund > btn_buy')
      await tap(game, 'goal_100 > btn_receive')
    },
    pays: diamonds(200),
  },
  growthGift(10066, 852_601),
  growthGift(10067, 852_611),
  {
    clientType: 10013,
    page: 'ViewUnboxingRebate',
    arrange: opened(3),
    act: claim('btn_receive'),
    pays: gold(500),
  },
  {
    clientType: 10014,
    page: 'ViewUnboxingRebate',
    arrange: opened(5),
    act: claim('btn_receive'),
    pays: gold(1000),
  },
] satisfies EventLife[]
