/*
 * Finds recharge rows for returning friends, either all of a round or one by recharge ID.
 */
import { OldFriendBackRechargeTableData } from '@/staticdata/events'
import { rowBy, rowsBy } from './shapes'

export class OldFriendBackRechargeTableDataUtils {
  static readonly getDataByRound = rowsBy(OldFriendBackRechargeTableData, 'round')
  static readonly getDataByRecharge = rowBy(OldFriendBackRechargeTableData, 'rechargeID')
}
