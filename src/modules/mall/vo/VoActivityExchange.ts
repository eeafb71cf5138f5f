import type { ActivityExchangeTableData } from '@/staticdata/activities'
import { ExchangeRecord } from './ExchangeRecord'

export class VoActivityExchange extends ExchangeRecord<ActivityExchangeTableData> {
  /** The limit of the shortest period that has one; 0 without any. */
  getMaxExchagneNum(): number {
    const { conditionDayNum, conditionWeekNum, conditionTotleNum } = this.exchangeData
    return conditionDayNum || conditionWeekNum || conditionTotleNum
  }
}
