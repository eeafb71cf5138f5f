import {
  QQNewYearCashActivityTableData,
  QQNewYearCashWithdrawalActivityTableData,
} from '../../src/staticdata/events'
import { drops } from '../drops'
import { cashTasks, LUCKY_MONEY, NEW_YEAR_CASH } from '../events/newYearCash'
import { item, rows } from '../rows'

export const taskRows = rows(
  QQNewYearCashActivityTableData,
  cashTasks.map(({ id, group, renews, pays: [, most] }, at) => ({
    activityid: NEW_YEAR_CASH,
    taskid: id,
    isdayrefresh: renews ? 1 : 0,
    groupType: group,
    showSort: at + 1,
    islast: cashTasks[at + 1]?.group !== group,
    maxMoney: most,
    prize: [item(LUCKY_MONEY, most)],
  })),
)

export const packets = drops(
  cashTasks.map(({ prizeID, pays: [least, most] }) => ({
    id: prizeID,
    pool: [{ weight: 1, gives: item(LUCKY_MONEY, least), upTo: most }],
  })),
)

export const withdrawals = rows(
  QQNewYearCashWithdrawalActivityTableData,
  [30, 100, 300, 500, 1000].map((money, at) => ({
    activityid: NEW_YEAR_CASH,
    withdrawalnum: at + 1,
    money,
    title: 'qq_new_year_withdrawal',
  })),
)
