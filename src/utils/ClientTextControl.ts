import { fromTables } from '@/staticdata/fromTables'
import { ClientTextTableData } from '@/staticdata/words'
import { single } from './single'

/** Texts by name, apart from the word table. */
export class ClientTextControl {
  static readonly getInstance = single(() => new ClientTextControl())

  private readonly texts = fromTables(
    () => new Map(Object.values(ClientTextTableData.parseAllData()).map(row => [row.name, row])),
  )

  getDataByName(name: string): ClientTextTableData | undefined {
    return this.texts().get(name)
  }

  /** The text; "" without one. */
  getContentByName(name: string): string {
    return this.getDataByName(name)?.content ?? ''
  }
}
