import {
  drops,
  StructChampionshipDivisionScore,
  StructGroupMatchRoomGear,
  StructGroupMatchTaskGroup,
  StructSkillParam,
} from './cells'
import { ints, key, list, number, text } from './columns'
import { table } from './table'

// Match modes, cooperation and duel.

/** By ban-pick id, the banpick of an activity row or a king league. */
export class BanPickTableData extends table('BanPickTableData', {
  id: key,
  banpick: number,
  /** A ban-pick needs pickCount + 2 × banCount owned heroes. */
  banCount: number,
  pickCount: number,
  firstBanType: number,
  pickHeroRule: ints,
  runeID: number,
  banRule: number,
  banPool: ints,
}) {}

export class CSVDuelMatchFigthPlayer extends table('CSVDuelMatchFigthPlayer', {
  evilId: number,
  level: number,
  playerBoneId: number,
  /** Skill id released when the duel level is reached. */
  duleSkill: number,
  skillIcon: text,
  skillName: text,
  skillDes: text,
  figthValue: number,
}) {}

/** By duel level, from 0 upward. */
export class CSVDuelMatchFigthPlayerLevel extends table('CSVDuelMatchFigthPlayerLevel', {
  id: key,
  /** Cumulative experience at which the level is reached. */
  exp: number,
}) {}

/** By duel round. */
export class CSVDuelMatchRoundFigthValue extends table('CSVDuelMatchRoundFigthValue', {
  id: key,
  figthValue: number,
}) {}

export class ChampionshipRewardTableData extends table('ChampionshipRewardTableData', {
  id: number,
  divisionID: number,
  ranking: number,
  mailID: number,
  reward: drops,
}) {}

/** By championship id. */
export class ChampionshipTableData extends table('ChampionshipTableData', {
  id: key,
  /** 1 new-player championship, other values normal. */
  type: number,
  beginTime: number,
  continueTime: number,
  continueSettlementTime: number,
  scoreType: number,
  rankType: number,
  divisionScore: list(StructChampionshipDivisionScore),
  mailID: number,
  prize: drops,
}) {}

/** By round of the guide cooperation battle. */
export class CoopGuideRationRoundTableData extends table('CoopGuideRationRoundTableData', {
  id: key,
  prize: number,
  extraprize: number,
  loopDropPrize: number,
  dropThemeMedal: number,
  /** Shown as the round's reward preview. */
  prizePreview: drops,
}) {}

/** By round of the cooperation battle. */
export class CoopRationRoundTableData extends table('CoopRationRoundTableData', {
  id: key,
  prize: number,
  extraprize: number,
  loopDropPrize: number,
  /** Theme medals the round drops. */
  dropThemeMedal: number,
  sweepPrize: number,
  sweepCost1: drops,
  sweepCost2: drops,
  companionDrop: ints,
  /** Reward preview while daily prizes remain. */
  prizePreview: drops,
  /** Reward preview once the daily prize count is used up. */
  prizePreviewUpper: drops,
}) {}

export class CooprationActivityAccumulateTableData extends table('CooprationActivityAccumulateTableData', {
  id: number,
  activityid: number,
  type: number,
  parm: number,
  neednum: number,
  prize: drops,
  companionDrop: number,
  progressMax: number,
}) {}

/** By buff id. */
export class CooprationActivityBuffDetailTableData extends table('CooprationActivityBuffDetailTableData', {
  id: key,
  icon: text,
  name: text,
  des: text,
  /**
   * 1 adds attributeVec as extra attributes of hero heroid; 3 adds skillVec as extra tower skills of that
   * hero; 4 adds skillVec as battle-hero skills of that hero.
   */
  type: number,
  heroid: number,
  attributeVec: list(StructSkillParam),
  skillVec: ints,
}) {}

export class CooprationActivityBuyCountTableData extends table('CooprationActivityBuyCountTableData', {
  id: number,
  activityid: number,
  num: number,
  cost: drops,
}) {}

