/** What may become of a purchase. */
export const Enum_ErrorCode_Recharge_Client = {
  ErrorCode_Recharge_Client_Success: 0,
  ErrorCode_Recharge_Client_Failed: 1,
  ErrorCode_Recharge_Client_Continue: 2,
  ErrorCode_Recharge_Client_NoRole: 3,
  ErrorCode_Recharge_Client_CanNotRechrge: 4,
  ErrorCode_Recharge_Client_PlatformError: 5,
  ErrorCode_Recharge_Client_SDKTypeError: 6,
  ErrorCode_Recharge_Client_NoRechargeFun: 7,
  ErrorCode_Recharge_Client_CreateOrderError: 8,
  ErrorCode_Recharge_Client_RandRechargeFailed: 9,
  ErrorCode_Recharge_Client_RechargeNoReady: 10,
  ErrorCode_Recharge_Client_AgainOrder: 11,
  ErrorCode_Recharge_Client_ScoreRechargeFailed: 12,
  ErrorCode_Recharge_Client_SecKillRechargeFailed: 13,
  ErrorCode_Recharge_Client_TicketCanNotBuy: 14,
  ErrorCode_Recharge_Client_NoTicket: 15,
  ErrorCode_Recharge_Client_TotalDayRecharge: 16,
  ErrorCode_Recharge_Client_NewGrowthFundRecharge: 17,
  ErrorCode_Recharge_Client_NewFirstRecharge: 18,
  ErrorCode_Recharge_Client_OldFriendRecharge: 19,
  ErrorCode_Recharge_Client_NewStageRewardRecharge: 20,
} as const

/** Errors of taking the prize for a guess. */
export const Enum_ErrorCode_MatchGuessing_ReceiveReward = {
  ErrorCode_MatchGuessing_ReceiveReward_Success: 0,
  ErrorCode_MatchGuessing_ReceiveReward_TimeOut: 1,
  ErrorCode_MatchGuessing_ReceiveReward_ReceiveTimeOut: 2,
  ErrorCode_MatchGuessing_ReceiveReward_NotFinish: 3,
  ErrorCode_MatchGuessing_ReceiveReward_ParamErr: 4,
  ErrorCode_MatchGuessing_ReceiveReward_NotGuess: 5,
  ErrorCode_MatchGuessing_ReceiveReward_Received: 6,
} as const

/** What the guild may refuse. */
export const Enum_ErrorCode_Sociaty = {
  ErrorCode_Sociaty_Success: 0,
  ErrorCode_Sociaty_Failed: 10001,
  ErrorCode_Sociaty_NoOpen: 10002,
  ErrorCode_Sociaty_NoSociatyLevelTable: 10003,
  ErrorCode_Sociaty_HaveMaxPlayer: 10004,
  ErrorCode_Sociaty_ActiveLeaveSociaty: 10005,
  ErrorCode_Sociaty_PassiveLeaveSociaty: 10006,
  ErrorCode_Sociaty_NoEnterScore: 10007,
  ErrorCode_Sociaty_ForbidEnter: 10008,
  ErrorCode_Sociaty_OperLock: 10009,
  ErrorCode_Sociaty_NameLen: 10010,
  ErrorCode_Sociaty_NameHasFilterWords: 10011,
  ErrorCode_Sociaty_NoticeLen: 10012,
  ErrorCode_Sociaty_NoticeHasFilterWords: 10013,
  ErrorCode_Sociaty_CanNotLeaveByWar: 10014,
  ErrorCode_Sociaty_War_NoPlayer: 11001,
  ErrorCode_Sociaty_War_NoWarSociaty: 11002,
  ErrorCode_Sociaty_War_NoWarPlayer: 11003,
  ErrorCode_Sociaty_War_NoBossBattleNum: 11004,
  ErrorCode_Sociaty_War_NoBoss: 11005,
  ErrorCode_Sociaty_War_BossNoHP: 11006,
  ErrorCode_Sociaty_War_NoBattleArray: 11007,
  ErrorCode_Sociaty_War_BattleArrayUse: 11008,
  ErrorCode_Sociaty_War_NoStep: 11009,
  ErrorCode_Sociaty_War_Forbid: 11010,
  ErrorCode_Sociaty_War_BattleHeroNum: 11011,
} as const

