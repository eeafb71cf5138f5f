import type { ExchangeTableData } from '@/staticdata/events'
import { ExchangeRecord } from './ExchangeRecord'

/** An exchange of the role. */
export class VOExchange extends ExchangeRecord<ExchangeTableData> {
  /** For a page's own order. */
  weight = 0
  /** For a page's own state. */
  param = 0
}
