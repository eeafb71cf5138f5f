import { action, push, receiver, request, sender } from './data/messages'
import { flag, int, int64, list, map, one, struct, text, unused } from './data/struct'
import { PTCL_T_SceneInfo } from './fight'
import {
  PTCL_T_Activity_PrizeReceiveFlag,
  PTCL_T_Exchange_Data,
  PTCL_T_GemIndexData,
  PTCL_T_HeroIndexData,
  PTCL_T_Reward,
  PTCL_T_Role_Abstract,
  PTCL_T_Role_FightData,
  PTCL_T_Role_Item_AttrLevel,
  PTCL_T_RuneIndexData,
} from './records'

// The player's own record, and all that has no module of its own.

/** fightData holds one map, typeData, from fight type to statistics. */
export class PTCL_T_Information_Data extends struct(1362, () => ({
  fightData: one(PTCL_T_Role_FightData),
  encourageNum: int(),
  encourageDayNum: int(),
  encourageTime: int(),
  cooperationDayLeftNum: int(),
  cooperationDayWatchAdNum: int(),
  supportBoxNum: int(),
  supportBoxDayNum: int(),
  supportBoxLastTime: int(),
  cooperationDayBuyNum: int(),
  cooperationDayGiveNum: int(),
  cooperationDayNum: int(),
  fightLoserProtectDayNum: int(),
  fightLoserDecScore: int(),
  fightWinDayNum: int(),
  fightWinExtra: flag(),
  weekCardAddCooperationExtraNum: int(),
  cooperationExtra: flag(),
  usedCooperationLastExtraEnd: flag(),
  dayFirstWinNum: int(),
  dayFirstIsWin: flag(),
  cooperADNum: int(),
  cooperADRoundNum: int(),
  openGameLayerNum: int(),
  ipCountryInfo: unused(),
  monthCardAddBattleAddScoreNum: int(),
  cooperationDayRewardNum: int(),
  dailyBattleTimes: int(),
})) {}

export class PTCL_T_MysticRealmTeamData extends struct(1397, () => ({
  locked: flag(),
  heros: map(int, PTCL_T_HeroIndexData),
  runeMap: map(int, PTCL_T_RuneIndexData),
  finalRuneMap: map(int, int),
  gems: map(int, PTCL_T_GemIndexData),
  runeChg: flag(),
})) {}

export class PTCL_T_MysticRealm_Key extends struct(1398, () => ({ maxlevel: int(), updateTime: int() })) {}

export class PTCL_T_MysticRealm_LastWeek extends struct(1399, () => ({
  keyData: map(int, PTCL_T_MysticRealm_Key),
  refreshCount: int(),
  maxReceived: int(),
  minReceived: int(),
  maxPrize: list(PTCL_T_Reward),
  maxExtraPrize: list(PTCL_T_Reward),
  minPrize: list(PTCL_T_Reward),
  minExtraPrize: list(PTCL_T_Reward),
})) {}

export class PTCL_T_MysticRealm_Pass extends struct(1400, () => ({
  stage1Recharged: flag(),
  stage2Recharged: flag(),
  /** Pass level to its claims. */
  rewardData: map(int, PTCL_T_MysticRealm_PassReward),
})) {}

export class PTCL_T_MysticRealm_PassReward extends struct(1401, () => ({
  freeReceived: flag(),
  stage1Received: flag(),
  stage2Received: flag(),
})) {}

export class PTCL_T_OldFriend_Active extends struct(1409, () => ({
  myCode: text(),
  shared: flag(),
  sumActivity: int(),
  activityReward: list(int),
  beBindNumber: int(),
  bindReward: list(int),
})) {}

export class PTCL_T_OldFriend_Back extends struct(1410, () => ({
  signDays: list(int),
  isBind: flag(),
  turn: int(),
  /** Ids of the gifts that were taken. */
  activityReward: list(int),
})) {}

export class PTCL_T_PVE_Campaign extends struct(1411, () => ({
  /** Position to its hero. */
  teamInfo: map(int, PTCL_T_PVE_Hero),
  eliteTeamInfo: map(int, PTCL_T_PVE_Hero),
  /** Gate to its stars. */
  gateLvInfo: map(int, int),
  eliteLvInfo: map(int, int),
  /** Gate to a book id. */
  gateBookMap: map(int, int),
  eliteBookMap: map(int, int),
  dailyPvePassCount: map(int, int),
  dailyEliteLvRec: map(int, int),
  bonusInfo: map(int, flag),
  openBonus: flag(),
  eliteOpenBonus: flag(),
})) {}

export class PTCL_T_PVE_Chapter extends struct(1412, () => ({
  /** Bonus 1 to 3. */
  bonusInfo: map(int, flag),
})) {}

export class PTCL_T_ReceiveBossRewardInfo extends struct(1423, () => ({ isReceive: flag() })) {}

export class PTCL_T_Roguelike_Chapter extends struct(1444, () => ({
  id: int(),
  /** 0 locked, 1 open. */
  state: int(),
  /** Seconds. */
  maxFightTime: int(),
  /** Survival time to its state. */
  prize: map(int, PTCL_T_Activity_PrizeReceiveFlag),
})) {}

export class PTCL_T_Role_BossRewardOrder extends struct(1454, () => ({
  killBossNum: int(),
  helpKillBossNum: int(),
  rewardInfo: map(int, PTCL_T_ReceiveBossRewardInfo),
})) {}

export class PTCL_T_Role_CondShare extends struct(1456, () => ({
  beginTime: int(),
  endTime: int(),
  bReceive: flag(),
  players: map(int64, PTCL_T_Role_CondSharePlayer),
})) {}

export class PTCL_T_Role_CondShareData extends struct(1457, () => ({
  /** Conditional share id to its record. */
  condshares: map(int, PTCL_T_Role_CondShare),
})) {}

export class PTCL_T_Role_CondSharePlayer extends struct(1458, () => ({ headID: int(), headUrl: text() })) {}

export class PTCL_T_Role_ExchangeData extends struct(1461, () => ({
  groups: map(int, PTCL_T_Exchange_Data),
})) {}

export class PTCL_T_Role_ExpressionIndex extends struct(1462, () => ({ expressionUUID: int64() })) {}

export class PTCL_T_Role_ItemData extends struct(1465, () => ({
  ItemUUID: int64(),
  itemID: int(),
  ownUUID: int64(),
  itemNum: int(),
  itemLevel: int(),
  itemExp: int(),
  itemStar: int(),
  itemPos: int(),
  itemName: text(),
  createTime: int(),
  expiryCDTime: int(),
  isLock: flag(),
  itemInfoData: one(PTCL_T_Role_Item_InfoData),
})) {}

