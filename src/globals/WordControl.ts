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
    const open: WordTableData[] = []
    for (const row of Object.values(WordTableData.parseAllData()))
      if (row.wordKey.endsWith(OPEN_END)) open.push(row)
      else exact.set(row.wordKey, row)
    return { exact, open: open.sort((a, b) => b.wordKey.length - a.wordKey.length) }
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
    return row ? this.adapt(row[LanguageContorl.getInstance().getLanguageWordKey()]) : key
  }

  getWordArray(keys: readonly string[]): string[] {
    return keys.map(key => this.getWord(key))
  }

  isContain(key: string): boolean {
    return this.words().exact.has(key)
  }

  private find(key: string): WordTableData | undefined {
    const { exact, open } = this.words()
    return exact.get(key) ?? open.find(row => key.startsWith(row.wordKey.slice(0, -OPEN_END.length)))
  }
}
