import { WordControl } from '@/globals/WordControl'
import { word } from '@/globals/word'
import type { Word } from '@/globals/words'
import { ClientTextControl } from '@/utils/ClientTextControl'
import { LogUtils } from '@/utils/LogUtils'
import { StringUtils } from '@/utils/StringUtils'
import { single } from '@/utils/single'
import { type Hint, HintItem } from './HintItem'
import { HintItems } from './HintItems'

const MOST = 6
/** From one hint to the next that comes before it has gone: all rise to their own place. */
const LINE = 84
const CREAM = 0xfff0db

/** Short texts that float at the top of the screen and fade: something the player should know. */
export class HintControl extends HintItems<HintItem, Hint> {
  static readonly getInstance = single(() => new HintControl(HintItem))

  /** The highest line that is free: something else may be read above it. */
  firstLine = 0
  private hintID = 0

  /** Shows the word of a key, or a finished text. The values fill its "%s" in order. */
  hint<Key extends string | null | undefined>(wordKey: Word<Key>, color = CREAM, ...values: unknown[]): void {
    const content = word(wordKey, ...values)
    const line = this.lineFor(content)
    const item = this.float({ content, color }, MOST)
    item.line = line
    item.renderSelf.y += LINE * item.line
    item.hintID = this.getIDHint()
    LogUtils.log('hint', item.hintID, content)
  }

  /** Whoever is told the same again and again reads it in one place. */
  private lineFor(content: string): number {
    // The oldest of too many makes room.
    const staying = this.hintItemVector.slice(1 - MOST)
    const same = staying.find(({ contentText }) => contentText === content)
    let line = this.firstLine
    while (staying.some(item => item.line === line)) line++
    return same?.line ?? line
  }

  /** Shows a client text by its name. */
  hintConfig(name: string, values?: readonly unknown[], color = CREAM): void {
    const text = values
      ? StringUtils.format(name, values)
      : ClientTextControl.getInstance().getContentByName(name)
    this.hint(text, color)
  }

  /** For rows that tables lack: the log says which, the player reads what to do. */
  hintAndLogError(error: string): void {
    this.hint(WordControl.getInstance().isContain(error) ? error : 'battle_data_missing')
    LogUtils.error(error)
  }

  getIDHint(): number {
    return ++this.hintID
  }
}