export class PTCL_T_Role_Item_AttrLevelUp extends struct(1467, () => ({
  level: int(),
  /** Equipment to its level. */
  itemHeroAttrLevelUpInfo: map(int, PTCL_T_Role_Item_AttrLevel),
})) {}

export class PTCL_T_Role_Item_AttrLevelUpData extends struct(1468, () => ({
  itemHeroAttrLevelUp: map(int, PTCL_T_Role_Item_AttrLevelUp),
})) {}

export class PTCL_T_Role_Item_Compensate extends struct(1469, () => ({
  itemNum: int(),
  compensateVec: list(PTCL_T_Reward),
})) {}

export class PTCL_T_Role_Item_EquipInfo extends struct(1470, () => ({ equipUUID: int64() })) {}

export class PTCL_T_Role_Item_HeroInfoData extends struct(1471, () => ({
  itemHeroEquipInfoData: map(int, PTCL_T_Role_Item_EquipInfo),
  itemHeroSkinInfoData: map(int, PTCL_T_Role_Item_SkinInfo),
  /** Super skill to its level. */
  itemHeroSkillInfo: map(int, PTCL_T_Role_Item_SkillInfo),
})) {}

export class PTCL_T_Role_Item_InfoData extends struct(1472, () => ({
  itemHeroAttrLevelUpData: map(int, PTCL_T_Role_Item_AttrLevelUpData),
  itemHeroInfoData: map(int, PTCL_T_Role_Item_HeroInfoData),
})) {}

export class PTCL_T_Role_Item_SkillInfo extends struct(1473, () => ({
  heroSkillGroupID: int(),
  level: int(),
  isEquip: flag(),
})) {}

export class PTCL_T_Role_Item_SkinInfo extends struct(1474, () => ({ heroSkinUUID: int64() })) {}

export class PTCL_T_Role_MiniGame extends struct(1479, () => ({
  /** Level to its record. */
  miniGameLevelData: map(int, PTCL_T_Role_MiniGameLevel),
})) {}

export class PTCL_T_Role_MiniGameData extends struct(1480, () => ({
  /** Game to its record. */
  miniGameDetailedData: map(int, PTCL_T_Role_MiniGame),
})) {}

export class PTCL_T_Role_MiniGameLevel extends struct(1481, () => ({ isReceive: flag() })) {}

export class PTCL_T_Role_PatrolData extends struct(1482, () => ({
  patrolCommonBeginTime: int(),
  patrolCommonLastTime: int(),
  patrolScorePrizeID: int(),
  patrolVip: flag(),
  patrolCommonPrize: list(PTCL_T_Reward),
})) {}

export class PTCL_T_Role_RechargeUnit extends struct(1488, () => ({ buyNum: int() })) {}

export class PTCL_T_Role_ScoreAchievement extends struct(1489, () => ({
  /** Kind of reward to 1 once taken. */
  takedInfo: map(int, int),
})) {}

export class PTCL_T_Role_ScoreRecharge extends struct(1490, () => ({
  groups: map(int, PTCL_T_Role_ScoreRechargeGroup),
})) {}

export class PTCL_T_Role_ScoreRechargeGroup extends struct(1491, () => ({
  refreshTime: int(),
  units: map(int, PTCL_T_Role_RechargeUnit),
})) {}

export class PTCL_T_Role_Season extends struct(1492, () => ({
  seasonID: int(),
  seasonEndTime: int(),
  scorePrize: map(int, PTCL_T_Role_SeasonPrize),
  foreverScorePrize: map(int, PTCL_T_Role_SeasonPrize),
  seasonCooperationBuff: map(int, int),
})) {}

export class PTCL_T_Role_SeasonPrize extends struct(1494, () => ({ isPrize: flag(), isExtra: flag() })) {}

export class PTCL_T_SecKill_Bag extends struct(1520, () => ({
  groupID: int(),
  bagID: int(),
  rechargeID: int(),
  refreshTime: int(),
})) {}

export class PTCL_T_SecKill_BagList extends struct(1521, () => ({ data: list(PTCL_T_SecKill_Bag) })) {}

export class PTCL_T_SecKill_Group extends struct(1522, () => ({
  groups: map(int, PTCL_T_SecKill_BagList),
})) {}

export class PTCL_T_SevenDayLegend_Data extends struct(1523, () => ({
  buyCount: int(),
  lastBuyTime: int(),
  received: flag(),
  turn: int(),
  selectedItem: int(),
  totalbuyCount: int(),
})) {}

export class PTCL_T_WeiXin_Anchor extends struct(1583, () => ({
  number: int(),
  weixinopenid: text(),
  headUrl: text(),
  title: int(),
  name: text(),
})) {}

export class PTCL_T_WeiXin_AnchorGroup extends struct(1584, () => ({
  data: map(int, PTCL_T_WeiXin_Anchor),
})) {}

export class PTCL_T_PVE_Hero extends struct(1615, () => ({
  heroUUID: int64(),
  heroID: int(),
  heroLevel: int(),
})) {}

export class PTCL_T_Role_FashionShowIndex extends struct(1618, () => ({ FashionUUID: int64() })) {}

export class PTCL_T_Role_GrowthFund extends struct(1621, () => ({ isOpen: flag() })) {}

export class PTCL_C_Role_WeiXinGetAnchorData extends struct(487) {}

export class PTCL_S_Role_WeiXinGetAnchorData extends struct(1088, () => ({
  errorcode: int(),
  /** 0 and 1. */
  anchorData: map(int, PTCL_T_WeiXin_AnchorGroup),
})) {}

export class PTCL_C_Role_BuyVipGift extends struct(278, () => ({
  /** Gift id. */
  gift: int(),
})) {}