/**
 * Results of leaving the guild, numbered from 0 on their own, so a code means something only
 * together with its table. 5 is PresidentCanNot here but NoAuth among the results of a kick; a
 * bare number must not be looked up in a neighbouring table.
 */
export const Enum_ErrorCode_Sociaty_RoleLeaveSociaty = {
  ErrorCode_Sociaty_RoleLeaveSociaty_Success: 0,
  ErrorCode_Sociaty_RoleLeaveSociaty_Failed: 1,
  ErrorCode_Sociaty_RoleLeaveSociaty_NoPlayer: 2,
  ErrorCode_Sociaty_RoleLeaveSociaty_NoSCPlayer: 3,
  ErrorCode_Sociaty_RoleLeaveSociaty_NoSociaty: 4,
  ErrorCode_Sociaty_RoleLeaveSociaty_PresidentCanNot: 5,
  ErrorCode_Sociaty_RoleLeaveSociaty_InDinnerTime: 6,
} as const

/**
 * Results of kicking a member. 0 to 4 agree with those of leaving, in name and number, and from 5
 * on the two part ways: InDinnerTime is 9 here and 6 there. Mind the order of the pairs, too:
 * NoPlayer (2) comes before NoSCPlayer (3), but NoKickSCPlayer (6) before NoKickPlayer (7).
 */
export const Enum_ErrorCode_Sociaty_RoleKickPlayer = {
  ErrorCode_Sociaty_RoleKickPlayer_Success: 0,
  ErrorCode_Sociaty_RoleKickPlayer_Failed: 1,
  ErrorCode_Sociaty_RoleKickPlayer_NoPlayer: 2,
  ErrorCode_Sociaty_RoleKickPlayer_NoSCPlayer: 3,
  ErrorCode_Sociaty_RoleKickPlayer_NoSociaty: 4,
  ErrorCode_Sociaty_RoleKickPlayer_NoAuth: 5,
  ErrorCode_Sociaty_RoleKickPlayer_NoKickSCPlayer: 6,
  ErrorCode_Sociaty_RoleKickPlayer_NoKickPlayer: 7,
  ErrorCode_Sociaty_RoleKickPlayer_JobNoBeyondKickPlayer: 8,
  ErrorCode_Sociaty_RoleKickPlayer_InDinnerTime: 9,
} as const

/**
 * Results for the list of applications. NoAuth is 4 and NoSociaty 5 here, the other way round than
 * for a kick or an invitation. Code that handled these tables together by number would take a
 * missing right for a missing guild.
 */
export const Enum_ErrorCode_Sociaty_RoleDispossApplyList = {
  ErrorCode_Sociaty_RoleDispossApplyList_Success: 0,
  ErrorCode_Sociaty_RoleDispossApplyList_Failed: 1,
  ErrorCode_Sociaty_RoleDispossApplyList_NoPlayer: 2,
  ErrorCode_Sociaty_RoleDispossApplyList_NoSCPlayer: 3,
  ErrorCode_Sociaty_RoleDispossApplyList_NoAuth: 4,
  ErrorCode_Sociaty_RoleDispossApplyList_NoSociaty: 5,
  ErrorCode_Sociaty_RoleDispossApplyList_NoApplyPlayer: 6,
  ErrorCode_Sociaty_RoleDispossApplyList_NoInApplyList: 7,
  ErrorCode_Sociaty_RoleDispossApplyList_ApplyPlayerHaveSociaty: 8,
  ErrorCode_Sociaty_RoleDispossApplyList_DispossType: 9,
} as const

/**
 * Results of an invitation. 0 to 5 match those of a kick name for name, while 6 and 7 are about
 * the one who is invited. That this player has a guild already is 7 here; the like case of an
 * applicant, ApplyPlayerHaveSociaty, is 8 in the table above.
 */
export const Enum_ErrorCode_Sociaty_RoleInvite = {
  ErrorCode_Sociaty_RoleInvite_Success: 0,
  ErrorCode_Sociaty_RoleInvite_Failed: 1,
  ErrorCode_Sociaty_RoleInvite_NoPlayer: 2,
  ErrorCode_Sociaty_RoleInvite_NoSCPlayer: 3,
  ErrorCode_Sociaty_RoleInvite_NoSociaty: 4,
  ErrorCode_Sociaty_RoleInvite_NoAuth: 5,
  ErrorCode_Sociaty_RoleInvite_NoInvitePlayer: 6,
  ErrorCode_Sociaty_RoleInvite_InviteHaveSociaty: 7,
} as const

