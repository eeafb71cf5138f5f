/*
 * Declares the messages of the game's timed activities: nested records first, then a request and a
 * reply class for each exchange, then the table that pairs them under a message number. A call
 * goes out through SendActivity by its key in that table, and replies and pushes are taken in
 * through RecieveActivity, built from the same table. The error code is spelled errorcode,
 * errorCode, errCode or error, and some replies have none, so a handler must read the name its own
 * class declares. Field lists are functions, so that a record can name classes declared further
 * down.
 */
import { activityrecharge } from './activityrecharge'
import { action, push, receiver, request, sender } from './data/messages'
import { flag, int, int64, list, map, one, struct, text } from './data/struct'
import {
  PTCL_T_Activity_BlindBox_Figure,
  PTCL_T_Activity_NewPlayer_Data,
  PTCL_T_Activity_PrizeReceiveFlag,
  PTCL_T_Activity_Revivals,
  PTCL_T_Activity_StageReward_Item,
  PTCL_T_GemIndexData,
  PTCL_T_HeroIndexData,
  PTCL_T_Reward,
  PTCL_T_Role_FashionShow,
  PTCL_T_RuneIndexData,
} from './records'

// Activities.

export class PTCL_T_ActivityDuelMatchReward extends struct(1248, () => ({ received: flag() })) {}

/**
 * The two flags are separate steps. A line can be activated while its prize is still untaken, so a
 * prize waits to be claimed only when bActivate is true and bReceive is false.
 */
export class PTCL_T_Activity_BingoLuckDraw_BingoPrizeData extends struct(1249, () => ({
  prizeID: int(),
  bActivate: flag(),
  bReceive: flag(),
})) {}

/**
 * Carries no flag of its own, unlike the line prizes, so the entry alone does not tell whether its
 * position has been drawn or claimed.
 */
export class PTCL_T_Activity_BingoLuckDraw_CommonPrizeData extends struct(1250, () => ({ prizeID: int() })) {}

/**
 * PTCL_T_Activity_ReceiveState is declared much further down. The reference works because the
 * field list is a function that is not run while the module loads; written as a plain object it
 * would touch the class before its declaration and throw.
 */
export class PTCL_T_Activity_BingoLuckDraw_Data extends struct(1251, () => ({
  round: int(),
  dayLuckDrawNum: int(),
  totalLuckDrawNum: int(),
  skipAnimation: flag(),
  /** Position to its prize. */
  commonPrizes: map(int, PTCL_T_Activity_BingoLuckDraw_CommonPrizeData),
  /** Line to its prize. */
  bingoPrizes: map(int, PTCL_T_Activity_BingoLuckDraw_BingoPrizeData),
  totalLuckDrawNumPrizes: map(int, PTCL_T_Activity_ReceiveState),
})) {}

/**
 * islock is a number while isSaleOut next to it is a flag, so a strict comparison with true holds
 * for the second and never for the first.
 */
export class PTCL_T_Activity_CoinRecharge_Position extends struct(1253, () => ({
  /** Purchases made. */
  coinFinishNum: int(),
  isSaleOut: flag(),
  islock: int(),
})) {}

/**
 * Inside map and list a kind is passed uncalled, as int, while a field of its own is a call,
 * int(). The two reward maps hold bare numbers as states, not prize records, and are claimed by
 * two different messages, each of which sends a rewardID.
 */
export class PTCL_T_Activity_Cooperation_Data extends struct(1254, () => ({
  maxRound: int(),
  cooperationLeftNum: int(),
  cooperationWatchAdNum: int(),
  cooperationNum: int(),
  cooperationBuyNum: int(),
  /** Challenge reward to its state. */
  challengeReward: map(int, int),
  /** Cumulative reward to its state. */
  cumulativeLayersReward: map(int, int),
})) {}

/**
 * The keys of reward are battle counts, and the claim sends such a count back as its battleTimes.
 * The battleTimes here is the player's own figure. With a reward under key 5, the claim carries
 * battleTimes 5, whatever this field says.
 */
export class PTCL_T_Activity_DuelMatch_Data extends struct(1256, () => ({
  isEnter: flag(),
  battleTimes: int(),
  totalScore: int(),
  /** Battle count to its reward. */
  reward: map(int, PTCL_T_ActivityDuelMatchReward),
  heroMap: map(int, PTCL_T_HeroIndexData),
  runeMap: map(int, PTCL_T_RuneIndexData),
  gemMap: map(int, PTCL_T_GemIndexData),
})) {}

/**
 * Holds both sides' scores next to the player's own guild data. Line-ups are not fields of this
 * record: each team type has its own entry in fightData, with its own heroes, runes and gems.
 */
export class PTCL_T_Activity_GodVsDemon_Data extends struct(1257, () => ({
  signUp: flag(),
  godScore: int(),
  demonScore: int(),
  addTeamType: int(),
  dailyBattleTimes: int(),
  extBattleTimes: int(),
  sociatyID: int(),
  sociatyName: text(),
  presidentName: text(),
  presidentSex: int(),
  /** Team type to its team. */
  fightData: map(int, PTCL_T_Activity_GodVsDemon_Team),
})) {}

/**
 * The record has no place number, so a row's rank has to come from its position in the list or
 * from comparing scores. roleID is int64, unlike headID and headFrameID; turned into an ordinary
 * JavaScript number, it would lose digits above 2^53.
 */
