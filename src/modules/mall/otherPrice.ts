import { hint } from '@/modules/hint/hint'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { leadToPrize } from '@/modules/item_datas/unclaimed'
import { ItemTableDataUtils } from '@/modules/utils/items'
import { holds } from '@/modules/utils/owned'
import { all } from '@/modules/utils/shapes'
import { MallClientTableData } from '@/staticdata/shop'
import { openMall } from './mallWays'
import { canPay } from './purchases'
import { isShelfOpen } from './redPoints'
import { VOExchangeControl } from './vo/VOExchangeControl'

/** The shop's row that gives goods for what the bag holds. */
function payableRow(goodsID: number): MallClientTableData | undefined {
  const store = VOExchangeControl.getInstance()
  return all(MallClientTableData).find(
    ({ id, exchangeIDs, activityID }) =>
      isShelfOpen(id) &&
      [...store.getExchangeGroupDataArray(exchangeIDs), ...store.getActivityExchanges(activityID)].some(
        record => record.exchangeData.exchangeItem[0]?.dropID === goodsID && record.isExchangeStatus(),
      ),
  )
}

/** `canPay` for what the shop also gives for silk or beans: whoever has those is led there, and not left to buy diamonds. */
export function canPayFor(goodsID: number, price: Drop): boolean {
  if (leadToPrize(price.dropID, price.dropNum)) return false
  const row = holds(price) ? undefined : payableRow(goodsID)
  if (!row) return canPay([price])
  hint('trade_first', ItemTableDataUtils.getName(goodsID), 1)
  openMall(row.id)
  return false
}
