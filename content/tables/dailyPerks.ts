import {
  ActivityBattleGiveDiamondRechargeGroupTableData,
  ActivityBattleGiveDiamondTableData,
  ActivityDayRedPacketTableData,
} from '../../src/staticdata/activityRecharges'
import { Packets, Pig } from '../events/dailyPerks'
import { diamonds, gold, stones } from '../prizes'
import { rows } from '../rows'
import { saleIcon } from '../saleIcons'
import { products } from '../shop'

/** The minutes to wait for each packet of a day, and what it holds. */
const PACKETS = [
  [10, [diamonds(10), gold(200)]],
  [20, [diamonds(20), stones(3)]],
  [30, [gold(600), stones(2)]],
] as const

export const packets = rows(
  ActivityDayRedPacketTableData,
  Object.values(Packets).flatMap(activityID =>
    PACKETS.map(([minutes, prize], at) => ({
      activityID,
      redPacketNum: at + 1,
      limitTime: 60 * minutes,
      prize,
    })),
  ),
)

const WINS_TO_FILL = 6

/** A pig comes on its day, once the one before it is broken. Its products are numbered on from its group. */
const pigs = [
  { activityID: Pig.newcomer, days: 1, rechargeGroupID: 852740, yuan: 6 },
  { activityID: Pig.newcomer, days: 2, rechargeGroupID: 852750, yuan: 18 },
  { activityID: Pig.newcomer, days: 4, rechargeGroupID: 852760, yuan: 30 },
  { activityID: Pig.daily, days: 1, rechargeGroupID: 852770, yuan: 12 },
]

const steps = pigs.flatMap(pig =>
  Array.from({ length: WINS_TO_FILL + 1 }, (_, wins) => ({ ...pig, wins, id: pig.rechargeGroupID + wins })),
)

export const pigDays = rows(
  ActivityBattleGiveDiamondTableData,
  pigs.map(({ yuan: _, ...row }) => row),
)

export const pigSteps = rows(
  ActivityBattleGiveDiamondRechargeGroupTableData,
  steps.map(({ activityID, rechargeGroupID, wins, id }) => ({
    activityID,
    rechargeGroupID,
    battleCount: wins,
    rechargeID: id,
    info_DiamondPic: saleIcon(wins < WINS_TO_FILL ? 'pig' : 'pig-face'),
  })),
)

export const pigProducts = products(
  steps.map(({ id, yuan, wins }) => ({
    id,
    name: 'event_10124',
    money: 100 * yuan,
    prize: [diamonds(yuan * (10 + 5 * wins))],
  })),
)
