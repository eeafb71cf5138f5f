import { RechargeTableData } from '@/staticdata/shop'
import type { Role } from '../../server/roles'
import { rowOf } from '../../server/tables'
import { deliver } from '../../server/till'

/** Takes the one-yuan offer off the home page, where it stands in the raffle's place. Nothing is paid out. */
export const buyOneYuanOffer = (role: Role): void =>
  void deliver(role, { ...rowOf(RechargeTableData, 10)!, prize: [], firstPrize: [] }, 1)
