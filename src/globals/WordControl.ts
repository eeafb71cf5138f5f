import { LanguageContorl } from '@/common/language/LanguageContorl'
import { fromTables } from '@/staticdata/fromTables'
import { source } from '@/staticdata/table'
import { WordTableData } from '@/staticdata/words'
import { texts } from '@/uikit/texts'
import { single } from '@/utils/single'
import type { Word } from './words'

/** Marks a row that holds for every text that begins so: code adds ids and error numbers to such keys. */
const OPEN_END = '*'

/** Every text that the player reads, by its key, in the current language. */
export class WordControl {
  static readonly getInstance = single(() => new WordControl())

  /** What the host wants said otherwise. */
  adapt = (text: string): string => text
  /** What the host lacks. Where a key has a row with such an ending, or with several, that one holds. */
  endings = (): readonly string[] => []

  private readonly words = fromTables(() => {
    const exact = new Map<string, WordTableData>()
    const open: [start: string, row: WordTableData][] = []
    for (const [key, row] of Object.entries(WordTableData.parseAllData()))
      if (key.endsWith(OPEN_END)) open.push([key.slice(0, -OPEN_END.length), row])
      else exact.set(key, row)
    return { exact, open: open.sort(([a], [b]) => b.length - a.length) }
  })

  /** From now on views show these words too. */
  parse(): void {
    this.words()
    texts.word = key => this.getWord(key)
  }

  /** The key's text; a text that is no key comes back as it is. Before the tables are read every word is empty. */
  getWord<Key extends string | null | undefined>(key: Word<Key>): string {
    if (!source.from.tables || !key) return ''
    let found: string = key
    for (const ending of this.endings()) if (this.isContain(found + ending)) found += ending
    const row = this.find(found)
    if (!row) return key
    // The words are those of one language, also while the game restarts for another.
    return this.adapt(row[LanguageContorl.getInstance().getLanguageWordKey()] || row.ch || row.en)
  }

  getWordArray(keys: readonly string[]): string[] {
    return keys.map(key => this.getWord(key))
  }

  isContain(key: string): boolean {
    return this.words().exact.has(key)
  }

  private find(key: string): WordTableData | undefined {
    const { exact, open } = this.words()
    return exact.get(key) ?? open.find(([start]) => key.startsWith(start))?.[1]
  }
}
