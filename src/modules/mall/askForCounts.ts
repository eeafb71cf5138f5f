/*
 * Asks the server for the counts behind the shop's rows. It walks the client table and lets three
 * controls say which activities have draws, exchanges or recharge resets; one activity can match
 * several and gets a request for each.
 */
import { all } from '@/modules/utils/shapes'
import { MallClientTableData } from '@/staticdata/shop'
import { ServiceMallControl } from './vo/ServiceMallControl'
import { VOExchangeControl } from './vo/VOExchangeControl'
import { VoFirstRechargeResetControl } from './vo/VoFirstRechargeResetControl'
import { VoLuckDrawControl, waysOf } from './vo/VoLuckDrawControl'

/** How much is left of what the shop has. The server tells by itself of all but the activities. */
export function askForCounts(): void {
  const service = ServiceMallControl.getInstance()
  const draws = VoLuckDrawControl.getInstance()
  for (const { activityID } of all(MallClientTableData)) {
    if (waysOf(activityID).length) draws.requestSync(activityID)
    if (VOExchangeControl.getInstance().getActivityExchangeGroupID(activityID))
      service.requestActivityExchangeData(activityID)
    if (VoFirstRechargeResetControl.getInstance().hasRule(activityID))
      service.requestFirstRechargeResetSynData(activityID)
  }
  // Not tied to a row, so it is asked once, after the loop.
  if (draws.isOpenRuneExtracting) service.requestC_Role_SyncDrawPrize()
}
