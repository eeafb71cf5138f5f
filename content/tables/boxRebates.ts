import { TypeActivityID } from '../../src/consts/TypeActivityID'
import { ActivityTotalGivePrizeTableData } from '../../src/staticdata/activityRecharges'
import { rebateChest } from '../rebateChest'
import { item, rows } from '../rows'
import { bigChest, bigChestGroup } from './mall'

export const rebates = rows(ActivityTotalGivePrizeTableData, [
  {
    id: TypeActivityID.ID_ACTIVITY_OPEN_REBATE,
    param1: Number(bigChestGroup.rows[0].id),
    param2: Number(bigChest.rows[0].id),
    num: 10,
    prize: [item(rebateChest.id)],
  },
])
