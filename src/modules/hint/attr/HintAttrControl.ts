import { single } from '@/utils/single'
import { HintItems } from '../HintItems'
import { type AttrHint, HintAttrItem } from './HintAttrItem'

/** Above the screen's middle, where pages show the hero: further down they would run through the page's words. */
const ABOVE = 230

/** What an upgrade has gained. The next one takes its place at once, so quick taps stay readable. */
export class HintAttrControl extends HintItems<HintAttrItem, AttrHint> {
  static readonly getInstance = single(() => new HintAttrControl(HintAttrItem))

  /** Shows a finished text. */
  hint(content: string, reduce = false): void {
    this.float({ content, reduce }, 1).renderSelf.y -= ABOVE
  }
}
