import { type RowClass, type Rows, source } from '@/staticdata/table'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import type { ConfigPack } from './ConfigPack'
import { openPack } from './packFiles'

type Block = Readonly<Record<string, readonly unknown[]>>

/** The rows made so far of one table. Without a prototype: whole-number keys come first, and none is taken. */
class Made {
  readonly rows: Record<string, any> = Object.create(null)
  complete = false
}

/**
 * The static tables. A row is made when it is first asked for, and then stays the same object. The same
 * table may be read with several row classes, and several tables with the same one.
 */
export class CSVControl {
  static readonly getInstance = single(() => new CSVControl())

  private pack: ConfigPack | undefined
  private readonly made = new Map<RowClass, Map<string, Made>>()

  get isInitParse(): boolean {
    return !!this.pack
  }

  get tables(): object | undefined {
    return this.pack
  }

  /** Opens the loaded pack, once. False: it is missing or damaged and has to be loaded again. */
  parse(): boolean {
    if (this.pack) return true
    this.pack = openPack('cfg/csv.data')
    if (this.pack) source.from = this
    return this.isInitParse
  }

  getCSVObj(block: string): Block | undefined {
    return this.pack?.get(block) as Block | undefined
  }

  getData<Row>(rowClass: RowClass<Row>, block: string, key: string | number): Row | undefined {
    const made = this.madeOf(rowClass, block)
    const known = made.rows[key]
    if (known || made.complete) return known
    const cells = this.getCSVObj(block)
    if (!cells || !Object.hasOwn(cells, key)) return undefined
    made.rows[key] = rowClass.parse(cells[key])
    return made.rows[key]
  }

  parseAllData<Row>(rowClass: RowClass<Row>, block: string): Rows<Row> {
    const made = this.madeOf(rowClass, block)
    if (made.complete) return made.rows
    if (!this.pack) {
      LogUtils.error('Tables are asked for before they are read', block)
      return made.rows
    }
    const cells = this.getCSVObj(block) ?? {}
    for (const key of Object.keys(cells)) made.rows[key] ??= rowClass.parse(cells[key])
    made.complete = true
    this.pack.forget(block)
    return made.rows
  }

  /** The rows made so far. */
  getMade<Row>(rowClass: RowClass<Row>, block: string): Rows<Row> {
    return this.madeOf(rowClass, block).rows
  }

  private madeOf(rowClass: RowClass, block: string): Made {
    const blocks = this.made.get(rowClass) ?? new Map<string, Made>()
    const made = blocks.get(block) ?? new Made()
    if (!blocks.size) this.made.set(rowClass, blocks)
    if (!blocks.has(block)) blocks.set(block, made)
    return made
  }
}

// From the start, so that the log names whoever asks too early.
source.from = CSVControl.getInstance()
