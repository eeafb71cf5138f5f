import { PTCL_T_Role_TotalWatchADBox } from './adbox'
import { action, push, receiver, request, sender } from './data/messages'
import { flag, int, int64, list, map, one, struct, text, unused } from './data/struct'
import { PTCL_T_Role_ShareData } from './deedfriend'
import { PTCL_T_Role_TotalSignIn } from './everydaysignin'
import { PTCL_T_SceneInfo } from './fight'
import { PTCL_T_Role_TimeBoxData } from './mall'
import { PTCL_S_Match_Result } from './match'
import { PTCL_T_RuneIndexData } from './records'
import {
  PTCL_T_Information_Data,
  PTCL_T_Role_CondShareData,
  PTCL_T_Role_ExchangeData,
  PTCL_T_Role_ExpressionIndex,
  PTCL_T_Role_ItemData,
  PTCL_T_Role_MiniGameData,
  PTCL_T_Role_PatrolData,
  PTCL_T_Role_RechargeUnit,
  PTCL_T_Role_ScoreAchievement,
  PTCL_T_Role_Season,
} from './role'
import { PTCL_T_Role_MailData } from './roleemail'
import { PTCL_T_Role_BattleArrayGemData } from './sociaty'
import { PTCL_T_Role_TaskData } from './task'
import { PTCL_T_Role_ThemeBoxData } from './themebox'
import { PTCL_T_Role_TimeLockBoxData } from './timelockbox'

// Login, play time, recharge results, and what the server tells first.

export class PTCL_T_Login_Role extends struct(1367, () => ({
  roleID: int64(),
  showID: text(),
  name: text(),
  level: int(),
})) {}

export class PTCL_T_Role_BattleArrayData extends struct(1449, () => ({
  defineID: int(),
  /** Array id to its slots. */
  idData: map(int, PTCL_T_Role_BattleArrayIDData),
})) {}

/** gemIndexData holds the legend gem, newGemIndex the rune stones. */
export class PTCL_T_Role_BattleArrayIDData extends struct(1451, () => ({
  indexData: map(int, PTCL_T_Role_BattleArrayIndexData),
  runeIndexData: map(int, PTCL_T_RuneIndexData),
  gemIndexData: map(int, PTCL_T_Role_BattleArrayGemData),
  newGemIndex: map(int, PTCL_T_Role_BattleArrayNewGemData),
})) {}

export class PTCL_T_Role_BattleArrayIndexData extends struct(1452, () => ({ heroUUID: int64() })) {}

export class PTCL_T_Role_BattleArrayNewGemData extends struct(1453, () => ({ gemID: int() })) {}

export class PTCL_T_Role_ClientData extends struct(1455, () => ({
  intMap: map(int, int),
  treasureRefine: map(int, PTCL_TreasureRefineClientData),
})) {}

export class PTCL_T_Role_CooperationVipData extends struct(1459, () => ({
  isRecharge: flag(),
  isUse: flag(),
  isNewYearCooprationUse: flag(),
})) {}

export class PTCL_T_Role_MailBox extends struct(1476, () => ({ mails: map(int64, PTCL_T_Role_MailData) })) {}

export class PTCL_T_Role_RandRechargeGroup extends struct(1483, () => ({
  groupID: int(),
  nextRefreshCDTime: int(),
  dayHandRefreshNum: int(),
  nextHandRefreshCD: int(),
  /** Recharge id to its purchases. */
  units: map(int, PTCL_T_Role_RechargeUnit),
})) {}

export class PTCL_T_Role_RandShop extends struct(1484, () => ({
  dayCDTime: int(),
  dayRefreshNum: int(),
  positions: map(int, PTCL_T_Role_RandShopPosition),
})) {}

export class PTCL_T_Role_RandShopPosition extends struct(1485, () => ({
  shopItemID: int(),
  buyNum: int(),
  replaceNeedNum: int(),
})) {}

export class PTCL_T_Role_Recharge extends struct(1486, () => ({
  bFirstPrize: flag(),
  dayNum: int(),
  totalNum: int(),
})) {}

export class PTCL_T_Role_RechargeData extends struct(1487, () => ({
  /** Recharge id to its purchases. */
  recharges: map(int, PTCL_T_Role_Recharge),
})) {}

export class PTCL_T_Role_SeasonData extends struct(1493, () => ({
  entity: map(int, PTCL_T_Role_Season),
  last: map(int, PTCL_T_Role_Season),
})) {}

export class PTCL_TreasureRefineClientData extends struct(1585, () => ({ level: int(), exp: int() })) {}

