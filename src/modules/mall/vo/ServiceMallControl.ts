import { SendcommonExchangeActivity } from '@/modules/protocol/commonexchangeactivity'
import { SendMall } from '@/modules/protocol/mall'
import { SendMonthCardRewardPrizeMsg } from '@/modules/protocol/monthcardrewardprizemsg'
import { single } from '@/utils/single'

/** The shop's requests. They only send; `purchases.ts` tests the player's means first. */
export class ServiceMallControl {
  static readonly getInstance = single(() => new ServiceMallControl())

  requestC_Role_GetRandShop(shopID: number): void {
    SendMall.__cs__p_role_getrandshop({ shopID })
  }

  requestC_Role_RandShopBuy(shopID: number, shopItemID: number, shopPosition: number): void {
    SendMall.__cs__p_role_randshopbuy({ shopID, shopItemID, shopPosition })
  }

  requestC_Role_RandShopRefresh(shopID: number): void {
    SendMall.__cs__p_role_randshoprefresh({ shopID })
  }

  requestC_Role_OnExchange(exchangeID: number, exchangeNum: number, groupID: number): void {
    SendMall.__cs__p_role_onexchange({ exchangeID, exchangeNum, groupID })
  }

  requestC_Role_RandRechargeRefresh(groupID: number): void {
    SendMall.__cs__p_role_randrechargerefresh({ groupID })
  }

  requestC_Role_ReceiveMonthCardPrize(): void {
    SendMonthCardRewardPrizeMsg.__cs__p_role_receivemonthcardprize({})
  }

  requestC_Role_SyncDrawPrize(): void {
    SendMall.__cs__p_role_syncdrawprize({})
  }

  requestC_Role_DrawPrize(type: number): void {
    SendMall.__cs__p_role_drawprize({ type })
  }

  requestFirstRechargeResetSynData(activityID: number): void {
    SendMall.__cs__p_activity_first_recharge_sync_data({ activityID })
  }

  requestFirstRechargeResetData(activityID: number): void {
    SendMall.__cs__p_activity_first_recharge_reset({ activityID })
  }

  requestActivityExchangeData(activityID: number): void {
    SendcommonExchangeActivity.__cs__p_activity_getexchangedata({ activityID })
  }
}
