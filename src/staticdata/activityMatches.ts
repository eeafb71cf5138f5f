import { drops, StructBattlePassRaffleInfo } from './cells'
import { flag, ints, key, list, number, text, word } from './columns'
import { table } from './table'

// Battle pass, match and hero activities.

export class ActivityBattlePassLevelRewardTableData extends table('ActivityBattlePassLevelRewardTableData', {
  activityID: number,
  rewardID: number,
  /** Pass experience needed; the level shown is this value divided by 1000. */
  needExp: number,
  /** 0: open to every player; otherwise only to players who bought the pass. */
  needRecharge: number,
  prize: drops,
  mailprize: drops,
}) {}

export class ActivityBattlePassLevelTableData extends table('ActivityBattlePassLevelTableData', {
  activityID: number,
  level: number,
  maxExp: number,
  /** The first entry is the price of buying a level. */
  upCost: drops,
  /** 1 marks a level whose reward is announced as the next milestone. */
  tagIndex: number,
}) {}

export class ActivityBattlePassRaffleCostInfoTableData extends table(
  'ActivityBattlePassRaffleCostInfoTableData',
  {
    activityID: number,
    round: number,
    time: number,
    costItem: drops,
  },
) {}

export class ActivityBattlePassRaffleInfoTableData extends table('ActivityBattlePassRaffleInfoTableData', {
  activityID: number,
  round: number,
  /** One entry per prize slot; slots are numbered from 1. */
  raffleInfo: list(StructBattlePassRaffleInfo),
  resetCostItem: drops,
  /** The prize of slot n is the n-th entry. */
  prize: drops,
  /** Numbers of the slots that hold special prizes. */
  type: ints,
}) {}

export class ActivityBattlePassTaskInfoTableData extends table('ActivityBattlePassTaskInfoTableData', {
  activityID: number,
  taskID: number,
  needRecharge: number,
  /** Pass experience the task gives. */
  taskExp: number,
}) {}

export class ActivityDuelMatchRewardTableData extends table('ActivityDuelMatchRewardTableData', {
  activityId: number,
  /** Battles needed. */
  battleTimes: number,
  rewards: drops,
}) {}

export class ActivityDuelMatchTableData extends table('ActivityDuelMatchTableData', {
  id: key,
  /** Seconds before the activity ends at which the battle phase ends and settlement begins. */
  balanceBeginTime: number,
  /** Seconds before the activity ends at which settlement ends and the results are public. */
  publicBeginTime: number,
  banHeros: ints,
  tasks: ints,
  cost: drops,
  evilId: number,
  baseScore: number,
  /** Fight value added per battle. */
  ticketPower: number,
  /** Battles that add ticketPower, at most. */
  ticketPowerTimes: number,
  initItems: drops,
  rechargeGears: ints,
  companionDropId: number,
  /** Activity ids of the duel shop; the first is used. */
  shopVec: ints,
}) {}

export class ActivityDuelMatchTaskTableData extends table('ActivityDuelMatchTaskTableData', {
  /** Activity id. */
  id: key,
  /** Task ids. */
  taskVec: ints,
}) {}

export class ActivityGodDemonTableData extends table('ActivityGodDemonTableData', {
  /** Activity id. */
  id: key,
  /** Daily start of fighting, written as hours times 100 plus minutes. */
  fightStartTime: number,
  /** Daily end of fighting, same form. */
  fightEndTime: number,
  /** Seconds before the activity ends at which settlement begins. */
  balanceBeginTime: number,
  confirmBeginTime: number,
  /** Battles per day. */
  dailyBattleTimes: number,
  winScore: number,
  loseScore: number,
  /** Extra score shown. */
  prizeScore: number,
  param1: number,
  param2: number,
  param3: number,
  roleRankType: number,
  sociatyRankType: number,
  winPrize: drops,
  losePrize: drops,
  companionDropId: number,
}) {}

export class ActivityHonorSailHeroRecommendTableData extends table(
  'ActivityHonorSailHeroRecommendTableData',
  {
    groupID: number,
    /** Item id of the recommended hero. */
    heroID: number,
    type: number,
    /** Key of the hero's title. */
    heroTital: word,
    /** Key of the hero's text. */
    heroInfo: word,
  },
) {}

export class ActivityHuntingMatchPrizeTableData extends table('ActivityHuntingMatchPrizeTableData', {
  activityID: number,
  maxScore: number,
  prize: drops,
  companionDrop: number,
  special: flag,
  modifyPrize: drops,
}) {}

export class ActivityHuntingMatchTableData extends table('ActivityHuntingMatchTableData', {
  activityID: number,
  /** Matches allowed; the panel shows the matches left over this number. */
  matchNum: number,
  adNum: number,
  vipNum: number,
  heroNum: number,
  enterCost: drops,
  banHeroID: ints,
  /** When above 0, extra entries can be bought. */
  itemNum: number,
  /** The first entry is the price of an extra entry. */
  itemCost: drops,
}) {}

export class ActivityLimitChallengePrizeTableData extends table('ActivityLimitChallengePrizeTableData', {
  activityID: number,
  /** Wins needed. */
  winNum: number,
  winPrize: drops,
}) {}

export class ActivityLimitChallengeTableData extends table('ActivityLimitChallengeTableData', {
  id: number,
  failFirstCost: drops,
  failSecondCost: drops,
  failCost: drops,
  heroIndex: ints,
  limitFailNum: number,
  limitWinNum: number,
  sceneBuff: ints,
  titleUrl: text,
}) {}

export class ActivityMatchGuessingTableData extends table('ActivityMatchGuessingTableData', {
  /** Activity id of the sub-activity. */
  subActivityID: number,
  /** Contest positions whose players the guess covers. */
  posId: ints,
  guessStartTime: number,
  /** Seconds after the activity begins at which guessing closes. */
  guessEndTime: number,
  state: number,
  groupId: number,
  Info: text,
}) {}

export class ActivityMirrorArenaPrizeTableData extends table('ActivityMirrorArenaPrizeTableData', {
  activityID: number,
  winNum: number,
  cost: drops,
  prize: drops,
  showWin: flag,
  titleUrl: text,
  iconUrl: text,
}) {}

export class ActivityTotalWinPrizeTableData extends table('ActivityTotalWinPrizeTableData', {
  activityID: number,
  /** Wins needed. */
  winNum: number,
  prize: drops,
}) {}

export class ActivityTotalWinTableData extends table('ActivityTotalWinTableData', {
  activityID: number,
  sceneBuff: ints,
  firstCost: drops,
  secondCost: drops,
  failCost: drops,
  titleIcon: text,
}) {}

/** By hero index. */
export class ActivityLimitChallengeHeroTableData extends table('ActivityLimitChallengeHeroTableData', {
  /** An entry of heroIndex of ActivityLimitChallengeTableData. */
  id: key,
  heroID: number,
  itemGroup: number,
  itemLevel: number,
}) {}
