import {
  MultipleFundsButtonClientTableData,
  NewGrowthFundGroupTableData,
  NewGrowthFundTableData,
} from '../../src/staticdata/funds'
import { chapters } from '../braveTrials'
import { LadderFund, taskFunds } from '../events/funds'
import { diamonds, gold, rainbows, stones } from '../prizes'
import { rows } from '../rows'
import { saleIcon } from '../saleIcons'
import { products } from '../shop'
import type { WordKey } from '../words'

const Line = { free: 1, paid: 2 }

/** Level 22 and 4000 trophies take about eleven weeks, with four battles a day. */
const ladders = [
  {
    ...LadderFund.level,
    drawing: 'graduation-cap',
    column: 'condLevel',
    goals: [4, 6, 8, 10, 12, 14, 16, 18, 20, 22],
    yuan: 30,
  },
  {
    ...LadderFund.score,
    drawing: 'trophy',
    column: 'condScore',
    goals: [100, 300, 600, 1000, 1500, 2000, 2500, 3000, 3500, 4000],
    yuan: 68,
  },
  {
    ...LadderFund.rounds,
    drawing: 'handshake',
    column: 'condRound',
    goals: [5, 10, 14, 18, 21, 24, 27, 30, 33, 36],
    yuan: 45,
  },
  {
    ...LadderFund.trials,
    drawing: 'crossed-swords',
    column: 'condRoguelikeID',
    goals: chapters.map(({ id }) => id),
    yuan: 30,
  },
] as const

export const buttons = rows(
  MultipleFundsButtonClientTableData,
  ladders.map(({ clientType, drawing }, at) => ({
    id: clientType,
    btnAreaIndex: at,
    btnName: `fund_tab_${clientType}`,
    url: saleIcon(drawing),
  })),
)

export const lines = rows(
  NewGrowthFundGroupTableData,
  ladders.flatMap(({ id: activityID }) => [
    { activityID, groupID: Line.free },
    { activityID, groupID: Line.paid, rechargeID: activityID },
  ]),
)

export const tiers = rows(
  NewGrowthFundTableData,
  ladders.flatMap(({ id: activityID, column, goals, yuan }, kind) => {
    // A fund with fewer goals pays more for each.
    const share = Math.round((10 * yuan) / goals.length)
    return goals.flatMap((goal, at) => {
      const tier = { activityID, index: at + 1, condType: kind + 1, [column]: goal }
      const extra = at % 3 === 2 ? rainbows(share) : stones(share)
      return [
        { ...tier, groupID: Line.free, prize: [at % 2 ? diamonds(10 + 10 * at) : gold(500 + 100 * at)] },
        { ...tier, groupID: Line.paid, prize: [diamonds(5 * share), extra] },
      ]
    })
  }),
)

export const fundProducts = products(
  [
    ...ladders,
    ...taskFunds.map(({ param1, clientType }, at) => ({ id: param1!, clientType, yuan: [68, 98, 45][at] })),
  ].map(({ id, clientType, yuan }) => ({
    id,
    name: `event_${clientType}` as WordKey,
    money: 100 * yuan,
    limitMaxNum: 1,
  })),
)
