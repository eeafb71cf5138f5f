import { EventType } from '@/modules/activitys/EventType'
import { ItemId } from '@/modules/item_datas/itemKinds'
import { allPieces, RELIC_SHARD, WHETSTONE } from '../../content/equipment'
import { balls } from '../../content/events/bingo'
import { coins } from '../../content/events/wishingPool'
import { item } from '../../content/rows'
import { did } from '../../server/deeds'
import type { EventLife } from '../play/eventLife'
import { buyOneYuanOffer } from '../play/oneYuan'
import { tap } from '../play/steps'

const { gold, diamond, rainbow } = ItemId

const bingo = {
  page: 'ViewBingoMain',
  act: game => tap(game, 'btn_shop', 'btn_free'),
  pays: balls(1),
  isDaily: true,
} satisfies Partial<EventLife>

const pool = {
  page: 'ViewActivityWishingPoolHall',
  act: game => tap(game, 'btn_free'),
  pays: coins(3),
  isDaily: true,
} satisfies Partial<EventLife>

export default [
  { ...bingo, clientType: EventType.bingo, way: ['entrance_bingo'] },
  { ...bingo, clientType: EventType.beachBingo, way: ['entrance_secondBingo'] },
  { ...pool, clientType: EventType.firstWishes },
  { ...pool, clientType: EventType.wishingPool },
  {
    clientType: EventType.braveTreasure,
    page: 'ViewActivityBraveTreasure',
    act: game => tap(game, 'btn_free'),
    pays: [gold, diamond, RELIC_SHARD, WHETSTONE, ...allPieces.map(({ id }) => id)],
    isDaily: true,
  },
  {
    clientType: EventType.luckRaffle,
    way: ['entrance_luckRaffle'],
    page: 'ViewActivityLuckRaffle',
    arrange: buyOneYuanOffer,
    act: game => tap(game, 'btn_draw'),
    pays: [gold, diamond, rainbow, 25, 113, 200000],
    isDaily: true,
  },
  {
    clientType: EventType.jigsaw,
    page: 'ViewActivityLegendaryJigsaw',
    arrange: role => did(role, 'killed', { fightType: 1, monsterType: 1, count: 300 }),
    act: game => tap(game, 'piece_854512'),
    pays: item(diamond, 10),
  },
  {
    clientType: EventType.christmas,
    page: 'ViewChristmas',
    act: game => tap(game, 'item_sign_up'),
    pays: item(diamond, 10),
    isDaily: true,
  },
  {
    clientType: EventType.captainTreasure,
    page: 'ViewCaptainTreasure',
    act: game => tap(game, 'btn_open'),
    pays: [diamond],
  },
] satisfies EventLife[]
