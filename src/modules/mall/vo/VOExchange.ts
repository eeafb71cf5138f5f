import type { ExchangeTableData } from '@/staticdata/events'
import { ExchangeRecord } from './ExchangeRecord'

/** An exchange of the role. */
export class VOExchange extends ExchangeRecord<ExchangeTableData> {
  /** For a page's own order. */
  weight = 0
  /** For a page's own state. */
  param = 0

  /** A new season begins to count anew. */
  override get limitInAll(): number {
    return this.exchangeData.condSeasonNum || super.limitInAll
  }
}
