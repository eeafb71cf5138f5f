import { LanguageContorl } from '@/common/language/LanguageContorl'
import { Dispatcher } from '@/engine/Dispatcher'
import { PageGlobals } from '@/globals/PageGlobals'
import { showRewards } from '@/modules/gameItems/showRewards'
import { hint } from '@/modules/hint/hint'
import { endGains } from '@/modules/item_datas/gains'
import { type Drop, ItemId } from '@/modules/item_datas/itemKinds'
import { MeControl } from '@/modules/me_data/MeControl'
import { PlatformSdkControl } from '@/modules/platform_sdk/PlatformSdkControl'
import { Enum_ErrorCode_Recharge_Client as Code } from '@/modules/protocol/data/enum/errors'
import type { PTCL_S_Recharge_Role_Recharge } from '@/modules/protocol/login'
import { Refusal } from '@/modules/protocol/Refusal'
import { game } from '@/modules/utils/game'
import { RechargeTableData } from '@/staticdata/shop'
import { single } from '@/utils/single'

/** Items to which a product's bonus is added. */
const WITH_BONUS: readonly number[] = [ItemId.diamond, 51]

/** What was paid has come, as itself or as tickets. */
const SETTLED: readonly number[] = [
  Code.ErrorCode_Recharge_Client_Success,
  Code.ErrorCode_Recharge_Client_AgainOrder,
]

/** A purchase is complete; with its row. Whatever offers products shows itself anew. */
type ResultEvent = 'EVENT_PAID'

/** Takes the server's word on a purchase for money: leads to the host's till, and shows what was bought. */
export class RechargeResultControl extends Dispatcher<ResultEvent> {
  static readonly getInstance = single(() => new RechargeResultControl())

  /** Whether a product has had the bonus of its first purchase already. The shop puts itself here. */
  isDouble = (_rechargeID: number): boolean => false

  recieve({ errorcode, rechargeID, rechargeValue }: PTCL_S_Recharge_Role_Recharge): void {
    const row = RechargeTableData.getData(rechargeID)
    if (row && errorcode === Code.ErrorCode_Recharge_Client_Continue) {
      PlatformSdkControl.getInstance().popPayTips(row, rechargeValue)
      return
    }
    if (SETTLED.includes(errorcode)) PlatformSdkControl.getInstance().forgetPayment()
    if (row && errorcode === Code.ErrorCode_Recharge_Client_Success) this.complete(row)
    else if (errorcode === Code.ErrorCode_Recharge_Client_Failed) hint('recharge_failure')
    else if (errorcode === Code.ErrorCode_Recharge_Client_AgainOrder) hint('recharge_paid_back')
    else if (errorcode === Refusal.closed) hint('recharge_off_sale')
    // However it ended, the amounts on the screen follow the server again.
    endGains()
  }

  private complete(row: RechargeTableData): void {
    const host = PlatformSdkControl.getInstance()
    const { rechargeNum, playName, strId } = MeControl.getInstance().voRole
    host.paySucessSendToApp(row)
    this.event('EVENT_PAID', row)
    host.sendvip(rechargeNum, LanguageContorl.getInstance().LanguageType, playName, strId)
    if (row.isPopGeneral !== 1) hint('recharge_success')
    else showRewards(this.rewardsOf(row))
    PageGlobals.dnsdkTrackByType(PageGlobals.DATANEXUS_PURCHASE, String(row.money))
  }

  private rewardsOf({ id, prize, extraPrize, extraPrizeIdx, first_show }: RechargeTableData): Drop[] {
    return prize.flatMap((drop, at) => {
      const hasBonus =
        !at && !this.isDouble(id) && WITH_BONUS.includes(game.itemIdOfDrop(drop.dropType, drop.dropID))
      const shown = { ...drop, dropNum: drop.dropNum + (hasBonus ? first_show : 0) }
      return at === extraPrizeIdx ? [...extraPrize, shown] : [shown]
    })
  }
}
