import { drops } from './cells'
import { flag, ints, number, text, texts, words } from './columns'
import { table } from './table'

// Activities that reward days, stages and tasks.

export class ActivityBenedictionRechargeTableData extends table('ActivityBenedictionRechargeTableData', {
  activityID: number,
  rechargeNum: number,
  /** Blessings per day; the panel shows the day's count over this value. */
  dayMaxNum: number,
  drop: drops,
}) {}

export class ActivityBenedictionWorldTableData extends table('ActivityBenedictionWorldTableData', {
  id: number,
  content: words,
  /** Skeleton animation shown while the position waits. */
  staticID: number,
  /** Skeleton animation played when the position is picked. */
  hideID: number,
}) {}

export class ActivityDayPrizeTableData extends table('ActivityDayPrizeTableData', {
  activityID: number,
  day: number,
  prize: drops,
  bgID: ints,
}) {}

export class ActivityNewPlayerTableData extends table('ActivityNewPlayerTableData', {
  activityID: number,
  prizeIdx: number,
  points: number,
  prizes: drops,
  type: number,
}) {}

export class ActivityNewPlayerTaskTableData extends table('ActivityNewPlayerTaskTableData', {
  activityID: number,
  dayIndex: number,
  tasks: ints,
  preTasks: ints,
  dayName: texts,
}) {}

export class ActivityNewStageRewardGroupTableData extends table('ActivityNewStageRewardGroupTableData', {
  activityID: number,
  groupID: number,
  limitRechargeNum: number,
  heroLevel: number,
  rechargePool1: number,
  rechargePool2: number,
}) {}

export class ActivityNewStageRewardRechargePoolTableData extends table(
  'ActivityNewStageRewardRechargePoolTableData',
  {
    activityID: number,
    groupID: number,
    poolID: number,
    heroID: number,
    /** Row of RechargeTableData. */
    rechargeID: number,
  },
) {}

export class ActivityNewStageRewardTableData extends table('ActivityNewStageRewardTableData', {
  /** Activity id. */
  id: number,
  groupID: ints,
  heroQuality: number,
}) {}

export class ActivityOldRoleBackPrizeTableData extends table('ActivityOldRoleBackPrizeTableData', {
  activityID: number,
  /**
   * Sign-in day, counted from 1; it can be claimed from that day of the event on, and the largest value
   * of an activity is its last day.
   */
  days: number,
  prize: drops,
  lastDay: number,
  titleUrl: text,
  iconUrl: text,
}) {}

export class ActivityOldRoleBackSharePrizeTableData extends table('ActivityOldRoleBackSharePrizeTableData', {
  activityID: number,
  score: number,
  prize: drops,
  mailID: number,
  showScore: text,
}) {}

export class ActivitySignInPrizeTableData extends table('ActivitySignInPrizeTableData', {
  activityID: number,
  day: number,
  prize: drops,
  advancedRewards: number,
}) {}

export class ActivitySignInTableData extends table('ActivitySignInTableData', {
  activityID: number,
  rechargeID: number,
  cost: drops,
  freeByRecharge: number,
}) {}

export class ActivityStageRewardGroupTableData extends table('ActivityStageRewardGroupTableData', {
  /** Stage group id; the first row of a group is the one shown. */
  id: number,
  conditionType: number,
  conditionValue: ints,
  autoReceive: flag,
  /** Row of RechargeTableData. */
  rechargeID: number,
  rechargeNum: number,
  prize: drops,
  cost: drops,
  /** Stage group id of the paid counterpart of a free stage. */
  relationID: number,
}) {}

export class ActivityStageRewardTableData extends table('ActivityStageRewardTableData', {
  activityID: number,
  groupID: ints,
  /** Stage group ids of ActivityStageRewardGroupTableData, in display order. */
  freeID: ints,
}) {}

export class ActivityStageTaskTableData extends table('ActivityStageTaskTableData', {
  activityid: number,
  /** Stage number, counted from 1. */
  groupid: number,
  /** Task ids of the stage, in order. */
  tasksID: ints,
  preTasksID: ints,
  endTaskID: number,
}) {}

export class ActivityBenedictionTableData extends table('ActivityBenedictionTableData', {
  activityID: number,
  /** First the token that a wish costs, then an item of which the player must own more than 10. */
  costItem: drops,
}) {}