export class PTCL_T_Activity_GodVsDemon_Rank extends struct(1258, () => ({
  roleID: int64(),
  nickName: text(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
  score: int(),
  battleTimes: int(),
  sex: int(),
  fashionShow: map(int, PTCL_T_Role_FashionShow),
})) {}

/**
 * One complete line-up. The same three maps appear in the duel match and hunting match records,
 * there as fields of the activity itself because those have a single team.
 */
export class PTCL_T_Activity_GodVsDemon_Team extends struct(1259, () => ({
  heroMap: map(int, PTCL_T_HeroIndexData),
  runeMap: map(int, PTCL_T_RuneIndexData),
  gemMap: map(int, PTCL_T_GemIndexData),
})) {}

/**
 * itemResetNum and adResetNum are counted apart because a renewal is made in one of two ways, by
 * item or by advert, and PTCL_C_Activity_UpHuntingMatchRenew names the way in its type. matchNum
 * counts down what is left, not what was played.
 */
export class PTCL_T_Activity_HuntingMatch_Data extends struct(1260, () => ({
  heroMap: map(int, PTCL_T_HeroIndexData),
  gemMap: map(int, PTCL_T_GemIndexData),
  runeMap: map(int, PTCL_T_RuneIndexData),
  disableHero: list(int),
  score: int(),
  rank: int(),
  isJoin: flag(),
  isFull: flag(),
  /** Matches left. */
  matchNum: int(),
  itemResetNum: int(),
  adResetNum: int(),
  isRuneChange: flag(),
  /** Score to its state. */
  prize: map(int, PTCL_T_Activity_PrizeReceiveFlag),
})) {}

/**
 * The general record that activities of all kinds share: whether it runs and between which times.
 * It arrives in two ways, in a map of activities through PTCL_S_Activity_SyncActivityData or
 * singly through PTCL_S_Activity_SyncActivityItemData.
 */
export class PTCL_T_Activity_Info extends struct(1261, () => ({
  activityID: int(),
  isRuning: flag(),
  beginTime: int(),
  endTime: int(),
})) {}

/**
 * bEnd is a number although the cells below use flags, so test it against 1. Cells count from 1,
 * as does position in the draw reply: a reply with position 1 means the entry under key 1, and key
 * 0 has no cell.
 */
export class PTCL_T_Activity_LayerDraw_Layer extends struct(1262, () => ({
  /** 1 when the layer is finished. */
  bEnd: int(),
  /** Cell, from 1. */
  prizes: map(int, PTCL_T_Activity_LayerDraw_Prize),
})) {}

/**
 * Keeps finishing and receiving apart, so reading one flag does not answer for the other.
 */
export class PTCL_T_Activity_LayerDraw_Prize extends struct(1263, () => ({
  bFinishPrize: flag(),
  bReceive: flag(),
})) {}

export class PTCL_T_Activity_LimitedTimeSecKill_Data extends struct(1266, () => ({
  /** Recharge id to its offer. */
  rechargeData: map(int, PTCL_T_Activity_LimitedTimeSecKill_Recharge),
})) {}

/**
 * The begin time belongs to the single offer, not to the activity, so two offers of one activity
 * can run on different clocks. buyCount is likewise counted for each offer.
 */
export class PTCL_T_Activity_LimitedTimeSecKill_Recharge extends struct(1267, () => ({
  beginTime: int(),
  buyCount: int(),
})) {}

/**
 * A count rather than a flag, so the same prize can be recorded as received several times. The
 * milestone record below has only a flag and can be taken or not taken, nothing between.
 */
export class PTCL_T_Activity_LuckRaffle_Prize extends struct(1269, () => ({ receiveNum: int() })) {}

export class PTCL_T_Activity_LuckRaffle_TotalNum extends struct(1270, () => ({ bIsReceive: flag() })) {}

/**
 * Middle step of a two-level lookup. Layer 2, cell 3 is found by taking key 2 in indexData of the
 * reply and then key 3 in positionData here.
 */
export class PTCL_T_Activity_LuckyTroupe_Index extends struct(1271, () => ({
  positionData: map(int, PTCL_T_Activity_LuckyTroupe_Position),
})) {}

/**
 * isReceive is a number here, while many records in this module use a flag under the same name.
 * Compare it with 1; a strict comparison with true fails even for a won cell.
 */
export class PTCL_T_Activity_LuckyTroupe_Position extends struct(1272, () => ({
  prizeID: int(),
  /** 1 once won. */
  isReceive: int(),
})) {}

export class PTCL_T_Activity_LuckyTroupe_SpecialPrize extends struct(1273, () => ({ finishNum: int() })) {}

/**
 * With a single flag the record can tell only two states apart, so it cannot show reached, taken
 * and not reached as three different things.
 */
export class PTCL_T_Activity_LuckyTroupe_StagePrize extends struct(1274, () => ({ isFinish: flag() })) {}

/**
 * Do not mix up the two fields named guessingNum: in PTCL_C_actiivty_MatchGuess it is what is
 * staked by that one request, while here it belongs to the stored state of the guess.
 */
export class PTCL_T_Activity_MatchGuessing_Guess extends struct(1275, () => ({
  guessingNum: int(),
  isReceive: flag(),
})) {}

/**
 * posID travels inside the record as well, so an entry can be handed on without its map key and
 * still be named in a guess or a claim, which both send posID. hot is int64, unlike the other
 * plain counts, so treat it with the same care as roleID.
 */
export class PTCL_T_Activity_MatchGuessing_Position extends struct(1276, () => ({
  posID: int(),
  headID: int(),
  headUrl: text(),
  headFrameID: int(),
  level: int(),
  roleID: int64(),
  nickName: text(),
  sex: int(),
  sociatyName: text(),
  status: int(),
  hot: int64(),
  fashionShow: map(int, PTCL_T_Role_FashionShow),
})) {}

/**
 * First of two levels: a recharge tier holds reward rows. Claiming therefore needs both keys, sent
 * as gearID and index.
 */
export class PTCL_T_Activity_NewFirstRecharge_Gear extends struct(1277, () => ({
  rechargeNum: int(),
  /** Reward row to its state. */
  prizes: map(int, PTCL_T_Activity_PrizeReceiveFlag),
})) {}

/**
 * Payment is recorded once for the whole line, while each prize on it has a state of its own. The
 * claim sends only activityID, so these states serve to show what is open and are not something
 * the client picks from.
 */
export class PTCL_T_Activity_NewGrowthFund_Line extends struct(1278, () => ({
  isRecharge: flag(),
  prizes: map(int, PTCL_T_Activity_PrizeReceiveFlag),
})) {}

/**
 * Not interchangeable with PTCL_T_Activity_ReceiveState: that one names its field bReceive and
 * makes it a flag, this one has a numeric isReceive. A helper that reads one of them finds nothing
 * in the other.
 */
export class PTCL_T_Activity_PrizeReceive extends struct(1280, () => ({
  /** Reads as true once taken. */
  isReceive: int(),
})) {}

/**
 * amt has to be divided by 100 before it is shown: 150 stands for 1.50.
 */
export class PTCL_T_Activity_QQNewYear_Cash extends struct(1282, () => ({
  title: text(),
  /** Hundredths. */
  amt: int(),
  createTime: int(),
})) {}

/**
 * Wraps the list in a record of its own because it is used twice in one reply, for the withdrawals
 * and for the second list next to them.
 */
export class PTCL_T_Activity_QQNewYear_CashList extends struct(1283, () => ({
  data: list(PTCL_T_Activity_QQNewYear_Cash),
})) {}

/**
 * The record does not say where it lies in the shop. The place is its key in the shop's map, and
 * that place, not shopID, is what a purchase sends.
 */
export class PTCL_T_Activity_RandShop_Item extends struct(1284, () => ({
  shopID: int(),
  /** Bought. */
  isReceive: flag(),
})) {}

export class PTCL_T_Activity_RandShop_Shop extends struct(1285, () => ({
  /** Place to its goods. */
  info: map(int, PTCL_T_Activity_RandShop_Item),
})) {}

/**
 * State of one run: the heroes chosen so far, the heroes on offer for the next choice, and the
 * wins and losses. A win count is claimed by sending it as winNum, and reward tells which counts
 * are already done.
 */
export class PTCL_T_Activity_RandomArena_Data extends struct(1286, () => ({
  isTicket: flag(),
  selectHeroID: list(int),
  dayNum: int(),
  winNum: int(),
  failNum: int(),
  /** Win counts already rewarded. */
  reward: map(int, int),
  /** The heroes of which the next one is picked. */
  offerHeroID: list(int),
})) {}

/**
 * Shared by three activities: the bingo draw totals, the recharge choice positions and the layer
 * draw's round prizes. A field added or renamed here changes the message layout of all three.
 */
export class PTCL_T_Activity_ReceiveState extends struct(1287, () => ({ bReceive: flag() })) {}

export class PTCL_T_Activity_RechargeRandomChoose_Data extends struct(1288, () => ({
  positions: map(int, PTCL_T_Activity_ReceiveState),
})) {}

/**
 * The keys are stage rows, the same numbers that the claim sends as groupID.
 */
export class PTCL_T_Activity_Role_StageReward_Data extends struct(1290, () => ({
  /** Stage row to its state. */
  stageRewardData: map(int, PTCL_T_Activity_StageReward_Item),
})) {}

/**
 * Paying and taking are separate, so a day can be claimed when isRecharge is true and isReceive
 * still false.
 */
export class PTCL_T_Activity_TotalDayRecharge_Day extends struct(1292, () => ({
  isReceive: flag(),
  isRecharge: flag(),
})) {}

export class PTCL_C_Activity_ReceiveGoldenLeagueDayPrize extends struct(117, () => ({ activityID: int() })) {}

/**
 * The reply names no activity. A handler that must know which one was served has to keep the
 * activityID of its own request.
 */
export class PTCL_S_Activity_ReceiveGoldenLeagueDayPrize extends struct(659, () => ({
  errorcode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_SyncTotalGivePrize extends struct(153, () => ({ activityID: int() })) {}

/**
 * Only a running count comes back, with no list of the prizes behind it.
 */
export class PTCL_S_Activity_SyncTotalGivePrize extends struct(699, () => ({
  errorcode: int(),
  activityID: int(),
  /** Prizes received. */
  num: int(),
})) {}

export class PTCL_C_Activity_ReceiveTotalGivePrize extends struct(131, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_ReceiveTotalGivePrize extends struct(674, () => ({
  errorcode: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_SyncActivityOldRoleBackData extends struct(140, () => ({ activityID: int() })) {}

/**
 * Two unrelated kinds of data share this reply. prizeData is the player's own day rewards, claimed
 * through a request; friendScores only reports prizes that have already gone out by mail, so
 * nothing in it is to be claimed.
 */
export class PTCL_S_Activity_SyncActivityOldRoleBackData extends struct(686, () => ({
  errorcode: int(),
  activityID: int(),
  isOld: flag(),
  /** Day to its state. */
  prizeData: map(int, PTCL_T_Activity_PrizeReceiveFlag),
  /** Trophies of invited friends whose prizes were mailed. */
  friendScores: list(int),
})) {}

/**
 * days is a single number despite its plural name: the one day to claim, a key of prizeData in the
 * sync reply.
 */
export class PTCL_C_Activity_ReceiveActivityOldRoleBackPrize extends struct(106, () => ({
  activityID: int(),
  days: int(),
})) {}

export class PTCL_S_Activity_ReceiveActivityOldRoleBackPrize extends struct(648, () => ({
  errorcode: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_ReceiveGoldenLeagueWinNumPrize extends struct(118, () => ({
  activityID: int(),
  winNum: int(),
})) {}

/**
 * Neither the activity nor the win count comes back, so the caller must remember which milestone
 * it asked for in order to mark it as taken.
 */
export class PTCL_S_Activity_ReceiveGoldenLeagueWinNumPrize extends struct(660, () => ({
  errorcode: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_GetLayerTaskData extends struct(54, () => ({ activityID: int() })) {}

/**
 * Has no error field, so a handler cannot tell a refusal from the content. The flag concerns only
 * the prize of currLayer; there is no map for earlier layers.
 */
export class PTCL_S_Activity_GetLayerTaskData extends struct(596, () => ({
  activityID: int(),
  currLayer: int(),
  isRecieveLayerPrize: flag(),
})) {}

export class PTCL_C_Activity_ReceiveStageRewardPrize extends struct(129, () => ({
  activityID: int(),
  /** Stage row id. */
  groupID: int(),
})) {}

/**
 * groupID comes back, so the handler can mark the right row in stageRewardData without keeping the
 * request.
 */
export class PTCL_S_Activity_ReceiveStageRewardPrize extends struct(667, () => ({
  errorcode: int(),
  activityID: int(),
  groupID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_SyncBenedictionData extends struct(145, () => ({ activityID: int() })) {}

/**
 * Each position holds exactly one reward record, whereas the reply to the draw itself returns a
 * list. Code that shows both cannot treat them alike.
 */
export class PTCL_S_Activity_SyncBenedictionData extends struct(690, () => ({
  error: int(),
  activityID: int(),
  totalNum: int(),
  dayGetNum: int(),
  /** Position 1 to 3 to what it gave. */
  benedictionInfo: map(int, PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_ReceiveBenediction extends struct(109, () => ({
  activityID: int(),
  /** 1 to 3. */
  pos: int(),
})) {}

/**
 * Gives back neither activityID nor pos, so the position that was opened must be remembered from
 * the request. isNextRound is a number, not a flag.
 */
export class PTCL_S_Activity_ReceiveBenediction extends struct(650, () => ({
  error: int(),
  rewards: list(PTCL_T_Reward),
  isNextRound: int(),
})) {}

export class PTCL_C_Activity_SyncTotalDayRecharge extends struct(152, () => ({ activityID: int() })) {}

/**
 * itemID is the hero picked with PTCL_C_Activity_SetTotalDayRechargeHero. The final prize is
 * tracked by a flag of its own, outside the days in rechargeData, because it has its own claim.
 */
export class PTCL_S_Activity_SyncTotalDayRecharge extends struct(698, () => ({
  error: int(),
  activityID: int(),
  /** Hero chosen. */
  itemID: int(),
  isReceiveFinalPrize: flag(),
  rechargeData: map(int, PTCL_T_Activity_TotalDayRecharge_Day),
})) {}

/**
 * Sent under the key Acticity_ReceiveTotalDayRechargeFinalPrize, whose first word is spelled
 * differently from this class, so a search for one name does not find the other.
 */
export class PTCL_C_Activity_ReceiveTotalDayRechargeFinalPrize extends struct(130, () => ({
  activityID: int(),
})) {}

export class PTCL_S_Activity_ReceiveTotalDayRechargeFinalPrize extends struct(673, () => ({
  error: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

/**
 * Names no day, unlike the claim of the returning players' activity. The client cannot choose
 * which paid day is served.
 */
export class PTCL_C_Activity_SendTotalDayRechargePrize extends struct(138, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_SendTotalDayRechargePrize extends struct(682, () => ({
  error: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_DuelMatch_SyncData extends struct(38, () => ({ activityID: int() })) {}

/**
 * The request comes back whole as context, so the activity's id is read from context.activityID;
 * there is no such field at the top level. The data field is spelled duleMatchData and must be
 * read under that name.
 */
export class PTCL_S_Activity_DuelMatch_SyncData extends struct(1178, () => ({
  errCode: int(),
  context: one(PTCL_C_Activity_DuelMatch_SyncData),
  runeChg: flag(),
  duleMatchData: one(PTCL_T_Activity_DuelMatch_Data),
})) {}

/**
 * Sends full hero records for each slot. The hunting match and limit challenge send bare hero ids
 * instead, so a map built for them does not fit here.
 */
export class PTCL_C_Activity_DuelMatch_UpHero extends struct(40, () => ({
  activityID: int(),
  /** Slot to hero. */
  heroMap: map(int, PTCL_T_HeroIndexData),
})) {}

export class PTCL_S_Activity_DuelMatch_UpHero extends struct(1180, () => ({
  errCode: int(),
  context: one(PTCL_C_Activity_DuelMatch_UpHero),
})) {}

/**
 * The gem goes in a map although only key 0 is used. For gem 7 the map holds 0 to 7; to take the
 * gem off, the map is sent without entries rather than with a zero.
 */
export class PTCL_C_Activity_DuelMatch_UpGem extends struct(39, () => ({
  activityID: int(),
  /** Key 0 holds the gem id, empty takes the gem off. */
  gemMap: map(int, int),
})) {}

export class PTCL_S_Activity_DuelMatch_UpGem extends struct(1179, () => ({
  errCode: int(),
  context: one(PTCL_C_Activity_DuelMatch_UpGem),
})) {}

/**
 * battleTimes picks the milestone, a key of reward in the match data. It does not report how many
 * battles were fought.
 */
export class PTCL_C_Activity_DuelMatch_Receive_Reward extends struct(37, () => ({
  activityID: int(),
  battleTimes: int(),
})) {}

/**
 * Through context the handler learns which milestone was paid, since the rewards alone do not say.
 */
export class PTCL_S_Activity_DuelMatch_Receive_Reward extends struct(1177, () => ({
  errCode: int(),
  context: one(PTCL_C_Activity_DuelMatch_Receive_Reward),
  rewards: list(PTCL_T_Reward),
})) {}

/**
 * Pushed by the server without a request. It carries a map of records keyed by activity id,
 * whereas the next class carries one record without a key.
 */
export class PTCL_S_Activity_SyncActivityData extends struct(684, () => ({
  /** Activity id to its record. */
  activityData: map(int, PTCL_T_Activity_Info),
})) {}

/**
 * Update of one activity. Its place in the map of the previous class is given by data.activityID,
 * as the message has no separate id.
 */
export class PTCL_S_Activity_SyncActivityItemData extends struct(685, () => ({
  data: one(PTCL_T_Activity_Info),
})) {}

export class PTCL_C_Activity_GetClientUseData extends struct(45, () => ({ activityID: int() })) {}

/**
 * Has only a flag besides the code and the id, so it tells whether something was set up but not
 * the data itself.
 */
export class PTCL_S_Activity_GetClientUseData extends struct(588, () => ({
  errorcode: int(),
  isInit: flag(),
  activityID: int(),
})) {}

/** Also the request, with activityID alone filled. */
export class PTCL_S_Activity_GetRechargeRandomChooseData extends struct(601, () => ({
  activityID: int(),
  _data: one(PTCL_T_Activity_RechargeRandomChoose_Data),
})) {}

/**
 * Declared as a push, so it arrives without a call to wait on, yet it has an errorcode and can
 * report a failure. positionIndex is the one integer here declared with an argument, -1, a number
 * that differs from position 0.
 */
export class PTCL_S_Activity_RechargeRandomChoosePrize extends struct(677, () => ({
  errorcode: int(),
  activityID: int(),
  positionIndex: int(-1),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_SetTotalDayRechargeHero extends struct(139, () => ({
  activityID: int(),
  /** Hero id. */
  itemID: int(),
})) {}

/**
 * Returns the hero that was set, so the choice can be shown from the reply instead of from what
 * was asked for.
 */
export class PTCL_S_Activity_SetTotalDayRechargeHero extends struct(683, () => ({
  error: int(),
  activityID: int(),
  itemID: int(),
})) {}

export class PTCL_C_Acticity_AccumulateRechargeRankList_SyncRechargeData extends struct(1, () => ({
  activityID: int(),
})) {}

/**
 * Has no error field. rechargeNum has to be divided by 100 for display, so 6800 reads as 68.00,
 * and any tier threshold must be brought to the same unit before the two are compared.
 */
export class PTCL_S_Acticity_AccumulateRechargeRankList_SyncRechargeData extends struct(1147, () => ({
  activityID: int(),
  /** Hundredths of the currency unit. */
  rechargeNum: int(),
  /** Tier to its state. */
  prize: map(int, PTCL_T_Activity_PrizeReceive),
})) {}

/**
 * prizeID is the tier, a key of prize in the sync reply.
 */
export class PTCL_C_Acticity_AccumulateRechargeRankList_ReceiveRechargeReward extends struct(0, () => ({
  activityID: int(),
  /** Tier. */
  prizeID: int(),
})) {}

/**
 * Carries neither the activity nor the tier, so the caller has to keep the prizeID it sent to know
 * which tier is now taken.
 */
export class PTCL_S_Acticity_AccumulateRechargeRankList_ReceiveRechargeReward extends struct(1146, () => ({
  error: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_LimitedTimeSecKill_SyncData extends struct(78, () => ({ activityID: int() })) {}

/**
 * The offers lie two levels down, in rechargeData inside data. An offer's entry tells when it
 * began and how often it was bought, but not its price or goods.
 */
export class PTCL_S_Activity_LimitedTimeSecKill_SyncData extends struct(620, () => ({
  errCode: int(),
  activityID: int(),
  data: one(PTCL_T_Activity_LimitedTimeSecKill_Data),
})) {}

export class PTCL_C_Activity_Carnival_SyncActivityRoleData extends struct(32, () => ({
  activityID: int(),
})) {}

/**
 * The whole state of this activity is one count, so there is no nested record and no map to merge.
 */
export class PTCL_S_Activity_Carnival_SyncActivityRoleData extends struct(1171, () => ({
  errCode: int(),
  activityID: int(),
  dailyRewardTimes: int(),
})) {}

export class PTCL_C_Activity_NewGrowthFund_SyncData extends struct(95, () => ({ activityID: int() })) {}

/**
 * The lines come directly in the reply, without a data record around them as in some other
 * activities.
 */
export class PTCL_S_Activity_NewGrowthFund_SyncData extends struct(637, () => ({
  errCode: int(),
  activityID: int(),
  lines: map(int, PTCL_T_Activity_NewGrowthFund_Line),
})) {}

/**
 * Neither a line nor a row is named, so one request covers the activity as a whole and the client
 * reads from the reply's rewards what it was given.
 */
export class PTCL_C_Activity_NewGrowthFund_ReceivePrize extends struct(94, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_NewGrowthFund_ReceivePrize extends struct(636, () => ({
  errCode: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_NewFirstRecharge_GetData extends struct(92, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_NewFirstRecharge_GetData extends struct(634, () => ({
  errCode: int(),
  activityID: int(),
  gears: map(int, PTCL_T_Activity_NewFirstRecharge_Gear),
})) {}

/**
 * Both keys are needed because a tier holds several rows. For tier 2, row 3 the request carries
 * gearID 2 and index 3, and the state it changes lies under the same two keys in the sync reply.
 */
export class PTCL_C_Activity_NewFirstRecharge_ReceivePrize extends struct(93, () => ({
  activityID: int(),
  /** Recharge tier. */
  gearID: int(),
  /** Reward row. */
  index: int(),
})) {}

/**
 * Both keys come back, so the handler can mark exactly one row without keeping the request.
 */
export class PTCL_S_Activity_NewFirstRecharge_ReceivePrize extends struct(635, () => ({
  errCode: int(),
  activityID: int(),
  gearID: int(),
  index: int(),
  rewards: list(PTCL_T_Reward),
})) {}

/**
 * The number 553 is far from those of its neighbours. Structure numbers follow no order of
 * declaration here, so never work one out from the class above or below.
 */
export class PTCL_C_Activity_CoinRecharge_SyncData extends struct(553, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_CoinRecharge_SyncData extends struct(1174, () => ({
  errCode: int(),
  activityID: int(),
  positions: map(int, PTCL_T_Activity_CoinRecharge_Position),
})) {}

export class PTCL_C_Activity_CoinRecharge_ReceivePrize extends struct(34, () => ({
  activityID: int(),
  positionID: int(),
})) {}

/**
 * positionID comes back with the rewards, which allows a single position to be updated. Its
 * purchase count is not included.
 */
export class PTCL_S_Activity_CoinRecharge_ReceivePrize extends struct(1173, () => ({
  errCode: int(),
  activityID: int(),
  positionID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_GetRandomPrizeData extends struct(57, () => ({ activityID: int() })) {}

/**
 * Prizes already taken are the difference of the last two fields: 5 earned with 2 left means 3
 * were taken. rechargeNum is in hundredths and must not be compared directly with a threshold in
 * whole units.
 */
export class PTCL_S_Activity_GetRandomPrizeData extends struct(599, () => ({
  errorcode: int(),
  activityID: int(),
  /** Hundredths of the currency unit. */
  rechargeNum: int(),
  /** Prizes earned. */
  prizeNum: int(),
  /** Prizes left to take. */
  prizeLastNum: int(),
})) {}

/**
 * Names no prize and no count, so how many of the remaining ones are paid out shows only in the
 * reply.
 */
export class PTCL_C_Activity_ReceiveRandomPrize extends struct(123, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_ReceiveRandomPrize extends struct(665, () => ({
  errorcode: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_NewPlayer_GetData extends struct(96, () => ({ activityID: int() })) {}

/**
 * The record comes from the records module, not from this one, so its fields have to be changed
 * there.
 */
export class PTCL_S_Activity_NewPlayer_GetData extends struct(638, () => ({
  errCode: int(),
  activityID: int(),
  _data: one(PTCL_T_Activity_NewPlayer_Data),
})) {}

export class PTCL_C_Activity_NewPlayer_ReceivePrize extends struct(97, () => ({
  activityID: int(),
  /** Score prize. */
  prizeID: int(),
})) {}

/**
 * Returns prizeID, so the handler knows which score prize to mark as taken.
 */
export class PTCL_S_Activity_NewPlayer_ReceivePrize extends struct(639, () => ({
  errCode: int(),
  activityID: int(),
  prizeID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_SyncSignInData extends struct(151, () => ({ activityID: int() })) {}

/**
 * Has no error field. isRecharge is a number here, while other records in this module use a flag
 * under that name.
 */
export class PTCL_S_Activity_SyncSignInData extends struct(696, () => ({
  activityID: int(),
  isRecharge: int(),
  /** Day to its record. */
  signInData: map(int, PTCL_T_Activity_PrizeReceive),
})) {}

/**
 * Names no day, so it cannot be used to sign a missed one; that is what the next request with its
 * list of days is for.
 */
export class PTCL_C_Activity_ReceiveSignInPrize extends struct(128, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_ReceiveSignInPrize extends struct(666, () => ({
  error: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

/**
 * Several missed days go in one request. Its reply merges what they gave into one list and does
 * not say which days were signed.
 */
export class PTCL_C_Activity_ReplenishReceiveSignInPrize extends struct(135, () => ({
  activityID: int(),
  /** Missed days to sign. */
  days: list(int),
})) {}

export class PTCL_S_Activity_ReplenishReceiveSignInPrize extends struct(679, () => ({
  error: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

/**
 * Sends no layer number, so the client cannot claim for a layer other than the one the server
 * holds as current.
 */
export class PTCL_C_Activity_ReceiveLayerTaskLayerPrize extends struct(120, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_ReceiveLayerTaskLayerPrize extends struct(662, () => ({
  errorcode: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_GetStageRewardData extends struct(60, () => ({ activityID: int() })) {}

/**
 * Wraps the stage map in a data record and has no error field, unlike the reply to the claim of a
 * single row.
 */
export class PTCL_S_Activity_GetStageRewardData extends struct(602, () => ({
  activityID: int(),
  _data: one(PTCL_T_Activity_Role_StageReward_Data),
})) {}

export class PTCL_C_Activity_GetGoldenLeagueData extends struct(52, () => ({ activityID: int() })) {}

/**
 * Failures are reported twice, as failCount and as dayFailNum, and matches and the first success
 * have daily fields of their own. Pick the one meant for the period being shown; they are not
 * copies of each other.
 */
export class PTCL_S_Activity_GetGoldenLeagueData extends struct(594, () => ({
  error: int(),
  activityID: int(),
  stage: int(),
  failCount: int(),
  isOpen: flag(),
  score: int(),
  dayFailNum: int(),
  dayFirstSuccessState: int(),
  dayMatchNum: int(),
  winNum: int(),
  /** Win count to its state. */
  prize: map(int, PTCL_T_Activity_PrizeReceiveFlag),
})) {}

export class PTCL_C_Activity_GetMirrorArenaData extends struct(55, () => ({ activityID: int() })) {}

/**
 * Holds heroes and gems but no rune map, so a line-up view shared with the duel match or the limit
 * challenge must do without runes here.
 */
export class PTCL_S_Activity_GetMirrorArenaData extends struct(597, () => ({
  errorcode: int(),
  activityID: int(),
  winNum: int(),
  failNum: int(),
  heroMap: map(int, PTCL_T_HeroIndexData),
  gemMap: map(int, PTCL_T_GemIndexData),
})) {}

export class PTCL_C_Activity_GetCooperationData extends struct(47, () => ({ activityID: int() })) {}

/**
 * bufftime is a remaining span, not a moment: 90 means the buffs change a minute and a half after
 * the reply was made, so a countdown must start from its arrival. The counts and rewards lie one
 * level down, in servieCooperationData, which is spelled so.
 */
export class PTCL_S_Activity_GetCooperationData extends struct(589, () => ({
  errorcode: int(),
  activityID: int(),
  /** 0 or 1. */
  teamGroup: int(),
  heroMap: map(int, PTCL_T_HeroIndexData),
  buffID: list(int),
  /** Seconds until the buffs change. */
  bufftime: int(),
  isRuneChange: flag(),
  servieCooperationData: one(PTCL_T_Activity_Cooperation_Data),
  gemMap: map(int, PTCL_T_GemIndexData),
})) {}

/**
 * rewardID refers to the challengeReward map. The request below has the same shape but serves
 * cumulativeLayersReward, so the ids of one must not be sent with the other.
 */
export class PTCL_C_Activity_ReceiveCooperationChallengeReward extends struct(111, () => ({
  activityID: int(),
  rewardID: int(),
})) {}

export class PTCL_S_Activity_ReceiveCooperationChallengeReward extends struct(651, () => ({
  errorcode: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_ReceiveCooperationCumulativeLayersReward extends struct(112, () => ({
  activityID: int(),
  rewardID: int(),
})) {}

/**
 * Does not return rewardID, so the caller must remember which entry it claimed.
 */
export class PTCL_S_Activity_ReceiveCooperationCumulativeLayersReward extends struct(652, () => ({
  errorcode: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_BuyCooperationNum extends struct(31, () => ({ activityID: int() })) {}

/**
 * Carries no new count. The numbers shown for tries stay as they were until the cooperation data
 * is requested again.
 */
export class PTCL_S_Activity_BuyCooperationNum extends struct(1170, () => ({
  errorcode: int(),
  activityID: int(),
})) {}

/**
 * Same shape as the purchase request above, but a message of its own. Neither sends an amount, so
 * the client has no say in how many tries one call adds.
 */
export class PTCL_C_Activity_AddCooperationNum extends struct(13, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_AddCooperationNum extends struct(1153, () => ({
  errorcode: int(),
  activityID: int(),
})) {}

export class PTCL_C_Activity_Cooperation_SelectHeroTeam extends struct(35, () => ({
  activityID: int(),
  teamType: int(),
})) {}

/**
 * Returns teamType but no line-up. The heroes of the chosen team are in the cooperation data, not
 * here.
 */
export class PTCL_S_Activity_Cooperation_SelectHeroTeam extends struct(1175, () => ({
  errCode: int(),
  activityID: int(),
  teamType: int(),
})) {}

/**
 * The only request here that does not carry an activityID; struct is called without a field list.
 * The client learns the activity from the reply, and the other messages of this arena then need
 * that id.
 */
export class PTCL_C_Activity_GetRandomArenaData extends struct(56) {}

export class PTCL_S_Activity_GetRandomArenaData extends struct(598, () => ({
  errorcode: int(),
  activityID: int(),
  _data: one(PTCL_T_Activity_RandomArena_Data),
})) {}

export class PTCL_C_Activity_TakeRandomArenaTicket extends struct(155, () => ({ activityID: int() })) {}

/**
 * Confirms the ticket but does not deliver the run. isTicket and the heroes on offer come with the
 * arena data.
 */
export class PTCL_S_Activity_TakeRandomArenaTicket extends struct(701, () => ({
  errorcode: int(),
  activityID: int(),
})) {}

/**
 * The field is a list although offerHeroID is where the next single hero comes from, so even one
 * hero has to be wrapped in a list.
 */
export class PTCL_C_Activity_UpRandomArenaHero extends struct(160, () => ({
  activityID: int(),
  selectHeroID: list(int),
})) {}

export class PTCL_S_Activity_UpRandomArenaHero extends struct(706, () => ({
  errorcode: int(),
  activityID: int(),
})) {}

export class PTCL_C_Activity_ReceiveRandomArenaPrize extends struct(122, () => ({
  activityID: int(),
  winNum: int(),
})) {}

/**
 * winNum comes back, so the handler can mark that count in the reward map without keeping its
 * request.
 */
export class PTCL_S_Activity_ReceiveRandomArenaPrize extends struct(664, () => ({
  errorcode: int(),
  activityID: int(),
  winNum: int(),
  rewards: list(PTCL_T_Reward),
})) {}

/**
 * One message serves two steps, told apart by type. Giving up a run is also a separate message
 * without a type, PTCL_C_Activity_RandomArenaGiveUp, so be sure which of them a button should
 * send.
 */
export class PTCL_C_Activity_RandomArenaEnd extends struct(104, () => ({
  activityID: int(),
  /** 1 end, 2 give up the ended run. */
  type: int(),
})) {}

/**
 * type is returned so that the handler can tell an ended run from one that was given up after its
 * end.
 */
export class PTCL_S_Activity_RandomArenaEnd extends struct(646, () => ({
  errorcode: int(),
  activityID: int(),
  type: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_RandomArenaGiveUp extends struct(105, () => ({ activityID: int() })) {}

/**
 * Unlike the reply to ending a run, this one has no rewards, so there is nothing to show the
 * player but the result.
 */
export class PTCL_S_Activity_RandomArenaGiveUp extends struct(647, () => ({
  errorcode: int(),
  activityID: int(),
})) {}

export class PTCL_C_Activity_SyncLimitChallengeData extends struct(148, () => ({ activityID: int() })) {}

/**
 * Two rune maps come side by side: runeMap holds full records, finalRuneMap only numbers, so the
 * two cannot be passed to the same code. Revival data is a record of its own from the records
 * module.
 */
export class PTCL_S_Activity_SyncLimitChallengeData extends struct(694, () => ({
  errorcode: int(),
  activityID: int(),
  isJoin: flag(),
  winNum: int(),
  failNum: int(),
  prize: map(int, PTCL_T_Activity_PrizeReceiveFlag),
  heroMap: map(int, PTCL_T_HeroIndexData),
  runeMap: map(int, PTCL_T_RuneIndexData),
  finalRuneMap: map(int, int),
  gemMap: map(int, PTCL_T_GemIndexData),
  runeChg: flag(),
  revivals: one(PTCL_T_Activity_Revivals),
})) {}

/**
 * Heroes are bare ids by slot, and the gem is a single number. The duel and hunting matches send
 * the gem in a map under key 0 instead.
 */
export class PTCL_C_Activity_JoinLimitChallenge extends struct(67, () => ({
  activityID: int(),
  /** Slot to hero id. */
  heroMap: map(int, int),
  gemID: int(),
})) {}

export class PTCL_S_Activity_JoinLimitChallenge extends struct(609, () => ({
  errorcode: int(),
  activityID: int(),
})) {}

/**
 * winNum names the milestone to be claimed, a key of the prize map, and need not equal the
 * player's current wins.
 */
export class PTCL_C_Activity_ReceiveLimitChallengePrize extends struct(121, () => ({
  activityID: int(),
  winNum: int(),
})) {}

export class PTCL_S_Activity_ReceiveLimitChallengePrize extends struct(663, () => ({
  errorcode: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

/**
 * Only 1 and 3 are known values of type; 2 is not among them. The message number, 4027001, also
 * lies outside the run of the other limit challenge messages.
 */
export class PTCL_C_Activity_ResetLimitChallengeFailNum extends struct(2702, () => ({
  activityID: int(),
  /** 1 paid or by an advert, 3 free. */
  type: int(),
})) {}

/**
 * Carries the code and nothing else: no activity and no new failure count. The challenge data must
 * be requested again before the reset shows in the numbers.
 */
export class PTCL_S_Activity_ResetLimitChallengeFailNum extends struct(2703, () => ({ errorcode: int() })) {}

export class PTCL_C_Activity_SyncHuntingMatchData extends struct(147, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_SyncHuntingMatchData extends struct(693, () => ({
  error: int(),
  activityID: int(),
  _data: one(PTCL_T_Activity_HuntingMatch_Data),
})) {}

/**
 * The slots map to plain hero ids, while the sync reply returns hero records for the same slots. A
 * map taken from the reply must be reduced to ids before it is sent.
 */
export class PTCL_C_Activity_UpHuntingMatchHero extends struct(157, () => ({
  activityID: int(),
  /** Slot to hero id. */
  heroMap: map(int, int),
})) {}

export class PTCL_S_Activity_UpHuntingMatchHero extends struct(703, () => ({
  error: int(),
  activityID: int(),
})) {}

/**
 * As in the duel match, gem 7 is sent as a map from 0 to 7, not as a number.
 */
export class PTCL_C_Activity_UpHuntingMatchGem extends struct(156, () => ({
  activityID: int(),
  /** Key 0 holds the gem id. */
  gemMap: map(int, int),
})) {}

export class PTCL_S_Activity_UpHuntingMatchGem extends struct(702, () => ({
  error: int(),
  activityID: int(),
})) {}

export class PTCL_C_Activity_UpHuntingMatchRenew extends struct(158, () => ({
  activityID: int(),
  /** Renewal by item or by ad. */
  type: int(),
})) {}

/**
 * Returns type, which tells whether the item renewal or the advert renewal was used and so which
 * of the two reset counts has changed. The counts themselves are not included.
 */
export class PTCL_S_Activity_UpHuntingMatchRenew extends struct(704, () => ({
  error: int(),
  activityID: int(),
  type: int(),
})) {}

export class PTCL_C_Activity_ReceiveHuntingMatchPrize extends struct(119, () => ({
  activityID: int(),
  prizeID: int(),
})) {}

export class PTCL_S_Activity_ReceiveHuntingMatchPrize extends struct(661, () => ({
  error: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_GodVsDemon_SyncData extends struct(64, () => ({ activityID: int() })) {}

/**
 * The sync reply has activityID at the top, but the reply to signing up below has it inside
 * context. Handlers of this activity cannot share one way of reading it.
 */
export class PTCL_S_Activity_GodVsDemon_SyncData extends struct(606, () => ({
  errCode: int(),
  activityID: int(),
  data: one(PTCL_T_Activity_GodVsDemon_Data),
})) {}

export class PTCL_C_Activity_GodVsDemon_SignUp extends struct(62, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_GodVsDemon_SignUp extends struct(604, () => ({
  errCode: int(),
  context: one(PTCL_C_Activity_GodVsDemon_SignUp),
})) {}

export class PTCL_C_Activity_GodVsDemon_SociatyPlayerRank extends struct(63, () => ({ activityID: int() })) {}

/**
 * Names no activity, and its rows carry no place number. Keep the order of rankList, or sort it by
 * score, before numbering the rows.
 */
export class PTCL_S_Activity_GodVsDemon_SociatyPlayerRank extends struct(605, () => ({
  errCode: int(),
  sociatyName: text(),
  rankList: list(PTCL_T_Activity_GodVsDemon_Rank),
})) {}

export class PTCL_C_Activity_MatchGuessing_SyncData extends struct(91, () => ({ activityID: int() })) {}

/**
 * Two maps that belong together: the candidates with their player data, and the player's own
 * guesses. A candidate without a guess may have no entry in the second, so look it up with care.
 */
export class PTCL_S_Activity_MatchGuessing_SyncData extends struct(633, () => ({
  errCode: int(),
  activityID: int(),
  posData: map(int, PTCL_T_Activity_MatchGuessing_Position),
  guessingData: map(int, PTCL_T_Activity_MatchGuessing_Guess),
})) {}

/**
 * guessingNum is the stake of this call alone. After staking 3 and later 2 more, the second
 * request carries 2, not 5.
 */
export class PTCL_C_actiivty_MatchGuess extends struct(551, () => ({
  activityID: int(),
  /** Count staked now. */
  guessingNum: int(),
  posID: int(),
})) {}

export class PTCL_S_actiivty_MatchGuess extends struct(1144, () => ({
  errCode: int(),
  activityID: int(),
  posID: int(),
  guessingNum: int(),
})) {}

/**
 * Sends only the position. The stake is not repeated, because the server already holds it.
 */
export class PTCL_C_actiivty_MatchGuessing_ReceiveReward extends struct(552, () => ({
  activityID: int(),
  posID: int(),
})) {}

export class PTCL_S_actiivty_MatchGuessing_ReceiveReward extends struct(1145, () => ({
  errCode: int(),
  activityID: int(),
  posID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_BingoLuckDraw_GetLuckDrawData extends struct(20, () => ({
  activityID: int(),
})) {}

/**
 * The whole board arrives in _data, including the player's skipAnimation setting, which is changed
 * by a message of its own.
 */
export class PTCL_S_Activity_BingoLuckDraw_GetLuckDrawData extends struct(1159, () => ({
  errorcode: int(),
  activityID: int(),
  _data: one(PTCL_T_Activity_BingoLuckDraw_Data),
})) {}

/**
 * Sends no position, so the client cannot choose the cell. It learns the result from positionID in
 * the reply and can only then aim the animation.
 */
export class PTCL_C_Activity_BingoLuckDraw_LuckDrawCommonPrize extends struct(21, () => ({
  activityID: int(),
})) {}

export class PTCL_S_Activity_BingoLuckDraw_LuckDrawCommonPrize extends struct(1160, () => ({
  errorcode: int(),
  activityID: int(),
  positionID: int(),
  prizes: list(PTCL_T_Reward),
})) {}

/**
 * positionID is a line here, a key of bingoPrizes, while in the draw reply above the same name
 * means a cell of commonPrizes.
 */
export class PTCL_C_Activity_BingoLuckDraw_ReceiveBingoPrize extends struct(22, () => ({
  activityID: int(),
  /** Line id. */
  positionID: int(),
})) {}

export class PTCL_S_Activity_BingoLuckDraw_ReceiveBingoPrize extends struct(1161, () => ({
  errorcode: int(),
  activityID: int(),
  positionID: int(),
  prizes: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_BingoLuckDraw_ReceiveTotalLuckDrawNumPrize extends struct(23, () => ({
  activityID: int(),
  prizeID: int(),
})) {}

/**
 * Does not return prizeID, unlike the line reply, which returns its positionID. The milestone to
 * mark must be kept from the request.
 */
export class PTCL_S_Activity_BingoLuckDraw_ReceiveTotalLuckDrawNumPrize extends struct(1162, () => ({
  errorcode: int(),
  activityID: int(),
  prizes: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_BingoLuckDraw_RefreshLuckDraw extends struct(24, () => ({
  activityID: int(),
})) {}

/**
 * Refreshing can pay out prizes as well, so the handler has to show this list and not merely
 * reload the board.
 */
export class PTCL_S_Activity_BingoLuckDraw_RefreshLuckDraw extends struct(1163, () => ({
  errorcode: int(),
  activityID: int(),
  prizes: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_BingoLuckDraw_SetSkipAnimation extends struct(25, () => ({
  activityID: int(),
  skipAnimation: flag(),
})) {}

/**
 * Does not repeat the new setting, so the client has to go by the value it sent. The matching
 * reply of the layer draw does return it.
 */
export class PTCL_S_Activity_BingoLuckDraw_SetSkipAnimation extends struct(1164, () => ({
  errorcode: int(),
  activityID: int(),
})) {}

export class PTCL_C_Activity_LuckRaffle_GetData extends struct(84, () => ({ activityID: int() })) {}

/**
 * Has no error field. The two maps hold different records: milestones with a flag, and prizes with
 * the number of times they were received.
 */
export class PTCL_S_Activity_LuckRaffle_GetData extends struct(626, () => ({
  activityID: int(),
  totalNum: int(),
  dayNum: int(),
  replenishNum: int(),
  cdTime: int(),
  totalNumInfo: map(int, PTCL_T_Activity_LuckRaffle_TotalNum),
  luckRaffleInfo: map(int, PTCL_T_Activity_LuckRaffle_Prize),
})) {}

/**
 * Type 0 and type 1 use different allowances, so a failed free draw is no reason to try again with
 * 1 unasked.
 */
export class PTCL_C_Activity_LuckRaffle_LuckRaffle extends struct(85, () => ({
  activityID: int(),
  /** 0 free draw after a video ad, 1 make-up draw. */
  type: int(),
})) {}

/**
 * Returns only the id of the prize, not the rewards as the draws of other activities do. What to
 * show has to be looked up by prizeID.
 */
export class PTCL_S_Activity_LuckRaffle_LuckRaffle extends struct(627, () => ({
  errorCode: int(),
  activityID: int(),
  prizeID: int(),
})) {}

/**
 * num is the milestone's own total, not the player's: for the milestone at 10 draws it is 10, even
 * when totalNum already stands at 13.
 */
export class PTCL_C_Activity_LuckRaffle_ReceiveTotalNumPrize extends struct(86, () => ({
  activityID: int(),
  /** The milestone's total. */
  num: int(),
})) {}

export class PTCL_S_Activity_LuckRaffle_ReceiveTotalNumPrize extends struct(628, () => ({
  errorCode: int(),
  activityID: int(),
  prizes: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_LayerDraw_GetData extends struct(70, () => ({ activityID: int() })) {}

/**
 * Layers belong to the round in roundNum, which starts at 1. roundPrizeInfo covers rounds, not
 * layers, and its entries are claimed with a round number.
 */
export class PTCL_S_Activity_LayerDraw_GetData extends struct(612, () => ({
  errCode: int(),
  activityID: int(),
  /** From 1. */
  roundNum: int(),
  layersDat: map(int, PTCL_T_Activity_LayerDraw_Layer),
  roundPrizeInfo: map(int, PTCL_T_Activity_ReceiveState),
  bSkipAnim: flag(),
})) {}

/**
 * Neither a layer nor a cell is sent. Both come back in the reply and tell where the draw landed.
 */
export class PTCL_C_Activity_LayerDraw_LuckDraw extends struct(71, () => ({
  activityID: int(),
  drawNum: int(),
})) {}

/**
 * layer and position together name one cell: layer 2 and position 1 mean the first cell of the
 * second key in layersDat. There is only one pair, whatever drawNum was.
 */
export class PTCL_S_Activity_LayerDraw_LuckDraw extends struct(613, () => ({
  errCode: int(),
  activityID: int(),
  layer: int(),
  /** Cell, from 1. */
  position: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_LayerDraw_ReceiveRoundPrize extends struct(72, () => ({
  activityID: int(),
  round: int(),
})) {}

export class PTCL_S_Activity_LayerDraw_ReceiveRoundPrize extends struct(614, () => ({
  errCode: int(),
  activityID: int(),
  round: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_LayerDraw_EnterNextRound extends struct(69, () => ({ activityID: int() })) {}

/**
 * Does not contain the new round's layers, so the board has to be requested again after a success.
 */
export class PTCL_S_Activity_LayerDraw_EnterNextRound extends struct(611, () => ({
  errCode: int(),
  activityID: int(),
})) {}

export class PTCL_C_Activity_LayerDraw_SetSkipAnim extends struct(73, () => ({
  activityID: int(),
  bSkipAnim: flag(),
})) {}

/**
 * Returns the setting, so the handler can store the confirmed value instead of the one it asked
 * for.
 */
export class PTCL_S_Activity_LayerDraw_SetSkipAnim extends struct(615, () => ({
  errCode: int(),
  activityID: int(),
  bSkipAnim: flag(),
})) {}

export class PTCL_C_Activity_BraveTreasure_SyncData extends struct(30, () => ({ activityID: int() })) {}

/**
 * freeTimes counts the free draws used, not those left, so what remains is the daily allowance
 * minus this number: with 1 allowed and freeTimes 1, none is left.
 */
export class PTCL_S_Activity_BraveTreasure_SyncData extends struct(1169, () => ({
  errCode: int(),
  activityID: int(),
  /** Free draws used today. */
  freeTimes: int(),
  totalTimes: int(),
  /** Group to its pity count. */
  protectList: map(int, int),
  drawNumPrize: map(int, PTCL_T_Activity_PrizeReceiveFlag),
})) {}

/**
 * The number doubles as a choice of payment. 0 asks for the free draw, while 1 asks for one paid
 * draw, so a default of 0 does not mean no draw at all.
 */
export class PTCL_C_Activity_BraveTreasure_LuckDraw extends struct(28, () => ({
  activityID: int(),
  /** 0 free, else the number of draws. */
  drawNum: int(),
})) {}

/**
 * groupIds keeps the draw order, so sorting it or removing repeated groups would break the match
 * between a draw and its animation step.
 */
export class PTCL_S_Activity_BraveTreasure_LuckDraw extends struct(1167, () => ({
  errCode: int(),
  activityID: int(),
  /** Groups won, in draw order. */
  groupIds: list(int),
  rewards: list(PTCL_T_Reward),
})) {}

/**
 * drawNum has another meaning here than in the draw request: it names the milestone, a key of
 * drawNumPrize, and not a number of draws to make.
 */
export class PTCL_C_Activity_BraveTreasure_ReceiveDrawNumPrize extends struct(29, () => ({
  activityID: int(),
  drawNum: int(),
})) {}

export class PTCL_S_Activity_BraveTreasure_ReceiveDrawNumPrize extends struct(1168, () => ({
  errCode: int(),
  activityID: int(),
  drawNum: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_BraveTreasure_GetNoticeList extends struct(27, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_BraveTreasure_GetNoticeList extends struct(1166, () => ({
  errCode: int(),
  activityID: int(),
  /** Player name and prize name, comma between. */
  notices: list(text),
})) {}

export class PTCL_C_Activity_LuckyTroupe_GetData extends struct(88, () => ({ activityID: int() })) {}

/**
 * Keeps two round numbers, currRound and realRound, that need not agree, and the layer in
 * currIndex. Cells are reached through indexData by layer and then by position.
 */
export class PTCL_S_Activity_LuckyTroupe_GetData extends struct(630, () => ({
  errorcode: int(),
  activityID: int(),
  currRound: int(),
  realRound: int(),
  /** Layer drawn on. */
  currIndex: int(),
  costNum: int(),
  specialPrize: map(int, PTCL_T_Activity_LuckyTroupe_SpecialPrize),
  /** Layer to its cells. */
  indexData: map(int, PTCL_T_Activity_LuckyTroupe_Index),
  prizeData: map(int, PTCL_T_Activity_LuckyTroupe_StagePrize),
})) {}

export class PTCL_C_Activity_LuckyTroupe_DrawPrize extends struct(87, () => ({
  activityID: int(),
  drawIndex: int(),
})) {}

/**
 * Tells the cell as posID but not the layer, so the handler has to combine it with the layer it
 * knew when it asked.
 */
export class PTCL_S_Activity_LuckyTroupe_DrawPrize extends struct(629, () => ({
  errorcode: int(),
  activityID: int(),
  posID: int(),
  prizes: list(PTCL_T_Reward),
})) {}

/**
 * Serves the stage prizes of prizeData only. The wish prize has ids of its own and is set with the
 * request below.
 */
export class PTCL_C_Activity_LuckyTroupe_ReceivePrize extends struct(89, () => ({
  activityID: int(),
  /** Stage prize id. */
  prizeID: int(),
})) {}

export class PTCL_S_Activity_LuckyTroupe_ReceivePrize extends struct(631, () => ({
  errorcode: int(),
  activityID: int(),
  prizes: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_LuckyTroupe_SetSpecialPrize extends struct(90, () => ({
  activityID: int(),
  /** Wish prize id. */
  specialPrizeID: int(),
})) {}

export class PTCL_S_Activity_LuckyTroupe_SetSpecialPrize extends struct(632, () => ({
  errorcode: int(),
  activityID: int(),
})) {}

export class PTCL_C_Activity_BlindBoxSyncData extends struct(26, () => ({ activityID: int() })) {}

/**
 * prizes holds figure records here, while other replies use the same field name for lists of
 * PTCL_T_Reward. It must not be passed to code that shows rewards.
 */
export class PTCL_S_Activity_BlindBoxSyncData extends struct(1165, () => ({
  errCode: int(),
  activityID: int(),
  /** Figures won. */
  prizes: list(PTCL_T_Activity_BlindBox_Figure),
})) {}

export class PTCL_C_Acticity_Festival_SyncFestivalData extends struct(5, () => ({ activityID: int() })) {}

/**
 * TotalScore is written with a capital, unlike the fields around it, and reading it in lower case
 * gives undefined.
 */
export class PTCL_S_Acticity_Festival_SyncFestivalData extends struct(1151, () => ({
  error: int(),
  activityID: int(),
  TotalScore: int(),
  /** Point prize to its state. */
  pointReward: map(int, PTCL_T_Activity_PrizeReceive),
})) {}

export class PTCL_C_Acticity_Festival_IncreasePoints extends struct(3, () => ({ activityID: int() })) {}

/**
 * Brings the new total and the multiplier, so the score can be refreshed from this reply without
 * another sync.
 */
export class PTCL_S_Acticity_Festival_IncreasePoints extends struct(1149, () => ({
  error: int(),
  activityID: int(),
  TotalScore: int(),
  Multiple: int(),
})) {}

/**
 * prizeID is a key of pointReward. The reply does not return it, so it must be kept until the
 * answer arrives.
 */
export class PTCL_C_Acticity_Festival_ReceivePointsReward extends struct(4, () => ({
  activityID: int(),
  prizeID: int(),
})) {}

export class PTCL_S_Acticity_Festival_ReceivePointsReward extends struct(1150, () => ({
  error: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Acticity_Festival_DrawPrize extends struct(2, () => ({ activityID: int() })) {}

export class PTCL_S_Acticity_Festival_DrawPrize extends struct(1148, () => ({
  error: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_BattlePassSyncData extends struct(19, () => ({ activityID: int() })) {}

/**
 * The two reward maps use different records. Level rewards have the numeric isReceive, while the
 * raffle slots use the flag record from the records module. Slots count from 1, so a
 * lastRaffleReward of 0 names no slot.
 */
export class PTCL_S_Activity_BattlePassSyncData extends struct(1158, () => ({
  activityID: int(),
  nExp: int(),
  /** 1 once the advanced pass is bought. */
  isRecharge: int(),
  /** Level rewards taken. */
  levelRewardInfo: map(int, PTCL_T_Activity_PrizeReceive),
  raffleNum: int(),
  raffleRound: int(),
  /** Slot won last, from 1. */
  lastRaffleReward: int(),
  raffleInfo: map(int, PTCL_T_Activity_PrizeReceiveFlag),
})) {}

export class PTCL_C_Activity_BattlePassLevelUp extends struct(15, () => ({ activityID: int() })) {}

/**
 * Confirms the level without returning nExp, so the experience shown must come from a later sync.
 */
export class PTCL_S_Activity_BattlePassLevelUp extends struct(1154, () => ({
  errorcode: int(),
  activityID: int(),
})) {}

/**
 * rewardID and isAll travel together. As callers set isAll, a handler should take what was granted
 * from the reply's rewards and not from the rewardID that was sent.
 */
export class PTCL_C_Activity_BattlePassReceiveLevelReward extends struct(18, () => ({
  activityID: int(),
  rewardID: int(),
  /** Callers pass true. */
  isAll: flag(),
})) {}

export class PTCL_S_Activity_BattlePassReceiveLevelReward extends struct(1157, () => ({
  errorcode: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_BattlePassRaffle extends struct(16, () => ({
  activityID: int(),
  /** The player skips the draw animation. */
  isSkip: flag(),
})) {}

/**
 * isSkip comes back, so the handler can decide whether to play the animation without asking for
 * the setting again. prizeID counts from 1 and must be lowered by one to index an array: slot 1 is
 * element 0.
 */
export class PTCL_S_Activity_BattlePassRaffle extends struct(1155, () => ({
  errorcode: int(),
  activityID: int(),
  isSkip: flag(),
  /** Slot of the prize, from 1. */
  prizeID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_BattlePassRaffleReset extends struct(17, () => ({
  activityID: int(),
  /** Callers pass true. */
  isReset: flag(),
})) {}

/**
 * Confirms the reset but returns neither the new raffleRound nor the emptied slots; those come
 * with the pass data.
 */
export class PTCL_S_Activity_BattlePassRaffleReset extends struct(1156, () => ({
  errorcode: int(),
  activityID: int(),
})) {}

export class PTCL_C_Activity_RandShopSync extends struct(103, () => ({ activityID: int() })) {}

/**
 * Both shops come in one map, so a refresh of the view has to read key 1 and key 2. Each shop in
 * turn maps places to goods.
 */
export class PTCL_S_Activity_RandShopSync extends struct(645, () => ({
  errCode: int(),
  activityID: int(),
  dayRefreshNum: int(),
  /** 1 recommended shop, 2 normal shop. */
  data: map(int, PTCL_T_Activity_RandShop_Shop),
})) {}

/**
 * type chooses the shop and pos the place in it. Type 2 with pos 3 buys what lies under key 3 of
 * the shop under key 2, so both must come from the same view of the data.
 */
export class PTCL_C_Activity_RandShopBuy extends struct(101, () => ({
  activityID: int(),
  /** Place from 1. */
  pos: int(),
  /** 1 or 2. */
  type: int(),
})) {}

/**
 * The list is named reward, in the singular, unlike the rewards of most claims here.
 */
export class PTCL_S_Activity_RandShopBuy extends struct(643, () => ({
  errCode: int(),
  activityID: int(),
  reward: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_RandShopRefresh extends struct(102, () => ({ activityID: int() })) {}

/**
 * Returns no goods. The places shown before are out of date after a success, so the shop data must
 * be fetched before the next purchase by place.
 */
export class PTCL_S_Activity_RandShopRefresh extends struct(644, () => ({
  errCode: int(),
  activityID: int(),
})) {}

/**
 * Sends no amount, so the client cannot ask for a particular sum. Which withdrawal is due follows
 * from the number already made.
 */
export class PTCL_C_Activity_QQNewYearCashOut extends struct(5401, () => ({ activityID: int() })) {}

export class PTCL_S_Activity_QQNewYearCashOut extends struct(5402, () => ({
  errorcode: int(),
  activityID: int(),
  rewards: list(PTCL_T_Reward),
})) {}

export class PTCL_C_Activity_SyncQQNewYearCashInfo extends struct(150, () => ({ activityID: int() })) {}

/**
 * Has no error field. Both lists are wrapped in a record, so the entries lie in cashOutData.data
 * and achieveData.data, with their amounts in hundredths.
 */
export class PTCL_S_Activity_SyncQQNewYearCashInfo extends struct(695, () => ({
  activityID: int(),
  /** Withdrawals made. */
  receiveNum: int(),
  cashOutData: one(PTCL_T_Activity_QQNewYear_CashList),
  achieveData: one(PTCL_T_Activity_QQNewYear_CashList),
  participantsNum: int(),
})) {}

/**
 * Each key is the name by which callers send and handlers receive, and each number ties that name
 * to its classes. request is used mostly for reading and for the two skip settings, action for
 * claims, draws and changes, and push takes a single class because the client sends nothing. Most
 * numbers follow the order of the list, but two do not, so they must be copied and never counted
 * on. A new pair needs its entry here, or its classes stay unused.
 */
export const activity = {
  Activity_ReceiveGoldenLeagueDayPrize: action(
    4000031,
    PTCL_C_Activity_ReceiveGoldenLeagueDayPrize,
    PTCL_S_Activity_ReceiveGoldenLeagueDayPrize,
  ),
  Activity_SyncTotalGivePrize: request(
    4000038,
    PTCL_C_Activity_SyncTotalGivePrize,
    PTCL_S_Activity_SyncTotalGivePrize,
  ),
  Activity_ReceiveTotalGivePrize: action(
    4000039,
    PTCL_C_Activity_ReceiveTotalGivePrize,
    PTCL_S_Activity_ReceiveTotalGivePrize,
  ),
  Activity_SyncActivityOldRoleBackData: request(
    4000049,
    PTCL_C_Activity_SyncActivityOldRoleBackData,
    PTCL_S_Activity_SyncActivityOldRoleBackData,
  ),
  Activity_ReceiveActivityOldRoleBackPrize: action(
    4000050,
    PTCL_C_Activity_ReceiveActivityOldRoleBackPrize,
    PTCL_S_Activity_ReceiveActivityOldRoleBackPrize,
  ),
  Activity_ReceiveGoldenLeagueWinNumPrize: action(
    4000051,
    PTCL_C_Activity_ReceiveGoldenLeagueWinNumPrize,
    PTCL_S_Activity_ReceiveGoldenLeagueWinNumPrize,
  ),
  Activity_GetLayerTaskData: request(
    4000057,
    PTCL_C_Activity_GetLayerTaskData,
    PTCL_S_Activity_GetLayerTaskData,
  ),
  Activity_ReceiveStageRewardPrize: action(
    4000071,
    PTCL_C_Activity_ReceiveStageRewardPrize,
    PTCL_S_Activity_ReceiveStageRewardPrize,
  ),
  Activity_SyncBenedictionData: request(
    4000084,
    PTCL_C_Activity_SyncBenedictionData,
    PTCL_S_Activity_SyncBenedictionData,
  ),
  Activity_ReceiveBenediction: action(
    4000085,
    PTCL_C_Activity_ReceiveBenediction,
    PTCL_S_Activity_ReceiveBenediction,
  ),
  Activity_SyncTotalDayRecharge: request(
    4000093,
    PTCL_C_Activity_SyncTotalDayRecharge,
    PTCL_S_Activity_SyncTotalDayRecharge,
  ),
  Acticity_ReceiveTotalDayRechargeFinalPrize: action(
    4000095,
    PTCL_C_Activity_ReceiveTotalDayRechargeFinalPrize,
    PTCL_S_Activity_ReceiveTotalDayRechargeFinalPrize,
  ),
  Acticity_SendTotalDayRechargePrize: action(
    4000096,
    PTCL_C_Activity_SendTotalDayRechargePrize,
    PTCL_S_Activity_SendTotalDayRechargePrize,
  ),
  Activity_DuelMatch_SyncData: request(
    4000136,
    PTCL_C_Activity_DuelMatch_SyncData,
    PTCL_S_Activity_DuelMatch_SyncData,
  ),
  Activity_DuelMatch_UpHero: action(
    4000137,
    PTCL_C_Activity_DuelMatch_UpHero,
    PTCL_S_Activity_DuelMatch_UpHero,
  ),
  Activity_DuelMatch_UpGem: action(4000139, PTCL_C_Activity_DuelMatch_UpGem, PTCL_S_Activity_DuelMatch_UpGem),
  Activity_DuelMatch_Receive_Reward: action(
    4000140,
    PTCL_C_Activity_DuelMatch_Receive_Reward,
    PTCL_S_Activity_DuelMatch_Receive_Reward,
  ),
  Activity_SyncActivityData: push(4000168, PTCL_S_Activity_SyncActivityData),
  Activity_SyncActivityItemData: push(4000169, PTCL_S_Activity_SyncActivityItemData),
  Activity_GetClientUseData: request(
    4000170,
    PTCL_C_Activity_GetClientUseData,
    PTCL_S_Activity_GetClientUseData,
  ),
  Activity_GetRechargeRandomChooseData: request(
    4000173,
    PTCL_S_Activity_GetRechargeRandomChooseData,
    PTCL_S_Activity_GetRechargeRandomChooseData,
  ),
  Activity_RechargeRandomChoosePrize: push(4000174, PTCL_S_Activity_RechargeRandomChoosePrize),
  Activity_SetTotalDayRechargeHero: action(
    4000175,
    PTCL_C_Activity_SetTotalDayRechargeHero,
    PTCL_S_Activity_SetTotalDayRechargeHero,
  ),
  Acticity_AccumulateRechargeRankList_SyncRechargeData: request(
    4000176,
    PTCL_C_Acticity_AccumulateRechargeRankList_SyncRechargeData,
    PTCL_S_Acticity_AccumulateRechargeRankList_SyncRechargeData,
  ),
  Acticity_AccumulateRechargeRankList_ReceiveRechargeReward: action(
    4000177,
    PTCL_C_Acticity_AccumulateRechargeRankList_ReceiveRechargeReward,
    PTCL_S_Acticity_AccumulateRechargeRankList_ReceiveRechargeReward,
  ),
  Activity_LimitedTimeSecKill_SyncData: request(
    4000178,
    PTCL_C_Activity_LimitedTimeSecKill_SyncData,
    PTCL_S_Activity_LimitedTimeSecKill_SyncData,
  ),
  Activity_Carnival_SyncActivityRoleData: request(
    4000179,
    PTCL_C_Activity_Carnival_SyncActivityRoleData,
    PTCL_S_Activity_Carnival_SyncActivityRoleData,
  ),
  Activity_NewGrowthFund_SyncData: request(
    4000180,
    PTCL_C_Activity_NewGrowthFund_SyncData,
    PTCL_S_Activity_NewGrowthFund_SyncData,
  ),
  Activity_NewGrowthFund_ReceivePrize: action(
    4000181,
    PTCL_C_Activity_NewGrowthFund_ReceivePrize,
    PTCL_S_Activity_NewGrowthFund_ReceivePrize,
  ),
  Activity_NewFirstRecharge_GetData: request(
    4000182,
    PTCL_C_Activity_NewFirstRecharge_GetData,
    PTCL_S_Activity_NewFirstRecharge_GetData,
  ),
  Activity_NewFirstRecharge_ReceivePrize: action(
    4000183,
    PTCL_C_Activity_NewFirstRecharge_ReceivePrize,
    PTCL_S_Activity_NewFirstRecharge_ReceivePrize,
  ),
  Activity_CoinRecharge_SyncData: request(
    4000184,
    PTCL_C_Activity_CoinRecharge_SyncData,
    PTCL_S_Activity_CoinRecharge_SyncData,
  ),
  Activity_CoinRecharge_ReceivePrize: action(
    4000185,
    PTCL_C_Activity_CoinRecharge_ReceivePrize,
    PTCL_S_Activity_CoinRecharge_ReceivePrize,
  ),
  Activity_GetRandomPrizeData: request(
    4000186,
    PTCL_C_Activity_GetRandomPrizeData,
    PTCL_S_Activity_GetRandomPrizeData,
  ),
  Activity_ReceiveRandomPrize: action(
    4000187,
    PTCL_C_Activity_ReceiveRandomPrize,
    PTCL_S_Activity_ReceiveRandomPrize,
  ),
  Activity_NewPlayer_GetData: request(
    4000188,
    PTCL_C_Activity_NewPlayer_GetData,
    PTCL_S_Activity_NewPlayer_GetData,
  ),
  Activity_NewPlayer_ReceivePrize: action(
    4000189,
    PTCL_C_Activity_NewPlayer_ReceivePrize,
    PTCL_S_Activity_NewPlayer_ReceivePrize,
  ),
  Activity_SyncSignInData: request(4000190, PTCL_C_Activity_SyncSignInData, PTCL_S_Activity_SyncSignInData),
  Activity_ReceiveSignInPrize: action(
    4000191,
    PTCL_C_Activity_ReceiveSignInPrize,
    PTCL_S_Activity_ReceiveSignInPrize,
  ),
  Activity_ReplenishReceiveSignInPrize: action(
    4000192,
    PTCL_C_Activity_ReplenishReceiveSignInPrize,
    PTCL_S_Activity_ReplenishReceiveSignInPrize,
  ),
  Activity_ReceiveLayerTaskLayerPrize: action(
    4000193,
    PTCL_C_Activity_ReceiveLayerTaskLayerPrize,
    PTCL_S_Activity_ReceiveLayerTaskLayerPrize,
  ),
  Activity_GetStageRewardData: request(
    4000194,
    PTCL_C_Activity_GetStageRewardData,
    PTCL_S_Activity_GetStageRewardData,
  ),
  Activity_GetGoldenLeagueData: request(
    4000195,
    PTCL_C_Activity_GetGoldenLeagueData,
    PTCL_S_Activity_GetGoldenLeagueData,
  ),
  Activity_GetMirrorArenaData: request(
    4000196,
    PTCL_C_Activity_GetMirrorArenaData,
    PTCL_S_Activity_GetMirrorArenaData,
  ),
  Activity_GetCooperationData: request(
    4000197,
    PTCL_C_Activity_GetCooperationData,
    PTCL_S_Activity_GetCooperationData,
  ),
  Activity_ReceiveCooperationChallengeReward: action(
    4000198,
    PTCL_C_Activity_ReceiveCooperationChallengeReward,
    PTCL_S_Activity_ReceiveCooperationChallengeReward,
  ),
  Activity_ReceiveCooperationCumulativeLayersReward: action(
    4000199,
    PTCL_C_Activity_ReceiveCooperationCumulativeLayersReward,
    PTCL_S_Activity_ReceiveCooperationCumulativeLayersReward,
  ),
  Activity_BuyCooperationNum: action(
    4000200,
    PTCL_C_Activity_BuyCooperationNum,
    PTCL_S_Activity_BuyCooperationNum,
  ),
  Activity_AddCooperationNum: action(
    4000201,
    PTCL_C_Activity_AddCooperationNum,
    PTCL_S_Activity_AddCooperationNum,
  ),
  Activity_Cooperation_SelectHeroTeam: action(
    4000202,
    PTCL_C_Activity_Cooperation_SelectHeroTeam,
    PTCL_S_Activity_Cooperation_SelectHeroTeam,
  ),
  Activity_GetRandomArenaData: request(
    4000204,
    PTCL_C_Activity_GetRandomArenaData,
    PTCL_S_Activity_GetRandomArenaData,
  ),
  Activity_TakeRandomArenaTicket: action(
    4000205,
    PTCL_C_Activity_TakeRandomArenaTicket,
    PTCL_S_Activity_TakeRandomArenaTicket,
  ),
  Activity_UpRandomArenaHero: action(
    4000206,
    PTCL_C_Activity_UpRandomArenaHero,
    PTCL_S_Activity_UpRandomArenaHero,
  ),
  Activity_ReceiveRandomArenaPrize: action(
    4000207,
    PTCL_C_Activity_ReceiveRandomArenaPrize,
    PTCL_S_Activity_ReceiveRandomArenaPrize,
  ),
  Activity_RandomArenaEnd: action(4000208, PTCL_C_Activity_RandomArenaEnd, PTCL_S_Activity_RandomArenaEnd),
  Activity_RandomArenaGiveUp: action(
    4000209,
    PTCL_C_Activity_RandomArenaGiveUp,
    PTCL_S_Activity_RandomArenaGiveUp,
  ),
  Activity_SyncLimitChallengeData: request(
    4000210,
    PTCL_C_Activity_SyncLimitChallengeData,
    PTCL_S_Activity_SyncLimitChallengeData,
  ),
  Activity_JoinLimitChallenge: action(
    4000211,
    PTCL_C_Activity_JoinLimitChallenge,
    PTCL_S_Activity_JoinLimitChallenge,
  ),
  Activity_ReceiveLimitChallengePrize: action(
    4000212,
    PTCL_C_Activity_ReceiveLimitChallengePrize,
    PTCL_S_Activity_ReceiveLimitChallengePrize,
  ),
  Activity_ResetLimitChallengeFailNum: action(
    4027001,
    PTCL_C_Activity_ResetLimitChallengeFailNum,
    PTCL_S_Activity_ResetLimitChallengeFailNum,
  ),
  Activity_SyncHuntingMatchData: request(
    4000213,
    PTCL_C_Activity_SyncHuntingMatchData,
    PTCL_S_Activity_SyncHuntingMatchData,
  ),
  Activity_UpHuntingMatchHero: action(
    4000214,
    PTCL_C_Activity_UpHuntingMatchHero,
    PTCL_S_Activity_UpHuntingMatchHero,
  ),
  Activity_UpHuntingMatchGem: action(
    4000215,
    PTCL_C_Activity_UpHuntingMatchGem,
    PTCL_S_Activity_UpHuntingMatchGem,
  ),
  Activity_UpHuntingMatchRenew: action(
    4000217,
    PTCL_C_Activity_UpHuntingMatchRenew,
    PTCL_S_Activity_UpHuntingMatchRenew,
  ),
  Activity_ReceiveHuntingMatchPrize: action(
    4000218,
    PTCL_C_Activity_ReceiveHuntingMatchPrize,
    PTCL_S_Activity_ReceiveHuntingMatchPrize,
  ),
  Activity_GodVsDemon_SyncData: request(
    4000219,
    PTCL_C_Activity_GodVsDemon_SyncData,
    PTCL_S_Activity_GodVsDemon_SyncData,
  ),
  Activity_GodVsDemon_SignUp: action(
    4000220,
    PTCL_C_Activity_GodVsDemon_SignUp,
    PTCL_S_Activity_GodVsDemon_SignUp,
  ),
  Activity_GodVsDemon_SociatyPlayerRank: action(
    4000222,
    PTCL_C_Activity_GodVsDemon_SociatyPlayerRank,
    PTCL_S_Activity_GodVsDemon_SociatyPlayerRank,
  ),
  Activity_MatchGuessing_SyncData: request(
    4000223,
    PTCL_C_Activity_MatchGuessing_SyncData,
    PTCL_S_Activity_MatchGuessing_SyncData,
  ),
  actiivty_MatchGuess: action(4000224, PTCL_C_actiivty_MatchGuess, PTCL_S_actiivty_MatchGuess),
  actiivty_MatchGuessing_ReceiveReward: action(
    4000225,
    PTCL_C_actiivty_MatchGuessing_ReceiveReward,
    PTCL_S_actiivty_MatchGuessing_ReceiveReward,
  ),
  Activity_BingoLuckDraw_GetLuckDrawData: request(
    4000226,
    PTCL_C_Activity_BingoLuckDraw_GetLuckDrawData,
    PTCL_S_Activity_BingoLuckDraw_GetLuckDrawData,
  ),
  Activity_BingoLuckDraw_LuckDrawCommonPrize: action(
    4000227,
    PTCL_C_Activity_BingoLuckDraw_LuckDrawCommonPrize,
    PTCL_S_Activity_BingoLuckDraw_LuckDrawCommonPrize,
  ),
  Activity_BingoLuckDraw_ReceiveBingoPrize: action(
    4000228,
    PTCL_C_Activity_BingoLuckDraw_ReceiveBingoPrize,
    PTCL_S_Activity_BingoLuckDraw_ReceiveBingoPrize,
  ),
  Activity_BingoLuckDraw_ReceiveTotalLuckDrawNumPrize: action(
    4000229,
    PTCL_C_Activity_BingoLuckDraw_ReceiveTotalLuckDrawNumPrize,
    PTCL_S_Activity_BingoLuckDraw_ReceiveTotalLuckDrawNumPrize,
  ),
  Activity_BingoLuckDraw_RefreshLuckDraw: action(
    4000230,
    PTCL_C_Activity_BingoLuckDraw_RefreshLuckDraw,
    PTCL_S_Activity_BingoLuckDraw_RefreshLuckDraw,
  ),
  Activity_BingoLuckDraw_SetSkipAnimation: request(
    4000231,
    PTCL_C_Activity_BingoLuckDraw_SetSkipAnimation,
    PTCL_S_Activity_BingoLuckDraw_SetSkipAnimation,
  ),
  Activity_LuckRaffle_GetData: request(
    4000232,
    PTCL_C_Activity_LuckRaffle_GetData,
    PTCL_S_Activity_LuckRaffle_GetData,
  ),
  Activity_LuckRaffle_LuckRaffle: action(
    4000233,
    PTCL_C_Activity_LuckRaffle_LuckRaffle,
    PTCL_S_Activity_LuckRaffle_LuckRaffle,
  ),
  Activity_LuckRaffle_ReceiveTotalNumPrize: action(
    4000234,
    PTCL_C_Activity_LuckRaffle_ReceiveTotalNumPrize,
    PTCL_S_Activity_LuckRaffle_ReceiveTotalNumPrize,
  ),
  Activity_LayerDraw_GetData: request(
    4000235,
    PTCL_C_Activity_LayerDraw_GetData,
    PTCL_S_Activity_LayerDraw_GetData,
  ),
  Activity_LayerDraw_LuckDraw: action(
    4000236,
    PTCL_C_Activity_LayerDraw_LuckDraw,
    PTCL_S_Activity_LayerDraw_LuckDraw,
  ),
  Activity_LayerDraw_ReceiveRoundPrize: action(
    4000237,
    PTCL_C_Activity_LayerDraw_ReceiveRoundPrize,
    PTCL_S_Activity_LayerDraw_ReceiveRoundPrize,
  ),
  Activity_LayerDraw_EnterNextRound: action(
    4000238,
    PTCL_C_Activity_LayerDraw_EnterNextRound,
    PTCL_S_Activity_LayerDraw_EnterNextRound,
  ),
  Activity_LayerDraw_SetSkipAnim: request(
    4000239,
    PTCL_C_Activity_LayerDraw_SetSkipAnim,
    PTCL_S_Activity_LayerDraw_SetSkipAnim,
  ),
  /** Serves the brave treasure and the lucky turntable, told apart by the client type of activityID. */
  Activity_BraveTreasure_SyncData: request(
    4000240,
    PTCL_C_Activity_BraveTreasure_SyncData,
    PTCL_S_Activity_BraveTreasure_SyncData,
  ),
  /** Serves the brave treasure and the lucky turntable, told apart by the client type of activityID. */
  Activity_BraveTreasure_LuckDraw: action(
    4000241,
    PTCL_C_Activity_BraveTreasure_LuckDraw,
    PTCL_S_Activity_BraveTreasure_LuckDraw,
  ),
  /** Serves the brave treasure and the lucky turntable, told apart by the client type of activityID. */
  Activity_BraveTreasure_ReceiveDrawNumPrize: action(
    4000242,
    PTCL_C_Activity_BraveTreasure_ReceiveDrawNumPrize,
    PTCL_S_Activity_BraveTreasure_ReceiveDrawNumPrize,
  ),
  Activity_BraveTreasure_GetNoticeList: request(
    4000243,
    PTCL_C_Activity_BraveTreasure_GetNoticeList,
    PTCL_S_Activity_BraveTreasure_GetNoticeList,
  ),
  Activity_LuckyTroupe_GetData: request(
    4000244,
    PTCL_C_Activity_LuckyTroupe_GetData,
    PTCL_S_Activity_LuckyTroupe_GetData,
  ),
  Activity_LuckyTroupe_DrawPrize: action(
    4000245,
    PTCL_C_Activity_LuckyTroupe_DrawPrize,
    PTCL_S_Activity_LuckyTroupe_DrawPrize,
  ),
  Activity_LuckyTroupe_ReceivePrize: action(
    4000246,
    PTCL_C_Activity_LuckyTroupe_ReceivePrize,
    PTCL_S_Activity_LuckyTroupe_ReceivePrize,
  ),
  Activity_LuckyTroupe_SetSpecialPrize: action(
    4000247,
    PTCL_C_Activity_LuckyTroupe_SetSpecialPrize,
    PTCL_S_Activity_LuckyTroupe_SetSpecialPrize,
  ),
  Activity_BlindBoxSyncData: request(
    4000248,
    PTCL_C_Activity_BlindBoxSyncData,
    PTCL_S_Activity_BlindBoxSyncData,
  ),
  Acticity_Festival_SyncFestivalData: request(
    4000250,
    PTCL_C_Acticity_Festival_SyncFestivalData,
    PTCL_S_Acticity_Festival_SyncFestivalData,
  ),
  Acticity_Festival_IncreasePoints: action(
    4000251,
    PTCL_C_Acticity_Festival_IncreasePoints,
    PTCL_S_Acticity_Festival_IncreasePoints,
  ),
  Acticity_Festival_ReceivePointsReward: action(
    4000252,
    PTCL_C_Acticity_Festival_ReceivePointsReward,
    PTCL_S_Acticity_Festival_ReceivePointsReward,
  ),
  Acticity_Festival_DrawPrize: action(
    4000253,
    PTCL_C_Acticity_Festival_DrawPrize,
    PTCL_S_Acticity_Festival_DrawPrize,
  ),
  Activity_BattlePassSyncData: request(
    4000254,
    PTCL_C_Activity_BattlePassSyncData,
    PTCL_S_Activity_BattlePassSyncData,
  ),
  Activity_BattlePassLevelUp: action(
    4000255,
    PTCL_C_Activity_BattlePassLevelUp,
    PTCL_S_Activity_BattlePassLevelUp,
  ),
  Activity_BattlePassReceiveLevelReward: action(
    4000256,
    PTCL_C_Activity_BattlePassReceiveLevelReward,
    PTCL_S_Activity_BattlePassReceiveLevelReward,
  ),
  Activity_BattlePassRaffle: action(
    4000257,
    PTCL_C_Activity_BattlePassRaffle,
    PTCL_S_Activity_BattlePassRaffle,
  ),
  Activity_BattlePassRaffleReset: action(
    4000258,
    PTCL_C_Activity_BattlePassRaffleReset,
    PTCL_S_Activity_BattlePassRaffleReset,
  ),
  Activity_RandShopSync: request(4000259, PTCL_C_Activity_RandShopSync, PTCL_S_Activity_RandShopSync),
  Activity_RandShopBuy: action(4000260, PTCL_C_Activity_RandShopBuy, PTCL_S_Activity_RandShopBuy),
  Activity_RandShopRefresh: action(4000261, PTCL_C_Activity_RandShopRefresh, PTCL_S_Activity_RandShopRefresh),
  /** Makes the next withdrawal. */
  Activity_QQNewYearCashOut: action(
    4000540,
    PTCL_C_Activity_QQNewYearCashOut,
    PTCL_S_Activity_QQNewYearCashOut,
  ),
  Activity_SyncQQNewYearCashInfo: request(
    4000262,
    PTCL_C_Activity_SyncQQNewYearCashInfo,
    PTCL_S_Activity_SyncQQNewYearCashInfo,
  ),
}

/**
 * Joins the recharge messages to this table, so that callers send both through one object. Where
 * both tables have the same key, the one from activityrecharge wins, because it is spread last.
 */
export const SendActivity = sender({ ...activity, ...activityrecharge })
/**
 * Built from this module's table alone, not from the joined one, so the messages of
 * activityrecharge are not received through this object. Handlers for those must not be looked for
 * here, although the sending side offers both.
 */
export const RecieveActivity = receiver(activity)
