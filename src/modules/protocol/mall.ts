import { action, push, receiver, request, sender } from './data/messages'
import { int, list, map, one, struct } from './data/struct'
import { PTCL_T_Reward } from './records'

// The shop.

export class PTCL_T_Activity_LuckDraw_Data extends struct(1268, () => ({
  /** Free draws used today. */
  dayFreeNum: int(),
  dayNum: int(),
  totalNum: int(),
  /** Kind of draw to its count. */
  drawData: map(int, int),
})) {}

export class PTCL_T_HeroSkin_Decompose extends struct(1361, () => ({
  groupID: int(),
  skinNum: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_T_Role_DrawPrizeDetail extends struct(1460, () => ({ daynum: int(), totalNum: int() })) {}

export class PTCL_T_Role_TimeBox extends struct(1504, () => ({
  positionID: int(),
  boxID: int(),
  nextPrizeTime: int(),
  /** Opened today. */
  dayNum: int(),
})) {}

export class PTCL_T_Role_TimeBoxData extends struct(1505, () => ({ boxs: list(PTCL_T_Role_TimeBox) })) {}

export class PTCL_S_Role_SynTimeBoxData extends struct(1058, () => ({
  timeboxData: one(PTCL_T_Role_TimeBoxData),
})) {}

export class PTCL_C_Role_OnExchange extends struct(399, () => ({
  exchangeID: int(),
  exchangeNum: int(),
  groupID: int(),
})) {}

export class PTCL_S_Role_OnExchange extends struct(970, () => ({
  errorcode: int(),
  exchangeID: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_GetRandShop extends struct(336, () => ({ shopID: int() })) {}
export class PTCL_S_Role_GetRandShop extends struct(905, () => ({ errorcode: int(), shopID: int() })) {}

export class PTCL_C_Role_RandShopBuy extends struct(408, () => ({
  shopID: int(),
  shopItemID: int(),
  shopPosition: int(),
})) {}

export class PTCL_S_Role_RandShopBuy extends struct(979, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_RandShopRefresh extends struct(409, () => ({ shopID: int() })) {}
export class PTCL_S_Role_RandShopRefresh extends struct(980, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_GetRandRecharge extends struct(335, () => ({ groupID: int() })) {}
export class PTCL_S_Role_GetRandRecharge extends struct(904, () => ({ groupID: int() })) {}

export class PTCL_C_Role_RandRechargeRefresh extends struct(407, () => ({ groupID: int() })) {}

export class PTCL_S_Role_RandRechargeRefresh extends struct(978, () => ({
  /** 4 no refresh left. */
  errorcode: int(),
})) {}

export class PTCL_C_Role_ReceiveTimeBoxPrize extends struct(424, () => ({ positionID: int() })) {}
export class PTCL_S_Role_ReceiveTimeBoxPrize extends struct(995, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_SyncDrawPrize extends struct(463) {}

export class PTCL_S_Role_SyncDrawPrize extends struct(1064, () => ({
  /** Kind of draw to its counts. */
  detail: map(int, PTCL_T_Role_DrawPrizeDetail),
})) {}

export class PTCL_C_Role_DrawPrize extends struct(300, () => ({ type: int() })) {}

export class PTCL_S_Role_DrawPrize extends struct(866, () => ({
  error: int(),
  type: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_SyncItemHeroSkinDecomposeData extends struct(465) {}

export class PTCL_S_Role_SyncItemHeroSkinDecomposeData extends struct(1066, () => ({
  errorcode: int(),
  decompateData: map(int, PTCL_T_HeroSkin_Decompose),
})) {}

export class PTCL_C_Role_ReceiveItemHeroSkinDecomposePrize extends struct(418, () => ({
  /** 0 for all groups. */
  groupID: int(),
})) {}

export class PTCL_S_Role_ReceiveItemHeroSkinDecomposePrize extends struct(989, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_LuckDraw_LuckDraw extends struct(82, () => ({
  activityID: int(),
  /** Kind of draw. */
  type: int(),
  /** 1 when a watched video ad pays the draw. */
  isFree: int(),
})) {}

export class PTCL_S_Activity_LuckDraw_LuckDraw extends struct(624, () => ({
  errorcode: int(),
  activityID: int(),
  type: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_LuckDraw_SyncLuckDrawData extends struct(83, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_LuckDraw_SyncLuckDrawData extends struct(625, () => ({
  errorcode: int(),
  activityID: int(),
  _data: one(PTCL_T_Activity_LuckDraw_Data),
})) {}

export class PTCL_C_Activity_First_Recharge_Sync_Data extends struct(44, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_First_Recharge_Sync_Data extends struct(586, () => ({
  errCode: int(),
  context: one(PTCL_C_Activity_First_Recharge_Sync_Data),
  /** Resets done. */
  resetNum: int(),
})) {}

export class PTCL_C_Activity_First_Recharge_Reset extends struct(43, () => ({ activityID: int() })) {}
export class PTCL_S_Activity_First_Recharge_Reset extends struct(585, () => ({ errCode: int() })) {}

export const mall = {
  Role_SynTimeBoxData: push(2000017, PTCL_S_Role_SynTimeBoxData),
  Role_OnExchange: action(2000027, PTCL_C_Role_OnExchange, PTCL_S_Role_OnExchange),
  Role_GetRandShop: request(2000044, PTCL_C_Role_GetRandShop, PTCL_S_Role_GetRandShop),
  Role_RandShopBuy: action(2000045, PTCL_C_Role_RandShopBuy, PTCL_S_Role_RandShopBuy),
  Role_RandShopRefresh: action(2000046, PTCL_C_Role_RandShopRefresh, PTCL_S_Role_RandShopRefresh),
  Role_GetRandRecharge: request(2000048, PTCL_C_Role_GetRandRecharge, PTCL_S_Role_GetRandRecharge),
  Role_RandRechargeRefresh: action(2000049, PTCL_C_Role_RandRechargeRefresh, PTCL_S_Role_RandRechargeRefresh),
  Role_ReceiveTimeBoxPrize: action(2000063, PTCL_C_Role_ReceiveTimeBoxPrize, PTCL_S_Role_ReceiveTimeBoxPrize),
  Role_SyncDrawPrize: request(2000137, PTCL_C_Role_SyncDrawPrize, PTCL_S_Role_SyncDrawPrize),
  Role_DrawPrize: action(2000138, PTCL_C_Role_DrawPrize, PTCL_S_Role_DrawPrize),
  Role_SyncItemHeroSkinDecomposeData: request(
    2000174,
    PTCL_C_Role_SyncItemHeroSkinDecomposeData,
    PTCL_S_Role_SyncItemHeroSkinDecomposeData,
  ),
  Role_ReceiveItemHeroSkinDecomposePrize: action(
    2000175,
    PTCL_C_Role_ReceiveItemHeroSkinDecomposePrize,
    PTCL_S_Role_ReceiveItemHeroSkinDecomposePrize,
  ),
  Activity_LuckDraw_LuckDraw: action(
    4000099,
    PTCL_C_Activity_LuckDraw_LuckDraw,
    PTCL_S_Activity_LuckDraw_LuckDraw,
  ),
  Activity_LuckDraw_SyncLuckDrawData: request(
    4000100,
    PTCL_C_Activity_LuckDraw_SyncLuckDrawData,
    PTCL_S_Activity_LuckDraw_SyncLuckDrawData,
  ),
  Activity_First_Recharge_Sync_Data: request(
    4000125,
    PTCL_C_Activity_First_Recharge_Sync_Data,
    PTCL_S_Activity_First_Recharge_Sync_Data,
  ),
  Activity_First_Recharge_Reset: action(
    4000126,
    PTCL_C_Activity_First_Recharge_Reset,
    PTCL_S_Activity_First_Recharge_Reset,
  ),
}

export const SendMall = sender(mall)
export const RecieveMall = receiver(mall)
