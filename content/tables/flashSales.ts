import { BagGroup, BagKind } from '../../src/modules/activity_timelimit_seckill/bagKinds'
import { ActivityLimitedTimeSecKillTableData } from '../../src/staticdata/activityRecharges'
import {
  SeasonMaxScoreRechargeGroupTableData,
  SecKillRechargeGroupTableData,
  SecKillRechargeTableData,
} from '../../src/staticdata/funds'
import { HOUR_SECONDS } from '../../src/utils/localDay'
import { RELIC_SHARD, relics } from '../equipment'
import { FlashSale } from '../events/flashSales'
import { allHeroes } from '../heroes'
import { scoreGifts } from '../mall'
import { Chest, diamonds, gold, rainbows, stones } from '../prizes'
import { item, rows } from '../rows'
import { saleIcon } from '../saleIcons'
import { settings } from '../settings'
import { products } from '../shop'

/** Slots of the client data in which offers are marked as seen. */
const Mark = { offers: 5200, scoreGifts: 5210, bags: 5220 }

const offers = [
  { activityId: FlashSale.weekend, yuan: 6, buyCount: 2, prize: [item(Chest.golden), diamonds(120)] },
  {
    activityId: FlashSale.weekend,
    yuan: 30,
    buyCount: 1,
    prize: [item(Chest.legend), diamonds(300), rainbows(20)],
  },
  { activityId: FlashSale.midweek, yuan: 3, buyCount: 3, prize: [gold(3000), stones(10)] },
].map((offer, at) => ({ ...offer, id: offer.activityId + at + 1 }))

export const offerRows = rows(
  ActivityLimitedTimeSecKillTableData,
  offers.map(({ id, activityId, buyCount }, at) => ({
    activityId,
    buyCount,
    rechargeType: 3,
    rechargeId: id,
    param: id,
    clientID: Mark.offers + at,
    icon: saleIcon('high-voltage'),
  })),
)

export const scoreGroups = rows(
  SeasonMaxScoreRechargeGroupTableData,
  scoreGifts.map(({ id, hours }, at) => ({
    id,
    limitTime: hours * HOUR_SECONDS,
    client: Mark.scoreGifts + at,
  })),
)

/** Of a common hero, a rare, an epic and a legend one. The better the hero, the dearer its cards, here as everywhere. */
const CARDS = [30, 10, 4, 1]

/** Each hero that has relics earns bags by its level: two of its own cards, and one for its relics. */
const bags = relics
  .flatMap(({ heroId, items }) => {
    const cards = { groupID: heroId, type: BagGroup.hero, combine_group: heroId }
    const count = CARDS[allHeroes.find(({ id }) => id === heroId)!.quality - 1]
    return [
      {
        ...cards,
        condHeroLevel: 5,
        skill_type: BagKind.cards,
        icon_small: saleIcon('graduation-cap'),
        name: 'flash_bag_cards' as const,
        yuan: 6,
        prize: [item(heroId, count), gold(3000)],
      },
      {
        ...cards,
        condHeroLevel: 8,
        skill_type: BagKind.awakening,
        icon_small: saleIcon('high-voltage'),
        name: 'flash_bag_power' as const,
        yuan: 30,
        prize: [item(heroId, 4 * count), stones(50), diamonds(300)],
      },
      {
        groupID: items[items.length - 1].id,
        type: BagGroup.relic,
        combine_group: 0,
        condHeroLevel: 11,
        condScore: settings.itemhero_attrlevelup_score.value,
        skill_type: BagKind.relic,
        // The relic itself is its picture.
        icon_small: '',
        name: 'flash_bag_relic' as const,
        yuan: 45,
        prize: [item(RELIC_SHARD, 300), diamonds(450)],
      },
    ].map(bag => ({ ...bag, heroId }))
  })
  .map((bag, at) => ({ ...bag, id: 852220 + at }))

export const bagRows = rows(
  SecKillRechargeTableData,
  bags.map(({ id, condHeroLevel, condScore = 0, skill_type, icon_small, combine_group, groupID }) => ({
    bagID: id,
    rechargeID: id,
    condItemID: groupID,
    condLevel: 5,
    condHeroLevel,
    condScore,
    refreshTime: 12 * HOUR_SECONDS,
    skill_type,
    icon_small,
    combine_group,
  })),
)

export const bagGroups = rows(
  SecKillRechargeGroupTableData,
  [...new Map(bags.map(bag => [bag.groupID, bag])).values()].map(({ groupID, heroId, type }, at) => ({
    groupID,
    type,
    condItemID: groupID,
    watchItemID: [heroId],
    clientID: Mark.bags + at,
  })),
)

const WORTH = 5

export const saleProducts = products(
  [...offers.map(offer => ({ ...offer, name: 'flash_offer' as const })), ...bags].map(
    ({ id, name, yuan, prize }) => ({
      id,
      name,
      prize,
      money: 100 * yuan,
      original_cost: 100 * WORTH * yuan,
    }),
  ),
)
