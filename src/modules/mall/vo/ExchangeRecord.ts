import { type Drop, DropType } from '@/modules/item_datas/itemKinds'
import { hasNoRoomFor } from '@/modules/item_datas/room'
import { VODropItemControl } from '@/modules/item_datas/VODropItemControl'
import type { VOItemBase } from '@/modules/item_datas/VOItemBase'
import { VOItemControl } from '@/modules/item_datas/VOItemControl'
import { MeControl } from '@/modules/me_data/MeControl'
import { holds } from '@/modules/utils/owned'
import type { ActivityExchangeTableData } from '@/staticdata/activities'
import type { ExchangeTableData } from '@/staticdata/events'

export type ExchangeRow = ExchangeTableData | ActivityExchangeTableData

export interface ExchangeCounts {
  readonly totleNum: number
  readonly dayNum: number
  readonly weekNum: number
}

const NO_LIMIT = -1
const PAID_WITH_ITEMS = 1

const leftOf = (limit: number, used: number): number => (limit ? Math.max(0, limit - used) : NO_LIMIT)

/** How often the role has made an exchange, and what follows from it. Only the server changes the counts. */
export class ExchangeRecord<Row extends ExchangeRow = ExchangeRow> implements ExchangeCounts {
  totleNum = 0
  dayNum = 0
  weekNum = 0

  constructor(readonly exchangeData: Row) {}

  updateData({ totleNum, dayNum, weekNum }: ExchangeCounts): void {
    Object.assign(this, { totleNum, dayNum, weekNum })
  }

  /** How often it may be made in all; 0 without a limit. */
  get limitInAll(): number {
    return this.exchangeData.conditionTotleNum
  }

  getTotleLeftExchangeNum(): number {
    return leftOf(this.limitInAll, this.totleNum)
  }

  getDayLeftExchangeNum(): number {
    return leftOf(this.exchangeData.conditionDayNum, this.dayNum)
  }

  getWeekLeftExchangeNum(): number {
    return leftOf(this.exchangeData.conditionWeekNum, this.weekNum)
  }

  /** By the day's and the total limit; without them by the room in the bag. The week's limit doesn't count. */
  getLeftExchangeNum(): number {
    const limited = [this.getDayLeftExchangeNum(), this.getTotleLeftExchangeNum()].filter(
      left => left !== NO_LIMIT,
    )
    const bag = VOItemControl.getInstance()
    const room = this.exchangeData.exchangeItem
      .filter(({ dropType, dropNum }) => dropType === DropType.item && dropNum > 0)
      .map(({ dropID, dropNum }) => bag.getLeftAddCountByStaticId(dropID) / dropNum)
    const bounds = limited.length ? limited : room.filter(Number.isFinite)
    return bounds.length ? Math.min(...bounds) : NO_LIMIT
  }

  getCostDropItem(): Drop[] {
    const { costType, commonCost } = this.exchangeData
    return costType === PAID_WITH_ITEMS ? commonCost.map(drop => ({ ...drop })) : []
  }

  getExchangeItem(): VOItemBase[] {
    const items = VODropItemControl.getInstance().getVecVoitemBaseByVecDropItem(
      this.exchangeData.exchangeItem,
    )
    for (const item of items) item.isMe = !!VOItemControl.getInstance().getItemByStaticId(item.id)
    return items
  }

  getConditionSatisfy(): boolean {
    const { level } = MeControl.getInstance().voRole
    return level >= this.exchangeData.conditionLevel && this.getLeftExchangeNum() !== 0
  }

  /** It is open to the player, and they can pay it. */
  isExchangeStatus(): boolean {
    return this.getConditionSatisfy() && this.getCostDropItem().every(holds)
  }

  /** The player has what it gives, and can have no more of it, whatever its limits say. */
  get isOwned(): boolean {
    return this.exchangeData.exchangeItem.some(hasNoRoomFor)
  }

  /** Any of its limits is reached. */
  get isSoldOut(): boolean {
    return this.getLeftExchangeNum() === 0 || this.getWeekLeftExchangeNum() === 0
  }
}
