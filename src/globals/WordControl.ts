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

  /** The words are those of one language, also while the game restarts for another. */
  private readonly language = fromTables(() => LanguageContorl.getInstance().getLanguageWordKey())

  /** What such keys begin with, the longest first. */
  private readonly openKeys = fromTables(() =>
    WordTableData.allKeys()
      .filter(key => key.endsWith(OPEN_END))
      .map(key => key.slice(0, -OPEN_END.length))
      .sort((a, b) => b.length - a.length),
  )

  /** From now on views show these words too. */
  parse(): void {
    texts.word = key => this.getWord(key)
  }

  /** The key's text; a text that is no key comes back as it is. Before the tables are read every word is empty. */
  getWord<Key extends string | null | undefined>(key: Word<Key>): string {
    if (!source.from.tables || !key) return ''
    let found: string = key
    for (const ending of this.endings()) if (this.isContain(found + ending)) found += ending
    const row = this.find(found)
    if (!row) return key
    return this.adapt(row[this.language()])
  }

  getWordArray(keys: readonly string[]): string[] {
    return keys.map(key => this.getWord(key))
  }

  isContain(key: string): boolean {
    return !!WordTableData.getData(key)
  }

  private find(key: string): WordTableData | undefined {
    const known = WordTableData.getData(key)
    if (known) return known
    const start = this.openKeys().find(start => key.startsWith(start))
    return start === undefined ? undefined : WordTableData.getData(start + OPEN_END)
  }
}
