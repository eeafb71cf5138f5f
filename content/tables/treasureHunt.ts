import { ActivityLuckDrawPoolTableData } from '../../src/staticdata/activityDraws'
import {
  ActivityLayerDrawImportantPrize,
  ActivityLayerDrawProtectTableData,
  ActivityLayerDrawTableData,
} from '../../src/staticdata/activityLayers'
import { ItemCompanionDropSceneTableData } from '../../src/staticdata/fashion'
import { drops } from '../drops'
import { compasses, TREASURE_HUNT } from '../events/treasureHunt'
import { heroCards } from '../heroes'
import { partners } from '../partners'
import { coopCards, diamonds, gold, rainbows, scrolls, stones } from '../prizes'
import { item, rows } from '../rows'

/**
 * From the outer ring inwards. `probability` is the chance of its signpost in hundredths of a percent, which comes with
 * draw `protectNum` at the latest. The weights of its prizes add up to 100.
 */
const rings = [
  {
    probability: 1500,
    protectNum: 8,
    prizes: [
      [gold(300), 45],
      [stones(5), 30],
      [diamonds(15), 15],
      [coopCards(1), 10],
    ],
  },
  {
    probability: 2000,
    protectNum: 6,
    prizes: [
      [gold(600), 40],
      [stones(10), 30],
      [diamonds(30), 20],
      [scrolls(1), 10],
    ],
  },
  {
    probability: 2500,
    protectNum: 4,
    prizes: [
      [gold(1200), 40],
      [diamonds(60), 35],
      [rainbows(10), 25],
    ],
  },
] as const

const idOf = (ring: number): number => TREASURE_HUNT + ring

/** How many rings each round has, and its prize. */
const ROUNDS = [
  [2, diamonds(80)],
  [2, scrolls(5)],
  [3, heroCards('robot', 5)],
  [3, rainbows(40)],
  [3, heroCards('rabbit', 8)],
  [3, diamonds(300)],
  [3, rainbows(80)],
  [3, heroCards('lion', 2)],
] as const

/** The prize of every so many rounds may come with a partner. */
const Partner = { scene: 105, every: 4, id: partners[1].id, drop: 753200 }

export const huntRounds = rows(
  ActivityLayerDrawTableData,
  ROUNDS.map(([count, prize], at) => ({
    activityID: TREASURE_HUNT,
    round: at + 1,
    layerInfo: rings.map((_, ring) => ({ groupID: idOf(ring), prizeIPoolD: idOf(ring) })).slice(-count),
    costItem: [compasses(1)],
    roundPrize: [prize],
    companionDropId: (at + 1) % Partner.every ? 0 : Partner.drop,
  })),
)

export const huntSignposts = rows(
  ActivityLayerDrawProtectTableData,
  rings.map(({ probability, protectNum }, ring) => ({
    id: idOf(ring),
    layer: ring + 1,
    probability,
    protectNum,
  })),
)

export const huntPools = rows(
  ActivityLuckDrawPoolTableData,
  rings.flatMap(({ prizes }, ring) =>
    prizes.map(([prize, weight]) => ({ pool: idOf(ring), weight, ...prize })),
  ),
)

export const huntHighlights = rows(
  ActivityLayerDrawImportantPrize,
  [3, 5, 7, 8].map(round => ({ clientActivityID: TREASURE_HUNT, round, roundPrize: [ROUNDS[round - 1][1]] })),
)

export const huntPartner = rows(ItemCompanionDropSceneTableData, [
  { id: Partner.scene, cond: [{ cond: Partner.every, companionId: Partner.id }] },
])

export const huntDrops = drops([
  { id: Partner.drop, pool: [{ weight: 1, gives: item(Partner.id) }, { weight: 1 }] },
])
