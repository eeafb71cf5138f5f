import { CASH_SHARE } from '../../src/modules/activity_qq_new_year/cash'
import {
  QQNewYearCashActivityTableData,
  QQNewYearCashWithdrawalActivityTableData,
  ShareImgTableData,
} from '../../src/staticdata/events'
import { drops } from '../drops'
import { CASH_TRIAL, cashTasksOf, LUCKY_MONEY, NEW_YEAR_CASH } from '../events/newYearCash'
import { item, rows } from '../rows'
import { share } from '../shares'

const events = [NEW_YEAR_CASH, CASH_TRIAL]

export const taskRows = rows(
  QQNewYearCashActivityTableData,
  events.flatMap(activityid =>
    cashTasksOf(activityid).map(({ id, group, renews, pays: [least, most] }, at, all) => ({
      activityid,
      taskid: id,
      isdayrefresh: renews ? 1 : 0,
      groupType: group,
      showSort: at + 1,
      islast: all[at + 1]?.group !== group,
      minMoney: String(least),
      maxMoney: most,
      prize: [item(LUCKY_MONEY, most)],
    })),
  ),
)

export const packets = drops(
  cashTasksOf(NEW_YEAR_CASH).map(({ prizeID, pays: [least, most] }) => ({
    id: prizeID,
    pool: [{ weight: 1, gives: item(LUCKY_MONEY, least), upTo: most }],
  })),
)

export const withdrawals = rows(
  QQNewYearCashWithdrawalActivityTableData,
  events.flatMap(activityid =>
    [30, 100, 300, 500, 1000].map((money, at) => ({
      activityid,
      withdrawalnum: at + 1,
      money,
      title: 'qq_new_year_withdrawal',
    })),
  ),
)

export const shareImage = rows(ShareImgTableData, [share(CASH_SHARE, 'cash', 'qq_new_year_share_title')])