export class PTCL_C_Login_Validate extends struct(251, () => ({
  accountname: text(),
  /** Developer login only. */
  password: text(),
  platformID: int(),
  zone: int(),
  time: int(),
  sign: text(),
  sdkID: int(),
  /** Login key text of the channel. */
  loginKey: text(),
  clientVer: text(),
})) {}

export class PTCL_S_Login_Validate extends struct(812, () => ({
  key: int(),
  /** Seconds. */
  serverUTCTime: int(),
  /** 1 for success. */
  isSucceed: int(),
})) {}

export class PTCL_C_Login_RequestRole extends struct(249) {}

export class PTCL_S_Login_RequestRole extends struct(810, () => ({
  bIndulge: flag(),
  /** Seconds. */
  forbidLoginTimeRemaining: int(),
  roles: map(int64, PTCL_T_Login_Role),
})) {}

export class PTCL_C_Login_CreateRole extends struct(247, () => ({
  name: text(),
  sex: int(),
  shareRoleID: text(),
})) {}

export class PTCL_S_Login_CreateRole extends struct(808, () => ({
  /** 0 created, -1 name taken, else an invalid name. */
  result: int(),
  name: text(),
  roleId: int64(),
})) {}

export class PTCL_C_Login_ChooseRole extends struct(246, () => ({ roleId: int64() })) {}
export class PTCL_S_Login_ChooseRole extends struct(807, () => ({ errorcode: int() })) {}

export class PTCL_S_Login_ValidateOnline extends struct(813, () => ({
  errorcode: int(),
  isSucceed: int(),
})) {}

export class PTCL_C_Login_Ping extends struct(248) {}

export class PTCL_S_Role_RoleEnterLogic extends struct(1004) {}

export class PTCL_C_Role_SynRoleData extends struct(459, () => ({ clientVer: text() })) {}

export class PTCL_S_Role_SynRoleData extends struct(1048, () => ({
  /** Server time. */
  currTime: int(),
  roleId: int64(),
  /** Text form of the id. */
  strId: text(),
  roleName: text(),
  bCancelAccount: flag(),
  cancelAccountLeftTime: int(),
  bIndulge: flag(),
  indulgeTime: int(),
  indulgeDayOnlineTime: int(),
  /** Role attribute to its value. */
  roleAttrValue: map(int, int),
  gameTime: unused(),
  information: one(PTCL_T_Information_Data),
  clientData: one(PTCL_T_Role_ClientData),
  recharge: one(PTCL_T_Role_RechargeData),
  roleBag: unused(),
  roleMail: one(PTCL_T_Role_MailBox),
  roleItemInfo: list(PTCL_T_Role_ItemData),
  roleTask: list(PTCL_T_Role_TaskData),
  exchange: one(PTCL_T_Role_ExchangeData),
  battlearray: one(PTCL_T_Role_BattleArrayData),
  expressionarray: map(int, PTCL_T_Role_ExpressionIndex),
  scoreAchievement: map(int, PTCL_T_Role_ScoreAchievement),
  signin: unused(),
  timebox: one(PTCL_T_Role_TimeBoxData),
  themebox: one(PTCL_T_Role_ThemeBoxData),
  season: one(PTCL_T_Role_SeasonData),
  share: one(PTCL_T_Role_ShareData),
  totalsignin: one(PTCL_T_Role_TotalSignIn),
  cdkdata: unused(),
  bCheckFightRoom: flag(),
  watchadbox: one(PTCL_T_Role_TotalWatchADBox),
  halloffame: unused(),
  condshare: one(PTCL_T_Role_CondShareData),
  finalrune: map(int, int),
  timelockBox: one(PTCL_T_Role_TimeLockBoxData),
  bCheckBanPickRoom: flag(),
  miniGameData: one(PTCL_T_Role_MiniGameData),
  cooperationVipData: one(PTCL_T_Role_CooperationVipData),
  patrolData: one(PTCL_T_Role_PatrolData),
})) {}

export class PTCL_S_Role_SynRoleRechargeData extends struct(1050, () => ({
  _data: one(PTCL_T_Role_RechargeData),
})) {}

export class PTCL_S_Role_SynExchangeData extends struct(1032, () => ({
  exchange: one(PTCL_T_Role_ExchangeData),
})) {}

export class PTCL_S_Role_SynBattleArrayData extends struct(1029, () => ({
  battlearray: one(PTCL_T_Role_BattleArrayData),
})) {}

export class PTCL_S_Role_SynRandShopData extends struct(1046, () => ({
  shopID: int(),
  shopData: one(PTCL_T_Role_RandShop),
})) {}

export class PTCL_S_Role_SynRandRechargeData extends struct(1045, () => ({
  groupID: int(),
  groupData: one(PTCL_T_Role_RandRechargeGroup),
})) {}