export class CooprationActivityChallengeTableData extends table('CooprationActivityChallengeTableData', {
  id: number,
  activityid: number,
  type: number,
  parm: number,
  neednum: number,
  prize: drops,
}) {}

export class CooprationActivityRoundTableData extends table('CooprationActivityRoundTableData', {
  id: number,
  activityid: number,
  num: number,
  prize: drops,
  /** Theme medals the round drops. */
  dropThemeMedal: number,
  /** Shown as the round's reward preview. */
  prizePreview: drops,
}) {}

export class CooprationActivityTableData extends table('CooprationActivityTableData', {
  id: key,
  type: number,
  parm: number,
  /** Score needed to take part. */
  neednum: number,
  /** First hour of the daily window. */
  startime: number,
  /** End hour of the daily window. */
  endtime: number,
  /** 0: no daily window; otherwise the activity is open from hour startime up to hour endtime. */
  isopen: number,
  daynum: number,
  daymaxnum: number,
  addnum: number,
  buynum: number,
  prizenum: number,
  attackTeam: ints,
  assistTeam: ints,
  attackGemId: number,
  assistGemId: number,
  showPrize: drops,
  showPrizeMax: number,
  outterIcon: text,
  innerIcon: text,
}) {}

export class FightBuyCooperationTableData extends table('FightBuyCooperationTableData', {
  id: number,
  cost: drops,
}) {}

export class FightTypeGroupTableData extends table('FightTypeGroupTableData', {
  id: number,
  fightType: ints,
}) {}

export class GroupMatchRankTableData extends table('GroupMatchRankTableData', {
  groupID: number,
  rank: number,
  prize: drops,
  mailID: number,
  index: number,
}) {}

/** By group match id. */
export class GroupMatchTableData extends table('GroupMatchTableData', {
  id: key,
  condPreGroupMatchID: ints,
  condMaxScore: number,
  condLessCreateDay: number,
  condMinCreateUTC: number,
  condGreaterCreateDay: number,
  condMaxCreateUTC: number,
  lastDay: number,
  enterDay: number,
  roomMaxNum: number,
  roomGearNum: list(StructGroupMatchRoomGear),
  robotGroup: number,
  robotNum: number,
  /** Ranking measure: 1 role experience, 2 number of heroes, 3 progress of the task monitorTaskID. */
  sortType: number,
  rankNum: number,
  rankPageNum: number,
  /** The taskGroup of the first entry selects the group of GroupMatchTaskTableData. */
  taskGroup: list(StructGroupMatchTaskGroup),
  monitorTaskID: number,
  rankTip: text,
  hide_str: text,
}) {}

export class GroupMatchTaskTableData extends table('GroupMatchTaskTableData', {
  groupID: number,
  taskID: number,
}) {}

export class GuardQuestionBankTableData extends table('GuardQuestionBankTableData', {
  id: number,
  question: text,
  answer: text,
  optionA: text,
  optionB: text,
  optionC: text,
  optionD: text,
  prize: drops,
  optionE: text,
  optionF: text,
  optionG: text,
  optionH: text,
}) {}

export class HallOfFameTableData extends table('HallOfFameTableData', {
  id: number,
  num: number,
  mailid: number,
  prize: drops,
}) {}

export class MatchScoreByLostNumTableData extends table('MatchScoreByLostNumTableData', {
  matchType: number,
  lostNum: number,
  /** The king league's match request scales the season level by ratio / scoreRatio. */
  ratio: number,
  scoreRatio: number,
}) {}

export class RandomArenaRewardTableData extends table('RandomArenaRewardTableData', {
  activityID: number,
  /** Wins. */
  num: number,
  reward: drops,
  winIcon: text,
}) {}

export class RankListPrizeTableData extends table('RankListPrizeTableData', {
  rankid: number,
  type: number,
  mailid: number,
  prize: drops,
  clientKey: number,
  icon: text,
  info: text,
}) {}

export class ResetWinLostNumTableData extends table('ResetWinLostNumTableData', {
  fightType: number,
  resetNum: number,
}) {}
