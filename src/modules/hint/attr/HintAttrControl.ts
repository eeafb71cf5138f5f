import { Point } from '@/engine/Point'
import { root } from '@/uikit/root'
import type { UIObject } from '@/uikit/UIObject'
import { single } from '@/utils/single'
import { HintItems } from '../HintItems'
import { type AttrHint, HintAttrItem } from './HintAttrItem'

/** Above the screen's middle, where pages show the hero: further down they would run through the page's words. */
const ABOVE = 230

/** What an upgrade has gained. The next one takes its place at once, so quick taps stay readable. */
export class HintAttrControl extends HintItems<HintAttrItem, AttrHint> {
  static readonly getInstance = single(() => new HintAttrControl(HintAttrItem))

  /** Shows a finished text. `over`: a hero who stands beside words. It rises over them alone, and is no wider. */
  hint(content: string, reduce = false, over?: UIObject): void {
    const { renderSelf: view } = this.float({ content, reduce, width: over?.width }, 1)
    view.y -= ABOVE
    if (!over) return
    // He may be drawn larger than he is.
    const middle = over.displayObject.localToGlobal(new Point(over.width / 2, 0))
    view.x = root.displayObject.globalToLocal(middle).x - over.width / 2
  }
}