export class PTCL_S_Role_BuyVipGift extends struct(840, () => ({
  errCode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_S_Role_SynRoleAttrValue extends struct(1047, () => ({
  /** Role attribute. */
  index: int(),
  value: int(),
})) {}

export class PTCL_S_Role_SynInformationData extends struct(1040, () => ({
  information: one(PTCL_T_Information_Data),
})) {}

export class PTCL_S_Role_SynMiniGameData extends struct(1043, () => ({
  miniGameData: one(PTCL_T_Role_MiniGameData),
})) {}

export class PTCL_C_Role_UpdateClientInt extends struct(483, () => ({ intKey: int(), intValue: int() })) {}

export class PTCL_C_Role_ClientLog extends struct(282, () => ({ text: text() })) {}

export class PTCL_C_Role_ModifyRoleName extends struct(375, () => ({ name: text() })) {}

export class PTCL_S_Role_ModifyRoleName extends struct(939, () => ({
  /** 1 same name, 2 refused. */
  errorcode: int(),
})) {}

export class PTCL_C_Role_ModifySex extends struct(376, () => ({
  /** 0 male, 1 female, 2 secret. */
  sex: int(),
})) {}

export class PTCL_S_Role_ModifySex extends struct(941, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_HeadUp extends struct(349, () => ({ itemUUID: int64() })) {}
export class PTCL_S_Role_HeadUp extends struct(916, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_HeadFrameUp extends struct(348, () => ({ itemUUID: int64() })) {}
export class PTCL_S_Role_HeadFrameUp extends struct(915, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_SetUrlHead extends struct(444, () => ({ headUrl: text(), isUrlHead: flag() })) {}
export class PTCL_S_Role_SetUrlHead extends struct(1016, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_ChatBubbleUp extends struct(556, () => ({ itemUUID: int64() })) {}
export class PTCL_S_Role_ChatBubbleUp extends struct(846, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_ItemMapSkinUp extends struct(362, () => ({ itemUUID: int64() })) {}
export class PTCL_S_Role_ItemMapSkinUp extends struct(934, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_GetRoleSimpleInfo extends struct(337, () => ({ showID: text() })) {}

export class PTCL_S_Role_GetRoleSimpleInfo extends struct(906, () => ({
  errorcode: int(),
  showID: text(),
  roleAbstract: one(PTCL_T_Role_Abstract),
})) {}

export class PTCL_C_Role_GetCountryProvinceRankInfo extends struct(332, () => ({ showID: text() })) {}

export class PTCL_S_Role_GetCountryProvinceRankInfo extends struct(901, () => ({
  errorcode: int(),
  showID: text(),
  countryRank: int(),
  provinceRank: int(),
  provinceID: int(),
})) {}

export class PTCL_S_Role_SynExpressionArrayData extends struct(1033, () => ({
  /** Slot, from 1. */
  arrayData: map(int, PTCL_T_Role_ExpressionIndex),
})) {}

export class PTCL_C_Role_ExpressionArrayUp extends struct(311, () => ({
  /** From 1. */
  arrayIndex: int(),
  itemUUID: int64(),
})) {}

export class PTCL_S_Role_ExpressionArrayUp extends struct(876, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_ExpressionArrayChange extends struct(310, () => ({
  arrayIndex1: int(),
  arrayIndex2: int(),
})) {}

export class PTCL_S_Role_ExpressionArrayChange extends struct(875, () => ({ errorcode: int() })) {}

/** Compensate is a map keyed by the static id of the item replaced. */
export class PTCL_S_Role_SynItemData extends struct(1041, () => ({
  changeItem: list(PTCL_T_Role_ItemData),
  deleteItem: list(int64),
  /** Item id replaced to what was given for it. */
  compensate: map(int, PTCL_T_Role_Item_Compensate),
})) {}

export class PTCL_C_Role_ItemLock extends struct(361, () => ({ itemUUID: int64() })) {}
export class PTCL_S_Role_ItemLock extends struct(933, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_ItemUnLock extends struct(365, () => ({ itemUUID: int64() })) {}
export class PTCL_S_Role_ItemUnLock extends struct(937, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_OpenBox extends struct(401, () => ({ itemUUID: int64(), num: int(1) })) {}

export class PTCL_S_Role_OpenBox extends struct(972, () => ({
  errorcode: int(),
  itemID: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_OpenChooseBox extends struct(402, () => ({
  itemUUID: int64(),
  /** Absent when no choice is made. */
  chooses: list(int),
})) {}

export class PTCL_S_Role_OpenChooseBox extends struct(973, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_GetCDKReward extends struct(330, () => ({ cdkstr: text() })) {}

export class PTCL_S_Role_GetCDKReward extends struct(899, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_DouYinGiftReceive extends struct(297, () => ({ giftId: text(), useMail: flag() })) {}

export class PTCL_S_Role_DouYinGiftReceive extends struct(863, () => ({
  errCode: int(),
  prize: list(PTCL_T_Reward),
  context: one(PTCL_C_Role_DouYinGiftReceive),
})) {}

export class PTCL_C_Role_DouYinZhiWanReporMessage extends struct(299) {}

export class PTCL_C_Role_SetGuide extends struct(440, () => ({ guide: int() })) {}
export class PTCL_S_Role_SetGuide extends struct(1013, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_SetFightSpeed extends struct(439, () => ({
  /** 1 or 0. */
  speed: int(),
})) {}

export class PTCL_S_Role_SetFightSpeed extends struct(1012, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_SetCooperationExtra extends struct(438, () => ({ cooperationExtra: flag() })) {}

export class PTCL_S_Role_SetCooperationExtra extends struct(1011, () => ({
  errorcode: int(),
  cooperationExtra: flag(),
})) {}

export class PTCL_C_Role_AddCooperationNum extends struct(261) {}
export class PTCL_S_Role_AddCooperationNum extends struct(823, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_CooperationMopUp extends struct(289, () => ({
  round: int(),
  /** 1 first cost, 2 second cost. */
  costType: int(),
  num: int(1),
})) {}

export class PTCL_S_Role_CooperationMopUp extends struct(854, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_AddEncourageNum extends struct(262) {}
export class PTCL_S_Role_AddEncourageNum extends struct(824, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_ReceiveDayFirstFightWin extends struct(413, () => ({ isReceive: flag() })) {}

export class PTCL_S_Role_ReceiveDayFirstFightWin extends struct(984, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_ReceiveAdditionalPrize extends struct(411) {}

export class PTCL_S_Role_ReceiveAdditionalPrize extends struct(982, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_UpLoadRobotFightScene extends struct(482, () => ({
  fightScene: one(PTCL_T_SceneInfo),
  seedId: list(int),
})) {}

export class PTCL_S_Role_SynScoreAchievementData extends struct(1051, () => ({
  scoreAchievement: map(int, PTCL_T_Role_ScoreAchievement),
})) {}

export class PTCL_C_Role_Take_Score_Achievement extends struct(474, () => ({
  /** 1 normal, 2 privilege. */
  type: int(),
  /** Row id. */
  id: int(),
})) {}

export class PTCL_S_Role_Take_Score_Achievement extends struct(1077, () => ({
  errorcode: int(),
  type: int(),
  id: int(),
})) {}

export class PTCL_S_Role_SynSeasonData extends struct(1188, () => ({
  /** Current season. */
  entity: map(int, PTCL_T_Role_Season),
  /** Last season. */
  last: map(int, PTCL_T_Role_Season),
})) {}

export class PTCL_C_Role_SeasonReceiveScorePrize extends struct(435, () => ({
  prizeID: int(),
  isExtra: flag(),
  isPrize: flag(),
})) {}

export class PTCL_S_Role_SeasonReceiveScorePrize extends struct(1007, () => ({
  errorcode: int(),
  prizeID: int(),
  isExtra: flag(),
})) {}

export class PTCL_C_Role_SeasonReceiveForeverScorePrize extends struct(434, () => ({
  prizeID: int(),
  isExtra: flag(),
  isPrize: flag(),
})) {}

export class PTCL_S_Role_SeasonReceiveForeverScorePrize extends struct(1006, () => ({
  errorcode: int(),
  prizeID: int(),
  isExtra: flag(),
})) {}

export class PTCL_C_Role_HeroItemAttrLevelUp extends struct(350, () => ({
  /** The hero's unique id. */
  heroID: int64(),
  /** Equipment id. */
  itemID: int(),
  /** The equipment's own level. */
  level: int(),
  /** Chaos stones may be spent. */
  isUseExtra: flag(),
})) {}

export class PTCL_S_Role_HeroItemAttrLevelUp extends struct(917, () => ({ error: int(), itemID: int() })) {}

export class PTCL_C_Role_ItemHeroSkinUp extends struct(357, () => ({
  heroUUID: int64(),
  heroSkinUUID: int64(),
})) {}

export class PTCL_S_Role_ItemHeroSkinUp extends struct(929, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_ItemLegendGemLevelUp extends struct(359, () => ({ gemUUID: int64() })) {}

export class PTCL_S_Role_ItemLegendGemLevelUp extends struct(931, () => ({
  errCode: int(),
  context: one(PTCL_C_Role_ItemLegendGemLevelUp),
})) {}

export class PTCL_C_Role_ItemLegendGemStarUp extends struct(360, () => ({ gemUUID: int64() })) {}

export class PTCL_S_Role_ItemLegendGemStarUp extends struct(932, () => ({
  errCode: int(),
  context: one(PTCL_C_Role_ItemLegendGemStarUp),
})) {}

export class PTCL_C_Role_ItemLegendGemCompose extends struct(358, () => ({
  /** Static id. */
  gemID: int(),
})) {}

export class PTCL_S_Role_ItemLegendGemCompose extends struct(930, () => ({
  errCode: int(),
  context: one(PTCL_C_Role_ItemLegendGemCompose),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_BattleLegendGemUp extends struct(274, () => ({
  arrayID: int(),
  gemUUID: int64(),
})) {}

export class PTCL_S_Role_BattleLegendGemUp extends struct(836, () => ({
  errCode: int(),
  context: one(PTCL_C_Role_BattleLegendGemUp),
})) {}

export class PTCL_C_Role_BattleLegendGemDown extends struct(273, () => ({ arrayID: int() })) {}

export class PTCL_S_Role_BattleLegendGemDown extends struct(835, () => ({
  errCode: int(),
  context: one(PTCL_C_Role_BattleLegendGemDown),
})) {}

export class PTCL_S_Role_SynFashionShowData extends struct(1186, () => ({
  charm: int(),
  /** Show slot 1 to 6. */
  fashionShowData: map(int, PTCL_T_Role_FashionShowIndex),
})) {}

export class PTCL_C_Role_FashionUp extends struct(319, () => ({ fashionUUID: int64() })) {}
export class PTCL_S_Role_FashionUp extends struct(885, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_FashionDown extends struct(317, () => ({ fashionUUID: int64() })) {}
export class PTCL_S_Role_FashionDown extends struct(883, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_FashionLevelUp extends struct(318, () => ({ fashionUUID: int64() })) {}
export class PTCL_S_Role_FashionLevelUp extends struct(884, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_GetScoreRecharge extends struct(338) {}
export class PTCL_S_Role_GetScoreRecharge extends struct(907, () => ({ errorcode: int() })) {}

export class PTCL_S_Role_SynScoreRechargeData extends struct(1052, () => ({
  scoreRecharge: map(int, PTCL_T_Role_ScoreRecharge),
})) {}

export class PTCL_C_Role_GetSecKillRecharge extends struct(339) {}

export class PTCL_S_Role_GetSecKillRecharge extends struct(908, () => ({
  errorcode: int(),
  secVec: list(PTCL_T_SecKill_Group),
})) {}

export class PTCL_C_Role_SyncVipGiftData extends struct(470) {}

export class PTCL_S_Role_SyncVipGiftData extends struct(1070, () => ({
  /** Gift id to purchases. */
  gifts: map(int, int),
})) {}

export class PTCL_C_Role_GetGrowthFundData extends struct(334) {}
export class PTCL_S_Role_GetGrowthFundData extends struct(903, () => ({ error: int() })) {}

export class PTCL_S_Role_SynGrowthFundData extends struct(1035, () => ({
  /** Fund 1 to 3. */
  datas: map(int, PTCL_T_Role_GrowthFund),
})) {}

export class PTCL_C_Role_Get_DailyWinData extends struct(341) {}

export class PTCL_S_Role_Get_DailyWinData extends struct(910, () => ({
  IsCanJoin: flag(),
  /** Wins counted today. */
  WinTime: int(),
})) {}

/** Also the request, with nothing filled. */
export class PTCL_S_Role_SevenDayLegendSync extends struct(1021, () => ({
  sevenDayLegend: one(PTCL_T_SevenDayLegend_Data),
})) {}

export class PTCL_C_Role_SevenDayLegendSelectPrize extends struct(447, () => ({ selectedItem: int() })) {}
export class PTCL_S_Role_SevenDayLegendSelectPrize extends struct(1020, () => ({ errCode: int() })) {}

export class PTCL_C_Role_SevenDayLegendGetPrize extends struct(446) {}

export class PTCL_S_Role_SevenDayLegendGetPrize extends struct(1018, () => ({
  errCode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_S_Role_SevenDayLegendGetRechargePrize extends struct(1019, () => ({
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_ShareEnter extends struct(450, () => ({
  /** Id as text. */
  shareRoleID: text(),
})) {}

export class PTCL_S_Role_SynCondShareData extends struct(1031, () => ({
  condshare: one(PTCL_T_Role_CondShareData),
})) {}

export class PTCL_C_Role_CondShareReceivePrize extends struct(288, () => ({ condShareID: int() })) {}

export class PTCL_S_Role_CondShareReceivePrize extends struct(853, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_ShowJumpWeiXinApp extends struct(453) {}

export class PTCL_C_Role_UpdateRoleCardData extends struct(484, () => ({
  cardid: text(),
  cardname: text(),
})) {}

export class PTCL_C_Role_Live_Begin extends struct(366) {}

export class PTCL_C_Role_Live_SyncQuery extends struct(368, () => ({
  longRoomID: text(),
  queryStr: text(),
})) {}

export class PTCL_C_Role_Live_Update extends struct(369) {}

export class PTCL_S_Role_WXGetLiveCreateRoomActivityID extends struct(1087, () => ({
  longRoomID: text(),
  activityID: int(),
})) {}

export class PTCL_C_Role_GuardQuestion extends struct(345, () => ({ fightType: int() })) {}
export class PTCL_S_Role_GuardQuestion extends struct(914, () => ({ questionID: int() })) {}

export class PTCL_C_Role_GuardAnswer extends struct(344, () => ({ questionID: int(), answer: int() })) {}

export class PTCL_S_Role_GuardAnswer extends struct(913, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_S_Role_SynPatrolData extends struct(1187, () => ({
  patrolData: one(PTCL_T_Role_PatrolData),
})) {}

export class PTCL_C_Role_PatrolCommonReceivePrize extends struct(404) {}

export class PTCL_S_Role_PatrolCommonReceivePrize extends struct(975, () => ({
  errorcode: int(),
  prizes: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_PatrolScoreReceivePrize extends struct(405) {}

export class PTCL_S_Role_PatrolScoreReceivePrize extends struct(976, () => ({
  errorcode: int(),
  prizes: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_RoguelikeSync extends struct(431) {}

export class PTCL_S_Role_RoguelikeSync extends struct(1002, () => ({
  errorcode: int(),
  /** Chapter id to its record. */
  roguelikeData: map(int, PTCL_T_Roguelike_Chapter),
})) {}

export class PTCL_C_Role_RoguelikeBuyPower extends struct(429, () => ({ isFree: flag() })) {}
export class PTCL_S_Role_RoguelikeBuyPower extends struct(1000, () => ({ errorcode: int() })) {}

export class PTCL_C_Role_RoguelikeWeaponLevelUp extends struct(432, () => ({ itemUUID: int64() })) {}
export class PTCL_S_Role_RoguelikeWeaponLevelUp extends struct(1003, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_RoguelikeReceivePrize extends struct(430, () => ({
  roguelikeID: int(),
  condFightTime: int(),
})) {}

export class PTCL_S_Role_RoguelikeReceivePrize extends struct(1001, () => ({
  errorcode: int(),
  roguelikeID: int(),
  condFightTime: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_RecieveMiniGameReward extends struct(425, () => ({
  gameID: int(),
  gameLevel: int(),
})) {}

export class PTCL_S_Role_RecieveMiniGameReward extends struct(996, () => ({
  error: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_S_Role_SynPVECampaignData extends struct(1044, () => ({
  campaigns: map(int, PTCL_T_PVE_Campaign),
  chapters: map(int, PTCL_T_PVE_Chapter),
})) {}

/** On the elite track the bonus is that of the campaign's chapter. */
export class PTCL_C_Role_PVEReceiveBonus extends struct(581, () => ({
  campaign: int(),
  bElite: flag(),
  bonusID: int(),
})) {}
export class PTCL_S_Role_PVEReceiveBonus extends struct(1194, () => ({
  errorcode: int(),
  prize: list(PTCL_T_Reward),
})) {}

export class PTCL_S_Role_PVEFightResult extends struct(974, () => ({
  campaign: int(),
  bElite: flag(),
  gate: int(),
  challengeCount: int(),
  starLevel: int(),
})) {}

export class PTCL_C_Role_SyncBossRewardOrder extends struct(462) {}

export class PTCL_S_Role_SyncBossRewardOrder extends struct(1063, () => ({
  bossRewardOrder: one(PTCL_T_Role_BossRewardOrder),
})) {}

export class PTCL_C_Role_MysticRealmSync extends struct(387) {}

export class PTCL_S_Role_MysticRealmSync extends struct(953, () => ({
  errCode: int(),
  /** 0 for no season. */
  seasonID: int(),
  stage: int(),
  refreshTime: int(),
  /** Of the season. */
  endTime: int(),
  /** The highest level that was finished in time in this season, with any key. */
  bestLevel: int(),
  currKey: int(),
  keyLevel: int(),
  keyData: map(int, PTCL_T_MysticRealm_Key),
  teamArray: map(int, PTCL_T_MysticRealmTeamData),
  lastWeekData: one(PTCL_T_MysticRealm_LastWeek),
  weekBuffID: int(),
  lifeCard: flag(),
  dailyLifeCardReceived: flag(),
  weeklyLifeCardReceived: flag(),
  passData: one(PTCL_T_MysticRealm_Pass),
  exchangeData: one(PTCL_T_Role_ExchangeData),
})) {}

export class PTCL_C_Role_MysticRealmUpHero extends struct(390, () => ({
  /** Five hero ids per key, in key order, 0 for an empty slot. */
  heros: list(int),
})) {}

export class PTCL_S_Role_MysticRealmUpHero extends struct(956, () => ({ errCode: int() })) {}

export class PTCL_C_Role_MysticRealmUpGem extends struct(389, () => ({
  key: int(),
  /** 0 takes the gem off. */
  gemID: int(),
})) {}

export class PTCL_S_Role_MysticRealmUpGem extends struct(955, () => ({ errCode: int() })) {}

export class PTCL_C_Role_MysticRealmUnlockTeam extends struct(388, () => ({ key: int() })) {}
export class PTCL_S_Role_MysticRealmUnlockTeam extends struct(954, () => ({ errCode: int() })) {}

export class PTCL_C_Role_MysticRealmKeyTrans extends struct(383, () => ({ key: int(), level: int() })) {}
export class PTCL_S_Role_MysticRealmKeyTrans extends struct(949, () => ({ errCode: int() })) {}

export class PTCL_C_Role_MysticRealmReceivePassPrize extends struct(385, () => ({
  /** 0 free, 1 stage 1, 2 stage 2. */
  type: int(),
  passLevelID: int(),
  isAll: flag(),
})) {}

export class PTCL_S_Role_MysticRealmReceivePassPrize extends struct(951, () => ({
  errCode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_MysticRealmRefreshLastWeekPrize extends struct(386, () => ({
  /** 1 highest key, 2 lowest key. */
  type: int(),
})) {}

export class PTCL_S_Role_MysticRealmRefreshLastWeekPrize extends struct(952, () => ({ errCode: int() })) {}

export class PTCL_C_Role_MysticRealmConfirmLastWeekPrize extends struct(381, () => ({
  /** 1 highest key, 2 lowest key. */
  type: int(),
  /** Keep the re-rolled prize. */
  isExtra: flag(),
})) {}

export class PTCL_S_Role_MysticRealmConfirmLastWeekPrize extends struct(947, () => ({
  errCode: int(),
  context: one(PTCL_C_Role_MysticRealmConfirmLastWeekPrize),
})) {}

export class PTCL_C_Role_MysticRealmReceiveLifeCardPrize extends struct(384, () => ({
  /** 1 daily, 2 weekly. */
  type: int(),
})) {}

export class PTCL_S_Role_MysticRealmReceiveLifeCardPrize extends struct(950, () => ({
  errCode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_MysticRealmExchange extends struct(382, () => ({
  exchangeID: int(),
  exchangeNum: int(1),
})) {}

export class PTCL_S_Role_MysticRealmExchange extends struct(948, () => ({
  errCode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_S_Role_SyncOldFriendData extends struct(1069, () => ({
  /** 0 none, 1 active player, 2 returning player. */
  type: int(),
  backData: one(PTCL_T_OldFriend_Back),
  activeData: one(PTCL_T_OldFriend_Active),
  /** Of the return, or of the season for which an active player's friends count. In UTC seconds. */
  endTime: int(),
})) {}

export class PTCL_C_Role_OldFriendActivityGet extends struct(392, () => ({ index: int() })) {}

export class PTCL_S_Role_OldFriendActivityGet extends struct(963, () => ({
  errCode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_OldFriendBind extends struct(393, () => ({ code: text() })) {}

export class PTCL_S_Role_OldFriendBind extends struct(964, () => ({
  errCode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_OldFriendGetBindNumberReward extends struct(394, () => ({ index: int() })) {}

export class PTCL_S_Role_OldFriendGetBindNumberReward extends struct(965, () => ({
  errCode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_OldFriendGetBindPlayerInfo extends struct(395, () => ({ code: text() })) {}

export class PTCL_S_Role_OldFriendGetBindPlayerInfo extends struct(966, () => ({
  errCode: int(),
  code: text(),
  headFrame: int(),
  headId: int(),
  headURL: text(),
  nickname: text(),
  showRoleId: text(),
})) {}

export class PTCL_C_Role_OldFriendGetSumActivityReward extends struct(396, () => ({ index: int() })) {}

export class PTCL_S_Role_OldFriendGetSumActivityReward extends struct(967, () => ({
  errCode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_OldFriendShare extends struct(397) {}

export class PTCL_S_Role_OldFriendShare extends struct(968, () => ({
  errCode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Role_OldFriendSign extends struct(398, () => ({ dayIndex: int(1) })) {}

export class PTCL_S_Role_OldFriendSign extends struct(969, () => ({
  errCode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export const role = {
  Role_WeiXinGetAnchorData: request(
    2000149,
    PTCL_C_Role_WeiXinGetAnchorData,
    PTCL_S_Role_WeiXinGetAnchorData,
  ),
  Role_BuyVipGift: action(2000202, PTCL_C_Role_BuyVipGift, PTCL_S_Role_BuyVipGift),
  Role_SynRoleAttrValue: push(2000274, PTCL_S_Role_SynRoleAttrValue),
  Role_SynInformationData: push(2000275, PTCL_S_Role_SynInformationData),
  Role_SynMiniGameData: push(2000276, PTCL_S_Role_SynMiniGameData),
  Role_UpdateClientInt: request(2000277, PTCL_C_Role_UpdateClientInt),
  Role_ClientLog: request(2000278, PTCL_C_Role_ClientLog),
  Role_ModifyRoleName: action(2000279, PTCL_C_Role_ModifyRoleName, PTCL_S_Role_ModifyRoleName),
  Role_ModifySex: request(2000280, PTCL_C_Role_ModifySex, PTCL_S_Role_ModifySex),
  Role_HeadUp: request(2000281, PTCL_C_Role_HeadUp, PTCL_S_Role_HeadUp),
  Role_HeadFrameUp: request(2000282, PTCL_C_Role_HeadFrameUp, PTCL_S_Role_HeadFrameUp),
  Role_SetUrlHead: request(2000283, PTCL_C_Role_SetUrlHead, PTCL_S_Role_SetUrlHead),
  Role_ChatBubbleUp: request(2000284, PTCL_C_Role_ChatBubbleUp, PTCL_S_Role_ChatBubbleUp),
  Role_ItemMapSkinUp: request(2000285, PTCL_C_Role_ItemMapSkinUp, PTCL_S_Role_ItemMapSkinUp),
  Role_GetRoleSimpleInfo: request(2000286, PTCL_C_Role_GetRoleSimpleInfo, PTCL_S_Role_GetRoleSimpleInfo),
  Role_GetCountryProvinceRankInfo: request(
    2000287,
    PTCL_C_Role_GetCountryProvinceRankInfo,
    PTCL_S_Role_GetCountryProvinceRankInfo,
  ),
  Role_SynExpressionArrayData: push(2000288, PTCL_S_Role_SynExpressionArrayData),
  Role_ExpressionArrayUp: request(2000289, PTCL_C_Role_ExpressionArrayUp, PTCL_S_Role_ExpressionArrayUp),
  Role_ExpressionArrayChange: request(
    2000290,
    PTCL_C_Role_ExpressionArrayChange,
    PTCL_S_Role_ExpressionArrayChange,
  ),
  Role_SynItemData: push(2000291, PTCL_S_Role_SynItemData),
  Role_ItemLock: action(2000292, PTCL_C_Role_ItemLock, PTCL_S_Role_ItemLock),
  Role_ItemUnLock: action(2000293, PTCL_C_Role_ItemUnLock, PTCL_S_Role_ItemUnLock),
  Role_OpenBox: action(2000294, PTCL_C_Role_OpenBox, PTCL_S_Role_OpenBox),
  Role_OpenChooseBox: action(2000295, PTCL_C_Role_OpenChooseBox, PTCL_S_Role_OpenChooseBox),
  Role_GetCDKReward: action(2000296, PTCL_C_Role_GetCDKReward, PTCL_S_Role_GetCDKReward),
  Role_DouYinGiftReceive: action(2000297, PTCL_C_Role_DouYinGiftReceive, PTCL_S_Role_DouYinGiftReceive),
  Role_DouYinZhiWanReporMessage: request(2000298, PTCL_C_Role_DouYinZhiWanReporMessage),
  Role_SetGuide: request(2000299, PTCL_C_Role_SetGuide, PTCL_S_Role_SetGuide),
  Role_SetFightSpeed: request(2000300, PTCL_C_Role_SetFightSpeed, PTCL_S_Role_SetFightSpeed),
  Role_SetCooperationExtra: action(2000301, PTCL_C_Role_SetCooperationExtra, PTCL_S_Role_SetCooperationExtra),
  Role_AddCooperationNum: action(2000302, PTCL_C_Role_AddCooperationNum, PTCL_S_Role_AddCooperationNum),
  Role_CooperationMopUp: action(2000303, PTCL_C_Role_CooperationMopUp, PTCL_S_Role_CooperationMopUp),
  Role_AddEncourageNum: action(2000304, PTCL_C_Role_AddEncourageNum, PTCL_S_Role_AddEncourageNum),
  Role_ReceiveDayFirstFightWin: action(
    2000305,
    PTCL_C_Role_ReceiveDayFirstFightWin,
    PTCL_S_Role_ReceiveDayFirstFightWin,
  ),
  Role_ReceiveAdditionalPrize: action(
    2000307,
    PTCL_C_Role_ReceiveAdditionalPrize,
    PTCL_S_Role_ReceiveAdditionalPrize,
  ),
  Role_UpLoadRobotFightScene: request(2000308, PTCL_C_Role_UpLoadRobotFightScene),
  Role_SynScoreAchievementData: push(2000309, PTCL_S_Role_SynScoreAchievementData),
  Role_Take_Score_Achievement: action(
    2000310,
    PTCL_C_Role_Take_Score_Achievement,
    PTCL_S_Role_Take_Score_Achievement,
  ),
  Role_SynSeasonData: push(2000311, PTCL_S_Role_SynSeasonData),
  Role_SeasonReceiveScorePrize: action(
    2000312,
    PTCL_C_Role_SeasonReceiveScorePrize,
    PTCL_S_Role_SeasonReceiveScorePrize,
  ),
  Role_SeasonReceiveForeverScorePrize: action(
    2000313,
    PTCL_C_Role_SeasonReceiveForeverScorePrize,
    PTCL_S_Role_SeasonReceiveForeverScorePrize,
  ),
  Role_HeroItemAttrLevelUp: action(2000315, PTCL_C_Role_HeroItemAttrLevelUp, PTCL_S_Role_HeroItemAttrLevelUp),
  Role_ItemHeroSkinUp: action(2000316, PTCL_C_Role_ItemHeroSkinUp, PTCL_S_Role_ItemHeroSkinUp),
  Role_ItemLegendGemLevelUp: action(
    2000317,
    PTCL_C_Role_ItemLegendGemLevelUp,
    PTCL_S_Role_ItemLegendGemLevelUp,
  ),
  Role_ItemLegendGemStarUp: action(2000318, PTCL_C_Role_ItemLegendGemStarUp, PTCL_S_Role_ItemLegendGemStarUp),
  Role_ItemLegendGemCompose: action(
    2000319,
    PTCL_C_Role_ItemLegendGemCompose,
    PTCL_S_Role_ItemLegendGemCompose,
  ),
  Role_BattleLegendGemUp: request(2000320, PTCL_C_Role_BattleLegendGemUp, PTCL_S_Role_BattleLegendGemUp),
  Role_BattleLegendGemDown: request(
    2000321,
    PTCL_C_Role_BattleLegendGemDown,
    PTCL_S_Role_BattleLegendGemDown,
  ),
  Role_SynFashionShowData: push(2000322, PTCL_S_Role_SynFashionShowData),
  Role_FashionUp: request(2000323, PTCL_C_Role_FashionUp, PTCL_S_Role_FashionUp),
  Role_FashionDown: request(2000324, PTCL_C_Role_FashionDown, PTCL_S_Role_FashionDown),
  Role_FashionLevelUp: action(2000325, PTCL_C_Role_FashionLevelUp, PTCL_S_Role_FashionLevelUp),
  Role_GetScoreRecharge: request(2000326, PTCL_C_Role_GetScoreRecharge, PTCL_S_Role_GetScoreRecharge),
  Role_SynScoreRechargeData: push(2000327, PTCL_S_Role_SynScoreRechargeData),
  Role_GetSecKillRecharge: request(2000328, PTCL_C_Role_GetSecKillRecharge, PTCL_S_Role_GetSecKillRecharge),
  Role_SyncVipGiftData: request(2000329, PTCL_C_Role_SyncVipGiftData, PTCL_S_Role_SyncVipGiftData),
  Role_GetGrowthFundData: request(2000330, PTCL_C_Role_GetGrowthFundData, PTCL_S_Role_GetGrowthFundData),
  Role_SynGrowthFundData: push(2000331, PTCL_S_Role_SynGrowthFundData),
  Role_Get_DailyWinData: request(2000332, PTCL_C_Role_Get_DailyWinData, PTCL_S_Role_Get_DailyWinData),
  Role_SevenDayLegendSync: request(2000333, PTCL_S_Role_SevenDayLegendSync, PTCL_S_Role_SevenDayLegendSync),
  Role_SevenDayLegendSelectPrize: action(
    2000334,
    PTCL_C_Role_SevenDayLegendSelectPrize,
    PTCL_S_Role_SevenDayLegendSelectPrize,
  ),
  Role_SevenDayLegendGetPrize: action(
    2000335,
    PTCL_C_Role_SevenDayLegendGetPrize,
    PTCL_S_Role_SevenDayLegendGetPrize,
  ),
  Role_SevenDayLegendGetRechargePrize: push(2000336, PTCL_S_Role_SevenDayLegendGetRechargePrize),
  Role_ShareEnter: request(2000337, PTCL_C_Role_ShareEnter),
  Role_SynCondShareData: push(2000338, PTCL_S_Role_SynCondShareData),
  Role_CondShareReceivePrize: action(
    2000339,
    PTCL_C_Role_CondShareReceivePrize,
    PTCL_S_Role_CondShareReceivePrize,
  ),
  Role_ShowJumpWeiXinApp: request(2000340, PTCL_C_Role_ShowJumpWeiXinApp),
  Role_UpdateRoleCardData: request(2000341, PTCL_C_Role_UpdateRoleCardData),
  Role_Live_Begin: request(2000342, PTCL_C_Role_Live_Begin),
  Role_Live_SyncQuery: request(2000343, PTCL_C_Role_Live_SyncQuery),
  Role_Live_Update: request(2000344, PTCL_C_Role_Live_Update),
  Role_WXGetLiveCreateRoomActivityID: push(2000345, PTCL_S_Role_WXGetLiveCreateRoomActivityID),
  Role_GuardQuestion: request(2000346, PTCL_C_Role_GuardQuestion, PTCL_S_Role_GuardQuestion),
  Role_GuardAnswer: action(2000347, PTCL_C_Role_GuardAnswer, PTCL_S_Role_GuardAnswer),
  Role_SynPatrolData: push(2000348, PTCL_S_Role_SynPatrolData),
  Role_PatrolCommonReceivePrize: action(
    2000349,
    PTCL_C_Role_PatrolCommonReceivePrize,
    PTCL_S_Role_PatrolCommonReceivePrize,
  ),
  Role_PatrolScoreReceivePrize: action(
    2000350,
    PTCL_C_Role_PatrolScoreReceivePrize,
    PTCL_S_Role_PatrolScoreReceivePrize,
  ),
  Role_RoguelikeSync: request(2000351, PTCL_C_Role_RoguelikeSync, PTCL_S_Role_RoguelikeSync),
  Role_RoguelikeBuyPower: action(2000352, PTCL_C_Role_RoguelikeBuyPower, PTCL_S_Role_RoguelikeBuyPower),
  Role_RoguelikeWeaponLevelUp: action(
    2000353,
    PTCL_C_Role_RoguelikeWeaponLevelUp,
    PTCL_S_Role_RoguelikeWeaponLevelUp,
  ),
  Role_RoguelikeReceivePrize: action(
    2000354,
    PTCL_C_Role_RoguelikeReceivePrize,
    PTCL_S_Role_RoguelikeReceivePrize,
  ),
  Role_RecieveMiniGameReward: action(
    2000355,
    PTCL_C_Role_RecieveMiniGameReward,
    PTCL_S_Role_RecieveMiniGameReward,
  ),
  Role_SynPVECampaignData: push(2000356, PTCL_S_Role_SynPVECampaignData),
  Role_PVEFightResult: push(2000357, PTCL_S_Role_PVEFightResult),
  Role_PVEReceiveBonus: action(2000581, PTCL_C_Role_PVEReceiveBonus, PTCL_S_Role_PVEReceiveBonus),
  Role_SyncBossRewardOrder: request(
    2000358,
    PTCL_C_Role_SyncBossRewardOrder,
    PTCL_S_Role_SyncBossRewardOrder,
  ),
  Role_MysticRealmSync: request(2000359, PTCL_C_Role_MysticRealmSync, PTCL_S_Role_MysticRealmSync),
  Role_MysticRealmUpHero: action(2000360, PTCL_C_Role_MysticRealmUpHero, PTCL_S_Role_MysticRealmUpHero),
  Role_MysticRealmUpGem: action(2000361, PTCL_C_Role_MysticRealmUpGem, PTCL_S_Role_MysticRealmUpGem),
  Role_MysticRealmUnlockTeam: action(
    2000362,
    PTCL_C_Role_MysticRealmUnlockTeam,
    PTCL_S_Role_MysticRealmUnlockTeam,
  ),
  Role_MysticRealmKeyTrans: action(2000363, PTCL_C_Role_MysticRealmKeyTrans, PTCL_S_Role_MysticRealmKeyTrans),
  Role_MysticRealmReceivePassPrize: action(
    2000364,
    PTCL_C_Role_MysticRealmReceivePassPrize,
    PTCL_S_Role_MysticRealmReceivePassPrize,
  ),
  Role_MysticRealmRefreshLastWeekPrize: action(
    2000365,
    PTCL_C_Role_MysticRealmRefreshLastWeekPrize,
    PTCL_S_Role_MysticRealmRefreshLastWeekPrize,
  ),
  Role_MysticRealmConfirmLastWeekPrize: action(
    2000366,
    PTCL_C_Role_MysticRealmConfirmLastWeekPrize,
    PTCL_S_Role_MysticRealmConfirmLastWeekPrize,
  ),
  Role_MysticRealmReceiveLifeCardPrize: action(
    2000367,
    PTCL_C_Role_MysticRealmReceiveLifeCardPrize,
    PTCL_S_Role_MysticRealmReceiveLifeCardPrize,
  ),
  Role_MysticRealmExchange: action(2000368, PTCL_C_Role_MysticRealmExchange, PTCL_S_Role_MysticRealmExchange),
  Role_SyncOldFriendData: push(2000376, PTCL_S_Role_SyncOldFriendData),
  Role_OldFriendActivityGet: action(
    2000377,
    PTCL_C_Role_OldFriendActivityGet,
    PTCL_S_Role_OldFriendActivityGet,
  ),
  Role_OldFriendBind: action(2000378, PTCL_C_Role_OldFriendBind, PTCL_S_Role_OldFriendBind),
  Role_OldFriendGetBindNumberReward: action(
    2000379,
    PTCL_C_Role_OldFriendGetBindNumberReward,
    PTCL_S_Role_OldFriendGetBindNumberReward,
  ),
  Role_OldFriendGetBindPlayerInfo: action(
    2000380,
    PTCL_C_Role_OldFriendGetBindPlayerInfo,
    PTCL_S_Role_OldFriendGetBindPlayerInfo,
  ),
  Role_OldFriendGetSumActivityReward: action(
    2000381,
    PTCL_C_Role_OldFriendGetSumActivityReward,
    PTCL_S_Role_OldFriendGetSumActivityReward,
  ),
  Role_OldFriendShare: action(2000382, PTCL_C_Role_OldFriendShare, PTCL_S_Role_OldFriendShare),
  Role_OldFriendSign: action(2000383, PTCL_C_Role_OldFriendSign, PTCL_S_Role_OldFriendSign),
}

export const SendRole = sender(role)
export const RecieveRole = receiver(role)
