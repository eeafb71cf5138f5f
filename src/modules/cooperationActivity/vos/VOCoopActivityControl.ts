/*
 * Keeps the server's state of the co-op events and derives from it what screens show: counts,
 * tokens, rewards and when the buffs change. A reply enters through updateCoopActivityData and is
 * then read back by activity ID. Rewards are not stored; they are worked out at each call from
 * table rows, the progress made and the server's maps of what is taken. The opening checks rest on
 * the same counts, through trophiesFor.
 */
import { serverSeconds } from '@/common/time/serverClock'
import type { VOActivityInfo } from '@/modules/activitys/vos/VOActivityInfo'
import type { Drop } from '@/modules/item_datas/itemKinds'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { ModeStore } from '@/modules/playassemble/ModeStore'
import { checkScore } from '@/modules/playassemble/scoreLock'
import { duePrizesOf, type Step, stepOf, withProgress } from '@/modules/playassemble/steps'
import { checkOpenNow } from '@/modules/playassemble/times'
import { PTCL_S_Activity_GetCooperationData } from '@/modules/protocol/activity'
import { CooprationActivityChallengeTableDataUtils } from '@/modules/utils/pve'
import { listBy } from '@/modules/utils/shapes'
import { CooprationActivityAccumulateTableData, CooprationActivityTableData } from '@/staticdata/matches'
import { single } from '@/utils/single'

export type CoopReward = Step & { readonly rewardID: number }

const layersOf = listBy(CooprationActivityAccumulateTableData, 'activityid')

/**
 * Callers read fields off the row without a check, so the ID must be one that the table has.
 */
export const coopRowOf = (activityID: number) => CooprationActivityTableData.getData(activityID)!

export class VOCoopActivityControl extends ModeStore<PTCL_S_Activity_GetCooperationData> {
  static readonly getInstance = single(() => new VOCoopActivityControl(PTCL_S_Activity_GetCooperationData))

  /**
   * Keyed by the reply object itself, so an end goes away together with the reply it belongs to.
   */
  private readonly buffEnds = new WeakMap<object, number>()

  get createRoomParam(): number[] {
    // The order matters: createRoomString takes the two apart by position.
    return [this.currentID, this.getData(this.currentID).teamGroup]
  }

  get createRoomString(): string {
    const [activityID, teamGroup] = this.createRoomParam
    return JSON.stringify({ activityID, teamGroup })
  }

  updateCoopActivityData(reply: PTCL_S_Activity_GetCooperationData): void {
    // The server sends a remaining time, which is turned into a fixed moment on arrival: at 1000.2
    // seconds with 60 left, the end is 1061. It is noted before the reply is put in the store, so
    // that whoever reads the new data finds its end too.
    this.buffEnds.set(reply, Math.ceil(serverSeconds()) + reply.bufftime)
    this.put(reply.activityID, reply)
  }

  /** When the buffs change, in UTC seconds. */
  buffEnd(activityID: number): number | undefined {
    // Found only if getData returns the very object that was put; for any other the answer is
    // undefined.
    return this.buffEnds.get(this.getData(activityID))
  }

  countsOf(activityID: number) {
    return this.getData(activityID).servieCooperationData
  }

  tokensOf(activityID: number): number {
    // The first layer's item stands for the whole event, so the layers of one event must share it.
    // An event without layers counts 0.
    const [first] = layersOf(activityID)
    return first ? VOItemControl.getInstance().getCountByStaticId(first.parm, first.type) : 0
  }

  private challengeRewards(activityID: number): CoopReward[] {
    const { maxRound, challengeReward: taken } = this.countsOf(activityID)
    const rows =
      CooprationActivityChallengeTableDataUtils.getCoopAcitivityChallengeDataArray(activityID) ?? []
    return rows.map(({ id, neednum, prize }) => ({
      ...stepOf(neednum, prize, maxRound, taken.containsKey(id)),
      rewardID: id,
    }))
  }

  /** The first that is not claimed; the last, when all are. */
  getCurCoopChallengeReward(activityID: number): CoopReward | undefined {
    const rewards = this.challengeRewards(activityID)
    // With no rows at all, at(-1) gives undefined. The order is that of the table.
    return rewards.find(({ state }) => state !== 'claimed') ?? rewards.at(-1)
  }

  duePrizes(activityID: number): Drop[] {
    return duePrizesOf([...this.challengeRewards(activityID), ...this.getVOCoopCumulativeData(activityID)])
  }

  getVOCoopCumulativeData(activityID: number): CoopReward[] {
    const taken = this.countsOf(activityID).cumulativeLayersReward
    const tokens = this.tokensOf(activityID)
    // Measured by tokens held, where the challenge rewards are measured by the highest round.
    const layers = layersOf(activityID).map(({ id, neednum, prize, companionDrop }) => ({
      ...stepOf(neednum, prize, tokens, taken.containsKey(id)),
      rewardID: id,
      partnerDrop: companionDrop,
    }))
    return withProgress(layers, tokens)
  }

  /** Who has taken part in this round stays in, whatever trophies they lose. */
  trophiesFor(activityID: number): number {
    // A maxRound of 0 means that no round counts yet, and only then does the table's mark apply.
    return this.countsOf(activityID).maxRound ? 0 : coopRowOf(activityID).neednum
  }

  /** If it isn't, the player is told why. */
  checkIsOpen(activity: VOActivityInfo): boolean {
    // Trophies come first: if they are too few, the opening time is not checked, and the player
    // hears one reason rather than two.
    return checkScore(this.trophiesFor(activity.m_atyID)) && checkOpenNow(activity)
  }
}
