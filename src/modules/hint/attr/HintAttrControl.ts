import { single } from '@/utils/single'
import { HintItems } from '../HintItems'
import { type AttrHint, HintAttrItem } from './HintAttrItem'

/** Points by which they float below other hints, which rise. */
const BELOW = 110

/** What an upgrade has gained. The next one takes its place at once, so quick taps stay readable. */
export class HintAttrControl extends HintItems<HintAttrItem, AttrHint> {
  static readonly getInstance = single(() => new HintAttrControl(HintAttrItem))

  /** Shows a finished text. */
  hint(content: string, reduce = false): void {
    this.float({ content, reduce }, 1).renderSelf.y += BELOW
  }
}
