import { PositionType } from '../../src/modules/activty_make_money/PositionType'
import type { Drop } from '../../src/modules/item_datas/itemKinds'
import { ActivityCoinRechargeTableData } from '../../src/staticdata/activityRecharges'
import { Chain } from '../events/packChains'
import { Chest, diamonds, Good, gold, rainbows, stones } from '../prizes'
import { item, rows } from '../rows'
import { products } from '../shop'
import type { WordKey } from '../words'

/** A pack: for money, for items, for a video, or else free. */
interface Position {
  readonly title: WordKey
  readonly prize: readonly Drop[]
  readonly yuan?: number
  readonly cost?: Drop
  readonly isForVideo?: boolean
  readonly times?: number
}

const gemTickets = (count: number) => item(Good.gemTicket, count)
const runeTickets = (count: number) => item(Good.runeTicket, count)
const free = (...prize: Drop[]): Position => ({ title: 'pack_chain_free', prize })

/** With `isChained`, each pack opens when the one before it is sold out. */
const shelf = (activityID: number, isChained: boolean, positions: readonly Position[]) =>
  positions.map((position, at) => ({
    ...position,
    activityID,
    positionID: activityID + at + 1,
    nextPositionID: isChained && at + 1 < positions.length ? activityID + at + 2 : 0,
  }))

const positions = [
  ...shelf(Chain.trail, true, [
    free(gold(300)),
    { title: 'gift_shop_video', isForVideo: true, prize: [diamonds(15), stones(3)] },
    { title: 'event_pack_small', yuan: 6, prize: [item(Chest.golden), diamonds(60)] },
    free(gold(1500), stones(10)),
    free(diamonds(30)),
    { title: 'event_pack_middle', yuan: 18, prize: [item(Chest.magic), diamonds(180)] },
    free(rainbows(10), gold(3000)),
    { title: 'event_pack_large', yuan: 45, prize: [item(Chest.legend), diamonds(450)] },
    free(item(Chest.lucky), stones(40), rainbows(20)),
  ]),
  ...shelf(Chain.picks, false, [
    { title: 'event_pack_small', yuan: 12, times: 3, prize: [item(Chest.golden), diamonds(120), stones(15)] },
    {
      title: 'event_pack_large',
      yuan: 68,
      times: 2,
      prize: [item(Chest.legend), diamonds(680), rainbows(30)],
    },
    { title: 'event_pack_huge', yuan: 128, prize: [item(Chest.legend, 2), diamonds(1280), rainbows(80)] },
  ]),
  ...shelf(Chain.gemTrail, true, [
    free(stones(5)),
    { title: 'gift_shop_video', isForVideo: true, prize: [gold(600), stones(3)] },
    { title: 'event_pack_small', yuan: 12, prize: [gemTickets(3), diamonds(120)] },
    free(gemTickets(1), gold(2000)),
    { title: 'event_pack_middle', yuan: 30, prize: [gemTickets(8), diamonds(300)] },
    free(gemTickets(2), rainbows(10)),
    { title: 'event_pack_large', yuan: 68, prize: [gemTickets(20), diamonds(680)] },
    free(gemTickets(5), stones(40), rainbows(20)),
  ]),
  ...shelf(Chain.runePicks, false, [
    { title: 'event_pack_small', yuan: 6, times: 3, prize: [runeTickets(6), diamonds(60), gold(1000)] },
    { title: 'event_pack_middle', yuan: 30, times: 2, prize: [runeTickets(16), diamonds(300), gold(5000)] },
    { title: 'event_pack_large', yuan: 68, prize: [runeTickets(40), diamonds(680), gold(12_000)] },
  ]),
  ...shelf(Chain.stairs, true, [
    free(gold(500)),
    { title: 'event_pack_small', cost: diamonds(30), prize: [gold(800), stones(5)] },
    { title: 'event_pack_middle', cost: diamonds(100), times: 2, prize: [gold(2500), stones(15)] },
    { title: 'event_pack_large', yuan: 12, prize: [gold(12_000), diamonds(120)] },
    { title: 'event_pack_huge', yuan: 30, prize: [gold(36_000), diamonds(300)] },
  ]),
]

const WORTH = 3

export const positionRows = rows(
  ActivityCoinRechargeTableData,
  positions.map(({ yuan, cost, isForVideo, times = 1, prize, ...row }) => ({
    ...row,
    type: yuan ? PositionType.money : isForVideo ? PositionType.video : PositionType.items,
    cost: cost ? [cost] : [],
    prize: yuan ? [] : prize,
    canBuyNum: times,
    nowPrice: yuan ?? cost?.dropNum ?? 0,
  })),
)

export const positionProducts = products(
  positions.flatMap(({ positionID: id, title: name, yuan, prize }) =>
    yuan ? { id, name, prize, money: 100 * yuan, original_cost: 100 * WORTH * yuan } : [],
  ),
)
