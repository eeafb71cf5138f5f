import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Activity_LuckyTroupe_GetData } from '@/modules/protocol/activity'
import { ActivityLuckyTroupePrizeTableData } from '@/staticdata/activityLayers'
import { DropTableData } from '@/staticdata/items'
import {
  ActivityLuckyTroupeTableDataUtils,
  ActivityLuckyTroupeRoundTableDataUtils as Prices,
  ActivityLuckyTroupeStagePrizeTableDataUtil as Stages,
  ActivityLuckyTroupeSpecialPrizeTableDataUtils as Wishes,
} from '../util/tables'

/** One cell of the pyramid; layers and positions count from 1. */
export interface VoAdventureIndexData {
  readonly layer: number
  readonly pos: number
  readonly prizeID: number
  readonly reward: Drop | undefined
  /** It leads to the next layer. */
  readonly isSpecialReward: boolean
  readonly state: 'locked' | 'open' | 'won'
}

export interface Wish {
  readonly prizeID: number
  readonly reward: Drop | undefined
  readonly condRound: number
  readonly isLocked: boolean
  /** How often it can still be won. */
  readonly left: number
}

/** A prize for so many coins spent. */
export interface VOTroupeStageReward {
  readonly prizeId: number
  readonly totalNum: number
  readonly prize: readonly Drop[]
  readonly state: 'not reached' | 'can be claimed' | 'claimed'
}

const rewardOf = (prizeID: number): Drop | undefined =>
  DropTableData.getData(ActivityLuckyTroupePrizeTableData.getData(prizeID)?.dropID ?? 0)?.showDropItemList[0]

/** The pyramid as one sync has told it. */
export class VoOceanAdventureData {
  readonly currRound: number
  readonly costNum: number
  /** The layer on which the next draw is made. */
  readonly layer: number
  readonly cost: readonly Drop[]
  readonly indexData: readonly VoAdventureIndexData[]
  /** Those that are used up stand last; the others by the round that opens them. */
  readonly allWishRewardList: readonly Wish[]
  readonly allStageRewardList: readonly VOTroupeStageReward[]

  constructor(sync: PTCL_S_Activity_LuckyTroupe_GetData) {
    const { activityID, currRound, currIndex, costNum, indexData, specialPrize, prizeData } = sync
    const group = ActivityLuckyTroupeTableDataUtils.getTableData(activityID)?.roundGroup ?? 0
    this.currRound = currRound
    this.costNum = costNum
    this.layer = currIndex || 1
    this.cost = Prices.getTableData(group, this.layer)?.cost ?? []
    this.indexData = indexData.keys.flatMap((layer, row) => {
      const { keys, values } = indexData.values[row].positionData
      return values.map(
        ({ prizeID, isReceive }, at): VoAdventureIndexData => ({
          layer,
          prizeID,
          pos: keys[at],
          reward: prizeID ? rewardOf(prizeID) : undefined,
          isSpecialReward: !!prizeID && ActivityLuckyTroupePrizeTableData.getData(prizeID)?.finish === 1,
          state: isReceive ? 'won' : currIndex < layer ? 'locked' : 'open',
        }),
      )
    })
    this.allWishRewardList = Wishes.getWishDataList(activityID)
      .map(({ id, num, condRound }) => ({
        prizeID: id,
        condRound,
        reward: rewardOf(id),
        isLocked: currRound < condRound,
        left: num ? Math.max(0, num - (specialPrize.getObj(id)?.finishNum ?? 0)) : Infinity,
      }))
      .sort((a, b) => Number(!a.left) - Number(!b.left) || a.condRound - b.condRound)
    this.allStageRewardList = Stages.getStagePrizeByActivityID(activityID).map(
      ({ prizeid, count, prize }) => ({
        prize,
        prizeId: prizeid,
        totalNum: count,
        state: prizeData.getObj(prizeid)?.isFinish
          ? 'claimed'
          : costNum >= count
            ? 'can be claimed'
            : 'not reached',
      }),
    )
  }

  /** The cell of the wish, once one is chosen. */
  get voBigReward(): VoAdventureIndexData | undefined {
    return this.indexData.findLast(({ prizeID }) => Wishes.getTableData(prizeID))
  }

  /** The first stage that is not taken, or else the last. */
  get voStageReward(): VOTroupeStageReward | undefined {
    const stages = this.allStageRewardList
    return stages.find(({ state }) => state !== 'claimed') ?? stages.at(-1)
  }
}