export class PTCL_S_Role_ModifyTime extends struct(942, () => ({
  /** Server time, seconds. */
  currTime: int(),
})) {}

export class PTCL_S_Role_IndulgeArrivalTime extends struct(922) {}

export class PTCL_S_Role_SetIndulgeBirth extends struct(1014, () => ({ errorcode: int() })) {}

export class PTCL_S_Role_Fight_Reconnect extends struct(888, () => ({
  /** 0 when a battle is to be restored. */
  ret: int(),
  ...new PTCL_S_Match_Result(),
  /** Its first value is the saved scene of a robot battle. */
  robotFightScene: map(int, PTCL_T_SceneInfo),
})) {}

export class PTCL_S_Role_SynIndulge extends struct(1039, () => ({
  bIndulge: flag(),
  /** Remaining play seconds. */
  indulgeTime: int(),
  indulgeDayOnlineTime: int(),
})) {}

export class PTCL_S_Role_IndulgeLogout extends struct(923) {}

/** The player has given their name before. */
export const CERTIFIED = 7

export class PTCL_C_Role_SorbeIndulge extends struct(370) {}

export class PTCL_S_Role_SorbeIndulge extends struct(940, () => ({
  /** 7 the player is certified. */
  errorcode: int(),
})) {}

export class PTCL_C_Role_QueryZFBHomePage extends struct(406) {}
export class PTCL_S_Role_QueryZFBHomePage extends struct(977, () => ({ errorcode: int() })) {}

export class PTCL_C_Recharge_Role_Recharge extends struct(258, () => ({
  rechargeID: int(),
  rechargeNum: int(),
  isTicket: flag(),
})) {}

export class PTCL_S_Recharge_Role_Recharge extends struct(821, () => ({
  errorcode: int(),
  rechargeID: int(),
  /** Order text for the pay call. */
  rechargeValue: text(),
})) {}

export class PTCL_C_Recharge_Role_WeiXinGameMidasPay extends struct(259, () => ({
  /** Order text of the last recharge reply. */
  orderuuid: text(),
})) {}

export const login = {
  Login_Validate: request(1000001, PTCL_C_Login_Validate, PTCL_S_Login_Validate),
  Login_RequestRole: request(1000002, PTCL_C_Login_RequestRole, PTCL_S_Login_RequestRole),
  Login_CreateRole: request(1000003, PTCL_C_Login_CreateRole, PTCL_S_Login_CreateRole),
  Login_ChooseRole: request(1000004, PTCL_C_Login_ChooseRole, PTCL_S_Login_ChooseRole),
  Login_ValidateOnline: push(1000005, PTCL_S_Login_ValidateOnline),
  Login_Ping: request(1000006, PTCL_C_Login_Ping),
  Role_RoleEnterLogic: push(2000001, PTCL_S_Role_RoleEnterLogic),
  Role_SynRoleData: request(2000002, PTCL_C_Role_SynRoleData, PTCL_S_Role_SynRoleData),
  Role_SynRoleRechargeData: push(2000005, PTCL_S_Role_SynRoleRechargeData),
  Role_SynExchangeData: push(2000011, PTCL_S_Role_SynExchangeData),
  Role_SynBattleArrayData: push(2000012, PTCL_S_Role_SynBattleArrayData),
  Role_SynRandShopData: push(2000014, PTCL_S_Role_SynRandShopData),
  Role_SynRandRechargeData: push(2000015, PTCL_S_Role_SynRandRechargeData),
  Role_ModifyTime: push(2000021, PTCL_S_Role_ModifyTime),
  Role_IndulgeArrivalTime: push(2000032, PTCL_S_Role_IndulgeArrivalTime),
  Role_SetIndulgeBirth: push(2000051, PTCL_S_Role_SetIndulgeBirth),
  Role_Fight_Reconnect: push(2000067, PTCL_S_Role_Fight_Reconnect),
  Role_SynIndulge: push(2000107, PTCL_S_Role_SynIndulge),
  Role_IndulgeLogout: push(2000108, PTCL_S_Role_IndulgeLogout),
  Role_SorbeIndulge: request(2000132, PTCL_C_Role_SorbeIndulge, PTCL_S_Role_SorbeIndulge),
  Role_QueryZFBHomePage: request(2000224, PTCL_C_Role_QueryZFBHomePage, PTCL_S_Role_QueryZFBHomePage),
  Recharge_Role_Recharge: action(8000001, PTCL_C_Recharge_Role_Recharge, PTCL_S_Recharge_Role_Recharge),
  Recharge_Role_WeiXinGameMidasPay: request(8000002, PTCL_C_Recharge_Role_WeiXinGameMidasPay),
}

export const SendLogin = sender(login)
export const RecieveLogin = receiver(login)
