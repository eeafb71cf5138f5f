import { LanguageContorl } from '@/common/language/LanguageContorl'
import { type RowClass, type Rows, source } from '@/staticdata/table'
import { WordTableData } from '@/staticdata/words'
import { LogUtils } from '@/utils/LogUtils'
import { single } from '@/utils/single'
import type { ConfigPack } from './ConfigPack'
import { openPack } from './packFiles'

type Block = Readonly<Record<string, readonly unknown[]>>

/**
 * The rows made so far of one table. This object inherits nothing, so that every key of a table is free. Whole numbers come
 * first when it is walked.
 */
class Made {
  readonly rows: Record<string, any> = Object.create(null)
  complete = false
}

const ALL_OTHERS = 'cfg/csv.data'

/**
 * The static tables. A row is made when it is first asked for, and then stays the same object. The same
 * table may be read with several row classes, and several tables with the same one.
 */
export class CSVControl {
  static readonly getInstance = single(() => new CSVControl())

  /** Kept as soon as all tables can be read. */
  readonly complete: Promise<void>
  private completed!: () => void
  private first: ConfigPack | undefined
  private others: ConfigPack | undefined
  private readonly made = new Map<RowClass, Map<string, Made>>()

  constructor() {
    this.complete = new Promise(done => {
      this.completed = done
    })
  }

  get isInitParse(): boolean {
    return !!this.tables
  }

  get tables(): object | undefined {
    return this.others ?? this.first
  }

  /**
   * Opens the loaded pack of words, settings and the little else that is read before the login, once. It comes first, so
   * that the title does. False: it is missing or damaged and has to be loaded again.
   */
  parseFirst(): boolean {
    this.first ??= openPack(LanguageContorl.getInstance().wordsFile)
    if (this.first) source.from = this
    return !!this.first
  }

  /** The same for all other tables and words. */
  parse(): boolean {
    if (this.others) return true
    const others = openPack(ALL_OTHERS)
    const words = others && openPack(LanguageContorl.getInstance().moreWordsFile)
    if (!words) return false
    Object.assign(this.first?.get(WordTableData.block) ?? {}, words.get(WordTableData.block))
    this.others = others
    source.from = this
    this.completed()
    return true
  }

  getCSVObj(block: string): Block | undefined {
    const cells = (this.first?.get(block) ?? this.others?.get(block)) as Block | undefined
    if (!cells && !this.others) LogUtils.error('A table is asked for before it is read', block)
    return cells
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
    const cells = this.getCSVObj(block)
    if (!cells && !this.others) return made.rows
    for (const [key, row] of Object.entries(cells ?? {})) made.rows[key] ??= rowClass.parse(row)
    made.complete = true
    this.first?.forget(block)
    this.others?.forget(block)
    return made.rows
  }

  /** The rows made so far. */
  getMade<Row>(rowClass: RowClass<Row>, block: string): Rows<Row> {
    return this.madeOf(rowClass, block).rows
  }

  keysOf(block: string): readonly string[] {
    return Object.keys(this.getCSVObj(block) ?? {})
  }

  private madeOf(rowClass: RowClass, block: string): Made {
    const known = this.made.get(rowClass)?.get(block)
    if (known) return known
    const made = new Made()
    const blocks = this.made.get(rowClass) ?? new Map<string, Made>()
    this.made.set(rowClass, blocks.set(block, made))
    return made
  }
}

// From the start, so that the log names whoever asks too early.
source.from = CSVControl.getInstance()
