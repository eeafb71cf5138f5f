import { LayerControl } from '@/common/layers/LayerControl'
import { WordControl } from '@/globals/WordControl'
import type { Word } from '@/globals/words'
import { ClientTextControl } from '@/utils/ClientTextControl'
import { DisplayUtils } from '@/utils/DisplayUtils'
import { LogUtils } from '@/utils/LogUtils'
import { ObjectPoolItemUtils } from '@/utils/ObjectPoolItemUtils'
import { StringUtils } from '@/utils/StringUtils'
import { single } from '@/utils/single'
import { HintItem } from './HintItem'

const MOST = 6
const CREAM = 0xfff0db

/** Short texts that float in the middle of the screen and fade: something the player should know. */
export class HintControl {
  static readonly getInstance = single(() => new HintControl())

  /** Those on the screen, the oldest first. */
  private readonly hintItemVector: HintItem[] = []
  private readonly pool = new ObjectPoolItemUtils(HintItem)
  private hintID = 0

  /** Shows the word of a key, or a finished text. The values fill its "%s" in order. */
  hint<Key extends string | null | undefined>(wordKey: Word<Key>, color = CREAM, ...values: unknown[]): void {
    const content = StringUtils.formatAnd(WordControl.getInstance().getWord(wordKey), ...values)
    if (this.hintItemVector.length >= MOST) this.clearItem(this.hintItemVector[0])
    const item = this.pool.getObj()
    item.update({ content, color })
    item.hintID = this.getIDHint()
    DisplayUtils.centerGObjectByStage(item.renderSelf)
    LayerControl.getInstance().addToTopMAXLayer(item.renderSelf)
    this.hintItemVector.push(item)
    LogUtils.log('hint', item.hintID, content)
  }

  /** Shows a client text by its name. */
  hintConfig(name: string, values?: readonly unknown[], color = CREAM): void {
    const text = values
      ? StringUtils.format(name, values)
      : ClientTextControl.getInstance().getContentByName(name)
    this.hint(text, color)
  }

  /** For rows that tables lack. */
  hintAndLogError(wordKey: string): void {
    this.hint(wordKey)
    LogUtils.error(wordKey)
  }

  /** Takes a hint off the screen. Once it is off, nothing happens. */
  clearItem(item: HintItem): void {
    const at = this.hintItemVector.lastIndexOf(item)
    if (at < 0) return
    this.hintItemVector.splice(at, 1)
    item.renderSelf.removeFromParent()
    item.clear()
    this.pool.putObj(item)
  }

  getIDHint(): number {
    return ++this.hintID
  }
}
