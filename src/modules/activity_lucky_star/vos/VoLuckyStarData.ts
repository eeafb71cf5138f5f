import type { Drop } from '@/modules/item_datas/itemKinds'
import type { PTCL_S_Activity_GetLayerPosLuckDrawData } from '@/modules/protocol/luckystar'
import { ActivityLayerPosLuckTableDataUtils as Tables } from '@/modules/utils/draws'
import type { ActivityLayerPosLuckDrawLayerTableData } from '@/staticdata/activityLayers'

/** The prizes of a floor are first shown, and then hidden to be drawn. */
const FloorState = { shown: 1, hidden: 2 } as const

/** One position of a floor. */
export interface VoLuckyStarPrizeItem {
  /** From 1. */
  readonly m_point: number
  /** None while it lies face down. */
  readonly m_itemBase?: Drop
  readonly m_isGrandPrize?: boolean
}

/** The floor on which the player stands, as one sync has told it. */
export class VoLuckyStarData {
  readonly m_activityID: number
  /** What the player reads. It counts on beyond the table's last floor. */
  readonly m_floorNum: number
  /** The key of the floor's rows. */
  readonly excuLayer: number
  readonly m_state: number
  /** The player doesn't want to be asked again today. */
  readonly dayLuckDrawRemind: boolean
  readonly m_LuckPosTableData: ActivityLayerPosLuckDrawLayerTableData | undefined
  readonly m_rewardItem: readonly VoLuckyStarPrizeItem[]

  constructor({ activityID, _data }: PTCL_S_Activity_GetLayerPosLuckDrawData) {
    this.m_activityID = activityID
    this.m_floorNum = _data.currLayer
    this.excuLayer = _data.excuLayer
    this.m_state = _data.state
    this.dayLuckDrawRemind = _data.dayLuckDrawRemind
    this.m_LuckPosTableData = Tables.getActivityLayerPosLuckData(activityID, this.excuLayer)
    const prizes = Tables.getActivityLayerPosLuckyPrizeDataByID(activityID, this.excuLayer)
    this.m_rewardItem = prizes.flatMap(({ prizeID }, at) => {
      if (this.m_state === FloorState.shown) return this.prizeAt(at + 1, prizeID)
      return this.isStarted ? this.prizeAt(at + 1, _data.position.getObj(at + 1)?.prizeID) : []
    })
  }

  get isStarted(): boolean {
    return this.m_state === FloorState.hidden
  }

  /** The positions that can still be drawn. */
  getNoOpenPos(): number[] {
    return this.m_rewardItem.flatMap(({ m_point, m_itemBase }) =>
      m_itemBase && this.isStarted ? [] : m_point,
    )
  }

  /** The price of so many positions. */
  getCost(count = 1): Drop[] {
    return (this.m_LuckPosTableData?.cost ?? [])
      .slice(0, 1)
      .map(coin => ({ ...coin, dropNum: coin.dropNum * count }))
  }

  /** How many of a grand prize are still to be won. */
  getLastGrandPrizeNum({ dropID, dropNum }: Drop): number {
    const found = this.isStarted ? this.m_rewardItem.flatMap(({ m_itemBase }) => m_itemBase ?? []) : []
    return Math.max(
      0,
      found.reduce((left, one) => left - (one.dropID === dropID ? one.dropNum : 0), dropNum),
    )
  }

  /** A position with one of this floor's prizes. */
  prizeAt(m_point: number, prizeID = 0): VoLuckyStarPrizeItem {
    const row = Tables.getActivityLayerPosLuckyPrizeData(this.m_activityID, this.excuLayer, prizeID)
    return { m_point, m_itemBase: row?.prize[0], m_isGrandPrize: row?.isGrandPrize }
  }
}
