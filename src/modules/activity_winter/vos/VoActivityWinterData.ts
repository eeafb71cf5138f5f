import { taskPrizes, tasksOf } from '@/modules/activitys/tasks'
import { VOActivityControl } from '@/modules/activitys/vos/VOActivityControl'
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Activity_BattlePassSyncData } from '@/modules/protocol/activity'
import { TaskState } from '@/modules/task/taskKinds'
import { prizesOf } from '@/modules/task/vo/VOTaskControl'
import { ActivityBattlePassTableDataUtils as Tables } from '@/modules/utils/battlePass'
import { game } from '@/modules/utils/game'
import { holds } from '@/modules/utils/owned'
import type {
  ActivityBattlePassLevelRewardTableData,
  ActivityBattlePassLevelTableData,
} from '@/staticdata/activityMatches'
import { DAY_SECONDS } from '@/utils/localDay'
import { sumOf } from '@/utils/sumOf'

export type LevelReward = ActivityBattlePassLevelRewardTableData

/** One slot of the lottery's ring. */
export interface VoActivityWinterPrizeItem {
  /** From 1. */
  readonly id: number
  readonly special: boolean
  readonly item: Drop
  readonly isReceive: boolean
}

/** A pass: its level, what has been claimed, and the round of its lottery. */
export class VoActivityWinterData {
  readonly activityId: number
  readonly totolExp: number
  readonly level: number
  /** Towards the next level. */
  readonly curExp: number
  readonly isRecharge: number
  readonly raffleRound: number
  readonly lastPrizeId: number
  readonly prizePool: readonly VoActivityWinterPrizeItem[]

  constructor(private readonly data: PTCL_S_Activity_BattlePassSyncData) {
    const [levelconfig, curExp] = Tables.getCurrentLevelData(data.activityID, data.nExp)
    const ring = Tables.getRaffleInfoByID(data.activityID, data.raffleRound)
    this.activityId = data.activityID
    this.totolExp = data.nExp
    this.level = levelconfig?.level ?? 0
    this.curExp = curExp
    this.isRecharge = data.isRecharge
    this.raffleRound = data.raffleRound
    this.lastPrizeId = data.lastRaffleReward
    this.prizePool =
      ring?.raffleInfo.map((_, at) => ({
        id: at + 1,
        special: ring.type.includes(at + 1),
        item: ring.prize[at],
        isReceive: !!data.raffleInfo.getObj(at + 1)?.isReceive,
      })) ?? []
  }

  // --- levels ---

  /** Absent at the highest level. */
  get nextLevel(): ActivityBattlePassLevelTableData | undefined {
    return Tables.getLevelByID(this.activityId).at(this.level)
  }

  get topLevel(): number {
    return Tables.getLevelByID(this.activityId).length
  }

  get rewards(): readonly LevelReward[] {
    return Tables.getLevelRewardByID(this.activityId)
  }

  isTaken({ rewardID }: LevelReward): boolean {
    return !!this.data.levelRewardInfo.getObj(rewardID)
  }

  /** Rewards and tasks may be for the advanced pass only. */
  isOpen(row: { readonly needRecharge: number } | undefined): boolean {
    return !row?.needRecharge || !!this.isRecharge
  }

  canTake(reward: LevelReward): boolean {
    return (
      reward.needExp <= this.totolExp &&
      reward.prize.length > 0 &&
      this.isOpen(reward) &&
      !this.isTaken(reward)
    )
  }

  get hasTaskToTake(): boolean {
    return this.tasksToTake.length > 0
  }

  /** Where some of an item waits to be claimed. */
  whereDue(itemID: number): 'levels' | 'tasks' | undefined {
    const has = (prizes: readonly Drop[]): boolean => prizes.some(({ dropID }) => dropID === itemID)
    return has(this.duePrizesOfLevels) ? 'levels' : has(taskPrizes(this.activityId)) ? 'tasks' : undefined
  }

  get duePrizes(): Drop[] {
    return [...this.duePrizesOfLevels, ...taskPrizes(this.activityId)]
  }

  get duePrizesOfLevels(): Drop[] {
    return this.rewards.flatMap(reward => (this.canTake(reward) ? reward.prize : []))
  }

  /** Whether the tasks that are finished and not taken bring the next level for nothing. */
  get risesByTasks(): boolean {
    const waiting = sumOf(this.tasksToTake, ({ taskExp }) => taskExp)
    return !!this.nextLevel && this.curExp + waiting >= this.nextLevel.maxExp
  }

  /** So many levels can still be had without diamonds, by doing its tasks on each day that is left. */
  get levelsByTasks(): number {
    const exp = this.tasksAhead.reduce((sum, { row, times }) => sum + times * row.taskExp, this.totolExp)
    return (Tables.getCurrentLevelData(this.activityId, exp)[0]?.level ?? 0) - this.level
  }

  /** Whether its levels and tasks can still bring some of an item. */
  hasMoreOf(itemID: number): boolean {
    const levels = this.rewards.filter(
      reward => !this.isTaken(reward) && (this.isOpen(reward) || game.mayRecharge()),
    )
    const tasks = this.tasksAhead.filter(({ times }) => times).map(({ task }) => task.tableData)
    return [...levels.flatMap(({ prize }) => prize), ...prizesOf(tasks)].some(
      ({ dropID }) => dropID === itemID,
    )
  }

  /** Its open tasks, and how often each can still be claimed. */
  private get tasksAhead() {
    const { activityId } = this
    const daysToCome = VOActivityControl.getInstance().getVOActivityInfo(activityId)?.daysToCome ?? 0
    return tasksOf(activityId).flatMap(task => {
      const row = Tables.getTaskInfoByID(activityId, task.id)
      const again = task.tableData.cdTime === DAY_SECONDS ? daysToCome : 0
      return row && this.isOpen(row)
        ? { task, row, times: Number(task.state !== TaskState.taken) + again }
        : []
    })
  }

  private get tasksToTake() {
    return tasksOf(this.activityId)
      .filter(({ state }) => state === TaskState.finished)
      .flatMap(({ id }) => Tables.getTaskInfoByID(this.activityId, id) ?? [])
      .filter(row => this.isOpen(row))
  }

  // --- the lottery ---

  get raffleCost(): Drop | undefined {
    return Tables.getRaffleCost(this.activityId, this.raffleRound, this.data.raffleNum)
  }

  /** A prize is left, and there are tickets for it. */
  get canDraw(): boolean {
    const { raffleCost: cost, receiveAll, needReset } = this
    return !!cost && (!receiveAll || needReset) && holds(cost)
  }

  get maxRound(): number {
    return Tables.getRaffleMaxRound(this.activityId)
  }

  get receiveAll(): boolean {
    return this.prizePool.every(prize => prize.isReceive)
  }

  get needReset(): boolean {
    return (
      this.raffleRound < this.maxRound && this.prizePool.every(prize => prize.isReceive || !prize.special)
    )
  }
}
