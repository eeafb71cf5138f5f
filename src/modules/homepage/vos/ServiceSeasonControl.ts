import { showRewards } from '@/modules/gameItems/showRewards'
import { hint } from '@/modules/hint/hint'
import { ItemType } from '@/modules/item_datas/itemKinds'
import { isRefused } from '@/modules/panels/replies'
import { type PTCL_S_Role_SeasonReceiveScorePrize, SendRole } from '@/modules/protocol/role'
import { ItemTableData } from '@/staticdata/items'
import { single } from '@/utils/single'
import type { VOItemSeasonPrize } from './VOItemSeasonPrize'
import { VOSeasonControl } from './VOSeasonControl'

/** Claims the prizes of the season road. */
export class ServiceSeasonControl {
  static readonly getInstance = single(() => new ServiceSeasonControl())

  /** Without its extra. */
  claim({ seasonID, prizeID }: VOItemSeasonPrize): void {
    const request = { prizeID, isPrize: true }
    if (seasonID) SendRole.__cs__p_role_seasonreceivescoreprize(request)
    else SendRole.__cs__p_role_seasonreceiveforeverscoreprize(request)
  }

  /** The reply comes before the new records, so the road still says whether the base prize was had before. */
  receiveSeasonScorePrize(reply: PTCL_S_Role_SeasonReceiveScorePrize, isSeason: boolean): void {
    if (isRefused(reply)) return
    const store = VOSeasonControl.getInstance()
    const seasonID = isSeason ? store.getCurSeasonID() : 0
    const isBase = !reply.isExtra || !store.getVoItemSeason(seasonID, reply.prizeID)?.isPrize
    const rewards = store.getSeasonAllRewards(seasonID, reply.prizeID, reply.isExtra, isBase)
    // Rewards of nothing but chests need no pop-up: chests open by themselves.
    if (rewards.some(({ dropID }) => ItemTableData.getData(dropID)?.type !== ItemType.chest))
      showRewards(rewards)
    else hint('season_prize_get_success')
  }
}