/**
 * Results of taking the prize of a guild box. After the five that it shares with leaving, 5 to 12
 * are about the box and the conditions for its prize. NoBox (5) and NoBoxTable (11) are different
 * answers, and so are NoGrade (6), NoGradeSub (7) and NoLevel (12).
 */
export const Enum_ErrorCode_Sociaty_RoleReceiveSociatyBoxPrize = {
  ErrorCode_Sociaty_RoleReceiveSociatyBoxPrize_Success: 0,
  ErrorCode_Sociaty_RoleReceiveSociatyBoxPrize_Failed: 1,
  ErrorCode_Sociaty_RoleReceiveSociatyBoxPrize_NoPlayer: 2,
  ErrorCode_Sociaty_RoleReceiveSociatyBoxPrize_NoSCPlayer: 3,
  ErrorCode_Sociaty_RoleReceiveSociatyBoxPrize_NoSociaty: 4,
  ErrorCode_Sociaty_RoleReceiveSociatyBoxPrize_NoBox: 5,
  ErrorCode_Sociaty_RoleReceiveSociatyBoxPrize_NoGrade: 6,
  ErrorCode_Sociaty_RoleReceiveSociatyBoxPrize_NoGradeSub: 7,
  ErrorCode_Sociaty_RoleReceiveSociatyBoxPrize_NoMedal: 8,
  ErrorCode_Sociaty_RoleReceiveSociatyBoxPrize_EnterSeasonCond: 9,
  ErrorCode_Sociaty_RoleReceiveSociatyBoxPrize_HaveReceive: 10,
  ErrorCode_Sociaty_RoleReceiveSociatyBoxPrize_NoBoxTable: 11,
  ErrorCode_Sociaty_RoleReceiveSociatyBoxPrize_NoLevel: 12,
} as const

/**
 * Results of asking for the data of the guild box. These five also begin the tables for leaving,
 * kicking, inviting, the box prize and guild messages, so 0 to 4 read alike in all of those. The
 * list of applications is the exception: its 4 is NoAuth.
 */
export const Enum_ErrorCode_Sociaty_RoleGetSociatyBoxData = {
  ErrorCode_Sociaty_RoleGetSociatyBoxData_Success: 0,
  ErrorCode_Sociaty_RoleGetSociatyBoxData_Failed: 1,
  ErrorCode_Sociaty_RoleGetSociatyBoxData_NoPlayer: 2,
  ErrorCode_Sociaty_RoleGetSociatyBoxData_NoSCPlayer: 3,
  ErrorCode_Sociaty_RoleGetSociatyBoxData_NoSociaty: 4,
} as const

/**
 * Results of adding a guild message. 5 is NoBox, as for the box prize. Filter words in a message
 * are 7 here, but 10011 in a name and 10013 in a notice, both of these in
 * `Enum_ErrorCode_Sociaty`. `as const` gives each entry its number as its type and makes it
 * read-only for the compiler; it does not freeze the object while the program runs.
 */
export const Enum_ErrorCode_Sociaty_RoleAddSociatyMsg = {
  ErrorCode_Sociaty_RoleAddSociatyMsg_Success: 0,
  ErrorCode_Sociaty_RoleAddSociatyMsg_Failed: 1,
  ErrorCode_Sociaty_RoleAddSociatyMsg_NoPlayer: 2,
  ErrorCode_Sociaty_RoleAddSociatyMsg_NoSCPlayer: 3,
  ErrorCode_Sociaty_RoleAddSociatyMsg_NoSociaty: 4,
  ErrorCode_Sociaty_RoleAddSociatyMsg_NoBox: 5,
  ErrorCode_Sociaty_RoleAddSociatyMsg_MsgNoEmpty: 6,
  ErrorCode_Sociaty_RoleAddSociatyMsg_MsgHasFilterWords: 7,
  ErrorCode_Sociaty_RoleAddSociatyMsg_NoReceive: 8,
} as const
