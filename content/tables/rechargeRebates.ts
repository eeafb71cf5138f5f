import { ActivityTotalRechargeTableData } from '../../src/staticdata/activityRecharges'
import { Rebate } from '../events/rechargeRebates'
import { Chest, diamonds, gold, rainbows, stones } from '../prizes'
import { item, rows } from '../rows'

/** `type` of the rows: what is spent on one day, or in the whole time. */
const Span = { daily: 1, total: 2 }

const rebates = [
  {
    activityID: Rebate.daily,
    type: Span.daily,
    steps: [
      [6, diamonds(20), gold(1000)],
      [30, diamonds(80), stones(20)],
      [68, diamonds(150), item(Chest.golden)],
      [128, diamonds(300), item(Chest.magic)],
    ],
  },
  {
    activityID: Rebate.total,
    type: Span.total,
    steps: [
      [30, diamonds(60), stones(30)],
      [98, item(Chest.golden), rainbows(10)],
      [198, item(Chest.magic), rainbows(20)],
      [328, item(Chest.legend), rainbows(30)],
      [648, item(Chest.choice), diamonds(1000)],
    ],
  },
] as const

export const rebateRows = rows(
  ActivityTotalRechargeTableData,
  rebates.flatMap(({ activityID, type, steps }) =>
    steps.map(([yuan, ...prize], at) => ({
      id: activityID + at + 1,
      activityID,
      type,
      rechargeNum: 100 * yuan,
      prize,
    })),
  ),
)
