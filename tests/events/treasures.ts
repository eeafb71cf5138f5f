import { ItemId } from '@/modules/item_datas/itemKinds'
import { allPieces, RELIC_SHARD, WHETSTONE } from '../../content/equipment'
import { balls } from '../../content/events/bingo'
import { coins } from '../../content/events/wishingPool'
import { item } from '../../content/rows'
import { did } from '../../server/deeds'
import { type EventLife, tap } from '../play/eventLife'
import { buyOneYuanOffer } from '../play/oneYuan'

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
  { ...bingo, clientType: 10162, way: ['entrance_bingo'] },
  { ...bingo, clientType: 10262, way: ['entrance_secondBingo'] },
  { ...pool, clientType: 10027 },
  { ...pool, clientType: 10028 },
  {
    clientType: 10801,
    page: 'ViewActivityBraveTreasure',
    act: game => tap(game, 'btn_free'),
    pays: [gold, diamond, RELIC_SHARD, WHETSTONE, ...allPieces.map(({ id }) => id)],
    isDaily: true,
  },
  {
    clientType: 15404,
    way: ['entrance_luckRaffle'],
    page: 'ViewActivityLuckRaffle',
    arrange: buyOneYuanOffer,
    act: game => tap(game, 'btn_draw'),
    pays: [gold, diamond, rainbow, 25, 113, 200000],
    isDaily: true,
  },
  {
    clientType: 15401,
    page: 'ViewActivityLegendaryJigsaw',
    arrange: role => did(role, 'won', { fightType: 1, count: 2 }),
    act: game => tap(game, 'piece_854512'),
    pays: item(diamond, 10),
  },
  {
    clientType: 15402,
    page: 'ViewChristmas',
    act: game => tap(game, 'item_sign_up'),
    pays: item(diamond, 10),
    isDaily: true,
  },
  { clientType: 15403, page: 'ViewCaptainTreasure', act: game => tap(game, 'btn_open'), pays: [diamond] },
] satisfies EventLife[]
