/*
 * Joins a chapter's table row with the server's record of it. The state of each stage prize is
 * worked out once, in the constructor, and the fields are read-only, so progress shows only in a
 * new object built from a newer record.
 */
import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_T_Roguelike_Chapter } from '@/modules/protocol/role'
import { RoguelikeTableDataUtils } from '@/modules/utils/pve'
import type { RoguelikeTableData } from '@/staticdata/pve'
import { LogUtils } from '@/utils/LogUtils'
import { PrizeState } from '../trialRules'

export interface StagePrize {
  readonly roguelikeID: number
  readonly condFightTime: number
  readonly prize: Drop
  /** One of `PrizeState`. */
  readonly state: number
}

/** A chapter, and how far the player has come in it. */
export class RoguelikeInfo {
  readonly id: number
  /** One of `ChapterState`. */
  readonly state: number
  readonly maxFightTime: number
  /** The last one is for clearing it. */
  readonly prize: readonly StagePrize[]

  constructor(
    readonly tabledata: RoguelikeTableData,
    { id, state, maxFightTime, prize: taken }: PTCL_T_Roguelike_Chapter,
  ) {
    this.id = id
    this.state = state
    this.maxFightTime = maxFightTime
    this.prize = RoguelikeTableDataUtils.getPrizeByCampId(id).map(({ condFightTime, prize }) => {
      // Reaching the time exactly is enough: a stage at 60 is claimable with a best time of 60,
      // but not with 59.
      const untaken = maxFightTime >= condFightTime ? PrizeState.claimable : PrizeState.notReached
      // A prize that was taken counts as claimed, whatever the best time says.
      const state = taken.getObj(condFightTime)?.isReceive ? PrizeState.claimed : untaken
      return { roguelikeID: id, condFightTime, prize: prize[0], state }
    })
  }

  /**
   * A missing cost is logged and comes back as undefined, which `hasPower` lets pass as nothing to
   * pay.
   */
  get cost(): Drop | undefined {
    const [cost] = this.tabledata.cost
    if (!cost) LogUtils.error(`Chapter ${this.id} of the brave trials has no cost`)
    return cost
  }

  get hasPrize(): boolean {
    return this.prize.some(({ state }) => state === PrizeState.claimable)
  }
}
